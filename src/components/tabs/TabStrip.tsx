import { useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { viewHelpers } from '@/components/system/viewHelpers';
import { AppText, type ColorName, type FontName, ms } from '@/theme';

export interface StripTab {
  /** A finished text. */
  title: string;
  color: ColorName;
  fontFamily: FontName;
  style: StyleProp<ViewStyle>;
  isDisabled?: boolean;
}

interface TabStripProps {
  tabs: StripTab[];
  activeTab: number;
  onPress: (index: number) => void;
  paddingHorizontal?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Tabs in a row that scrolls; the active one comes into view. */
export function TabStrip({
  tabs,
  activeTab,
  onPress,
  paddingHorizontal,
  style,
  contentContainerStyle,
}: TabStripProps) {
  const strip = useRef<ScrollView>(null);

  const show = (childNativeID: string) =>
    viewHelpers.scrollToChild({ scrollViewRef: strip, childNativeID, offset: ms(16) });
  const activeTitle = tabs[activeTab]?.title;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another tab is brought into view
  useEffect(() => {
    if (activeTitle !== undefined) show(activeTitle);
  }, [activeTitle]);

  return (
    <ScrollView
      contentContainerStyle={[styles.row, { paddingHorizontal }, contentContainerStyle]}
      horizontal
      keyboardShouldPersistTaps="handled"
      ref={strip}
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
    >
      {tabs.map((tab, index) => (
        <AppTouchable
          accessibilityRole="tab"
          aria-disabled={tab.isDisabled}
          aria-selected={index === activeTab}
          key={index}
          nativeID={tab.title}
          onPress={
            tab.isDisabled
              ? undefined
              : () => {
                  onPress(index);
                  show(tab.title);
                }
          }
          style={[styles.tab, tab.style]}
        >
          <AppText color={tab.color} fontFamily={tab.fontFamily} numberOfLines={1}>
            {tab.title}
          </AppText>
        </AppTouchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: ms(36), maxHeight: ms(36), flexGrow: 0 },
  row: { flexGrow: 1, alignItems: 'center' },
  tab: { alignItems: 'center', justifyContent: 'center' },
});
