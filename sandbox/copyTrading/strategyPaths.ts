/*
 * Answers what the catalogue asks: the filtered, ranked and paged list, one strategy with its
 * performance, its trades and balance operations, and the customer's favorites and likes. Handlers
 * for one strategy look it up first and answer with unknownStrategy when it isn't found. The
 * investor record of the calling customer then decides what filters match, who may like and who
 * sees closed lists. Only the two patch handlers change anything, and they keep the customer's own
 * set and the count on the strategy in step.
 */
import type { BackendId } from '../../src/core/accounts/types.ts';
import type { ItemsAnswer } from '../../src/core/api/types.ts';
import type {
  ChartTimeRange,
  StrategyAnswer,
  StrategyBalanceOperation,
  StrategyItem,
  StrategyPerformance,
  StrategyTradeOperation,
} from '../../src/screens/copyTrading/types.ts';
import { refuse } from '../answers.ts';
import { family } from '../families.ts';
import { seconds } from '../seconds.ts';
import { copyTradingOf, gainOf, isRunning, money, resultsOf } from './copyTrading.ts';
import type { Strategy, Trade } from './strategies.ts';
import { performanceOf } from './strategyCharts.ts';
import { type Caller, callerOf, toAnswer, toItem } from './strategyRecords.ts';

/** The catalogue of strategies, and one of them. */
export const strategies = family('/vuzeduvoz/v1');

/**
 * Shared with the handlers that start a copy, so that a strategy that can't be found is answered
 * alike everywhere.
 */
export const unknownStrategy = () => refuse(404, 'This strategy is no longer published.');

/** What the catalogue is sorted by, the highest first. */
const ranks: Record<string, (strategy: Strategy, now: number) => number> = {
  // Awards weigh most: a gain of 40 gives 10 points, 50 investors give 10 and two awards give 80.
  // One award is worth as much as a gain of 160 or 200 investors.
  FIELD_AI_ASSESSMENT: (strategy) =>
    Number(gainOf(strategy)) / 4 + strategy.investors / 5 + strategy.awards.length * 40,
  FIELD_GROSS_PROFIT: ({ trades }) => resultsOf(trades).total,
  FIELD_WIN_RATE: ({ trades }) => Number(resultsOf(trades).winRate),
  // The age in milliseconds, which is enough for an order.
  FIELD_ACTIVE_DAYS: ({ publishedAt }, now) => now - publishedAt,
  FIELD_POPULARITY: ({ investors }) => investors,
  FIELD_AWARD: ({ awards }) => awards.length,
};

type Query = Record<string, string>;

/** Whether a commission lies between two bounds; one that is not taken lies nowhere. */
function isWithin(commission: string, from?: string, to?: string) {
  if (!from && !to) return true;
  const value = Number(commission);
  // As soon as one bound is given, a commission of '0' is out, even when the lower bound is 0:
  // from 0 to 10 finds '5' but not '0'.
  return value > 0 && value >= Number(from ?? 0) && value <= Number(to ?? Number.POSITIVE_INFINITY);
}

function isWanted({ world, customer }: Caller, strategy: Strategy, query: Query) {
  const { favorites, copies } = copyTradingOf(world).investor(customer);
  const { strategyID, title, account, commission, percentCommission, risk } = strategy;
  const filter = (name: string) => query[`filter.${name}`];
  // The ids arrive as separate parameters with an index in brackets, so they are gathered by the
  // beginning of their names.
  const accounts = Object.entries(query)
    .filter(([name]) => name.startsWith('filter.copyingAccountIDs['))
    .map(([, id]) => id);
  const name = filter('strategyName')?.trim().toLowerCase() ?? '';
  const platform = filter('platform') ?? 'PAAP_INVALID';
  // All filters have to hold together. An absent one lets everything pass: 'PAAP_INVALID' stands
  // for any platform, and undefined is among the risks allowed. Several accounts widen the search
  // instead, since a running copy on one of them is enough.
  return (
    title.toLowerCase().includes(name) &&
    ['PAAP_INVALID', account.platform].includes(platform) &&
    [undefined, risk].includes(filter('risk') as typeof risk | undefined) &&
    (filter('isFavorites') !== '1' || favorites.has(strategyID)) &&
    isWithin(commission, filter('commission.from'), filter('commission.to')) &&
    isWithin(percentCommission, filter('percentCommission.from'), filter('percentCommission.to')) &&
    (accounts.length === 0 ||
      copies.some(
        (copy) =>
          isRunning(copy) && copy.strategyID === strategyID && accounts.includes(copy.accountID),
      ))
  );
}

/** One page of a list. */
export function pageOf<Item>(items: Item[], query: Query) {
  // Pages count from 1: page 2 with 20 a page takes the items at 20 to 39. A page past the end is
  // empty.
  const page = Number(query.page ?? 1);
  const perPage = Number(query.perPage ?? 20);
  return items.slice((page - 1) * perPage, page * perPage);
}

strategies.get('/strategies', (context) => {
  const query = context.req.query();
  const caller = callerOf(context);
  const now = caller.world.now();
  // An unknown or absent field falls back to the assessment.
  const rank = ranks[query['sorting.field'] ?? ''] ?? ranks.FIELD_AI_ASSESSMENT;
  // Each rank is worked out once before sorting, as some go through all trades of a strategy and a
  // comparison would repeat that many times. The filter makes a new array, so sorting leaves the
  // stored order alone, and equals keep that order.
  const found = copyTradingOf(caller.world)
    .strategies.filter((strategy) => isWanted(caller, strategy, query))
    .map((strategy) => ({ strategy, rank: rank?.(strategy, now) ?? 0 }))
    .sort((a, b) => b.rank - a.rank);
  return context.json<ItemsAnswer<StrategyItem>>({
    items: pageOf(found, query).map(({ strategy }) => toItem(caller, strategy)),
  });
});

strategies.get('/copying-accounts-for-filter', (context) => {
  const { world, customer } = context.var;
  const copying = copyTradingOf(world).investor(customer).copies.filter(isRunning);
  // Goes through the accounts and not the copies, so an account with several running copies is
  // listed once.
  const items = customer.accounts
    .filter(({ accountID }) => copying.some((copy) => copy.accountID === accountID))
    .map(({ accountID, name }) => ({ accountID, accountName: name }));
  return context.json<ItemsAnswer<{ accountID: BackendId; accountName: string }>>({ items });
});

strategies.get('/strategy', (context) => {
  const strategy = copyTradingOf(context.var.world).find(context.req.query('strategyID'));
  if (!strategy) return unknownStrategy();
  return context.json<StrategyAnswer>(toAnswer(callerOf(context), strategy));
});

strategies.patch('/strategy/favorites', async (context) => {
  const { world, customer } = context.var;
  const { strategyID, isFavorites } = await context.req.json<{
    strategyID: string;
    isFavorites: boolean;
  }>();
  const strategy = copyTradingOf(world).find(strategyID);
  if (!strategy) return unknownStrategy();
  const { favorites } = copyTradingOf(world).investor(customer);
  // Compares with the set before it is changed below; the other way round the count would never
  // move. Asking twice for the same state changes nothing.
  if (favorites.has(strategyID) !== isFavorites) strategy.favorites += isFavorites ? 1 : -1;
  if (isFavorites) favorites.add(strategyID);
  else favorites.delete(strategyID);
  return context.json({});
});

strategies.patch('/strategy/like', async (context) => {
  const { world, customer } = context.var;
  const { strategyID, isLiked } = await context.req.json<{
    strategyID: string;
    isLiked: boolean;
  }>();
  const strategy = copyTradingOf(world).find(strategyID);
  if (!strategy) return unknownStrategy();
  const { likes, copies } = copyTradingOf(world).investor(customer);
  // A running copy is needed to take a like back as well as to give one. Likes given earlier stay
  // after the copy ends.
  if (!copies.some((copy) => isRunning(copy) && copy.strategyID === strategyID)) {
    return refuse(403, 'Start copying the strategy to like it.');
  }
  // As with favorites, the count moves only when the set is about to change, so this has to come
  // first.
  if (likes.has(strategyID) !== isLiked) strategy.likes += isLiked ? 1 : -1;
  if (isLiked) likes.add(strategyID);
  else likes.delete(strategyID);
  return context.json({});
});

strategies.get('/strategy/performance', (context) => {
  const { world } = context.var;
  // The range is passed on unchecked; a value that the charts don't know gives the whole life of
  // the strategy.
  const { strategyID, chartTimeRange } = context.req.query();
  const strategy = copyTradingOf(world).find(strategyID);
  if (!strategy) return unknownStrategy();
  return context.json<StrategyPerformance>(
    performanceOf(strategy, chartTimeRange as ChartTimeRange, world.now()),
  );
});

/** Trades and balance operations of some strategies are for their investors only. */
function hasListsFor({ world, customer }: Caller, strategy: Strategy) {
  // Read anew for each request, so access to closed lists ends with the last running copy.
  const { copies } = copyTradingOf(world).investor(customer);
  return (
    strategy.areListsOpen ||
    copies.some((copy) => isRunning(copy) && copy.strategyID === strategy.strategyID)
  );
}

/**
 * Times leave in seconds and sums as text. A commission or swap of zero is sent as a plain '0'.
 */
const toOperation = (trade: Trade): StrategyTradeOperation => ({
  symbol: trade.symbol,
  action: trade.isBuy ? 'ACTION_BUY' : 'ACTION_SELL',
  openedTs: seconds(trade.openedAt),
  closedTs: seconds(trade.closedAt),
  openPrice: trade.openPrice,
  closePrice: trade.closePrice,
  profit: money(trade.profit),
  commission: trade.commission ? money(trade.commission) : '0',
  swaps: trade.swap ? money(trade.swap) : '0',
});

strategies.get('/strategy/trading-operations', (context) => {
  const query = context.req.query();
  const caller = callerOf(context);
  const strategy = copyTradingOf(caller.world).find(query.strategyID);
  if (!strategy) return unknownStrategy();
  if (!hasListsFor(caller, strategy)) return refuse(403, 'Only investors see these trades.');
  // Stored oldest first and shown newest first. toReversed works on a copy, where reverse would
  // turn the stored list itself. Reversing before paging puts the latest trades on page 1, and
  // only that page is converted.
  return context.json<ItemsAnswer<StrategyTradeOperation>>({
    items: pageOf(strategy.trades.toReversed(), query).map(toOperation),
  });
});

strategies.get('/strategy/balance-operations', (context) => {
  const query = context.req.query();
  const caller = callerOf(context);
  const strategy = copyTradingOf(caller.world).find(query.strategyID);
  if (!strategy) return unknownStrategy();
  if (!hasListsFor(caller, strategy)) return refuse(403, 'Only investors see these operations.');
  // The kind is read from the sign, and the amount keeps it: -10,000 cents is a withdrawal and
  // stays negative. The order is newest first here too.
  return context.json<ItemsAnswer<StrategyBalanceOperation>>({
    items: pageOf(strategy.operations.toReversed(), query).map(({ at, amount }) => ({
      operationType: `OPERATION_TYPE_${amount < 0 ? 'WITHDRAWAL' : 'DEPOSIT'}`,
      closingAt: seconds(at),
      amount: money(amount),
    })),
  });
});
