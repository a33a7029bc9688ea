import { observer } from 'mobx-react-lite';
import { NewPasswordForm } from '@/components/password/NewPasswordForm';
import { authStore } from '@/core/auth/authStore';
import { useAppNavigation } from '@/core/navigation/navigation';
import { localAuthStore } from '@/core/session/localAuthStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SignUpCreatePasswordScreen: undefined;
  }
}

/** The first password of an account that was just registered by e-mail. */
export const SignUpCreatePasswordScreen = observer(function SignUpCreatePasswordScreen() {
  const navigation = useAppNavigation();
  async function save() {
    const isSaved = await authStore.changePassword();
    if (isSaved && navigation.isFocused()) localAuthStore.setLoginState('emailCode');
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
