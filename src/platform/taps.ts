import type { GestureResponderEvent } from 'react-native';

/** Who taps on and on at one place leaves less than this between two taps. */
const pauseMs = 1000;
/** Fingers on one button, which may be as wide as the screen, lie no further apart in height. */
const reach = 40;
/** A press ends soon after its finger came down. */
const pressMs = 400;

let startedAt = 0;
let last = { at: 0, y: 0 };

/** The customer's taps, to tell one that is meant from the rest of an impatient series. */
export const taps = {
  /** A finger has come down, wherever. */
  note({ nativeEvent }: GestureResponderEvent) {
    const { pageY: y = 0 } = nativeEvent.changedTouches[0] ?? {};
    const at = Date.now();
    if (Math.abs(y - last.y) >= reach || at - last.at >= pauseMs) startedAt = at;
    last = { at, y };
  },
  /**
   * Whether this press goes on with a series at its place that began before that moment. A press by
   * keyboard or screen reader never does.
   */
  goesOn({ nativeEvent }: GestureResponderEvent, moment: number) {
    // A browser itself counts the clicks of a mouse at one place: this is the second or a later one.
    const isRepeatedClick = Number((nativeEvent as { detail?: number }).detail) > 1;
    return isRepeatedClick || (startedAt < moment && Date.now() - last.at < pressMs);
  },
};
