import { StyleSheet, View } from 'react-native';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { ProfileVerificationStatus, VerificationAnswer } from '../profileApi';

interface NoticeProps {
  title: string;
  message?: string;
  /** The broker asks for something to be mended. */
  hasBorder?: boolean;
}

function Notice({ title, message, hasBorder }: NoticeProps) {
  return (
    <View style={[styles.box, hasBorder && styles.border]}>
      <IconView icon="ic_exclamation_triangle" size={ms(24)} color={appTheme.colors.primary800} />
      <View style={styles.texts}>
        <AppText fontFamily="f16w500">{title}</AppText>
        {!!message && <AppText color="gray600">{message}</AppText>}
      </View>
    </View>
  );
}

interface VerificationNoticesProps {
  status?: ProfileVerificationStatus;
  previous?: VerificationAnswer;
}

/** Why the customer has to prove who they are once more. */
export function VerificationNotices({ status, previous }: VerificationNoticesProps) {
  const t = useAppTranslation();
  return (
    <>
      {status === 'EXPIRED' && (
        <Notice
          title={t('verifiedDocumentExpiredTitle')}
          message={t('verifiedDocumentExpiredMessage')}
        />
      )}
      {status === 'EXPIRATION_DATE_COMING_UP' && (
        <Notice
          title={t('verifiedDocumentExpiresSoonTitle')}
          message={t('verifiedDocumentExpiresSoonMessage')}
        />
      )}
      {previous?.status?.includes('REJECTED') && (
        <Notice
          hasBorder
          title={previous.reason || t('profileStatusRejected')}
          message={previous.comment}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.primary100,
  },
  border: { borderWidth: ms(1), borderColor: appTheme.colors.primary400 },
  texts: { flex: 1, gap: ms(4) },
});
