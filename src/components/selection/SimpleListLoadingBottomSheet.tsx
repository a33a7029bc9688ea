import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { appTheme } from '@/theme';

/** Stands in for a list that loads, in sheets and elsewhere. */
export function SimpleListLoadingBottomSheet() {
  return (
    <View style={styles.block}>
      <Spinner color={appTheme.colors.primary600} size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
