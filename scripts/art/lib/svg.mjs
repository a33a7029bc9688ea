import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { textOutline } from './type.mjs';

const require = createRequire(import.meta.url);
const emojis = JSON.parse(
  readFileSync(require.resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
).icons;

const n = (value) => Number(value.toFixed(2));

/** Art is SVG text, or a list of art whose later parts lie over the earlier ones. */
const flat = (art) => [art].flat(Infinity).join('');

// Gradients, clips and filters are defined once and travel with the pictures that use them.
const definitions = new Map();

function define(build) {
  const key = build('');
  if (!definitions.has(key)) {
    const id = `d${definitions.size}`;
    definitions.set(key, { id, text: build(id) });
  }
  return `url(#${definitions.get(key).id})`;
}

function usedDefinitions(content) {
  const byId = new Map([...definitions.values()].map((d) => [d.id, d.text]));
  const found = new Map();
  const visit = (text) => {
    for (const [, id] of text.matchAll(/url\(#(d\d+)\)/g)) {
      if (found.has(id)) continue;
      found.set(id, byId.get(id));
      visit(byId.get(id));
    }
  };
  visit(content);
  return [...found.values()].join('');
}

export function document(width, height, art) {
  const content = flat(art);
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${usedDefinitions(content)}</defs>${content}</svg>`;
}

/** A colour stop is "#RRGGBB" or "#RRGGBBAA", with its place after a blank where stops are uneven. */
function gradientStops(stops) {
  return stops
    .map((stop, i) => {
      const [colour, place = i / (stops.length - 1)] = stop.split(' ');
      const alpha = colour.length === 9 ? parseInt(colour.slice(7), 16) / 255 : 1;
      return `<stop offset="${place}" stop-color="${colour.slice(0, 7)}" stop-opacity="${n(alpha)}"/>`;
    })
    .join('');
}

/** Linear gradient over the shape it fills; 0 degrees runs to the right, 90 downwards. */
export function linear(stops, angle = 90) {
  const turn = (angle * Math.PI) / 180;
  const [x, y] = [Math.cos(turn) / 2, Math.sin(turn) / 2];
  return define(
    (id) =>
      `<linearGradient id="${id}" x1="${n(0.5 - x)}" y1="${n(0.5 - y)}" x2="${n(0.5 + x)}" y2="${n(0.5 + y)}">${gradientStops(stops)}</linearGradient>`,
  );
}

export function radial(stops, { x = 0.5, y = 0.5, r = 0.5 } = {}) {
  return define(
    (id) =>
      `<radialGradient id="${id}" cx="${x}" cy="${y}" r="${r}">${gradientStops(stops)}</radialGradient>`,
  );
}

export function blur(amount) {
  return define(
    (id) =>
      `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${amount}"/></filter>`,
  );
}

/** Light on the top left edge of a shape and shade on the bottom right one, `depth` wide. */
export function modelled({
  depth = 6,
  light = '#FFFFFF',
  shade = '#1B1030',
  lit = 0.6,
  dark = 0.35,
} = {}) {
  const edge = (colour, opacity, shift, name) =>
    `<feOffset in="soft" dx="${n(shift)}" dy="${n(shift)}"/><feComposite in="SourceAlpha" operator="out" result="edge"/><feFlood flood-color="${colour}" flood-opacity="${opacity}"/><feComposite in2="edge" operator="in" result="${name}"/>`;
  return define(
    (id) =>
      `<filter id="${id}" x="-2%" y="-2%" width="104%" height="104%" color-interpolation-filters="sRGB"><feGaussianBlur in="SourceAlpha" stdDeviation="${n(depth / 2)}" result="soft"/>${edge(shade, dark, -depth * 0.6, 'shade')}${edge(light, lit, depth * 0.5, 'light')}<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge></filter>`,
  );
}

/** Shows `art` only inside `shape`. */
export function clip(shape, art) {
  const area = define((id) => `<clipPath id="${id}">${shape}</clipPath>`);
  return `<g clip-path="${area}">${flat(art)}</g>`;
}

function attributes(values = {}) {
  return Object.entries(values)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => {
      const key = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
      return ` ${key}="${typeof value === 'number' ? n(value) : value}"`;
    })
    .join('');
}

export const path = (d, paint) => `<path d="${d}"${attributes(paint)}/>`;
export const circle = (x, y, r, paint) => `<circle${attributes({ cx: x, cy: y, r, ...paint })}/>`;
export const ellipse = (x, y, rx, ry, paint) =>
  `<ellipse${attributes({ cx: x, cy: y, rx, ry, ...paint })}/>`;

/** Rectangle by its top left corner; `r` rounds it. */
export const rect = (x, y, width, height, { r, ...paint } = {}) =>
  `<rect${attributes({ x, y, width, height, rx: r, ...paint })}/>`;

export const line = (points, { width = 4, ...paint }) =>
  path(`M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}`, {
    fill: 'none',
    strokeWidth: width,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    ...paint,
  });

/** Places art that is drawn around the point 0 0. */
export function at(x, y, art, { scale = 1, rotate = 0, flip = false, opacity, filter } = {}) {
  const factor = Number(scale.toFixed(4));
  const size = flip ? `${-factor} ${factor}` : factor;
  const turn = rotate ? ` rotate(${rotate})` : '';
  const resize = scale !== 1 || flip ? ` scale(${size})` : '';
  return `<g transform="translate(${n(x)} ${n(y)})${turn}${resize}"${attributes({ opacity, filter })}>${flat(art)}</g>`;
}

/** Numerals, "$" and chart labels, centred on 0 0 unless `anchor` is "start" or "end". */
export function text(value, size, { weight = 700, anchor = 'middle', ...paint } = {}) {
  const { d, width } = textOutline(String(value), size, weight);
  const shift = { start: 0, middle: -width / 2, end: -width }[anchor];
  return at(shift, 0, path(d, { fill: '#262119', ...paint }));
}

export const textWidth = (value, size, weight = 700) =>
  textOutline(String(value), size, weight).width;

/** Turns a colour, given and answered as three values from 0 to 1. */
function shiftColour([r, g, b], { hue = 0, saturation = 1, light = 1 }) {
  const max = Math.max(r, g, b);
  const span = max - Math.min(r, g, b);
  const middle = max - span / 2;
  const sector =
    span === 0
      ? 0
      : max === r
        ? (g - b) / span
        : max === g
          ? (b - r) / span + 2
          : (r - g) / span + 4;
  const strength = span === 0 ? 0 : span / (1 - Math.abs(2 * middle - 1));
  const l = Math.min(1, middle * light);
  const chroma = Math.min(1, strength * saturation) * Math.min(l, 1 - l);
  return [0, 8, 4].map((offset) => {
    const k = (offset + (sector * 60 + hue + 720) / 30) % 12;
    return l - chroma * Math.max(-1, Math.min(k - 3, 9 - k, 1));
  });
}

function retoned(body, tone) {
  const hex = (text) => {
    const full = text.length === 4 ? text.replace(/[^#]/g, '$&$&') : text;
    const parts = [1, 3, 5].map((i) => parseInt(full.slice(i, i + 2), 16) / 255);
    const bytes = shiftColour(parts, tone).map((v) => Math.round(v * 255));
    return `#${bytes.map((v) => v.toString(16).padStart(2, '0')).join('')}`;
  };
  const mark = `t${[tone.hue, tone.saturation, tone.light].join('_').replace(/\W/g, '-')}`;
  return body
    .replace(/"(#[0-9a-fA-F]{3}|#[0-9a-fA-F]{6})"/g, (_, colour) => `"${hex(colour)}"`)
    .replace(/values="0 0 0 0 (\S+) 0 0 0 0 (\S+) 0 0 0 0 (\S+) 0 0 0 (?!127)/g, (_, ...parts) => {
      const [r, g, b] = shiftColour(parts.slice(0, 3).map(Number), tone).map(n);
      return `values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} 0 0 0 `;
    })
    .replace(/id="([^"]+)"/g, `id="$1${mark}"`)
    .replace(/url\(#([^)]+)\)/g, `url(#$1${mark})`)
    .replace(/href="#([^"]+)"/g, `href="#$1${mark}"`);
}

/**
 * A Fluent emoji by its name, centred on 0 0 and `size` across. `hue` (degrees), `saturation` and
 * `light` (factors) give it other colours.
 */
export function emoji(name, size, tone) {
  const icon = emojis[name];
  if (!icon) throw new Error(`There is no emoji "${name}"`);
  const body = tone ? retoned(icon.body, tone) : icon.body;
  const [width, height] = [icon.width ?? 32, icon.height ?? 32];
  return at(0, 0, `<g transform="translate(${-width / 2} ${-height / 2})">${body}</g>`, {
    scale: size / 32,
  });
}

/** A Lucide line icon by its name, centred on 0 0; `width` is its line in its own 24 points. */
export function glyph(name, size, { width = 2, stroke = '#FFFFFF', ...paint } = {}) {
  const file = readFileSync(require.resolve(`lucide-static/icons/${name}.svg`), 'utf8');
  const body = file.slice(file.indexOf('>', file.indexOf('<svg')) + 1, file.indexOf('</svg>'));
  return at(
    0,
    0,
    `<g transform="translate(-12 -12)"${attributes({ fill: 'none', stroke, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round', ...paint })}>${body}</g>`,
    { scale: size / 24 },
  );
}

/** Round flag of a country (two small letters), centred on 0 0. */
export function flag(country, size) {
  const file = readFileSync(require.resolve(`circle-flags/flags/${country}.svg`), 'utf8');
  const art = file.slice(file.indexOf('</mask>') + 7, file.lastIndexOf('</svg>'));
  const body = art.replace(/ mask="[^"]*"/g, '');
  const disc = clip('<circle cx="256" cy="256" r="256"/>', body);
  return at(-size / 2, -size / 2, disc, { scale: size / 512 });
}
