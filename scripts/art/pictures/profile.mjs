import { metal } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import { ground, stage } from '../lib/scenery.mjs';
import { box, solid } from '../lib/solid.mjs';
import { at, blur, circle, clip, ellipse, emoji, linear, path, radial, rect } from '../lib/svg.mjs';
import { phone } from '../objects/devices.mjs';
import { badge } from '../objects/signs.mjs';

/** Identity card around 0 0, with a portrait and lines that stand for its data. */
export function identityCard(width) {
  const h = width * 0.64;
  const d = box(-width / 2, -h / 2, width, h, width * 0.06);
  const data = [0.5, 0.34, 0.44, 0.26].map((part, i) =>
    rect(-width * 0.08, -h * 0.2 + i * h * 0.14, width * part, h * 0.065, {
      r: h * 0.03,
      fill: i ? '#8FA9DD' : '#2A4C97',
    }),
  );
  return [
    solid(d, linear(['#F2F6FF', '#C6D6FB'], 50), { depth: width * 0.015, dark: 0.25 }),
    clip(path(d), [
      rect(-width / 2, -h / 2, width, h * 0.17, { fill: linear(['#4A86F0', '#2B5FC4'], 0) }),
      circle(width * 0.42, h * 0.55, width * 0.25, { fill: '#FFFFFF50' }),
    ]),
    at(-width * 0.29, h * 0.06, [
      path(box(-width * 0.13, -h * 0.26, width * 0.26, h * 0.52, width * 0.025), {
        fill: linear(['#FFE9C2', '#F3C983'], 90),
      }),
      clip(
        path(box(-width * 0.13, -h * 0.26, width * 0.26, h * 0.52, width * 0.025)),
        at(0, h * 0.04, emoji('man-office-worker', width * 0.29)),
      ),
    ]),
    data,
  ];
}

const desk = (w, h) => path(box(0, 0, w, h, 28), { fill: linear(['#F3EDE0', '#DDD2BC'], 70) });

const example = (width, height, content) => [
  desk(width, height),
  clip(path(box(0, 0, width, height, 28)), content),
];

const frame = (w, h, colour) =>
  [0, 1, 2, 3].map((i) => {
    const [x, y] = [i % 2 ? w - 24 : 24, i > 1 ? h - 24 : 24];
    const [dx, dy] = [i % 2 ? -40 : 40, i > 1 ? -40 : 40];
    return path(`M${x + dx} ${y}H${x}V${y + dy}`, {
      fill: 'none',
      stroke: colour,
      strokeWidth: 8,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    });
  });

const verdict = (w, h, good) =>
  at(w - 52, h - 50, badge(76, good ? 'check' : 'x', good ? metal.mint : metal.coral));

export const profile = {
  illustration_clean: picture(433, 349, (w, h) => [
    example(w, h, [at(w / 2, h / 2, identityCard(330)), frame(w, h, '#3C9F7F')]),
    verdict(w, h, true),
  ]),
  illustration_blurry: picture(433, 348, (w, h) => [
    example(w, h, [
      at(w / 2, h / 2, identityCard(330), { filter: blur(9) }),
      frame(w, h, '#F15A54'),
    ]),
    verdict(w, h, false),
  ]),
  illustration_light_leak: picture(433, 348, (w, h) => [
    example(w, h, [
      at(w / 2, h / 2, identityCard(330)),
      ellipse(w * 0.44, h * 0.42, 190, 130, {
        fill: radial(['#FFFFFF', '#FFFFFFF0 0.45', '#FFFFFF00']),
      }),
      path(`M0 ${h * 0.1}L${w} ${h * 0.66}V${h * 0.84}L0 ${h * 0.4}Z`, { fill: '#FFFFFF60' }),
      frame(w, h, '#F15A54'),
    ]),
    verdict(w, h, false),
  ]),
  illustration_cropped: picture(433, 348, (w, h) => [
    example(w, h, [
      at(w * 0.86, h * 0.83, identityCard(450), { rotate: -7 }),
      frame(w, h, '#F15A54'),
    ]),
    verdict(w, h, false),
  ]),
  illustration_verification: picture(385, 384, () => [
    stage(192, 192, 170),
    ground(192, 328, 220),
    at(
      192,
      190,
      phone(320, {
        light: true,
        screen: (w, h) => rect(0, 0, w, h, { fill: linear(['#EEF2FF', '#CFDBFF'], 90) }),
      }),
      { rotate: -5 },
    ),
    at(192, 180, identityCard(230), { rotate: -5 }),
    at(292, 282, emoji('magnifying-glass-tilted-left', 130)),
  ]),
};
