/*
 * Draws one section of the accounts tab, for real or demo accounts by its type. Both sections read
 * the same store and share its loading and failure flags, so they change state together. Cards
 * call back with their account, which goes on to the deposit screen, the details screen or, for
 * demo accounts, the top-up sheet.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { View } from 'react-native';
import {
  type DemoAddBalanceHandle,
  DemoAddBalanceSheet,
} from '@/components/accounts/DemoAddBalanceSheet';
import { ListItemAccount } from '@/components/accounts/ListItemAccount';
import { CarouselView } from '@/components/pager/CarouselView';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { accountTransferModel } from '@/core/accounts/transferModels';
import type { AccountKind, TradingAccount } from '@/core/accounts/types';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { commonStyles, ms } from '@/theme';
import {
  AccountOrWalletCardFailed,
  AccountOrWalletCardLoading,
} from './AccountOrWalletCardPlaceholder';
import { homeSection } from './homeSection';

export const HomeTabAccountsHorizontalList = observer(function HomeTabAccountsHorizontalList({
  type,
}: {
  type: AccountKind;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // The sheet is opened through this handle, so presenting it needs no state here.
  const topUp = useRef<DemoAddBalanceHandle>(null);
  const { realAccounts, demoAccounts, isLoadingAccounts, hasAccountsFailed } = accountsWalletsStore;
  const isDemo = type === 'PAAT_DEMO';
  const accounts = isDemo ? demoAccounts : realAccounts;

  const openAll = () =>
    navigation.navigate('AccountsScreen', { initialTab: isDemo ? 'demo' : 'real' });
  // Deposits take the short transfer model, while the details screen below takes the whole
  // account.
  const openDeposit = (account: TradingAccount) =>
    navigation.navigate('DepositScreen', { account: accountTransferModel(account) });
  const openDetails = (account: TradingAccount) =>
    navigation.navigate('AccountDetailsScreen', { account });
  // The sheet is mounted in the demo section alone; in the real one the handle stays null and the
  // call does nothing.
  const openTopUp = (account: TradingAccount) => topUp.current?.present(account);

  // The order matters. Loading hides even accounts that are already known, and a failure shows
  // only when there are none, so a failed reload keeps the old cards. An empty list without a
  // failure still gets the carousel, whose create press passes this section's type.
  const cards = () => {
    if (isLoadingAccounts) return <AccountOrWalletCardLoading />;
    if (hasAccountsFailed && accounts.length === 0) return <AccountOrWalletCardFailed />;
    return (
      <CarouselView
        items={accounts}
        renderItem={({ item }) => (
          <ListItemAccount
            item={item}
            t={t}
            onDepositPress={openDeposit}
            onDetailPress={openDetails}
            onAddBalancePress={openTopUp}
          />
        )}
        type="accounts"
        onCreatePress={() => navigation.navigate('CreateAccountScreen', { type })}
      />
    );
  };

  return (
    <View style={homeSection}>
      <SectionHeader
        title={t(isDemo ? 'demoAccounts' : 'realAccount')}
        onTitlePress={openAll}
        rightButtonColor="brandDark"
        rightButtonTitle={t('seeAll')}
        onPress={openAll}
        paddingHorizontal={ms(16)}
      />
      <View style={commonStyles.mt8}>{cards()}</View>
      {isDemo && <DemoAddBalanceSheet ref={topUp} />}
    </View>
  );
});
