import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Spinner } from '@/components/loading/Spinner';
import { type Drag, followFinger, followMouse } from '@/platform/drag';
import { appTheme, ms } from '@/theme';
import type { AppRefreshControlProps } from './AppRefreshControl.types';

/** Where the spinner rests, and how far the finger goes for it. */
const rest = ms(64);
const resistance = 0.5;

/** The scroll view hands itself over as the child. */
export function AppRefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  style,
  children,
}: AppRefreshControlProps) {
  const frame = useRef<View>(null);
  const pulled = useSharedValue(0);

  const settle = useEffectEvent(() => {
    const isWanted = pulled.value >= rest && !refreshing;
    if (isWanted) onRefresh();
    pulled.value = withTiming(isWanted || refreshing ? rest : 0);
  });
  const mayPull = useEffectEvent(() => enabled && !refreshing);

  useEffect(() => {
    pulled.value = withTiming(refreshing ? rest : 0);
  }, [refreshing, pulled]);

  useEffect(() => {
    const scroller = (frame.current as unknown as HTMLElement).firstElementChild as HTMLElement;
    // The browser's own refresh would load the whole app again.
    scroller.style.overscrollBehaviorY = 'contain';
    const drag: Drag = {
      begins: ({ x, y }) => scroller.scrollTop <= 0 && y > Math.abs(x) && mayPull(),
      moves({ y }) {
        const way = Math.max(0, y) * resistance;
        pulled.value = way < rest ? way : rest + (way - rest) / 3;
      },
      ends: () => settle(),
    };
    // Passive: at its upper end the view has nothing to scroll that would have to be stopped.
    const ends = [followFinger(scroller, drag, { passive: true }), followMouse(scroller, drag)];
    return () => {
      for (const end of ends) end();
    };
  }, [pulled]);

  const spinner = useAnimatedStyle(
    () => ({
      opacity: Math.min(1, pulled.value / rest),
      transform: [{ translateY: pulled.value - rest }, { rotate: `${pulled.value * 4}deg` }],
    }),
    [pulled],
  );

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {children}
      <Animated.View
        aria-hidden={!refreshing}
        style={[styles.spinner, { backgroundColor: appTheme.color('backgroundPrimary') }, spinner]}
      >
        <Spinner animating={refreshing} hidesWhenStopped={false} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    top: ms(12),
    alignSelf: 'center',
    width: ms(40),
    height: ms(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(20),
    boxShadow: '0 2px 8px rgba(38, 33, 25, 0.16)',
    pointerEvents: 'none',
  },
});
