import { StyleSheet, View } from 'react-native';
import { useCountdown } from '@/components/countdown/useCountdown';
import { FittingText } from '@/components/text/FittingText';
import type { ContentKitBanner } from '@/core/banners/bannerApi';
import { bannerStore } from '@/core/banners/bannerStore';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { twoDigits } from '@/utils/countdown';

/** The higher bonus for those who have just registered, for as long as it lasts. */
export function FinanceRegBonusWidget({ banner: { params = {} } }: { banner: ContentKitBanner }) {
  const t = useAppTranslation();
  const { hours, minutes, seconds } = useCountdown(params.finishTs ?? 0, bannerStore.fetchBanners);
  return (
    <View style={styles.card}>
      <FittingText fontFamily="f18w500">
        {t('financeRegBonusBannerTitle', {
          percent: ltrIsolate(`+${params.extraDepositPercents ?? 0}%`),
        })}
      </FittingText>
      <AppText color="textSecondary">{t('financeRegBonusBannerMessage')}</AppText>
      <View style={styles.last}>
        <AppText fontFamily="f28w500" style={styles.countdown}>
          {ltrIsolate([hours, minutes, seconds].map(twoDigits).join(' : '))}
        </AppText>
        <IconView icon="illustration_deposit_bonus_75" scale={5} style={styles.picture} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: ms(8),
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.primary100,
  },
  last: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  countdown: { fontVariant: ['tabular-nums'] },
  // Into the corner of the card.
  picture: { marginEnd: -ms(16), marginBottom: -ms(16) },
});
