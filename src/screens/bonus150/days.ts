import type { LocalImageName } from '@/icons/AppLocalImage';
import { type TranslationKey, translate } from '@/localization/i18n';
import type { Bonus150Day, Bonus150InstrumentValue } from './bonus150Api';

export const isActiveDay = (day?: Bonus150Day) => day?.status === 'STATUS_ACTIVE';

export const isActiveDayGoalFulfilled = (day?: Bonus150Day) =>
  isActiveDay(day) && day?.isConditionsFulfilled === true;

export const isDayCompleted = (day?: Bonus150Day) =>
  day?.status === 'STATUS_ENDED_CONDITIONS_FULFILLED' || isActiveDayGoalFulfilled(day);

export const isStocksDay = (day?: Bonus150Day) => day?.instruments?.value === 'VALUE_STOCKS';

/** The first day where none is active. */
export const activeDayIndex = (days: Bonus150Day[]) => Math.max(days.findIndex(isActiveDay), 0);

export function getDayStatusIcon(day?: Bonus150Day): LocalImageName | undefined {
  if (!day) return undefined;
  if (isDayCompleted(day)) return 'bonus_150_day_completed';
  if (day.status === 'STATUS_ENDED_CONDITIONS_NOT_FULFILLED') {
    return 'bonus_150_day_not_completed';
  }
  return isActiveDay(day) ? 'ic_widget_lock_active' : 'ic_widget_lock';
}

/** As the backend names it: that of the active day, else of the first. */
export function instrumentOfTheDay(days: Bonus150Day[]) {
  const titles = [days.find(isActiveDay), days[0]].map((day) => day?.instruments?.title);
  return titles.find(Boolean) ?? '—';
}

interface Instrument {
  icon: LocalImageName;
  title: TranslationKey;
  /** Of the group's first day, its second, and so on. */
  lessons: TranslationKey[][];
}

const instruments: Record<Bonus150InstrumentValue, Instrument> = {
  VALUE_FOREX: {
    icon: 'bonus_150_type_forex',
    title: 'bonus150_education_day_forex_title',
    lessons: [
      ['bonus150_education_lesson_forex_currency_title'],
      ['bonus150_education_lesson_forex_behavior_title'],
    ],
  },
  VALUE_STOCKS: {
    icon: 'bonus_150_type_stocks',
    title: 'bonus150_education_day_stocks_title',
    lessons: [
      ['bonus150_education_lesson_stocks_title'],
      ['bonus150_education_lesson_stocks_owner_title'],
    ],
  },
  VALUE_METALS_OIL: {
    icon: 'bonus_150_type_metals',
    title: 'bonus150_education_day_metals_oil_title',
    lessons: [['bonus150_education_lesson_gold_title', 'bonus150_education_lesson_oil_title']],
  },
  VALUE_CRYPTO_SYNTHETIC: {
    icon: 'bonus_150_type_crypto',
    title: 'bonus150_education_day_crypto_synthetic_title',
    lessons: [
      ['bonus150_education_lesson_crypto_title'],
      ['bonus150_education_lesson_synthetic_title'],
    ],
  },
};

/** Nothing for a group that the app doesn't know yet. */
const instrumentOf = (day?: Bonus150Day): Instrument | undefined =>
  instruments[day?.instruments?.value as Bonus150InstrumentValue];

export const getInstrumentIcon = (day?: Bonus150Day) => instrumentOf(day)?.icon;

export function getInstrumentTitle(day?: Bonus150Day) {
  const known = instrumentOf(day);
  return known ? translate(known.title) : day?.instruments?.title || '—';
}

export interface Bonus150LessonItem {
  type: 'onboarding' | 'instrument';
  titleKey: TranslationKey;
  /** Which one of its kind. */
  lesson: 1 | 2;
  instrument?: Bonus150InstrumentValue;
}

const onboarding: Bonus150LessonItem[] = [
  { type: 'onboarding', titleKey: 'bonus150_education_lesson_mt_login_title', lesson: 1 },
  { type: 'onboarding', titleKey: 'bonus150_education_lesson_first_trade_title', lesson: 2 },
];

/** The lessons of a day. A group that comes again goes on where it ended. */
export function getEducationLessonItems(days: Bonus150Day[], index: number): Bonus150LessonItem[] {
  const day = days[index];
  const known = instrumentOf(day);
  if (!day) return [];
  const instrument = day.instruments?.value;
  const earlier = days.slice(0, index).filter((other) => other.instruments?.value === instrument);
  const before = known?.lessons.slice(0, earlier.length).flat().length ?? 0;
  const titles = known?.lessons[earlier.length] ?? [];
  return [
    ...(index === 0 ? onboarding : []),
    ...titles.map(
      (titleKey, place): Bonus150LessonItem => ({
        type: 'instrument',
        titleKey,
        lesson: before + place === 0 ? 1 : 2,
        instrument,
      }),
    ),
  ];
}
