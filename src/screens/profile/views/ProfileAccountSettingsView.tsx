import { useAppNavigation } from '@/core/navigation/navigation';
import { openSupportChat } from '@/core/support/openSupportChat';
import { useAppTranslation } from '@/localization/i18n';
import { ProfileLogoutMenuItem } from './ProfileLogoutMenuItem';
import { ProfileMenuItemCommunicationLanguageView } from './ProfileMenuItemCommunicationLanguageView';
import { ProfileMenuItemLanguageView } from './ProfileMenuItemLanguageView';
import { ProfileMenuItemView } from './ProfileMenuItemView';
import { ProfileSectionTitleView } from './ProfileSectionTitleView';

export function ProfileAccountSettingsView() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <>
      <ProfileSectionTitleView title={t('profileAccountSettings')} />
      <ProfileMenuItemLanguageView />
      <ProfileMenuItemCommunicationLanguageView />
      <ProfileMenuItemView
        title={t('profileDeleteAccount')}
        onPress={() => navigation.navigate('DeleteAccountConfirmationScreen')}
      />
      <ProfileMenuItemView
        title={t('profileCustomerCare')}
        titleIcon="ic_question_mark_circle"
        hideArrow
        onPress={openSupportChat}
      />
      <ProfileLogoutMenuItem />
    </>
  );
}
