/*
 * Draws a round badge with an arrow, followed by the symbol of the trade. The action of the trade
 * picks arrow and colours together, while the caller picks the size and may add a style to the
 * row, for example to let it fill the space beside something else.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconView } from '@/icons/IconView';
import { AppText, appTheme, ms } from '@/theme';
import type { StrategyTradeOperation } from '../types';

interface ActionSymbolProps {
  item: StrategyTradeOperation;
  type: 'small' | 'big';
  style?: StyleProp<ViewStyle>;
}

/** What was traded, with an arrow up for a purchase and one down for a sale. */
export function StrategyHistoryActionSymbol({ item, type, style }: ActionSymbolProps) {
  // Whatever is not exactly ACTION_BUY is drawn as a sale.
  const isBuy = item.action === 'ACTION_BUY';
  // The arrow takes 0.6 of the badge: 19.2 of 32, or 12 of 20.
  const size = type === 'big' ? 32 : 20;
  const { colors } = appTheme;
  return (
    <View style={[styles.row, style]}>
      <View
        style={[
          styles.badge,
          { width: size, height: size, borderRadius: size / 2 },
          { backgroundColor: isBuy ? colors.eucalyptus100 : colors.fireOpal100 },
        ]}
      >
        <IconView
          icon={isBuy ? 'ic_arrow_up_2' : 'ic_arrow_down_2'}
          size={size * 0.6}
          color={isBuy ? colors.eucalyptus500 : colors.fireOpal500}
        />
      </View>
      <AppText
        fontFamily={type === 'big' ? 'f16w500' : 'f12w500'}
        numberOfLines={1}
        style={styles.symbol}
      >
        {item.symbol}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  badge: { alignItems: 'center', justifyContent: 'center' },
  symbol: { flexShrink: 1 },
});
