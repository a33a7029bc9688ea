import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, type PrimaryButtonType } from '@/components/buttons/PrimaryButton';
import { useAppNavigation } from '@/core/navigation/navigation';
import { openSupportChat } from '@/core/support/openSupportChat';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatDay } from '@/utils/birthDates';
import { useProfileTabContext } from '../ProfileTabContext';
import type { ProfileVerificationStatus } from '../profileApi';

interface Look {
  icon: IconName;
  text: TranslationKey;
  /** In place of the text, once the document's last day is known. */
  datedText?: TranslationKey;
  button?: TranslationKey;
  buttonType?: PrimaryButtonType;
}

const looks: Record<ProfileVerificationStatus, Look> = {
  INVALID: {
    icon: 'ic_invalid',
    text: 'profileStatusInvalid',
    button: 'profileContactCustomerCare',
    buttonType: 'white',
  },
  VERIFIED: {
    icon: 'ic_verified',
    text: 'profileStatusVerified',
    datedText: 'profileStatusVerifiedUntil',
  },
  NOT_VERIFIED: {
    icon: 'ic_not_verified',
    text: 'profileStatusNotVerified',
    button: 'profileVerify',
  },
  IN_PROGRESS: { icon: 'ic_in_progress', text: 'profileStatusInProgress' },
  EXPIRED: { icon: 'ic_expired', text: 'profileStatusExpired', button: 'profileReapply' },
  EXPIRATION_DATE_COMING_UP: {
    icon: 'ic_rejected',
    text: 'verifiedDocumentExpiresSoonTitle',
    datedText: 'profileStatusExpireComingUp',
    button: 'profileUpdateDocuments',
  },
  REJECTED: { icon: 'ic_rejected', text: 'profileStatusRejected', button: 'profileSeeDetails' },
};

/** Whether the customer is verified, and what to do about it. */
export const ProfileHeaderStatus = observer(function ProfileHeaderStatus() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { verification, updatingDocumentRequest } =
    useProfileTabContext().profileStore.profile ?? {};
  const look = verification && looks[verification.status];
  if (!look) return null;

  const { icon, text, datedText, button, buttonType = 'secondary' } = look;
  const date = formatDay(verification.documentExpirationDate, 'dd MMM yyyy');
  const documentStatus = updatingDocumentRequest?.status;
  const isDocumentChecked = documentStatus === 'IN_PROGRESS';
  const mayAct = !documentStatus || ['REJECTED', 'EXPIRED', 'INVALID'].includes(documentStatus);

  const line = () => {
    if (isDocumentChecked) return t('profileStatusInProgress');
    return datedText && date ? t(datedText, { date }) : t(text);
  };

  return (
    <>
      <View style={styles.line}>
        <IconView icon={icon} size={ms(20)} />
        <AppText style={styles.text}>{line()}</AppText>
      </View>
      {button && mayAct && (
        <PrimaryButton
          onPress={() =>
            verification.status === 'INVALID'
              ? openSupportChat()
              : navigation.navigate('ProfileVerificationScreen')
          }
          size="small"
          style={styles.button}
          title={t(button)}
          type={buttonType}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: ms(6), marginTop: ms(4) },
  text: { flexShrink: 1 },
  button: { alignSelf: 'flex-start', marginTop: ms(12), paddingHorizontal: ms(16) },
});
