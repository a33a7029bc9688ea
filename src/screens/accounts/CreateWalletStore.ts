import { makeAutoObservable, runInAction } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { Wallet } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import { httpError } from '@/core/reporting/errors';
import { signInEra, whileSignedIn } from '@/core/session/signOut';

export class CreateWalletStore {
  /** The code as the backend lists it. */
  selectedCurrency?: string = undefined;
  isCreating = false;
  private readonly orderKey = new OrderKey();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setCurrency(currency: string) {
    this.selectedCurrency = currency;
  }

  /** The new wallet; nothing after a failure, which has been shown. */
  async createWallet(): Promise<Wallet | undefined> {
    const currency = this.selectedCurrency;
    if (!currency || this.isCreating) return undefined;
    this.isCreating = true;
    const answer = await whileSignedIn(
      this.orderKey.send({ currency }, (headers) => api.createWallet(currency, headers)),
    );
    if (!answer) return undefined;
    const isRefused = isResponseError(answer) && answer.response !== undefined;
    if (isRefused) httpError(answer);
    // Also after a refusal: perhaps the wallet is there already.
    const era = signInEra();
    await accountsWalletsStore.fetchWallets();
    runInAction(() => {
      this.isCreating = false;
    });
    if (isRefused || signInEra() !== era) return undefined;
    if (!isResponseError(answer)) return answer.data.info;
    // There is one wallet a currency: if it is there, only the answer got lost.
    const wallet = accountsWalletsStore.findWalletByCurrency(currency);
    if (!wallet) httpError(answer);
    return wallet;
  }
}
