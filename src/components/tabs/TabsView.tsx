import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { hasTranslation, useAppTranslation } from '@/localization/i18n';
import { appTheme, type ColorName, ms } from '@/theme';
import { type StripTab, TabStrip } from './TabStrip';

/** What a tab strip reads; screen stores meet it. */
export interface TabsViewStore {
  /** A title is a translation key or a finished text. */
  tabs: readonly { title: string; isDisabled?: boolean }[];
  activeTab: number;
  setActiveTab: (index: number) => void;
}

interface TabsViewProps {
  store: TabsViewStore;
  isPrimary?: boolean;
  paddingHorizontal?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The calling area; changes nothing. */
  place?: string;
}

export const TabsView = observer(function TabsView({
  store,
  isPrimary = false,
  paddingHorizontal = 0,
  style,
  contentContainerStyle,
}: TabsViewProps) {
  const t = useAppTranslation();

  const look = (isActive: boolean): { color: ColorName; background: ColorName } => {
    if (!isActive) return { color: 'gray700', background: 'gray300' };
    return isPrimary
      ? { color: 'white', background: 'primary500' }
      : { color: 'gray700', background: 'gray400' };
  };
  const tabs = store.tabs.map(({ title, isDisabled }, index): StripTab => {
    const { color, background } = look(index === store.activeTab);
    return {
      title: hasTranslation(title) ? t(title) : title,
      isDisabled: isDisabled === true,
      color: isDisabled === true ? 'gray500' : color,
      fontFamily: 'f14w500',
      style: [styles.tab, { backgroundColor: appTheme.color(background) }],
    };
  });

  return (
    <TabStrip
      activeTab={store.activeTab}
      contentContainerStyle={[styles.row, contentContainerStyle]}
      onPress={(index) => store.setActiveTab(index)}
      paddingHorizontal={paddingHorizontal}
      style={style}
      tabs={tabs}
    />
  );
});

const styles = StyleSheet.create({
  row: { gap: ms(8) },
  tab: { height: ms(36), paddingHorizontal: ms(16), borderRadius: ms(18) },
});
