import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { NewPasswordForm } from '@/components/password/NewPasswordForm';
import { authStore } from '@/core/auth/authStore';
import { useAppNavigation } from '@/core/navigation/navigation';
import { isEmailConfirmed } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SignUpCreatePasswordScreen: undefined;
  }
}

/** The first password of an account that was just registered by e-mail. */
export const SignUpCreatePasswordScreen = observer(function SignUpCreatePasswordScreen() {
  const navigation = useAppNavigation();
  useEffect(() => {
    // What was typed to sign in is no choice of a new password.
    authStore.setPassword();
    authStore.clearErrors();
  }, []);

  async function save() {
    const isSaved = await authStore.changePassword();
    if (!isSaved || !navigation.isFocused()) return;
    // The mail may have been there first.
    localAuthStore.setLoginState(isEmailConfirmed() ? 'createPin' : 'emailCode');
  }
  return (
    <NewPasswordForm
      onSubmit={save}
      passwordError={authStore.error.password}
      store={authStore}
      title="createPasswordTitle"
    />
  );
});
