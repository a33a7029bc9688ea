import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { NewPasswordForm, type PasswordStore } from '@/components/password/NewPasswordForm';
import { withStepUp } from '@/core/api/stepUp';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { ProfilePasswordStore } from './ProfilePasswordStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ProfileChangePasswordScreen: Params;
  }
}

interface Params {
  profileStore: PasswordStore & Pick<ProfilePasswordStore, 'passwordError' | 'changePassword'>;
}

/** Changes the password of a signed-in customer, with a second factor where the backend wants one. */
export const ProfileChangePasswordScreen = observer(function ProfileChangePasswordScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'ProfileChangePasswordScreen'>();
  const [store] = useState(() => params?.profileStore ?? new ProfilePasswordStore());

  useEffect(() => () => store.setPassword(''), [store]);

  async function change(password: string) {
    const result = await store.changePassword(password);
    if (result === 'success') {
      if (navigation.isFocused()) navigation.goBack();
      toastPresenter({ props: { title: t('profilePasswordChanged') } });
    }
    return result;
  }

  function submit() {
    const { password } = store;
    withStepUp(() => change(password), navigation.isFocused);
  }

  return (
    <NewPasswordForm
      hasSmallButton
      onSubmit={submit}
      passwordError={store.passwordError}
      placeholder="profilePasswordPlaceholder"
      store={store}
      title="profileChangePassword"
    />
  );
});
