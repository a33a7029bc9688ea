import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, PanResponder, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { between } from '@/utils/numbers';

const largest = 3;
const doubleTapScale = 2;
const doubleTapMs = 300;

interface Point {
  x: number;
  y: number;
}

function fingersOf({ nativeEvent }: GestureResponderEvent) {
  const [a, b] = nativeEvent.touches;
  if (!a) return undefined;
  const other = b ?? a;
  return {
    distance: b ? Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) : undefined,
    middle: { x: (a.pageX + other.pageX) / 2, y: (a.pageY + other.pageY) / 2 },
  };
}

interface ZoomViewProps {
  /** Hears when the content is larger than its frame, and when it no longer is. */
  onZoom: (isZoomed: boolean) => void;
  children: ReactNode;
}

/** Two fingers or a double tap enlarge what it holds; one finger moves it then. */
export function ZoomView({ onZoom, children }: ZoomViewProps) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const last = useRef<{ distance?: number; middle: Point }>(undefined);
  const tappedAt = useRef(0);
  const frame = useRef({ width: 0, height: 0 });

  function show(size: number, moved: Point, duration = 0) {
    const next = between(size, 1, largest);
    const isZoomed = next > 1;
    const to = (value: number) => (duration ? withTiming(value, { duration }) : value);
    // No edge of the content comes inside the frame.
    const within = (offset: number, length: number) => {
      const farthest = ((next - 1) / 2) * length;
      return between(offset, -farthest, farthest);
    };
    scale.value = to(next);
    x.value = to(within(moved.x, frame.current.width));
    y.value = to(within(moved.y, frame.current.height));
    onZoom(isZoomed);
  }

  const responder = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    // The pager may take over what is not enlarged.
    onPanResponderTerminationRequest: () => scale.value === 1,
    onShouldBlockNativeResponder: () => scale.value > 1,
    onPanResponderGrant(event) {
      last.current = fingersOf(event);
    },
    onPanResponderMove(event) {
      const fingers = fingersOf(event);
      const before = last.current;
      last.current = fingers;
      if (!fingers || !before) return;
      const grown = fingers.distance && before.distance ? fingers.distance / before.distance : 1;
      if (grown === 1 && scale.value === 1) return;
      show(scale.value * grown, {
        x: x.value + fingers.middle.x - before.middle.x,
        y: y.value + fingers.middle.y - before.middle.y,
      });
    },
    onPanResponderRelease({ nativeEvent }, { dx, dy }) {
      last.current = undefined;
      if (Math.hypot(dx, dy) > 8) return;
      // When the finger left, however busy the phone is.
      const now = nativeEvent.timestamp;
      if (now - tappedAt.current < doubleTapMs) {
        show(scale.value > 1 ? 1 : doubleTapScale, { x: 0, y: 0 }, 200);
      }
      tappedAt.current = now;
    },
  });

  const style = useAnimatedStyle(
    () => ({
      transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
    }),
    [scale, x, y],
  );

  return (
    <View
      {...responder.panHandlers}
      onLayout={({ nativeEvent }) => {
        frame.current = nativeEvent.layout;
      }}
      style={styles.frame}
    >
      <Animated.View style={[styles.content, style]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
});
