import { actionBound, computed, makeObservable, observable } from 'mobx';
import { type ApiResult, isResponseError } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { log } from '@/platform/log';
import { delay } from '@/utils/delay';
import { numbersFrom } from '@/utils/forSearch';
import type { CampaignApi } from './campaignApi';
import { type CampaignState, campaignStateOf } from './campaignState';

/** An answer that ends a spinner comes late enough for the spinner to be seen. */
export async function unhurried<Answer>(call: Promise<ApiResult<Answer>>) {
  const answer = await call;
  if (!isResponseError(answer)) await delay(500);
  return answer;
}

/** One raffle campaign as all its views know it. */
export class CampaignStore {
  searchTicketsQuery = '';
  protected readonly campaign = new Load(() => this.fetchInfo(), { isQuiet: true });
  private readonly tickets = new Load(() => unhurried(this.api.userTickets()));
  private readonly joining = new Operation({
    send: (headers) => this.api.join(headers),
    refresh: () => this.fetch(),
    isDone: () => this.info?.participant?.status === 'STATUS_ACTIVE',
  });

  constructor(
    readonly api: CampaignApi,
    private readonly name: string,
  ) {
    makeObservable(this, {
      searchTicketsQuery: observable,
      state: computed,
      userTickets: computed,
      fetch: actionBound,
      lookAgain: actionBound,
      join: actionBound,
      fetchUserTickets: actionBound,
      searchTickets: actionBound,
      clearUserTickets: actionBound,
      clear: actionBound,
    });
  }

  get info() {
    return this.campaign.data;
  }

  get isInitialLoading() {
    return this.campaign.isInitialLoading;
  }

  get state(): CampaignState {
    return campaignStateOf(this.info);
  }

  get isJoining() {
    return this.joining.isRunning;
  }

  /** Those whose number begins with what is searched for. */
  get userTickets() {
    return numbersFrom(this.tickets.data?.ticketIDs ?? [], this.searchTicketsQuery);
  }

  get isLoadingUserTickers() {
    return this.tickets.isLoading || this.tickets.isInitialLoading;
  }

  /** They could not be loaded: nobody knows whether there are any. */
  get isUserTicketsFailed() {
    return this.tickets.failure !== undefined;
  }

  /** Whether the campaign is in one of these states, or in one whose name holds this. */
  includes(wanted: readonly CampaignState[] | string) {
    return typeof wanted === 'string' ? this.state.includes(wanted) : wanted.includes(this.state);
  }

  async fetch() {
    if (!(await this.campaign.load())) return false;
    const { promo, participant } = this.info ?? {};
    log(`[${this.name}.fetch]`, promo?.status, participant?.status, this.state);
    return true;
  }

  /** For each time that the campaign comes on screen. */
  async lookAgain() {
    if (this.campaign.isOld()) await this.fetch();
  }

  /** Goes on once the customer takes part. */
  join(goOn: () => void) {
    return this.joining.perform(goOn);
  }

  fetchUserTickets() {
    return this.tickets.load();
  }

  searchTickets(query: string) {
    this.searchTicketsQuery = query;
  }

  clearUserTickets() {
    this.tickets.clear();
    this.searchTicketsQuery = '';
  }

  clear() {
    this.campaign.clear();
    this.clearUserTickets();
  }

  protected fetchInfo() {
    return this.api.fetchInfo();
  }
}
