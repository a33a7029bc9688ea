/*
 * Draws the lantern, moon, star lattice and mosque skyline used for Ramadan scenes. Each function
 * turns its measures into SVG path data and hands it to the shared helpers, independently of the
 * others. The origin differs: the lantern hangs down from 0 0, the moon lies around it, the
 * lattice spreads right and down from it, and the skyline stands on a given line. Colours come in
 * as lists for the lantern and moon, and as paint options or a fill for the other two.
 */
import { metal } from '../lib/palette.mjs';
import { halo } from '../lib/scenery.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import { at, circle, linear, path, rect } from '../lib/svg.mjs';

/** Ramadan lantern that hangs from 0 0 on a chain; `size` is its height without the chain. */
export function lantern(size, { chain = 0, tone = metal.gold, glow = '#FFD976' } = {}) {
  // A hundredth of the height, so the numbers below read as percentages of the lantern.
  const u = size / 100;
  const pane = (x, w) =>
    path(`M${x * u} ${42 * u}h${w * u}l${w > 12 ? 0 : 0} ${36 * u}h${-w * u}Z`, {
      fill: linear(['#FFF6CF', glow, '#F2A33A'], 90),
    });
  // `chain` is in drawing units, not hundredths: at size 200 a chain of 50 starts at y -50 and
  // ends at 12, the middle of the ring. The halo precedes the body so that the glow stays behind
  // it. The two bars come after the cap and the body because they cover the seams at 38 and 82.
  return [
    chain ? rect(-0.7 * u, -chain, 1.4 * u, chain + 6 * u, { fill: tone[1] }) : '',
    circle(0, 6 * u, 5 * u, { fill: 'none', stroke: tone[1], strokeWidth: 2 * u }),
    at(0, 0, halo(0, 60 * u, 52 * u, glow, 0.45)),
    solid(
      `M0 ${9 * u}Q${5 * u} ${18 * u} ${14 * u} ${22 * u}Q${25 * u} ${28 * u} ${26 * u} ${38 * u}H${-26 * u}Q${-25 * u} ${28 * u} ${-14 * u} ${22 * u}Q${-5 * u} ${18 * u} 0 ${9 * u}Z`,
      linear(tone, 40),
      { depth: 3 * u },
    ),
    solid(`M${-28 * u} ${38 * u}H${28 * u}L${21 * u} ${82 * u}H${-21 * u}Z`, linear(tone, 40), {
      depth: 3 * u,
    }),
    path(`M${-24 * u} ${43 * u}H${-11 * u}L${-9.5 * u} ${77 * u}H${-18.5 * u}Z`, {
      fill: linear(['#FFF6CF', glow, '#F2A33A'], 90),
    }),
    path(`M${24 * u} ${43 * u}H${11 * u}L${9.5 * u} ${77 * u}H${18.5 * u}Z`, {
      fill: linear(['#FFF6CF', glow, '#F2A33A'], 90),
    }),
    pane(-8, 16),
    path(
      `M0 ${46 * u}l${3 * u} ${7 * u}l${7 * u} ${3 * u}l${-7 * u} ${3 * u}l${-3 * u} ${7 * u}l${-3 * u} ${-7 * u}l${-7 * u} ${-3 * u}l${7 * u} ${-3 * u}Z`,
      { fill: '#FFFFFFC0' },
    ),
    solid(box(-29 * u, 36 * u, 58 * u, 5 * u, 2.5 * u), linear(tone, 90), { depth: 1.6 * u }),
    solid(box(-24 * u, 80 * u, 48 * u, 6 * u, 3 * u), linear(tone, 90), { depth: 1.6 * u }),
    solid(`M${-15 * u} ${86 * u}H${15 * u}L${7 * u} ${94 * u}H${-7 * u}Z`, linear(tone, 90), {
      depth: 2 * u,
    }),
    solid(disc(3.4 * u, 0, 97 * u), linear(tone, 45), { depth: 1.4 * u }),
  ];
}

/** Young moon that opens to the right. */
export const crescent = (size, tone = ['#FFF3C4', '#FFD976', '#E3A93C']) => {
  // Both arcs run between the same two tips, 1.8 r apart. The inner radius of 0.86 r is less than
  // half that distance, so SVG enlarges it to 0.9 r.
  const r = size / 2;
  return solid(
    `M${r * 0.42} ${-r * 0.9}A${r} ${r} 0 1 0 ${r * 0.42} ${r * 0.9}A${r * 0.86} ${r * 0.86} 0 1 1 ${r * 0.42} ${-r * 0.9}Z`,
    linear(tone, 50),
    { depth: size * 0.05 },
  );
};

/** Lattice of eight-pointed stars. */
export function lattice(width, height, step, paint) {
  const r = step * 0.36;
  // Tips and dents alternate every 22.5 degrees, starting with a tip to the right. The tips
  // therefore fall on the multiples of 45 degrees, where the connecting lines begin.
  const star = (x, y) => {
    const points = Array.from({ length: 16 }, (_, i) => {
      const turn = (i * Math.PI) / 8;
      const radius = i % 2 ? r * 0.765 : r;
      return `${(x + Math.cos(turn) * radius).toFixed(1)} ${(y + Math.sin(turn) * radius).toFixed(1)}`;
    });
    return `M${points.join('L')}Z`;
  };
  let d = '';
  // Runs one step beyond the width and height, so the pattern overshoots both: width 100 with step
  // 40 puts stars at 0, 40, 80 and 120. `step` must be above 0, or the loops never end.
  for (let y = 0; y <= height + step; y += step) {
    for (let x = 0; x <= width + step; x += step) {
      d += `${star(x, y)}M${x + r} ${y}H${x + step - r}M${x} ${y + r}V${y + step - r}`;
      // Middle of the cell between four stars, and half the diagonal of the small diamond there.
      const [mx, my, q] = [x + step / 2, y + step / 2, step * 0.17];
      d += `M${mx} ${my - q}L${mx + q} ${my}L${mx} ${my + q}L${mx - q} ${my}Z`;
      // Offset of a star's diagonal tip along each axis. The four slanting lines go from such tips
      // to the middles of the diamond's sides, which lie q / 2 from its centre on both axes.
      const k = r * Math.SQRT1_2;
      d += `M${x + k} ${y + k}L${mx - q / 2} ${my - q / 2}M${x + step - k} ${y + k}L${mx + q / 2} ${my - q / 2}M${x + k} ${y + step - k}L${mx - q / 2} ${my + q / 2}M${x + step - k} ${y + step - k}L${mx + q / 2} ${my + q / 2}`;
    }
  }
  // `paint` is spread last, so its settings win over the two given here.
  return path(d, { fill: 'none', strokeLinejoin: 'round', ...paint });
}

/** Skyline of domes and minarets on the line `y`. */
export function skyline(width, y, height, fill) {
  const dome = (x, r) =>
    `M${x - r} ${y}V${y - r * 0.7}Q${x - r} ${y - r * 1.7} ${x} ${y - r * 2.1}Q${x + r} ${y - r * 1.7} ${x + r} ${y - r * 0.7}V${y}Z`;
  // `w` comes from the skyline's height, not the tower's own, so short and tall towers are equally
  // thick. The point rises to 1.08 h, which takes the main towers above `height`.
  const tower = (x, h) => {
    const w = height * 0.07;
    return `M${x - w} ${y}V${y - h * 0.8}H${x - w * 1.5}V${y - h * 0.86}H${x - w * 0.8}L${x} ${y - h * 1.08}L${x + w * 0.8} ${y - h * 0.86}H${x + w * 1.5}V${y - h * 0.8}H${x + w}V${y}Z`;
  };
  // All outlines run clockwise in one path, so overlaps stay filled and a translucent fill does
  // not darken where shapes cross.
  return path(
    [
      dome(width * 0.5, height * 0.36),
      dome(width * 0.34, height * 0.2),
      dome(width * 0.66, height * 0.2),
      tower(width * 0.22, height),
      tower(width * 0.78, height),
      dome(width * 0.1, height * 0.16),
      dome(width * 0.91, height * 0.17),
      tower(width * 0.02, height * 0.66),
      tower(width * 0.985, height * 0.7),
      `M0 ${y - height * 0.14}H${width}V${y}H0Z`,
    ].join(''),
    { fill },
  );
}
