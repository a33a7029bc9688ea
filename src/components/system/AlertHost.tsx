import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { openAlerts } from '@/platform/alert';
import { AlertDialog } from './AlertDialog';
import { SheetAlert } from './SheetAlert';

/** Draws the newest open alert above everything else. */
export const AlertHost = observer(function AlertHost() {
  const alert = openAlerts.shown;
  if (!alert) return null;
  return (
    <View style={styles.layer}>
      {alert.kind === 'sheet' ? (
        <SheetAlert key={alert.key} options={alert.options} onChoice={alert.close} />
      ) : (
        <AlertDialog key={alert.key} alert={alert} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  // Above the PIN lock, whose own alerts must be answered.
  layer: { ...StyleSheet.absoluteFill, zIndex: 20000, elevation: 20000 },
});
