import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { walletTransferModel } from '@/core/accounts/transferModels';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { toTitleCase } from '@/utils/toTitleCase';
import {
  BonusCardHeader,
  BonusLearnMoreLink,
  BonusLine,
  BonusRow,
  BonusVerticalTitleValue,
  dollars,
} from './BonusCardParts';
import type { BonusCardProps } from './HomeBonusWidgetView';

const lots = (amount?: string) => formatNumber(amount || '0');

/** What the ended bonus has earned, and how much of it the customer's lots have set free. */
const Profit = observer(function Profit({
  store,
  withdrawnTitle,
}: BonusCardProps & { withdrawnTitle: string }) {
  const t = useAppTranslation();
  const profit = store.info?.profitStatistics ?? {};
  return (
    <>
      <BonusCardHeader store={store} />
      <View style={styles.section}>
        <AppText fontFamily="f16w500">{t('profit')}</AppText>
        <BonusRow>
          <BonusVerticalTitleValue title={withdrawnTitle} value={dollars(profit.totalWithdrawn)} />
          <BonusVerticalTitleValue title={t('totalProfit')} value={dollars(profit.totalProfit)} />
        </BonusRow>
      </View>
      <View style={styles.section}>
        <AppText fontFamily="f16w500">{t('lots')}</AppText>
        <BonusRow>
          <BonusVerticalTitleValue title={t('traded')} value={lots(profit.totalLots)} />
          <BonusVerticalTitleValue title={t('total')} value={lots(profit.lotsRequired)} />
        </BonusRow>
      </View>
      <View style={styles.section}>
        <BonusLine
          title={t('nextMonthWithdrawal')}
          value={dollars(profit.availableWithdrawalNextMonth)}
        />
        <BonusLine
          title={t('tradedThisMonth')}
          value={t('tradedLots', { count: profit.currentMonthLots || '0' })}
        />
      </View>
    </>
  );
});

/** Nothing can be taken out yet. */
export function BonusStatusClosedRecentlyHasProfitView({ store }: BonusCardProps) {
  const t = useAppTranslation();
  return (
    <>
      <Profit store={store} withdrawnTitle={toTitleCase(t('withdrawn'))} />
      <BonusLearnMoreLink />
    </>
  );
}

export const BonusStatusClosedHasProfitCanWithdrawView = observer(
  function BonusStatusClosedHasProfitCanWithdrawView({ store }: BonusCardProps) {
    const t = useAppTranslation();
    const navigation = useAppNavigation();
    const available = store.info?.profitStatistics?.availableWithdraw;

    function withdraw() {
      const [wallet] = accountsWalletsStore.wallets;
      navigation.navigate('BonusWithdrawScreen', {
        account: wallet && walletTransferModel(wallet),
        maxAmount: Number.parseFloat(available || '0'),
      });
    }

    return (
      <>
        <Profit store={store} withdrawnTitle={t('withdrawn')} />
        <View style={styles.available}>
          <BonusLine title={t('amountAvailableToWithdrawal')} value={dollars(available)} />
        </View>
        <PrimaryButton
          onPress={withdraw}
          size="small"
          startIcon="ic_arrow_up_on_square"
          title={t('withdraw')}
        />
        <BonusLearnMoreLink />
      </>
    );
  },
);

const styles = StyleSheet.create({
  section: { gap: ms(8) },
  available: { marginTop: -ms(4) },
});
