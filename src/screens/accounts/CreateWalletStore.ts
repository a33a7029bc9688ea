import { makeAutoObservable, runInAction } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { Wallet } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import type { WalletAnswer } from '@/core/api/types';
import { Orders } from '@/core/orders/Orders';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';

const walletOrders = new Orders('wallet', {
  title: () => translate('createWallet'),
  async find({ currency }: { currency: string }) {
    // A failure here is none of the order's, and shows nowhere.
    const answer = await api.fetchWallets();
    if (isResponseError(answer)) return undefined;
    const wallets = answer.data.items?.filter((wallet) => wallet.currency === currency) ?? [];
    return wallets.map((wallet) => ({ id: wallet.walletID, wallet }));
  },
  read: ({ info }: WalletAnswer) => ({ id: info?.walletID }),
});

export class CreateWalletStore {
  /** The code as the backend lists it. */
  selectedCurrency?: string = undefined;
  isCreating = false;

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
    const outcome = await walletOrders.send({ currency }, (headers) =>
      api.createWallet(currency, headers),
    );
    const isRefused = isResponseError(outcome);
    if (isRefused) httpError(outcome);
    // Also after a refusal: perhaps the wallet is there already.
    if (outcome) await whileSignedIn(accountsWalletsStore.fetchWallets());
    runInAction(() => {
      this.isCreating = false;
    });
    if (!outcome || isRefused) return undefined;
    return 'trace' in outcome ? outcome.trace.wallet : outcome.data.info;
  }
}
