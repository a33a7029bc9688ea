/*
 * Holds the chosen tab of copy trading and loads the customer's own strategies. `refresh` runs the
 * same load as a plain fetch and adds a flag around it.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { Load } from '@/core/loading/Load';
import { investorTab } from '@/core/navigation/copyTradingTabs';
import { vuzeduvozApi } from './vuzeduvozApi';

/** Which part of copy trading shows, and the strategies that the customer publishes. */
export class VuzeduvozStore {
  readonly traderStrategies = new Load(vuzeduvozApi.fetchTraderStrategies);
  isRefreshing = false;

  constructor(public activeTab = investorTab) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get tabs() {
    return [{ title: 'investBoard' }, { title: 'traderArea' }, { title: 'all_strategies' }];
  }

  get strategies() {
    return this.traderStrategies.data?.items ?? [];
  }

  setActiveTab(index: number) {
    this.activeTab = index;
  }

  fetchTraderStrategies() {
    return this.traderStrategies.load();
  }

  async refresh() {
    // A second refresh during the first is dropped, not queued.
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    await this.fetchTraderStrategies();
    // What follows an `await` no longer belongs to the MobX action, so this change needs its own.
    runInAction(() => {
      this.isRefreshing = false;
    });
  }
}
