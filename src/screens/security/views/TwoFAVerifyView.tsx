import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BackupCodeInput } from '@/components/inputs/BackupCodeInput';
import { CodeInput } from '@/components/inputs/CodeInput';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { showHelp } from '@/components/sheets/showHelp';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { apiErrors, apiErrorText, isResponseError } from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import { twofaApi } from '@/core/auth/twofaApi';
import { useBusy } from '@/core/loading/useBusy';
import { openSupportChat } from '@/core/support/openSupportChat';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { StepUpHost } from '../StepUpHost';

interface TwoFAVerifyViewProps {
  host: StepUpHost;
  /** Closes the sheet. */
  onAccepted: () => void;
}

const presentInactive = () =>
  showHelp({
    illustration: 'shield_bump',
    scale: 3,
    title: translate('inactiveTitle'),
    message: translate('inactiveText'),
    buttons: [{ title: translate('gotItButton') }],
  });

/** Takes a code of the authenticator app, or a backup code. */
export function TwoFAVerifyView({ host, onAccepted }: TwoFAVerifyViewProps) {
  const t = useAppTranslation();
  const [isBackup, setBackup] = useState(false);
  const [code, setCode] = useState('');
  const [errorText, setErrorText] = useState<string>();
  const [isPictureShown, setPictureShown] = useState(true);
  const [codeKey] = useState(() => new OrderKey());
  const { isBusy, run } = useBusy();
  const { height: windowHeight } = useWindowDimensions();

  function change(text: string) {
    setCode(text);
    setErrorText(undefined);
  }

  function switchMode() {
    change('');
    setBackup(!isBackup);
  }

  const confirm = () =>
    run(async () => {
      const findWaiting = host.beginCheck();
      const answer = await codeKey.send({ code, isBackup }, (headers) =>
        isBackup
          ? twofaApi.validateRecoveryCodeTwoFA({ recoveryCode: code }, headers)
          : twofaApi.validateOTPTwoFA({ code }, headers),
      );
      if (isResponseError(answer)) {
        const errors = apiErrors(answer);
        setErrorText(errors.code || errors.recoveryCode || apiErrorText(answer));
        return;
      }
      const waiting = findWaiting();
      if (!waiting) return;
      if (!waiting.isDisable) {
        onAccepted();
        waiting.onSuccess();
      } else if (await waiting.onSuccess()) {
        host.whenClosed(presentInactive);
        onAccepted();
      }
    });

  const Field = isBackup ? BackupCodeInput : CodeInput;
  return (
    <>
      <SheetScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        {isPictureShown && (
          <IconView
            icon="ic_twofa_verify"
            // Low screens keep the buttons in sight.
            height={Math.min(220, windowHeight * 0.27)}
            style={styles.picture}
          />
        )}
        <AppText role="heading" fontFamily="f22w500" textAlign="center">
          {t('verifyYouTitle')}
        </AppText>
        <AppText color="textSecondary" textAlign="center" style={styles.text}>
          {t(isBackup ? 'codesPromptText' : 'verifyYouText')}
        </AppText>
        <Field
          key={String(isBackup)}
          autofocus
          disabled={isBusy}
          errorText={errorText}
          onChange={change}
          onSubmitPress={confirm}
          placeholder={t(isBackup ? 'backupCodes' : 'verificationCode')}
          returnKeyType="done"
          value={code}
        />
        {isBackup && (
          <View style={[styles.lost, { backgroundColor: appTheme.colors.azure100 }]}>
            <AppMarkdownText
              onLinkPress={openSupportChat}
              text={t('accessLost')}
              textAlign="auto"
            />
          </View>
        )}
        <PrimaryButton
          type="text"
          disabled={isBusy}
          onPress={switchMode}
          title={t(isBackup ? 'verificationCodeButton' : 'useCode')}
          style={styles.mode}
        />
        <PrimaryButton isLoading={isBusy} onPress={confirm} title={t('confirm')} />
      </SheetScrollView>
      <KeyboardSpacer
        defaultBottomSpacing={sizes.safeAreaBottom}
        toggleVisible={(isOpen) => setPictureShown(!isOpen)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: ms(16), paddingBottom: ms(16) },
  picture: { alignSelf: 'center', marginBottom: ms(16) },
  text: { marginTop: ms(8), marginBottom: ms(20) },
  lost: { marginTop: ms(16), padding: ms(12), borderRadius: ms(8) },
  mode: { marginVertical: ms(8) },
});
