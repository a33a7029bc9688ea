import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { ms } from '@/theme';

/** In place of what is on its way. */
export function LoadingView() {
  return (
    <View style={styles.place}>
      <Spinner size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: ms(24) },
});
