/*
 * Draws the wallets section of the home tab from the shared store. Pressing deposit passes a
 * transfer model on, while opening a wallet passes the wallet itself. Unlike the accounts section,
 * it disappears when the customer has no wallets.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ListItemWallet } from '@/components/accounts/ListItemWallet';
import { CarouselView } from '@/components/pager/CarouselView';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { walletTransferModel } from '@/core/accounts/transferModels';
import type { Wallet } from '@/core/accounts/types';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { commonStyles, ms } from '@/theme';
import {
  AccountOrWalletCardFailed,
  AccountOrWalletCardLoading,
} from './AccountOrWalletCardPlaceholder';
import { homeSection } from './homeSection';

export const HomeTabWalletsHorizontalList = observer(function HomeTabWalletsHorizontalList() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { wallets, isLoadingWallets, hasWalletsFailed } = accountsWalletsStore;
  // Empty counts as final only when nothing is loading and nothing has failed; otherwise the
  // section stays, to show the placeholder or the failure.
  if (wallets.length === 0 && !isLoadingWallets && !hasWalletsFailed) return null;

  const openAll = () => navigation.navigate('WalletsScreen');
  const openDeposit = (wallet: Wallet) =>
    navigation.navigate('DepositScreen', { account: walletTransferModel(wallet) });
  const openWallet = (wallet: Wallet) => navigation.navigate('WalletDetailScreen', { wallet });

  const cards = () => {
    // Wallets that are already known stay on screen during a reload or after a failed one. With
    // none, the check above leaves just loading or failure, so what is not loading here has
    // failed.
    if (wallets.length === 0)
      return isLoadingWallets ? <AccountOrWalletCardLoading /> : <AccountOrWalletCardFailed />;
    return (
      <CarouselView
        items={wallets}
        renderItem={({ item }) => (
          <ListItemWallet item={item} t={t} onDepositPress={openDeposit} onMorePress={openWallet} />
        )}
        type="wallet"
        onCreatePress={() => navigation.navigate('CreateWalletScreen')}
      />
    );
  };

  return (
    <View style={homeSection}>
      <SectionHeader
        title={t('wallets')}
        onTitlePress={openAll}
        rightButtonColor="brandDark"
        rightButtonTitle={t('seeAll')}
        onPress={openAll}
        paddingHorizontal={ms(16)}
      />
      <View style={commonStyles.mt8}>{cards()}</View>
    </View>
  );
});
