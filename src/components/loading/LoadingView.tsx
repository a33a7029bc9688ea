import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appTheme, ms } from '@/theme';

/** In place of what is on its way. */
export function LoadingView() {
  return (
    <View style={styles.place}>
      <ActivityIndicator color={appTheme.colors.primary500} size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: ms(24) },
});
