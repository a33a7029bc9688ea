/*
 * Draws icons into a real page and measures what comes out: sizes, colours, mirroring and how
 * styles are shared between box and picture. The helpers mount an element, then read the size of
 * its outer box or the paints of its paths. One table checks the size rules as a plain function,
 * and the last test loads each picture of the registry to compare it with its entry. It needs a
 * browser that lays out and decodes images.
 */
import type { ReactElement } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { describe, expect, onTestFinished, test } from 'vitest';
import { defaultStore } from '@/platform/keyValueStore';
import { ms } from '@/theme';
import { AppLocalImage } from './AppLocalImage';
import { ICON_META, type IconName } from './ICON_META';
import { AppIcon, IconView } from './IconView';
import { resolveIconSize } from './resolveIconSize';

/**
 * Returns the place that the element was drawn into; its first child is the icon's own box.
 */
function draw(element: ReactElement) {
  const place = document.body.appendChild(document.createElement('div'));
  // A plain div would span the whole page and could stretch the box. This one shrinks to what is
  // in it.
  place.style.display = 'inline-block';
  const root = createRoot(place);
  // Makes React finish drawing before the next line, so the caller can measure at once.
  flushSync(() => root.render(element));
  // Cleans up after failing tests as well, so that no leftovers or roots pile up in the page.
  onTestFinished(() => {
    root.unmount();
    place.remove();
  });
  return place;
}

/**
 * Reduces the rectangle to its two lengths, since the position depends on the rest of the page.
 */
const boxOf = (place: Element) => {
  const { width, height } = (place.firstElementChild as Element).getBoundingClientRect();
  return { width, height };
};

/**
 * A set, so neither the order of the paths nor repeated colours matter. Fill and outline go into
 * it together.
 */
const paintsOf = (place: Element) => {
  const paths = [...place.querySelectorAll('path')];
  return new Set(paths.flatMap((path) => [path.getAttribute('fill'), path.getAttribute('stroke')]));
};

/**
 * Proportions of about 5.5 to 1, so a mix-up of width and height shows in the results.
 */
const logo = { intrinsicWidth: 265, intrinsicHeight: 48 };

test.each([
  [
    { ...logo, size: 20, width: 5, height: 6 },
    { width: 20, height: 20 },
  ],
  [
    { ...logo, width: 5, height: 6.5 },
    { width: 5, height: 6.5 },
  ],
  [
    { ...logo, width: 100 },
    { width: 100, height: 18 },
  ],
  [
    { ...logo, height: 24 },
    { width: 133, height: 24 },
  ],
  [{ width: 7 }, { width: 7, height: 7 }],
  [{ height: 7 }, { width: 7, height: 7 }],
  [
    { scale: 2, intrinsicWidth: 97, intrinsicHeight: 96 },
    { width: 49, height: 48 },
  ],
  [
    { scale: -2, ...logo },
    { width: 265, height: 48 },
  ],
  [
    { scale: 0, ...logo },
    { width: 265, height: 48 },
  ],
  [{ scale: 2 }, {}],
])('%j gives %j', (asked, size) => {
  expect(resolveIconSize(asked)).toEqual(size);
});

describe('colours', () => {
  // Each row lists all paints that may appear. The outline colour beats `color` on ic_arrow_path.
  // ic_star stays blue throughout, because its outline takes the fill colour too. Without any
  // colour from the caller, ic_add falls back on the dark ink.
  test.each<[IconName, { color?: string; tint?: string; stroke?: string }, string[]]>([
    ['ic_add', { color: 'blue' }, ['none', 'blue']],
    ['ic_star', { color: 'blue', stroke: 'red' }, ['blue']],
    ['ic_question_mark_circle', { tint: 'gray' }, ['none', 'gray']],
    ['ic_arrow_path', { stroke: 'red' }, ['none', 'red']],
    ['ic_arrow_path', { color: 'blue', stroke: 'red' }, ['none', 'red']],
    ['ic_upload_document', { color: 'blue', stroke: 'green' }, ['blue', 'none', 'green']],
    ['ic_upload_document', { color: 'blue' }, ['blue', 'none']],
    ['ic_add', {}, ['none', '#262119']],
  ])('%s in %j', (icon, colors, paints) => {
    expect(paintsOf(draw(<IconView icon={icon} {...colors} />))).toEqual(new Set(paints));
  });
});

test('only icons that point somewhere turn round in Arabic', () => {
  // Gives the icon a quarter turn of its own, whose matrix does not start with -1. A match
  // therefore means that the mirroring has replaced it.
  const turned = (icon: IconName) => {
    const place = draw(<IconView icon={icon} style={{ transform: [{ rotate: '90deg' }] }} />);
    return getComputedStyle(place.firstElementChild as Element).transform.startsWith('matrix(-1');
  };
  // Checked first in the starting language, to show that the turn comes from the language and not
  // from the icon.
  expect(['ic_back', 'ic_arrow_up'].map((icon) => turned(icon as IconName))).toEqual([
    false,
    false,
  ]);
  // The change has to take effect without loading the modules again, as the direction is read at
  // each draw.
  defaultStore.set('language', 'ar');
  expect(['ic_back', 'ic_arrow_up'].map((icon) => turned(icon as IconName))).toEqual([true, false]);
});

test('a box takes its size from the style, and nothing from an unknown name', () => {
  // The missing height follows from the drawing's proportions: 48 * 100 / 265, rounded to 18.
  expect(boxOf(draw(<IconView icon="ic_logo" style={{ width: 100 }} />))).toEqual({
    width: 100,
    height: 18,
  });
  // An unknown name still holds the room that was asked for, so the layout around it does not
  // jump.
  expect(boxOf(draw(<IconView icon={'no_such_icon' as IconName} size={20} />))).toEqual({
    width: 20,
    height: 20,
  });
  expect(draw(<AppIcon type="ic_add" isVisible={false} />).childElementCount).toBe(0);
});

test('a picture grows and shrinks with the texts beside it', () => {
  // The picture is 1029 pixels square. The length goes through ms before it is divided and
  // rounded.
  const third = Math.round(ms(1029) / 3);
  // Guards the test itself: if ms changed nothing in this window, the next check could not tell a
  // fitted size from a fixed one.
  expect(third).not.toBe(1029 / 3);
  expect(boxOf(draw(<IconView icon="email" scale={3} />))).toEqual({ width: third, height: third });
});

test('a local picture keeps its place in the box and its looks on the picture', () => {
  // One style with a key for the box, marginTop, and two for the picture, opacity and width.
  const place = draw(
    <AppLocalImage icon="trees_frame" style={{ marginTop: 5, opacity: 0.5, width: 200 }} />,
  );
  // The height follows from the width of 200 and the picture's proportions, and the box closes
  // around it. Margins are not part of the measured rectangle.
  expect(boxOf(place)).toEqual({ width: 200, height: 257 });
  const [box, picture] = [place.firstElementChild, place.firstElementChild?.firstElementChild];
  // Each value has to be found on one element and its default on the other. A style applied to
  // both would halve the opacity twice.
  expect(getComputedStyle(box as Element)).toMatchObject({ marginTop: '5px', opacity: '1' });
  expect(getComputedStyle(picture as Element)).toMatchObject({ marginTop: '0px', opacity: '0.5' });
  // The width given by itself wins over size, which then serves the height alone.
  expect(boxOf(draw(<AppLocalImage icon="trees_frame" size={100} width={50} />))).toEqual({
    width: 50,
    height: 100,
  });
});

test('every picture is served at the size its entry tells', async () => {
  const pictures = Object.entries(ICON_META).filter(([, { kind }]) => kind === 'image');
  // Collects the names that fail instead of stopping at the first, so one run reports them all.
  const wrong = await Promise.all(
    pictures.map(async ([name, { width, height }]) => {
      // The browser's own image class, not a component.
      const picture = new Image();
      picture.src = `/pictures/${name}.webp`;
      // A picture that cannot be loaded rejects here. The error is dropped because its natural
      // size then stays 0, which marks it as wrong below.
      await picture.decode().catch(() => {});
      const isRight = picture.naturalWidth === width && picture.naturalHeight === height;
      // An empty array vanishes when the results are flattened, so only the wrong names remain.
      return isRight ? [] : [name];
    }),
  );
  expect(wrong.flat()).toEqual([]);
});
