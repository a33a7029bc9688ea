import { observer } from 'mobx-react-lite';
import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PushedPage, richMedia } from '@/platform/richMedia';

const RichMediaPage = lazy<ComponentType<{ page: PushedPage }>>(() =>
  import('./RichMediaPage').then(
    (module) => ({ default: module.RichMediaPage }),
    // Better no invitation than no app.
    () => ({ default: () => null }),
  ),
);

/** Shows the pages that pushes bring, above the app and below the PIN lock. */
export const RichMediaHost = observer(function RichMediaHost() {
  const page = richMedia.shown;
  if (!page) return null;
  return (
    <View style={styles.layer}>
      <Suspense fallback={null}>
        <RichMediaPage key={page.key} page={page} />
      </Suspense>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 5000, elevation: 5000, pointerEvents: 'box-none' },
});
