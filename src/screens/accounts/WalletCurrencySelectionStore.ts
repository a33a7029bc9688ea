import { makeAutoObservable } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { api } from '@/core/api/Api';
import { Load } from '@/core/loading/Load';
import { shareRunning } from '@/core/loading/shareRunning';
import { toSymbol } from '@/utils/money';
import { textOf } from '@/utils/textOf';

/** The currencies in which the customer can still open a wallet. */
export class WalletCurrencySelectionStore {
  private readonly currencies = new Load(() => api.fetchWalletCurrencies());
  private readonly load = shareRunning(() => this.currencies.load());

  constructor() {
    makeAutoObservable<this, 'load'>(this, { load: false }, { autoBind: true });
  }

  get isLoading() {
    return this.currencies.isLoading;
  }

  get listItems() {
    const { excludedWalletCurrencies } = accountsWalletsStore;
    return (this.currencies.data?.items ?? [])
      .flatMap((code) => textOf(code) ?? [])
      .filter((code) => !excludedWalletCurrencies.includes(code.toLowerCase()))
      .map((code) => ({ id: code, title: code, sign: toSymbol(code) }));
  }

  get isLimitReached() {
    return this.currencies.data !== undefined && this.listItems.length === 0;
  }

  /** False after a failure, which has been shown; the next call asks again. */
  fetch() {
    return this.currencies.data?.items.length ? Promise.resolve(true) : this.load();
  }
}
