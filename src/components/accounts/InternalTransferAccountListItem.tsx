import { useAppTranslation } from '@/localization/i18n';
import { formatCurrency } from '@/utils/money';
import { AccountOrWalletRow } from './AccountOrWalletRow';
import { accountKind } from './accountKind';
import type { SelectionAccount } from './selectionAccount';

interface InternalTransferAccountListItemProps {
  item: SelectionAccount;
  onPress: () => void;
}

export function InternalTransferAccountListItem({
  item,
  onPress,
}: InternalTransferAccountListItemProps) {
  const t = useAppTranslation();
  return (
    <AccountOrWalletRow
      letter={item.tariffName?.charAt(0)}
      title={item.accountName}
      subtitle={accountKind(item)}
      amount={formatCurrency(item.balance, item.currency)}
      amountCaption={t('balance')}
      onPress={onPress}
    />
  );
}
