import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { pressBySpace } from '@/components/selection/pressBySpace';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';

const tabs: Partial<Record<string, { icon: IconName; label: TranslationKey }>> = {
  HomeTab: { icon: 'ic_tab_main', label: 'homeTab' },
  PaymentsTab: { icon: 'ic_tab_payments', label: 'paymentsTab' },
  TradeTab: { icon: 'ic_tab_trade', label: 'tradeTab' },
  VuzeduvozTab: { icon: 'ic_arrows_diagonal', label: 'vuzeduvozTab' },
};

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

/** The app's own bar. A route without a tab is the shortcut to the assistant. */
export const TabBar = observer(function TabBar({ state, navigation }: BottomTabBarProps) {
  const t = useAppTranslation();
  const { backgroundCard, gray400, gray100 } = appTheme.colors;

  function press(key: string, name: string, isFocused: boolean) {
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
    });
    if (isFocused || defaultPrevented) return;
    navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
  }

  return (
    <View
      role="tablist"
      style={[styles.bar, { backgroundColor: backgroundCard, borderTopColor: gray400 }]}
    >
      {state.routes.map(({ key, name }, index) => {
        const tab = tabs[name];
        const isFocused = state.index === index;
        const onPress = () => press(key, name, isFocused);
        return tab ? (
          <AppTouchable
            key={key}
            accessibilityRole="tab"
            aria-selected={isFocused}
            onPress={onPress}
            style={[styles.item, isFocused && { backgroundColor: gray100 }]}
            {...pressBySpace(onPress)}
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
        ) : (
          <AppTouchable
            key={key}
            accessibilityLabel={t('ai_assistant')}
            onPress={onPress}
            style={[styles.item, styles.shortcut]}
          >
            <AppLocalImage icon="ai_tab_icon" scale={3} />
          </AppTouchable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: sizes.tabBarHeight,
    paddingTop: ms(4),
    paddingHorizontal: ms(16),
    borderTopWidth: 1,
  },
  item: {
    flex: 1,
    height: sizes.tabBarItemHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(4),
    borderRadius: ms(14),
  },
  shortcut: { justifyContent: 'flex-start', paddingTop: ms(4) },
});
