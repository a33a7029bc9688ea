import { type GestureResponderEvent, Platform } from 'react-native';

/** Who has looked before tapping again leaves at least this between two taps. */
const aimMs = 450;
/** Nobody sees what has come up, and presses it, in less. */
const seeingMs = 250;
/** Who taps on and on at one place leaves less than this between two taps. */
const pauseMs = 1000;
/** The fingertip comes down again within this. */
const reach = 40;
/** A press ends soon after its finger came down. */
const pressMs = 400;

/** By the clock of touches; they may be heard of late. */
let last = { at: 0, x: 0, y: 0 };
let heardAt = 0;
let turnedAt = 0;
/** When the quick taps began that the last one goes on with: at its place, and at its height. */
let placeSince = 0;
let heightSince = 0;
let isBlind = false;

/** The customer's taps, to tell one that is meant from the rest of an impatient series. */
export const taps = {
  /**
   * A finger has come down, wherever. When it goes on with quick taps at this place that were meant for
   * another screen or sheet than the one that shows now, it may press nothing; a browser is told so at
   * once. On a phone, whoever took the touch from the controls would also keep lists from scrolling.
   */
  note({ nativeEvent }: GestureResponderEvent) {
    // The browser's toolkit tells of a mouse too.
    if ((nativeEvent as { type?: string }).type === 'mousedown') return false;
    const { pageX: x, pageY: y } = nativeEvent.changedTouches[0] ?? nativeEvent;
    const { timestamp: at } = nativeEvent;
    const now = Date.now();
    const gap = at - last.at;
    const isQuick = gap < aimMs || (gap < pauseMs && now - turnedAt < seeingMs);
    const isAtHeight = Math.abs(y - last.y) < reach;
    if (!isQuick || !isAtHeight) heightSince = now;
    if (!isQuick || !isAtHeight || Math.abs(x - last.x) >= reach) placeSince = now;
    last = { at, x, y };
    heardAt = now;
    isBlind = placeSince < turnedAt;
    return isBlind && Platform.OS === 'web';
  },
  /** Another screen, sheet or page of the system shows, or the app has scrolled by itself. */
  turn() {
    turnedAt = Date.now();
  },
  /**
   * A control's handler, which ignores presses that go on with quick taps meant for something else:
   * for another screen, or for what was there before the control was free. Two thumbs may share one
   * that is as wide as the screen. A press by keyboard or screen reader always counts.
   */
  meant:
    (press: () => void, freeSince = { current: 0 }) =>
    () => {
      const isByFinger = Date.now() - heardAt < pressMs;
      if (!isByFinger || (!isBlind && heightSince >= freeSince.current)) press();
    },
  /** How long it takes until the customer has paused. */
  untilPause: () => heardAt + pauseMs - Date.now(),
};

if (Platform.OS === 'web') {
  // The browser's toolkit presses by the click, whoever got the touch.
  const keepBlind = (event: PointerEvent) => {
    // A keyboard's has no detail.
    if (event.detail === 0) return;
    if (event.pointerType === 'mouse') {
      heardAt = Date.now();
      // The browser itself counts the clicks of a mouse at one place.
      if (event.detail === 1) placeSince = heightSince = heardAt;
      isBlind = placeSince < turnedAt;
    }
    if (!isBlind) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const keepRepeated = (event: KeyboardEvent) => {
    // No finger is at work now.
    heardAt = 0;
    const { nodeName } = event.target as Element;
    const isPress = event.key === 'Enter' || (event.key === ' ' && nodeName !== 'INPUT');
    if (!event.repeat || !isPress || nodeName === 'TEXTAREA') return;
    event.preventDefault();
    event.stopPropagation();
  };
  addEventListener('click', keepBlind, true);
  // A key that is held down presses once.
  addEventListener('keydown', keepRepeated, true);
}
