import { useAppNavigation } from '@/core/navigation/navigation';
import { openSupportChat } from '@/core/support/openSupportChat';
import { useAppTranslation } from '@/localization/i18n';
import { ProfileLogoutMenuItem } from './ProfileLogoutMenuItem';
import { ProfileMenuItemCommunicationLanguageView } from './ProfileMenuItemCommunicationLanguageView';
import { ProfileMenuItemLanguageView } from './ProfileMenuItemLanguageView';
import { ProfileMenuItemView } from './ProfileMenuItemView';
import { ProfileSectionTitleView } from './ProfileSectionTitleView';

export function ProfileAccountSettingsView() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <>
      <ProfileSectionTitleView title={translate('profileAccountSettings')} />
      <ProfileMenuItemLanguageView />
      <ProfileMenuItemCommunicationLanguageView />
      <ProfileMenuItemView
        title={translate('profileDeleteAccount')}
        onPress={() => navigation.navigate('DeleteAccountConfirmationScreen')}
      />
      <ProfileMenuItemView
        title={translate('profileCustomerCare')}
        titleIcon="ic_question_mark_circle"
        hideArrow
        onPress={openSupportChat}
      />
      <ProfileLogoutMenuItem />
    </>
  );
}
