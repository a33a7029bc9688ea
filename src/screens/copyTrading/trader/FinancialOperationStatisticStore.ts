/*
 * Keeps the chosen period and strategy, loads the statistic for them, and derives the lines and
 * chart series from the answer. The request reads both fields at the moment it is made, so they
 * have to be set before a load starts.
 */
import { makeAutoObservable } from 'mobx';
import { toSeries } from '@/components/charts/series';
import { Load } from '@/core/loading/Load';
import type { ChartTimeRange } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

/** The periods that can be chosen. */
export const popularityRanges: ChartTimeRange[] = [
  'TIME_RANGE_WEEK',
  'TIME_RANGE_MONTH',
  'TIME_RANGE_THREE_MONTH',
];

/** How popular one strategy is, or all that the customer publishes. */
export class FinancialOperationStatisticStore {
  readonly statistic = new Load(() =>
    vuzeduvozApi.fetchTraderStrategyStatistic(this.strategyID, this.chartTimeRange),
  );
  /** "TIME_RANGE_EMPTY" until somebody chooses. */
  chartTimeRange: ChartTimeRange = 'TIME_RANGE_EMPTY';

  constructor(public strategyID?: string) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get activeTimeRangeTab() {
    // Gives -1, and so no active tab, for a period that is not among the three.
    return popularityRanges.indexOf(this.chartTimeRange);
  }

  get lines() {
    return this.statistic.data?.popularityChart?.lines ?? [];
  }

  get chartData() {
    return this.lines.map(toSeries);
  }

  fetchStatistic(strategyID?: string) {
    // Without an argument this clears the strategy and asks for all of them; the period stays.
    this.strategyID = strategyID;
    return this.statistic.load();
  }

  setActiveTimeRangeTab(index: number) {
    // An index outside 0 to 2 keeps the period, and the load is repeated for it.
    this.chartTimeRange = popularityRanges[index] ?? this.chartTimeRange;
    this.statistic.load();
  }

  /** One week of all strategies. */
  reset() {
    // Set before the fetch, which would otherwise ask for the previous period.
    this.chartTimeRange = 'TIME_RANGE_WEEK';
    this.fetchStatistic();
  }
}
