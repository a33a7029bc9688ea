import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { translateText } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { TabsViewStore } from './TabsView';

interface SegmentedTabsViewProps {
  store: TabsViewStore;
  /** Says why a tab can't be chosen. */
  onDisabledPress?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Two or three tabs that share the width. */
export const SegmentedTabsView = observer(function SegmentedTabsView({
  store,
  onDisabledPress,
  style,
}: SegmentedTabsViewProps) {
  return (
    <View role="tablist" style={[styles.row, style]}>
      {store.tabs.map(({ title, isDisabled = false }, index) => {
        const isActive = index === store.activeTab;
        const press = () => {
          if (isDisabled) onDisabledPress?.(index);
          else store.setActiveTab(index);
        };
        const color = isActive ? 'textPrimary' : 'gray600';
        return (
          <AppTouchable
            key={title}
            accessibilityRole="tab"
            aria-selected={isActive}
            onPress={press}
            style={[styles.tab, isActive && styles.active]}
          >
            <AppText
              color={isDisabled ? 'gray500' : color}
              fontFamily={isActive ? 'f16w500' : 'f16w400'}
              numberOfLines={1}
            >
              {translateText(title)}
            </AppText>
          </AppTouchable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: ms(4),
    padding: ms(4),
    borderRadius: ms(12),
    borderWidth: ms(1),
    borderColor: appTheme.colors.gray300,
  },
  tab: {
    flex: 1,
    height: ms(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(8),
  },
  active: { backgroundColor: appTheme.colors.gray300 },
});
