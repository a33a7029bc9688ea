import { makeAutoObservable, observableRef } from 'mobx';
import { Load } from '@/core/loading/Load';
import { allContestApi, type DemoContestFilters, initialContestFilters } from '../contestsApi';

/** Both lists of one contests screen. Each keeps the answer to its newest question. */
export class AllContestsStore {
  readonly tabs = [{ title: 'Ongoing' }, { title: 'Finished' }];
  activeTab = 0;
  filters = initialContestFilters();
  readonly active = new Load(allContestApi.activeContests);
  readonly finished = new Load(() => allContestApi.finishedContests(this.filters));

  constructor() {
    makeAutoObservable(this, { tabs: false, filters: observableRef }, { autoBind: true });
  }

  get activeContests() {
    return this.active.data?.items ?? [];
  }

  get finishedContests() {
    return this.finished.data?.items ?? [];
  }

  /** The finished ones are searched, or narrowed down. */
  get isFiltered() {
    return Object.entries(this.filters).some(([key, value]) => key.startsWith('filter.') && value);
  }

  setActiveTab(index: number) {
    this.activeTab = index;
  }

  /** Whoever comes back from the contest sees it before the list has been loaded anew. */
  markJoined(contestName: string) {
    const items = this.activeContests.map((contest) =>
      contest.contestName === contestName
        ? { ...contest, participantStatus: 'PAPS_ACTIVE' as const }
        : contest,
    );
    if (this.active.data) this.active.set({ items });
  }

  fetchActiveContests() {
    return this.active.load();
  }

  fetchFinishedContests() {
    return this.finished.load();
  }

  lookAgain() {
    this.active.lookAgain();
    this.finished.lookAgain();
  }

  toggleIsOnlyMine() {
    this.setFilter({ ...this.filters, 'filter.isOnlyMine': !this.filters['filter.isOnlyMine'] });
  }

  filterNameChange(name: string) {
    this.setFilter({ ...this.filters, 'filter.name': name });
  }

  resetFilters() {
    this.setFilter(initialContestFilters());
  }

  setFilter(filters: DemoContestFilters) {
    this.filters = filters;
    // That nothing was found answers only the question before.
    if (this.finishedContests.length === 0) this.finished.clear();
    this.fetchFinishedContests();
  }
}
