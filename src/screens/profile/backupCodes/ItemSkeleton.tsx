import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { appTheme, ms } from '@/theme';

const width = ms(200);
const { gray300, gray400 } = appTheme.colors;

/** In place of a code that is on its way. */
export function ItemSkeleton() {
  const position = useSharedValue(-1);
  useEffect(() => {
    position.value = withRepeat(withTiming(1, { duration: 1000, easing: Easing.linear }), -1);
  }, [position]);
  const moved = useAnimatedStyle(
    () => ({ transform: [{ translateX: position.value * width }] }),
    [position],
  );

  return (
    <View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, moved]}>
        <LinearGradient
          colors={[gray400, gray300, gray400]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={styles.gradient}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width,
    height: ms(24),
    borderRadius: ms(4),
    backgroundColor: gray400,
    overflow: 'hidden',
  },
  gradient: { flex: 1 },
});
