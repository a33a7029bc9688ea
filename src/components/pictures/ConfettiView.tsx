import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { appTheme, type ColorName, ms } from '@/theme';

export const confettiMs = 3200;

const colors: ColorName[] = [
  'primary400',
  'primary600',
  'azure400',
  'eucalyptus500',
  'fireOpal400',
];

const fall = {
  from: { opacity: 1, transform: [{ translateY: 0 }, { rotate: '0deg' }] },
  '80%': { opacity: 1 },
  to: { opacity: 0, transform: [{ translateY: 1200 }, { rotate: '900deg' }] },
};

// Spread without a pattern that shows, and the same each time.
const pieces = Array.from({ length: 70 }, (_, index) => ({
  place: `${(index * 61.8) % 100}%` as const,
  delay: (index * 137) % 900,
  duration: 1700 + ((index * 83) % 600),
  size: ms(6 + (index % 4) * 2),
  color: colors[index % colors.length],
}));

/** Falls once over the whole screen and lets touches through. */
export function ConfettiView() {
  return (
    <View aria-hidden style={styles.layer}>
      {pieces.map(({ place, delay, duration, size, color }) => (
        <Animated.View
          key={place}
          style={[
            styles.piece,
            {
              start: place,
              width: size,
              height: size * 1.6,
              backgroundColor: appTheme.color(color),
              animationName: fall,
              animationDelay: delay,
              animationDuration: duration,
              animationFillMode: 'forwards',
              animationTimingFunction: 'ease-in',
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: ms(-24), borderRadius: ms(2) },
});
