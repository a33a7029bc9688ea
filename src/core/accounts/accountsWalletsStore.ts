import { makeAutoObservable } from 'mobx';
import { log } from '@/platform/log';
import { textOf } from '@/utils/textOf';
import { api } from '../api/Api';
import { Load } from '../loading/Load';
import { currentUserStore } from '../session/currentUserStore';
import { customerStore } from '../session/signOut';
import { isSameId } from './isSameId';
import { accountTransferModel } from './transferModels';
import type { BackendId, TradingAccount, TransferModel, Wallet } from './types';

/** The customer's active trading accounts and wallets, each list in the backend's order. */
export class AccountsWalletsStore {
  private readonly accountsLoad = new Load(() => api.fetchAccounts());
  private readonly walletsLoad = new Load(() => api.fetchWallets());
  /** Asked for before the customer was known. */
  private isWithoutCustomer = false;

  constructor() {
    makeAutoObservable(this, { mayBeOld: false }, { autoBind: true });
  }

  get accounts(): TradingAccount[] {
    return this.accountsLoad.data?.items ?? [];
  }

  get wallets(): Wallet[] {
    return this.walletsLoad.data?.items ?? [];
  }

  /** Neither accounts nor a failure to show: so it is again while a first failure is tried again. */
  get isLoadingAccounts() {
    return this.accountsLoad.isInitialLoading && !this.isWithoutCustomer;
  }

  get isLoadingWallets() {
    return this.walletsLoad.isInitialLoading;
  }

  /** The last fetch brought nothing: an empty list then does not mean that there is no money. */
  get hasAccountsFailed() {
    return this.isWithoutCustomer || this.accountsLoad.failure !== undefined;
  }

  get hasWalletsFailed() {
    return this.walletsLoad.failure !== undefined;
  }

  get realAccounts() {
    return this.accounts.filter(({ type }) => type === 'PAAT_REAL');
  }

  get demoAccounts() {
    return this.accounts.filter(({ type }) => type === 'PAAT_DEMO');
  }

  /** Currencies, in lower case, in which no further wallet can be opened. */
  get excludedWalletCurrencies() {
    return [...this.wallets.map(({ currency }) => textOf(currency)?.toLowerCase()), 'ib'];
  }

  findWalletByCurrency(currency: string) {
    const wanted = currency.toLowerCase();
    return this.wallets.find((wallet) => textOf(wallet.currency)?.toLowerCase() === wanted);
  }

  findWalletById(walletID: BackendId) {
    return this.wallets.find((wallet) => isSameId(wallet.walletID, walletID));
  }

  findAccountById(accountID: BackendId) {
    return this.accounts.find((account) => isSameId(account.accountID, accountID));
  }

  /** False after an error, nothing without a customer; an overtaken fetch waits for the newest. */
  async fetchAccounts(): Promise<boolean | undefined> {
    this.isWithoutCustomer = !currentUserStore.isUserPresent;
    return this.isWithoutCustomer ? undefined : this.accountsLoad.load();
  }

  fetchWallets() {
    return this.walletsLoad.load();
  }

  mayBeOld() {
    return this.accountsLoad.isOld() || this.walletsLoad.isOld();
  }

  /** Takes over what an operation on one account has changed. */
  updateAccount(accountID: BackendId, changes: Partial<TradingAccount>) {
    this.setAccounts(
      this.accounts.map((account) =>
        isSameId(account.accountID, accountID) ? { ...account, ...changes } : account,
      ),
    );
  }

  removeAccount(accountID: BackendId) {
    this.setAccounts(this.accounts.filter((account) => !isSameId(account.accountID, accountID)));
  }

  private setAccounts(items: TradingAccount[]) {
    if (this.accountsLoad.data) this.accountsLoad.set({ items });
  }

  clear() {
    log('[AccountsWalletsStore.clear]');
    this.accountsLoad.clear();
    this.walletsLoad.clear();
    this.isWithoutCustomer = false;
  }
}

export const accountsWalletsStore = customerStore(new AccountsWalletsStore());

/** Where a deposit goes that names no account: the first real one. */
export function getFirstRealAccountDepositTransferModel(): TransferModel | undefined {
  const [account] = accountsWalletsStore.realAccounts;
  return account && { ...accountTransferModel(account), isFixRate: account.isFixRate === true };
}
