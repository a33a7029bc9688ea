import { makeAutoObservable } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { Toggles } from '@/core/loading/Toggles';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { checkStrategyCopyingAvailable } from '../copyingAvailability';
import { createStopCopying } from '../stopCopying';
import type {
  CopySubscription,
  InvestorBoardInfo,
  StrategyItem,
  SubscriptionDraft,
} from '../types';
import { investorBoardApi, vuzeduvozApi } from '../vuzeduvozApi';

/** The customer's copies, and strategies for those who have none. */
export class InvestorBoardStore {
  readonly info = new Load(investorBoardApi.fetchInfo);
  readonly stopCopying = createStopCopying({
    refresh: () => this.fetchInfo(),
    running: () => this.activeOnly,
  });
  private readonly favorites = new Toggles(vuzeduvozApi.toggleFavoriteStrategy);
  /** The draft of which is being asked whether its strategy still takes investors. */
  checkingDraftID?: string = undefined;

  constructor() {
    makeAutoObservable(this, { stopCopying: false }, { autoBind: true });
  }

  get topStrategies() {
    return this.info.data?.topStrategies ?? [];
  }

  get activeOnly() {
    return this.info.data?.activeSubscriptions ?? [];
  }

  get closedOnly() {
    return this.info.data?.closedSubscriptions ?? [];
  }

  get draftsOnly() {
    return this.info.data?.subscriptionDrafts ?? [];
  }

  fetchInfo() {
    return this.info.load();
  }

  async toggleFavorite({ strategyID, isFavorites }: StrategyItem) {
    this.change({
      topStrategies: this.topStrategies.map((item) =>
        item.strategyID === strategyID ? { ...item, isFavorites: !isFavorites } : item,
      ),
    });
    // What is loaded meanwhile may be older than this.
    if (await this.favorites.turn(strategyID, !isFavorites)) this.fetchInfo();
  }

  /** Whether the draft may be continued. While one is asked about, the others may not. */
  async checkDraftCopyingAvailable({ draftID, strategy }: SubscriptionDraft) {
    if (this.checkingDraftID || !strategy) return false;
    this.setCheckingDraft(draftID);
    try {
      return await checkStrategyCopyingAvailable(strategy.strategyID);
    } finally {
      this.setCheckingDraft();
    }
  }

  private setCheckingDraft(draftID?: string) {
    this.checkingDraftID = draftID;
  }

  /** The draft goes at once; should the backend keep it, it comes back with the next load. */
  async deleteDraft({ draftID }: SubscriptionDraft) {
    this.change({
      subscriptionDrafts: this.draftsOnly.filter((draft) => draft.draftID !== draftID),
    });
    const answer = await whileSignedIn(investorBoardApi.deleteSubscriptionDraft(draftID));
    if (answer) this.fetchInfo();
  }

  /** True once the backend has the new proportion; until then the card shows it already. */
  async updateProportion({ subscriptionID }: CopySubscription, value: number) {
    this.setProportion(subscriptionID, value);
    const answer = await whileSignedIn(
      vuzeduvozApi.updateStrategyProportion(subscriptionID, String(value)),
    );
    if (!answer) return false;
    // What was asked for meanwhile may be older. After a failure only the backend knows what holds.
    this.fetchInfo();
    return !isResponseError(answer) || httpError(answer);
  }

  private setProportion(subscriptionID: string, proportion: number) {
    this.change({
      activeSubscriptions: this.activeOnly.map((copy) =>
        copy.subscriptionID === subscriptionID ? { ...copy, proportion } : copy,
      ),
    });
  }

  private change(changes: Partial<InvestorBoardInfo>) {
    if (this.info.data) this.info.set({ ...this.info.data, ...changes });
  }
}
