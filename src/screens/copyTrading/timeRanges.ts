import type { TranslationKey } from '@/localization/i18n';
import type { ChartTimeRange } from './types';

/** The names of the periods. */
export const timeRangeTitles: Record<ChartTimeRange, TranslationKey> = {
  TIME_RANGE_EMPTY: 'overall',
  TIME_RANGE_WEEK: 'oneWeek',
  TIME_RANGE_MONTH: 'oneMonth',
  TIME_RANGE_THREE_MONTH: 'threeMonth',
  TIME_RANGE_SIX_MONTH: 'sixMonth',
  TIME_RANGE_YEAR: 'oneYear',
  TIME_RANGE_OVERALL: 'overall',
};

/** Whether the dates below a chart of the period are months. */
export const isByMonth = (range: ChartTimeRange) =>
  ['TIME_RANGE_SIX_MONTH', 'TIME_RANGE_YEAR', 'TIME_RANGE_OVERALL'].includes(range);
