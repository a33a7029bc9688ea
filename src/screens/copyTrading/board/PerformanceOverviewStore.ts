import { makeAutoObservable } from 'mobx';
import { toSeries } from '@/components/charts/series';
import { Load } from '@/core/loading/Load';
import { forSearch } from '@/utils/forSearch';
import { timeRangeTitles } from '../timeRanges';
import type { ChartTimeRange, PerformanceFilterAccount, PerformanceFilters } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

/** What the customer's copies brought, by account and in all. */
export class PerformanceOverviewStore {
  /** What there is to choose from, with the choice. */
  readonly filters = new Load(vuzeduvozApi.fetchPerformanceFilters);
  readonly performance = new Load(() =>
    vuzeduvozApi.fetchPerformance({
      chartTimeRange: this.chartTimeRange,
      isShowTotal: this.showTotal,
      chartAccountIDs: this.selectedAccounts.map(({ accountID }) => accountID),
    }),
  );
  activeTab = 0;
  filterAccountQuery = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get accounts() {
    return this.filters.data?.accounts ?? [];
  }

  get selectedAccounts() {
    return this.accounts.filter(({ isSelected }) => isSelected);
  }

  get isAllAccountsSelected() {
    return this.selectedAccounts.length === this.accounts.length;
  }

  /** Without an account there is nothing else to show. */
  get showTotal() {
    return this.selectedAccounts.length === 0 || (this.filters.data?.isShowTotal ?? true);
  }

  /** Those that the search finds; the closed ones come last. */
  get sortedAccounts() {
    const query = forSearch(this.filterAccountQuery);
    const found = this.accounts.filter(({ accountName }) => forSearch(accountName).includes(query));
    return found.sort((a, b) => Number(a.isSubscriptionClosed) - Number(b.isSubscriptionClosed));
  }

  get tabs() {
    return (this.filters.data?.timeRanges ?? []).map(({ value }) => ({
      title: timeRangeTitles[value],
    }));
  }

  get chartTimeRange(): ChartTimeRange {
    return this.filters.data?.timeRanges?.[this.activeTab]?.value ?? 'TIME_RANGE_WEEK';
  }

  get chart() {
    return this.performance.data?.charts?.[0];
  }

  get chartData() {
    return (this.chart?.lines ?? []).map(toSeries);
  }

  async fetchFilters() {
    if (await this.filters.load()) this.fetchStatistic();
  }

  fetchStatistic() {
    this.performance.load();
  }

  setActiveTab(index: number) {
    this.activeTab = index;
    this.fetchStatistic();
  }

  setFilterAccountQuery(text: string) {
    this.filterAccountQuery = text;
  }

  toggleShowTotalProfit(isShowTotal: boolean) {
    this.choose({ isShowTotal });
  }

  toggleSelectedAccount({ accountID }: PerformanceFilterAccount) {
    const accounts = this.accounts.map((account) =>
      account.accountID === accountID ? { ...account, isSelected: !account.isSelected } : account,
    );
    const hasChoice = accounts.some(({ isSelected }) => isSelected);
    this.choose(hasChoice ? { accounts } : { accounts, isShowTotal: true });
  }

  selectAllAccounts() {
    const isSelected = !this.isAllAccountsSelected;
    this.choose({ accounts: this.accounts.map((account) => ({ ...account, isSelected })) });
  }

  /** The total shows at once; accounts wait until their sheet has closed. */
  private choose(changes: PerformanceFilters) {
    const wasTotal = this.showTotal;
    this.filters.set({ ...this.filters.data, ...changes });
    if (this.showTotal !== wasTotal) this.fetchStatistic();
  }
}
