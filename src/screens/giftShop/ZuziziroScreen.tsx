/*
 * Shows the gift shop as a single list whose rows are either gifts or operations of the history,
 * under a shared header with the progress widget and the switch between the two. Shared data such
 * as gifts, balance and membership sits in giftStore; the choices made on this screen sit in a
 * ZuziziroStore created with it. Arriving loads the shared data, and the route parameters can then
 * switch to the history or scroll to a row of chips. Presses on a card go through the store, or
 * end in an offer to join for those who are not members.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { NothingFound } from '@/components/loading/NothingFound';
import { Spinner } from '@/components/loading/Spinner';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { viewHelpers } from '@/components/system/viewHelpers';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { openLink } from '@/utils/urls';
import { GIFT_TABS, GiftsTabButton, HISTORY_TABS } from './GiftsTabButton';
import { GistListItem } from './GistListItem';
import { giftStore } from './giftStore';
import type { Gift, GiftHistoryOperation } from './giftsApi';
import { HistoryOperationListItem } from './HistoryOperationListItem';
import { offerTarget } from './offerTarget';
import { ZuziZiroWidget } from './ZuziZiroWidget';
import { ZuziziroStore } from './ZuziziroStore';

/**
 * Adds this route to the app's table of routes, so that navigate and useRouteParams know its
 * parameters. The undefined allows opening the shop without any.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ZuziziroScreen: { scrollToGifts?: boolean; scrollToHistories?: boolean } | undefined;
  }
}

/**
 * Waited before each scroll, whether it comes from the route or from a press on the gift tile.
 */
const scrollDelayMs = 1000;
/**
 * Built from the prod endpoint once, when the module loads.
 */
const terms = `${settings.endpoints.prod.webView}/zuziziro-terms`;

interface GiftListHeaderViewProps {
  onScrollToChild: (nativeID: string) => void;
}

const GiftListHeaderView = observer(function GiftListHeaderView({
  onScrollToChild,
}: GiftListHeaderViewProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const target = giftStore.giftData?.targetGift;
  // Does nothing without a target. The gift tile uses it only when there is one, and otherwise
  // scrolls to the chips so that a gift can be chosen.
  const openTarget = () => {
    if (target) navigation.navigate('GiftDetailsScreen', { giftId: target.giftID });
  };
  return (
    <View style={styles.head}>
      <IconView icon="illustration_zuziziro_banner" width={sizes.screenWidth - ms(32)} />
      <AppText role="heading" fontFamily="f22w700" textAlign="center">
        {t('zuziziroHowItWorks')}
      </AppText>
      <AppText color="gray700" textAlign="center">
        {t('zuziziroHowItWorksDescription')}
      </AppText>
      <AppTouchable accessibilityRole="link" hitSlop={ms(8)} onPress={() => openLink(terms)}>
        <AppText color="brandDark" fontFamily="f14w500">
          {t('termsAndConditions')}
        </AppText>
      </AppTouchable>
      {giftStore.isRegistered ? (
        <>
          <AppText role="heading" fontFamily="f20w700" style={styles.progress}>
            {t('progress')}
          </AppText>
          <ZuziZiroWidget
            onClaimPress={openTarget}
            onGiftPress={target ? openTarget : () => onScrollToChild(GIFT_TABS)}
          />
        </>
      ) : (
        <PrimaryButton
          title={t('joinNow')}
          isLoading={giftStore.isJoining}
          onPress={giftStore.joinNow}
          style={styles.join}
        />
      )}
    </View>
  );
});

/**
 * Runs outside any component, so it uses translate rather than the hook and takes the texts at the
 * moment of the press.
 */
const offerToJoin = () =>
  emitter.emit('showBottomSheetAlertData', {
    eventName: 'bottomsheet_hint_join_to_zuziziro',
    title: translate('joinToZuziziroTitle'),
    message: translate('joinToZuziziroDescription'),
    buttons: [{ title: translate('profileGotIt'), onPress: giftStore.joinNow }],
  });

/**
 * The foot of the history. Loading wins over an earlier failure, so a retry that sets
 * isLoadingMore replaces the message with a spinner.
 */
const HistoryEnd = observer(function HistoryEnd({ history }: Pick<ZuziziroStore, 'history'>) {
  if (history.isLoadingMore) return <Spinner />;
  return history.failure ? <FailedView onRetry={history.retry} /> : null;
});

/**
 * The wrapping tells the two kinds apart by 'gift' in row. An operation can have a gift field
 * itself, so the bare objects could not be told apart this way.
 */
type Row = { gift: Gift } | { operation: GiftHistoryOperation };

/** The gift shop: gifts to save for, and where the Crowns went. */
export const ZuziziroScreen = observer(function ZuziziroScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'ZuziziroScreen'>();
  // Ties the list to scrollToChild, which finds it by this native id; useId keeps it the same
  // across renders.
  const listID = useId();
  // The initializer runs once, so the store lives as long as this screen and its choices start
  // afresh with the next one.
  const [store] = useState(() => new ZuziziroStore());
  const { isRegistered, isGiftsLoading, gifts, giftsLoad } = giftStore;
  const isEmpty = gifts.length === 0;

  useArrival(
    useCallback(() => {
      giftStore.fetchGifts();
      giftStore.fetchWidgetData();
      // Read when the callback runs, not when it was made, so it is current although only the
      // store is a dependency.
      const isHistory = store.selectedZuziziroPresentationType === 'history';
      if (isHistory) store.history.lookAgain();
    }, [store]),
  );

  const scrollToChild = useCallback(
    async (childNativeID: string) => {
      // The header and its chips are part of the list, which is not mounted while the loading view
      // shows; hence the wait for gifts. The loop reads giftStore itself on each turn rather than
      // values from a render, which would never change here. It ends as soon as there are gifts or
      // loading stops, even with none.
      await delay(scrollDelayMs);
      // A list that is still on its way is waited for.
      while (giftStore.gifts.length === 0 && giftStore.isGiftsLoading) await delay(100);
      viewHelpers.scrollToChild({ scrollNativeID: listID, childNativeID, offset: ms(50) });
    },
    [listID],
  );

  // The callbacks are stable, so this runs again only when the parameters change, for instance
  // when the open screen is navigated to anew.
  useEffect(() => {
    if (params?.scrollToHistories) {
      // Must come before the scroll, since the history chips exist only after this switch.
      store.setSelectedZuziziroPresentationType('history');
      scrollToChild(HISTORY_TABS);
    }
    if (params?.scrollToGifts) scrollToChild(GIFT_TABS);
  }, [params, scrollToChild, store]);

  // A member's press opens or closes the card; anyone else gets the offer to join and no card is
  // opened.
  const pressGift = useCallback(
    ({ id }: Gift) => (giftStore.isRegistered ? store.pressGift(id) : offerToJoin()),
    [store],
  );
  const openDetails = useCallback(
    ({ id }: Gift) => {
      // The details button shows only on the pressed card, so this second press closes it, and the
      // overlay is gone when the customer comes back.
      store.pressGift(id);
      navigation.navigate('GiftDetailsScreen', { giftId: id });
    },
    [navigation, store],
  );
  const setTarget = useCallback(
    (gift: Gift) => {
      // Closes the card in the same way before the target is offered.
      store.pressGift(gift.id);
      offerTarget(gift);
    },
    [store],
  );

  const isHistory = store.selectedZuziziroPresentationType === 'history';
  // Until a category is chosen, the index handed to getGifts is allGifts, that is -1.
  const rows: Row[] = isHistory
    ? store.historyOperations.map((operation) => ({ operation }))
    : giftStore.getGifts(store.selectedZuziziroIndex).map((gift) => ({ gift }));
  // Also passed to the list as extraData, because the rows themselves stay equal when only the
  // pressed card changes.
  const { pressedGiftID } = store;

  // Called as a function instead of being mounted as a component: a component defined in here
  // would be a new type on each render and would remount the list, losing its scroll position. For
  // the history, the empty message waits until history.isEmpty holds, so it does not flash up
  // while loading. Reaching the end calls the store in either mode, and the store ignores it for
  // gifts. Operations have their position as key, gifts their id.
  function body() {
    // Both this view and the failure need an empty list, so gifts already on hand stay visible
    // while a reload runs or after it fails.
    if (isEmpty && isGiftsLoading) return <LoadingView />;
    if (isEmpty && giftsLoad.failure) return <FailedView onRetry={giftStore.fetchGifts} />;
    return (
      <AppFlatList
        data={rows}
        contentContainerStyle={styles.list}
        extraData={pressedGiftID}
        ListEmptyComponent={isHistory && !store.history.isEmpty ? null : NothingFound}
        ListFooterComponent={isHistory ? <HistoryEnd history={store.history} /> : null}
        keyExtractor={(row, index) => ('gift' in row ? row.gift.id : String(index))}
        ListHeaderComponent={
          <>
            <GiftListHeaderView onScrollToChild={scrollToChild} />
            <GiftsTabButton store={store} />
          </>
        }
        nativeID={listID}
        onEndReached={store.fetchMoreHistoryOperations}
        refreshControl={
          <AppRefreshControl refreshing={store.isRefreshing} onRefresh={store.refresh} />
        }
        renderItem={({ item }) =>
          'gift' in item ? (
            <GistListItem
              item={item.gift}
              isPressed={isRegistered && item.gift.id === pressedGiftID}
              onPress={pressGift}
              onDetailsPress={openDetails}
              onTargetPress={setTarget}
            />
          ) : (
            <HistoryOperationListItem item={item.operation} />
          )
        }
        showsVerticalScrollIndicator={false}
      />
    );
  }

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('zuziziro')} />
      {body()}
    </View>
  );
});

/**
 * The space at the bottom lets the last row scroll clear of the device's safe area.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: ms(12), paddingHorizontal: ms(16), paddingBottom: ms(24) },
  progress: { alignSelf: 'flex-start', marginTop: ms(12) },
  join: { alignSelf: 'stretch', marginTop: ms(12) },
  list: { paddingBottom: sizes.safeAreaBottom + ms(16) },
});
