import { makeAutoObservable, runInAction } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';
import { customerStore, whileSignedIn } from '@/core/session/signOut';
import { type Gift, type GiftCategory, giftsApi } from './giftsApi';

/** What all views of the gift shop share: the customer's Crowns and target, and the gifts. */
export class GiftWidgetStore {
  isJoining = false;
  isUpdatingTarget = false;
  readonly giftsLoad = new Load(giftsApi.fetchGifts);
  private readonly widgetLoad = new Load(giftsApi.fetchWidgetInfo, { isQuiet: true });

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get giftData() {
    return this.widgetLoad.data?.widgetInfo;
  }

  get gifts(): GiftCategory[] {
    const categories = this.giftsLoad.data?.items ?? [];
    return categories.map(({ title, items = [] }) => ({ title, items }));
  }

  /** Also before the first load has ended. */
  get isGiftsLoading() {
    return this.giftsLoad.isLoading || this.giftsLoad.isInitialLoading;
  }

  get isRegistered() {
    return this.giftData?.isRegistered === true;
  }

  async fetchWidgetData() {
    await this.widgetLoad.load();
  }

  /** For each time that the customer's Crowns come on screen. */
  lookAgain() {
    return this.widgetLoad.lookAgain();
  }

  async fetchGifts() {
    await this.giftsLoad.load();
  }

  async joinNow() {
    if (this.isJoining) return;
    this.isJoining = true;
    const answer = await whileSignedIn(giftsApi.joinNow());
    if (!answer) return;
    if (isResponseError(answer)) httpError(answer);
    // Also after a failure: only the state tells whether the customer is a member by now.
    await this.fetchWidgetData();
    runInAction(() => {
      this.isJoining = false;
    });
  }

  /** True once the gift is the one that the customer saves for. */
  async setAsTarget({ id }: Pick<Gift, 'id'>) {
    if (this.isUpdatingTarget) return false;
    this.isUpdatingTarget = true;
    const answer = await whileSignedIn(giftsApi.setGiftTarget(id));
    if (!answer) return false;
    const isDone = !isResponseError(answer);
    if (isDone) this.markTarget(id);
    else httpError(answer);
    await this.fetchWidgetData();
    runInAction(() => {
      this.isUpdatingTarget = false;
    });
    return isDone;
  }

  /** The gifts of a category, or of all where there is none at that position. */
  getGifts(index: number) {
    return this.gifts[index]?.items ?? this.gifts.flatMap(({ items }) => items);
  }

  isReachedBalanceForGift(price: number | string) {
    return Number.parseFloat(this.giftData?.balance ?? '') >= Number.parseFloat(String(price));
  }

  clear() {
    this.widgetLoad.clear();
    this.giftsLoad.clear();
    this.isJoining = false;
    this.isUpdatingTarget = false;
  }

  private markTarget(id: string) {
    this.giftsLoad.set({
      items: this.gifts.map(({ title, items }) => ({
        title,
        items: items.map((gift) => ({ ...gift, isTarget: gift.id === id })),
      })),
    });
  }
}

export const giftStore = customerStore(new GiftWidgetStore());
