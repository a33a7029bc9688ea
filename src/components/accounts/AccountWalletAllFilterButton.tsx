import type { BackendId, TransferModel } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { AccountOrWalletRow } from './AccountOrWalletRow';

const toSortedText = (ids: readonly BackendId[]) => ids.map(String).sort().join();

/** In any order. */
export const areSameIds = (a: readonly BackendId[], b: readonly BackendId[]) =>
  toSortedText(a) === toSortedText(b);

interface AccountWalletAllFilterButtonProps {
  btnType: TransferModel['type'];
  isAllSelected: boolean;
  /** The ids of all wallets or accounts. */
  allArray: BackendId[];
  /** Receives the new choice: all, or none when all were chosen. */
  onSelectAll: (type: TransferModel['type'], ids: BackendId[]) => void;
}

export function AccountWalletAllFilterButton({
  btnType,
  isAllSelected,
  allArray,
  onSelectAll,
}: AccountWalletAllFilterButtonProps) {
  const t = useAppTranslation();
  return (
    <AccountOrWalletRow
      isChecked={isAllSelected}
      title={t(btnType === 'account' ? 'allAccountsFilter' : 'allWalletsFilter')}
      hasDivider
      onPress={() => onSelectAll(btnType, isAllSelected ? [] : allArray)}
    />
  );
}
