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

  async function change() {
    const result = await store.changePassword();
    if (result === 'success') {
      if (navigation.isFocused()) navigation.goBack();
      toastPresenter({ props: { title: t('profilePasswordChanged') } });
    }
    return result;
  }

  return (
    <NewPasswordForm
      hasSmallButton
      onSubmit={() => withStepUp(change, navigation.isFocused)}
      passwordError={store.passwordError}
      placeholder="profilePasswordPlaceholder"
      store={store}
      title="profileChangePassword"
    />
  );
});
