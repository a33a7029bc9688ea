/*
 * Draws a promo card at the top of the home column while the banner store holds a registration
 * bonus with a usable percentage. As an observer it appears or goes when that banner changes, and
 * a press opens the deposit screen for the first real account.
 */
import { observer } from 'mobx-react-lite';
import { getFirstRealAccountDepositTransferModel } from '@/core/accounts/accountsWalletsStore';
import { bannerStore } from '@/core/banners/bannerStore';
import { useAppNavigation } from '@/core/navigation/navigation';
import { isRtlLayout, ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { PromoCard } from './PromoCard';

/** The bonus for the first deposit after a registration. */
export const HomeBonusHeaderWidget = observer(function HomeBonusHeaderWidget() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // Number turns a missing banner or param into NaN, and NaN and 0 are both falsy, so either hides
  // the card; "75" gives 75 and the title shows +75%.
  const percents = Number(bannerStore.regBonusDashboard?.params?.extraDepositPercents);
  if (!percents) return null;
  return (
    <PromoCard
      title={t('regBonusBannerTitle', { percent: ltrIsolate(`+${percents}%`) })}
      message={t('regBonusBannerMessage')}
      button={t('regBonusBannerButton')}
      onPress={() =>
        navigation.navigate('DepositScreen', { account: getFirstRealAccountDepositTransferModel() })
      }
      illustration="illustration_deposit_bonus_75"
      illustrationStyle={{ end: -ms(isRtlLayout() ? 110 : 16) }}
    />
  );
});
