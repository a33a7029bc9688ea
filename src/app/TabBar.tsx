/*
 * Draws the bottom bar from the state of the tab navigator. The routes are walked twice: first as
 * a row of tabs, where a route without an entry in the table leaves an empty place, then for the
 * shortcut, which is laid over that place. Both kinds of button end in press, which tells the
 * navigator's listeners before it moves.
 */
import type { BottomTabNavigationEventMap } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  type NavigationHelpers,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';

/**
 * Keyed by route name. The lookup decides what a route becomes, so a tab renamed in the navigator
 * but not here would turn into the assistant's shortcut.
 */
const tabs: Partial<Record<string, { icon: IconName; label: TranslationKey }>> = {
  HomeTab: { icon: 'ic_tab_main', label: 'homeTab' },
  PaymentsTab: { icon: 'ic_tab_payments', label: 'paymentsTab' },
  TradeTab: { icon: 'ic_tab_trade', label: 'tradeTab' },
  VuzeduvozTab: { icon: 'ic_arrows_diagonal', label: 'vuzeduvozTab' },
};

/**
 * An observer of its own, since it reads the theme colour in its own render.
 */
export const TabIcon = observer(function TabIcon({
  icon,
  isFocused,
}: {
  icon: IconName;
  isFocused: boolean;
}) {
  return (
    <IconView
      icon={icon}
      width={ms(19)}
      height={ms(18)}
      color={appTheme.color(isFocused ? 'textPrimary' : 'gray600')}
    />
  );
});

interface TabBarProps {
  state: NavigationState;
  navigation: NavigationHelpers<ParamListBase, BottomTabNavigationEventMap>;
}

/** The app's own bar. A route without a tab is the shortcut to the assistant. */
export const TabBar = observer(function TabBar({ state, navigation }: TabBarProps) {
  const t = useAppTranslation();
  const { backgroundCard, gray400, gray100 } = appTheme.colors;

  // The event goes out even for the focused tab, because React Navigation's nested stacks listen
  // to it to return to their first screen. The shortcut passes false for isFocused, so its press
  // moves on unless a listener prevents it.
  function press(key: string, name: string, isFocused: boolean) {
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
    });
    if (isFocused || defaultPrevented) return;
    // The target binds the action to this tab navigator; without it, another navigator could take
    // up the name.
    navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
  }

  // In percent. With five routes each place is 20 wide, and a shortcut at index 2 starts at 40.
  const width = 100 / state.routes.length;

  return (
    <View style={[styles.bar, { backgroundColor: backgroundCard, borderTopColor: gray400 }]}>
      <View style={styles.places}>
        <View role="tablist" style={styles.tabs}>
          {state.routes.map(({ key, name }, index) => {
            const tab = tabs[name];
            // The empty view takes its share of the row, so the tabs after it keep the positions
            // that the shortcut's offset counts on.
            if (!tab) return <View key={key} style={styles.item} />;
            const isFocused = state.index === index;
            return (
              <AppTouchable
                key={key}
                accessibilityRole="tab"
                aria-selected={isFocused}
                onPress={() => press(key, name, isFocused)}
                style={[styles.item, isFocused && { backgroundColor: gray100 }]}
              >
                <TabIcon icon={tab.icon} isFocused={isFocused} />
                <AppText
                  color={isFocused ? 'textPrimary' : 'textSecondary'}
                  fontFamily="f10w500"
                  numberOfLines={1}
                >
                  {t(tab.label)}
                </AppText>
              </AppTouchable>
            );
          })}
        </View>
        {/* It stands among the tabs, but is none of them. */}
        {state.routes.map(
          ({ key, name }, index) =>
            !tabs[name] && (
              <AppTouchable
                key={key}
                accessibilityLabel={t('ai_assistant')}
                onPress={() => press(key, name, false)}
                style={[
                  styles.item,
                  styles.shortcut,
                  { start: `${index * width}%`, width: `${width}%` },
                ]}
              >
                <AppLocalImage icon="ai_tab_icon" scale={3} />
              </AppTouchable>
            ),
        )}
      </View>
    </View>
  );
});

/**
 * The side padding belongs to the bar and not to places: the shortcut's percentages are measured
 * against places, and padding or gaps there would shift it away from its empty place.
 */
const styles = StyleSheet.create({
  bar: {
    height: sizes.tabBarHeight,
    paddingTop: ms(4),
    paddingHorizontal: ms(16),
    borderTopWidth: 1,
  },
  places: { height: sizes.tabBarItemHeight },
  tabs: { flexDirection: 'row' },
  item: {
    flex: 1,
    height: sizes.tabBarItemHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(4),
    borderRadius: ms(14),
  },
  shortcut: { position: 'absolute', justifyContent: 'flex-start', paddingTop: ms(4) },
});
