import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { openAlerts } from '@/platform/alert';
import { AlertDialog } from './AlertDialog';
import { SheetAlert } from './SheetAlert';

/** Draws the newest open alert above everything else. */
export const AlertHost = observer(function AlertHost() {
  const top = openAlerts.list.at(-1);
  if (!top) return null;
  return (
    <View style={styles.layer}>
      {top.kind === 'sheet' ? (
        <SheetAlert key={top.key} options={top.options} onChoice={top.close} />
      ) : (
        <AlertDialog key={top.key} alert={top} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  // Above the PIN lock, whose own alerts must be answered.
  layer: { ...StyleSheet.absoluteFill, zIndex: 20000, elevation: 20000 },
});
