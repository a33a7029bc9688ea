import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, type ColorName, ms } from '@/theme';
import { formatCurrency, toCurrency } from '@/utils/money';

interface BalanceLineProps {
  title: string;
  amount: string;
  /** In red when there is nothing to take. */
  isNegative: boolean;
}

function BalanceLine({ title, amount, isNegative }: BalanceLineProps) {
  const color: ColorName = isNegative ? 'textNegative' : 'textSecondary';
  return (
    <View style={styles.line}>
      <AppText color={color}>{title}</AppText>
      <AppText color={color} fontFamily="f14w500" style={styles.amount}>
        {amount}
      </AppText>
    </View>
  );
}

interface AccountOrWalletBalanceProps {
  selected: { balance: string; currency: string };
  highlightNegative: boolean;
}

const isUsedUp = (balance?: string) => Number.parseFloat(balance ?? '') <= 0;

export function AccountCurrentBalance({
  selected,
  highlightNegative,
}: AccountOrWalletBalanceProps) {
  const t = useAppTranslation();
  return (
    <BalanceLine
      title={t('currentBalance')}
      amount={formatCurrency(selected.balance, selected.currency)}
      isNegative={highlightNegative && isUsedUp(selected.balance)}
    />
  );
}

export function WalletAvailableBalance({
  selected,
  highlightNegative,
}: AccountOrWalletBalanceProps) {
  const t = useAppTranslation();
  return (
    <BalanceLine
      title={t('availableBalance')}
      amount={toCurrency(selected.balance || '0', selected.currency)}
      isNegative={highlightNegative && isUsedUp(selected.balance)}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ms(42),
  },
  amount: { writingDirection: 'ltr' },
});
