import { makeAutoObservable } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { BackendId, TradingAccount } from '@/core/accounts/types';

export const frequencies = {
  daily: 'subscribeDaily',
  weekly: 'subscribeWeekly',
  monthly: 'subscribeMonthly',
} as const;
export type Frequency = keyof typeof frequencies;

export interface StatementAccountEntry {
  item: TradingAccount;
  notificationType?: Frequency;
}

/** How often the customer wants statements of each account, while the screen is open. */
export class StatementsStore {
  activeTab = 0;
  /** By the account's id. */
  private choices = new Map<BackendId, Frequency | undefined>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get accounts(): StatementAccountEntry[] {
    return accountsWalletsStore.accounts.map((item) => ({
      item,
      notificationType: this.choices.get(item.accountID),
    }));
  }

  get tabs() {
    return [
      { title: 'all' },
      { title: 'mt4', isDisabled: this.mt4.length === 0 },
      { title: 'mt5', isDisabled: this.mt5.length === 0 },
    ];
  }

  get mt4() {
    return this.accounts.filter(({ item }) => item.platform === 'PAAP_MT4');
  }

  get mt5() {
    return this.accounts.filter(({ item }) => item.platform === 'PAAP_MT5');
  }

  get shown() {
    return [this.accounts, this.mt4, this.mt5][this.activeTab] ?? [];
  }

  setActiveTab(index: number) {
    this.activeTab = index;
  }

  isChosenForAll(frequency: Frequency) {
    return this.accounts.every(({ notificationType }) => notificationType === frequency);
  }

  /** A second press takes the choice back. */
  onNotificationChangePress(
    { item, notificationType }: StatementAccountEntry,
    frequency: Frequency,
  ) {
    this.choices.set(item.accountID, notificationType === frequency ? undefined : frequency);
  }

  onNotificationChangeAllPress(frequency: Frequency) {
    const next = this.isChosenForAll(frequency) ? undefined : frequency;
    for (const { item } of this.accounts) this.choices.set(item.accountID, next);
  }
}
