import { expect, it, vi } from 'vitest';
import { inTimeZones } from '@/testing/functions';
import * as birth from './birthDates';
import * as dates from './dates';

const afternoon = () => new Date(2026, 2, 5, 14, 7, 9);
const resendIn = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;
const full = (date: Date) => birth.formatDate(date, 'dd.MM.yyyy HH:mm:ss');

// The clock stands at 29 February 2028, noon of the zone.
const cases: [name: string, call: () => unknown, output: unknown][] = [
  ['default pattern', () => dates.formatDate(afternoon().getTime()), '05 March 2026'],
  [
    'all fields',
    () => dates.formatDate(afternoon().getTime(), 'd dd MM MMM MMMM yyyy, HH:mm:ss hh h a'),
    '5 05 03 Mar March 2026, 14:07:09 02 2 PM',
  ],
  ['a text', () => dates.formatDate('yesterday'), 'yesterday'],
  ['nothing', () => dates.formatDate(undefined), undefined],
  ['no number', () => dates.formatDate(Number.NaN), ''],
  ['a calendar day', () => birth.formatDay('1990-05-12', 'd MMM yyyy'), '12 May 1990'],
  ['a day with a time', () => birth.formatDay('1990-05-12T23:30:00Z', 'd MMM yyyy'), '12 May 1990'],
  ['no day', () => birth.formatDay(undefined, 'd MMM yyyy'), ''],
  ['beyond the calendar', () => dates.formatDate(1e17), ''],

  ['server time of the first moment', () => dates.formatMtTimestamp(0), 'January 01, 03:00'],
  ['server time without seconds', () => dates.formatMtTimestamp('59', 'HH:mm:ss'), '03:00:00'],
  [
    'server time that the zone skipped',
    () => dates.formatMtTimestamp(Date.UTC(2018, 10, 3, 21, 30) / 1000),
    'November 04, 00:30',
  ],
  ['server time of a text', () => dates.formatMtTimestamp('abc'), 'abc'],
  ['server time beyond the calendar', () => dates.formatMtTimestamp('99999999999999'), ''],

  ['start of a day', () => full(dates.toStartOfDay(afternoon())), '05.03.2026 00:00:00'],
  ['end of a day', () => full(dates.toEndOfDay(afternoon())), '05.03.2026 23:59:59'],
  ['end of a day in whole seconds', () => dates.toEndOfDay(afternoon()).getMilliseconds(), 0],
  ['request date', () => dates.toContestBackDate(dates.toEndOfDay(afternoon())), '05/03/2026'],
  ['Unix time', () => dates.toUnixTimeString(new Date(1500)), '1.5'],
  ['Unix time of no date', () => dates.toUnixTimeString(new Date('')), ''],
  ['this year', () => full(dates.getDate()), '01.01.2028 00:00:00'],
  ['next year', () => full(dates.getDate(1)), '01.01.2029 00:00:00'],

  ['adult since', () => full(birth.datePickerMaximumDate()), '01.03.2010 00:00:00'],
  ['year of birth', () => birth.formatDate(afternoon()), '2026'],
  ['shown birth date', () => birth.formatUIDateOfBirth(afternoon()), '05.03.2026'],
  ['no birth date', () => birth.formatUIDateOfBirth(undefined), ''],
  ['sent birth date', () => birth.formatDateOfBirthForApi(afternoon()), '05/03/2026'],
  ['received birth date', () => birth.uiBirthdayFormat('31/12/1990'), '31.12.1990'],
  ['no received birth date', () => birth.uiBirthdayFormat(''), ''],
  ['impossible birth date', () => birth.uiBirthdayFormat('31/02/1990'), ''],
  ['read', () => full(birth.parseDateOrBirthday('31/12/1990')), '31.12.1990 00:00:00'],
  ['read nothing', () => full(birth.parseDateOrBirthday()), '01.03.2010 00:00:00'],
  ['read no date', () => full(birth.parseDateOrBirthday('soon')), '01.03.2010 00:00:00'],

  ['deadline ahead', () => dates.processResendAfter(String(resendIn(90))), 90],
  ['deadline passed', () => dates.processResendAfter(resendIn(-4)), -4],
  ['no deadline', () => dates.processResendAfter(undefined) < -1e9, true],
  ['wait below zero', () => dates.resolveResendSeconds({ resendAfterSec: -5 }), 0],
  ['wait of nothing', () => dates.resolveResendSeconds({ resendAfterSec: null }), 0],
  [
    'wait before deadline',
    () => dates.resolveResendSeconds({ resendAfterSec: '30', resendAfter: resendIn(90) }),
    30,
  ],
  ['deadline alone', () => dates.resolveResendSeconds({ resendAfter: resendIn(90) }), 90],
  ['neither', () => dates.resolveResendSeconds({}), undefined],
  ['no record', () => dates.resolveResendSeconds(undefined), undefined],
];

inTimeZones((timeZone) => {
  it('formats in the zone of the device', () => {
    const hours = { UTC: '00', 'Asia/Jakarta': '07', 'America/Sao_Paulo': '21' }[timeZone];
    expect(dates.formatDate(0, 'HH')).toBe(hours);
    expect(dates.formatSeconds('0', 'HH')).toBe(hours);
  });

  it.each(cases)('%s', (_, call, output) => {
    vi.setSystemTime(new Date(2028, 1, 29, 12));
    expect(call()).toBe(output);
  });
});

it('counts only whole seconds towards a deadline', () => {
  vi.setSystemTime(1_800_000_000_100);
  expect(dates.processResendAfter(1_800_000_060)).toBe(59);
  expect(dates.processResendAfter(1_799_999_997)).toBe(-3);
});
