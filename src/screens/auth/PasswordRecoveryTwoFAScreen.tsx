import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BackupCodeInput } from '@/components/inputs/BackupCodeInput';
import { CodeInput } from '@/components/inputs/CodeInput';
import { FormScreen } from '@/components/screen/FormScreen';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { openSupportChat } from '@/core/support/openSupportChat';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { RecoveryPasswordStore } from './RecoveryPasswordStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    PasswordRecoveryTwoFAScreen: { store: RecoveryPasswordStore };
  }
}

/** Recovers a password by the authenticator app or a backup code. */
export const PasswordRecoveryTwoFAScreen = observer(function PasswordRecoveryTwoFAScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'PasswordRecoveryTwoFAScreen'>();
  const [isBackup, setBackup] = useState(false);
  const [code, setCode] = useState('');
  const { isBusy, run } = useBusy();

  function change(text: string) {
    setCode(text);
    store.clearError();
  }

  function switchMode() {
    change('');
    setBackup(!isBackup);
  }

  const confirm = () =>
    run(async () => {
      if (!code || !(await store.checkResetPassword(code.trim(), isBackup))) return;
      // Also for whoever has gone back: the former password no longer works.
      navigation.navigate('NewPasswordScreen', { store });
    });

  const Field = isBackup ? BackupCodeInput : CodeInput;
  return (
    <FormScreen
      title={t('confirmTitle')}
      isSending={isBusy}
      footer={
        <PrimaryButton
          disabled={code === ''}
          isLoading={isBusy}
          onPress={confirm}
          title={t('confirm')}
        />
      }
    >
      <AppText color="gray600">{t(isBackup ? 'backupConfirm' : 'verifyYouText')}</AppText>
      <Field
        key={String(isBackup)}
        autofocus
        containerStyle={styles.field}
        errorText={store.error?.code || store.error?.recoveryCode || undefined}
        onChange={change}
        onSubmitPress={confirm}
        placeholder={t(isBackup ? 'oneCodeField' : 'verificationCode')}
        returnKeyType="done"
        value={code}
      />
      <AppTouchable hitSlop={ms(12)} onPress={switchMode} style={styles.mode}>
        <AppText color="textLink">{t(isBackup ? 'verificationCodeButton' : 'useCode')}</AppText>
      </AppTouchable>
      {isBackup && (
        <View style={[styles.lost, { backgroundColor: appTheme.colors.primary100 }]}>
          <AppMarkdownText onLinkPress={openSupportChat} text={t('accessLost')} textAlign="auto" />
        </View>
      )}
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  field: { marginTop: ms(20) },
  mode: { alignSelf: 'flex-start', marginTop: ms(12) },
  lost: { marginTop: ms(24), padding: ms(12), borderRadius: ms(8) },
});
