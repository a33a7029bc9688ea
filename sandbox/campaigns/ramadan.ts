/*
 * Plays a twenty-day trading campaign: its days, leaderboard, winners, charity bar and tickets are
 * computed on request from one stage and the world's clock. What is stored is small: the stage,
 * the opening time and a member record per customer. standingOf turns that record and the
 * customer's payments into a status, which the info, the winners and the tickets all read.
 * joinRamadan adds a member by the campaign's rules, while setRamadan overwrites stage and member
 * directly and keeps the world's campaign switch in step.
 */
import type {
  RamadanDay,
  RamadanDayWinners,
  RamadanInfo,
  RamadanPromoStatus,
} from '../../src/screens/ramadan/ramadanApi.ts';
import { rivals } from '../contests/contestSeeds.ts';
import type { Customer } from '../customers/customers.ts';
import { convert, isLess } from '../payments/money.ts';
import { seconds } from '../seconds.ts';
import { type World, worldState } from '../world.ts';

type DayType = RamadanDay['dayType'];

interface Stage {
  status: RamadanPromoStatus;
  /** The trading day, or the last one before a weekend. */
  day: number;
  dayType?: DayType;
}

/**
 * Each stage fixes the number of the last trading day, from which weeks, winners and charity
 * follow. A stage without a dayType has no current day and no leaderboard. Weekend keeps day 10,
 * so the tenth day counts as finished there but as still running on Super Friday.
 */
const stages = {
  Announcement: { status: 'REGISTRATION', day: 0 },
  'Trading day': { status: 'ACTIVE', day: 8, dayType: 'REGULAR' },
  'Super Friday': { status: 'ACTIVE', day: 10, dayType: 'SUPER_FRIDAY' },
  Weekend: { status: 'ACTIVE', day: 10, dayType: 'WEEKEND' },
  Ended: { status: 'ENDED', day: 20 },
  Report: { status: 'RESULTS', day: 20 },
} satisfies Record<string, Stage>;

export type RamadanStage = keyof typeof stages;
export const ramadanStages = Object.keys(stages) as RamadanStage[];
export const ramadanParticipants = ['Stranger', 'Joined', 'Participant', 'Disqualified'] as const;

export interface RamadanStanding {
  stage: RamadanStage;
  participant: (typeof ramadanParticipants)[number];
}

const daysCount = 20;
const daysOfWeek = 5;
const dayMs = 86_400_000;
const qualifyingDeposit = '5.00';
const regularDayPrize = { bestTrader: '300', lucky: '100' };
const fridayDayPrize = { bestTrader: '1000', lucky: '500' };

interface Member {
  isJoined: boolean;
  hasDeposited: boolean;
  isDisqualified: boolean;
}

/**
 * openedAt is taken when this state is created and setRamadan leaves it alone, so changing the
 * stage does not drop earlier deposits.
 */
const stateOf = worldState((world: World) => ({
  stage: 'Trading day' as RamadanStage,
  openedAt: world.now(),
  members: new Map<Customer, Member>(),
}));

/**
 * Shared by every customer without a record, so it must not be changed in place; joinRamadan
 * stores a copy instead.
 */
const stranger: Member = { isJoined: false, hasDeposited: false, isDisqualified: false };

const memberOf = (world: World, customer: Customer) =>
  stateOf(world).members.get(customer) ?? stranger;

/** In one transaction, since the campaign was announced. */
const hasPaidIn = (world: World, { movements }: Customer) =>
  movements.some(
    ({ kind, state, at, amount, currency }) =>
      kind === 'in' &&
      state === 'success' &&
      at >= stateOf(world).openedAt &&
      !isLess(convert(amount, currency, 'USD'), qualifyingDeposit),
  );

/**
 * Disqualification outranks the rest. Otherwise both joining and a deposit are needed, in either
 * order: a customer who only joined stays UNREGISTERED until a payment of at least 5 USD succeeds.
 * hasDeposited lets setRamadan grant the deposit without a payment.
 */
function standingOf(world: World, customer: Customer) {
  const { isJoined, hasDeposited, isDisqualified } = memberOf(world, customer);
  const isMadeDeposit = hasDeposited || hasPaidIn(world, customer);
  const isIn = isJoined && isMadeDeposit;
  const status = isDisqualified ? 'DISQUALIFIED' : isIn ? 'ACTIVE' : 'UNREGISTERED';
  return { isJoined, isMadeDeposit, status } as const;
}

/** A day of the campaign; today ends in five hours. */
function dayAt(now: number, dayID: number, daysFromNow: number, dayType?: DayType): RamadanDay {
  // With daysFromNow at -2 the end lies 43 hours back (5 - 48), and at 2 it lies 53 hours ahead.
  const endsAt = now + 5 * 3_600_000 + daysFromNow * dayMs;
  return {
    dayID,
    dayType: dayType ?? (dayID % daysOfWeek === 0 ? 'SUPER_FRIDAY' : 'REGULAR'),
    startsTs: seconds(endsAt - dayMs),
    endsTs: seconds(endsAt),
    weekID: Math.ceil(dayID / daysOfWeek),
  };
}

const rivalAt = (index: number) => {
  const [name = '', country = ''] = rivals[index % rivals.length] ?? [];
  return { name, country, isYou: false };
};

const lotsAt = (place: number) => (48 / (place + 1)).toFixed(1);

/** On the third day luck was with the customer. */
const ownLuckyDay = 3;
const ticketsOfToday = 12;
/** A very busy day. */
const ticketsOfFirstFriday = 10_000;

/**
 * Numbers start at dayID * 100,000 + 13 and go up by 7, so day 5 runs from 500013 to 570006 and
 * stays clear of day 6. Customers who are not ACTIVE and days after the stage's last one get an
 * empty list.
 */
export function ticketsOf(world: World, customer: Customer, dayID: number) {
  const { status } = standingOf(world, customer);
  if (status !== 'ACTIVE' || dayID > stages[stateOf(world).stage].day) return [];
  const count = dayID === daysOfWeek ? ticketsOfFirstFriday : ticketsOfToday;
  return Array.from({ length: count }, (_, index) => dayID * 100_000 + index * 7 + 13);
}

function winnersOf(world: World, customer: Customer, origin: string): RamadanDayWinners[] {
  const { day: last, dayType } = stages[stateOf(world).stage] as Stage;
  const isIn = standingOf(world, customer).status === 'ACTIVE';
  const { firstName = '', country = '' } = customer.user;
  return Array.from({ length: last }, (_, index) => {
    const dayID = index + 1;
    const day = dayAt(world.now(), dayID, dayID - last);
    // On a trading stage the last day is today and has no winners yet. At a weekend, or once the
    // campaign has ended, it goes on to get results like the others.
    if (dayID === last && dayType && dayType !== 'WEEKEND') {
      return { day, isNotEnded: true, isTicketsEarned: false };
    }
    const prizes = day.dayType === 'SUPER_FRIDAY' ? fridayDayPrize : regularDayPrize;
    // Day 3's lucky ticket, 300013, is also the first number ticketsOf gives an ACTIVE customer
    // for that day.
    const isOwn = isIn && dayID === ownLuckyDay;
    const winner = isOwn ? { name: firstName, country, isYou: true } : rivalAt(dayID * 5 + 2);
    return {
      day,
      isNotEnded: false,
      bestTrader: { ...rivalAt(dayID * 3), prize: prizes.bestTrader, lots: lotsAt(dayID % 4) },
      lucky: { ...winner, prize: prizes.lucky, ticketID: dayID * 100_000 + 13 },
      RuffleResultsLink: `${origin}/api/sandbox/outside/ramadan-playlist`,
      isTicketsEarned: isIn,
    };
  });
}

export function ramadanInfo(world: World, customer: Customer, origin: string): RamadanInfo {
  const { status, day, dayType } = stages[stateOf(world).stage] as Stage;
  const now = world.now();
  const participant = standingOf(world, customer);
  const ownPlace = 4;
  // Weekends and stages without a day type leave the leaderboard empty and the daily results
  // undefined. At a weekend the current day gets number 0, and the next active one, 11, is placed
  // two days ahead.
  const isTrading = dayType === 'REGULAR' || dayType === 'SUPER_FRIDAY';
  const isIn = participant.status === 'ACTIVE' && isTrading;
  return {
    promo: {
      status,
      promoStartsTs: status === 'REGISTRATION' ? seconds(now + 3.4 * dayMs) : '',
      daysCount,
      weeksCount: Math.ceil(day / daysOfWeek),
      prizes: { prizePool: '12000', winners: 2 * daysCount, regularDayPrize, fridayDayPrize },
    },
    promoDay: dayType && {
      currentDay: dayAt(now, dayType === 'WEEKEND' ? 0 : day, 0, dayType),
      nearestActiveDay: dayType === 'WEEKEND' ? dayAt(now, day + 1, 2) : undefined,
    },
    participant: {
      ...participant,
      dailyResults: isIn
        ? { place: ownPlace, lots: lotsAt(ownPlace), ticketsCount: ticketsOfToday }
        : undefined,
    },
    charity: {
      progressBarPercentage: day * daysOfWeek,
      collectedAmount: (day * 402.5).toFixed(2),
    },
    leaderboard: isTrading
      ? Array.from({ length: 10 }, (_, index) => {
          const place = index + 1;
          // The fourth row shows the customer instead of a rival, with lots from the same formula,
          // 48 / 5 = 9.6, which dailyResults reports too.
          const isYou = isIn && place === ownPlace;
          const { firstName = '', country = '' } = customer.user;
          const trader = isYou ? { name: firstName, country } : rivalAt(place * 2);
          return { ...trader, place, isYou, lots: lotsAt(place) };
        })
      : [],
    winners: winnersOf(world, customer, origin),
  };
}

/** Why it is refused, if it is. */
export function joinRamadan(world: World, customer: Customer) {
  const { status } = stages[stateOf(world).stage];
  if (status !== 'REGISTRATION' && status !== 'ACTIVE') return 'The campaign is over.';
  const member = memberOf(world, customer);
  // Comes before the isJoined check, since setRamadan marks disqualified members as joined and
  // they would otherwise get the other message.
  if (member.isDisqualified) return 'You can’t take part in this campaign.';
  if (member.isJoined) return 'You have joined this campaign already.';
  stateOf(world).members.set(customer, { ...member, isJoined: true });
  return undefined;
}

/** Brings the campaign, and a customer in it, to any state. */
export function setRamadan(
  world: World,
  customer: Customer,
  { stage, participant }: RamadanStanding,
) {
  const state = stateOf(world);
  state.stage = stage;
  state.members.set(customer, {
    isJoined: participant !== 'Stranger',
    hasDeposited: participant === 'Participant' || participant === 'Disqualified',
    isDisqualified: participant === 'Disqualified',
  });
  const isOver = stage === 'Ended' || stage === 'Report';
  world.switches.campaigns.ramadan = isOver ? 'ended' : 'active';
}
