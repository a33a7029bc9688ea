import { makeAutoObservable, runInAction } from 'mobx';
import { log } from '@/platform/log';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import { createNewest } from '../loading/newest';
import { httpError } from '../reporting/errors';
import { currentUserStore } from '../session/currentUserStore';
import { onSignOut } from '../session/signOut';
import { accountTransferModel } from './transferModels';
import type { BackendId, TradingAccount, TransferModel, Wallet } from './types';

const newest = createNewest();

/** The customer's active trading accounts and wallets, each list in the backend's order. */
export class AccountsWalletsStore {
  accounts: TradingAccount[] = [];
  wallets: Wallet[] = [];
  /** No fetch has ended since the start or the last sign-out. */
  isLoadingAccounts = true;
  isLoadingWallets = true;
  /** The last fetch brought nothing: an empty list then does not mean that there is no money. */
  hasAccountsFailed = false;
  hasWalletsFailed = false;
  private accountsFetch?: Promise<boolean | undefined> = undefined;

  constructor() {
    makeAutoObservable<this, 'accountsFetch'>(this, { accountsFetch: false }, { autoBind: true });
  }

  get realAccounts() {
    return this.accounts.filter(({ type }) => type === 'PAAT_REAL');
  }

  get demoAccounts() {
    return this.accounts.filter(({ type }) => type === 'PAAT_DEMO');
  }

  /** Currencies, in lower case, in which no further wallet can be opened. */
  get excludedWalletCurrencies() {
    return [...this.wallets.map(({ currency }) => currency.toLowerCase()), 'ib'];
  }

  findWalletByCurrency(currency: string) {
    const wanted = currency.toLowerCase();
    return this.wallets.find((wallet) => wallet.currency.toLowerCase() === wanted);
  }

  findWalletById(walletID: BackendId) {
    return this.wallets.find((wallet) => wallet.walletID === walletID);
  }

  findAccountById(accountID: BackendId) {
    return this.accounts.find((account) => String(account.accountID) === String(accountID));
  }

  /** False after an error, nothing without a customer; an overtaken fetch waits for the newest. */
  fetchAccounts(): Promise<boolean | undefined> {
    this.accountsFetch = this.loadAccounts();
    return this.accountsFetch;
  }

  async fetchWallets() {
    const isNewest = newest.begin('wallets');
    const answer = await api.fetchWallets();
    if (!isNewest()) return;
    runInAction(() => {
      const isUsable = !isResponseError(answer) && currentUserStore.isUserPresent;
      this.isLoadingWallets = false;
      this.hasWalletsFailed = !isUsable;
      if (isUsable) this.wallets = answer.data.items ?? [];
    });
    if (isResponseError(answer)) httpError(answer);
  }

  clear() {
    log('[AccountsWalletsStore.clear]');
    this.accounts = [];
    this.wallets = [];
    this.isLoadingAccounts = true;
    this.isLoadingWallets = true;
    this.hasAccountsFailed = false;
    this.hasWalletsFailed = false;
    this.accountsFetch = undefined;
  }

  private async loadAccounts() {
    if (!currentUserStore.isUserPresent) {
      this.isLoadingAccounts = false;
      this.hasAccountsFailed = true;
      return undefined;
    }
    const isNewest = newest.begin('accounts');
    const answer = await api.fetchAccounts();
    if (!isNewest()) return this.accountsFetch;
    const isFailed = isResponseError(answer);
    runInAction(() => {
      this.isLoadingAccounts = false;
      this.hasAccountsFailed = isFailed;
      if (!isFailed) this.accounts = answer.data.items;
    });
    return isFailed ? httpError(answer) : true;
  }
}

export const accountsWalletsStore = new AccountsWalletsStore();

onSignOut(accountsWalletsStore.clear);

/** Where a deposit goes that names no account: the first real one. */
export function getFirstRealAccountDepositTransferModel(): TransferModel | undefined {
  const [account] = accountsWalletsStore.realAccounts;
  return account && { ...accountTransferModel(account), isFixRate: account.isFixRate === true };
}
