/** Leaves the first screen's pictures and the first press their precedence. */
const restMs = 500;

let resolve: () => void;
const drawn = new Promise<void>((done) => {
  resolve = done;
});

/** Runs what the first screen does not need once the customer sees that. */
export function afterFirstScreen(run: () => void) {
  drawn.then(() => setTimeout(run, restMs));
}

export const firstScreenDrawn = () => resolve();
