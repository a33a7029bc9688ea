import { modelled, path } from './svg.mjs';

/** Outline of a rectangle with round corners; `r` is one radius or one for each corner, clockwise. */
export function box(x, y, width, height, r = 0) {
  const [a, b, c, d] = Array.isArray(r) ? r : [r, r, r, r];
  const arc = (radius, dx, dy) => (radius ? `a${radius} ${radius} 0 0 1 ${dx} ${dy}` : '');
  return `M${x + a} ${y}h${width - a - b}${arc(b, b, b)}v${height - b - c}${arc(c, -c, c)}h${c + d - width}${arc(d, -d, -d)}v${a + d - height}${arc(a, a, -a)}Z`;
}

export const disc = (r, x = 0, y = 0) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`;

/** Fills an outline and models it with light from the top left, as the emoji are. */
export const solid = (d, fill, relief) => path(d, { fill, filter: modelled(relief) });
