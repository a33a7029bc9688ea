import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { ms } from '@/theme';
import type { ChristmasTreeType } from '../records';

interface SnowViewProps {
  /** It snows on a fir; in warmer places gold dust glimmers. */
  type?: ChristmasTreeType;
  height: number;
}

// Spread without a pattern that shows, and the same each time.
const flakes = Array.from({ length: 22 }, (_, index) => ({
  place: `${(index * 61.8) % 100}%` as const,
  delay: -((index * 1370) % 11_000),
  duration: 7000 + ((index * 830) % 4000),
  size: ms(2 + (index % 3)),
}));

/** Falls slowly over a tree and lets touches through. */
export function SnowView({ type, height }: SnowViewProps) {
  const isStill = useReducedMotion();
  const fall = useMemo(
    () => ({
      from: { opacity: 0, transform: [{ translateY: 0 }, { translateX: 0 }] },
      '15%': { opacity: 0.9 },
      '50%': { transform: [{ translateY: height * 0.45 }, { translateX: ms(14) }] },
      '80%': { opacity: 0.9 },
      to: { opacity: 0, transform: [{ translateY: height * 0.92 }, { translateX: ms(-6) }] },
    }),
    [height],
  );
  if (isStill) return null;
  const backgroundColor = type === 'PACTT_PINE' ? '#FFFFFF' : '#FFE7A3';
  return (
    <View aria-hidden style={styles.layer}>
      {flakes.map(({ place, delay, duration, size }) => (
        <Animated.View
          key={place}
          style={[
            styles.flake,
            {
              start: place,
              width: size,
              height: size,
              backgroundColor,
              animationName: fall,
              animationDelay: delay,
              animationDuration: duration,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'linear',
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  flake: { position: 'absolute', top: 0, borderRadius: ms(4) },
});
