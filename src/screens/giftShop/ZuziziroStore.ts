/*
 * Holds the choices made on the gift shop's screen and the paged history that depends on them.
 * Changing the filter or switching to the history starts the pages over, while gifts and balance
 * remain in the shared giftStore.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { PagedLoad } from '@/core/loading/PagedLoad';
import { giftStore } from './giftStore';
import { giftsApi, type HistoryFilter } from './giftsApi';

/**
 * Lies outside the positions of an array, so it cannot clash with a category.
 */
export const allGifts = -1;

/** What the screen of the gift shop shows. */
export class ZuziziroStore {
  /** Position of the chosen category. */
  selectedZuziziroIndex = allGifts;
  selectedZuziziroPresentationType: 'list' | 'history' = 'list';
  selectedHistoryTabs: HistoryFilter = 'ALL';
  isRefreshing = false;
  /** The gift whose card shows what can be done with it. */
  pressedGiftID?: string = undefined;
  /**
   * The filter is read at each request, not once, so a page always uses the current one.
   */
  readonly history = new PagedLoad((page, perPage) =>
    giftsApi.fetchHistoryOperations({ filter: this.selectedHistoryTabs, page, perPage }),
  );

  constructor() {
    // autoBind allows methods such as refresh to be passed as bare props.
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get historyOperations() {
    return this.history.items;
  }

  get isLoadingHistoryOperations() {
    const { isInitialLoading, isRefreshing, isLoadingMore } = this.history;
    return isInitialLoading || isRefreshing || isLoadingMore;
  }

  setSelectedZuziziroIndex(index: number) {
    this.selectedZuziziroIndex = index;
  }

  toggleSelectedHistoryTabs(filter: HistoryFilter) {
    this.selectedHistoryTabs = filter;
    // Comes after the assignment, because the request reads the filter.
    this.history.startOver();
  }

  setSelectedZuziziroPresentationType(type: 'list' | 'history') {
    this.selectedZuziziroPresentationType = type;
    this.selectedZuziziroIndex = allGifts;
    this.selectedHistoryTabs = 'ALL';
    if (type === 'history') this.history.startOver();
  }

  /** A second press hides it again. */
  pressGift(id: string) {
    // With "a" pressed, "b" moves the choice to "b", and "b" again clears it.
    this.pressedGiftID = this.pressedGiftID === id ? undefined : id;
  }

  async refresh() {
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    const isHistory = this.selectedZuziziroPresentationType === 'history';
    // For the gift list the first entry is simply false, which Promise.all accepts as done.
    await Promise.all([isHistory && this.history.fetchInitial(), giftStore.fetchWidgetData()]);
    // Code after an await is no longer inside the action, so the change needs one of its own.
    runInAction(() => {
      this.isRefreshing = false;
    });
  }

  fetchMoreHistoryOperations() {
    if (this.selectedZuziziroPresentationType === 'history') this.history.fetchMore();
  }
}
