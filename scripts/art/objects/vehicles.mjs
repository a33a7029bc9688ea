/*
 * Draws a pickup and a scooter, both facing right, from fixed coordinates on a grid of their own.
 * Each function shifts its grid so that a chosen point lands on 0 0 and then scales the whole to
 * the requested width, so line widths and depths grow along with the shapes. Both place wheels
 * from the same helper, and the order of the pieces decides whether bodywork or wheels are on top.
 */
import { metal } from '../lib/palette.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import { at, circle, line, linear, path, radial, rect } from '../lib/svg.mjs';

/**
 * Tyre, rim, spokes and hub around 0 0. One spoke is drawn pointing up and repeated at equal
 * turns, 72 degrees apart for five spokes. The spokes end at about 0.61 r, inside the rim's 0.66
 * r, so a larger spoke would run onto the tyre.
 */
const wheel = (r, spokes = 6) => [
  solid(disc(r), linear(['#4A4B57', '#1C1C24'], 60), { depth: r * 0.08 }),
  solid(disc(r * 0.66), linear(metal.silver, 50), { depth: r * 0.06 }),
  Array.from({ length: spokes }, (_, i) =>
    at(
      0,
      0,
      path(
        `M${-r * 0.12} ${-r * 0.2}L${-r * 0.2} ${-r * 0.56}Q0 ${-r * 0.66} ${r * 0.2} ${-r * 0.56}L${r * 0.12} ${-r * 0.2}Z`,
        { fill: '#3A3C4A' },
      ),
      {
        rotate: (i * 360) / spokes,
      },
    ),
  ),
  circle(0, 0, r * 0.15, { fill: '#E9EBF2' }),
];

/** Double-cab pickup that drives to the right. */
export function pickup(width, tone = metal.coral) {
  const glass = linear(['#D9F1FF', '#6FA4C9', '#2F4C6B'], 70);
  // The inner shift moves grid point 500 215 to 0 0 before the outer scale applies, so the numbers
  // inside stay in grid units. At width 250 the factor is 0.25 and the rear axle at 235 ends up at
  // x -66.25. The dark block comes first and shows through the wheel arches. Those arches have
  // radius 83 and are centred on x 235 and 765, the same as the wheels of radius 68, so an arch
  // and its wheel must be moved together.
  return at(
    0,
    0,
    at(-500, -215, [
      path('M150 318H850V230H150Z', { fill: '#17171E' }),
      solid(
        'M62 180Q62 166 76 166H410L434 78Q440 54 466 54H626Q650 54 664 70L744 160L868 176Q922 184 930 226L938 290Q938 318 914 320H848A83 83 0 0 0 682 320H318A83 83 0 0 0 152 320H76Q58 320 58 300Z',
        linear(tone, 70),
        { depth: 12 },
      ),
      path('M448 96Q452 80 468 80H540V160H430Z', { fill: glass }),
      path('M558 80H620Q634 80 643 90L706 160H558Z', { fill: glass }),
      path('M470 80L446 160H474L498 80ZM600 80L572 160H596L624 80Z', { fill: '#FFFFFF45' }),
      path('M418 170V306M549 168V312M716 170L722 240', {
        fill: 'none',
        stroke: '#1B103050',
        strokeWidth: 3,
      }),
      rect(440, 186, 46, 9, { r: 4.5, fill: '#FFFFFFA0' }),
      rect(572, 186, 46, 9, { r: 4.5, fill: '#FFFFFFA0' }),
      path('M76 214H410M420 214H720', { stroke: '#FFFFFF50', strokeWidth: 4, fill: 'none' }),
      solid(box(326, 312, 346, 16, 8), linear(metal.silver, 90), { depth: 4 }),
      solid(box(66, 152, 340, 18, 9), linear(metal.graphite, 90), { depth: 4 }),
      path('M868 186Q912 192 924 222L874 216Q862 200 868 186Z', {
        fill: linear(['#FFFFFF', '#FFF0B0'], 0),
      }),
      rect(58, 184, 14, 52, { r: 5, fill: '#FFFFFF' }),
      rect(58, 184, 14, 34, { r: 5, fill: '#C4262E' }),
      solid(box(872, 262, 72, 44, 12), linear(metal.graphite, 90), { depth: 5 }),
      solid('M700 128L726 122Q738 124 738 140V158Q722 162 706 156Z', linear(tone, 60), {
        depth: 5,
      }),
      at(235, 326, wheel(68)),
      at(765, 326, wheel(68)),
    ]),
    { scale: width / 1000 },
  );
}

/** Large scooter that drives to the right. */
export function scooter(width, tone = metal.azure) {
  // Works like pickup on a grid 580 wide whose point 290 185 becomes 0 0: at width 290 the factor
  // is 0.5 and the front axle at 478 300 lands on 94 57.5. Here the wheels come first, so the
  // fork, body, front mudguard and exhaust are painted over them. The fork ends at 480 300, almost
  // on the front axle, and the mudguard arches over the same wheel, so these three have to move
  // together. The dark circle near the end sits in the rounded left end of the exhaust and follows
  // its box.
  return at(
    0,
    0,
    at(-290, -185, [
      at(118, 300, wheel(54, 5)),
      at(478, 300, wheel(54, 5)),
      line(
        [
          [470, 170],
          [480, 300],
        ],
        { width: 15, stroke: linear(metal.graphite, 0) },
      ),
      solid(
        'M62 176Q50 156 76 150L172 138Q252 130 304 160Q334 178 348 214L360 244Q366 258 384 258H402L440 128Q446 92 470 96Q502 104 506 140L500 190Q498 216 482 234L446 290Q436 306 414 306H246Q212 306 198 282Q182 250 148 244L112 240Q78 232 62 176Z',
        linear(tone, 65),
        { depth: 12 },
      ),
      solid(
        'M208 262Q224 244 262 244H352Q372 262 396 262L384 290Q376 306 356 306H250Q220 300 208 262Z',
        linear(metal.graphite, 80),
        { depth: 6 },
      ),
      path('M84 186L196 172Q256 168 300 206', {
        fill: 'none',
        stroke: '#FFFFFF80',
        strokeWidth: 5,
        strokeLinecap: 'round',
      }),
      solid(
        'M72 150Q76 124 108 122L176 120Q202 96 232 112Q286 116 318 158Q296 168 258 156Q168 140 72 150Z',
        linear(['#5B5564', '#24202B'], 80),
        { depth: 8 },
      ),
      path('M446 106L414 34Q428 18 446 34L494 112Z', {
        fill: linear(['#DDF2FFE0', '#7FB4DCB0'], 60),
        stroke: '#FFFFFFA0',
        strokeWidth: 3,
      }),
      line(
        [
          [456, 112],
          [402, 92],
        ],
        { width: 13, stroke: '#24202B' },
      ),
      line(
        [
          [424, 96],
          [412, 62],
        ],
        { width: 5, stroke: '#24202B' },
      ),
      at(408, 54, solid(box(-20, -12, 40, 24, 11), linear(metal.graphite, 80), { depth: 4 })),
      path('M478 112Q512 120 510 158L486 150Q474 130 478 112Z', {
        fill: linear(['#FFFFFF', '#FFF0B0'], 60),
      }),
      rect(58, 160, 22, 26, { r: 8, fill: '#E03A3E' }),
      solid(
        'M418 268Q424 236 470 234Q524 236 540 280Q510 252 476 254Q440 254 418 268Z',
        linear(tone, 60),
        { depth: 5 },
      ),
      solid(box(66, 262, 156, 30, 15), linear(metal.silver, 80), { depth: 6 }),
      circle(82, 277, 9, { fill: radial(['#0B0B10', '#5B5E70']) }),
    ]),
    { scale: width / 580 },
  );
}
