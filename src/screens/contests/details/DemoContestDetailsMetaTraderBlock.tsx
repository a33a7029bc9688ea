/*
 * Shows the settings of the contest's account with a button to trade, or a notice while the
 * account's details aren't in yet. The store supplies the account in two forms: fullAccountModel
 * fills the rows, and tradeAccount is what the account sheet opens with. A press fetches the
 * second form if it is missing and falls back to the platform sheet when it still can't be found.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BlockCard, NoticeCard } from '@/components/cards/BlockCard';
import { MetaTraderRows } from '@/components/trading/MetaTraderRows';
import { openTraderAccountOpenBottomSheet } from '@/components/trading/openTraderAccountOpenBottomSheet';
import { openTradingPlatformBottomSheet } from '@/components/trading/openTradingPlatformBottomSheet';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { META_TRADER_SERVER_DEMO } from '@/core/trading/metaTrader';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { ContestDetailsStore } from './ContestDetailsStore';

/** The account on which the contest is traded. */
export const DemoContestDetailsMetaTraderBlock = observer(
  function DemoContestDetailsMetaTraderBlock({ store }: { store: ContestDetailsStore }) {
    const t = useAppTranslation();
    const navigation = useAppNavigation();
    const { isBusy, run } = useBusy();
    const { participant, fullAccountModel, isFinished } = store;
    // shouldShowMetaTrader looks at the account's status and not at its ID, so "0" has to be ruled
    // out here, ahead of the notice below.
    if (!participant || !store.shouldShowMetaTrader || String(participant.accountID) === '0') {
      return null;
    }
    // The notice stays for as long as no account details have arrived.
    if (!fullAccountModel) {
      return (
        <NoticeCard
          icon="ic_metatrader_prepare"
          message={t('preparingYourAccountDescription')}
          messageColor="gray600"
          title={t('preparingYourAccount')}
          titleFont="f20w500"
        />
      );
    }

    async function trade() {
      // The list may still be loading or may have failed when the button is pressed, so it is
      // asked for here before giving up on the account.
      if (!store.tradeAccount) await store.fetchTradeAccounts();
      // The customer may have left during the wait, and a sheet would then open over another
      // screen.
      if (!navigation.isFocused()) return;
      // Read from the store after the wait, because a value taken during render would miss an
      // account that has just arrived.
      const { tradeAccount, traderChooseAccountStore } = store;
      if (tradeAccount) {
        openTraderAccountOpenBottomSheet(tradeAccount, navigation, traderChooseAccountStore, {
          useActiveTraderSession: true,
        });
        return;
      }
      // The optional chaining is for the compiler: the check above doesn't narrow the type inside
      // a hoisted function.
      openTradingPlatformBottomSheet({
        login: fullAccountModel?.login,
        platform: fullAccountModel?.platform,
        server: META_TRADER_SERVER_DEMO,
      });
    }

    // The button is disabled until the contest starts. Once it has ended, the same press leads to
    // the trading history, under another title and in a quieter style.
    return (
      <View style={styles.block}>
        <BlockCard style={styles.card}>
          <AppText accessibilityRole="header" fontFamily="f20w500">
            {t('metaTrader5Settings')}
          </AppText>
          <MetaTraderRows
            account={fullAccountModel}
            updateMtPassword={store.updateAccountMtPassword}
          />
          <PrimaryButton
            disabled={store.registrationParticipant() || store.registrationNoParticipant()}
            isLoading={isBusy}
            onPress={() => run(trade)}
            size="small"
            startIcon="ic_arrow_trending_up"
            title={t(isFinished ? 'check_trading_history' : 'trade')}
            type={isFinished ? 'secondary' : 'default'}
          />
        </BlockCard>
        {participant.accountInfoStatus === 'ACCOUNT_INFO_STATUS_WILL_CLOSED' && (
          <AppText color="gray600" fontFamily="f12w400" textAlign="center">
            {t('participantAccountWillCloseDescription')}
          </AppText>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  block: { gap: ms(8) },
  card: { gap: ms(16) },
});
