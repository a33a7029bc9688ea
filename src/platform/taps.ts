import { type GestureResponderEvent, Platform } from 'react-native';

/** Who taps on and on at one place leaves less than this between two taps. */
const pauseMs = 1000;
/** Who has seen what is new on the screen, and aims at it, leaves at least this. */
const aimMs = 450;
/** Fingers on one button, which may be as wide as the screen, lie no further apart in height. */
const reach = 40;
/** A press ends soon after its finger came down. */
const pressMs = 400;

let startedAt = 0;
let burstAt = 0;
let turnedAt = 0;
let isBlind = false;
let last = { at: 0, x: 0, y: 0 };

/** The customer's taps, to tell one that is meant from the rest of an impatient series. */
export const taps = {
  /**
   * A finger has come down, wherever. True when it goes on with quick taps at this place that were
   * meant for another screen or sheet than the one that shows now: it may press nothing.
   */
  note({ nativeEvent }: GestureResponderEvent) {
    const { pageX: x = 0, pageY: y = 0 } = nativeEvent.changedTouches[0] ?? {};
    // The browser's toolkit tells of a mouse too.
    if ((nativeEvent as { type?: string }).type === 'mousedown') return false;
    const at = Date.now();
    const isElsewhere = Math.abs(y - last.y) >= reach;
    if (isElsewhere || at - last.at >= pauseMs) startedAt = at;
    if (isElsewhere || Math.abs(x - last.x) >= reach || at - last.at >= aimMs) burstAt = at;
    last = { at, x, y };
    isBlind = burstAt < turnedAt;
    return isBlind;
  },
  /** Another screen or sheet shows. */
  turn() {
    turnedAt = Date.now();
  },
  /**
   * Whether this press goes on with a series at its place that began before that moment, or before
   * another screen or sheet showed. Taps are slower to be a new series for what is weighty. A press by
   * keyboard or screen reader never does.
   */
  goesOn(moment: number, isWeighty = false) {
    const began = isWeighty ? startedAt : burstAt;
    return began < Math.max(moment, turnedAt) && Date.now() - last.at < pressMs;
  },
};

// The browser's toolkit presses by the click, whoever got the touch.
if (Platform.OS === 'web') {
  const keepFromAll = (event: PointerEvent) => {
    // A keyboard's has no detail.
    if (event.detail === 0) return;
    if (event.pointerType === 'mouse') {
      last.at = Date.now();
      // The browser itself counts the clicks of a mouse at one place.
      if (event.detail === 1) startedAt = burstAt = last.at;
      isBlind = burstAt < turnedAt;
    }
    if (!isBlind) return;
    event.preventDefault();
    event.stopPropagation();
  };
  addEventListener('click', keepFromAll, true);
}
