/*
 * Warns that the account has to be verified first, and leads to the profile. The target of the
 * pressed link isn't looked at, so whichever link the translated text holds opens ProfileScreen.
 */
import { InformationView } from '@/components/rows/InformationView';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { commonStyles } from '@/theme';

/** Only a verified customer can withdraw. */
export function WithdrawVerificationAlert() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <InformationView
      element={
        <AppMarkdownText
          onLinkPress={() => navigation.navigate('ProfileScreen')}
          style={commonStyles.flexOne}
          text={t('withdrawVerifyAccount')}
          textAlign="auto"
        />
      }
      icon="ic_triangel_warning"
      type="warning"
    />
  );
}
