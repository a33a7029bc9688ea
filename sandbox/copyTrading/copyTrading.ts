/*
 * Holds the copy-trading state of a world: the strategies on offer, the income of the demo
 * customer's strategy, and for each customer the favourites, likes, copies and drafts. CopyTrading
 * seeds itself from the world's clock when it is built, so the dates are relative to that moment.
 * Copies and drafts name their strategy by id and are resolved through find, whereas an Income
 * keeps the strategy itself. The functions at the end work out results, balance and gain from the
 * trades and deposits on demand; no totals are stored.
 */
import type { BackendId } from '../../src/core/accounts/types.ts';
import { chance } from '../chance.ts';
import type { Customer } from '../customers/customers.ts';
import { customersOf } from '../customers/customers.ts';
import { type World, worldState } from '../world.ts';
import { day, type Strategy, seedStrategies, type Trade, tradesOf } from './strategies.ts';

/** A strategy that an account of a customer copies, or has copied. */
export interface Copy {
  id: string;
  strategyID: string;
  accountID: string;
  /**
   * A multiple from 0.1 to 1000 in steps of 0.1, as isProportion demands.
   */
  proportion: number;
  commissionType: 'fix' | 'percent';
  /**
   * Text whose meaning hangs on commissionType: the seeds take it from the strategy's
   * percentCommission for percent and from its commission for fix.
   */
  commissionValue: string;
  startedAt: number;
  /**
   * Missing as long as the copy runs; isRunning relies on that, so never preset it, not even to 0.
   */
  closedAt?: number;
}

/** A copy that was begun and not finished. */
export interface Draft {
  id: string;
  strategyID: string;
  accountID: string;
  /**
   * Text here but a number in Copy, and optional, because a draft may stop before this step.
   */
  proportion?: string;
  isCopyOpenedPos?: boolean;
  commissionType?: 'fix' | 'percent';
  editedAt: number;
}

/** What the backend keeps of a customer who looks for strategies. */
export interface Investor {
  favorites: Set<string>;
  likes: Set<string>;
  copies: Copy[];
  drafts: Draft[];
}

/** A commission that investors paid for a strategy, in US cents. */
export interface Income {
  /**
   * The object and not its id, so the entry can still be shown after remove has taken the strategy
   * off the list.
   */
  strategy: Strategy;
  at: number;
  kind: 'PACT_FIX' | 'PACT_PERCENT';
  amount: number;
}

/**
 * Shared by all worlds in the process, so ids don't repeat between them. The first one handed out
 * is "640201".
 */
let lastId = 640_200;
export const newId = () => {
  lastId += 1;
  return String(lastId);
};

/**
 * Copies refer to accounts by these ids alone. One that matches no account of the customer would
 * be missing from the performance filters.
 */
const main = '580214467';
const metals = '580219031';
const rupiah = '520457718';

const demoStrategy = (demo: Customer, now: number): Strategy => {
  const days = 143;
  // One moment serves as publication, first deposit and start of the 143 days of trades, so the
  // balance never begins with trades that have no deposit under them.
  const start = now - days * day;
  const deposit = 250_000;
  return {
    strategyID: '9001',
    title: 'Golden Hour',
    description:
      'Gold and oil in the first hour after the London open, when the day shows its direction. One position at a time, closed before New York.\n\nEvery trade has a stop loss of 0.8% of the balance and a target of twice that. I take no trades on the first Friday of the month and none between Christmas and the second week of January.\n\nCopy with at least $500, so that the smallest volume still fits your balance.',
    ownerID: demo.user.userID,
    accountID: metals,
    account: {
      name: 'Gold & oil',
      platform: 'PAAP_MT5',
      tariffName: 'standard',
      currency: 'EUR',
      leverage: '500',
      isSwapFree: false,
    },
    picture: 'sunrise',
    commission: '10',
    percentCommission: '20',
    risk: 'PASR_MEDIUM',
    publishedAt: start,
    likes: 31,
    favorites: 58,
    investors: 47,
    areListsOpen: true,
    operations: [{ at: start, amount: deposit }],
    trades: tradesOf(
      chance(77),
      { days, symbols: ['XAUUSD', 'USOIL'], risk: 'PASR_MEDIUM', skill: 0.24, deposit },
      now,
    ),
    awards: [],
  };
};

/** A share of each good day, and a fixed sum at the beginning of each month. */
function demoIncome(strategy: Strategy, now: number): Income[] {
  const { trades, publishedAt } = strategy;
  const shares = trades
    .filter(({ profit }) => profit > 900)
    .map(({ closedAt, profit }): Income => {
      // A trade closed with 1000 cents of profit yields 600; one with exactly 900 falls to the
      // filter above and yields nothing.
      const amount = Math.round(profit * 0.6);
      return { strategy, at: closedAt, kind: 'PACT_PERCENT', amount };
    });
  const fixed: Income[] = [];
  // Walks back in steps of 30 days from two days ago until the publication 143 days ago. That
  // gives five payments: 37,000, 28,000, 19,000, 10,000 and, since 1000 is below the floor, 4000.
  for (let at = now - 2 * day, amount = 37_000; at > publishedAt; at -= 30 * day, amount -= 9000) {
    fixed.push({ strategy, at, kind: 'PACT_FIX', amount: Math.max(amount, 4000) });
  }
  return [...shares, ...fixed].sort((a, b) => b.at - a.at);
}

function demoInvestor(strategies: Strategy[], now: number): Investor {
  const idAt = (index: number) => strategies[index]?.strategyID ?? '';
  // more is spread last, so it overrides the defaults, as the fixed commission of the second copy
  // does.
  const copy = (index: number, accountID: string, daysAgo: number, more: Partial<Copy>): Copy => ({
    id: newId(),
    strategyID: idAt(index),
    accountID,
    proportion: 1,
    commissionType: 'percent',
    commissionValue: strategies[index]?.percentCommission ?? '0',
    startedAt: now - daysAgo * day,
    ...more,
  });
  // Start and end both move back with place, and the start stays earlier: place 0 ran from 44 to
  // 30 days ago, place 11 from 297 to 261. Places 1, 4, 7 and 10 go to the rupiah account.
  const closed = [7, 9, 11, 12, 14, 16, 18, 20, 21, 24, 27, 28].map((index, place) =>
    copy(index, place % 3 === 1 ? rupiah : main, 44 + place * 23, {
      closedAt: now - (30 + place * 21) * day,
    }),
  );
  return {
    favorites: new Set([idAt(0), idAt(6)]),
    likes: new Set([idAt(0)]),
    copies: [
      copy(0, main, 96, {}),
      copy(1, rupiah, 38, {
        proportion: 0.5,
        commissionType: 'fix',
        commissionValue: strategies[1]?.commission ?? '0',
      }),
      ...closed,
    ],
    drafts: [
      {
        id: newId(),
        strategyID: idAt(5),
        accountID: main,
        proportion: '1.5',
        isCopyOpenedPos: false,
        editedAt: now - 5 * 3_600_000,
      },
    ],
  };
}

/** All of copy trading in one world. */
class CopyTrading {
  strategies: Strategy[];
  readonly income: Income[];
  private readonly investors = new Map<string, Investor>();

  constructor(world: World) {
    const now = world.now();
    const others = seedStrategies(now);
    const demo = customersOf(world).byEmail('demo@velmora.test');
    if (!demo) throw new Error('There is no demo customer');
    const own = demoStrategy(demo, now);
    this.strategies = [...others, own];
    this.income = demoIncome(own, now);
    // Gets the list without the demo customer's own strategy, so the seeded copies can't point to
    // it.
    this.investors.set(demo.user.userID, demoInvestor(others, now));
  }

  find(strategyID?: BackendId) {
    // Ids may arrive as numbers, hence the conversion; undefined turns into a text that matches no
    // strategy.
    return this.strategies.find((strategy) => strategy.strategyID === String(strategyID));
  }

  ownedBy({ user }: Customer) {
    return this.strategies.filter(({ ownerID }) => ownerID === user.userID);
  }

  /** With a strategy go its likes, its copies and its statistics, but not what it has earned. */
  remove({ strategyID }: Strategy) {
    // Assigns a new array, so a caller that kept the old one still sees the removed strategy. Read
    // strategies afresh each time.
    this.strategies = this.strategies.filter((strategy) => strategy.strategyID !== strategyID);
  }

  /**
   * Creates the record at the first request and stores it, so callers may change what they get and
   * find the change again next time.
   */
  investor({ user }: Customer) {
    let investor = this.investors.get(user.userID);
    if (!investor) {
      investor = { favorites: new Set(), likes: new Set(), copies: [], drafts: [] };
      this.investors.set(user.userID, investor);
    }
    return investor;
  }
}

export const copyTradingOf = worldState((world) => new CopyTrading(world));

/**
 * 1.5 passes, while 0.25 rounds to 0.3 and fails. NaN fails the first comparison, so text that
 * isn't a number is refused too.
 */
export const isProportion = (proportion: number) =>
  proportion >= 0.1 && proportion <= 1000 && Math.round(proportion * 10) / 10 === proportion;

export const isRunning = ({ closedAt }: Copy) => closedAt === undefined;

const sum = (trades: Trade[]) => trades.reduce((total, { profit }) => total + profit, 0);

/** What trades brought, in US cents. The loss is negative. */
export function resultsOf(trades: Trade[]) {
  // A trade with zero profit is neither won nor lost but still counts for the win rate: 300, -100,
  // 0 and 200 give two won, one lost and "50.00".
  const won = trades.filter(({ profit }) => profit > 0);
  const lost = trades.filter(({ profit }) => profit < 0);
  return {
    profit: sum(won),
    loss: sum(lost),
    total: sum(trades),
    numProfitableOrders: won.length,
    numLossOrders: lost.length,
    winRate: trades.length > 0 ? ((won.length / trades.length) * 100).toFixed(2) : '0',
  };
}

const depositedUntil = ({ operations }: Strategy, time: number) =>
  operations.reduce((total, { at, amount }) => (at <= time ? total + amount : total), 0);

/** US cents on the strategy's account at a time. */
export const balanceAt = (strategy: Strategy, time: number) =>
  depositedUntil(strategy, time) +
  strategy.trades.reduce(
    (total, { closedAt, profit }) => (closedAt <= time ? total + profit : total),
    0,
  );

/** What was won since a time, in percent of the first deposit. */
export function gainOf({ operations, trades }: Strategy, from = 0, to = Number.POSITIVE_INFINITY) {
  const [first] = operations;
  // The start is excluded and the end included, so adjoining periods never count a trade twice.
  const won = sum(trades.filter(({ closedAt }) => closedAt > from && closedAt <= to));
  const gain = first ? ((won / first.amount) * 100).toFixed(2) : '0';
  // A loss of 10 cents on 250,000 would print as "-0.00"; both signs of zero become a plain "0".
  return /^-?0\.00$/.test(gain) ? '0' : gain;
}

/** Decimal text of cents. */
export const money = (cents: number) => (cents / 100).toFixed(2);
