import { observer } from 'mobx-react-lite';
import { NewPasswordForm } from '@/components/password/NewPasswordForm';
import { authStore } from '@/core/auth/authStore';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import type { RecoveryPasswordStore } from './RecoveryPasswordStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewPasswordScreen: { store: RecoveryPasswordStore };
  }
}

/** Ends a recovery: the new password leads back to a filled sign-in form. */
export const NewPasswordScreen = observer(function NewPasswordScreen() {
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'NewPasswordScreen'>();

  async function save() {
    if (!(await store.changePassword())) return;
    // Nor does the form take up what an unfinished registration has left on the device.
    appState.logout();
    authStore.setEmail(store.accountEmail);
    authStore.setPassword(store.password);
    navigation.popTo('SignInScreen');
  }

  return (
    <NewPasswordForm
      onSubmit={save}
      passwordError={store.error?.password}
      store={store}
      title="createPasswordTitle"
    />
  );
});
