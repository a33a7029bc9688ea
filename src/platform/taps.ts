import { type GestureResponderEvent, Platform } from 'react-native';

/** Who has looked before tapping again leaves at least this between two taps. */
const aimMs = 450;
/** Nobody sees what has come up, and presses it, in less. */
const seeingMs = 250;
/** Who waits for something taps again within this. */
const patienceMs = 3000;
/** Who taps on and on at one place leaves less than this between two taps. */
const pauseMs = 1000;
/** The fingertip comes down again within this. */
const reach = 40;
/** No two controls lie closer to each other. */
const jitter = 20;
/** A press ends soon after its finger came down. */
const pressMs = 400;

/** By the clock of touches; they may be heard of late. */
let last = { at: 0, x: 0, y: 0 };
let heardAt = 0;
/** Since when the customer has not paused. */
let busySince = 0;
let turnedAt = 0;
/** When the quick taps began that the last one goes on with: at its place, and at its height. */
let placeSince = 0;
let heightSince = 0;
let isBlind = false;
/** The first control that they pressed, and where. */
let pressed: Control | undefined;
let spot = { x: 0, y: 0 };

/** A control's ref of its own: since when it can be pressed. */
interface Control {
  current: number;
}

interface Finger {
  pageX: number;
  pageY: number;
}

function hearTap(now: number) {
  if (now - heardAt >= pauseMs) busySince = now;
  heardAt = now;
}

/** Screen readers press without a touch. */
const isByFinger = () => Date.now() - heardAt < pressMs;

/** The customer's taps, to tell one that is meant from the rest of an impatient series. */
export const taps = {
  /**
   * A finger has come down, wherever. When it goes on with quick taps at this place that were meant for
   * another screen or sheet than the one that shows now, it may press nothing.
   */
  touch({ pageX: x, pageY: y }: Finger, at: number) {
    const now = Date.now();
    const gap = at - last.at;
    const isQuick = gap < aimMs || (gap < patienceMs && now - turnedAt < seeingMs);
    const isAtHeight = Math.abs(y - last.y) < reach;
    if (!isQuick || !isAtHeight) heightSince = now;
    if (!isQuick || !isAtHeight || Math.abs(x - last.x) >= reach) {
      placeSince = now;
      pressed = undefined;
    }
    last = { at, x, y };
    hearTap(now);
    isBlind = placeSince < turnedAt;
  },
  /**
   * Answers the toolkit's question who takes a touch, before any control is asked. A browser shows no
   * press then; on a phone, whoever took it from the controls would also keep lists from scrolling.
   */
  take({ nativeEvent }: GestureResponderEvent) {
    // The browser's toolkit asks for a mouse too.
    if (Platform.OS === 'web')
      return isBlind && 'type' in nativeEvent && nativeEvent.type !== 'mousedown';
    taps.touch(nativeEvent.changedTouches[0] ?? nativeEvent, nativeEvent.timestamp);
    return false;
  },
  /** For what can't ask `meant`: takes a touch that may press nothing. */
  takeBlind: () => isBlind,
  /** Another screen, sheet or page of the system shows, or the app has scrolled by itself. */
  turn() {
    turnedAt = Date.now();
  },
  /**
   * A control's handler, which ignores presses that go on with quick taps meant for something else:
   * for another screen, for what was there before the control was free, or for one that has moved
   * away. Two thumbs may share a control as wide as the screen. A press by keyboard or screen reader
   * always counts.
   */
  meant: (press: () => void, control?: Control) => () => {
    if (isByFinger()) {
      if (isBlind || (control && heightSince <= control.current)) return;
      const isThere = Math.hypot(last.x - spot.x, last.y - spot.y) < jitter;
      if (pressed && pressed !== control && isThere) return;
      pressed = control;
      spot = last;
    }
    press();
  },
  /**
   * How long it takes until the customer has paused, or has had the time to see what shows since then.
   * Who taps on for longer doesn't look.
   */
  untilSeen(since = Date.now()) {
    const pauseAt = heardAt + pauseMs;
    const seenAt = since + pauseMs;
    return (seenAt < busySince + patienceMs ? Math.min(seenAt, pauseAt) : pauseAt) - Date.now();
  },
};

if (Platform.OS === 'web') {
  const hear = (event: TouchEvent) => {
    const [finger] = event.changedTouches;
    if (finger) taps.touch(finger, event.timeStamp);
  };
  const withoutFinger = () => {
    heardAt = 0;
  };
  // The browser's toolkit presses by the click, whoever got the touch.
  const keepBlind = (event: PointerEvent) => {
    // A keyboard's has no detail.
    if (event.detail === 0) return withoutFinger();
    if (event.pointerType === 'mouse') {
      hearTap(Date.now());
      last = { at: 0, x: event.pageX, y: event.pageY };
      // The browser itself counts the clicks of a mouse at one place.
      if (event.detail === 1) {
        placeSince = heightSince = heardAt;
        pressed = undefined;
      }
      isBlind = placeSince < turnedAt;
    }
    if (!isBlind || !isByFinger()) return;
    event.preventDefault();
    event.stopPropagation();
  };
  // By this event, which follows a touch too, a field would take the focus.
  const keepFocus = (event: MouseEvent) => {
    if (isBlind && last.at > 0 && isByFinger()) event.preventDefault();
  };
  // A key that is held down presses once.
  const keepRepeated = (event: KeyboardEvent) => {
    withoutFinger();
    const { nodeName } = event.target as Element;
    const isPress = event.key === 'Enter' || (event.key === ' ' && nodeName !== 'INPUT');
    if (!event.repeat || !isPress || nodeName === 'TEXTAREA') return;
    event.preventDefault();
    event.stopPropagation();
  };
  addEventListener('touchstart', hear, { capture: true, passive: true });
  addEventListener('mousedown', keepFocus, true);
  addEventListener('click', keepBlind, true);
  addEventListener('keydown', keepRepeated, true);
}
