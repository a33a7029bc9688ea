/*
 * Draws the home tab: a greeting, then a scrolling column of promotions, account or wallet cards
 * and shortcuts that can be pulled to refresh. Data comes from shared observable stores, so loads
 * fill those and the observer redraws. A tab press changes the store's active tab, a deferred copy
 * decides which cards are drawn, and an effect writes that copy back so that other code can wait
 * for it. Arrival at the tab, the first mount, a pull and emitter events each reload a different
 * part. Optional widgets are drawn through an error boundary of their own, so one failure does not
 * take the column with it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import {
  type ReactNode,
  useCallback,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { HomeHeaderRightButtons } from '@/components/headers/HomeHeaderRightButtons';
import { PushDiagnosticsButton } from '@/components/push/PushDiagnosticsButton';
import { PushwooshPermissionPromptDebugButton } from '@/components/push/PushwooshPermissionPromptDebugButton';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import {
  tabScreenContentPaddingBottom,
  tabScreenScrollInsetProps,
} from '@/components/screen/tabScreenInsets';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { viewHelpers } from '@/components/system/viewHelpers';
import { TabsView } from '@/components/tabs/TabsView';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import {
  loadAccountsAndWallets,
  lookAtAccountsAndWallets,
} from '@/core/accounts/loadAccountsAndWallets';
import { bannerStore } from '@/core/banners/bannerStore';
import {
  BONUS_150_HOME_ANCHOR,
  bonusHomeAnchor,
  HOME_SCROLL_VIEW_ANCHOR,
} from '@/core/home/homeAnchors';
import type { HomePlace } from '@/core/home/places';
import { emitter } from '@/core/navigation/emitter';
import { useArrival } from '@/core/navigation/useArrival';
import { logEvent } from '@/core/reporting/analytics';
import { currentUserStore } from '@/core/session/currentUserStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, toRgba } from '@/theme';
import { delay } from '@/utils/delay';
import { ContentKitPopupHost } from './ContentKitPopupHost';
import { DepositButton } from './DepositButton';
import { HomeBonusHeaderWidget } from './HomeBonusHeaderWidget';
import { HomeDepositBonusRegularWidget } from './HomeDepositBonusRegularWidget';
import { HomeTabAccountsHorizontalList } from './HomeTabAccountsHorizontalList';
import { accountsTab, HomeTabStore, walletsTab } from './HomeTabStore';
import { HomeTabTradeSection } from './HomeTabTradeSection';
import { HomeTabWalletsHorizontalList } from './HomeTabWalletsHorizontalList';
import { PartnerContestHomeWidget } from './PartnerContestHomeWidget';
import { useHomeWidgets } from './useHomeWidgets';
import { useWidgetDiagnostics } from './useWidgetDiagnostics';
import { WalletsInfoBanner } from './WalletsInfoBanner';

/**
 * Adds this tab to the app's typed routes by declaration merging; undefined means that it takes no
 * params.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    HomeTab: undefined;
  }
}

/**
 * Waited after a tab switch, once the new cards are drawn and before the column is scrolled to one
 * of them.
 */
const tabChangeMs = 300;
/**
 * Matches a Latin or an Arabic comma at the end of the greeting, which would be left hanging when
 * there is no name to follow it.
 */
const comma = /[,،]$/;

/**
 * Both lists must have something, so a customer with accounts but no wallets still goes through
 * the first load.
 */
const hasAccountsAndWallets = () =>
  accountsWalletsStore.accounts.length > 0 && accountsWalletsStore.wallets.length > 0;

export const HomeTab = observer(function HomeTab() {
  const t = useAppTranslation();
  // The initializer runs once per mount, so the chosen tab survives redraws and starts at accounts
  // on a new mount.
  const [store] = useState(() => new HomeTabStore());
  // Seasonal places are named only while the banner store has their banner. The bonus111 and
  // bonus150 places are not in this list; they are asked for on arrival.
  const widgets = useHomeWidgets([
    'allContests',
    'contest',
    'gift',
    ...(bannerStore.newYearCards ? (['newYear'] as const) : []),
    ...(bannerStore.birthdayBanner ? (['birthday'] as const) : []),
    ...(bannerStore.goldenMayBanner ? (['goldenMay'] as const) : []),
    ...(bannerStore.hasRamadan ? (['ramadan'] as const) : []),
  ]);
  // Decided at mount from what the stores already hold. While it is true the column can't be
  // scrolled.
  const [isFirstLoad, setFirstLoad] = useState(() => !hasAccountsAndWallets());
  const [isRefreshing, setRefreshing] = useState(false);
  const { activeTab } = store;
  // The pressed tab lights up at once; the cards follow when they are ready.
  const drawnTab = useDeferredValue(activeTab);
  // Runs after the commit, so when the store's drawnTab changes, that tab's cards are already in
  // the tree. scrollToBonus relies on this.
  useEffect(() => store.setDrawnTab(drawnTab), [store, drawnTab]);

  // Taken out so that the hooks below depend on this function alone and not on the whole widgets
  // object.
  const refreshWidgets = widgets.refresh;

  useArrival(
    useCallback(() => {
      // Banners are fetched here and not in refresh, so a return to the tab renews the promotions
      // and a pull does not.
      bannerStore.fetchBanners();
      refreshWidgets('bonus111', 'bonus150');
      lookAtAccountsAndWallets();
    }, [refreshWidgets]),
  );

  // An effect event sees the current isFirstLoad without making it a dependency, so when the
  // effect below runs again after the first load, this does nothing.
  const load = useEffectEvent(async () => {
    if (!isFirstLoad) return;
    try {
      await loadAccountsAndWallets();
    } finally {
      // Also runs when the load fails; otherwise the column would stay locked, with the retry
      // cards in it.
      setFirstLoad(false);
    }
  });
  const scrollToBonus = useEffectEvent(async (tariffName?: string) => {
    const anchor = bonusHomeAnchor(tariffName);
    if (!anchor) return;
    // The bonus150 card is drawn among the accounts cards alone, so from the wallets tab it has to
    // be brought in first: switch, wait until the deferred tab has caught up, then give the layout
    // time. Scrolling sooner would look for a child that is not there.
    if (anchor === BONUS_150_HOME_ANCHOR && store.activeTab === walletsTab) {
      store.setActiveTab(accountsTab);
      await when(() => store.drawnTab === accountsTab);
      await delay(tabChangeMs);
    }
    viewHelpers.scrollToChild({ scrollNativeID: HOME_SCROLL_VIEW_ANCHOR, childNativeID: anchor });
  });
  useEffect(() => {
    load();
    const ends = [
      emitter.on('bonus111Closed', ({ source }) =>
        refreshWidgets(source === 'bonus150' ? 'bonus111' : 'bonus150'),
      ),
      // Its profit may have been taken out.
      emitter.on('moneyMoved', () => refreshWidgets('bonus111')),
      emitter.on('scrollToBonusOnHomePage', ({ tariffName }) => scrollToBonus(tariffName)),
    ];
    // Each subscription returns its own end function; without these calls a rerun of the effect
    // would answer every event twice.
    return () => {
      for (const end of ends) end();
    };
  }, [refreshWidgets]);

  // Logs at mount and at each change of the pressed tab, without waiting for the deferred cards.
  useEffect(() => logEvent(activeTab === accountsTab ? 'HomeTab' : 'WalletTab'), [activeTab]);

  // The spinner stays until the money and the three widgets are done, or until one of them fails.
  // The flag is also the retry key of the widget boundaries, so a pull gives a failed widget
  // another try.
  async function refresh() {
    setRefreshing(true);
    try {
      await Promise.all([loadAccountsAndWallets(), refreshWidgets('gift', 'bonus111', 'bonus150')]);
    } finally {
      setRefreshing(false);
    }
  }

  useWidgetDiagnostics(widgets, activeTab);

  // One that can't be drawn is left out until a pull brings another record.
  const widget = (place: HomePlace, isWanted: unknown = true): ReactNode =>
    isWanted ? (
      <ErrorBoundary retryKey={isRefreshing}>{widgets.get(place)?.render()}</ErrorBoundary>
    ) : null;

  const { backgroundPrimary } = appTheme.colors;
  const { displayName } = currentUserStore;
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={
          displayName ? t('helloUser', { name: displayName }) : t('profileHello').replace(comma, '')
        }
        titleAlign="left"
        titleNumberOfLines={1}
        hideBack
        right={() => <HomeHeaderRightButtons />}
      />
      <AppText color="textSecondary" style={styles.welcome}>
        {t('welcomeToVelmora')}
      </AppText>
      <PushDiagnosticsButton />
      <View style={styles.scroll}>
        <ScrollView
          nativeID={HOME_SCROLL_VIEW_ANCHOR}
          contentContainerStyle={styles.column}
          refreshControl={<AppRefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          scrollEnabled={!isFirstLoad}
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
          {...tabScreenScrollInsetProps}
        >
          <PushwooshPermissionPromptDebugButton />
          {widget('newYear', bannerStore.newYearCards)}
          <HomeBonusHeaderWidget />
          <TabsView store={store} paddingHorizontal={ms(16)} />
          {drawnTab === accountsTab ? (
            <>
              <HomeTabAccountsHorizontalList type="PAAT_REAL" />
              <HomeTabAccountsHorizontalList type="PAAT_DEMO" />
              {bannerStore.partnerContestBanner && <PartnerContestHomeWidget />}
              {widget('bonus150')}
              <HomeDepositBonusRegularWidget />
              {widget('birthday', bannerStore.birthdayBanner)}
              {widget('goldenMay', bannerStore.goldenMayBanner)}
              {widget('ramadan', bannerStore.hasRamadan)}
              {widget('allContests')}
            </>
          ) : (
            <>
              <WalletsInfoBanner />
              <HomeTabWalletsHorizontalList />
            </>
          )}
          {widget('contest')}
          {widget('gift')}
          {widget('bonus111')}
          <HomeTabTradeSection />
          <DepositButton />
        </ScrollView>
        {/* What scrolls away fades under the greeting. */}
        <LinearGradient
          colors={[backgroundPrimary, toRgba(backgroundPrimary, 0)]}
          style={styles.fade}
        />
      </View>
      <ContentKitPopupHost useInlinePresentation={false} />
    </View>
  );
});

/**
 * The fade lies over the top of the column, so it lets touches through. The column's top padding
 * equals the fade's height, which keeps the first card clear of it at rest.
 */
const styles = StyleSheet.create({
  welcome: { marginHorizontal: ms(16), marginBottom: ms(8) },
  scroll: { flex: 1 },
  fade: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: ms(16),
    pointerEvents: 'none',
  },
  column: {
    gap: ms(16),
    paddingTop: ms(16),
    paddingBottom: ms(16) + tabScreenContentPaddingBottom,
  },
});
