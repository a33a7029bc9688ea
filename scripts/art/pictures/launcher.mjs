import { gold, letter, mark } from '../lib/brand.mjs';
import { picture } from '../lib/picture.mjs';
import { at, rect } from '../lib/svg.mjs';

const side = 1024;
const centre = side / 2;

const drawn = (draw) => ({ ...picture(side, side, draw), format: 'png' });

/** What a phone shows of the app before it runs; `app.json` names them. */
export const launcher = {
  // Each system cuts the corners in its own way.
  icon: drawn(() => [
    rect(0, 0, side, side, { fill: gold }),
    at(centre, centre, letter, { scale: side / 48 }),
  ]),
  // Of this one Android shows the middle two thirds, on the background that `app.json` names.
  foreground: drawn(() => at(centre, centre, letter, { scale: (side * 2) / 3 / 48 })),
  splash: drawn(() => at(centre, centre, mark(side, { flat: true }))),
};
