import { makeAutoObservable } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { isSameId } from '@/core/accounts/isSameId';
import type { BackendId, TradingAccount } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { showErrorToast } from '@/core/api/refuse';
import { withStepUp } from '@/core/api/stepUp';
import { bonusApi } from '@/core/bonuses/bonusApi';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { emitter } from '@/core/navigation/emitter';
import { customerStore, whileSignedIn } from '@/core/session/signOut';
import { saveMtPassword } from '@/core/trading/saveMtPassword';
import {
  type Bonus150SpinOutcome,
  type Bonus150TransferRequest,
  type Bonus150WithdrawalType,
  bonus150Api,
} from './bonus150Api';

/**
 * The bonus of $150 as the backend last told it. What the customer does is followed by a fresh look:
 * only the backend moves the programme on.
 */
export class Bonus150Store {
  private readonly info = new Load(bonus150Api.fetchInfo, { isQuiet: true });
  private readonly account = new Load(
    (accountID: BackendId) => api.fetchAccountDetails(accountID),
    { isQuiet: true },
  );
  readonly destinations = new Load(bonus150Api.listTransferDestinations);
  private drawn?: string = undefined;

  private readonly joining = new Operation({
    send: bonus150Api.join,
    refresh: async (answer) => {
      const isLoaded = await whileSignedIn(this.fetchInfo());
      if (isLoaded !== false || answer === undefined) return;
      showErrorToast();
      await this.fetchInfo();
    },
    isDone: () => this.hasJoined,
  });
  private readonly closing = new Operation({
    send: bonus150Api.close,
    refresh: async (answer) => {
      // Its account goes with it.
      accountsWalletsStore.fetchAccounts();
      const isLoaded = await whileSignedIn(this.fetchInfo());
      // What is closed for good must not come back because the line is bad.
      if (isLoaded === false && answer !== undefined) this.info.clear();
    },
    isDone: () => this.model?.participant?.status === 'STATUS_CLOSED',
  });
  private readonly closing111 = new Operation({
    send: bonusApi.close111,
    refresh: async (answer) => {
      await Promise.all([this.fetchInfo(), accountsWalletsStore.fetchAccounts()]);
      if (answer === undefined && this.isBlockedBy111) return;
      emitter.emit('bonus111Closed', { source: 'bonus150' });
    },
    isDone: () => !this.isBlockedBy111,
  });
  /** Given what is earned so far: with more of it, another claim is another order. */
  private readonly claiming = new Operation<unknown, [earned?: string]>({
    send: (headers) => bonus150Api.claimBoosters(headers),
    refresh: () => Promise.all([this.fetchInfo(), accountsWalletsStore.fetchAccounts()]),
    isDone: () => this.model?.boosters?.statistics?.canGetMoney !== true,
  });
  private readonly transferring = new Operation<unknown, [Bonus150TransferRequest]>({
    send: (headers, transfer) => bonus150Api.transfer(transfer, headers),
    refresh: () =>
      Promise.all([
        this.fetchInfo(),
        accountsWalletsStore.fetchAccounts(),
        accountsWalletsStore.fetchWallets(),
      ]),
    isDone: () => this.results?.status === 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_MONEY_TRANSFERRED',
  });
  private readonly choosing = new Operation<unknown, [Bonus150WithdrawalType]>({
    send: (headers, type) => bonus150Api.chooseWithdraw(type, headers),
    refresh: () => this.fetchInfo(),
    isDone: () =>
      this.results?.status?.startsWith('STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE') === true,
  });
  private readonly spinning = new Operation<Bonus150SpinOutcome>({
    send: bonus150Api.generateWithdrawCoefficient,
    refresh: async (answer) => {
      await this.fetchInfo();
      this.drawn = answer?.value ?? this.results?.instantWithdrawal?.coefficient;
    },
    isDone: () => this.drawn !== undefined,
  });

  constructor() {
    makeAutoObservable<this, 'drawn'>(this, { drawn: false }, { autoBind: true });
  }

  get model() {
    return this.info.data;
  }

  get hasFailed() {
    return !this.model && this.info.failure !== undefined;
  }

  get days() {
    return this.model?.statistics?.days ?? [];
  }

  get results() {
    return this.model?.results;
  }

  /** The bonus account, once it is there. */
  get accountDetails(): TradingAccount | undefined {
    return this.account.data?.accountInfo;
  }

  /** The account as far as it is known. */
  get accountID() {
    return this.accountDetails?.accountID ?? this.model?.participant?.accountID;
  }

  /** Whoever is verified may join all the same. */
  get isRegistrationClosed() {
    const { isVerified, isRegistrationClosed } = this.model?.participant ?? {};
    return isVerified !== true && isRegistrationClosed === true;
  }

  private get isBlockedBy111() {
    return this.results?.status === 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_BLOCKED';
  }

  private get hasJoined() {
    const status = this.model?.participant?.status;
    return status !== undefined && status !== 'STATUS_UNREGISTERED';
  }

  get isJoining() {
    return this.joining.isRunning;
  }

  get isClaiming() {
    return this.claiming.isRunning;
  }

  get isTransferring() {
    return this.transferring.isRunning;
  }

  get isClosing() {
    return this.closing.isRunning;
  }

  get isClosingBonus111() {
    return this.closing111.isRunning;
  }

  /** True when it has come. A failure shows nowhere: what is known stays. */
  async fetchInfo() {
    if (!(await this.info.load())) return false;
    const accountID = this.model?.participant?.accountID;
    if (accountID === undefined) this.account.clear();
    else await this.fetchAccountDetails(accountID);
    return true;
  }

  async fetchAccountDetails(accountID: BackendId) {
    const isOther = !isSameId(this.accountDetails?.accountID, accountID);
    const isLoaded = await whileSignedIn(this.account.load(accountID));
    if (!isOther) return;
    if (isLoaded === false) this.account.clear();
    const { isLoadingAccounts, findAccountById, fetchAccounts } = accountsWalletsStore;
    // It may have been opened since the others were loaded.
    if (isLoaded && !isLoadingAccounts && !findAccountById(accountID)) fetchAccounts();
  }

  /** Asks for the account that the backend is still opening. */
  async pollAccount() {
    const accountID = this.model?.participant?.accountID;
    await (accountID === undefined ? this.fetchInfo() : this.fetchAccountDetails(accountID));
  }

  /** For the password field, which says itself what failed. */
  async updateMtPassword(password: string) {
    const accountID = this.accountDetails?.accountID;
    if (accountID === undefined) return false;
    const accountInfo = await saveMtPassword(accountID, password, () => {});
    if (!accountInfo) return false;
    this.account.set({ accountInfo });
    return true;
  }

  /** For `withStepUp`, as `claimBoosters`, `transfer` and `spin`. True once the challenge runs. */
  async join() {
    const outcome = await this.joining.run();
    return outcome === true ? this.hasJoined : outcome;
  }

  claimBoosters() {
    return this.claiming.run(this.model?.boosters?.statistics?.earnedPrizeAmount);
  }

  transfer(transfer: Bonus150TransferRequest) {
    return this.transferring.run(transfer);
  }

  /** Draws the number that multiplies the traded lots; it is in `coefficient` afterwards. */
  spin() {
    this.drawn = undefined;
    return this.spinning.run();
  }

  get coefficient() {
    return this.drawn;
  }

  close() {
    return withStepUp(this.closing.run);
  }

  closeBonus111() {
    return withStepUp(this.closing111.run);
  }

  chooseWithdraw(type: Bonus150WithdrawalType) {
    return withStepUp(() => this.choosing.run(type));
  }

  clear() {
    this.info.clear();
    this.account.clear();
    this.destinations.clear();
    this.drawn = undefined;
  }
}

export const bonus150Store = customerStore(new Bonus150Store());
