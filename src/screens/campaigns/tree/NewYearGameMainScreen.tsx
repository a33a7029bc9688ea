import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { LoadView } from '@/components/loading/LoadView';
import { ConfettiView } from '@/components/pictures/ConfettiView';
import { useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage, type LocalImageName } from '@/icons/AppLocalImage';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { subscribeOnAppLifecycle } from '@/platform/lifecycle';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { birthStore } from '../birthStore';
import { GameHeader } from './GameHeader';
import { gameStore } from './gameStore';
import { LevelProgressView } from './LevelProgressView';
import { MyToysListView } from './MyToysListView';
import { MyTreeDraggableView } from './MyTreeDraggableView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewYearGameMainScreen: undefined;
  }
}

const OwnTree = observer(function OwnTree() {
  const tree = birthStore.gameInfo?.christmasTree;
  return (
    <MyTreeDraggableView
      isAlive
      level={gameStore.treeLevel}
      tree={tree}
      type={tree?.type ?? 'PACTT_INVALID'}
    />
  );
});

/** The home of the tree game: here the customer decorates the tree. */
export function NewYearGameMainScreen() {
  const isStill = useReducedMotion();
  const [upgrades, setUpgrades] = useState(0);
  useEffect(() => {
    // Saved whole, a tree that was decorated elsewhere meanwhile would lose what hangs there.
    const subscription = subscribeOnAppLifecycle(['active'], () => birthStore.fetchGameInfo());
    return () => subscription.remove();
  }, []);

  return (
    <View style={appTheme.mainMasterLayout}>
      <GameHeader />
      <View style={styles.page}>
        <LevelProgressView onUpgrade={() => setUpgrades(upgrades + 1)} />
        <View style={styles.tree}>
          <LoadView load={birthStore.game}>{() => <OwnTree />}</LoadView>
        </View>
        <MyToysListView />
      </View>
      <NewYearBottomBarView />
      {upgrades > 0 && !isStill && <ConfettiView key={upgrades} />}
    </View>
  );
}

interface Entry {
  title: TranslationKey;
  picture: LocalImageName;
  screen?: 'NewYearStoreScreen' | 'NewYearTopTreesScreen' | 'NewYearHowToScreen';
}

const entries: Entry[] = [
  { title: 'My tree', picture: 'bottom_bar_my_tree' },
  { title: 'Store', picture: 'bottom_bar_store', screen: 'NewYearStoreScreen' },
  { title: 'Top', picture: 'bottom_bar_top', screen: 'NewYearTopTreesScreen' },
  { title: 'Info', picture: 'bottom_bar_info', screen: 'NewYearHowToScreen' },
];

function NewYearBottomBarView() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <View role="navigation" style={styles.bar}>
      {entries.map(({ title, picture, screen }) => (
        <AppTouchable
          key={title}
          aria-current={screen ? undefined : 'page'}
          onPress={screen && (() => navigation.navigate(screen))}
          style={styles.entry}
        >
          <AppLocalImage icon={picture} resizeMode="contain" size={40} />
          <AppText color={screen ? 'textPrimary' : 'primary700'} fontFamily="f12w500">
            {t(title)}
          </AppText>
        </AppTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: ms(12), paddingHorizontal: ms(16), paddingBottom: ms(12) },
  tree: { flex: 1 },
  bar: {
    flexDirection: 'row',
    height: ms(78) + sizes.safeAreaBottom,
    paddingHorizontal: ms(8),
    borderTopLeftRadius: ms(16),
    borderTopRightRadius: ms(16),
    backgroundColor: appTheme.colors.white,
    boxShadow: '0 -2px 16px rgba(38, 33, 25, 0.08)',
  },
  entry: { flex: 1, alignItems: 'center', gap: ms(4), paddingTop: ms(10) },
});
