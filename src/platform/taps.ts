/** Fingers that tap on and on leave less than this between two taps. */
const pauseMs = 400;

let startedAt = 0;
let lastAt = 0;

/** The customer's taps, to tell one that is meant from the rest of an impatient series. */
export const taps = {
  /** A finger has come down, wherever. */
  note() {
    const now = Date.now();
    if (now - lastAt > pauseMs) startedAt = now;
    lastAt = now;
  },
  /**
   * Whether this press belongs to a series that began before that moment. A press by mouse, keyboard or
   * screen reader never does.
   */
  isSeriesOlderThan: (moment: number) => startedAt < moment && Date.now() - lastAt < pauseMs,
};
