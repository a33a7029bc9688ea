/** Leaves the first screen's pictures and the first press their precedence. */
const restMs = 500;

let draw: () => void;
const drawn = new Promise<void>((resolve) => {
  draw = resolve;
});

export const firstScreen = {
  /** Whether the customer has seen a screen yet. */
  isDrawn: false,
  /** Runs what the first screen does not need once that stands. */
  after(run: () => void) {
    drawn.then(() => setTimeout(run, restMs));
  },
  stands() {
    firstScreen.isDrawn = true;
    draw();
  },
};
