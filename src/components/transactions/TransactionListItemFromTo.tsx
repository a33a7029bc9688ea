import { StyleSheet, View } from 'react-native';
import type { Transaction, TransactionAmount } from '@/core/api/types';
import { isRtlLayout, startsRtl } from '@/localization/direction';
import type { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatPaymentAmount } from '@/utils/money';
import { TransactionAmountText } from './TransactionAmountText';

/** So many letters of a name and its amount have room beside each other on every phone. */
const alwaysFit = 24;

/** Cards and accounts are told apart by their last digits: a long name is cut before them. */
function Name({ name, room }: { name: string; room: number }) {
  const [, start, digits] = (name.length > room && /^(.+?)\s*(\d{4,})$/.exec(name)) || [];
  if (!digits) {
    return (
      <AppText numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
    );
  }
  const runsAgainstLayout = isRtlLayout() && !startsRtl(name);
  return (
    <View style={[styles.name, styles.parts, runsAgainstLayout && styles.turned]}>
      <AppText numberOfLines={1} style={styles.start}>
        {start}
      </AppText>
      <AppText>{digits}</AppText>
    </View>
  );
}

interface LineProps {
  caption: string;
  name: string;
  amount?: TransactionAmount;
}

function Line({ caption, name, amount }: LineProps) {
  const sum =
    amount &&
    `${amount.isNegative ? '-' : '+'}${formatPaymentAmount(amount.value, amount.currency)}`;
  return (
    <View style={styles.line}>
      <AppText color="textSecondary" style={styles.caption}>
        {caption}
      </AppText>
      <Name name={name} room={alwaysFit - (sum?.length ?? 0)} />
      {sum && <TransactionAmountText amount={sum} />}
    </View>
  );
}

interface TransactionListItemFromToProps {
  transaction: Transaction;
  t: ReturnType<typeof useAppTranslation>;
}

/** Where the money came from and went to. A side without a currency has no amount. */
export function TransactionListItemFromTo({ transaction, t }: TransactionListItemFromToProps) {
  const { srcName = '', dstName = '', srcAmount, dstAmount } = transaction;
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
  name: { flex: 1, marginEnd: ms(6) },
  parts: { flexDirection: 'row', gap: ms(4) },
  turned: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  start: { flexShrink: 1 },
});
