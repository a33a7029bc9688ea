import { StyleSheet, View } from 'react-native';
import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';

/** Covers the screen until the start-up has ended. */
export function SplashView() {
  return (
    <View style={[StyleSheet.absoluteFill, styles.centre]}>
      <IconView icon="ic_logo" width={ms(212)} />
    </View>
  );
}

const styles = StyleSheet.create({
  centre: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
});
