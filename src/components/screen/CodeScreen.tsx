import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { ResendCounter } from '@/components/inputs/InputCounterButton';
import { PrimaryInput, type PrimaryInputProps } from '@/components/inputs/PrimaryInput';
import { ResendButton } from '@/components/inputs/ResendButton';
import { useBusy } from '@/core/loading/useBusy';
import { FittingPicture } from '@/icons/FittingPicture';
import type { IconName } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { FormScreen } from './FormScreen';

interface CodeScreenProps {
  title: string;
  description: string;
  hideBack?: boolean;
  /** Of the field. */
  placeholder?: string;
  code: string;
  onChange: (code: string) => void;
  codeError?: string;
  keyboardType?: PrimaryInputProps['keyboardType'];
  counter: ResendCounter;
  /** A code is being asked for. */
  isSending: boolean;
  onResend: () => void;
  resendText?: 'send' | 'resendCode';
  /** Leads to help for those who got no code. */
  onNotReceived?: () => void;
  picture?: IconName;
  isConfirming: boolean;
  onConfirm: () => Promise<void>;
}

/** Asks for a code that was sent, and sends another once the countdown allows it. */
export function CodeScreen({
  title,
  description,
  hideBack,
  placeholder,
  code,
  onChange,
  codeError,
  keyboardType,
  counter,
  isSending,
  onResend,
  resendText,
  onNotReceived,
  picture,
  isConfirming,
  onConfirm,
}: CodeScreenProps) {
  const t = useAppTranslation();
  const [isKeyboardOpen, setKeyboardOpen] = useState(false);
  const { isBusy, run } = useBusy();
  const confirm = () => run(onConfirm);

  function resend() {
    // A refused code makes room for the next one.
    if (codeError) onChange('');
    onResend();
  }

  return (
    <FormScreen
      title={title}
      hideBack={hideBack}
      isSending={isBusy}
      onKeyboardToggle={setKeyboardOpen}
      footer={
        <PrimaryButton
          disabled={code === ''}
          isLoading={isConfirming}
          onPress={confirm}
          title={t('confirm')}
        />
      }
    >
      <AppText color="gray600">{description}</AppText>
      <PrimaryInput
        autofocus
        containerStyle={styles.field}
        endComponents={[
          <ResendButton
            key="resend"
            counter={counter}
            isLoading={isSending}
            onPress={resend}
            text={resendText}
          />,
        ]}
        errorText={codeError || undefined}
        keyboardType={keyboardType}
        onChange={onChange}
        onSubmitPress={() => {
          if (code !== '') confirm();
        }}
        placeholder={placeholder ?? t('emailVerificationCodePlaceholder')}
        returnKeyType="done"
        textContentType="oneTimeCode"
        value={code}
      />
      {onNotReceived && (
        <AppTouchable hitSlop={ms(12)} onPress={onNotReceived} style={styles.notReceived}>
          <AppText color="textLink">{t('didntReceiveEmail')}</AppText>
        </AppTouchable>
      )}
      {picture && !isKeyboardOpen && <FittingPicture icon={picture} />}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: ms(20) },
  notReceived: { alignSelf: 'flex-start', marginTop: ms(12) },
});
