import type { LocalImageName } from '@/icons/AppLocalImage';
import type { TranslationKey } from '@/localization/i18n';
import type { Bonus150InstrumentValue } from '../bonus150Api';
import type { Bonus150LessonItem } from '../days';
import type { LessonBlock } from './LessonBlocks';

export interface Lesson {
  /** From edge to edge above the first page. */
  cover?: LocalImageName;
  pages: LessonBlock[][];
  /** The button of the first of several pages. */
  startTitle?: TranslationKey;
  /** The button that leaves the lesson. */
  endTitle: TranslationKey;
}

const text = (...keys: TranslationKey[]): LessonBlock[] => keys.map((key) => ({ text: key }));
const markdown = (...keys: TranslationKey[]): LessonBlock[] =>
  keys.map((key) => ({ markdown: key }));

const metaTraderLogin: Lesson = {
  cover: 'bonus_150_lesson_day_one_1',
  startTitle: 'bonus150_lesson_nav_follow_guide',
  endTitle: 'bonus150_lesson_nav_next_lesson',
  pages: [
    [
      { title: 'bonus150_lesson_mt_login_title' },
      { text: 'bonus150_lesson_mt_login_intro' },
      { title: 'bonus150_lesson_mt_login_what_title' },
      { text: 'bonus150_lesson_mt_login_what_description' },
    ],
    [
      { title: 'bonus150_lesson_mt_login_step1_title' },
      { text: 'bonus150_lesson_mt_login_step1_intro' },
      { heading: 'bonus150_lesson_mt_login_step1_try_install_title' },
      { openMetaTrader: 'bonus150_lesson_mt_login_step1_instr1' },
      { markdown: 'bonus150_lesson_mt_login_step1_instr2' },
      { picture: 'bonus_150_lesson_day_one_2_android' },
      { text: 'bonus150_lesson_mt_login_step1_outro' },
    ],
    [
      { title: 'bonus150_lesson_mt_login_step2_title' },
      ...text('bonus150_lesson_mt_login_step2_intro', 'bonus150_lesson_mt_login_step2_instr1'),
      ...markdown(
        'bonus150_lesson_mt_login_step2_instr2_android',
        'bonus150_lesson_mt_login_step2_instr3_android',
        'bonus150_lesson_mt_login_step2_instr4_android',
        'bonus150_lesson_mt_login_step2_instr5_android',
      ),
      'credentials',
      { picture: 'bonus_150_lesson_day_one_3_android' },
      { heading: 'bonus150_lesson_mt_login_congrats_title' },
      { text: 'bonus150_lesson_mt_login_congrats_description' },
    ],
  ],
};

const firstTrade: Lesson = {
  cover: 'bonus_150_lesson_day_one_4',
  startTitle: 'bonus150_lesson_nav_start_lesson',
  endTitle: 'bonus150_lesson_nav_next_lesson',
  pages: [
    [{ title: 'bonus150_lesson_first_trade_title' }, { text: 'bonus150_lesson_first_trade_intro' }],
    [
      { title: 'bonus150_lesson_first_trade_step1_title' },
      { text: 'bonus150_lesson_first_trade_step1_intro' },
      ...markdown(
        'bonus150_lesson_first_trade_step1_instr1_android',
        'bonus150_lesson_first_trade_step1_instr2_android',
        'bonus150_lesson_first_trade_step1_instr3_android',
        'bonus150_lesson_first_trade_step1_instr4_android',
      ),
      { picture: 'bonus_150_lesson_day_one_5_android' },
    ],
    [
      { title: 'bonus150_lesson_first_trade_step2_title' },
      { text: 'bonus150_lesson_first_trade_step2_description' },
      { picture: 'bonus_150_lesson_day_one_6_android' },
    ],
    [
      { title: 'bonus150_lesson_first_trade_step3_title' },
      { text: 'bonus150_lesson_first_trade_step3_intro' },
      { markdown: 'bonus150_lesson_first_trade_step3_instr1' },
      { picture: 'bonus_150_lesson_day_one_7_ios' },
      ...markdown(
        'bonus150_lesson_first_trade_step3_instr2',
        'bonus150_lesson_first_trade_step3_instr3',
        'bonus150_lesson_first_trade_step3_instr4',
      ),
      { picture: 'bonus_150_lesson_day_one_8_ios' },
      { heading: 'bonus150_lesson_first_trade_congrats_title' },
      { markdown: 'bonus150_lesson_first_trade_congrats_description' },
    ],
  ],
};

const europeanHours: LessonBlock[] = [
  { smallHeading: 'bonus150_lesson_intraday_hours_eu_title' },
  ...text('bonus150_lesson_intraday_hours_eu_1', 'bonus150_lesson_intraday_hours_eu_2'),
];
const americanHours: LessonBlock[] = [
  { smallHeading: 'bonus150_lesson_intraday_hours_us_title' },
  ...text('bonus150_lesson_intraday_hours_us_1', 'bonus150_lesson_intraday_hours_us_2'),
];

/** The first and the second lesson of each group of instruments. */
const instrumentLessons: Record<Bonus150InstrumentValue, [LessonBlock[], LessonBlock[]]> = {
  VALUE_FOREX: [
    [
      { title: 'bonus150_lesson_forex_page1_title' },
      { text: 'bonus150_lesson_forex_intro' },
      { heading: 'bonus150_lesson_forex_pair_title' },
      { text: 'bonus150_lesson_forex_pair_description' },
      { heading: 'bonus150_lesson_forex_moves_title' },
      { bold: 'bonus150_lesson_forex_moves_1_title' },
      { text: 'bonus150_lesson_forex_moves_1_description' },
      { bold: 'bonus150_lesson_forex_moves_2_title' },
      { text: 'bonus150_lesson_forex_moves_2_description' },
      { bold: 'bonus150_lesson_forex_moves_3_title' },
      { text: 'bonus150_lesson_forex_moves_3_description' },
      { heading: 'bonus150_lesson_forex_calendar_title' },
      { text: 'bonus150_lesson_forex_calendar_intro' },
      { better: 'bonus150_lesson_forex_calendar_better' },
      { worse: 'bonus150_lesson_forex_calendar_worse' },
      { picture: 'bonus_150_lesson_day_forex_2' },
      { tip: 'bonus150_lesson_forex_tip' },
      { heading: 'bonus150_lesson_forex_example_title' },
      ...text('bonus150_lesson_forex_example_1', 'bonus150_lesson_forex_example_2'),
      { picture: 'bonus_150_lesson_day_forex_3' },
      ...text('bonus150_lesson_forex_example_3', 'bonus150_lesson_forex_example_4'),
      { picture: 'bonus_150_lesson_day_forex_4' },
    ],
    [
      { title: 'bonus150_lesson_forex_behavior_title' },
      { text: 'bonus150_lesson_forex_behavior_intro' },
      { heading: 'bonus150_lesson_forex_supply_title' },
      ...text(
        'bonus150_lesson_forex_supply_description',
        'bonus150_lesson_forex_supply_buy',
        'bonus150_lesson_forex_supply_sell',
      ),
      { picture: 'bonus_150_lesson_day_two_forex_2' },
      { tip: 'bonus150_lesson_forex_supply_tip' },
      { heading: 'bonus150_lesson_forex_rules_title' },
      ...text(
        'bonus150_lesson_forex_rules_intro',
        'bonus150_lesson_forex_rules_orders_intro',
        'bonus150_lesson_forex_rules_sl',
        'bonus150_lesson_forex_rules_tp',
        'bonus150_lesson_forex_rules_diversify',
      ),
      { heading: 'bonus150_lesson_forex_avoid_title' },
      ...text('bonus150_lesson_forex_avoid_1', 'bonus150_lesson_forex_avoid_2'),
      { picture: 'bonus_150_lesson_day_two_forex_3' },
      { text: 'bonus150_lesson_forex_avoid_3' },
    ],
  ],
  VALUE_STOCKS: [
    [
      { title: 'bonus150_lesson_stocks_title' },
      { text: 'bonus150_lesson_stocks_intro' },
      { heading: 'bonus150_lesson_stocks_moves_title' },
      ...text(
        'bonus150_lesson_stocks_moves_1',
        'bonus150_lesson_stocks_moves_2',
        'bonus150_lesson_stocks_moves_3',
      ),
      {
        tip: 'bonus150_lesson_stocks_tip_message',
        higher: 'bonus150_lesson_stocks_tip_higher',
        lower: 'bonus150_lesson_stocks_tip_lower',
      },
      { heading: 'bonus150_lesson_stocks_example_title' },
      ...text(
        'bonus150_lesson_stocks_example_1',
        'bonus150_lesson_stocks_example_2',
        'bonus150_lesson_stocks_example_3',
        'bonus150_lesson_stocks_example_4',
      ),
      { picture: 'bonus_150_lesson_day_stocks_1' },
      { title: 'bonus150_lesson_indices_title' },
      ...text('bonus150_lesson_indices_intro_1', 'bonus150_lesson_indices_intro_2'),
      { heading: 'bonus150_lesson_indices_moves_title' },
      ...text(
        'bonus150_lesson_indices_moves_1',
        'bonus150_lesson_indices_moves_2',
        'bonus150_lesson_indices_moves_3',
      ),
      { tip: 'bonus150_lesson_indices_tip_message' },
      ...text(
        'bonus150_lesson_indices_tip_1',
        'bonus150_lesson_indices_tip_2',
        'bonus150_lesson_indices_outro',
      ),
      { heading: 'bonus150_lesson_indices_hours_title' },
      { text: 'bonus150_lesson_indices_hours_intro' },
      ...europeanHours,
      ...americanHours,
      { tip: 'bonus150_lesson_indices_hours_tip' },
      { text: 'bonus150_lesson_indices_hours_outro' },
    ],
    [
      { title: 'bonus150_lesson_intraday_title' },
      { text: 'bonus150_lesson_intraday_intro' },
      { heading: 'bonus150_lesson_intraday_hours_title' },
      { text: 'bonus150_lesson_intraday_hours_intro' },
      ...europeanHours,
      ...americanHours,
      { smallHeading: 'bonus150_lesson_intraday_hours_overlap_title' },
      ...text(
        'bonus150_lesson_intraday_hours_overlap_1',
        'bonus150_lesson_intraday_hours_overlap_2',
      ),
      { note: 'bonus150_lesson_intraday_hours_note' },
      { heading: 'bonus150_lesson_intraday_check_title' },
      { text: 'bonus150_lesson_intraday_check_intro' },
      ...markdown('bonus150_lesson_intraday_check_1', 'bonus150_lesson_intraday_check_2'),
      { heading: 'bonus150_lesson_intraday_risk_title' },
      ...text(
        'bonus150_lesson_intraday_risk_intro',
        'bonus150_lesson_intraday_risk_1',
        'bonus150_lesson_intraday_risk_2',
      ),
      { heading: 'bonus150_lesson_intraday_example_title' },
      { text: 'bonus150_lesson_intraday_example_intro' },
      ...markdown(
        'bonus150_lesson_intraday_example_1',
        'bonus150_lesson_intraday_example_2',
        'bonus150_lesson_intraday_example_3',
        'bonus150_lesson_intraday_example_4',
        'bonus150_lesson_intraday_example_5',
      ),
      { picture: 'bonus_150_lesson_stocks_indices_pullback' },
      { tip: 'bonus150_lesson_intraday_tip' },
    ],
  ],
  VALUE_METALS_OIL: [
    [
      { title: 'bonus150_lesson_metals_title' },
      { text: 'bonus150_lesson_metals_intro' },
      { heading: 'bonus150_lesson_metals_moves_title' },
      ...text(
        'bonus150_lesson_metals_moves_1',
        'bonus150_lesson_metals_moves_2',
        'bonus150_lesson_metals_moves_3',
      ),
      {
        tip: 'bonus150_lesson_metals_tip_message',
        higher: 'bonus150_lesson_metals_tip_higher',
        lower: 'bonus150_lesson_metals_tip_lower',
      },
      { heading: 'bonus150_lesson_metals_example_title' },
      ...text('bonus150_lesson_metals_example_1', 'bonus150_lesson_metals_example_2'),
      { picture: 'bonus_150_lesson_metals_oils_day_one_1' },
      ...text('bonus150_lesson_metals_example_3', 'bonus150_lesson_metals_example_4'),
      { picture: 'bonus_150_lesson_metals_oils_day_one_2' },
    ],
    [
      { title: 'bonus150_lesson_oil_title' },
      { text: 'bonus150_lesson_oil_intro' },
      { heading: 'bonus150_lesson_oil_moves_title' },
      ...text(
        'bonus150_lesson_oil_moves_1',
        'bonus150_lesson_oil_moves_2',
        'bonus150_lesson_oil_moves_3',
      ),
      {
        tip: 'bonus150_lesson_oil_tip_message',
        higher: 'bonus150_lesson_oil_tip_higher',
        lower: 'bonus150_lesson_oil_tip_lower',
      },
      { heading: 'bonus150_lesson_oil_example_title' },
      ...text('bonus150_lesson_oil_example_1', 'bonus150_lesson_oil_example_2'),
      { picture: 'bonus_150_lesson_metals_oils_day_two_1' },
      ...text('bonus150_lesson_oil_example_3', 'bonus150_lesson_oil_example_4'),
      { picture: 'bonus_150_lesson_metals_oils_day_two_2' },
    ],
  ],
  VALUE_CRYPTO_SYNTHETIC: [
    [
      { title: 'bonus150_lesson_crypto_title' },
      { text: 'bonus150_lesson_crypto_intro' },
      { heading: 'bonus150_lesson_crypto_moves_title' },
      ...text(
        'bonus150_lesson_crypto_moves_1',
        'bonus150_lesson_crypto_moves_2',
        'bonus150_lesson_crypto_moves_3',
      ),
      { tip: 'bonus150_lesson_crypto_tip' },
      { heading: 'bonus150_lesson_crypto_example_title' },
      ...text(
        'bonus150_lesson_crypto_example_1',
        'bonus150_lesson_crypto_example_2',
        'bonus150_lesson_crypto_example_3',
        'bonus150_lesson_crypto_example_4',
      ),
      { picture: 'bonus_150_lesson_metals_crypto_day_one_1' },
    ],
    [
      { title: 'bonus150_lesson_synthetic_title' },
      { text: 'bonus150_lesson_synthetic_intro' },
      { heading: 'bonus150_lesson_synthetic_moves_title' },
      ...text('bonus150_lesson_synthetic_moves_1', 'bonus150_lesson_synthetic_moves_2'),
      { tip: 'bonus150_lesson_synthetic_tip' },
      { heading: 'bonus150_lesson_synthetic_example_title' },
      ...text(
        'bonus150_lesson_synthetic_example_1',
        'bonus150_lesson_synthetic_example_2',
        'bonus150_lesson_synthetic_example_3',
      ),
      { picture: 'bonus_150_lesson_metals_crypto_day_two_1' },
    ],
  ],
};

export function findLesson({ type, lesson, instrument }: Bonus150LessonItem): Lesson | undefined {
  if (type === 'onboarding') return lesson === 1 ? metaTraderLogin : firstTrade;
  return (
    instrument && {
      pages: [instrumentLessons[instrument][lesson - 1] ?? []],
      endTitle:
        lesson === 1 ? 'bonus150_lesson_nav_next_lesson' : 'bonus150_lesson_nav_practice_now',
    }
  );
}
