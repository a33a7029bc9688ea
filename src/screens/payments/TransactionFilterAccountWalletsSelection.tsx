/*
 * Lets the customer pick wallets and real accounts for the transactions filter, in a sheet behind
 * a select field. It keeps no choice of its own: the selected ids come in as props, and each press
 * goes straight out through `onSelect` or `onSelectAll`, after which the parent renders it anew.
 * The names and rows come from the shared accounts store, which the observer follows. The button
 * in the footer therefore only closes the sheet; there is nothing left to save.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  AccountWalletAllFilterButton,
  areSameIds,
} from '@/components/accounts/AccountWalletAllFilterButton';
import { SelectionWalletsHeader } from '@/components/accounts/SelectionWalletsHeader';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { SelectButton } from '@/components/selection/SelectButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { accountTransferModel } from '@/core/accounts/transferModels';
import type { BackendId, TransferModel } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import { AccountListItem } from './AccountListItem';

interface TransactionFilterAccountWalletsSelectionProps {
  title: string;
  selectedWalletIds: BackendId[];
  selectedAccountIds: BackendId[];
  /** The press of one wallet or account. */
  onSelect: (place: TransferModel) => void;
  /** Receives the whole new choice of its kind. */
  onSelectAll: (type: TransferModel['type'], ids: BackendId[]) => void;
}

/** The field for any number of wallets and real accounts. Each press counts at once. */
export const TransactionFilterAccountWalletsSelection = observer(
  function TransactionFilterAccountWalletsSelection({
    title,
    selectedWalletIds,
    selectedAccountIds,
    onSelect,
    onSelectAll,
  }: TransactionFilterAccountWalletsSelectionProps) {
    const t = useAppTranslation();
    const sheet = useRef<AppSheetHandle>(null);
    // Read during the render, so that the observer draws the sheet again when the store loads or
    // changes its wallets or accounts.
    const { wallets, realAccounts } = accountsWalletsStore;
    // Serves both sides of the button for all accounts: it is compared with the selection to tell
    // whether all are chosen, and it is the list that the button is given to select. With fewer
    // than two accounts the button is left out, as the single row does the same.
    const accountIds = realAccounts.map(({ accountID }) => accountID);

    // Wallets come first, then accounts, each in the order of their ids in the selection. With the
    // wallets EUR and IDR and the account Main chosen, the field reads "Wallet EUR, Wallet IDR,
    // Main".
    const names = [
      ...selectedWalletIds.map((id) => {
        // An id can be selected while the store has no wallet for it, for example before the
        // wallets have loaded. Its name is then undefined, and `filter(Boolean)` below drops it,
        // so that no stray comma shows. The id itself stays selected.
        const wallet = accountsWalletsStore.findWalletById(id);
        return wallet && t('walletName', { currency: wallet.currency });
      }),
      ...selectedAccountIds.map((id) => accountsWalletsStore.findAccountById(id)?.name),
    ];

    return (
      <>
        <SelectButton
          placeholder={title}
          value={names.filter(Boolean).join(t('comma'))}
          onPress={() => {
            // An open keyboard would take up room that the sheet needs, so it goes first.
            Keyboard.dismiss();
            sheet.current?.present();
          }}
        />
        <AppAutoHeightBottomSheet ref={sheet} title={title}>
          <AppFlatList
            contentContainerStyle={styles.content}
            data={realAccounts}
            extraData={selectedAccountIds}
            ItemSeparatorComponent={Separator}
            keyExtractor={({ accountID }) => String(accountID)}
            ListHeaderComponent={
              <>
                <SelectionWalletsHeader
                  wallets={wallets}
                  selectedIds={selectedWalletIds}
                  isMultiselect
                  isHasAccounts
                  onSelect={onSelect}
                  onSelectAll={onSelectAll}
                />
                {accountIds.length > 1 && (
                  <AccountWalletAllFilterButton
                    btnType="account"
                    isAllSelected={areSameIds(selectedAccountIds, accountIds)}
                    allArray={accountIds}
                    onSelectAll={onSelectAll}
                  />
                )}
              </>
            }
            renderItem={({ item }) => (
              <AccountListItem
                account={item}
                isSelected={selectedAccountIds.includes(item.accountID)}
                onPress={() => onSelect(accountTransferModel(item))}
              />
            )}
            showsVerticalScrollIndicator={false}
            style={styles.list}
          />
          <View style={styles.footer}>
            <PrimaryButton title={t('set')} onPress={() => sheet.current?.dismiss()} />
          </View>
        </AppAutoHeightBottomSheet>
      </>
    );
  },
);

/**
 * Kept outside the component so that it is the same component type on each render; one made inline
 * would have the list mount its separators anew each time.
 */
const Separator = () => <AppDivider color="gray400" />;

const styles = StyleSheet.create({
  // As high as its rows, up to the height of the sheet.
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: ms(16) },
  footer: {
    paddingHorizontal: ms(16),
    paddingTop: ms(12),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
});
