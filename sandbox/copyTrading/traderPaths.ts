/*
 * Lets customers publish their own accounts as strategies, then edit, remove and follow them.
 * Publishing checks the form with faultsOf and the account with mayPublish, and adds a strategy to
 * the world's shared list; editing checks the form alone, since the account stays the same.
 * Handlers look only among the strategies that the customer owns, so somebody else's id is
 * answered like an unknown one. The income and statistics paths read the same records for one
 * strategy or for all of the customer's own.
 */
import type { BackendId, TradingAccount } from '../../src/core/accounts/types.ts';
import type { ItemsAnswer } from '../../src/core/api/types.ts';
import type {
  ChartTimeRange,
  CopyableAccount,
  FinancialOperation,
  StrategyForm,
  TraderStrategy,
  TraderStrategyStatistic,
} from '../../src/screens/copyTrading/types.ts';
import { settings } from '../../src/settings/settings.ts';
import { findAccount } from '../accounts/accountPaths.ts';
import { refuseField, refuseFields } from '../answers.ts';
import { family } from '../families.ts';
import { hasMoney } from '../payments/books.ts';
import { convert } from '../payments/money.ts';
import { copyTradingOf, money, newId } from './copyTrading.ts';
import { toCopyableAccount } from './startCopyingPaths.ts';
import type { Strategy } from './strategies.ts';
import { popularityOf } from './strategyCharts.ts';
import { pageOf, unknownStrategy } from './strategyPaths.ts';
import { type Caller, callerOf, pictureOf } from './strategyRecords.ts';

/** A customer's own strategies. */
export const trader = family('/vuzeduvoz');

/**
 * Takes the id out by destructuring, so the account passed in stays unchanged.
 */
const withoutId = ({ accountID: _, ...account }: CopyableAccount) => account;

function toTraderStrategy(caller: Caller, strategy: Strategy): TraderStrategy {
  const { strategyID, title, description, commission, percentCommission } = strategy;
  // The account may no longer be found; the strategy is then still listed, with copyableAccount
  // undefined.
  const account = findAccount(caller.customer, strategy.accountID);
  return {
    strategyID,
    title,
    description,
    imageLink: pictureOf(caller, strategy),
    commission,
    percentCommission,
    publicStrategyLink: `https://${settings.domains.publicSite}/social-trading/vuzeduvoz/strategy/${strategyID}`,
    // Which account it is only its name tells.
    copyableAccount: account && withoutId(toCopyableAccount(account)),
  };
}

trader.get('/v1/trader/strategies', (context) => {
  const caller = callerOf(context);
  const own = copyTradingOf(caller.world).ownedBy(caller.customer);
  const items = own.map((strategy) => toTraderStrategy(caller, strategy));
  return context.json<ItemsAnswer<TraderStrategy>>({ items });
});

/**
 * In US dollars; mayPublish converts it into the account's currency before comparing.
 */
const leastBalance = '100';

/** Whether an account's trades may be published: it is real, has money and is not copied yet. */
function mayPublish({ world, customer }: Caller, account: TradingAccount) {
  const { accountID, type, status } = account;
  // An account can carry one strategy at a time. Once that strategy is removed, the last condition
  // holds again and the account can be published anew.
  return (
    type === 'PAAT_REAL' &&
    status === 'PAAS_ACTIVE' &&
    hasMoney(customer, accountID, convert(leastBalance, 'USD', account)) &&
    !copyTradingOf(world)
      .ownedBy(customer)
      .some((strategy) => strategy.accountID === accountID)
  );
}

trader.get('/v1/trader/available-copyable-accounts', (context) => {
  const caller = callerOf(context);
  const items = caller.customer.accounts
    .filter((account) => mayPublish(caller, account))
    .map(toCopyableAccount);
  return context.json<ItemsAnswer<CopyableAccount>>({ items });
});

/** What is wrong with a form; nothing when it can be published. */
function* faultsOf({ title, commission, percentCommission }: StrategyForm) {
  // The lower limit counts without outer spaces and the upper one with them: "  ab " has 5
  // characters but fails as 2, and 39 letters with two spaces after them fail as 41.
  if (title.trim().length < 3 || title.length > 40) {
    yield { field: 'title', msg: 'From 3 to 40 characters' };
  }
  // The range is negated as a whole so that text which isn't a number fails too: Number("abc") is
  // NaN, and every comparison with NaN is false. An empty commission skips the check and is stored
  // as "0" by published.
  if (commission && !(Number(commission) >= 1 && Number(commission) <= 1000)) {
    yield { field: 'commission', msg: 'From $1 to $1,000' };
  }
  if (percentCommission && !(Number(percentCommission) >= 1 && Number(percentCommission) <= 99)) {
    yield { field: 'percentCommission', msg: 'From 1% to 99%' };
  }
}

/**
 * Shared by publishing and editing, so both store a form alike. An empty imageName has to become
 * undefined, because pictureOf falls back to the default picture only for a missing value, not for
 * empty text.
 */
const published = ({ title, description, imageName, ...commissions }: StrategyForm) => ({
  title: title.trim(),
  description,
  picture: imageName || undefined,
  commission: commissions.commission || '0',
  percentCommission: commissions.percentCommission || '0',
});

trader.post('/v1/trader/strategy', async (context) => {
  const caller = callerOf(context);
  const { copyableAccountID, ...form } = await context.req.json<
    StrategyForm & { copyableAccountID: BackendId }
  >();
  // Spreading runs the generator to its end, so the customer learns of all wrong fields at once.
  const faults = [...faultsOf(form)];
  if (faults.length > 0) return refuseFields(...faults);
  const account = findAccount(caller.customer, copyableAccountID);
  if (!account || !mayPublish(caller, account)) {
    return refuseField('copyableAccountID', 'This account can’t be copied.');
  }
  const now = caller.world.now();
  const deposit = convert(account.balance, account, 'USD');
  // The history starts with the present balance as its first operation, in whole US cents.
  // Rounding is needed because 1.15 * 100 gives 114.99999999999999 in floating point, where 115 is
  // meant.
  copyTradingOf(caller.world).strategies.push({
    ...published(form),
    strategyID: newId(),
    ownerID: caller.customer.user.userID,
    accountID: String(account.accountID),
    account,
    risk: 'PASR_LOW',
    publishedAt: now,
    likes: 0,
    favorites: 0,
    investors: 0,
    areListsOpen: true,
    operations: [{ at: now, amount: Math.round(Number(deposit) * 100) }],
    trades: [],
    awards: [],
  });
  return context.json({});
});

trader.get('/v1/trader/strategy', (context) => {
  const caller = callerOf(context);
  const [strategy] = chosen(caller, context.req.query('strategyID'));
  if (!strategy) return unknownStrategy();
  return context.json<TraderStrategy>(toTraderStrategy(caller, strategy));
});

trader.patch('/v1/trader/strategy', async (context) => {
  const { strategyID, ...form } = await context.req.json<StrategyForm & { strategyID: string }>();
  const [strategy] = chosen(callerOf(context), strategyID);
  if (!strategy) return unknownStrategy();
  const faults = [...faultsOf(form)];
  if (faults.length > 0) return refuseFields(...faults);
  // Changes the strategy in place, so its id, trades, likes and awards stay. A form without an
  // image overwrites picture with undefined, which brings back the default picture.
  Object.assign(strategy, published(form));
  return context.json({});
});

trader.delete('/v1/trader/strategy', (context) => {
  const { world, customer } = context.var;
  const all = copyTradingOf(world);
  // Compares with the query directly instead of using chosen, which returns all own strategies
  // when no id is given; here a missing id matches nothing and nothing is removed.
  const strategy = all
    .ownedBy(customer)
    .find(({ strategyID }) => strategyID === context.req.query('strategyID'));
  if (!strategy) return unknownStrategy();
  all.remove(strategy);
  return context.json({});
});

trader.get('/v1/trader/strategies-for-filter', (context) => {
  const { world, customer } = context.var;
  const items = copyTradingOf(world)
    .ownedBy(customer)
    .map(({ strategyID, title }) => ({ strategyID, title }));
  return context.json<ItemsAnswer<{ strategyID: string; title: string }>>({ items });
});

/** The customer's own strategies, or one of them. */
function chosen({ world, customer }: Caller, strategyID?: string) {
  const own = copyTradingOf(world).ownedBy(customer);
  // A missing or empty id means all own strategies, and an id the customer doesn't own gives an
  // empty list.
  return strategyID ? own.filter((strategy) => strategy.strategyID === strategyID) : own;
}

trader.get('/v1/trader/financial-operations', (context) => {
  const { world, customer } = context.var;
  const query = context.req.query();
  // The dot is part of the parameter's flat name; there is no nested filter object.
  const wanted = query['filter.strategyID'];
  // The income list covers the strategies of the whole world, so it is narrowed to this owner
  // first. Paging comes last, or pages would come out short.
  const income = copyTradingOf(world)
    .income.filter(({ strategy }) => strategy.ownerID === customer.user.userID)
    .filter(({ strategy }) => !wanted || strategy.strategyID === wanted)
    .map(({ strategy, at, kind, amount }) => ({
      strategyName: strategy.title,
      operationDate: at,
      commissionType: kind,
      profit: money(amount),
    }));
  return context.json<ItemsAnswer<FinancialOperation>>({ items: pageOf(income, query) });
});

trader.get('/v2/trader/statistics', (context) => {
  const { strategyID, chartTimeRange } = context.req.query();
  const caller = callerOf(context);
  // An unknown id gives statistics over an empty list here, not a refusal.
  return context.json<TraderStrategyStatistic>(
    popularityOf(chosen(caller, strategyID), chartTimeRange as ChartTimeRange, caller.world.now()),
  );
});
