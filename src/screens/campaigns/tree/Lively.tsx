import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

const motions = {
  /** Asks to be pressed. */
  pulse: {
    animationName: {
      from: { transform: [{ scale: 1 }] },
      '50%': { transform: [{ scale: 1.06 }] },
      to: { transform: [{ scale: 1 }] },
    },
    animationDuration: 1600,
  },
  /** Hangs on a string that somebody has touched. */
  sway: {
    animationName: {
      from: { transform: [{ rotate: '0deg' }] },
      '5%': { transform: [{ rotate: '9deg' }] },
      '12%': { transform: [{ rotate: '-7deg' }] },
      '19%': { transform: [{ rotate: '5deg' }] },
      '26%': { transform: [{ rotate: '-3deg' }] },
      '33%': { transform: [{ rotate: '0deg' }] },
      to: { transform: [{ rotate: '0deg' }] },
    },
    animationDuration: 4000,
    transformOrigin: 'top',
  },
};

interface LivelyProps extends PropsWithChildren {
  /** Without one it rests, as it does for whoever wants less motion. */
  motion?: keyof typeof motions;
  style?: StyleProp<ViewStyle>;
}

/** Moves a little, again and again, to be noticed. */
export function Lively({ motion, style, children }: LivelyProps) {
  const isStill = useReducedMotion();
  const moving = motion && !isStill && { ...motions[motion], animationIterationCount: 'infinite' };
  return <Animated.View style={[style, moving as ViewStyle]}>{children}</Animated.View>;
}
