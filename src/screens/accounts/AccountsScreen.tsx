import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountsEmptyView } from '@/components/accounts/AccountsEmptyView';
import {
  type DemoAddBalanceHandle,
  DemoAddBalanceSheet,
} from '@/components/accounts/DemoAddBalanceSheet';
import { ListItemAccount } from '@/components/accounts/ListItemAccount';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { TabsView } from '@/components/tabs/TabsView';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { askForAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import { accountTransferModel } from '@/core/accounts/transferModels';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { AccountsScreenStore, type AccountsTabKey } from './AccountsScreenStore';
import { ArchivedAccountsList } from './ArchivedAccountsList';
import { accountsListContent } from './accountsListContent';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    AccountsScreen: { initialTab?: AccountsTabKey } | undefined;
  }
}

/** Says when accounts are archived, and more about it after a press. */
function InactivityHint() {
  const t = useAppTranslation();
  const title = t('archivedInactivityHint');
  const explain = () =>
    emitter.emit('showBottomSheetAlertData', {
      title,
      message: t('archivedInactivityDescription'),
      buttons: [{ title: t('profileGotIt') }],
    });
  return (
    <AppTouchable onPress={explain} style={styles.hint}>
      <AppText color="textSecondary" style={styles.hintText}>
        {title}
      </AppText>
      <IconView icon="ic_question_mark_circle" size={ms(20)} color={appTheme.colors.gray500} />
    </AppTouchable>
  );
}

/** The accounts in use, and those that were put away. */
export const AccountsScreen = observer(function AccountsScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { initialTab } = useRouteParams<'AccountsScreen'>() ?? {};
  const [store] = useState(() => new AccountsScreenStore(initialTab));
  const topUp = useRef<DemoAddBalanceHandle>(null);
  useEffect(() => store.fetchInitial(), [store]);
  useArrival(store.lookAgain);

  const openNew = () =>
    navigation.navigate('CreateAccountScreen', { type: store.createAccountType });
  const empty = <AccountsEmptyView state={store.emptyState} onActionPress={openNew} />;

  const list = () => {
    if (store.selectedTab === 'archived') {
      return (
        <ArchivedAccountsList store={store.archivedStore} hint={<InactivityHint />} empty={empty} />
      );
    }
    const { accounts } = store;
    if (accountsWalletsStore.isLoadingAccounts) return <LoadingView />;
    if (accounts.length === 0 && accountsWalletsStore.hasAccountsFailed) {
      return <FailedView onRetry={askForAccountsAndWallets} />;
    }
    return (
      <AppFlatList
        contentContainerStyle={accountsListContent}
        data={accounts}
        keyExtractor={({ accountID }) => String(accountID)}
        ListEmptyComponent={empty}
        renderItem={({ item }) => (
          <ListItemAccount
            item={item}
            t={t}
            onDepositPress={(account) =>
              navigation.navigate('DepositScreen', { account: accountTransferModel(account) })
            }
            onDetailPress={(account) => navigation.navigate('AccountDetailsScreen', { account })}
            onAddBalancePress={(account) => topUp.current?.present(account)}
          />
        )}
        showsVerticalScrollIndicator={false}
      />
    );
  };

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('accounts')}
        titleAlign="left"
        right={() => (
          <NavigationHeaderIconButton icon="ic_add" tint="primary400" onPress={openNew} />
        )}
      />
      <TabsView store={store} paddingHorizontal={ms(16)} />
      {list()}
      <DemoAddBalanceSheet ref={topUp} />
    </View>
  );
});

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  hintText: { flexShrink: 1 },
});
