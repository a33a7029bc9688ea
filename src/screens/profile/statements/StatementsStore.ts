import { makeAutoObservable } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { TradingAccount } from '@/core/accounts/types';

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
  accounts: StatementAccountEntry[] = accountsWalletsStore.accounts.map((item) => ({
    item,
    notificationType: undefined,
  }));

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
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
  onNotificationChangePress(entry: StatementAccountEntry, frequency: Frequency) {
    entry.notificationType = entry.notificationType === frequency ? undefined : frequency;
  }

  onNotificationChangeAllPress(frequency: Frequency) {
    const next = this.isChosenForAll(frequency) ? undefined : frequency;
    for (const entry of this.accounts) entry.notificationType = next;
  }
}
