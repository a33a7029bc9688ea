import { Dimensions } from 'react-native';
import { expect, test, vi } from 'vitest';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { toRgba } from './colors';
import { ms } from './ms';
import { sizes } from './sizes';

/** The module as a newly started app has it. */
const startAgain = <Module>(file: string): Promise<Module> =>
  import(/* @vite-ignore */ `/src/theme/${file}.ts?start=${crypto.randomUUID()}`);

test.each([
  [360, 780, 15.36],
  [375, 812, 16],
  [412, 915, 17.579],
  [413, 915, 16],
  [780, 360, 15.36],
  [195, 422, 13.653],
])('a window of %i by %i scales 16 to %f', async (width, height, scaled) => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  const { ms } = await startAgain<typeof import('./ms')>('ms');
  expect(ms(16)).toBeCloseTo(scaled, 3);
  expect(ms(-16)).toBeCloseTo(-scaled, 3);
  expect(ms(16, 0)).toBe(16);
});

test.each([
  { answers: [48, 0], bottom: 48 + ms(8), asked: 1 },
  { answers: [39, 48], bottom: 39, asked: 1 },
  { answers: [0, 48], bottom: 0, asked: 1 },
  { answers: [-1, -1], bottom: 0, asked: 2 },
  { answers: [-1, 48], bottom: 48 + ms(8), asked: 2 },
])('a navigation bar of $answers leaves $bottom free', async ({ answers, bottom, asked }) => {
  const navType = vi.spyOn(AppModuleManager, 'navType');
  for (const answer of answers) navType.mockReturnValueOnce(answer);
  const { safeArea } = await startAgain<typeof import('./safeArea')>('safeArea');
  answers.map(() => safeArea.bottom);
  expect(navType).toHaveBeenCalledTimes(asked);
  navType.mockReturnValue(answers[asked - 1] ?? 0);
  expect(safeArea.bottom).toBe(bottom);
});

test.each([
  [24, 776],
  [0, 720],
])('under a top inset of %i a sheet is at most %i high', (top, height) => {
  vi.spyOn(window, 'innerHeight', 'get').mockReturnValue(800);
  vi.spyOn(sizes, 'safeAreaTop', 'get').mockReturnValue(top);
  expect(sizes.bottomSheetMaxHeight).toBe(height);
});

test.each([
  ['#262119', 0.28, 'rgba(38, 33, 25, 0.28)'],
  ['f5f5F5', 1, 'rgba(245, 245, 245, 1)'],
  ['white', 0.5, 'rgba(0, 0, 0, 1)'],
  ['#FFF', 0.5, 'rgba(0, 0, 0, 1)'],
  ['#2621190', 0.5, 'rgba(0, 0, 0, 1)'],
])('%s at %f is %s', (color, alpha, text) => {
  expect(toRgba(color, alpha)).toBe(text);
});
