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
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'PersonalAreaUpdatedScreen'>();
  return (
    <ResultScreen
      title={t('signInTitle')}
      headline={t('personalDataUpdatedTitle')}
      message={t('personalDataUpdatedMessage')}
      picture="gear_update"
      buttons={[
        {
          title: t('resetButton'),
          onPress: () => navigation.replace('PasswordRecoveryScreen', params),
        },
      ]}
    />
  );
}
