// Shapes that the drawings are made of. All stand on a grid 24 units wide with its centre at 12, 12.
import nodes from 'lucide-static/icon-nodes.json' with { type: 'json' };

const lineWidth = 1.75;

/** Clockwise, so that a `cut` in it leaves a hole. */
export const disc = (r, x = 12, y = 12) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

export const box = (x, y, width, height, r) => {
  const [w, h] = [width - 2 * r, height - 2 * r];
  const corner = (dx, dy) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${x + r} ${y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
};

// A path that starts with a relative move would hang on the path before it.
const startsAnywhere = (d) =>
  d.replace(/^m(-?[\d.]+)[ ,]?(-?[\d.]+) ?(?=([-\d.])?)/, (_, x, y, more) =>
    more ? `M${x} ${y}l` : `M${x} ${y}`,
  );

const toPath = {
  path: ({ d }) => startsAnywhere(d),
  circle: ({ cx, cy, r }) => disc(+r, +cx, +cy),
  rect: ({ x, y, width, height, rx = 0 }) => box(+x, +y, +width, +height, +rx),
  line: ({ x1, y1, x2, y2 }) => `M${x1} ${y1}L${x2} ${y2}`,
};

/** Path of a Lucide icon, or of those of its parts that are named by number. */
export function lucide(name, ...parts) {
  const all = nodes[name];
  if (!all) throw new Error(`Lucide has no icon "${name}"`);
  const chosen = parts.length ? parts.map((part) => all[part]) : all;
  return chosen.map(([kind, attributes]) => toPath[kind](attributes)).join('');
}

const pathOf = (source) => (/^m-?[\d.]/i.test(source) ? source : lucide(source));

/** Lines take the caller's colour unless `fixed`; without one they show their own. */
export const line = (source, { color = '', width = lineWidth, fixed = false } = {}) => ({
  d: pathOf(source),
  line: { color, fixed },
  width,
});

/**
 * Filled shapes; `soft` rounds their corners with an outline of that width in the same colour,
 * `faint` draws them thinly, so that lines in the same colour stand out.
 */
export const solid = (source, { color = '', fixed = false, soft = 0, faint = false } = {}) => ({
  d: pathOf(source),
  solid: { color, fixed, faint },
  width: soft,
});

export const white = { color: '#FFFFFF', fixed: true };

/**
 * Outline of a line through the points with round ends, wound against the clock: appended to a
 * clockwise shape it leaves a hole, through which any background shows.
 */
export function cut(points, width = 2.25) {
  const r = width / 2;
  const side = (way) => {
    const out = [];
    for (let i = 0; i + 1 < way.length; i++) {
      const [[ax, ay], [bx, by]] = [way[i], way[i + 1]];
      const length = Math.hypot(bx - ax, by - ay) || 1;
      const [nx, ny] = [(-(by - ay) / length) * r, ((bx - ax) / length) * r];
      out.push({ from: [ax + nx, ay + ny], to: [bx + nx, by + ny], along: [bx - ax, by - ay] });
    }
    return out;
  };
  const at = ([x, y]) => `${round(x)} ${round(y)}`;
  const arc = (to) => `A${r} ${r} 0 0 0 ${at(to)}`;
  const walk = (edges) =>
    edges
      .map((edge, i) => {
        const before = edges[i - 1];
        if (!before) return `L${at(edge.to)}`;
        const turn = before.along[0] * edge.along[1] - before.along[1] * edge.along[0];
        return `${turn < 0 ? arc(edge.from) : ''}L${at(edge.to)}`;
      })
      .join('');
  const meet = (edges) => {
    for (let i = 1; i < edges.length; i++) {
      const [a, b] = [edges[i - 1], edges[i]];
      const cross = a.along[0] * b.along[1] - a.along[1] * b.along[0];
      if (cross <= 0) continue;
      const t =
        ((b.from[0] - a.from[0]) * b.along[1] - (b.from[1] - a.from[1]) * b.along[0]) / cross;
      a.to = [a.from[0] + a.along[0] * t, a.from[1] + a.along[1] * t];
      b.from = a.to;
    }
    return edges;
  };
  const there = meet(side(points));
  const back = meet(side([...points].reverse()));
  return `M${at(there[0].from)}${walk(there)}${arc(back[0].from)}${walk(back)}${arc(there[0].from)}z`;
}

/** A point: a cut of no length. */
export const dot = (x, y, width = 2.5) =>
  cut(
    [
      [x, y],
      [x + 0.01, y],
    ],
    width,
  );

/** A diagonal cross to cut out, its arms `arm` long from the centre. */
export function cutCross(arm, width = 2.25) {
  const r = width / 2;
  const at = (angle, length, aside = 0) => {
    const a = (angle * Math.PI) / 180;
    const x = 12 + length * Math.cos(a) - aside * Math.sin(a);
    return `${round(x)} ${round(12 + length * Math.sin(a) + aside * Math.cos(a))}`;
  };
  const arms = [45, -45, -135, -225].map(
    (a) => `${at(a, arm, r)}A${r} ${r} 0 0 0 ${at(a, arm, -r)}L${at(a - 45, r * Math.SQRT2)}`,
  );
  return `M${arms.join('L')}z`;
}

/** Part of a ring, clockwise between two angles in degrees; 0 points right. */
export function ring(from, to, outer, inner) {
  const at = (angle, r) => {
    const a = (angle * Math.PI) / 180;
    return `${round(12 + r * Math.cos(a))} ${round(12 + r * Math.sin(a))}`;
  };
  const large = to - from > 180 ? 1 : 0;
  return `M${at(from, outer)}A${outer} ${outer} 0 ${large} 1 ${at(to, outer)}L${at(to, inner)}A${inner} ${inner} 0 ${large} 0 ${at(from, inner)}z`;
}

const round = (value) => Math.round(value * 100) / 100;
