import type { GestureResponderEvent } from 'react-native';

/** Who taps on and on at one place leaves less than this between two taps. */
const pauseMs = 1000;
/** A finger on one button does not wander further, in points. */
const reach = 40;
/** A press ends soon after its finger came down. */
const pressMs = 400;

let startedAt = 0;
let last = { at: 0, x: 0, y: 0 };

/** The customer's taps, to tell one that is meant from the rest of an impatient series. */
export const taps = {
  /** A finger has come down, wherever. */
  note({ nativeEvent }: GestureResponderEvent) {
    const { pageX: x = 0, pageY: y = 0 } = nativeEvent.changedTouches[0] ?? {};
    const at = Date.now();
    const isSamePlace = Math.hypot(x - last.x, y - last.y) < reach;
    if (!isSamePlace || at - last.at >= pauseMs) startedAt = at;
    last = { at, x, y };
  },
  /**
   * Whether this press belongs to a series at its place that began before that moment. A press by
   * mouse, keyboard or screen reader never does.
   */
  isSeriesOlderThan: (moment: number) => startedAt < moment && Date.now() - last.at < pressMs,
};
