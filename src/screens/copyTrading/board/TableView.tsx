/*
 * Shows ended copies as a table with strategy, account, and the times of opening and closing. It
 * starts with a limited number of rows and a button that reveals the rest, which are already in
 * memory, so no request is made. Header and rows are separate flex rows that line up only because
 * they use the same two column widths.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { accountKind } from '@/components/accounts/accountKind';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import type { CopySubscription } from '../types';

/**
 * Up to 10 copies are shown in full without a button; with 11 the table shows 10 and the button.
 */
const firstRows = 10;

/** The copies that have ended. */
export function TableView({ items }: { items: CopySubscription[] }) {
  const t = useAppTranslation();
  // Goes one way: once expanded, the table shows all rows, later additions too, until it is
  // unmounted.
  const [isExpanded, setExpanded] = useState(false);
  // Must stay below the hooks, since React needs them called in the same order on each render,
  // also when the list goes from empty to filled.
  if (items.length === 0) return null;
  const shown = isExpanded ? items : items.slice(0, firstRows);
  // The order of the header names has to match the cells in Row: the first two are wide, the two
  // dates narrow. The button goes away by itself once shown is as long as items.
  return (
    <View style={styles.table}>
      <AppText accessibilityRole="header" fontFamily="f20w500" style={styles.title}>
        {t('closed_copies')}
      </AppText>
      <View style={styles.header}>
        {(['strategy_name', 'copyingAccount', 'opened', 'closed'] as const).map((name, index) => (
          <AppText
            key={name}
            color="gray600"
            fontFamily="f10w500"
            style={index < 2 ? styles.wide : styles.narrow}
          >
            {t(name)}
          </AppText>
        ))}
      </View>
      {shown.map((item, index) => (
        <View key={item.subscriptionID}>
          {index > 0 && <AppDivider color="gray400" />}
          <Row item={item} />
        </View>
      ))}
      {shown.length < items.length && (
        <PrimaryButton
          onPress={() => setExpanded(true)}
          style={styles.more}
          title={t('learn_more')}
          type="secondary"
        />
      )}
    </View>
  );
}

/**
 * One ended copy as four cells. Strategy and account may be missing; their cells then stay empty
 * but keep their width, so the dates do not slide to the left.
 */
function Row({
  item: { strategy, copyingAccount, startedTs, closedTs },
}: {
  item: CopySubscription;
}) {
  const navigation = useAppNavigation();
  // Without a strategy onPress is undefined, so there is no handler that could navigate without an
  // item. The two times share one layout, the date over the hour, and index 0 is the opening,
  // index 1 the closing.
  return (
    <View style={styles.row}>
      <AppTouchable
        hitSlop={ms(8)}
        onPress={
          strategy && (() => navigation.navigate('StrategyDetailScreen', { item: strategy }))
        }
        style={styles.wide}
      >
        <AppText color="textLink" fontFamily="f12w500" numberOfLines={2}>
          {strategy?.strategyTitle}
        </AppText>
      </AppTouchable>
      <View style={styles.wide}>
        <AppText fontFamily="f12w500" numberOfLines={1}>
          {copyingAccount?.accountName}
        </AppText>
        <AppText color="gray600" fontFamily="f10w400" numberOfLines={2}>
          {copyingAccount && accountKind(copyingAccount)}
        </AppText>
      </View>
      {[startedTs, closedTs].map((timestamp, index) => (
        <View key={index ? 'closed' : 'opened'} style={styles.narrow}>
          <AppText fontFamily="f10w500">{formatSeconds(timestamp, 'dd/MM/yyyy')}</AppText>
          <AppText color="gray600" fontFamily="f10w400">
            {formatSeconds(timestamp, 'HH:mm')}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * Two wide and two narrow columns make 2 × 29.86 + 2 × 20.12 = 99.96%, just within the row.
 * Widening one column means narrowing another, for the header and the rows alike.
 */
const styles = StyleSheet.create({
  table: { marginTop: ms(24) },
  title: { marginBottom: ms(4) },
  header: { flexDirection: 'row', alignItems: 'center', height: ms(36) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: ms(44), paddingVertical: ms(6) },
  wide: { width: '29.86%', paddingEnd: ms(8) },
  narrow: { width: '20.12%' },
  more: { marginTop: ms(12) },
});
