import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { formatWidgetCurrency, formatWidgetNumber, readAmount } from '../amounts';
import { Bonus150Awaited } from '../Bonus150Awaited';
import { bonus150Store } from '../Bonus150Store';
import type { Bonus150ResultsInfo } from '../bonus150Api';
import { openWithdrawSheet } from './Bonus150WithdrawSheet';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    Bonus150ChooseWithdrawalScreen: undefined;
  }
}

/** How far the customer is with the lots that set all of the profit free. */
function TradedLots({ trade }: { trade: NonNullable<Bonus150ResultsInfo['tradingWithdrawal']> }) {
  const t = useAppTranslation();
  const share = Math.min(Math.max(readAmount(trade.progressBarPercentage), 0), 1);
  const lots = t('lotsUnit');
  return (
    <View style={styles.progress}>
      <View style={styles.track}>
        <View
          style={[styles.fill, { width: `${share * 100}%` }, share > 0 && { minWidth: ms(28) }]}
        />
        <View style={styles.over}>
          <AppText fontFamily="f14w500">{formatWidgetNumber(trade.currentLots)}</AppText>
        </View>
      </View>
      <View style={styles.ends}>
        <AppText fontFamily="f12w400">{`0 ${lots}`}</AppText>
        <AppText fontFamily="f12w400">{`${formatWidgetNumber(trade.sumLots)} ${lots}`}</AppText>
      </View>
    </View>
  );
}

/** Asks how the customer wants the profit: some of it now, or all of it after more trading. */
export const Bonus150ChooseWithdrawalScreen = observer(function Bonus150ChooseWithdrawalScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { isBusy, run } = useBusy();
  const { instantWithdrawal: instant, tradingWithdrawal: trade } = bonus150Store.results ?? {};

  function takeNow() {
    navigation.goBack();
    openWithdrawSheet(instant?.withdrawalAmount ?? '0');
  }

  async function tradeOn() {
    await bonus150Store.chooseWithdraw('WITHDRAWAL_TYPE_WITH_TRADE');
    if (navigation.isFocused()) navigation.goBack();
  }

  if (!instant || !trade) return <Bonus150Awaited />;
  const lots = t('lotsUnit');
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader />
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
          {t('bonus150_choose_screen_title')}
        </AppText>
        <AppText color="textSecondary" fontFamily="f16w400" textAlign="center">
          {t('bonus150_choose_screen_description')}
        </AppText>
        <View style={styles.offers}>
          <View style={styles.offer}>
            <AppText fontFamily="f20w500" textAlign="center">
              {t('bonus150_choose_screen_instant_title')}
            </AppText>
            <AppText color="textSecondary" textAlign="center">
              {t('bonus150_choose_screen_instant_description')}
            </AppText>
            <View style={styles.formula}>
              <AppText fontFamily="f18w500">
                {`${formatWidgetNumber(instant.sumLots)} ${lots}`}
              </AppText>
              <AppText fontFamily="f18w500">×</AppText>
              <AppText fontFamily="f18w500">{instant.coefficient}</AppText>
              <AppText fontFamily="f18w500">=</AppText>
              <AppText fontFamily="f20w700">
                {formatWidgetCurrency(instant.withdrawalAmount)}
              </AppText>
            </View>
            <PrimaryButton
              isLoading={isBusy}
              onPress={takeNow}
              size="tiny"
              title={t('bonus150_choose_screen_instant_action')}
              type="white"
            />
          </View>
          <View style={[styles.offer, styles.best]}>
            <AppText fontFamily="f20w500" textAlign="center">
              {t('bonus150_choose_screen_trade_title')}
            </AppText>
            <AppText textAlign="center">
              {t('bonus150_choose_screen_trade_description', {
                leftLots: formatWidgetNumber(trade.leftLots),
              })}
            </AppText>
            <TradedLots trade={trade} />
            <PrimaryButton
              isLoading={isBusy}
              onPress={() => run(tradeOn)}
              size="tiny"
              title={t('bonus150_choose_screen_trade_action')}
              type="white"
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(24),
    gap: ms(12),
  },
  offers: {
    marginTop: ms(12),
    padding: ms(8),
    gap: ms(8),
    borderRadius: ms(20),
    backgroundColor: appTheme.color('gray300'),
  },
  offer: { padding: ms(16), gap: ms(12), borderRadius: ms(16) },
  best: { backgroundColor: appTheme.color('primary500') },
  formula: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
  },
  progress: { gap: ms(4) },
  track: {
    height: ms(28),
    padding: ms(2),
    borderRadius: ms(14),
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  fill: {
    height: '100%',
    borderRadius: ms(12),
    backgroundColor: appTheme.color('primary300'),
  },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
