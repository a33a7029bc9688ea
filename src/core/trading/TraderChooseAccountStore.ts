import { makeAutoObservable, observable, observableRef, runInAction } from 'mobx';
import { isSameId } from '../accounts/isSameId';
import type { BackendId } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import { Load } from '../loading/Load';
import { saveMtPassword } from './saveMtPassword';
import type { TradeAccount, TradeAccountState } from './types';

/** False: the customer may go on to trade with an account that takes no orders at the moment. */
export const IS_READ_ONLY_ACCOUNT_TRADE_BLOCKED = false;

const tradableStates: (TradeAccountState | undefined)[] = [
  'ACCOUNT_STATE_ACTIVE',
  ...(IS_READ_ONLY_ACCOUNT_TRADE_BLOCKED ? [] : (['ACCOUNT_STATE_READ_ONLY'] as const)),
];

const allTab = 'all';

interface Picking {
  /** Turns to the tab of the account, now and when the list arrives. */
  syncActiveTab?: boolean;
  isOnScreen?: boolean;
}

/** Its records are live: what is written into one shows wherever the record is shown. */
async function fetchLiveAccounts() {
  const answer = await api.fetchTradeAccounts();
  if (!isResponseError(answer)) answer.data = observable({ items: answer.data.items ?? [] });
  return answer;
}

/**
 * The accounts to trade with, by type, and which of them is picked. The trade tab has one of its
 * own, and so does each contest page.
 */
export class TraderChooseAccountStore {
  /** The account picked in the list. */
  selectedAccountId?: BackendId = undefined;
  /** Anew for each account that is picked elsewhere than in the list, which then shows its row. */
  pickedElsewhere?: object = undefined;
  /** The account whose web terminal is open. */
  actualAccountId?: BackendId = undefined;
  /** Another screen has picked the account: its tab comes up when the list arrives. */
  private shouldSyncTabWithSelectedAccount = false;
  private activeTitle: string = allTab;
  private readonly list = new Load(fetchLiveAccounts);

  constructor() {
    makeAutoObservable<this, 'shouldSyncTabWithSelectedAccount'>(
      this,
      { shouldSyncTabWithSelectedAccount: false, pickedElsewhere: observableRef },
      { autoBind: true },
    );
  }

  /** Neither a list nor a failure to show: so it is again while a first failure is tried again. */
  get isInitialLoading() {
    return this.list.isInitialLoading;
  }

  /** There is no list, since it could not be loaded. */
  get hasFailed() {
    return this.list.data === undefined && this.list.failure !== undefined;
  }

  get tradeAccounts(): TradeAccount[] {
    return this.list.data?.items ?? [];
  }

  get tabs(): { title: string; isDisabled?: boolean }[] {
    const types = new Set(this.tradeAccounts.map(({ type }) => type));
    return [{ title: allTab }, ...[...types].map((title) => ({ title, isDisabled: false }))];
  }

  get activeTab() {
    return Math.max(
      this.tabs.findIndex(({ title }) => title === this.activeTitle),
      0,
    );
  }

  /** Those of the active tab. */
  get accounts() {
    if (this.activeTab === 0) return this.tradeAccounts;
    return this.tradeAccounts.filter(({ type }) => type === this.activeTitle);
  }

  get selectedAccount() {
    return this.accounts.find(({ accountID }) => isSameId(accountID, this.selectedAccountId));
  }

  get actualAccount() {
    return this.accounts.find(({ accountID }) => isSameId(accountID, this.actualAccountId));
  }

  get isContinueButtonDisabled() {
    return !this.selectedAccount || !tradableStates.includes(this.selectedAccount.state);
  }

  /** False after an error, which has been shown. */
  async fetchAccounts() {
    const isLoaded = await this.list.load();
    runInAction(() => {
      if (this.shouldSyncTabWithSelectedAccount) this.syncActiveTabWithSelectedAccount();
      // The last account of the active tab may have gone.
      if (this.activeTab === 0) this.activeTitle = allTab;
    });
    return isLoaded;
  }

  setActiveTab(index: number) {
    this.activeTitle = this.tabs[index]?.title ?? allTab;
  }

  selectAccount(
    accountID: BackendId,
    { syncActiveTab = false, isOnScreen = !syncActiveTab }: Picking = {},
  ) {
    this.selectedAccountId = accountID;
    this.pickedElsewhere = isOnScreen ? undefined : {};
    this.shouldSyncTabWithSelectedAccount = syncActiveTab;
    if (syncActiveTab) this.syncActiveTabWithSelectedAccount();
  }

  clearSelectedAccount() {
    this.selectedAccountId = undefined;
    this.shouldSyncTabWithSelectedAccount = false;
  }

  selectActualAccount(accountID: BackendId) {
    this.actualAccountId = accountID;
  }

  /** Turns to the tab of the picked account, if that is in the list. */
  syncActiveTabWithSelectedAccount() {
    const account = this.findAccount(this.selectedAccountId);
    if (account) this.activeTitle = account.type;
  }

  /** False after a failure, which has been shown. */
  async generateAccountPassword(accountID: BackendId, password: string) {
    const saved = await saveMtPassword(accountID, password);
    if (!saved) return false;
    runInAction(() => {
      const account = this.findAccount(accountID);
      if (account) account.password = saved.password ?? '';
    });
    return true;
  }

  private findAccount(wanted?: BackendId) {
    return this.tradeAccounts.find(({ accountID }) => isSameId(accountID, wanted));
  }
}
