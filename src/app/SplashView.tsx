import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';

/** For less, the logo would only flicker. */
const briefMs = 400;

/** Covers the screen until the start-up has ended. */
export function SplashView() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), briefMs);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[StyleSheet.absoluteFill, styles.centre]}>
      {isSlow && <IconView icon="ic_logo" width={ms(212)} />}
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
