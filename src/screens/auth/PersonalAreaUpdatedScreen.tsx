import { ResultScreen } from '@/components/screen/ResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    PersonalAreaUpdatedScreen: { email: string } | undefined;
  }
}

/** Asks a customer of the former personal area for a new password. */
export function PersonalAreaUpdatedScreen() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'PersonalAreaUpdatedScreen'>();
  return (
    <ResultScreen
      title={translate('signInTitle')}
      headline={translate('personalDataUpdatedTitle')}
      message={translate('personalDataUpdatedMessage')}
      picture="gear_update"
      buttons={[
        {
          title: translate('resetButton'),
          onPress: () => navigation.replace('PasswordRecoveryScreen', params),
        },
      ]}
    />
  );
}
