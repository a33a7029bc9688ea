/*
 * Holds the state of one demo contest: its details, the customer's standing, the chosen team and
 * the account it is traded on. fetchDetails has to come first, because the account's ID is part of
 * its answer; it then starts two independent loads, one for the account's details and one for the
 * trade tab's list. Each of these tries to copy the password across when it ends, so their order
 * doesn't matter. The getters and standing checks derive what the blocks show from the loaded
 * data.
 */
import { makeAutoObservable } from 'mobx';
import { isSameId } from '@/core/accounts/isSameId';
import { api } from '@/core/api/Api';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { shareRunning } from '@/core/loading/shareRunning';
import { saveMtPassword } from '@/core/trading/saveMtPassword';
import { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import {
  allContestApi,
  type ContestAccountStatus,
  type DemoContestParticipantStatus,
  type DemoContestStatus,
} from '../contestsApi';

/** 1 and 2: the first and the second team. */
export type ContestChoice = 1 | 2;

/**
 * An account marked ACCOUNT_INFO_STATUS_WILL_CLOSED is not among these, so its settings still
 * show.
 */
const unusable: ContestAccountStatus[] = [
  'ACCOUNT_INFO_STATUS_INVALID',
  'ACCOUNT_INFO_STATUS_CLOSED',
];

/** One contest, the customer's place in it, and the account on which it is traded. */
export class ContestDetailsStore {
  contestChoice?: ContestChoice = undefined;
  readonly traderChooseAccountStore = new TraderChooseAccountStore();
  /**
   * The name is read when the load runs, not when this field is set up, at which time the
   * constructor's parameter may not be assigned yet.
   */
  private readonly details = new Load(() => allContestApi.fetchDetails(this.contestName));
  private readonly account = new Load(() => api.fetchAccountDetails(this.accountID), {
    isQuiet: true,
  });
  /**
   * isDone reads the participant that fetchDetails brings in, so its answer is only as fresh as
   * the last load of the details.
   */
  private readonly registration = new Operation({
    send: (headers) =>
      allContestApi.registerInContest({ contestName: this.contestName, team: this.team }, headers),
    refresh: () => this.fetchDetails(),
    isDone: () => this.participant?.status === 'PAPS_ACTIVE',
  });
  /**
   * The password is copied after the list is in, since tradeAccount is looked up in that list.
   */
  private readonly loadTradeAccounts = shareRunning(async () => {
    await this.traderChooseAccountStore.fetchAccounts();
    this.syncTradeAccountPassword();
  });

  constructor(readonly contestName: string) {
    // Private members have to be named as type arguments before the overrides may mention them.
    // autoBind is what lets components pass methods such as lookAgain and updateAccountMtPassword
    // around bare.
    makeAutoObservable<this, 'loadTradeAccounts' | 'isStanding'>(
      this,
      { loadTradeAccounts: false, isStanding: false },
      { autoBind: true },
    );
  }

  /** The contest with the customer's place and the leaderboard. */
  get fullModel() {
    const { data } = this.details;
    if (!data?.contest) return undefined;
    return { ...data.contest, participant: data.participant, leaderboard: data.leaderboard };
  }

  get participant() {
    return this.details.data?.participant;
  }

  get type() {
    return this.fullModel?.type;
  }

  /**
   * Also false while no details are loaded, so false alone doesn't prove a team contest.
   */
  get isRegular() {
    return this.type === 'PACT_REGULAR';
  }

  get isInitialLoading() {
    return this.details.isInitialLoading;
  }

  get isRegistering() {
    return this.registration.isRunning;
  }

  get isFinished() {
    const status = this.fullModel?.status;
    return status === 'PACS_ENDED' || status === 'PACS_RESULTS';
  }

  /** All of the contest's account, once it has loaded. */
  get fullAccountModel() {
    return this.account.data?.accountInfo;
  }

  /** The same account as the trade tab has it. */
  get tradeAccount() {
    const { accountID } = this;
    if (!accountID) return undefined;
    return this.traderChooseAccountStore.tradeAccounts.find((account) =>
      isSameId(account.accountID, accountID),
    );
  }

  /**
   * Newcomers may join both before the start and while the contest runs. Without a participant
   * record this is false, as each check needs both statuses to match.
   */
  get canJoin() {
    return this.registrationNoParticipant() || this.activeNoParticipant();
  }

  /** Whether the customer may still want to know what the contest is about. */
  get isNews() {
    return this.canJoin || this.registrationParticipant();
  }

  get shouldShowMetaTrader() {
    return !!this.participant && !unusable.includes(this.participant.accountInfoStatus);
  }

  /**
   * Empty without a participant and "0" without an account, so callers have to rule out both
   * before they use it as an ID.
   */
  private get accountID() {
    return String(this.participant?.accountID ?? '');
  }

  /**
   * Anything but 1 gives the second team, even no choice at all, which is why registerInContest
   * checks the choice before it sends.
   */
  private get team() {
    if (this.isRegular) return undefined;
    return this.contestChoice === 1 ? 'PATN_FIRST' : 'PATN_SECOND';
  }

  registrationNoParticipant() {
    return this.isStanding('PACS_REGISTRATION', 'PAPS_UNREGISTERED');
  }

  registrationParticipant() {
    return this.isStanding('PACS_REGISTRATION', 'PAPS_ACTIVE');
  }

  activeNoParticipant() {
    return this.isStanding('PACS_ACTIVE', 'PAPS_UNREGISTERED');
  }

  activeParticipant() {
    return this.isStanding('PACS_ACTIVE', 'PAPS_ACTIVE');
  }

  activeDisqualification() {
    return this.isStanding('PACS_ACTIVE', 'PAPS_DISQUALIFIED');
  }

  endedNoParticipant() {
    return this.isStanding('PACS_ENDED', 'PAPS_UNREGISTERED');
  }

  endedParticipant() {
    return this.isStanding('PACS_ENDED', 'PAPS_ACTIVE');
  }

  resultsNoParticipant() {
    return this.isStanding('PACS_RESULTS', 'PAPS_UNREGISTERED');
  }

  resultsParticipant() {
    return this.isStanding('PACS_RESULTS', 'PAPS_ACTIVE');
  }

  setChoice(choice: ContestChoice) {
    this.contestChoice = choice;
  }

  /** The accounts follow by themselves. */
  async fetchDetails() {
    // A failure stops here, since the account loads depend on the participant. They aren't
    // awaited, so true means only that the details are in.
    if (!(await this.details.load())) return false;
    this.fetchAccountDetails();
    this.fetchTradeAccounts();
    return true;
  }

  /** The contest moves on, be the customer here or not. */
  async lookAgain() {
    if (this.details.isOld()) await this.fetchDetails();
  }

  async fetchAccountDetails() {
    if (!this.shouldShowMetaTrader) return;
    if (await this.account.load()) this.syncTradeAccountPassword();
  }

  async fetchTradeAccounts() {
    if (!this.accountID || this.accountID === '0') return;
    this.traderChooseAccountStore.selectAccount(this.accountID, { syncActiveTab: true });
    await this.loadTradeAccounts();
  }

  /** The web terminal signs in with what the trade tab's record holds. */
  syncTradeAccountPassword() {
    const { tradeAccount, fullAccountModel } = this;
    // Does nothing until both records are there, which makes it harmless to call after either
    // load.
    if (tradeAccount && fullAccountModel) tradeAccount.password = fullAccountModel.password ?? '';
  }

  /** Goes on once the customer takes part. */
  async registerInContest(goOn: () => void) {
    // A team contest without a choice ends here silently, with nothing sent.
    if (!this.isRegular && !this.contestChoice) return;
    // The choice is dropped only in this callback, so an attempt that doesn't get this far keeps
    // the picked team for another try.
    await this.registration.perform(() => {
      this.clearChoice();
      goOn();
    });
  }

  /**
   * The account info that comes back replaces the loaded one whole, so no new fetch is needed, and
   * the trade tab's record then gets the same password. On false nothing in the store has changed.
   */
  async updateAccountMtPassword(password: string) {
    if (!this.participant) return false;
    const accountInfo = await saveMtPassword(this.accountID, password);
    if (!accountInfo) return false;
    this.account.set({ accountInfo });
    this.syncTradeAccountPassword();
    return true;
  }

  private clearChoice() {
    this.contestChoice = undefined;
  }

  /**
   * Unregistered is a status of its own here, not a missing participant: before the details load,
   * or without a participant in them, every standing is false.
   */
  private isStanding(status: DemoContestStatus, participant: DemoContestParticipantStatus) {
    return this.fullModel?.status === status && this.participant?.status === participant;
  }
}
