import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { RecoveryPasswordStore } from './RecoveryPasswordStore';
import { EmailInput } from './views/EmailInput';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    PasswordRecoveryScreen: { email: string } | undefined;
  }
}

function createStore(email = '') {
  const store = new RecoveryPasswordStore();
  store.setEmail(email);
  return store;
}

/** Asks whose password is forgotten. */
export const PasswordRecoveryScreen = observer(function PasswordRecoveryScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'PasswordRecoveryScreen'>();
  const [store] = useState(() => createStore(params?.email));
  const { email, error, isProcessing, isPasswordRecoveryButtonEnabled } = store;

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
