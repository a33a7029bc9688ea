import { useAppTranslation } from '@/localization/i18n';
import { formatCurrency, toSymbol } from '@/utils/money';
import { AccountOrWalletRow } from './AccountOrWalletRow';

interface MyWalletSelectHeaderProps {
  currency: string;
  balance: string;
  isSelected?: boolean;
  /** A checkbox in place of the badge. */
  isMultiselect?: boolean;
  isLast?: boolean;
  onPress: () => void;
}

export function MyWalletSelectHeader({
  currency,
  balance,
  isSelected = false,
  isMultiselect = false,
  isLast = false,
  onPress,
}: MyWalletSelectHeaderProps) {
  const t = useAppTranslation();
  return (
    <AccountOrWalletRow
      letter={toSymbol(currency).trim()}
      isChecked={isMultiselect ? isSelected : undefined}
      title={t('walletName', { currency })}
      amount={formatCurrency(balance, currency)}
      hasDivider={!isLast}
      onPress={onPress}
    />
  );
}
