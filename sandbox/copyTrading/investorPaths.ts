/*
 * Answers the calls about a customer's own copies: the overview, the performance with its filters,
 * and the ending, resizing or dropping of a copy or draft. Each handler takes the customer from
 * the request context and fetches that customer's Investor record, so an id is looked up among the
 * caller's own entries alone. Changes are made directly on that record, which copyTradingOf keeps
 * for the world; there is no separate saving step.
 */
import type {
  ChartTimeRange,
  InvestorBoardInfo,
  InvestorPerformance,
  PerformanceFilters,
} from '../../src/screens/copyTrading/types.ts';
import { refuse, refuseField } from '../answers.ts';
import { family } from '../families.ts';
import { copyTradingOf, isProportion, isRunning } from './copyTrading.ts';
import { investorPerformance } from './strategyCharts.ts';
import { callerOf, toDraft, toItem, toSubscription } from './strategyRecords.ts';

/** A customer's own copies. */
export const investor = family('/vuzeduvoz/v1');

/**
 * The same answer for an unknown id, a copy that has ended and a copy of somebody else.
 */
const unknownCopy = () => refuse(404, 'This copy has ended already.');

investor.get('/investor/info', (context) => {
  const caller = callerOf(context);
  const all = copyTradingOf(caller.world);
  const { copies, drafts } = all.investor(caller.customer);
  // Closed copies count as well, so a customer who has ended them all no longer gets the top
  // strategies.
  const isNew = copies.length === 0 && drafts.length === 0;
  // filter makes a new array before the sort, so the stored order of the copies doesn't change.
  // The latest to end comes first.
  return context.json<InvestorBoardInfo>({
    topStrategies: isNew
      ? all.strategies.slice(0, 5).map((strategy) => toItem(caller, strategy))
      : [],
    activeSubscriptions: copies.filter(isRunning).map((copy) => toSubscription(caller, copy)),
    closedSubscriptions: copies
      .filter((copy) => !isRunning(copy))
      .sort((a, b) => (b.closedAt ?? 0) - (a.closedAt ?? 0))
      .map((copy) => toSubscription(caller, copy)),
    subscriptionDrafts: drafts.map((draft) => toDraft(caller, draft)),
  });
});

const timeRanges: ChartTimeRange[] = [
  'TIME_RANGE_WEEK',
  'TIME_RANGE_MONTH',
  'TIME_RANGE_THREE_MONTH',
  'TIME_RANGE_SIX_MONTH',
  'TIME_RANGE_YEAR',
  'TIME_RANGE_OVERALL',
];

investor.get('/investor/performance-filters', (context) => {
  const { world, customer } = context.var;
  const { copies } = copyTradingOf(world).investor(customer);
  const accounts = customer.accounts.flatMap(({ accountID, name }) => {
    const own = copies.filter((copy) => copy.accountID === accountID);
    // flatMap drops an empty list, so accounts that never copied anything don't appear.
    if (own.length === 0) return [];
    // One running copy is enough to keep the account open and preselected.
    const isSubscriptionClosed = !own.some(isRunning);
    return {
      accountID,
      accountName: name,
      isSelected: !isSubscriptionClosed,
      isSubscriptionClosed,
    };
  });
  return context.json<PerformanceFilters>({
    accounts,
    isShowTotal: true,
    timeRanges: timeRanges.map((value) => ({ value })),
  });
});

investor.get('/investor/performance', (context) => {
  const { world, customer } = context.var;
  const ids = context.req.queries('chartAccountIDs') ?? [];
  // Query values are text, so the ids are compared as text. Ids that aren't the customer's are
  // passed over, and without the parameter no account is chosen.
  const accounts = customer.accounts
    .map(({ accountID, name }) => ({ id: String(accountID), name }))
    .filter(({ id }) => ids.includes(id));
  const range = context.req.query('chartTimeRange') as ChartTimeRange | undefined;
  const isTotalWanted = context.req.query('isShowTotal') === 'true';
  const { copies } = copyTradingOf(world).investor(customer);
  return context.json<InvestorPerformance>(
    investorPerformance(world, copies, accounts, { range, isTotalWanted }),
  );
});

investor.delete('/strategy/subscription', (context) => {
  const { world, customer } = context.var;
  const { copies } = copyTradingOf(world).investor(customer);
  const copy = copies.find(({ id }) => id === context.req.query('subscriptionID'));
  if (!copy || !isRunning(copy)) return unknownCopy();
  // The copy is marked and not deleted, which moves it to the closed ones. A second call finds it
  // ended and stops above, so the investor count drops once.
  copy.closedAt = world.now();
  const strategy = copyTradingOf(world).find(copy.strategyID);
  if (strategy) strategy.investors -= 1;
  return context.json({});
});

investor.patch('/strategy/subscription', async (context) => {
  const { world, customer } = context.var;
  const { subscriptionID, proportion } = await context.req.json<{
    subscriptionID: string;
    proportion: number | string;
  }>();
  const { copies } = copyTradingOf(world).investor(customer);
  const copy = copies.find(({ id }) => id === subscriptionID);
  if (!copy || !isRunning(copy)) return unknownCopy();
  // Accepts the number as text too. An empty string becomes 0 and is refused; on refusal the old
  // proportion stays.
  if (!isProportion(Number(proportion))) {
    return refuseField('proportion', 'Add value from 0.1 to 1000');
  }
  copy.proportion = Number(proportion);
  return context.json({});
});

investor.delete('/strategy/subscription/draft', (context) => {
  const { world, customer } = context.var;
  const own = copyTradingOf(world).investor(customer);
  // An unknown draft changes nothing and still gets the normal answer, so the call can be
  // repeated.
  own.drafts = own.drafts.filter(({ id }) => id !== context.req.query('draftID'));
  return context.json({});
});
