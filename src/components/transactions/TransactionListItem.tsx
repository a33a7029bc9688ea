/*
 * Draws one transaction of the list as a pressable row: badge, name, tag and status on the top
 * line, and below it the two lines of where the money came from and went to. It holds no state,
 * and a press hands the whole transaction to the list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import type { Transaction } from '@/core/api/types';
import { IconView } from '@/icons/IconView';
import type { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { transactionHeight } from './layOutByDays';
import { TransactionIconListItem } from './TransactionIcon';
import { TransactionListItemFromTo } from './TransactionListItemFromTo';
import { TransactionListItemTag } from './TransactionListItemTag';
import { TransactionStatus } from './TransactionStatus';

export interface TransactionListItemProps {
  transaction: Transaction;
  /**
   * Handed down by the list, so that a row needs no translation hook of its own.
   */
  t: ReturnType<typeof useAppTranslation>;
  /**
   * Takes the transaction as its argument, so one function can serve the whole list. A new
   * function with each render would defeat the memo below.
   */
  onPress: (transaction: Transaction) => void;
}

export const TransactionListItem = memo(function TransactionListItem({
  transaction,
  t,
  onPress,
}: TransactionListItemProps) {
  const { direction, name, label, status } = transaction;
  return (
    <AppTouchable onPress={() => onPress(transaction)} style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.top}>
          <TransactionIconListItem direction={direction} />
          <AppText fontFamily="f16w500" numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          <TransactionListItemTag label={label} />
          <TransactionStatus status={status} style={styles.status} />
        </View>
        <TransactionListItemFromTo transaction={transaction} t={t} />
      </View>
      <IconView icon="ic_arrow_down" size={ms(20)} color={appTheme.colors.gray500} />
    </AppTouchable>
  );
});

/**
 * The row has a fixed height, since the list works out positions without measuring. What is added
 * to a row has to fit into that height: the top line takes ms(32), and the two lines below it
 * ms(21) each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), height: transactionHeight },
  texts: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: ms(8), height: ms(32) },
  name: { flexShrink: 1, marginStart: ms(4) },
  status: { marginStart: 'auto' },
});
