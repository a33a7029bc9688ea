/*
 * Works out the charts and figures for one strategy, for an investor's copies and for the
 * popularity of a set of strategies. Each of the three lays its points in time with timesOf and
 * then finds a value for every point; two of them build their lines with line, while the
 * investor's chart makes its own points because its labels have another form. Sums stay in cents
 * and times in milliseconds until a point or an answer is written. Nothing is stored: every call
 * starts again from the trades and counts.
 */
import type { ChartLine } from '../../src/components/charts/series.ts';
import type {
  ChartTimeRange,
  InvestorPerformance,
  StrategyPerformance,
  TraderStrategyStatistic,
} from '../../src/screens/copyTrading/types.ts';
import { chance } from '../chance.ts';
import { seconds } from '../seconds.ts';
import type { World } from '../world.ts';
import { balanceAt, type Copy, copyTradingOf, gainOf, money, resultsOf } from './copyTrading.ts';
import { day, type Strategy } from './strategies.ts';

/** How long the periods are, and how many points their lines have. */
const ranges: Partial<Record<string, { days: number; points: number }>> = {
  TIME_RANGE_WEEK: { days: 7, points: 8 },
  TIME_RANGE_MONTH: { days: 30, points: 16 },
  TIME_RANGE_THREE_MONTH: { days: 91, points: 24 },
  TIME_RANGE_SIX_MONTH: { days: 182, points: 27 },
  TIME_RANGE_YEAR: { days: 365, points: 25 },
};

/** The times of a line's points, from the beginning of the period until now. */
function timesOf(range: ChartTimeRange | undefined, since: number, now: number) {
  // An absent or unknown range means the whole life: now less infinity is lower than any start, so
  // since wins below. A strategy younger than its range begins at since too. The first point is
  // the start and the last is now, so 8 points over 7 days lie one day apart.
  const { days, points } = ranges[range ?? ''] ?? { days: Number.POSITIVE_INFINITY, points: 30 };
  const start = Math.max(since, now - days * day);
  return Array.from(
    { length: points },
    (_, index) => start + ((now - start) * index) / (points - 1),
  );
}

/**
 * The sign goes before the dollar: -123456 becomes '-$1,234.56'.
 */
const dollars = (cents: number) =>
  `${cents < 0 ? '-' : ''}$${Math.abs(cents / 100).toLocaleString('en-US', { minimumFractionDigits: 2 })}`;

const line = (
  title: string,
  color: string,
  times: number[],
  valueAt: (time: number, index: number) => { value: string; label?: string },
): ChartLine => ({
  title,
  color,
  points: times.map((time, index) => ({ timestamp: seconds(time), ...valueAt(time, index) })),
});

const amount = (cents: number) => ({ value: money(cents), label: dollars(cents) });

export function performanceOf(
  strategy: Strategy,
  range: ChartTimeRange | undefined,
  now: number,
): StrategyPerformance {
  const times = timesOf(range, strategy.publishedAt, now);
  const [start = now] = times;
  // Only trades that closed within the period count here, while the balance below is that of the
  // whole account.
  const results = resultsOf(strategy.trades.filter(({ closedAt }) => closedAt >= start));
  const balance = balanceAt(strategy, now);
  const wonUntil = (time: number) =>
    resultsOf(strategy.trades.filter(({ closedAt }) => closedAt >= start && closedAt <= time))
      .total;
  // What is open at a time moves the equity around the balance.
  const { normal } = chance(Number(strategy.strategyID));
  // Drawn once, before the lines, so that the chart and the equity share the same figures. The
  // chance comes from the strategy's id, so it differs between strategies. A balance of 100,000
  // cents and a draw of 1 give 600 cents.
  const open = times.map(() => Math.round(balance * normal() * 0.006));
  return {
    charts: [
      {
        title: 'USD',
        lines: [
          line('Closed trades', '#DBA53A', times, (time) => amount(wonUntil(time))),
          line('With open', '#4D86E8', times, (time, index) =>
            amount(wonUntil(time) + (open[index] ?? 0)),
          ),
        ],
      },
      {
        title: 'Gain',
        lines: [
          line('Gain', '#3C9F7F', times, (time) => {
            // A loss brings its own minus, so only the plus has to be added.
            const value = gainOf(strategy, start, time);
            return { value, label: `${value.startsWith('-') ? '' : '+'}${value}%` };
          }),
        ],
      },
    ],
    winRate: results.winRate,
    gain: gainOf(strategy, start),
    grossProfit: money(results.total),
    balance: money(balance),
    equity: money(balance + (open.at(-1) ?? 0)),
    currency: 'USD',
    profit: money(results.profit),
    loss: money(results.loss),
    numProfitableOrders: results.numProfitableOrders,
    numLossOrders: results.numLossOrders,
  };
}

const lineColors = ['#4D86E8', '#3C9F7F', '#F15A54', '#8A5CD6', '#FB8901', '#2FA8B8'];

/** What copies brought their investor, by account and in all. */
export function investorPerformance(
  world: World,
  copies: Copy[],
  accounts: { id: string; name: string }[],
  { range, isTotalWanted }: { range?: ChartTimeRange; isTotalWanted: boolean },
): InvestorPerformance {
  const now = world.now();
  // At least a day back, so that the chart has some width when a copy has only just begun or there
  // are no copies at all.
  const since = Math.min(now - day, ...copies.map(({ startedAt }) => startedAt));
  const times = timesOf(range, since, now);
  const [start = now] = times;
  // Without an account it sums all the copies.
  const wonUntil = (time: number, account?: string) =>
    copies
      .filter(({ accountID }) => account === undefined || accountID === account)
      .reduce((total, { strategyID, proportion, startedAt, closedAt = now }) => {
        // A copy earns from trades that close after it started and no later than its own end, or
        // now while it runs. A trade that closed before the start is not counted, even if it lies
        // within the period.
        const from = Math.max(start, startedAt);
        const to = Math.min(time, closedAt);
        const trades = copyTradingOf(world).find(strategyID)?.trades ?? [];
        const won = trades.filter((trade) => trade.closedAt > from && trade.closedAt <= to);
        // The investor's share follows the proportion: 2000 cents at 0.5 add 1000.
        return total + resultsOf(won).total * proportion;
      }, 0);
  const performance = (color: string, account?: { id: string; name: string }): ChartLine => ({
    title: account?.name ?? 'Total profit',
    color,
    points: times.map((time) => {
      // Rounded once, after the copies are added up, so that fractions of a cent from each
      // proportion don't pile up.
      const won = Math.round(wonUntil(time, account?.id));
      const labels = [{ Value: dollars(won) }, { Value: account?.name ?? '' }];
      return { timestamp: seconds(time), value: money(won), labels };
    }),
  });
  // The total covers every copy passed in, even when its line isn't wanted or an account is
  // missing from the list.
  return {
    charts: [
      {
        totalValue: money(Math.round(wonUntil(now))),
        lines: [
          ...accounts.map((account, index) =>
            performance(lineColors[index % lineColors.length] ?? '#4D86E8', account),
          ),
          ...(isTotalWanted ? [performance('#DBA53A')] : []),
        ],
      },
    ],
  };
}

/** How the likes and the investors of strategies grew. */
export function popularityOf(
  strategies: Strategy[],
  range: ChartTimeRange | undefined,
  now: number,
): TraderStrategyStatistic {
  const total = (count: 'likes' | 'investors') =>
    strategies.reduce((sum, strategy) => sum + strategy[count], 0);
  const since = Math.min(now - day, ...strategies.map(({ publishedAt }) => publishedAt));
  const times = timesOf(range, since, now);
  // The curve is drawn back from today's total, as only the total is known. A pace above 1 starts
  // slowly and one below 1 quickly: halfway through, 100 likes at 1.4 show 38 and 100 investors at
  // 0.8 show 57. The share of time is measured from since even for a short range, which then shows
  // just the end of the curve. As since lies at least a day back, the division is never by zero.
  const grown = (title: string, color: string, count: 'likes' | 'investors', pace: number) =>
    line(title, color, times, (time) => ({
      value: String(Math.round(total(count) * ((time - since) / (now - since)) ** pace)),
    }));
  return {
    popularityChart: {
      lines: strategies.length
        ? [grown('Likes', '#4D86E8', 'likes', 1.4), grown('Investors', '#DBA53A', 'investors', 0.8)]
        : [],
    },
    total: { likes: total('likes'), investors: total('investors') },
  };
}
