import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { Load } from '@/core/loading/Load';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { birthApi } from '../birthApi';
import { MyTreeDraggableView } from './MyTreeDraggableView';

/** The best trees side by side, once the contest is over. */
export const TopTreesBlock = observer(function TopTreesBlock() {
  const t = useAppTranslation();
  const [top] = useState(() => new Load(birthApi.topTrees));
  useEffect(() => {
    top.load();
  }, [top]);

  return (
    <View>
      <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
        {t('Top 10 Christmas trees')}
      </AppText>
      <View style={styles.strip}>
        {top.isInitialLoading ? (
          <LoadingView />
        ) : (
          <ScrollView
            horizontal
            // By the arrow keys, too.
            tabIndex={0}
            contentContainerStyle={styles.trees}
            showsHorizontalScrollIndicator={false}
          >
            {top.data?.christmasTrees?.map((tree, place) => (
              <ErrorBoundary key={place}>
                <View role="img" aria-label={tree.name} style={styles.tree}>
                  <MyTreeDraggableView
                    disabledDrag
                    level={tree.level}
                    tree={tree}
                    type={tree.type}
                  />
                </View>
              </ErrorBoundary>
            ))}
          </ScrollView>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { height: ms(231), marginTop: ms(24), marginHorizontal: ms(-16) },
  trees: { gap: ms(8), paddingHorizontal: ms(16) },
  tree: { width: ms(180), height: ms(231) },
});
