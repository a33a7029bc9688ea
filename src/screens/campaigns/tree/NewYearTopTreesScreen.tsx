import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { LoadingView } from '@/components/loading/LoadingView';
import { LoadView } from '@/components/loading/LoadView';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { Load } from '@/core/loading/Load';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { birthApi } from '../birthApi';
import type { TopTree } from '../records';
import { GameHeader } from './GameHeader';
import { MyTreeDraggableView, treeAspect } from './MyTreeDraggableView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewYearTopTreesScreen: undefined;
  }
}

const treeWidth = 109;

function TreeCard({ tree, place }: { tree: TopTree; place: number }) {
  return (
    <Animated.View entering={FadeInDown.delay(place * 60)} style={styles.card}>
      <View aria-hidden style={styles.tree}>
        <MyTreeDraggableView
          disabledDrag
          level={tree.level}
          tree={tree}
          type={tree.type}
          width={treeWidth}
        />
      </View>
      <View style={styles.owner}>
        <AppText fontFamily="f18w500" numberOfLines={1}>
          {tree.name}
        </AppText>
        <AppText color="gray550" numberOfLines={1}>
          {tree.country}
        </AppText>
      </View>
    </Animated.View>
  );
}

/** The best decorated trees, the very best first. */
export function NewYearTopTreesScreen() {
  const t = useAppTranslation();
  const [top] = useState(() => new Load(birthApi.topTrees));
  useEffect(() => {
    top.load();
  }, [top]);

  return (
    <View style={appTheme.mainMasterLayout}>
      <GameHeader />
      <LoadView load={top}>
        {({ christmasTrees = [] }) =>
          christmasTrees.length === 0 ? (
            <LoadingView />
          ) : (
            <ScrollView
              // By the arrow keys, too.
              tabIndex={0}
              contentContainerStyle={styles.page}
              showsVerticalScrollIndicator={false}
            >
              <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
                {t('Top Christmas trees')}
              </AppText>
              {christmasTrees.map((tree, place) => (
                <ErrorBoundary key={place}>
                  <TreeCard place={place} tree={tree} />
                </ErrorBoundary>
              ))}
            </ScrollView>
          )
        }
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    gap: ms(12),
    paddingTop: ms(8),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(16),
    padding: ms(12),
    borderRadius: ms(16),
    backgroundColor: appTheme.colors.gray300,
  },
  tree: { width: treeWidth, height: treeWidth / treeAspect },
  owner: { flex: 1, gap: ms(4) },
});
