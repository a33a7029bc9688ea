/*
 * Answers a customer's calls about the strategies they own: the list, the removal of one, a short
 * list for filters, income and statistics. Handlers begin with ownedBy for the calling customer,
 * so a strategy outside that list can't be shown, removed or counted. Income and statistics get
 * there through `chosen`, which narrows the list when the query names a strategy. The strategies
 * and the income live in the copy trading state of the world, which these paths share.
 */
import type { ItemsAnswer } from '../../src/core/api/types.ts';
import type {
  ChartTimeRange,
  FinancialOperation,
  TraderStrategy,
  TraderStrategyStatistic,
} from '../../src/screens/copyTrading/types.ts';
import { settings } from '../../src/settings/settings.ts';
import { refuse } from '../answers.ts';
import { copyTradingOf, money } from '../copyTrading.ts';
import { family } from '../families.ts';
import type { Strategy } from '../strategies.ts';
import { popularityOf } from '../strategyCharts.ts';
import { type Caller, callerOf } from '../strategyRecords.ts';
import { findAccount } from './accounts.ts';
import { pageOf } from './strategies.ts';

/** A customer's own strategies. */
export const trader = family('/vuzeduvoz');

/**
 * A missing picture or account stays an empty value, so the answer never has an imageLink made of
 * the address alone. The account's fields are picked one by one to keep whatever else it holds out
 * of the answer.
 */
function toTraderStrategy({ customer, address }: Caller, strategy: Strategy): TraderStrategy {
  const { strategyID, title, description, picture, commission, percentCommission } = strategy;
  const account = findAccount(customer, strategy.accountID);
  return {
    strategyID,
    title,
    description,
    imageLink: picture && address + picture,
    commission,
    percentCommission,
    publicStrategyLink: `https://${settings.domains.publicSite}/social-trading/vuzeduvoz/strategy/${strategyID}`,
    copyableAccount: account && {
      accountID: account.accountID,
      name: account.name,
      platform: account.platform,
      tariffName: account.tariffName,
      currency: account.currency,
      balance: account.balance,
    },
  };
}

trader.get('/v1/trader/strategies', (context) => {
  const caller = callerOf(context);
  const own = copyTradingOf(caller.world).ownedBy(caller.customer);
  const items = own.map((strategy) => toTraderStrategy(caller, strategy));
  return context.json<ItemsAnswer<TraderStrategy>>({ items });
});

trader.delete('/v1/trader/strategy', (context) => {
  const { world, customer } = context.var;
  const all = copyTradingOf(world);
  // Searches the customer's own strategies only, so an unknown ID, no ID and the ID of somebody
  // else's strategy end in the same 404.
  const strategy = all
    .ownedBy(customer)
    .find(({ strategyID }) => strategyID === context.req.query('strategyID'));
  if (!strategy) return refuse(404, 'This strategy is no longer published.');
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
  // An empty ID counts as no filter. An ID that isn't among the customer's own gives an empty
  // list, not an error.
  return strategyID ? own.filter((strategy) => strategy.strategyID === strategyID) : own;
}

trader.get('/v1/trader/financial-operations', (context) => {
  const query = context.req.query();
  const caller = callerOf(context);
  const own = chosen(caller, query['filter.strategyID']);
  // flatMap filters and converts in one pass: the empty array drops an entry whose strategy isn't
  // among the chosen ones, and an object becomes one item. Entries know their strategy by ID only,
  // hence the lookup for its title.
  const income = copyTradingOf(caller.world).income.flatMap((entry) => {
    const strategy = own.find(({ strategyID }) => strategyID === entry.strategyID);
    if (!strategy) return [];
    const { at, kind, amount } = entry;
    return {
      strategyName: strategy.title,
      operationDate: at,
      commissionType: kind,
      profit: money(amount),
    };
  });
  // Paging comes after the filter; the other way round, pages would come out short or empty.
  return context.json<ItemsAnswer<FinancialOperation>>({ items: pageOf(income, query) });
});

trader.get('/v2/trader/statistics', (context) => {
  const { strategyID, chartTimeRange } = context.req.query();
  const caller = callerOf(context);
  // The time is that of the world's clock, and chartTimeRange goes on as the query has it,
  // undefined when left out.
  return context.json<TraderStrategyStatistic>(
    popularityOf(chosen(caller, strategyID), chartTimeRange as ChartTimeRange, caller.world.now()),
  );
});
