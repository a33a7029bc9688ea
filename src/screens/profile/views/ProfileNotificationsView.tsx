import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { isProduction } from '@/settings';
import { ProfileMenuItemView } from './ProfileMenuItemView';
import { ProfileSectionTitleView } from './ProfileSectionTitleView';

export function ProfileNotificationsView() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <>
      <ProfileSectionTitleView title={t('profileNotificationsSectionTitle')} />
      <ProfileMenuItemView
        title={t('profileNotificationsEmail')}
        onPress={() => navigation.navigate('SettingsEmailNotificationsScreen')}
      />
      {!isProduction() && (
        <ProfileMenuItemView
          title="Test notification (rich media)"
          onPress={() => AppModuleManager.postEvent('test_richmedia', { variant: 'promo' })}
        />
      )}
    </>
  );
}
