import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { taps } from '@/platform/taps';
import { ms } from '@/theme';

/** In place of what is on its way. */
export function LoadingView() {
  // What has come lies under an impatient finger.
  useEffect(() => taps.turn, []);
  return (
    <View style={styles.place}>
      <Spinner size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: ms(24) },
});
