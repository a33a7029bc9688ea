import { expect, test, vi } from 'vitest';
import { defaultStore } from '@/platform/keyValueStore';
import { layout } from '@/platform/restart';
import {
  appDirection,
  formatLtrRange,
  inputTextAlign,
  isolateInterpolation,
  isRtlLayout,
  ltrIsolate,
  textAlignEnd,
} from './direction';

const isolated = (text: string) => `\u2066${text}\u2069`;

test.each([
  { stored: undefined, system: true, isRtl: true },
  { stored: '', system: true, isRtl: true },
  { stored: undefined, system: false, isRtl: false },
  { stored: 'ar', system: false, isRtl: true },
  { stored: 'en', system: true, isRtl: false },
  { stored: 'id', system: true, isRtl: false },
])('layout with "$stored" stored and system $system', ({ stored, system, isRtl }) => {
  vi.spyOn(layout, 'isRtl').mockReturnValue(system);
  if (stored !== undefined) defaultStore.set('language', stored);
  expect(isRtlLayout()).toBe(isRtl);
  expect(textAlignEnd()).toBe(isRtl ? 'left' : 'right');
});

test('a run keeps its direction when the language changes', () => {
  defaultStore.set('language', 'en');
  expect(appDirection()).toBe('ltr');
  defaultStore.set('language', 'ar');
  expect(isRtlLayout()).toBe(true);
  expect([appDirection(), inputTextAlign()]).toEqual(['ltr', 'left']);
});

test.each([
  ['a number', 3, isolated('3')],
  ['digits and signs', '+12.5%', isolated('+12.5%')],
  ['Latin', 'USD 100', isolated('USD 100')],
  ['Cyrillic', 'Анна', isolated('Анна')],
  ['Thai', 'ก', isolated('ก')],
  ['kana', 'ア', isolated('ア')],
  ['Hangul', '한', isolated('한')],
  ['Arabic', 'محمد', 'محمد'],
  ['Hebrew', 'דוד', 'דוד'],
  ['digits before Arabic', '5 حسابات', '5 حسابات'],
  ['an emoji before Arabic', '👑 ملك', '👑 ملك'],
  ['Arabic before Latin', 'حساب MT5', 'حساب MT5'],
  ['nothing', '', ''],
  ['a flag', true, true],
  ['an absent value', undefined, undefined],
])('%s inside an Arabic text', (_, value, expected) => {
  expect(isolateInterpolation(value, 'ar')).toBe(expected);
  expect(isolateInterpolation(value, 'en')).toBe(value);
});

test('amounts and ranges are isolated in every language', () => {
  expect(ltrIsolate('-5%')).toBe(isolated('-5%'));
  expect(ltrIsolate('')).toBe('');
  expect(formatLtrRange('$5', '$100')).toBe(isolated('$5 - $100'));
  expect(formatLtrRange('$5', '')).toBe(isolated('$5'));
});

test('a tab stays as it is laid out when another one chooses Arabic', () => {
  const direction = appDirection();
  defaultStore.set('language', direction === 'rtl' ? 'en' : 'ar');
  dispatchEvent(new StorageEvent('storage', { key: 'mmkv.default\\layoutRtl' }));
  expect(isRtlLayout()).toBe(direction === 'rtl');
});
