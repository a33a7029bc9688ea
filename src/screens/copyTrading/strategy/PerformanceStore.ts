/*
 * Holds which period, which chart and which lines of a strategy's performance are on screen, and
 * turns the loaded answer into data for tabs, pills and chart. A change of period loads again,
 * while a change of chart only picks another part of the answer already held. The getters derive
 * from that answer and the two tab indexes, so MobX works them out anew when either changes.
 */
import { makeAutoObservable } from 'mobx';
import { toSeries } from '@/components/charts/series';
import { Load } from '@/core/loading/Load';
import { timeRangeTitles } from '../timeRanges';
import type { ChartTimeRange } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

/**
 * The order is that of the tabs: a tab's index is looked up here, so index 4 asks for the week.
 */
const ranges: ChartTimeRange[] = [
  'TIME_RANGE_OVERALL',
  'TIME_RANGE_SIX_MONTH',
  'TIME_RANGE_THREE_MONTH',
  'TIME_RANGE_MONTH',
  'TIME_RANGE_WEEK',
];

const moneyChart = 0;

/** How a strategy did in a period, in money and in gain. */
export class PerformanceStore {
  readonly performance = new Load(() =>
    vuzeduvozApi.fetchPerformanceChart(this.strategyID, this.chartTimeRange),
  );
  activeTimeRangeTab = ranges.indexOf('TIME_RANGE_WEEK');
  activeChartTypeTab = moneyChart;
  /** Titles of the lines that the customer has switched off. */
  private hidden: string[] = [];

  constructor(private readonly strategyID: string) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get chartTimeRange() {
    return ranges[this.activeTimeRangeTab] ?? 'TIME_RANGE_WEEK';
  }

  get tabsChartRange() {
    return ranges.map((range) => ({ title: timeRangeTitles[range] }));
  }

  /**
   * Empty until the first answer, and never more than two tabs, even if more charts arrive.
   */
  get tabsChartType() {
    return (this.performance.data?.charts ?? []).slice(0, 2).map(({ title }) => ({ title }));
  }

  private get lines() {
    return this.performance.data?.charts?.[this.activeChartTypeTab]?.lines ?? [];
  }

  /** One pill a line. */
  get filterBtn() {
    return this.lines.map(({ title, color }) => ({
      title,
      color,
      isActive: !this.hidden.includes(title),
    }));
  }

  /** Of the gain only the first line shows. */
  get chartData() {
    // Lines and pills share their indexes, so the pill at index 1 decides on the line at index 1.
    const shown =
      this.activeChartTypeTab === moneyChart
        ? this.lines.filter((_, index) => this.filterBtn[index]?.isActive)
        : this.lines.slice(0, 1);
    return shown.map(toSeries);
  }

  fetchPerformance() {
    return this.performance.load();
  }

  /** The last line stays on. */
  onPressFilter(title: string) {
    // Counted before the change: with one pill active, a press on it does nothing, while a press
    // on a hidden one still brings it back.
    const active = this.filterBtn.filter(({ isActive }) => isActive);
    if (this.hidden.includes(title)) this.hidden = this.hidden.filter((item) => item !== title);
    else if (active.length > 1) this.hidden = [...this.hidden, title];
  }

  setActiveTimeRangeTab(index: number) {
    this.activeTimeRangeTab = index;
    this.fetchPerformance();
  }

  setActiveChartType(index: number) {
    this.activeChartTypeTab = index;
    // Hidden titles belong to the chart being left, so the next one starts with its lines all on.
    this.hidden = [];
  }
}
