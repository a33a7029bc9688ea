import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { CodeInput } from '@/components/inputs/CodeInput';
import { InputIconButton } from '@/components/inputs/InputIconButton';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { withStepUp } from '@/core/api/stepUp';
import { bringRecoveryCodes } from '@/core/auth/bringRecoveryCodes';
import type { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { useAppNavigation } from '@/core/navigation/navigation';
import { localAuthStore } from '@/core/session/localAuthStore';
import { whileSignedIn } from '@/core/session/signOut';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';

export const codeInputId = 'TWOFA_CODE_INPUT';

interface TwoFactorStepOneProps {
  store: TwoFactorAuthStore;
  /** The authenticator app is connected. */
  onConfirmPress: () => void;
}

function Box({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={[styles.box, { backgroundColor: appTheme.colors.gray200 }]}>
      <AppText role="heading" fontFamily="f16w500">
        {title}
      </AppText>
      {children}
    </View>
  );
}

export const TwoFactorStepOne = observer(function TwoFactorStepOne({
  store,
  onConfirmPress,
}: TwoFactorStepOneProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [code, setCode] = useState('');
  const { totpInfo, error, isProcessing } = store;

  // The screen before shows the messages of the same store.
  useEffect(() => store.clearError, [store]);

  async function activate() {
    const outcome = await whileSignedIn(store.activateTwofaRequest(code));
    if (outcome !== true) return outcome;
    if (navigation.isFocused()) {
      onConfirmPress();
    } else {
      localAuthStore.setUse2FA(true);
      bringRecoveryCodes(store.recoveryCodes);
    }
    return outcome;
  }

  function confirm() {
    if (!store.isProcessing) withStepUp(activate, navigation.isFocused);
  }

  return (
    <>
      <AppText color="gray600">{t('2FADescription')}</AppText>
      <Box title={t('step1Title')}>
        <AppMarkdownText text={t('step1Description')} textAlign="auto" />
      </Box>
      <Box title={t('step2Title')}>
        <AppText>{t('step2Description')}</AppText>
        {totpInfo && (
          <View role="img" aria-label={t('step2Title')} style={styles.qrCode}>
            <QRCode value={totpInfo.url} size={ms(160)} />
          </View>
        )}
        <AppText>{t('pasteKey')}</AppText>
        <PrimaryInput
          disabled
          multiline
          endComponents={[
            <InputIconButton
              key="copy"
              icon="ic_copy"
              onPress={() => totpInfo?.secret && copyToClipboard(totpInfo.secret, 'codeCopied')}
            />,
          ]}
          placeholder="key"
          value={totpInfo?.secret}
        />
      </Box>
      <Box title={t('step3Title')}>
        <AppText>{t('step3Description')}</AppText>
        <CodeInput
          errorText={error?.code}
          nativeID={codeInputId}
          onChange={(text) => {
            setCode(text);
            store.clearError();
          }}
          onSubmitPress={confirm}
          placeholder={t('6DigitField')}
          returnKeyType="done"
          value={code}
          white
        />
      </Box>
      <PrimaryButton isLoading={isProcessing} onPress={confirm} title={t('confirm')} />
    </>
  );
});

const styles = StyleSheet.create({
  box: { padding: ms(16), borderRadius: ms(12), gap: ms(12) },
  // Scanners want a white margin around the code.
  qrCode: {
    alignSelf: 'center',
    padding: ms(12),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.white,
  },
});
