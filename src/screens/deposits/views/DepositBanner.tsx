import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { bannerStore } from '@/core/banners/bannerStore';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

/** Invites to a prize draw for depositors. */
export const DepositBanner = observer(function DepositBanner() {
  const t = useAppTranslation();
  const banner = bannerStore.depositContest;
  if (!banner) return null;
  const title = t('onlyInMay');
  return (
    <View style={styles.card}>
      <IconView icon="illustration_contest_deposit_banner" scale={3} style={styles.picture} />
      <AppText fontFamily="f18w500">{title}</AppText>
      <AppText color="textSecondary" style={styles.message}>
        {t('depositBanner')}
      </AppText>
      {banner.canBeClosed && (
        <AppTouchable
          accessibilityLabel={iconLabel('ic_alert_close', title)}
          hitSlop={ms(10)}
          onPress={() => bannerStore.hideBanner(banner.name)}
          style={styles.close}
        >
          <IconView icon="ic_alert_close" size={ms(10)} color={appTheme.colors.gray600} />
        </AppTouchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: ms(4),
    marginHorizontal: ms(16),
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.primary100,
  },
  picture: { position: 'absolute', top: 0, end: 0 },
  message: { maxWidth: '65%' },
  close: {
    position: 'absolute',
    top: ms(12),
    end: ms(12),
    width: ms(24),
    height: ms(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.white,
  },
});
