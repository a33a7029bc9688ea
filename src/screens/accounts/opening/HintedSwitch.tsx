import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { AppSwitch } from '@/components/selection/AppSwitch';
import { showTradingHint, type TradingHint } from '@/components/trading/showTradingHint';
import { IconView } from '@/icons/IconView';
import { AppText, appTheme, ms } from '@/theme';

interface HintedSwitchProps {
  title: string;
  hint: TradingHint;
  value: boolean;
  onPress: () => void;
}

/** An option of a new account. Its explanation has a press of its own, the row turns it over. */
export const HintedSwitch = ({ title, hint, value, onPress }: HintedSwitchProps) => (
  <View style={styles.row}>
    <AppTouchable
      accessibilityLabel={title}
      accessibilityRole="switch"
      aria-checked={value}
      onPress={onPress}
      style={styles.press}
    >
      <AppSwitch value={value} />
    </AppTouchable>
    {/* Android lets touches through a view, not through a text. */}
    <View aria-hidden style={styles.title}>
      <AppText color="textSecondary" fontFamily="f14w500">
        {title}
      </AppText>
    </View>
    <AppTouchable
      accessibilityLabel={iconLabel('ic_help', title)}
      hitSlop={ms(12)}
      onPress={() => showTradingHint(hint)}
    >
      <IconView icon="ic_help" color={appTheme.colors.gray500} />
    </AppTouchable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(8),
    height: ms(44),
    marginTop: ms(12),
  },
  title: { flexShrink: 1, pointerEvents: 'none' },
  // Lies below the title and the hint, over the whole row.
  press: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
});
