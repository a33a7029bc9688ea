import { type GestureResponderEvent, Platform } from 'react-native';

/** Taps at one place that follow each other faster than this are one series. */
const pauseMs = 450;
/** Of Back and X, each tap after this counts. */
const againMs = 250;
/** The fingertip comes down again within this; who means another control aims further away. */
const reach = 24;

interface Series {
  /** What its first press was on. */
  control?: object | string;
  /** The control has led to another screen, or out of the app. */
  isOver?: boolean;
}

interface Tap {
  x: number;
  y: number;
  /** By the finger's own time: a busy app hears late. */
  at: number;
  /** Since the last one at this place. */
  gap: number;
  series: Series;
}

/** A finger that comes down, or the press that it made. */
interface Touch {
  pageX: number;
  pageY: number;
  timeStamp?: number;
}

export interface Press {
  /** The browser's toolkit gives none with some presses by keyboard. */
  nativeEvent?: object;
  preventDefault?: () => void;
}

/** Newest first. Empty while the customer uses a keyboard or screen reader. */
let latest: Tap[] = [];
let heardAt = 0;
/** The series of the last press. */
let pressed: Series = {};

/** A browser may tell of the next fingers before it presses what this one was on. */
const findTap = ({ pageX, pageY, timeStamp = Infinity }: Touch) =>
  latest.find(({ x, y, at }) => at <= timeStamp && Math.hypot(pageX - x, pageY - y) < reach);

/**
 * Tells a tap that is meant from an impatient one. Quick taps at one place press only the control that
 * they began with, and no longer than until it has led elsewhere. Every other tap counts.
 */
export const taps = {
  /** A finger has come down, wherever. */
  touch(finger: Touch, at: number, isFirst = false) {
    heardAt = performance.now();
    const before = isFirst ? undefined : findTap(finger);
    const gap = before ? at - before.at : Infinity;
    const series = before && gap < pauseMs ? before.series : {};
    latest = [{ x: finger.pageX, y: finger.pageY, at, gap, series }, ...latest.slice(0, 9)];
  },
  /** Answers the phone's question who takes a touch, which comes here before any control is asked. */
  hear({ nativeEvent }: GestureResponderEvent) {
    if (Platform.OS !== 'web') taps.touch(nativeEvent, nativeEvent.timestamp);
    return false;
  },
  /** The last press has led to another screen, or out of the app. */
  turn() {
    pressed.isOver = true;
  },
  /**
   * A control's handler, which is called for presses that are meant. Back and X are given by name, as
   * they are the same control on every screen: they lead elsewhere tap by tap, double taps excepted.
   */
  meant: (press: () => void, control: object | string) => (event?: Press) => {
    const tap = event?.nativeEvent && findTap(event.nativeEvent as Touch);
    if (tap) {
      const { series, gap } = tap;
      series.control ??= control;
      const isOver = typeof control === 'string' ? gap < againMs : series.isOver;
      // For the browser too, nothing was clicked.
      if (series.control !== control || isOver) return event?.preventDefault?.();
      pressed = series;
    } else {
      latest = [];
    }
    press();
  },
  /** How long ago the last one was. No time counts for who uses a keyboard or screen reader. */
  quietMs: () => (latest.length > 0 ? performance.now() - heardAt : Infinity),
};

if (Platform.OS === 'web') {
  const forget = () => {
    latest = [];
  };
  const hear = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse') taps.touch(event, event.timeStamp);
  };
  const hearClick = (event: PointerEvent) => {
    // The app itself clicks to open a file picker.
    if (!event.isTrusted) return;
    // A keyboard's has no detail, and the browser itself counts the clicks of a mouse at one place.
    if (event.detail === 0) forget();
    else if (event.pointerType === 'mouse') taps.touch(event, event.timeStamp, event.detail === 1);
  };
  // A key that is held down presses once.
  const keepRepeated = (event: KeyboardEvent) => {
    forget();
    const { nodeName } = event.target as Element;
    const isPress = event.key === 'Enter' || (event.key === ' ' && nodeName !== 'INPUT');
    if (!event.repeat || !isPress || nodeName === 'TEXTAREA') return;
    event.preventDefault();
    event.stopPropagation();
  };
  addEventListener('pointerdown', hear, true);
  addEventListener('click', hearClick, true);
  addEventListener('keydown', keepRepeated, true);
}
