/*
 * Shows the catalogue as a header above a paged list, and ties the store to what happens around
 * it. Each time the screen gains focus the store looks again, and the event of a new copy updates
 * the matching strategy and opens its details. Filters chosen in the header pass through here on
 * their way to the store, because the list has to be scrolled first. When nothing is found, a
 * button clears filter and search text together.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { useUpdateObservedBottomTabBarHeight } from '@/components/inputs/useUpdateObservedBottomTabBarHeight';
import { PagedList } from '@/components/loading/PagedList';
import { tabScreenScrollInsetProps } from '@/components/screen/tabScreenInsets';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, commonStyles, ms } from '@/theme';
import type { StrategyItem } from '../types';
import { StrategyListItem } from '../views/StrategyListItem';
import { AllStrategiesHeaderView } from './AllStrategiesHeaderView';
import type { AllStrategiesStore } from './AllStrategiesStore';

/** The catalogue of strategies. */
export const AllStrategiesView = observer(function AllStrategiesView({
  store,
}: {
  store: AllStrategiesStore;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const list = useRef<FlatList<StrategyItem>>(null);
  // Set by the spacer at the bottom; while the keyboard is open the empty state drops its icon to
  // save height.
  const [isKeyboardOpen, setKeyboardOpen] = useState(false);
  useUpdateObservedBottomTabBarHeight();

  // useFocusEffect runs its callback again whenever the function changes, so without useCallback
  // each render in focus would call lookAgain.
  useFocusEffect(
    useCallback(() => {
      store.lookAgain();
    }, [store]),
  );

  // Kept the same between renders, as the effect below would otherwise subscribe anew each time.
  const open = useCallback(
    (item: StrategyItem) => navigation.navigate('StrategyDetailScreen', { item }),
    [navigation],
  );

  useEffect(
    () =>
      emitter.on('didSubscribeOnStrategy', (strategyID) => {
        // Undefined for a strategy that the list doesn't hold; nothing is opened then.
        const strategy = store.didSubscribeOnStrategy(strategyID);
        if (strategy) open(strategy);
      }),
    [store, open],
  );

  return (
    <View style={commonStyles.flexOne}>
      <AllStrategiesHeaderView
        store={store}
        onApplyFilter={(filter) => {
          // Jumps to the top before the new filter starts the list over, so the customer sees the
          // first results instead of an offset left from the longer list.
          list.current?.scrollToOffset({ offset: 0, animated: false });
          store.applyFilter(filter);
        }}
      />
      <PagedList
        {...tabScreenScrollInsetProps}
        ref={list}
        list={store}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={Separator}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ strategyID }) => strategyID}
        renderItem={({ item }) => (
          <StrategyListItem item={item} onPress={open} onFavoritePress={store.toggleFavorite} />
        )}
        windowSize={7}
        empty={
          <View style={styles.empty}>
            {!isKeyboardOpen && <IconView icon="questionmark" scale={3} />}
            <AppText fontFamily="f20w500" textAlign="center">
              {t('strategiesEmptyTitle')}
            </AppText>
            <AppText color="gray600" textAlign="center">
              {t('strategiesEmptyDescription')}
            </AppText>
            <PrimaryButton
              onPress={store.resetFilter}
              style={styles.reset}
              title={t('resetFilters')}
              type="secondary"
            />
          </View>
        }
      />
      <KeyboardSpacer isBottomTabBarPresent toggleVisible={setKeyboardOpen} />
    </View>
  );
});

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  list: { paddingHorizontal: ms(16), paddingTop: ms(4), paddingBottom: ms(16) },
  separator: { height: ms(12) },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: ms(8) },
  reset: { alignSelf: 'stretch', marginTop: ms(16) },
});
