import { at, circle, ellipse, linear, path, radial, rect } from './svg.mjs';

/** Repeatable random numbers from 0 to 1, so that a picture is the same at every render. */
export function random(seed) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
}

export const backdrop = (width, height, colours, angle = 90) =>
  rect(0, 0, width, height, { fill: linear(colours, angle) });

/** Soft shadow that a thing throws on the ground. */
export const ground = (x, y, width, opacity = 0.22) =>
  ellipse(x, y, width / 2, width * 0.07, {
    fill: radial(['#1B1030', '#1B103000']),
    opacity,
  });

export const halo = (x, y, r, colour, opacity = 1) =>
  circle(x, y, r, { fill: radial([colour, `${colour}00`]), opacity });

/** Round soft stage behind the things of a picture that stands on a screen's own background. */
export const stage = (x, y, r, [top, bottom] = ['#FBF3DF', '#F3E3BC']) =>
  circle(x, y, r, { fill: linear([top, bottom], 90) });

/** Stage with an uneven outline; `turn` gives it another stand. */
export const blob = (x, y, r, colours = ['#FBF3DF', '#F3E3BC'], turn = 0) =>
  at(
    x,
    y,
    path(
      'M92 -38C112 4 96 62 52 86C8 110 -50 98 -82 62C-114 26 -108 -30 -78 -66C-48 -102 -4 -104 34 -92C60 -84 80 -64 92 -38Z',
      { fill: linear(colours, 90 - turn) },
    ),
    { scale: r / 100, rotate: turn },
  );

export const spark = (x, y, r, fill = '#FFD976') =>
  path(
    `M${x} ${y - r}Q${x + r * 0.14} ${y - r * 0.14} ${x + r} ${y}Q${x + r * 0.14} ${y + r * 0.14} ${x} ${y + r}Q${x - r * 0.14} ${y + r * 0.14} ${x - r} ${y}Q${x - r * 0.14} ${y - r * 0.14} ${x} ${y - r}Z`,
    { fill },
  );

const paper = ['#F15A54', '#FFC35C', '#4ECEA4', '#2B8EFF', '#8E73F0'];

/** Paper snippets over a field; `keep` says where none may fall. */
export function confetti(
  width,
  height,
  { seed = 1, count = 30, size = 14, colours = paper, keep } = {},
) {
  const next = random(seed);
  let art = '';
  for (let i = 0; i < count; i++) {
    const x = size + next() * (width - size * 2);
    const y = size + next() * (height - size * 2);
    const [kind, turn] = [next(), next() * 180];
    const fill = colours[Math.floor(next() * colours.length)];
    const s = size * (0.6 + next() * 0.7);
    if (keep?.(x, y)) continue;
    art +=
      kind < 0.4
        ? circle(x, y, s * 0.4, { fill })
        : at(
            x,
            y,
            kind < 0.75
              ? rect(-s / 2, -s / 4, s, s / 2, { fill, r: s * 0.1 })
              : path(`M${-s} 0q${s / 2} ${-s * 0.8} ${s} 0t${s} 0`, {
                  fill: 'none',
                  stroke: fill,
                  strokeWidth: s * 0.3,
                  strokeLinecap: 'round',
                }),
            { rotate: Math.round(turn) },
          );
  }
  return art;
}

/** Light that fans out from a point. Over a clear ground it takes `fade: false`, which keeps the file small. */
export function rays(x, y, r, { count = 14, colour = '#FFFFFF', opacity = 0.6, fade = true } = {}) {
  const half = Math.PI / count / 2;
  const point = (turn) =>
    `${(x + Math.cos(turn) * r).toFixed(1)} ${(y + Math.sin(turn) * r).toFixed(1)}`;
  const d = Array.from({ length: count }, (_, i) => {
    const turn = (i * 2 * Math.PI) / count;
    return `M${x} ${y}L${point(turn - half)}L${point(turn + half)}Z`;
  }).join('');
  return path(d, { fill: fade ? radial([colour, `${colour}00`]) : colour, opacity });
}

/** Out-of-focus lights. */
export function lights(
  width,
  height,
  { seed = 1, count = 20, size = 30, colours = ['#FFE9A8'], opacity = 0.35 } = {},
) {
  const next = random(seed);
  return Array.from({ length: count }, () => {
    const [x, y, r] = [next() * width, next() * height, size * (0.3 + next())];
    const colour = colours[Math.floor(next() * colours.length)];
    return circle(x, y, r, { fill: radial([colour, `${colour}90 0.7`, `${colour}00`]), opacity });
  });
}

export function snow(width, height, { seed = 1, count = 60, size = 5, colour = '#FFFFFF' } = {}) {
  const next = random(seed);
  return Array.from({ length: count }, () =>
    circle(next() * width, next() * height, size * (0.3 + next()), {
      fill: colour,
      opacity: 0.4 + next() * 0.6,
    }),
  );
}
