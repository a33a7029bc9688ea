import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { viewUtility } from '@/platform/viewUtility';
import { GlobalSheetView, type SheetProps } from './GlobalSheetView';
import { sheetLayer } from './sheetLayer';

interface SheetProviderProps extends PropsWithChildren {
  addGlobalSheetView?: boolean;
  /** For the globally presented sheets that bring none. */
  globalSheetProps?: SheetProps;
}

const OpenSheets = observer(function OpenSheets() {
  return (
    <View ref={viewUtility.setRoot} style={styles.layer}>
      {sheetLayer.open.map(({ id, element }, index) => (
        <View
          key={id}
          collapsable={false}
          // A phone's screen reader would also read the sheets behind the newest.
          importantForAccessibility={
            index < sheetLayer.open.length - 1 ? 'no-hide-descendants' : 'auto'
          }
          style={styles.sheet}
        >
          {element}
        </View>
      ))}
    </View>
  );
});

/** Draws the app's sheets above its children. */
export function SheetProvider({
  addGlobalSheetView,
  globalSheetProps,
  children,
}: SheetProviderProps) {
  return (
    <>
      {children}
      {addGlobalSheetView && <GlobalSheetView {...globalSheetProps} />}
      <OpenSheets />
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'box-none' },
  sheet: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
