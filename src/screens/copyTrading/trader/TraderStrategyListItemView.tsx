import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { TraderStrategy } from '../types';
import { accountTextOf } from '../views/accountTexts';
import { ExpandableDescription } from '../views/ExpandableDescription';
import { Fact } from '../views/Fact';
import { StrategyImage } from '../views/StrategyImage';
import { isTaken } from '../views/strategyTexts';

interface TraderStrategyListItemViewProps {
  item: TraderStrategy;
  onItemPress?: (strategy: TraderStrategy) => void;
  onShowContextMenu?: (strategy: TraderStrategy) => void;
}

/** One of the customer's own strategies. */
export function TraderStrategyListItemView({
  item,
  onItemPress,
  onShowContextMenu,
}: TraderStrategyListItemViewProps) {
  const t = useAppTranslation();
  const { title, imageLink, description, commission, percentCommission } = item;
  const account = item.copyableAccount;
  return (
    <View style={styles.card}>
      {/* Below the rest: other buttons can't stand within a button. */}
      {onItemPress && (
        <AppTouchable
          accessibilityLabel={title}
          onPress={() => onItemPress(item)}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.top}>
        <View style={styles.name}>
          <StrategyImage link={imageLink} />
          <AppText fontFamily="f16w500" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
        </View>
        {onShowContextMenu && (
          <AppTouchable
            accessibilityLabel={`${t('strategyActions')}: ${title}`}
            hitSlop={ms(4)}
            onPress={() => onShowContextMenu(item)}
            style={styles.menu}
          >
            <IconView icon="ic_ellipsis_vertical" size={ms(24)} color={appTheme.colors.gray700} />
          </AppTouchable>
        )}
      </View>
      <View style={styles.facts}>
        {account && (
          <View style={styles.row}>
            <Fact
              title="strategyAccount"
              value={accountTextOf({ ...account, accountName: account.name })}
            />
          </View>
        )}
        <View style={styles.row}>
          <Fact
            title="fixedCommission"
            value={isTaken(commission) ? ltrIsolate(formatCurrency(commission, 'USD')) : '-'}
          />
          <Fact
            title="percentCommission"
            value={isTaken(percentCommission) ? ltrIsolate(`${percentCommission}%`) : '-'}
          />
        </View>
      </View>
      {!!description && <ExpandableDescription text={description} lines={4} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.gray200,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: ms(8), pointerEvents: 'box-none' },
  name: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    pointerEvents: 'none',
  },
  title: { flex: 1 },
  menu: { width: ms(32), height: ms(32), alignItems: 'center', justifyContent: 'center' },
  facts: { gap: ms(12), pointerEvents: 'none' },
  row: { flexDirection: 'row', gap: ms(12) },
});
