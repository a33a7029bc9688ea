import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { isSameId } from '../accounts/isSameId';
import { accountTransferModel, walletTransferModel } from '../accounts/transferModels';
import type { BackendId, TransferModel } from '../accounts/types';
import type { ApiResult } from '../api/apiErrors';
import type { TransferSources } from '../api/types';
import { Load } from '../loading/Load';
import { currentUserStore } from '../session/currentUserStore';
import type { PaymentTarget, TargetsAnswer } from './types';

/** The wallet or account as the payment calls name it. */
export const placeType = ({ type }: Pick<TransferModel, 'type'>) =>
  type === 'wallet' ? 'OT_WALLET' : 'OT_ACCOUNT';

/** The wallet or account itself, with its balance. */
export function findPlace(
  { wallets = [], accounts = [] }: Partial<TransferSources>,
  place?: TransferModel,
) {
  if (!place) return undefined;
  return place.type === 'wallet'
    ? wallets.find(({ walletID }) => isSameId(walletID, place.id))
    : accounts.find(({ accountID }) => isSameId(accountID, place.id));
}

/** What was asked for, if it is listed; without a wish the first wallet, else the first account. */
export function getInitialTransferModel(
  wish: TransferModel | undefined,
  { wallets = [], accounts = [] }: Partial<TransferSources>,
): TransferModel | undefined {
  const isWished = (id: BackendId) => isSameId(id, wish?.id);
  if (wish?.type === 'wallet') {
    return wallets.some(({ walletID }) => isWished(walletID)) ? wish : undefined;
  }
  const [wallet] = wallets;
  if (!wish && wallet) return walletTransferModel(wallet);
  const account = wish ? accounts.find(({ accountID }) => isWished(accountID)) : accounts[0];
  return account && accountTransferModel(account);
}

/** What the customer has chosen, for as long as it is listed. */
export const keepChosenTransferModel = (
  chosen: TransferModel | undefined,
  initial: TransferModel | undefined,
  sources: TransferSources,
) =>
  (chosen && getInitialTransferModel(chosen, sources)) ?? getInitialTransferModel(initial, sources);

const asSources = (targets: PaymentTarget[]): TransferSources => ({
  wallets: targets
    .filter(({ type }) => type === 'OT_WALLET')
    .map(({ id, currency, balance, isFixRate }) => ({
      walletID: id,
      currency,
      balance,
      isFixRate,
    })),
  accounts: targets
    .filter(({ type }) => type === 'OT_ACCOUNT')
    .map(({ id, type, name = '', accountPlatform, accountType = '', ...account }) => ({
      ...account,
      accountID: id,
      accountName: name,
      platform: accountPlatform ?? 'PAAP_INVALID',
      tariffName: accountType,
    })),
});

/** Which of the customer's wallets and accounts a payment goes to or comes from. */
export class PlaceChoice {
  private picked?: TransferModel = undefined;
  private readonly load: Load<TargetsAnswer>;

  constructor(
    fetchTargets: () => Promise<ApiResult<TargetsAnswer>>,
    private readonly initial?: TransferModel,
  ) {
    this.load = new Load(async () => {
      // The gateways beside it ask whether the customer is verified by now.
      await currentUserStore.fetchUser();
      return fetchTargets();
    });
    makeAutoObservable<this, 'picked' | 'initial'>(
      this,
      { picked: observableRef, initial: false },
      { autoBind: true },
    );
  }

  get isLoading() {
    return this.load.isInitialLoading;
  }

  /** Nothing is known of the customer's wallets and accounts. */
  get hasFailed() {
    return !this.load.data && this.load.failure !== undefined;
  }

  get sources(): TransferSources {
    return asSources(this.load.data?.targets ?? []);
  }

  get chosen(): TransferModel | undefined {
    if (!this.load.data) return undefined;
    return keepChosenTransferModel(this.picked, this.initial, this.sources);
  }

  get balance() {
    return findPlace(this.sources, this.chosen)?.balance;
  }

  async fetch() {
    await this.load.load();
    runInAction(() => {
      // What the customer has seen as chosen stays so, also in another order of the list.
      this.picked = this.chosen;
    });
  }

  /** For each time that the choice comes on screen. */
  async lookAgain() {
    if (this.load.isOld()) await this.fetch();
  }

  choose(place: TransferModel) {
    this.picked = place;
  }
}
