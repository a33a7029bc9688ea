/*
 * Models a trading contest in which a customer's place decides most of what is shown: lots,
 * points, cash and prize are computed from it, and rivals fill the other rows. The contest's
 * status belongs to the world, while each customer's record sits in a module-wide WeakMap keyed by
 * the customer object. joinAnniversaryContest starts a record at place 0, and
 * setAnniversaryContest can give it another place.
 */
import type {
  AnniversaryContestInfo,
  AnniversaryContestStatus,
  AnniversaryParticipantStatus,
  ContestRatingEntry,
} from '../../src/screens/contests/anniversary/contestApi.ts';
import type { Customer } from '../customers/customers.ts';
import { convert, isLess } from '../payments/money.ts';
import { type World, worldState } from '../world.ts';
import { rivals } from './contestSeeds.ts';

export const anniversaryStatuses: AnniversaryContestStatus[] = [
  'STATUS_ACTIVE',
  'STATUS_SUMMARIZING',
  'STATUS_RAFFLE',
  'STATUS_FINISHED',
];
export const anniversaryParticipantStatuses: AnniversaryParticipantStatus[] = [
  'STATUS_UNREGISTERED',
  'STATUS_ACTIVE',
  'STATUS_BANNED',
];

interface Trader {
  status: AnniversaryParticipantStatus;
  /**
   * Deposits made before this moment do not count.
   */
  joinedAt: number;
  /** 0: has not traded yet. */
  place: number;
  hasDeposited: boolean;
}

const stateOf = worldState(() => ({ status: 'STATUS_ACTIVE' as AnniversaryContestStatus }));
const traders = new WeakMap<Customer, Trader>();

const stranger: Trader = {
  status: 'STATUS_UNREGISTERED',
  joinedAt: 0,
  place: 0,
  hasDeposited: false,
};

const qualifyingDeposit = '50.00';

/** In one transaction, since joining. */
const hasMadeDeposit = ({ movements }: Customer, { joinedAt }: Trader) =>
  movements.some(
    ({ kind, state, at, amount, currency }) =>
      kind === 'in' &&
      state === 'success' &&
      at >= joinedAt &&
      !isLess(convert(amount, currency, 'USD'), qualifyingDeposit),
  );

const prizes = [
  ['iMac Pro', 'birthday_super_price'],
  ['MacBook Air M2', 'birthday_mac_book'],
  ['realme Book Prime', 'birthday_galaxy_book'],
  ['iPhone 15 Pro Max', 'birthday_phone'],
  ['Samsung Galaxy S24 Ultra', 'birthday_s25'],
] as const;

/**
 * Places 1 to 5 have a prize of their own; any other number gets the gift box, so callers limit
 * the places themselves.
 */
function prizeOf(place: number, origin: string) {
  const [title, file] = prizes[place - 1] ?? ['Velmora Gift box', 'birthday_gift_box'];
  return { title, imageLink: `${origin}/api/anniversary-prizes/${file}` };
}

/**
 * Lots fall with the place: place 1 gives 4200 / 3 / 10 = 140 and place 6 gives 52.5. Points are
 * ten times the lots, and cash is halved after place 5, so place 5 gets 60 and place 6 gets 26.
 * Place 0 gives 0 in all three.
 */
const lotsOf = (place: number) => (place > 0 ? Math.round(4200 / (place + 2)) / 10 : 0);
const pointsOf = (place: number) => Math.round(lotsOf(place) * 10);
const cashOf = (place: number) => Math.round(lotsOf(place) * (place > 5 ? 0.5 : 1));

function entry(place: number, origin: string): ContestRatingEntry {
  const [name, country] = rivals[(place * 7) % rivals.length] ?? ['', ''];
  return {
    place,
    name,
    isYou: false,
    country,
    points: pointsOf(place),
    cashPrize: place > 10 ? undefined : cashOf(place),
    prize: place > 10 ? undefined : prizeOf(place, origin),
  };
}

export const anniversaryWidget = (world: World, customer: Customer) => ({
  contest: { status: stateOf(world).status },
  participant: { status: (traders.get(customer) ?? stranger).status },
});

export function anniversaryInfo(
  world: World,
  customer: Customer,
  origin: string,
): AnniversaryContestInfo {
  const trader = traders.get(customer) ?? stranger;
  const { status, place } = trader;
  // Guards the deposit check too: a stranger's joinedAt of 0 would let any old deposit count.
  const isIn = status === 'STATUS_ACTIVE';
  const rowAt = (row: number): ContestRatingEntry => {
    // The customer's row keeps the points and prizes of its place; only the identity replaces the
    // rival's.
    if (!isIn || row !== place) return entry(row, origin);
    const { firstName: name, country } = customer.user;
    return { ...entry(row, origin), name, country, isYou: true };
  };
  // Seven rows with the customer in the middle: place 20 gives 17 to 23. Near the top the window
  // starts at 1, so place 2 gives 1 to 7.
  const first = Math.max(place - 3, 1);
  return {
    contest: {
      status: stateOf(world).status,
      raffleLink: `${origin}/api/sandbox/outside/copy-trading-video`,
    },
    participant: {
      status,
      isMadeDeposit: isIn && (trader.hasDeposited || hasMadeDeposit(customer, trader)),
      place,
      points: pointsOf(place),
      lotsTraded: lotsOf(place),
      prizesReceived:
        place > 0 && place <= 10
          ? { prize: prizeOf(place, origin), cashPrize: cashOf(place) }
          : undefined,
    },
    rating: {
      items: isIn && place > 0 ? Array.from({ length: 7 }, (_, row) => rowAt(first + row)) : [],
    },
    leaderboard: { items: Array.from({ length: 10 }, (_, row) => rowAt(row + 1)) },
  };
}

export function joinAnniversaryContest(world: World, customer: Customer) {
  if (stateOf(world).status !== 'STATUS_ACTIVE') return 'The contest is over.';
  const { status } = traders.get(customer) ?? stranger;
  if (status === 'STATUS_BANNED') return 'You can’t take part in this contest.';
  if (status === 'STATUS_ACTIVE') return 'You have joined this contest already.';
  // Copying stranger leaves the shared default unchanged, and joinedAt opens the time in which a
  // deposit qualifies.
  traders.set(customer, { ...stranger, status: 'STATUS_ACTIVE', joinedAt: world.now() });
  return undefined;
}

export interface AnniversaryStanding extends Omit<Trader, 'status' | 'joinedAt'> {
  /**
   * Here status means the contest's, and the trader's own moves to participant.
   */
  status: AnniversaryContestStatus;
  participant: AnniversaryParticipantStatus;
}

/** Brings the contest, and a customer in it, to any state. */
export function setAnniversaryContest(
  world: World,
  customer: Customer,
  { status, participant, place, hasDeposited }: AnniversaryStanding,
) {
  stateOf(world).status = status;
  // joinedAt restarts at now, so earlier payments stop counting and hasDeposited has to carry a
  // deposit over.
  traders.set(customer, { status: participant, joinedAt: world.now(), place, hasDeposited });
}
