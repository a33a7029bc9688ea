import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { SelectButton } from '@/components/selection/SelectButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { dismissFittedSheetsAll } from '@/components/sheets/FittedSheet';
import { isSameId } from '@/core/accounts/isSameId';
import { accountTransferModel } from '@/core/accounts/transferModels';
import type { TransferModel, Wallet } from '@/core/accounts/types';
import { rootNavigation } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import { runByLayout } from '@/localization/direction';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import { fixRateLabel, platformToUI, tariffToLocale } from '@/utils/money';
import { AccountCurrentBalance, WalletAvailableBalance } from './AccountOrWalletBalance';
import { AccountsEmptyView } from './AccountsEmptyView';
import { InternalTransferAccountListItem } from './InternalTransferAccountListItem';
import { SelectionWalletsHeader } from './SelectionWalletsHeader';
import type { SelectionAccount } from './selectionAccount';

interface InternalTransferAccountSelectionProps {
  wallets?: readonly Wallet[];
  accounts?: readonly SelectionAccount[];
  selected?: TransferModel;
  /** The side of the operation: what is taken "from" an empty wallet or account shows in red. */
  type: 'from' | 'to';
  title: string;
  /** Called once the sheet has closed. */
  onSelect: (place: TransferModel) => void;
  disabled?: boolean;
  /** Something begins with what is chosen now: the field looks as ever, but opens nothing. */
  isHeld?: boolean;
  /** False: the field grows only when a balance shows. */
  reserveBalanceSpace?: boolean;
  /** Offers a new account below those that are there. */
  onCreateNewAccount?: () => void;
}

const none = { title: 'accountsEmptyAllTitle', action: 'accountsEmptyAllAction' } as const;

const openAccount = () => rootNavigation.navigate('CreateAccountScreen', { type: 'PAAT_REAL' });

function accountText(account: SelectionAccount) {
  const { accountName, platform, tariffName, isFixRate, fixRateValue } = account;
  return [
    runByLayout(accountName),
    platform && translateText(platformToUI(platform)),
    tariffName && translateText(tariffToLocale(tariffName)),
    isFixRate && fixRateLabel(fixRateValue),
  ]
    .filter(Boolean)
    .join(' ');
}

/** The field of every money screen in which a wallet or an account is chosen. */
export const InternalTransferAccountSelection = observer(function InternalTransferAccountSelection({
  wallets = [],
  accounts = [],
  selected,
  type,
  title,
  onSelect,
  disabled = false,
  isHeld = false,
  reserveBalanceSpace = true,
  onCreateNewAccount,
}: InternalTransferAccountSelectionProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const picked = useRef<TransferModel>(undefined);

  const wallet =
    selected?.type === 'wallet'
      ? wallets.find(({ walletID }) => isSameId(walletID, selected.id))
      : undefined;
  const account =
    selected && selected.type !== 'wallet'
      ? accounts.find(({ accountID }) => isSameId(accountID, selected.id))
      : undefined;

  function open() {
    if (isHeld) return;
    Keyboard.dismiss();
    sheet.current?.present();
    logEvent(type === 'from' ? 'bottomsheet_select_from' : 'bottomsheet_select_to');
  }

  function pick(place: TransferModel) {
    picked.current = place;
    sheet.current?.dismiss();
  }

  function report() {
    const place = picked.current;
    picked.current = undefined;
    if (place) onSelect(place);
  }

  /** Leaves the sheet, and the one that it may have been opened from. */
  function openNew() {
    picked.current = undefined;
    dismissFittedSheetsAll();
    (onCreateNewAccount ?? openAccount)();
  }

  const text = () => {
    if (wallet) return t('walletName', { currency: wallet.currency });
    return account && accountText(account);
  };
  const isEmpty = wallets.length === 0 && accounts.length === 0;
  const highlightNegative = type !== 'to';

  return (
    <View style={reserveBalanceSpace && styles.field}>
      <SelectButton
        disabled={disabled}
        onPress={disabled ? undefined : open}
        placeholder={title}
        value={text()}
      />
      {account && (
        <AccountCurrentBalance selected={account} highlightNegative={highlightNegative} />
      )}
      {wallet && <WalletAvailableBalance selected={wallet} highlightNegative={highlightNegative} />}
      <AppAutoHeightBottomSheet ref={sheet} title={title} onDismiss={report}>
        <AppFlatList
          contentContainerStyle={styles.content}
          data={accounts}
          ItemSeparatorComponent={Separator}
          keyExtractor={({ accountID }) => String(accountID)}
          ListHeaderComponent={
            <SelectionWalletsHeader
              wallets={wallets}
              isHasAccounts={accounts.length > 0}
              onSelect={pick}
            />
          }
          ListFooterComponent={
            isEmpty ? (
              <AccountsEmptyView state={none} onActionPress={openNew} />
            ) : (
              onCreateNewAccount && (
                <PrimaryButton
                  type="secondary"
                  startIcon="ic_add"
                  title={t('createNewAccount')}
                  onPress={openNew}
                  style={styles.create}
                />
              )
            )
          }
          renderItem={({ item }) => (
            <InternalTransferAccountListItem
              item={item}
              onPress={() => pick(accountTransferModel(item))}
            />
          )}
          showsVerticalScrollIndicator={false}
          style={styles.list}
        />
      </AppAutoHeightBottomSheet>
    </View>
  );
});

const Separator = () => <AppDivider color="gray400" />;

const styles = StyleSheet.create({
  field: { minHeight: ms(102) },
  // As high as its rows, up to the height of the sheet.
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom || ms(16) },
  create: { marginTop: ms(16) },
});
