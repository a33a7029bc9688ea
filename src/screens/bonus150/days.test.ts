import { describe, expect, it } from 'vitest';
import { setDefaultLanguage } from '@/localization/i18n';
import { testCalls } from '@/testing/functions';
import { formatWidgetCurrency, formatWidgetNumber } from './amounts';
import type { Bonus150Day, Bonus150InstrumentValue } from './bonus150Api';
import { getDayStatusIcon, getEducationLessonItems, getInstrumentTitle } from './days';
import { newBonusTime } from './newBonusTime';

const day = (value: Bonus150InstrumentValue): Bonus150Day => ({ instruments: { value } });
const forex = day('VALUE_FOREX');
const metals = day('VALUE_METALS_OIL');

describe('a group goes on where its last day ended', () => {
  const lessons = (days: Bonus150Day[], index: number) =>
    getEducationLessonItems(days, index).map(({ type, lesson }) => `${type} ${lesson}`);
  it.each([
    ['first forex', [forex], 0, ['onboarding 1', 'onboarding 2', 'instrument 1']],
    ['second forex', [forex, forex], 1, ['instrument 2']],
    ['third forex', [forex, forex, forex], 2, []],
    ['metals', [forex, metals], 1, ['instrument 1', 'instrument 2']],
    ['metals again', [forex, metals, forex, metals], 3, []],
    ['no such day', [forex], 4, []],
  ])('%s', (_, days, index, expected) => {
    expect(lessons(days, index)).toEqual(expected);
  });
});

it('a group that the app does not know keeps the name of the backend', async () => {
  await setDefaultLanguage();
  expect(getInstrumentTitle(forex)).toBe('Forex');
  const unknown = { value: 'VALUE_BONDS' as Bonus150InstrumentValue, title: 'Bonds' };
  expect(getInstrumentTitle({ instruments: unknown })).toBe('Bonds');
  expect(getInstrumentTitle({})).toBe('—');
  expect(getEducationLessonItems([forex, { instruments: unknown }], 1)).toEqual([]);
});

const evening = Date.UTC(2026, 4, 10, 20, 59, 59) / 1000;

testCalls([
  [getDayStatusIcon, [{ status: 'STATUS_ACTIVE' }], 'ic_widget_lock_active'],
  [
    getDayStatusIcon,
    [{ status: 'STATUS_ACTIVE', isConditionsFulfilled: true }],
    'bonus_150_day_completed',
  ],
  [formatWidgetCurrency, ['2000.5'], '$2,000.50'],
  [formatWidgetCurrency, ['12,5'], '$12.50'],
  [formatWidgetCurrency, [undefined], '$0.00'],
  [formatWidgetCurrency, ['soon'], '$0.00'],
  [formatWidgetNumber, ['3.456'], '3.46'],
  [formatWidgetNumber, ['12,5'], '12.5'],
  [newBonusTime, ['1700000000', evening], 1_700_000_000],
  [newBonusTime, ['0', evening], evening + 1],
  [newBonusTime, ['soon', evening + 1], evening + 1 + 24 * 3600],
]);
