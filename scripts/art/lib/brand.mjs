import { box, solid } from './solid.mjs';
import { at, linear, path, text } from './svg.mjs';

const arm = (d, colour) =>
  path(d, { fill: colour, stroke: colour, strokeWidth: 2, strokeLinejoin: 'round' });
const short = 'M-13.5-7h8L0 3.5V14z';
const long = 'M13.5-14H6L0 3.5V14z';

export const gold = '#DBB454';

/** The folded V of the mark, drawn for a tile of 48 around its middle. */
export const letter = [arm(short, '#F1E1BB'), arm(long, '#FFFFFF')];

/** The company's mark as on the logo: a folded V, its right arm rising, on a gold tile. */
export const mark = (size, { flat = false } = {}) =>
  at(
    0,
    0,
    [
      flat
        ? path(box(-24, -24, 48, 48, 14), { fill: gold })
        : [
            solid(box(-24, -24, 48, 48, 14), linear(['#F2D27C', '#D6A741', '#AD7D2C'], 50), {
              depth: 3,
            }),
            at(0.8, 1.2, [arm(short, '#8A653460'), arm(long, '#8A653460')]),
          ],
      letter,
    ],
    { scale: size / 48 },
  );

/** Mark and name in one line, from its left edge. */
export const logo = (height, ink) => [
  at(height / 2, 0, mark(height, { flat: true })),
  at(height * 1.32, 0, text('Velmora', height * 1.02, { anchor: 'start', fill: ink })),
];
