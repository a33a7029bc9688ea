/*
 * Keeps the state of two raffles in each world and works out from it what a customer sees: tasks,
 * tickets, coins, prizes and results. Little is stored, just a stage for each raffle and a member
 * record for each customer; the rest is derived on every call. Task statuses lead to gains, gains
 * to the number of tickets, and tickets to the winning ones, so a change early in this chain shows
 * in all later figures. Joining, sending proofs and declining them change the member record, while
 * setRaffle puts the stage, the member's standing and the home banner's phase in place together.
 */
import type {
  CampaignInfo,
  CampaignPrize,
  CampaignTask,
  PromoStatus,
  WonPrize,
} from '../../src/screens/campaigns/records.ts';
import { chance } from '../chance.ts';
import { copyTradingOf, isRunning } from '../copyTrading/copyTrading.ts';
import type { Customer } from '../customers/customers.ts';
import { type World, worldState } from '../world.ts';
import type { Campaigns } from './campaigns.ts';

export type RaffleName = 'newYear' | 'anniversary';

interface Stage {
  status: PromoStatus;
  hasVideo: boolean;
  /** What the home tab announces. */
  phase: Campaigns[RaffleName];
}

/**
 * 'Before the raffle' and 'Raffle' differ only in the video, so neither status nor phase can tell
 * them apart. With satisfies, the keys stay literal and RaffleStage can be taken from them.
 */
const stages = {
  Announced: { status: 'STATUS_NEW', hasVideo: false, phase: 'off' },
  Running: { status: 'STATUS_ACTIVE', hasVideo: false, phase: 'active' },
  'Before the raffle': { status: 'STATUS_ENDED', hasVideo: false, phase: 'ended' },
  Raffle: { status: 'STATUS_ENDED', hasVideo: true, phase: 'ended' },
  Results: { status: 'STATUS_RESULTS', hasVideo: true, phase: 'results' },
} satisfies Record<string, Stage>;

export type RaffleStage = keyof typeof stages;
export const raffleStages = Object.keys(stages) as RaffleStage[];
export const raffleParticipants = [
  'Stranger',
  'Participant',
  'Partner',
  'Winner',
  'Winner and partner',
  'Disqualified',
] as const;

export interface RaffleStanding {
  campaign: RaffleName;
  stage: RaffleStage;
  participant: (typeof raffleParticipants)[number];
}

/**
 * Without a declineReason, the time since sentAt alone decides between review and acceptance.
 */
interface Proof {
  value: string;
  sentAt: number;
  declineReason?: string;
}

/**
 * One customer's standing in one raffle. The flags are independent here; setRaffle is what sets
 * them in sensible combinations.
 */
export interface RaffleMember {
  isJoined: boolean;
  isPartner: boolean;
  hasWon: boolean;
  isDisqualified: boolean;
  /** Tenths of a lot that were traded since the campaign began. */
  traded: number;
  /** By task. */
  proofs: Map<string, Proof>;
}

interface Task {
  tickets: number;
  coins: number;
}

/**
 * The fixed terms of a raffle. Names in single and won have to be keys of prizes too, since
 * results are looked up by them.
 */
interface Plan {
  prizePool: number;
  prizes: Record<string, number>;
  /** Only one can win them: their results name the ticket. */
  single: string[];
  /** What a winner has won, and how many of it. */
  won: Record<string, number>;
  tasks: Record<string, Task>;
}

/**
 * Coins default to 0 for the anniversary, whose tasks give tickets only.
 */
const task = (tickets: number, coins = 0): Task => ({ tickets, coins });

export const rafflePlans: Record<RaffleName, Plan> = {
  newYear: {
    prizePool: 100_000,
    prizes: {
      PAPT_CHRISTMAS_TREE: 1,
      PAPT_USD_10000: 1,
      PAPT_IMAC_PRO: 1,
      PAPT_MACBOOK_PRO: 2,
      PAPT_SAMSUNG_GALAXY_BOOK2_PRO: 3,
      PAPT_IPHONE_17: 5,
      PAPT_SAMSUNG_S25_ULTRA: 5,
      PAPT_SAMSUNG_GALAXY_WATCH: 10,
      PAPT_APPLE_WATCH: 10,
      PAPT_GOLDEN_BAR_1G: 30,
      PAPT_AIR_PODS: 30,
      PAPT_SMARTPHONE: 40,
      PAPT_USD_5: 2000,
    },
    single: ['PAPT_USD_10000', 'PAPT_IMAC_PRO'],
    won: { PAPT_IMAC_PRO: 1, PAPT_MACBOOK_PRO: 1, PAPT_USD_5: 3 },
    tasks: {
      PATT_VL_MOB_LOGIN: task(1, 50),
      PATT_CT_COPY: task(1, 50),
      PATT_ZEPH_TOKEN: task(2, 100),
      PATT_TRUSTPILOT_REVIEW: task(1, 50),
      PATT_STORE_REVIEW: task(1, 50),
      PATT_FACEBOOK_POST: task(1, 50),
      PATT_INSTAGRAM_POST: task(1, 50),
      PATT_CHRISTMAS_TREE_SHARING: task(2, 100),
    },
  },
  anniversary: {
    prizePool: 250_000,
    prizes: {
      PAPT_TOYOTA: 1,
      PAPT_YAMAHA: 1,
      PAPT_GOLD_100: 1,
      PAPT_IPHONE_17: 10,
      PAPT_SAMSUNG_S26: 10,
      PAPT_APPLE_WATCH: 15,
      PAPT_SAMSUNG_GALAXY_WATCH: 15,
      PAPT_SAMSUNG_GALAXY_A55: 20,
      PAPT_USD_333: 33,
      PAPT_USD_33: 333,
      PAPT_ZUZIZIRO_CROWNS_5: 500,
      PAPT_USD_5: 3000,
    },
    single: ['PAPT_TOYOTA', 'PAPT_YAMAHA', 'PAPT_GOLD_100'],
    won: { PAPT_YAMAHA: 1, PAPT_USD_33: 2 },
    tasks: {
      PATT_VL_MOB_LOGIN: task(1),
      PATT_CT_COPY: task(3),
      PATT_FACEBOOK_X_INSTA_POST: task(5),
      PATT_ZEPH_TOKEN: task(5),
      PATT_TRUSTPILOT_REVIEW: task(2),
      PATT_STORE_REVIEW: task(2),
    },
  },
};

/** How long a proof is under review. */
const reviewMs = 15_000;
/**
 * Both counts are added to a partner's total: 4 + 12 = 16 tickets.
 */
const partnerTickets = { clientsFirstTicketsCount: 4, clientsOverallTicketsCount: 12 };

/** What every customer has traded since the campaigns began. */
const newMember = (): RaffleMember => ({
  isJoined: false,
  isPartner: false,
  hasWon: false,
  isDisqualified: false,
  traded: 64,
  proofs: new Map(),
});

/** The next such day, at one o'clock of the trading servers. */
function raffleOn(month: number, day: number, now: number) {
  // Tries this year's date, then next year's. For 22 January asked in March, the first is past and
  // the second is taken. At the very moment of the raffle the answer is already next year's.
  // Date.UTC counts months from zero, hence month - 1.
  const year = new Date(now).getUTCFullYear();
  const moments = [year, year + 1].map((each) => Date.UTC(each, month - 1, day, 10));
  return moments.find((moment) => moment > now) ?? now;
}

const campaign = (raffleAt: number) => ({
  raffleAt,
  stage: 'Running' as RaffleStage,
  members: new Map<Customer, RaffleMember>(),
});

// The days that the campaigns' texts name.
const rafflesOf = worldState((world: World) => ({
  newYear: campaign(raffleOn(1, 22, world.now())),
  anniversary: campaign(raffleOn(6, 4, world.now())),
}));

export function raffleMember(world: World, name: RaffleName, customer: Customer) {
  const { members } = rafflesOf(world)[name];
  // The record is made at the first look, even if the customer never joins. Callers get the stored
  // object itself, so what they change in it lasts.
  let member = members.get(customer);
  if (!member) {
    member = newMember();
    members.set(customer, member);
  }
  return member;
}

const stageOf = (world: World, name: RaffleName): Stage => stages[rafflesOf(world)[name].stage];

export const isRaffleRunning = (world: World, name: RaffleName) =>
  stageOf(world, name).status === 'STATUS_ACTIVE';

/**
 * The login task counts as done for everybody, and the copying one follows the copies that run
 * now: once none is running, it is open again and its tickets are gone. Proofs matter for the
 * other tasks only. A decline reason outweighs time; without one, a proof sent at 0 is under
 * review at 14,999 ms and accepted at 15,000.
 */
function statusOf(world: World, customer: Customer, type: string, proof?: Proof) {
  if (type === 'PATT_VL_MOB_LOGIN') return 'STATUS_ACCEPTED';
  if (type === 'PATT_CT_COPY') {
    const { copies } = copyTradingOf(world).investor(customer);
    return copies.some(isRunning) ? 'STATUS_ACCEPTED' : 'STATUS_OPEN';
  }
  if (!proof) return 'STATUS_OPEN';
  if (proof.declineReason) return 'STATUS_DECLINED';
  return world.now() - proof.sentAt < reviewMs ? 'STATUS_CHECK' : 'STATUS_ACCEPTED';
}

export function raffleTasks(world: World, name: RaffleName, customer: Customer): CampaignTask[] {
  const { proofs } = raffleMember(world, name, customer);
  return Object.entries(rafflePlans[name].tasks).map(([taskType, { tickets, coins }]) => {
    const proof = proofs.get(taskType);
    return {
      taskType,
      status: statusOf(world, customer, taskType, proof),
      ticketsCount: tickets,
      pointsCount: name === 'newYear' ? coins : undefined,
      declineReason: proof?.declineReason,
    };
  });
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Tickets and coins by where they come from. */
export function raffleGains(world: World, name: RaffleName, customer: Customer) {
  // A new member of the New Year raffle with no proofs and no running copy has 64 tickets from
  // trading and 1 for the login, 65 in all, or 81 as a partner. Coins are 64 * 10 + 50 = 690, and
  // the open tasks still offer 9 tickets and 450 coins.
  const { traded, isPartner } = raffleMember(world, name, customer);
  const tasks = raffleTasks(world, name, customer);
  const done = tasks.filter(({ status }) => status === 'STATUS_ACCEPTED');
  // Tasks under review and declined ones count as open, so their tickets are still shown as to be
  // earned.
  const open = tasks.filter(({ status }) => status !== 'STATUS_ACCEPTED');
  const ticketsIn = (some: CampaignTask[]) => sum(some.map(({ ticketsCount = 0 }) => ticketsCount));
  // Anniversary tasks carry no pointsCount, and the default keeps the sum from becoming NaN.
  const coinsIn = (some: CampaignTask[]) => sum(some.map(({ pointsCount = 0 }) => pointsCount));
  return {
    tasks,
    done,
    trading: traded,
    tasksTickets: ticketsIn(done),
    toEarn: ticketsIn(open),
    coinsToEarn: coinsIn(open),
    coins: traded * 10 + coinsIn(done),
    asPartner: isPartner ? partnerTickets : undefined,
    all: traded + ticketsIn(done) + (isPartner ? sum(Object.values(partnerTickets)) : 0),
  };
}

/** Numbers of the customer's tickets. */
export function ownTickets(world: World, name: RaffleName, customer: Customer) {
  if (!raffleMember(world, name, customer).isJoined) return [];
  const { all } = raffleGains(world, name, customer);
  // Numbers depend on position alone: 1200, 1237, 1274 and so on, 3568 being the 65th. New tickets
  // are added at the end, so those already shown keep their numbers.
  return Array.from({ length: all }, (_, index) => 1200 + index * 37);
}

/** The customer's winning tickets: each prize takes the next ones. */
function luckyTickets(world: World, name: RaffleName, customer: Customer) {
  // This array is made anew by the call, so splice can take tickets off its front without harm to
  // others. The order of won decides who gets what: for New Year 1200 wins the first prize, 1237
  // the second, and 1274, 1311 and 1348 the third.
  const tickets = ownTickets(world, name, customer);
  if (!raffleMember(world, name, customer).hasWon) return new Map<string, number[]>();
  return new Map(
    Object.entries(rafflePlans[name].won).map(([prize, count]) => [
      prize,
      tickets.splice(0, count),
    ]),
  );
}

/** Numbers of all tickets that won a prize; the viewer's own are among them. */
export function winningTickets(world: World, name: RaffleName, viewer: Customer, prize: string) {
  const { prizes } = rafflePlans[name];
  const own = luckyTickets(world, name, viewer).get(prize) ?? [];
  // Each prize has its own starting number, its place in the plan counted from one.
  const luck = chance(Object.keys(prizes).indexOf(prize) + 1);
  const others = new Set<number>();
  // The customer's own tickets use up winning places: with 3 of the 2000 small New Year prizes,
  // 1997 others are drawn.
  const count = Math.max(0, (prizes[prize] ?? 0) - own.length);
  // The set drops repeated numbers, so drawing goes on until there are enough different ones. They
  // start at 10,000, above the customer's own: 98 tickets would reach just 4789.
  while (others.size < count) others.add(Math.floor(luck.between(10_000, 99_999)));
  // Without the comparison, sort would order the numbers as text and put 10,000 before 1200.
  return [...own, ...others].sort((one, other) => one - other);
}

export function raffleInfo(
  world: World,
  name: RaffleName,
  customer: Customer,
  origin: string,
): CampaignInfo {
  const { status, hasVideo } = stageOf(world, name);
  const plan = rafflePlans[name];
  const member = raffleMember(world, name, customer);
  // Gains are worked out even for strangers; what may be shown of them is decided further down.
  const gains = raffleGains(world, name, customer);
  const isNewYear = name === 'newYear';
  const isOver = status === 'STATUS_RESULTS';
  const counts = {
    tradingTicketsCount: gains.trading,
    tasksTicketsCount: gains.tasksTickets,
    asPartner: gains.asPartner,
  };
  const prizes = Object.entries(plan.prizes).map(([prizeType, winnersCount]): CampaignPrize => {
    // Before the results, no prize names its winner. Afterwards those in single do, with the one
    // ticket that winningTickets gives for them.
    const isNamed = isOver && plan.single.includes(prizeType);
    const [ticket] = isNamed ? winningTickets(world, name, customer, prizeType) : [];
    if (!isNewYear) return { prizeType, winnersCount, winningTicketID: ticket };
    // The tree prize goes to a person and not to a ticket, so winner holds either a name or a
    // number.
    const bestTree = isOver && prizeType === 'PAPT_CHRISTMAS_TREE' ? 'Aisha Rahman' : undefined;
    return { prizeType, winnersCount, winner: bestTree ?? ticket };
  });
  // For a single New Year prize the value is the ticket's number, otherwise how many were won. A
  // New Year winner gets 1200, 1 and 3; an anniversary winner gets 1 and 2.
  const won = [...luckyTickets(world, name, customer)].map(
    ([prizeType, tickets]): WonPrize => ({
      prizeType,
      value: plan.single.includes(prizeType) && isNewYear ? (tickets[0] ?? 0) : tickets.length,
    }),
  );
  // Disqualified members keep isJoined but see neither statistics nor results. For the others,
  // full statistics last until the results; after that only partners keep the ticket counts, and
  // results appear beside them.
  const isIn = member.isJoined && !member.isDisqualified;
  return {
    promo: {
      status,
      raffleLink: hasVideo ? `${origin}/api/sandbox/outside/raffle-video` : '',
      resultsTs: String(Math.round(rafflesOf(world)[name].raffleAt / 1000)),
      prizes: { prizePool: plan.prizePool, winnersCount: sum(Object.values(plan.prizes)), prizes },
    },
    participant: {
      status: member.isDisqualified
        ? 'STATUS_DISQUALIFIED'
        : member.isJoined
          ? 'STATUS_ACTIVE'
          : 'STATUS_UNREGISTERED',
      statistics:
        isIn && !isOver
          ? {
              tickets: counts,
              tasks: {
                taskTypes: gains.tasks.map(({ taskType }) => taskType),
                completedTasksCount: gains.done.length,
                ticketsToEarnCount: gains.toEarn,
                pointsToEarnCount: isNewYear ? gains.coinsToEarn : undefined,
              },
              points: isNewYear ? gains.coins : undefined,
            }
          : isIn && gains.asPartner
            ? { tickets: counts }
            : undefined,
      results:
        isIn && isOver
          ? {
              prizes: won,
              allTicketsCount: gains.all,
              completedTasksCount: gains.done.length,
              tasksCount: gains.tasks.length,
              ...(isNewYear ? { pointsCount: gains.coins } : counts),
              asPartner: gains.asPartner,
            }
          : undefined,
    },
  };
}

/** Why it is refused, if it is. */
export function joinRaffle(world: World, name: RaffleName, customer: Customer) {
  // The stage is tested first, so a closed contest gives the same answer to everybody. The record
  // changes only once all three tests have passed.
  const member = raffleMember(world, name, customer);
  if (!isRaffleRunning(world, name)) return 'The contest is not open now.';
  if (member.isDisqualified) return 'You can’t take part in this contest.';
  if (member.isJoined) return 'You have joined this contest already.';
  member.isJoined = true;
  return undefined;
}

/** Refuses the proofs that are under review. */
export function declineProofs(
  world: World,
  { campaign, reason }: { campaign: RaffleName; reason: string },
  customer: Customer,
) {
  for (const proof of raffleMember(world, campaign, customer).proofs.values()) {
    // Same limit as in statusOf: a proof that has passed its 15 seconds is accepted and can no
    // longer be declined.
    if (world.now() - proof.sentAt < reviewMs) proof.declineReason = reason;
  }
}

/** Brings a campaign, and a customer in it, to any state. */
export function setRaffle(
  world: World,
  customer: Customer,
  { campaign, stage, participant }: RaffleStanding,
) {
  rafflesOf(world)[campaign].stage = stage;
  // The home banners read this switch and not the stage, so both have to change together.
  world.switches.campaigns[campaign] = stages[stage].phase;
  // Only the four flags are overwritten; traded lots and proofs stay. The ending 'artner' fits
  // both 'Partner' and 'Winner and partner', whose first letters differ in case. A disqualified
  // customer counts as joined.
  Object.assign(raffleMember(world, campaign, customer), {
    isJoined: participant !== 'Stranger',
    isPartner: participant.endsWith('artner'),
    hasWon: participant.startsWith('Winner'),
    isDisqualified: participant === 'Disqualified',
  });
}
