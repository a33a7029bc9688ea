import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appTheme } from '@/theme';

/** Stands in for a list that loads, in sheets and elsewhere. */
export function SimpleListLoadingBottomSheet() {
  return (
    <View style={styles.block}>
      <ActivityIndicator color={appTheme.colors.primary600} size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
