import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

// Numerals and chart labels are drawn as outlines, so a render needs no installed font.
const require = createRequire(import.meta.url);
const files = {
  500: '500Medium/Manrope_500Medium.ttf',
  700: '700Bold/Manrope_700Bold.ttf',
  800: '800ExtraBold/Manrope_800ExtraBold.ttf',
};
const fonts = new Map();

function openFont(weight) {
  const data = readFileSync(require.resolve(`@expo-google-fonts/manrope/${files[weight]}`));
  const tables = {};
  for (let i = 0; i < data.readUInt16BE(4); i++) {
    const at = 12 + i * 16;
    tables[data.toString('latin1', at, at + 4)] = data.readUInt32BE(at + 8);
  }
  const longOffsets = data.readInt16BE(tables.head + 50) === 1;
  const metricCount = data.readUInt16BE(tables.hhea + 34);
  const offset = (glyph) =>
    tables.glyf +
    (longOffsets
      ? data.readUInt32BE(tables.loca + glyph * 4)
      : data.readUInt16BE(tables.loca + glyph * 2) * 2);
  return {
    data,
    unitsPerEm: data.readUInt16BE(tables.head + 18),
    capHeight: data.readInt16BE(tables['OS/2'] + 88),
    characters: readCharacters(data, tables.cmap),
    range: (glyph) => [offset(glyph), offset(glyph + 1)],
    advance: (glyph) => data.readUInt16BE(tables.hmtx + Math.min(glyph, metricCount - 1) * 4),
  };
}

function readCharacters(data, cmap) {
  const glyphs = new Map();
  for (let i = 0; i < data.readUInt16BE(cmap + 2); i++) {
    const at = cmap + data.readUInt32BE(cmap + 8 + i * 8);
    if (data.readUInt16BE(at) !== 4) continue;
    const segments = data.readUInt16BE(at + 6) / 2;
    for (let s = 0; s < segments; s++) {
      const end = data.readUInt16BE(at + 14 + s * 2);
      const start = data.readUInt16BE(at + 16 + segments * 2 + s * 2);
      const delta = data.readUInt16BE(at + 16 + segments * 4 + s * 2);
      const rangeAt = at + 16 + segments * 6 + s * 2;
      const range = data.readUInt16BE(rangeAt);
      for (let code = start; code <= end && code < 0xffff; code++) {
        const glyph = range ? data.readUInt16BE(rangeAt + range + (code - start) * 2) : code;
        if (glyph || !range) glyphs.set(code, (glyph + delta) & 0xffff);
      }
    }
  }
  return glyphs;
}

function glyphContours(font, glyph) {
  const { data } = font;
  const [start, end] = font.range(glyph);
  if (start === end) return [];
  const count = data.readInt16BE(start);
  return count < 0 ? compositeContours(font, start + 10) : simpleContours(data, start, count);
}

function compositeContours(font, start) {
  const { data } = font;
  const contours = [];
  let at = start;
  let flags = 0x20;
  while (flags & 0x20) {
    flags = data.readUInt16BE(at);
    const part = data.readUInt16BE(at + 2);
    at += 4;
    const words = flags & 1;
    const dx = words ? data.readInt16BE(at) : data.readInt8(at);
    const dy = words ? data.readInt16BE(at + 2) : data.readInt8(at + 1);
    at += words ? 4 : 2;
    at += flags & 0x80 ? 8 : flags & 0x40 ? 4 : flags & 8 ? 2 : 0;
    for (const contour of glyphContours(font, part)) {
      contours.push(contour.map((p) => ({ ...p, x: p.x + dx, y: p.y + dy })));
    }
  }
  return contours;
}

function simpleContours(data, start, count) {
  const ends = Array.from({ length: count }, (_, i) => data.readUInt16BE(start + 10 + i * 2));
  const total = ends[count - 1] + 1;
  let at = start + 10 + count * 2;
  at += 2 + data.readUInt16BE(at);
  const flags = [];
  while (flags.length < total) {
    const flag = data[at++];
    const repeats = flag & 8 ? data[at++] : 0;
    for (let i = 0; i <= repeats; i++) flags.push(flag);
  }
  const axis = (short, same) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & short) value += flag & same ? data[at++] : -data[at++];
      else if (!(flag & same)) {
        value += data.readInt16BE(at);
        at += 2;
      }
      return value;
    });
  };
  const xs = axis(2, 16);
  const ys = axis(4, 32);
  const points = flags.map((flag, i) => ({ x: xs[i], y: ys[i], on: Boolean(flag & 1) }));
  return ends.map((last, i) => points.slice(i ? ends[i - 1] + 1 : 0, last + 1));
}

function contourPath(points, place) {
  const between = (a, b) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, on: true });
  const full = points.flatMap((point, i) => {
    const next = points[(i + 1) % points.length];
    return point.on || next.on ? [point] : [point, between(point, next)];
  });
  const first = full.findIndex((p) => p.on);
  const ring = [...full.slice(first), ...full.slice(0, first + 1)];
  let d = `M${place(ring[0])}`;
  for (let i = 1; i < ring.length; i++) {
    d += ring[i].on ? `L${place(ring[i])}` : `Q${place(ring[i])} ${place(ring[++i])}`;
  }
  return `${d}Z`;
}

/** Outline of a line of text: `d` starts at x 0 with its capitals centred on y 0. */
export function textOutline(text, size, weight = 700) {
  if (!fonts.has(weight)) fonts.set(weight, openFont(weight));
  const font = fonts.get(weight);
  const scale = size / font.unitsPerEm;
  const middle = (font.capHeight * scale) / 2;
  let width = 0;
  let d = '';
  for (const character of text) {
    const glyph = font.characters.get(character.codePointAt(0));
    if (glyph === undefined) throw new Error(`Manrope has no "${character}"`);
    const left = width;
    const place = (p) => `${(left + p.x * scale).toFixed(2)} ${(middle - p.y * scale).toFixed(2)}`;
    for (const contour of glyphContours(font, glyph)) d += contourPath(contour, place);
    width += font.advance(glyph) * scale;
  }
  return { d, width };
}
