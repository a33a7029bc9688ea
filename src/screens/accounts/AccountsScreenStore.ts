import { makeAutoObservable } from 'mobx';
import type { AccountsEmptyState } from '@/components/accounts/AccountsEmptyView';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { lookAtAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import type { AccountKind } from '@/core/accounts/types';
import { ArchivedAccountsStore } from './ArchivedAccountsStore';

export type AccountsTabKey = 'all' | 'real' | 'demo' | 'archived';

const accountsTabs: { key: AccountsTabKey; title: string }[] = [
  { key: 'all', title: 'all' },
  { key: 'real', title: 'ACCOUNT_TYPE_REAL' },
  { key: 'demo', title: 'ACCOUNT_TYPE_DEMO' },
  { key: 'archived', title: 'archived' },
];

const emptyStates: Record<AccountsTabKey, AccountsEmptyState> = {
  all: { title: 'accountsEmptyAllTitle', action: 'accountsEmptyAllAction' },
  real: { title: 'accountsEmptyRealTitle', action: 'accountsEmptyRealAction' },
  demo: { title: 'accountsEmptyDemoTitle', action: 'accountsEmptyDemoAction' },
  archived: {
    title: 'archivedAccountsEmptyTitle',
    description: 'archivedAccountsEmptyDescription',
  },
};

/** Which accounts are listed: those in use come from the shared store, the archived from its own. */
export class AccountsScreenStore {
  readonly tabs = accountsTabs;
  readonly archivedStore = new ArchivedAccountsStore();

  constructor(public selectedTab: AccountsTabKey = 'all') {
    makeAutoObservable(this, { tabs: false }, { autoBind: true });
  }

  get activeTab() {
    return this.tabs.findIndex(({ key }) => key === this.selectedTab);
  }

  get emptyState() {
    return emptyStates[this.selectedTab];
  }

  /** What the "add" button opens. */
  get createAccountType(): AccountKind {
    return this.selectedTab === 'demo' ? 'PAAT_DEMO' : 'PAAT_REAL';
  }

  /** The accounts in use; the archived ones have a list of their own. */
  get accounts() {
    const { realAccounts, demoAccounts } = accountsWalletsStore;
    if (this.selectedTab === 'real') return realAccounts;
    return this.selectedTab === 'demo' ? demoAccounts : [...realAccounts, ...demoAccounts];
  }

  fetchInitial() {
    accountsWalletsStore.fetchAccounts();
    this.fetchArchived();
  }

  lookAgain() {
    lookAtAccountsAndWallets();
    if (this.selectedTab === 'archived') this.archivedStore.lookAgain();
  }

  setActiveTab(index: number) {
    const tab = this.tabs[index];
    if (!tab) return;
    this.selectedTab = tab.key;
    this.fetchArchived();
  }

  private fetchArchived() {
    if (this.selectedTab === 'archived') this.archivedStore.fetchArchivedAccounts();
  }
}
