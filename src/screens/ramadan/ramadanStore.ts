import { makeAutoObservable } from 'mobx';
import { bannerStore } from '@/core/banners/bannerStore';
import { ramadanLinks } from '@/core/links/campaignLabels';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { httpError } from '@/core/reporting/errors';
import { customerStore } from '@/core/session/signOut';
import { ramadanApi } from './ramadanApi';

/** The Ramadan campaign as all its views know it. */
export class RamadanStore {
  private readonly info = new Load(() => ramadanApi.fetchInfo(false), { isQuiet: true });
  private readonly hallOfFame = new Load(() => ramadanApi.fetchInfo(true), { isQuiet: true });
  private readonly tickets = new Load(ramadanApi.fetchTickets);
  private readonly registration = new Operation({
    send: ramadanApi.join,
    refresh: () => this.fetchInitial(),
    isDone: () => this.model?.participant.isJoined === true,
  });

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get model() {
    return this.info.data;
  }

  /** Those of the hall of fame, once it has been loaded. */
  get winners() {
    return this.hallOfFame.data?.winners ?? this.model?.winners ?? [];
  }

  get hasFailed() {
    return this.info.data === undefined && this.info.failure !== undefined;
  }

  get ticketIDs() {
    return this.tickets.data?.ticketIDs ?? [];
  }

  get isJoining() {
    return this.registration.isRunning;
  }

  get isTicketsLoading() {
    return this.tickets.isLoading;
  }

  get today() {
    return this.model?.promoDay?.currentDay;
  }

  /** Whether the customer may still come in. */
  get isInvited() {
    const { promo, participant } = this.model ?? {};
    if (!participant || participant.status === 'DISQUALIFIED') return false;
    return (
      promo?.status === 'REGISTRATION' ||
      (promo?.status === 'ACTIVE' && participant.status !== 'ACTIVE')
    );
  }

  fetchInitial() {
    return this.info.load();
  }

  async fetchHallOfFrame() {
    await this.hallOfFame.load();
    // The former winners stay on screen: only developers need to know.
    if (this.hallOfFame.failure) httpError(this.hallOfFame.failure, true);
  }

  /** For each time that the campaign comes on screen. */
  lookAgain() {
    this.info.lookAgain();
    this.hallOfFame.lookAgain();
  }

  /** Goes on once the customer has registered. */
  join(goOn?: () => void) {
    return this.registration.perform(goOn);
  }

  /** True once the numbers of that day are there. */
  fetchTickets(dayID: number) {
    return this.tickets.load(dayID);
  }

  clear() {
    for (const load of [this.info, this.hallOfFame, this.tickets]) load.clear();
  }
}

export const ramadanStore = customerStore(new RamadanStore());

ramadanLinks.campaign = () => ramadanStore.model && { banner: bannerStore.ramadanBanner };
