/*
 * Draws a row of equally wide buttons, one for each action type the caller passes in, and hands
 * the pressed type back. One table gives an action its title and its badge, and the same table
 * sets the order on screen, so the caller's order has no effect.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { keys } from '@/utils/collections';
import { moneyLooks, TransactionIcon } from './TransactionIcon';

const { deposit, withdraw, transfer } = moneyLooks;

/**
 * The last two borrow the colours of a transfer and replace its icon.
 */
const actions = {
  deposit: { title: 'actionDeposit', look: deposit },
  withdraw: { title: 'actionWithdraw', look: withdraw },
  transfer: { title: 'actionTransfer', look: transfer },
  addBalance: { title: 'addBalance', look: { ...transfer, icon: 'ic_add' } },
  trade: { title: 'actionTrade', look: { ...transfer, icon: 'ic_action_trade' } },
} as const;

export type TradeAction = keyof typeof actions;

/**
 * Buttons are sorted by their position here: ['trade', 'deposit'] has the positions 4 and 0, so
 * deposit comes first.
 */
const order = keys(actions);

interface TradeActionButtonsProps<Action extends TradeAction> {
  /** In any order. */
  visibleTypes: readonly Action[];
  /**
   * Shares its type parameter with visibleTypes, so a caller has to handle just the types it asked
   * for.
   */
  onActionPress: (type: Action) => void;
}

/** What can be done with the money of an account or a wallet, in one row. */
export function TradeActionButtons<Action extends TradeAction>({
  visibleTypes,
  onActionPress,
}: TradeActionButtonsProps<Action>) {
  const t = useAppTranslation();
  // The list is copied before the sort, which works in place and would otherwise reorder the
  // caller's array.
  return (
    <View style={[styles.row, { backgroundColor: appTheme.color('gray300') }]}>
      {[...visibleTypes]
        .sort((a, b) => order.indexOf(a) - order.indexOf(b))
        .map((type) => (
          <AppTouchable key={type} onPress={() => onActionPress(type)} style={styles.action}>
            <TransactionIcon {...actions[type].look} />
            <AppText fontFamily="f14w500" numberOfLines={1}>
              {t(actions[type].title)}
            </AppText>
          </AppTouchable>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: ms(12) },
  action: { flex: 1, alignItems: 'center', gap: ms(8), paddingVertical: ms(16) },
});
