import { makeAutoObservable, runInAction } from 'mobx';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { contestApi } from './contestApi';

export type ContestTabName = 'RATING' | 'LEADERBOARD';

/** The anniversary contest as one home tab and the screens opened from it know it. */
export class ContestStore {
  selectedContestTabs: ContestTabName = 'RATING';
  isRefreshing = false;
  private readonly info = new Load(contestApi.fetchContestInfo);
  private readonly widget = new Load(contestApi.fetchContestWidget, { isQuiet: true });
  private readonly registration = new Operation({
    send: contestApi.registerInContest,
    // What is known from before would say that the contest is over for this customer.
    refresh: () => {
      this.info.clear();
      return this.loadInfo();
    },
    isDone: () => this.hasJoined,
  });

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get contestData() {
    return this.info.data;
  }

  get widgetStatus() {
    return this.widget.data;
  }

  get isLoadingContest() {
    return this.info.isLoading;
  }

  get hasFailed() {
    return this.info.data === undefined && this.info.failure !== undefined;
  }

  get isRegistering() {
    return this.registration.isRunning;
  }

  private get hasJoined() {
    return this.contestData?.participant.status === 'STATUS_ACTIVE';
  }

  get contestTabs() {
    const tabs: ContestTabName[] = [];
    if (this.contestData?.rating) tabs.push('RATING');
    if (this.contestData?.leaderboard) tabs.push('LEADERBOARD');
    return tabs;
  }

  setSelectedContestTab(tab: ContestTabName) {
    this.selectedContestTabs = tab;
  }

  async fetchContestInfo() {
    if (!this.isLoadingContest) await this.loadInfo();
  }

  async lookAgain() {
    if (this.info.isOld()) await this.fetchContestInfo();
  }

  async fetchWidgetInfo() {
    await this.widget.load();
  }

  /** Goes on once the customer takes part, be it since another tab, and the contest is loaded anew. */
  async registerInContest(goOn: () => void) {
    if (this.isRegistering) return;
    if (!(await this.registration.perform(goOn)) && this.hasJoined) goOn();
  }

  async refresh() {
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    await this.loadInfo();
    runInAction(() => {
      this.isRefreshing = false;
    });
  }

  private async loadInfo() {
    if (!(await this.info.load())) return;
    const { rating, leaderboard } = this.contestData ?? {};
    if (!rating?.items?.length && leaderboard) this.setSelectedContestTab('LEADERBOARD');
  }
}
