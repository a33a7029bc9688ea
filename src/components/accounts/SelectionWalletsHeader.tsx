import { SectionListHeader } from '@/components/rows/SectionListHeader';
import { walletTransferModel } from '@/core/accounts/transferModels';
import type { BackendId, TransferModel, Wallet } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { AccountWalletAllFilterButton, areSameIds } from './AccountWalletAllFilterButton';
import { MyWalletSelectHeader } from './MyWalletSelectHeader';

interface SelectionWalletsHeaderProps {
  wallets: readonly Wallet[];
  selectedIds?: readonly BackendId[];
  isMultiselect?: boolean;
  /** Ends with the caption of the accounts that follow. */
  isHasAccounts: boolean;
  onSelect: (wallet: TransferModel) => void;
  onSelectAll?: (type: TransferModel['type'], ids: BackendId[]) => void;
}

/** The wallets above a list of accounts to choose from. */
export function SelectionWalletsHeader({
  wallets,
  selectedIds = [],
  isMultiselect = false,
  isHasAccounts,
  onSelect,
  onSelectAll,
}: SelectionWalletsHeaderProps) {
  const t = useAppTranslation();
  const allIds = wallets.map(({ walletID }) => walletID);
  return (
    <>
      {wallets.length > 0 && <SectionListHeader title={t('wallets')} />}
      {isMultiselect && onSelectAll && wallets.length > 1 && (
        <AccountWalletAllFilterButton
          btnType="wallet"
          isAllSelected={areSameIds(selectedIds, allIds)}
          allArray={allIds}
          onSelectAll={onSelectAll}
        />
      )}
      {wallets.map((wallet, index) => (
        <MyWalletSelectHeader
          key={wallet.walletID}
          currency={wallet.currency}
          balance={wallet.balance}
          isSelected={selectedIds.includes(wallet.walletID)}
          isMultiselect={isMultiselect}
          isLast={index === wallets.length - 1}
          onPress={() => onSelect(walletTransferModel(wallet))}
        />
      ))}
      {isHasAccounts && <SectionListHeader title={t('accounts')} />}
    </>
  );
}
