/*
 * Draws an ornament at a place in its container and, unless dragging is disabled, lets the
 * customer move it or ask to take it off. Gestures write to shared values on the UI thread, and an
 * animated style turns these into a transform without a new render. A finished move goes back to
 * the parent as fractions of the container, while places come in as absolute lengths. The arrow
 * keys and the actions of screen readers take the same way out, but leave the picture alone until
 * the parent passes a new place.
 */
import { type KeyboardEvent, useEffect } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  BounceInUp,
  FadeInUp,
  FadeOutDown,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AppLocalImage, type LocalImageName } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { haptic } from '@/platform/haptics';
import { appTheme, ms, toRgba } from '@/theme';
import { between } from '@/utils/numbers';

interface DraggableToyProps {
  source?: LocalImageName;
  /** Its place in the container. It jumps there whenever that changes. */
  initialX?: number;
  initialY?: number;
  size?: number;
  containerWidth?: number;
  containerHeight?: number;
  /** The place is the ornament's centre, else its upper left corner. */
  centerOrigin?: boolean;
  disabledDrag?: boolean;
  /** Receives the place as a part of the container's width and height. */
  onDragEnd?: (x: number, y: number) => void;
  onLongPress?: () => void;
  /** For screen readers. */
  label?: string;
  /** Comes from above with a glint, the others one after the other. */
  isNew?: boolean;
  /** Those with a higher one lie above it, and come after it. */
  index?: number;
}

/** From here on a finger drags and no longer rests. */
const slop = 5;
const longPressMs = 500;
/** One press of an arrow key, as a part of the container. */
const keyStep = 0.02;

const steps: Partial<Record<string, [x: number, y: number]>> = {
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
};

const sway = { damping: 5, stiffness: 140 };

/** An ornament at its place, which a finger or the arrow keys can change. */
export function DraggableToy({ disabledDrag = false, ...toy }: DraggableToyProps) {
  const { source, initialX = 0, initialY = 0, size = ms(40), centerOrigin = true, index } = toy;
  // The still version is a plain view without gestures or shared values. Hooks can't be called
  // conditionally, so the movable one has to be a component of its own; switching disabledDrag
  // therefore mounts it anew.
  if (!disabledDrag) return <MovableToy {...toy} />;
  const shift = centerOrigin ? size / 2 : 0;
  return (
    <View style={[styles.toy, { left: initialX - shift, top: initialY - shift, zIndex: index }]}>
      {source && <AppLocalImage icon={source} size={size} />}
    </View>
  );
}

function MovableToy({
  source,
  initialX = 0,
  initialY = 0,
  size = ms(40),
  containerWidth = 0,
  containerHeight = 0,
  centerOrigin = true,
  onDragEnd,
  onLongPress,
  label,
  isNew = false,
  index = 0,
}: Omit<DraggableToyProps, 'disabledDrag'>) {
  const t = useAppTranslation();
  const isStill = useReducedMotion();
  const x = useSharedValue(initialX);
  const y = useSharedValue(initialY);
  const start = useSharedValue({ x: 0, y: 0 });
  const hasMoved = useSharedValue(false);
  const isAsking = useSharedValue(false);
  const lift = useSharedValue(0);
  // In degrees. While a finger drags, an update covers 15% of the way to velocityX / 30, which is
  // capped at 28 to either side. At a speed of 600 the target is 20, so the tilt goes from 0 to 3
  // and then to 5.55.
  const tilt = useSharedValue(0);
  const shift = centerOrigin ? size / 2 : 0;

  // Runs only when the numbers change. A parent that keeps the old place after a drag gets no jump
  // back: the ornament stays where it was dropped.
  useEffect(() => {
    x.value = initialX;
    y.value = initialY;
  }, [initialX, initialY, x, y]);

  /** The whole ornament stays within the container. */
  const within = (place: number, length: number) => {
    'worklet';
    // With a size of 40 in a length of 200, a centre may lie from 20 to 180 and an upper left
    // corner from 0 to 160. A container that hasn't been measured yet has length 0 and sets no
    // bounds.
    return length > 0 ? between(place, shift, length - size + shift) : place;
  };
  const report = (toX: number, toY: number) => {
    // Prevents a division by zero before the container has been measured; such a move isn't
    // reported.
    if (containerWidth > 0 && containerHeight > 0) {
      onDragEnd?.(toX / containerWidth, toY / containerHeight);
    }
  };
  const ask = () => {
    haptic();
    onLongPress?.();
  };

  const drag = Gesture.Pan()
    .minDistance(0)
    .onBegin(() => {
      // The translation counts from the start of the gesture, so the place at that moment has to
      // be kept as its base.
      start.value = { x: x.value, y: y.value };
      hasMoved.value = false;
      isAsking.value = false;
      lift.value = withSpring(1);
    })
    .onUpdate(({ translationX, translationY, velocityX }) => {
      // Once the long press has asked its question, the finger may still move, but the ornament
      // must not follow.
      if (isAsking.value) return;
      if (Math.abs(translationX) > slop || Math.abs(translationY) > slop) hasMoved.value = true;
      if (!hasMoved.value) return;
      x.value = within(start.value.x + translationX, containerWidth);
      y.value = within(start.value.y + translationY, containerHeight);
      // It hangs from the finger and lags behind.
      if (!isStill) tilt.value += (between(velocityX / 30, -28, 28) - tilt.value) * 0.15;
    })
    .onEnd(() => {
      // A mere tap reports nothing. Gesture callbacks run on the UI thread, so the parent's
      // function has to be scheduled on the JavaScript thread.
      if (!isAsking.value && hasMoved.value) scheduleOnRN(report, x.value, y.value);
    })
    .onFinalize(() => {
      // Done here and not in onEnd, because this also runs after a gesture that failed or was
      // cancelled; otherwise the ornament could stay enlarged and tilted.
      lift.value = withSpring(0);
      tilt.value = withSpring(0, sway);
    });
  const rest = Gesture.LongPress()
    .minDuration(longPressMs)
    .maxDistance(slop)
    .onStart(() => {
      isAsking.value = true;
      scheduleOnRN(ask);
    });

  const moved = useAnimatedStyle(
    () => ({
      transform: [
        { translateX: x.value - shift },
        { translateY: y.value - shift },
        { scale: 1 + lift.value * 0.25 },
        { rotate: `${tilt.value}deg` },
      ],
    }),
    [x, y, lift, tilt, shift],
  );

  const step = (name: string) => {
    const [right, down] = steps[name] ?? [0, 0];
    // Starts from the place the parent gave, so the next step gets further only once the parent
    // has passed the new one back. At 100 in a width of 200, one step to the right leads to 104
    // and reports 0.52. An unknown name moves by nothing.
    report(
      within(initialX + right * keyStep * containerWidth, containerWidth),
      within(initialY + down * keyStep * containerHeight, containerHeight),
    );
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const isMove = event.key in steps;
    if (!isMove && !['Enter', ' ', 'Delete', 'Backspace'].includes(event.key)) return;
    event.preventDefault();
    // A held arrow key keeps moving the ornament, but a held Enter or Delete must ask only once.
    if (isMove) step(event.key);
    else if (!event.repeat) ask();
  };
  const onAction = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
    actionName === 'activate' ? ask() : step(actionName);

  return (
    <Animated.View
      entering={isNew ? BounceInUp.duration(900) : FadeInUp.delay(index * 40).duration(250)}
      exiting={FadeOutDown}
      style={[styles.toy, styles.letsThrough, { zIndex: index }]}
    >
      <GestureDetector gesture={Gesture.Simultaneous(drag, rest)}>
        <Animated.View
          {...({ onKeyDown } as object)}
          accessible
          accessibilityActions={[
            { name: 'activate', label: t('Take off') },
            { name: 'ArrowUp', label: t('moveUp') },
            { name: 'ArrowDown', label: t('moveDown') },
            { name: 'ArrowLeft', label: t('moveLeft') },
            { name: 'ArrowRight', label: t('moveRight') },
          ]}
          onAccessibilityAction={onAction}
          // The lifted finger would click on the question that has come under it.
          onTouchEnd={(event) => event.cancelable && event.preventDefault()}
          role="button"
          aria-label={label}
          tabIndex={0}
          style={[styles.hook, { width: size, height: size }, moved]}
        >
          {isNew && !isStill && (
            <Animated.View style={[styles.glint, { borderRadius: size }, flare as object]} />
          )}
          {source && <AppLocalImage icon={source} size={size} />}
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

/**
 * Starts after 700 ms, while the bounce of 900 ms is still ending, and flashes twice until 2300
 * ms. The style it is laid over has opacity 0, which hides the glint before and after.
 */
const flare = {
  animationName: {
    from: { opacity: 0, transform: [{ scale: 0.4 }] },
    '30%': { opacity: 1 },
    to: { opacity: 0, transform: [{ scale: 1.9 }] },
  },
  animationDelay: 700,
  animationDuration: 800,
  animationIterationCount: 2,
};

const styles = StyleSheet.create({
  toy: { position: 'absolute', left: 0, top: 0 },
  letsThrough: { pointerEvents: 'box-none' },
  hook: { transformOrigin: 'top' },
  glint: {
    ...StyleSheet.absoluteFill,
    backgroundColor: toRgba(appTheme.colors.primary200, 0.8),
    opacity: 0,
  },
});
