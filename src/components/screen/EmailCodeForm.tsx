import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { ResendCounter } from '@/components/inputs/InputCounterButton';
import { PrimaryInput, type PrimaryInputProps } from '@/components/inputs/PrimaryInput';
import { ResendButton } from '@/components/inputs/ResendButton';
import { FittingPicture } from '@/icons/FittingPicture';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { FormScreen } from './FormScreen';

interface EmailCodeFormProps {
  title: string;
  description: string;
  hideBack?: boolean;
  code: string;
  onChange: (code: string) => void;
  codeError?: string;
  keyboardType?: PrimaryInputProps['keyboardType'];
  counter: ResendCounter;
  /** A code is being asked for. */
  isSending: boolean;
  onResend: () => void;
  onNotReceived: () => void;
  isConfirming: boolean;
  onConfirm: () => void;
}

/** Asks for the code that came by e-mail. */
export function EmailCodeForm({
  title,
  description,
  hideBack,
  code,
  onChange,
  codeError,
  keyboardType,
  counter,
  isSending,
  onResend,
  onNotReceived,
  isConfirming,
  onConfirm,
}: EmailCodeFormProps) {
  const translate = useAppTranslation();
  const [isKeyboardOpen, setKeyboardOpen] = useState(false);
  return (
    <FormScreen
      title={title}
      hideBack={hideBack}
      onKeyboardToggle={setKeyboardOpen}
      footer={
        <PrimaryButton
          disabled={code === ''}
          isLoading={isConfirming}
          onPress={onConfirm}
          title={translate('confirm')}
        />
      }
    >
      <AppText color="gray600">{description}</AppText>
      <PrimaryInput
        autofocus
        containerStyle={styles.field}
        endComponents={[
          <ResendButton key="resend" counter={counter} isLoading={isSending} onPress={onResend} />,
        ]}
        errorText={codeError || undefined}
        keyboardType={keyboardType}
        onChange={onChange}
        onSubmitPress={() => {
          if (code !== '') onConfirm();
        }}
        placeholder={translate('emailVerificationCodePlaceholder')}
        returnKeyType="done"
        textContentType="oneTimeCode"
        value={code}
      />
      <AppTouchable hitSlop={ms(12)} onPress={onNotReceived} style={styles.notReceived}>
        <AppText color="textLink">{translate('didntReceiveEmail')}</AppText>
      </AppTouchable>
      {!isKeyboardOpen && <FittingPicture icon="email" />}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: ms(20) },
  notReceived: { alignSelf: 'flex-start', marginTop: ms(12) },
});
