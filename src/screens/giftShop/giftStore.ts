import { makeAutoObservable } from 'mobx';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { customerStore } from '@/core/session/signOut';
import { type Gift, type GiftCategory, giftsApi } from './giftsApi';

/** What all views of the gift shop share: the customer's Crowns and target, and the gifts. */
export class GiftWidgetStore {
  readonly giftsLoad = new Load(giftsApi.fetchGifts);
  private readonly widgetLoad = new Load(giftsApi.fetchWidgetInfo, { isQuiet: true });
  private readonly joining = new Operation({
    send: giftsApi.joinNow,
    refresh: () => this.fetchWidgetData(),
    isDone: () => this.isRegistered,
  });
  private readonly targeting = new Operation<unknown, [giftID: string]>({
    send: (headers, giftID) => giftsApi.setGiftTarget(giftID, headers),
    refresh: () => this.fetchWidgetData(),
    isDone: (giftID) => this.giftData?.targetGift?.giftID === giftID,
  });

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

  get isJoining() {
    return this.joining.isRunning;
  }

  get isUpdatingTarget() {
    return this.targeting.isRunning;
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

  joinNow() {
    return this.joining.perform();
  }

  /** Goes on once the gift is the one that the customer saves for. */
  setAsTarget({ id }: Pick<Gift, 'id'>, goOn = () => {}) {
    const take = () => {
      this.markTarget(id);
      goOn();
    };
    return this.targeting.perform(take, id);
  }

  /** The gifts of a category, or of all where there is none at that position. */
  getGifts(index: number) {
    return this.gifts[index]?.items ?? this.gifts.flatMap(({ items }) => items);
  }

  isReachedBalanceForGift(price: number | string = 0) {
    return Number.parseFloat(this.giftData?.balance ?? '') >= Number.parseFloat(String(price));
  }

  clear() {
    this.widgetLoad.clear();
    this.giftsLoad.clear();
  }

  private markTarget(id: string) {
    if (!this.giftsLoad.data) return;
    this.giftsLoad.set({
      items: this.gifts.map(({ title, items }) => ({
        title,
        items: items.map((gift) => ({ ...gift, isTarget: gift.id === id })),
      })),
    });
  }
}

export const giftStore = customerStore(new GiftWidgetStore());
