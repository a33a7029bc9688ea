/*
 * Lays out one tab of the strategy screen: a paged list of payments in three columns, for type,
 * date and amount. InvestorsList receives the store and the list and takes care of showing them,
 * while this code supplies the column titles, the row and the text key for a closed list. Header
 * and row draw on the same flex styles, which keeps a title above its column.
 */
import { StyleSheet, View } from 'react-native';
import type { PagedLoad } from '@/core/loading/PagedLoad';
import { IconView } from '@/icons/IconView';
import { ltrIsolate, textAlignEnd } from '@/localization/direction';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { StrategyBalanceOperation } from '../types';
import { DateAndTime } from './DateAndTime';
import { InvestorsList, listStyles } from './InvestorsList';
import type { StrategyDetailStore } from './StrategyDetailStore';

/** What was paid into and taken out of the strategy's account. */
export const StrategyBalanceOperations = ({
  store,
  list,
}: {
  store: StrategyDetailStore;
  list: PagedLoad<StrategyBalanceOperation>;
}) => (
  <InvestorsList
    store={store}
    list={list}
    closedText="emptyBalanceOperations"
    header={<StrategyBalanceOperationsListHeader />}
    renderItem={(item) => <StrategyBalanceOperationListItem item={item} />}
  />
);

/**
 * The amount title is aligned to the end as the amounts are, so both meet at the same edge in
 * either writing direction.
 */
function StrategyBalanceOperationsListHeader() {
  const t = useAppTranslation();
  return (
    <View style={listStyles.header}>
      <AppText fontFamily="f10w500" style={styles.type}>
        {t('type')}
      </AppText>
      <AppText fontFamily="f10w500" style={styles.cell}>
        {t('date')}
      </AppText>
      <AppText fontFamily="f10w500" style={styles.cell} textAlign={textAlignEnd()}>
        {t('amount')}
      </AppText>
    </View>
  );
}

function StrategyBalanceOperationListItem({ item }: { item: StrategyBalanceOperation }) {
  // Only this exact type counts as a withdrawal. Any other value gets the green look and the
  // turned arrow, so a new kind of operation would appear as money coming in unless it is handled
  // here.
  const isWithdrawal = item.operationType === 'OPERATION_TYPE_WITHDRAWAL';
  // Badge and icon take two shades of one colour, chosen by the same flag as the amount's colour.
  // One icon serves both directions: it is drawn as it is for a withdrawal and turned by 180
  // degrees otherwise.
  const { colors } = appTheme;
  return (
    <View style={listStyles.row}>
      <View style={[styles.type, styles.typeRow]}>
        <View
          style={[
            styles.badge,
            { backgroundColor: isWithdrawal ? colors.primary100 : colors.eucalyptus100 },
          ]}
        >
          <IconView
            icon="ic_action_withdraw"
            size={12}
            color={isWithdrawal ? colors.primary600 : colors.eucalyptus600}
            style={!isWithdrawal && styles.turned}
          />
        </View>
        <AppText fontFamily="f16w500" numberOfLines={1} style={styles.text}>
          {translateText(item.operationType)}
        </AppText>
      </View>
      <DateAndTime timestamp={item.closingAt} style={styles.cell} />
      <AppText
        color={isWithdrawal ? 'orange600' : 'eucalyptus600'}
        fontFamily="f12w500"
        style={styles.cell}
        textAlign={textAlignEnd()}
      >
        {ltrIsolate(formatCurrency(item.amount, 'USD'))}
      </AppText>
    </View>
  );
}

/**
 * The flex values add up to 3.6, so the type column gets 1.6 / 3.6, about 44 percent of the shared
 * width, and the other two about 28 percent each. In the type column the text may shrink to one
 * line, while the badge keeps its fixed 20 by 20.
 */
const styles = StyleSheet.create({
  type: { flex: 1.6 },
  typeRow: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  cell: { flex: 1 },
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  text: { flexShrink: 1 },
});
