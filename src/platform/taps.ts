import type { GestureResponderEvent } from 'react-native';

/** Fingers that tap on and on leave less than this between two taps. */
const pauseMs = 400;
/** What appears under a finger is not read sooner. */
const readingMs = 1000;
/** A finger on one button does not wander further, in points. */
const reach = 40;

interface Tap {
  at: number;
  x: number;
  y: number;
}

const none: Tap = { at: 0, x: 0, y: 0 };
let startedAt = 0;
let last = none;
/** The one before, if it met the same place. */
let before = none;

const isSamePlace = (a: Tap, b: Tap) => Math.hypot(a.x - b.x, a.y - b.y) < reach;

/** The customer's taps, to tell one that is meant from the rest of an impatient series. */
export const taps = {
  /** A finger has come down, wherever. */
  note({ nativeEvent }: GestureResponderEvent) {
    const { pageX: x = 0, pageY: y = 0 } = nativeEvent.changedTouches[0] ?? {};
    const tap = { at: Date.now(), x, y };
    if (tap.at - last.at > pauseMs) startedAt = tap.at;
    before = isSamePlace(tap, last) ? last : none;
    last = tap;
  },
  /**
   * Whether this press was meant for what stood here before that moment. A press by mouse, keyboard
   * or screen reader never was.
   */
  isOlderThan(moment: number) {
    const now = Date.now();
    if (now - last.at >= pauseMs) return false;
    const isUnread = before.at > 0 && before.at < moment && now - moment < readingMs;
    return startedAt < moment || isUnread;
  },
};
