/*
 * Keeps the contests of each world and the part each customer takes in them, and shapes both into
 * the answers of the contest screens. Plans become contests with times when a world's state is
 * made; participations hang on the customer object and are made when first asked for. Places,
 * prizes, equity and rivals are computed from the place number, not from trades. joinContest and
 * setContest change this state, while the lists and details read it, though a first read can open
 * an account for the demo customer.
 */
import type { TradingAccount } from '../../src/core/accounts/types.ts';
import type {
  ContestAccountStatus,
  DemoContest,
  DemoContestDetailsAnswer,
  DemoContestLeaderboardRow,
  DemoContestParticipant,
  DemoContestParticipantStatus,
  DemoContestRegistration,
  DemoContestStatus,
} from '../../src/screens/contests/contestsApi.ts';
import { openBonusAccount } from '../bonuses/bonusAccounts.ts';
import { countryName } from '../customers/countries.ts';
import type { Customer } from '../customers/customers.ts';
import { seconds } from '../seconds.ts';
import { type World, worldState } from '../world.ts';
import type { Shape } from './contestPictures.ts';
import { type ContestPlan, contestPlans, rivals } from './contestSeeds.ts';

/**
 * The type is gone at run time, so the values are listed here again. The compiler catches a wrong
 * entry, but not a missing one.
 */
export const contestStatuses: DemoContestStatus[] = [
  'PACS_REGISTRATION',
  'PACS_ACTIVE',
  'PACS_ENDED',
  'PACS_RESULTS',
  'PACS_INVALID',
];
export const participantStatuses: DemoContestParticipantStatus[] = [
  'PAPS_UNREGISTERED',
  'PAPS_ACTIVE',
  'PAPS_DISQUALIFIED',
];
export const contestAccountStatuses: ContestAccountStatus[] = [
  'ACCOUNT_INFO_STATUS_ACTIVE',
  'ACCOUNT_INFO_STATUS_WILL_CLOSED',
  'ACCOUNT_INFO_STATUS_CLOSED',
  'ACCOUNT_INFO_STATUS_INVALID',
];

/**
 * A plan with its times in milliseconds; they become seconds only on the way out, in times and
 * contestOfAccount.
 */
interface Contest extends ContestPlan {
  startsAt: number;
  endsAt: number;
  resultsAt: number;
}

/**
 * One customer's part in one contest. The account is missing for contests of the past, and team is
 * an index into the contest's teams, left at 0 where there are none.
 */
interface Participation {
  status: DemoContestParticipantStatus;
  accountStatus: ContestAccountStatus;
  account?: TradingAccount;
  /**
   * 1 is the best place, and 0 stands for no place at all.
   */
  place: number;
  team: number;
}

const day = 86_400_000;
/**
 * The opening balance of a contest account. equityOf and the trading block of contestDetails write
 * the same 10,000 as a number, so the three have to change together.
 */
const start = '10000.00';
/** Where a newcomer begins. */
const lastPlace = 128;

/** Days from now to the start, the end and the results. */
const spans: Record<DemoContestStatus, [number, number, number]> = {
  PACS_REGISTRATION: [2.4, 7.4, 8.4],
  PACS_ACTIVE: [-1.6, 3.4, 4.4],
  PACS_ENDED: [-5.1, -0.1, 0.9],
  PACS_RESULTS: [-9, -4, -3],
  PACS_INVALID: [2.4, 7.4, 8.4],
};

/**
 * Sets the times of a contest around now, as its status demands. endedDaysAgo moves all three back
 * by the same amount: with PACS_RESULTS and 12 days, earlier is 12 - 4 = 8, so the contest started
 * 17 days ago, ended 12 days ago and had its results 11 days ago.
 */
function at(plan: ContestPlan, status: DemoContestStatus, now: number): Contest {
  const [starts, ends, results] = spans[status];
  // Without an age nothing moves, and the end stays where spans puts it.
  const earlier = plan.endedDaysAgo ? plan.endedDaysAgo + ends : 0;
  const time = (days: number) => Math.round(now + (days - earlier) * day);
  return {
    ...plan,
    status,
    startsAt: time(starts),
    endsAt: time(ends),
    resultsAt: time(results),
  };
}

/**
 * Status and times are fixed together here; the functions below do not work out the status from
 * the clock. setContest writes into this array, so it counts on getting the same one again for the
 * same world.
 */
const contestsOf = worldState((world: World) =>
  contestPlans.map((plan) => at(plan, plan.status, world.now())),
);

/**
 * Keyed by the customer object and held weakly, so an entry can go when its customer does. No
 * entry means that nobody has asked yet, which is not the same as an empty map.
 */
const participations = new WeakMap<Customer, Map<string, Participation>>();

/**
 * The word demoContests is also what isContestAccount looks for in the tariff name; change one and
 * contest accounts show up among the customer's own.
 */
function openContestAccount(customer: Customer, now: number) {
  const account = openBonusAccount(customer, 'demoContests', start, now);
  account.type = 'PAAT_DEMO';
  return account;
}

const isContestAccount = ({ tariffName }: TradingAccount) => tariffName === 'demoContests';

/** Contest accounts stand with their contests, not among the customer's own accounts. */
export const withoutContests = (accounts: TradingAccount[]) =>
  accounts.filter((account) => !isContestAccount(account));

/** The contest that an account belongs to, as the trade tab wants to know it. */
export function contestOfAccount(world: World, customer: Customer, { accountID }: TradingAccount) {
  // Reads the map directly and not through participationsOf, so asking about an account never
  // opens one. Participations without an account match nothing.
  const found = [...(participations.get(customer) ?? [])].find(
    ([, { account }]) => account?.accountID === accountID,
  );
  const contest = found && contestsOf(world).find(({ name }) => name === found[0]);
  if (!contest) return undefined;
  return {
    name: contest.name,
    startsTs: seconds(contest.startsAt),
    endsTs: seconds(contest.endsAt),
  };
}

/** The demo customer has been around; the accounts open when the contests are first looked at. */
function formerParticipations(customer: Customer, now: number) {
  const all = new Map<string, Participation>();
  // Everybody else starts with an empty map.
  if (customer.user.email !== 'demo@velmora.test') return all;
  const former = { status: 'PAPS_ACTIVE', accountStatus: 'ACCOUNT_INFO_STATUS_CLOSED' } as const;
  all.set('winter-league', { ...former, place: 3, team: 0 });
  all.set('day-and-night', { ...former, place: 14, team: 1 });
  // This contest is still running, so unlike the two above it needs a real account. Opening it
  // changes the customer, which is why this function must run only once for each.
  all.set('gold-rush', {
    status: 'PAPS_ACTIVE',
    accountStatus: 'ACCOUNT_INFO_STATUS_ACTIVE',
    account: openContestAccount(customer, now),
    place: 7,
    team: 0,
  });
  return all;
}

function participationsOf(customer: Customer, now: number) {
  // The map is stored at once, even when empty, so later calls find it and the demo customer's
  // account is not opened a second time.
  const all = participations.get(customer) ?? formerParticipations(customer, now);
  participations.set(customer, all);
  return all;
}

/**
 * Rounds to whole dollars and groups the thousands: 909.09 becomes $909 and 10000 becomes $10,000.
 */
const dollars = (amount: number) => `$${Math.round(amount).toLocaleString('en')}`;

/**
 * The order of shape, ground and emoji must match the route in contestPictures.ts. Ground is a
 * plain string because "clear" is allowed too.
 */
const picture = (origin: string, shape: Shape, ground: string, emoji: string) => ({
  mob: `${origin}/api/contest-pictures/${shape}/${ground}/${emoji}`,
});

const times = (contest: Contest) => ({
  activeTs: seconds(contest.startsAt),
  endedTs: seconds(contest.endsAt),
  resultsTs: seconds(contest.resultsAt),
});

const common = (contest: Contest, origin: string) => ({
  title: contest.title,
  description: contest.description,
  image: picture(origin, 'card', contest.ground, contest.emoji),
  status: contest.status,
  type: contest.type,
  prizeFundDisplay: dollars(contest.prizeFund),
  ...times(contest),
});

export function listContests(
  world: World,
  customer: Customer,
  origin: string,
  isFinished: boolean,
): DemoContest[] {
  // A contest without an entry in this map counts as unregistered.
  const own = participationsOf(customer, world.now());
  return contestsOf(world)
    .filter(({ status }) => ['PACS_ENDED', 'PACS_RESULTS'].includes(status) === isFinished)
    .map((contest) => ({
      ...common(contest, origin),
      contestName: contest.name,
      participantStatus: own.get(contest.name)?.status ?? 'PAPS_UNREGISTERED',
      winnersCount: contest.winners,
    }));
}

/** A share of the fund that shrinks with the place. */
function prizeOf({ prizeFund, winners }: Contest, place: number) {
  if (place > winners) return 0;
  // The sum of 1 to winners. With 10 winners it is 55, so of 5000 the first place gets 5000 * 10 /
  // 55, about 909, and the tenth about 91. Over all winning places the parts add up to the fund.
  const shares = (winners * (winners + 1)) / 2;
  return (prizeFund * (winners + 1 - place)) / shares;
}

function equityOf({ status }: Contest, place: number) {
  // Before the start, and from the newcomer's place on, equity is the opening balance. Otherwise
  // it falls as the place number grows: $19,400 for place 1, $11,175 for place 32. Place 0 would
  // divide by zero, so asParticipant swaps it for lastPlace.
  const hasTraded = status !== 'PACS_REGISTRATION' && place < lastPlace;
  return dollars(hasTraded ? 10_000 + 9400 / place ** 0.6 : 10_000);
}

function teamsBanner(contest: Contest, origin: string, isParticipant: boolean) {
  const [first, second] = contest.teams ?? [];
  // Contests without two teams get no banner.
  if (!first || !second) return undefined;
  const isOver = contest.status === 'PACS_RESULTS';
  // The score shows both teams in one picture, one at each side.
  const isScore = isParticipant && !isOver;
  // The score pictures have a clear ground, since they lie together on the dark background of the
  // banner; otherwise each team has a tile with its own ground.
  const team = ({ name, emoji, ground, score, share }: typeof first, side: 'start' | 'end') => ({
    name,
    valueDisplay: isOver ? share : score,
    image: isScore ? picture(origin, side, 'clear', emoji) : picture(origin, 'tile', ground, emoji),
  });
  return {
    backgroundImage: picture(origin, 'plain', 'dark', 'trophy'),
    first: team(first, 'start'),
    second: team(second, 'end'),
    isAvailableChoose: !isOver,
  };
}

function row(
  contest: Contest,
  origin: string,
  place: number,
  language?: string,
): DemoContestLeaderboardRow {
  // Picks a rival by place, so a leaderboard looks the same on each call. 5 and the 12 rivals
  // share no factor, so ten places in a row get ten different names. The length of the contest
  // name shifts the start: place 1 of spring-cup gives (5 + 10) % 12 = 3, the fourth rival.
  const [name, code] = rivals[(place * 5 + contest.name.length) % rivals.length] ?? ['', ''];
  return {
    place,
    name,
    country: countryName(code, language),
    isYou: false,
    prizeDisplay: dollars(prizeOf(contest, place)),
    equityDisplay: equityOf(contest, place),
    ...teamOf(contest, origin, place % 2),
  };
}

function teamOf({ teams, prizeFund }: Contest, origin: string, index: number) {
  const team = teams?.[index];
  // An empty object adds nothing when spread, so rows of contests without teams have no team
  // fields.
  if (!team) return {};
  return {
    team: { name: team.name, icon: picture(origin, 'icon', team.ground, team.emoji) },
    teamPrizeDisplay: index === 0 ? dollars(prizeFund / 100) : '',
  };
}

/**
 * One object shared by all customers who are not in a contest, so it must only be read.
 */
const noParticipation: Participation = {
  status: 'PAPS_UNREGISTERED',
  accountStatus: 'ACCOUNT_INFO_STATUS_INVALID',
  place: 0,
  team: 0,
};

function asParticipant(contest: Contest, own: Participation): DemoContestParticipant {
  const { status, accountStatus, account, place, team } = own;
  // Prizes exist only once the results are out. The test for a place above 0 is needed because
  // prizeOf would give place 0 more than the winner. Place 3 in winter-league gets 10,000 * 8 /
  // 55, shown as $1,455.
  const prize = contest.status === 'PACS_RESULTS' && place > 0 ? prizeOf(contest, place) : 0;
  return {
    status,
    accountID: String(account?.accountID ?? '0'),
    accountInfoStatus: accountStatus,
    place,
    teamName: contest.teams?.[team]?.name,
    equityDisplay: equityOf(contest, place || lastPlace),
    prizesReceived: prize
      ? {
          prizeAmountDisplay: dollars(prize),
          prizeBonusAmountDisplay:
            contest.teams && team === 0 ? dollars(contest.prizeFund / 100) : '',
        }
      : undefined,
  };
}

export function contestDetails(
  world: World,
  customer: Customer,
  origin: string,
  name: string,
  language?: string,
): DemoContestDetailsAnswer | undefined {
  const contest = contestsOf(world).find((item) => item.name === name);
  if (!contest) return undefined;
  const own = participationsOf(customer, world.now()).get(name) ?? noParticipation;
  const isIn = own.status === 'PAPS_ACTIVE';
  // The later entries win: the row brings place, prize and equity, then the customer's own team
  // replaces the one that row derives from the place, and the real name and country replace the
  // rival's.
  const you = {
    ...row(contest, origin, own.place, language),
    ...teamOf(contest, origin, own.team),
    name: customer.user.firstName,
    country: countryName(customer.user.country, language),
    isYou: true,
  };
  const isStarted = contest.status !== 'PACS_REGISTRATION';
  // The customer takes the row of a rival instead of being added, so no place appears twice. A
  // place beyond ten shows up only as "current" in the answer.
  const rows = Array.from({ length: 10 }, (_, index) =>
    isIn && own.place === index + 1 ? you : row(contest, origin, index + 1, language),
  );
  const prizes = [1, 2, 3].map((place) => `${place}. ${dollars(prizeOf(contest, place))}`);
  return {
    contest: {
      ...common(contest, origin),
      name,
      numWinners: contest.winners,
      teamsBannerBlock: teamsBanner(contest, origin, own.status !== 'PAPS_UNREGISTERED'),
      winnersBlock: {
        image: picture(origin, 'tall', 'clear', 'trophy'),
        title: 'Prizes for the best',
        listPrizes: prizes,
        footer: 'Prizes are paid to your wallet.',
      },
      teamBlock: contest.teams && {
        image: picture(origin, 'corner', 'clear', 'coin'),
        title: 'Choose the right team',
        listPrizes: ['A superbonus for everybody', 'in the winning team'],
      },
      tradingBlock: {
        platform: 'mt5',
        instruments: name === 'gold-rush' ? 'XAUUSD' : 'Forex, metals',
        leverage: '1:500',
        initialBalanceDisplay: dollars(10_000),
      },
    },
    participant: asParticipant(contest, own),
    leaderboard: isStarted
      ? { items: rows, current: isIn && own.place > 0 ? you : undefined }
      : { items: [] },
  };
}

/** Takes a customer into a contest, or says why not. */
export function joinContest(
  world: World,
  customer: Customer,
  { contestName, team }: DemoContestRegistration,
) {
  const contest = contestsOf(world).find(({ name }) => name === contestName);
  if (!contest) return 'This contest does not exist.';
  if (!['PACS_REGISTRATION', 'PACS_ACTIVE'].includes(contest.status)) {
    return 'The registration is over.';
  }
  const own = participationsOf(customer, world.now());
  // Any status but unregistered blocks a second entry, so a disqualified customer cannot come back
  // this way.
  if ((own.get(contestName)?.status ?? 'PAPS_UNREGISTERED') !== 'PAPS_UNREGISTERED') {
    return 'You have joined this contest already.';
  }
  if (contest.teams && !team) return 'Choose your team first.';
  // Comes after all the checks, so a refused registration opens no contest account for it. Any
  // team other than PATN_SECOND counts as the first, also where a contest has no teams.
  own.set(contestName, {
    status: 'PAPS_ACTIVE',
    accountStatus: 'ACCOUNT_INFO_STATUS_ACTIVE',
    account: openContestAccount(customer, world.now()),
    place: lastPlace,
    team: team === 'PATN_SECOND' ? 1 : 0,
  });
  return undefined;
}

/**
 * The state that setContest should reach: the contest by name and its status, then the customer's
 * status, account status and place in it.
 */
export interface ContestStanding {
  contest: string;
  status: DemoContestStatus;
  participant: DemoContestParticipantStatus;
  account: ContestAccountStatus;
  place: number;
}

/** Brings a contest, and a customer in it, to any state, as time and trading would. */
export function setContest(world: World, customer: Customer, standing: ContestStanding) {
  const contests = contestsOf(world);
  const index = contests.findIndex(({ name }) => name === standing.contest);
  const contest = contests[index];
  // Leaves before anything is changed when the name is unknown.
  if (!contest) return false;
  // The age has to go, or it would outweigh the new status: winter-league with its 12 days, set to
  // PACS_ACTIVE, would still have ended 12 days ago.
  contests[index] = at({ ...contest, endedDaysAgo: undefined }, standing.status, world.now());
  const own = participationsOf(customer, world.now());
  const former = own.get(contest.name);
  if (standing.participant === 'PAPS_UNREGISTERED') {
    // The account stays with the customer as archived; only the participation goes. The map itself
    // remains, so the demo customer's past is not built again.
    if (former?.account) former.account.status = 'PAAS_ARCHIVED';
    own.delete(contest.name);
    return true;
  }
  own.set(contest.name, {
    status: standing.participant,
    accountStatus: standing.account,
    account: former?.account ?? openContestAccount(customer, world.now()),
    place: standing.place,
    team: former?.team ?? 0,
  });
  return true;
}
