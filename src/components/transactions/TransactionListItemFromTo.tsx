import { StyleSheet, View } from 'react-native';
import type { Transaction, TransactionAmount } from '@/core/api/types';
import type { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatPaymentAmount } from '@/utils/money';
import { TransactionAmountText } from './TransactionAmountText';

interface LineProps {
  caption: string;
  name: string;
  amount?: TransactionAmount;
}

function Line({ caption, name, amount }: LineProps) {
  return (
    <View style={styles.line}>
      <AppText color="textSecondary" style={styles.caption}>
        {caption}
      </AppText>
      <AppText numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
      {amount && (
        <TransactionAmountText
          amount={`${amount.isNegative ? '-' : '+'}${formatPaymentAmount(amount.value, amount.currency)}`}
        />
      )}
    </View>
  );
}

interface TransactionListItemFromToProps {
  transaction: Transaction;
  t: ReturnType<typeof useAppTranslation>;
}

/** Where the money came from and went to. A side without a currency has no amount. */
export function TransactionListItemFromTo({ transaction, t }: TransactionListItemFromToProps) {
  const { srcName, dstName, srcAmount, dstAmount } = transaction;
  const [first, second] = [srcAmount, dstAmount].filter((amount) => amount?.currency);
  return (
    <>
      <Line caption={t('from')} name={srcName} amount={first} />
      <Line caption={t('to')} name={dstName} amount={second} />
    </>
  );
}

const styles = StyleSheet.create({
  // Begins under the name of the transaction, beside its badge.
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(6),
    height: ms(21),
    marginStart: ms(44),
  },
  // Most languages have two short words, and the names then begin below each other.
  caption: { minWidth: ms(36) },
  name: { flex: 1 },
});
