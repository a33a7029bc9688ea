/*
 * Keeps what the chart shows: the filters proposed by the server, the customer's own choices laid
 * over them, and the loaded performance. Getters merge the two layers, so choices survive a reload
 * of the filters. Filters must load before the statistic, whose request is built from them.
 * Changes to the tab or the total fetch at once, while a changed set of accounts waits for
 * fetchStatistic.
 */
import { makeAutoObservable } from 'mobx';
import { toSeries } from '@/components/charts/series';
import type { BackendId } from '@/core/accounts/types';
import { Load } from '@/core/loading/Load';
import { forSearch } from '@/utils/forSearch';
import { timeRangeTitles } from '../timeRanges';
import type { ChartTimeRange, PerformanceFilterAccount } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

/** What the customer's copies brought, by account and in all. */
export class PerformanceOverviewStore {
  /** What there is to choose from, and what is proposed. */
  readonly filters = new Load(vuzeduvozApi.fetchPerformanceFilters);
  /**
   * The function reads the getters at each load, so a change must be stored before load is called.
   */
  readonly performance = new Load(() =>
    vuzeduvozApi.fetchPerformance({
      chartTimeRange: this.chartTimeRange,
      isShowTotal: this.showTotal,
      chartAccountIDs: this.selectedAccounts.map(({ accountID }) => accountID),
    }),
  );
  /**
   * An index into the filters' time ranges, in the same order as tabs.
   */
  activeTab = 0;
  filterAccountQuery = '';
  /**
   * Holds only accounts the customer has touched; the rest follow the server's proposal.
   */
  private readonly chosenAccounts = new Map<BackendId, boolean>();
  /**
   * Undefined means no choice yet. The explicit initialiser makes sure the property exists when
   * makeAutoObservable looks for fields to observe.
   */
  private isTotalChosen?: boolean = undefined;

  constructor() {
    // Methods such as fetchStatistic are passed as bare callbacks, so they need to be bound.
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get accounts() {
    // A stored false wins over a proposed true, as ?? falls back only when there is no entry.
    return (this.filters.data?.accounts ?? []).map((account) => ({
      ...account,
      isSelected: this.chosenAccounts.get(account.accountID) ?? account.isSelected,
    }));
  }

  get selectedAccounts() {
    return this.accounts.filter(({ isSelected }) => isSelected);
  }

  get isAllAccountsSelected() {
    return this.selectedAccounts.length === this.accounts.length;
  }

  /** Without an account there is nothing else to show. */
  get showTotal() {
    // The customer's choice goes first, then the server's proposal, then true.
    const isWanted = this.isTotalChosen ?? this.filters.data?.isShowTotal ?? true;
    return this.selectedAccounts.length === 0 || isWanted;
  }

  /** Those that the search finds; the closed ones come last. */
  get sortedAccounts() {
    const query = forSearch(this.filterAccountQuery);
    const found = this.accounts.filter(({ accountName }) => forSearch(accountName).includes(query));
    // The sort is stable: open B, closed A, open C become B, C, A. It works on the new array made
    // by filter, so accounts keeps its order.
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
    // If the filters fail to load, no statistic is requested.
    if (await this.filters.load()) this.fetchStatistic();
  }

  /** For each time that the copies come anew: the choice stays. */
  lookAgain() {
    if (this.filters.isOld()) this.fetchFilters();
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
    this.choose(() => {
      this.isTotalChosen = isShowTotal;
    });
  }

  toggleSelectedAccount({ accountID, isSelected }: PerformanceFilterAccount) {
    this.choose(() => {
      // The account comes as it was drawn, so its isSelected is the state before the tap.
      this.chosenAccounts.set(accountID, !isSelected);
      // Unticking the last account also records the total as chosen, so it stays on when an
      // account is ticked again.
      if (this.selectedAccounts.length === 0) this.isTotalChosen = true;
    });
  }

  selectAllAccounts() {
    // Taken before the loop, because the getter changes as soon as the first entry is written.
    const isSelected = !this.isAllAccountsSelected;
    this.choose(() => {
      for (const { accountID } of this.accounts) this.chosenAccounts.set(accountID, isSelected);
    });
  }

  /** The total shows at once; accounts wait until their sheet has closed. */
  private choose(change: () => void) {
    // Compares the effective total, not the raw choice. With the total off, unticking the last
    // account turns it from false to true and fetches at once; with the total already on, nothing
    // is fetched until the sheet closes.
    const wasTotal = this.showTotal;
    change();
    if (this.showTotal !== wasTotal) this.fetchStatistic();
  }
}
