/*
 * Runs the seven-day $150 challenge, from joining to the payout of its profit. One record per
 * customer holds the lots, profit and choices, and the days, boosters and results are worked out
 * from it at each read. After an end with profit a coefficient is drawn; the customer then takes
 * an amount based on it, or trades on until the whole profit is free. Days and lots don't advance
 * here by themselves: setBonus150 sets them for a chosen stage.
 */
import type { TradingAccount } from '../../src/core/accounts/types.ts';
import type {
  Bonus150BoosterItem,
  Bonus150Day,
  Bonus150Info,
  Bonus150InstrumentValue,
  Bonus150ResultsInfo,
  Bonus150ResultsStatus,
  Bonus150TransferRequest,
} from '../../src/screens/bonus150/bonus150Api.ts';
import type { Customer } from '../customers/customers.ts';
import { addMoney, isLess, isZero } from '../payments/money.ts';
import { seconds } from '../seconds.ts';
import { bonus111Of } from './bonus111.ts';
import { openBonusAccount, payProfit, retireAccount, tradeTo } from './bonusAccounts.ts';

const day = 86_400_000;
const gift = '150.00';
/**
 * Added to the account's balance for each past day that was won.
 */
const dailyPrize = '15.00';
/** The account comes a moment after its customer has joined. */
const accountOpensMs = 3000;

/**
 * One entry for each day, in order. The length of the list is also the length of the challenge, so
 * adding an entry adds a day.
 */
const instruments: [Bonus150InstrumentValue, string][] = [
  ['VALUE_FOREX', 'Forex'],
  ['VALUE_FOREX', 'Forex'],
  ['VALUE_STOCKS', 'Stocks'],
  ['VALUE_STOCKS', 'Stocks'],
  ['VALUE_METALS_OIL', 'Metals and oil'],
  ['VALUE_CRYPTO_SYNTHETIC', 'Crypto and synthetics'],
  ['VALUE_CRYPTO_SYNTHETIC', 'Crypto and synthetics'],
];

/** Lots, and dollars for them. */
const boosters = [
  { title: 'Trade 1 lot', goal: 1, prize: 10 },
  { title: 'Trade 3 lots in the challenge', goal: 3, prize: 15 },
  { title: 'Trade 5 lots in the challenge', goal: 5, prize: 25 },
];

/** Lots that set the whole profit free. */
const lotsForAll = 12;

interface Bonus150 {
  /**
   * Results, the draw and withdrawals need 'ended'; boosters are shown while 'active' and 'ended'.
   */
  stage: 'unregistered' | 'active' | 'ended' | 'disqualified' | 'closed';
  isRegistrationClosed: boolean;
  joinedAt: number;
  account?: TradingAccount;
  /** The running day, from 0. */
  today: number;
  /**
   * Speaks of the running day alone; whether a past day was won comes from isDayWon.
   */
  isGoalReached: boolean;
  /**
   * Lots of the challenge itself. Boosters and the instant amount count these alone, while setting
   * the whole profit free counts moreLots too.
   */
  lots: number;
  profit: string;
  /**
   * How many boosters are paid, counted from the first. One number is enough because their goals
   * rise.
   */
  claimed: number;
  /**
   * Missing until it is drawn, and decimal text afterwards.
   */
  coefficient?: string;
  hasChosenTrade: boolean;
  /** Traded after the challenge. */
  moreLots: number;
  /**
   * Ends the payouts: a customer gets either the instant amount or the whole profit, once.
   */
  isPaid: boolean;
  /** Until when the customer can choose. */
  choiceEndsAt: number;
}

const fresh = (): Bonus150 => ({
  stage: 'unregistered',
  isRegistrationClosed: false,
  joinedAt: 0,
  today: 0,
  isGoalReached: false,
  lots: 0,
  profit: '0',
  claimed: 0,
  hasChosenTrade: false,
  moreLots: 0,
  isPaid: false,
  choiceEndsAt: 0,
});

const records = new WeakMap<Customer, Bonus150>();

function bonus150Of(customer: Customer) {
  const record = records.get(customer) ?? fresh();
  records.set(customer, record);
  return record;
}

/**
 * Rounds down to whole cents. The small addition makes up for binary fractions: 1.15 times 100
 * comes out just below 115 and would otherwise become 1.14.
 */
const cents = (amount: number) => (Math.floor(amount * 100 + 1e-6) / 100).toFixed(2);

/** The trading day ends at midnight of the trading servers. */
const nextMidnight = (now: number) =>
  (Math.floor((now + 3 * 3_600_000) / day) + 1) * day - 3 * 3_600_000;

/** The second day is always a bad one. */
const isDayWon = (index: number) => index !== 1;

function daysOf(bonus: Bonus150, now: number): Bonus150Day[] {
  // On day 3 this is 2, so days 1 and 2 are over and days 4 to 7 haven't started. Outside the
  // active stage it lies behind the last day, so no day is the running one.
  const running = bonus.stage === 'active' ? bonus.today : instruments.length;
  return instruments.map(([value, title], index) => {
    const isToday = index === running;
    const ended = isDayWon(index)
      ? 'STATUS_ENDED_CONDITIONS_FULFILLED'
      : 'STATUS_ENDED_CONDITIONS_NOT_FULFILLED';
    return {
      status: isToday ? 'STATUS_ACTIVE' : index < running ? ended : 'STATUS_NOT_STARTED',
      isConditionsFulfilled: isToday && bonus.isGoalReached,
      instruments: { value, title },
      endsTs: isToday ? seconds(nextMidnight(now)) : '0',
      balance: bonus.account?.balance ?? gift,
    };
  });
}

/**
 * Goals rise, so the count also tells which boosters are reached: 3.68 lots give 2, the first two.
 */
const reached = ({ lots }: Bonus150) => boosters.filter(({ goal }) => lots >= goal).length;

/**
 * Prizes of the first boosters together: 10 for one, 25 for two, 50 for three.
 */
const sumOf = (count: number) =>
  boosters.slice(0, count).reduce((sum, { prize }) => sum + prize, 0);

function boosterItems(bonus: Bonus150): Bonus150BoosterItem[] {
  // Progress stops at the goal, so 3.68 lots show as 1, 3 and 3.68. Passing the text through
  // Number drops trailing zeros. Paid is tested before reached, since a paid booster is normally
  // reached as well.
  return boosters.map(({ title, goal, prize }, index) => ({
    title,
    goalAmount: String(goal),
    currentGoalAmount: String(Number(cents(Math.min(bonus.lots, goal)))),
    prizeAmount: String(prize),
    status:
      index < bonus.claimed
        ? 'STATUS_GOAL_COMPLETED_MONEY_TRANSFERRED'
        : bonus.lots >= goal
          ? 'STATUS_GOAL_COMPLETED_MONEY_NOT_TRANSFERRED'
          : 'STATUS_GOAL_NOT_COMPLETED',
  }));
}

/**
 * True while profit of the ended $111 bonus waits to be withdrawn. Putting that bonus away for
 * good lifts this, even with profit left.
 */
const hasProfitIn111 = (customer: Customer) => {
  const { stage, closedAt, profit, withdrawn } = bonus111Of(customer);
  return stage === 'ended' && !closedAt && isLess(withdrawn, profit);
};

function resultsStatus(customer: Customer, bonus: Bonus150): Bonus150ResultsStatus {
  if (isZero(bonus.profit)) return 'STATUS_NO_FUNDS';
  // Asked before the coefficient and the choice, because both stay set after the payout and would
  // hide it.
  if (bonus.isPaid) return 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_MONEY_TRANSFERRED';
  if (!bonus.coefficient) return 'STATUS_YES_FUNDS_NO_WHEEL';
  if (!bonus.hasChosenTrade) return 'STATUS_YES_FUNDS_YES_WHEEL_NO_CHOICE';
  // 6.42 lots from the challenge and 6 more make 12.42, which is enough. This comes before the
  // look at the $111 bonus, so that one can't block a customer who has traded enough.
  if (bonus.lots + bonus.moreLots >= lotsForAll) {
    return 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_COMPLETED';
  }
  return hasProfitIn111(customer)
    ? 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_BLOCKED'
    : 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_NOT_COMPLETED';
}

/** Lots times the drawn number, but no more than was earned. */
function instantAmount({ lots, coefficient = '0', profit }: Bonus150) {
  // 6.42 lots and a coefficient of 4.25 give 27.285, cut to 27.28; with a profit of 86.80 this is
  // below the limit and stands.
  const amount = cents(lots * Number(coefficient));
  return isLess(amount, profit) ? amount : profit;
}

function resultsOf(customer: Customer, bonus: Bonus150): Bonus150ResultsInfo {
  // Both kinds of lots count towards the 12. At 6.42 the bar stands at about 0.535 with 5.58 lots
  // left; past 12 it stays at 1 with none left.
  const current = bonus.lots + bonus.moreLots;
  return {
    status: resultsStatus(customer, bonus),
    maxProfit: bonus.profit,
    sumLots: cents(bonus.lots),
    promoCode: { value: isZero(bonus.profit) ? 'AGAIN150' : 'PROFIT150', isUsed: false },
    autoTradingEnabledTs: seconds(bonus.choiceEndsAt),
    instantWithdrawal: bonus.coefficient
      ? {
          sumLots: cents(bonus.lots),
          coefficient: bonus.coefficient,
          withdrawalAmount: instantAmount(bonus),
        }
      : undefined,
    tradingWithdrawal: bonus.coefficient
      ? {
          progressBarPercentage: String(Math.min(current / lotsForAll, 1)),
          currentLots: cents(current),
          sumLots: cents(lotsForAll),
          leftLots: cents(Math.max(lotsForAll - current, 0)),
          withdrawalAmount: bonus.profit,
        }
      : undefined,
  };
}

export function bonus150Info(customer: Customer, now: number): Bonus150Info {
  const bonus = bonus150Of(customer);
  // Reading the info is what opens the account, at the first read three seconds or more after
  // joining. Later reads find it there and don't open another.
  if (bonus.stage === 'active' && !bonus.account && now >= bonus.joinedAt + accountOpensMs) {
    bonus.account = openBonusAccount(customer, 'bonus150', gift, now);
  }
  const hasJoined = bonus.stage === 'active' || bonus.stage === 'ended';
  // The number of reached boosters, and not of paid ones, so the earned sum includes prizes still
  // to be claimed.
  const count = reached(bonus);
  return {
    participant: {
      status: `STATUS_${bonus.stage.toUpperCase() as Uppercase<Bonus150['stage']>}`,
      isVerified: customer.user.isVerified,
      isRegistrationClosed: bonus.isRegistrationClosed,
      accountID: bonus.account?.accountID,
    },
    statistics: { days: daysOf(bonus, now) },
    boosters: hasJoined
      ? {
          items: boosterItems(bonus),
          statistics: {
            earnedPrizeAmount: String(sumOf(count)),
            sumPrizeAmount: String(sumOf(boosters.length)),
            canGetMoney: count > bonus.claimed,
          },
        }
      : undefined,
    realMoney: { sumLots: cents(bonus.lots) },
    results: bonus.stage === 'ended' ? resultsOf(customer, bonus) : undefined,
  };
}

// What customers do. Each gives false, or the reason, when it can't be done.

export function joinBonus150(customer: Customer, now: number) {
  const bonus = bonus150Of(customer);
  // Joining works once, and for verified customers alone. The account isn't opened here but by a
  // later read of the info.
  if (bonus.stage !== 'unregistered' || !customer.user.isVerified) return false;
  Object.assign(bonus, { stage: 'active', joinedAt: now });
  return true;
}

export function closeBonus150(customer: Customer) {
  const bonus = bonus150Of(customer);
  // A running challenge can't be put away; it has to end or be disqualified first.
  if (bonus.stage === 'unregistered' || bonus.stage === 'active') return false;
  if (bonus.account) retireAccount(customer, bonus.account);
  bonus.stage = 'closed';
  return true;
}

export function claimBoosters(customer: Customer) {
  const bonus = bonus150Of(customer);
  const count = reached(bonus);
  if (count <= bonus.claimed) return false;
  // Pays the difference to what was claimed before: with one booster paid and all three reached,
  // 50 less 10 is 40.00.
  const prize = cents(sumOf(count) - sumOf(bonus.claimed));
  const { account } = bonus;
  if (account) tradeTo(customer, account, addMoney(account.balance, prize));
  // Raising the count makes a repeated claim fail the check above, so no prize is paid twice.
  bonus.claimed = count;
  return true;
}

export function drawCoefficient(customer: Customer) {
  const bonus = bonus150Of(customer);
  if (bonus.stage !== 'ended' || isZero(bonus.profit)) return undefined;
  const [chance = 0] = crypto.getRandomValues(new Uint16Array(1));
  // The remainder runs from 0 to 699, so the number lies between 2.00 and 8.99; a chance of 1425
  // leaves 25 and gives 2.25. The first draw is kept, and later calls return it unchanged.
  bonus.coefficient ??= (2 + (chance % 700) / 100).toFixed(2);
  return bonus.coefficient;
}

export function chooseTrade(customer: Customer) {
  const bonus = bonus150Of(customer);
  // The choice comes after the draw and before a payout. Once made, it takes the instant amount
  // off the table, because the status moves on.
  if (!bonus.coefficient || bonus.isPaid) return false;
  bonus.hasChosenTrade = true;
  return true;
}

export function withdrawBonus150(
  customer: Customer,
  transfer: Bonus150TransferRequest,
  now: number,
) {
  const bonus = bonus150Of(customer);
  const status = resultsStatus(customer, bonus);
  // Two statuses have an amount to pay. The others find nothing here, and no amount in the request
  // can match that.
  const offered = {
    STATUS_YES_FUNDS_YES_WHEEL_NO_CHOICE: instantAmount(bonus),
    STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_COMPLETED: bonus.profit,
  }[status as string];
  // Compared as text and in full: when 27.28 is offered, neither 27 nor 27.280 is taken, and a
  // part can't be withdrawn.
  if (bonus.stage !== 'ended' || transfer.amount !== offered)
    return 'This amount can’t be withdrawn now';
  if (!payProfit(customer, 'Bonus $150', transfer, now)) {
    return 'The money can’t be sent there';
  }
  // Set after the payment has gone through, so a refused destination can be followed by another
  // try.
  bonus.isPaid = true;
  return undefined;
}

type Change = (bonus: Bonus150, customer: Customer) => void;

/**
 * Makes the change for a day counted from 1, with 0.92 lots for each day whose goal is reached:
 * day 3 has 1.84, or 2.76 once its own goal is reached.
 */
const onDay =
  (number: number, isGoalReached = false): Change =>
  (bonus) =>
    Object.assign(bonus, {
      stage: 'active',
      today: number - 1,
      isGoalReached,
      lots: (number - (isGoalReached ? 0 : 1)) * 0.92,
    });

/**
 * The extra values are applied last, so they win over the usual ones, as the zero profit of 'Ended
 * without profit' does.
 */
const afterwards =
  (more: Partial<Bonus150> = {}): Change =>
  (bonus) =>
    Object.assign(bonus, { stage: 'ended', lots: 6.42, profit: '86.80' }, more);

const chosen = { coefficient: '4.25', hasChosenTrade: true };

/** Where time, trading and the broker can bring a customer. */
const stages = {
  'Not joined': () => {},
  'Registration closed': (bonus) => {
    bonus.isRegistrationClosed = true;
  },
  'Day 1': onDay(1),
  'Day 1, goal reached': onDay(1, true),
  'Day 2': onDay(2),
  'Day 3': onDay(3),
  'Day 4': onDay(4),
  'Day 5': onDay(5),
  'Day 6': onDay(6),
  'Day 7': onDay(7),
  'Ended without profit': afterwards({ profit: '0' }),
  'Ended with profit': afterwards(),
  'Reel spun': afterwards({ coefficient: '4.25' }),
  'Trading on': afterwards(chosen),
  'Traded enough': afterwards({ ...chosen, moreLots: 6 }),
  Withdrawn: afterwards({ ...chosen, moreLots: 6, isPaid: true }),
  Disqualified: (bonus) => {
    bonus.stage = 'disqualified';
  },
  Closed: (bonus) => {
    bonus.stage = 'closed';
  },
} satisfies Record<string, Change>;

export type Bonus150Stage = keyof typeof stages;
/**
 * Keeps the order in which the stages are written above.
 */
export const bonus150Stages = Object.keys(stages) as Bonus150Stage[];

/** What is claimed and the account stay; the rest is as the stage wants it. */
export function setBonus150(customer: Customer, stage: Bonus150Stage, now: number) {
  // Taken from the old record before it is replaced; everything else in it is dropped.
  const { account, claimed } = bonus150Of(customer);
  const bonus = { ...fresh(), choiceEndsAt: now + 5 * day };
  records.set(customer, bonus);
  const change: Change = stages[stage];
  change(bonus, customer);
  // Covers both 'Not joined' and 'Registration closed': the account goes, and the claimed boosters
  // are forgotten with the old record.
  if (bonus.stage === 'unregistered') {
    if (account) retireAccount(customer, account);
    return;
  }
  // Going back to fewer lots takes claims back too: two paid boosters become none on day 2, where
  // 0.92 lots reach no goal.
  bonus.claimed = Math.min(claimed, reached(bonus));
  bonus.account = account ?? openBonusAccount(customer, 'bonus150', gift, now);
  // Counts the days that are over. On day 4 these are three, of which the first and third are won,
  // so two daily prizes make 30.00.
  const past = bonus.stage === 'active' ? bonus.today : instruments.length;
  const wins = instruments.slice(0, past).filter((_, index) => isDayWon(index)).length;
  const prizes = cents(sumOf(bonus.claimed) + wins * Number(dailyPrize));
  // Sets the balance anew from its parts, so repeated calls don't add up. An end with 86.80 profit
  // and no claimed boosters gives 150 and 90 for six won days, 326.80 in all.
  tradeTo(customer, bonus.account, addMoney(addMoney(gift, prizes), bonus.profit));
}
