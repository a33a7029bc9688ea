import { AccountOrWalletRow } from '@/components/accounts/AccountOrWalletRow';
import { accountKind } from '@/components/accounts/accountKind';
import type { TradingAccount } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { formatCurrency } from '@/utils/money';

interface AccountListItemProps {
  account: TradingAccount;
  isSelected: boolean;
  onPress: () => void;
}

export function AccountListItem({ account, isSelected, onPress }: AccountListItemProps) {
  const t = useAppTranslation();
  return (
    <AccountOrWalletRow
      isChecked={isSelected}
      title={account.name}
      subtitle={accountKind(account)}
      amount={formatCurrency(account.balance, account.currency)}
      amountCaption={t('balance')}
      onPress={onPress}
    />
  );
}
