/*
 * Shows the MetaTrader settings of the customer's account with a button to the trade tab, or a
 * notice that the account is being prepared. While the account is missing it polls the store at a
 * fixed interval. Once a poll fills accountDetails, the observer renders again, the timer is
 * cleared and the settings take the place of the notice.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { RealAccountDetailsMetaTraderSettings } from '@/components/trading/RealAccountDetailsMetaTraderSettings';
import { shareRunning } from '@/core/loading/shareRunning';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { bonus150Store } from '../Bonus150Store';
import { openBonus150TradeTab } from '../openBonus150TradeTab';

/**
 * In milliseconds.
 */
export const BONUS_150_ACCOUNT_POLLING_INTERVAL = 5000;

/** What the customer signs in to MetaTrader with, as soon as the account is there. */
export const Bonus150MetaTraderSettings = observer(function Bonus150MetaTraderSettings() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // updateMtPassword is passed on inside a new object below, so it has to work without the store
  // as its this.
  const { accountDetails, updateMtPassword } = bonus150Store;
  const isAwaited = accountDetails === undefined;

  // The effect depends on the boolean alone, so it starts and stops the timer when the account
  // appears or goes, not on each change of its details. The first poll comes after five seconds,
  // not on mount, and the cleanup also ends polling when the block leaves the screen.
  useEffect(() => {
    if (!isAwaited) return;
    // Wrapped once, outside the interval, so that the ticks of one timer go through the same
    // wrapper.
    const poll = shareRunning(bonus150Store.pollAccount);
    const timer = setInterval(poll, BONUS_150_ACCOUNT_POLLING_INTERVAL);
    return () => clearInterval(timer);
  }, [isAwaited]);

  if (accountDetails) {
    return (
      <View style={styles.settings}>
        <RealAccountDetailsMetaTraderSettings
          store={{ fullAccountModel: accountDetails, updateMtPassword }}
          style={styles.plain}
        />
        <PrimaryButton
          onPress={() => openBonus150TradeTab(navigation)}
          title={t('bonus150_trade')}
        />
      </View>
    );
  }
  return (
    <View style={styles.settings}>
      <SectionHeader title={t('accountDetailsMetaTraderSettings')} />
      <IconView icon="time" size={ms(100)} style={styles.centered} />
      <View style={styles.texts}>
        <AppText fontFamily="f18w500" textAlign="center">
          {t('preparingYourAccount')}
        </AppText>
        <AppText color="textSecondary" textAlign="center">
          {t('preparingYourAccountDescription')}
        </AppText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // The section header keeps a distance of its own.
  settings: { gap: ms(16), marginTop: -ms(20) },
  plain: { paddingHorizontal: 0, backgroundColor: appTheme.colors.backgroundPrimary },
  centered: { alignSelf: 'center' },
  texts: { gap: ms(8) },
});
