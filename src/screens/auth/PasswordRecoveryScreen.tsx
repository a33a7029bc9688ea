import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { RecoveryPasswordStore } from './RecoveryPasswordStore';
import { EmailInput } from './views/EmailInput';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    /** `code`: of a mail that was asked for before the app ended. */
    PasswordRecoveryScreen: { email: string; code?: string } | undefined;
  }
}

/** Asks whose password is forgotten. */
export const PasswordRecoveryScreen = observer(function PasswordRecoveryScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'PasswordRecoveryScreen'>();
  const [store] = useState(() => new RecoveryPasswordStore(params?.email));
  const { email, error, isProcessing, isPasswordRecoveryButtonEnabled } = store;

  const goOn = useEffectEvent(() => {
    if (!params?.code) return;
    navigation.navigate('PasswordRecoveryCheckEmailScreen', { ...params, store });
  });
  useEffect(() => goOn(), []);

  const checkEmail = () =>
    store.setEmailError(store.isPasswordRecoveryButtonEnabled ? undefined : t('emailError'));

  async function recover() {
    if (!store.isPasswordRecoveryButtonEnabled) return checkEmail();
    if (store.isProcessing) return;
    if (!(await store.recoverPassword()) || !navigation.isFocused()) return;
    const { accountEmail, twoFA } = store;
    if (twoFA?.isActive) navigation.navigate('PasswordRecoveryTwoFAScreen', { store });
    else navigation.navigate('PasswordRecoveryCheckEmailScreen', { email: accountEmail, store });
  }

  return (
    <FormScreen
      title={t('passwordRecoverTitle')}
      isSending={isProcessing}
      footer={
        <PrimaryButton
          disabled={!isPasswordRecoveryButtonEnabled}
          isLoading={isProcessing}
          onPress={recover}
          title={t('continue')}
        />
      }
    >
      <EmailInput
        autofocus
        errorText={error?.email}
        onBlur={checkEmail}
        onChange={store.setEmail}
        onSubmitPress={recover}
        value={email}
      />
    </FormScreen>
  );
});
