import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translateText } from '@/localization/i18n';
import { appTheme, type FontName, ms } from '@/theme';
import { type StripTab, TabStrip } from './TabStrip';

interface ChartTabProps {
  /** A title is a translation key or a finished text. */
  tabs: readonly { title: string }[];
  activeTab: number;
  setActiveTab: (index: number) => void;
  /** Runs before the tab changes. */
  onPressTab?: () => void;
  isSmall?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  paddingHorizontal?: number;
}

/** Segments over a chart: its ranges or kinds. */
export const ChartTab = observer(function ChartTab({
  tabs,
  activeTab,
  setActiveTab,
  onPressTab,
  isSmall,
  tabStyle,
  paddingHorizontal,
}: ChartTabProps) {
  const font = (isActive: boolean): FontName => {
    if (isSmall) return 'f12w400';
    return isActive ? 'f16w500' : 'f16w400';
  };
  const segments = tabs.map(({ title }, index): StripTab => {
    const isActive = index === activeTab;
    return {
      title: translateText(title),
      color: isActive ? 'white' : 'textSecondary',
      fontFamily: font(isActive),
      style: [styles.tab, isActive && styles.active],
    };
  });

  return (
    <TabStrip
      activeTab={activeTab}
      contentContainerStyle={tabStyle}
      onPress={(index) => {
        onPressTab?.();
        setActiveTab(index);
      }}
      paddingHorizontal={paddingHorizontal}
      tabs={segments}
    />
  );
});

const styles = StyleSheet.create({
  // Lower than the strip, which would cut the shadow off.
  tab: { height: ms(28), paddingHorizontal: ms(12), borderRadius: ms(14) },
  active: {
    backgroundColor: appTheme.colors.primary500,
    boxShadow: `0 1px ${ms(4)}px rgba(38, 33, 25, 0.25)`,
  },
});
