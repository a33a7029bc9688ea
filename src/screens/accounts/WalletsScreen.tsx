import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { AccountsEmptyView } from '@/components/accounts/AccountsEmptyView';
import { ListItemWallet } from '@/components/accounts/ListItemWallet';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { lookAtAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import { walletTransferModel } from '@/core/accounts/transferModels';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme } from '@/theme';
import { accountsListContent } from './accountsListContent';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WalletsScreen: undefined;
  }
}

const emptyState = { title: 'walletsEmptyTitle', action: 'walletsEmptyAction' } as const;

export const WalletsScreen = observer(function WalletsScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  useEffect(() => {
    logEvent('WalletsScreen');
    accountsWalletsStore.fetchWallets();
  }, []);

  useArrival(lookAtAccountsAndWallets);

  const openNew = () => navigation.navigate('CreateWalletScreen');
  const nothing = () => {
    const { isLoadingWallets, hasWalletsFailed, fetchWallets } = accountsWalletsStore;
    if (isLoadingWallets) return <LoadingView />;
    if (hasWalletsFailed) return <FailedView onRetry={fetchWallets} />;
    return <AccountsEmptyView state={emptyState} onActionPress={openNew} />;
  };
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('wallets')}
        titleAlign="left"
        right={() => (
          <NavigationHeaderIconButton icon="ic_add" tint="primary400" onPress={openNew} />
        )}
      />
      <AppFlatList
        contentContainerStyle={accountsListContent}
        data={accountsWalletsStore.wallets}
        keyExtractor={({ walletID }) => String(walletID)}
        ListEmptyComponent={nothing()}
        renderItem={({ item }) => (
          <ListItemWallet
            item={item}
            t={t}
            onDepositPress={(wallet) =>
              navigation.navigate('DepositScreen', { account: walletTransferModel(wallet) })
            }
            onMorePress={(wallet) => navigation.navigate('WalletDetailScreen', { wallet })}
          />
        )}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
});
