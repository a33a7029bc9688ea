import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';
import { useProfileTabContext } from '../ProfileTabContext';
import type { ProfileChangeRequest } from '../profileApi';

interface Banner {
  icon: IconName;
  tint: ColorName;
  background: ColorName;
  headline?: string;
  message?: string;
}

function bannerOf(
  { status, reason, comment }: ProfileChangeRequest,
  translate: ReturnType<typeof useAppTranslation>,
): Banner | undefined {
  switch (status) {
    case 'IN_PROGRESS':
      return {
        icon: 'ic_clock_filled',
        tint: 'azure500',
        background: 'azure100',
        headline: translate('profileChangeRequestInProgressTitle'),
      };
    case 'ACCEPTED':
      return {
        icon: 'ic_check_circle',
        tint: 'eucalyptus500',
        background: 'eucalyptus100',
        headline: translate('profileChangeRequestSuccessTitle'),
        message: translate('profileChangeRequestSuccessMessage'),
      };
    case 'REJECTED':
      return {
        icon: 'ic_triangel_warning',
        tint: 'orange500',
        background: 'orange100',
        headline: reason,
        message: comment,
      };
  }
}

/** What has become of the customer's wish to change what was verified. */
export const ProfileChangeStatusView = observer(function ProfileChangeStatusView() {
  const t = useAppTranslation();
  const { profile, verificationStatus, hideProfileChangeResult } =
    useProfileTabContext().profileStore;
  const request = profile?.profileChangeRequest;
  // These say it in the header already.
  const isTold = ['VERIFIED', 'IN_PROGRESS', 'EXPIRED'].includes(verificationStatus ?? '');
  const banner = request && !request.isClosed && !isTold ? bannerOf(request, t) : undefined;
  if (!banner?.headline) return null;
  const { icon, tint, background, headline, message } = banner;

  return (
    <View style={[styles.box, { backgroundColor: appTheme.color(background) }]}>
      <IconView icon={icon} size={ms(24)} color={appTheme.color(tint)} />
      <View style={styles.texts}>
        <AppText fontFamily="f14w500">{headline}</AppText>
        {!!message && <AppText color="gray600">{message}</AppText>}
      </View>
      <CloseButton hitSlop={ms(32)} onPress={hideProfileChangeResult} style={styles.close} />
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: ms(12),
    marginTop: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
  },
  texts: { flex: 1, gap: ms(4) },
  close: { paddingTop: ms(6) },
});
