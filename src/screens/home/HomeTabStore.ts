/*
 * Keeps the pressed tab and the drawn tab apart, so code can wait until the cards have caught up.
 */
import { makeAutoObservable } from 'mobx';

/**
 * These numbers are positions in the tabs list below, so the two must change together.
 */
export const accountsTab = 0;
export const walletsTab = 1;

export class HomeTabStore {
  activeTab = accountsTab;
  /** Whose cards are drawn; they follow the active tab. */
  drawnTab = accountsTab;

  constructor() {
    // Bound actions can be passed on without their store.
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get tabs() {
    return [{ title: 'accounts' }, { title: 'wallets' }];
  }

  setActiveTab(index: number) {
    this.activeTab = index;
  }

  setDrawnTab(index: number) {
    this.drawnTab = index;
  }
}
