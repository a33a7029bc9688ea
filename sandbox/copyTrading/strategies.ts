/*
 * Defines what is kept of a published strategy and makes up those that the catalogue starts with.
 * seedStrategies goes through the list of characters, gives each a chance of its own, and has
 * tradesOf play the account day by day; trade turns each wanted result into a symbol, a volume and
 * two prices, and books the profit that these prices give. The balance grows with the booked
 * profits, so later trades depend on earlier ones. Draws are taken in sequence, so a draw added or
 * moved changes what comes after it for that character.
 */
import type { AccountPlatform } from '../../src/core/accounts/types.ts';
import type { StrategyRisk } from '../../src/screens/copyTrading/types.ts';
import { type Chance, chance } from '../chance.ts';

/**
 * In milliseconds, so that it can be added to times directly.
 */
export const day = 24 * 3_600_000;

/** A closed trade. Money is in US cents. */
export interface Trade {
  symbol: string;
  isBuy: boolean;
  openedAt: number;
  closedAt: number;
  /**
   * Text with the decimals that the symbol is quoted in, so that trailing zeros are kept: 2384.5
   * in gold is '2384.50'.
   */
  openPrice: string;
  closePrice: string;
  /**
   * From the move of the price alone; commission and swap stand beside it and are not taken off.
   */
  profit: number;
  /**
   * Zero or negative, as the swap is: both are costs.
   */
  commission: number;
  swap: number;
}

export interface Award {
  kind: AwardKind;
  from: number;
  to: number;
}

/**
 * Follows the keys of the table below, so a new kind of award begins with an entry there.
 */
export type AwardKind = keyof typeof awardKinds;

/** Titles and pictures. */
export const awardKinds = {
  gain: { title: 'Best gain', icon: 'trophy', color: '#dba53a' },
  copied: { title: 'Most copied', icon: 'crown', color: '#4d86e8' },
  steady: { title: 'Steady hand', icon: 'medal', color: '#3c9f7f' },
};

/** What the backend keeps of a published strategy. */
export interface Strategy {
  strategyID: string;
  title: string;
  description: string;
  /** The customer who publishes it; others are traders elsewhere. */
  ownerID?: string;
  /** That of the owner among the customers. */
  accountID?: string;
  account: {
    name: string;
    platform: AccountPlatform;
    tariffName: string;
    currency: string;
    leverage: string;
    isSwapFree: boolean;
  };
  /** Name of its picture; absent: the one for all that have none. */
  picture?: string;
  /**
   * Dollars for a month, as text; '0' where the strategy takes no fixed commission. Other code
   * compares with exactly that text.
   */
  commission: string;
  /**
   * Percent of the profit, as text, with '0' for none.
   */
  percentCommission: string;
  risk: StrategyRisk;
  publishedAt: number;
  likes: number;
  favorites: number;
  /**
   * A number of its own, not counted from the copies: a new subscription has to add one to it.
   */
  investors: number;
  /**
   * When false, trades and balance operations are shown only to customers with a running copy.
   */
  areListsOpen: boolean;
  /** Oldest first. Amounts are in US cents, negative for a withdrawal. */
  operations: { at: number; amount: number }[];
  /** By their end, oldest first. */
  trades: Trade[];
  awards: Award[];
}

/**
 * The size is how many units one lot has, so a move of the price by 1 is worth that many dollars a
 * lot: 0.001 on one lot of EURUSD makes $100. The digits are the decimals of a quote. Names stay
 * literal through "as const", which SymbolName relies on.
 */
const symbols = [
  { name: 'XAUUSD', price: 2384.5, digits: 2, size: 100 },
  { name: 'EURUSD', price: 1.0852, digits: 5, size: 100_000 },
  { name: 'GBPUSD', price: 1.2731, digits: 5, size: 100_000 },
  { name: 'AUDUSD', price: 0.6638, digits: 5, size: 100_000 },
  { name: 'USOIL', price: 78.34, digits: 2, size: 1000 },
  { name: 'US500', price: 5431.2, digits: 1, size: 10 },
  { name: 'BTCUSD', price: 66_240, digits: 1, size: 1 },
] as const;

type SymbolName = (typeof symbols)[number]['name'];

interface Character {
  title: string;
  icon: string;
  description: string;
  symbols: SymbolName[];
  risk: 'PASR_LOW' | 'PASR_MEDIUM' | 'PASR_HIGH';
  /** How much better than chance the trader is. */
  skill: number;
  /**
   * Age of the account, and so the number of days that tradesOf plays through.
   */
  days: number;
}

const character = (
  title: string,
  icon: string,
  risk: 'low' | 'medium' | 'high',
  skill: number,
  days: number,
  traded: SymbolName[],
  description = '',
): Character => ({
  title,
  icon,
  description,
  symbols: traded,
  risk: `PASR_${risk.toUpperCase()}` as Character['risk'],
  skill,
  days,
});

const fx: SymbolName[] = ['EURUSD', 'GBPUSD', 'AUDUSD'];
const gold: SymbolName[] = ['XAUUSD'];

/** The traders whose strategies every catalogue holds. */
const characters: Character[] = [
  character(
    'Silk Road Gold',
    'gem',
    'medium',
    0.3,
    412,
    gold,
    'I trade gold only, mostly in the London and New York sessions. One to three positions a day, each with a stop loss. No martingale, no averaging down.\n\nRisk for a trade is 1% of the balance. On days with important news I close everything before the release and wait until the spread is back to normal.',
  ),
  character(
    'Steady Harbour',
    'lighthouse',
    'low',
    0.34,
    655,
    fx,
    'Calm currency trading for people who sleep at night. Small volumes, wide stops, a few trades a week.',
  ),
  character(
    'Night Owl FX',
    'moon',
    'low',
    0.24,
    301,
    fx,
    'Trades the quiet hours between New York and Tokyo, when prices keep to their range.',
  ),
  character(
    'Index Rider',
    'rocket',
    'high',
    0.26,
    233,
    ['US500', 'BTCUSD'],
    'Follows strong days of the US market. Expect deep drawdowns in between: copy with money that you can leave alone for some months.',
  ),
  character(
    'Blue Monsoon',
    'waves',
    'medium',
    0.2,
    187,
    ['XAUUSD', 'USOIL'],
    'Gold and oil by the daily trend.',
  ),
  character('Kestrel Scalper', 'bird', 'high', 0.17, 128, [...fx, 'XAUUSD'], 'Many short trades.'),
  character('Quiet Compounder', 'turtle', 'low', 0.3, 540, ['EURUSD'], 'Slow and even.'),
  character('Atlas Macro', 'mountain', 'medium', 0.16, 366, ['EURUSD', 'US500', 'USOIL']),
  character('Morning Calm', 'sunrise', 'low', 0.21, 274, ['AUDUSD', 'EURUSD']),
  character('Crude Current', 'fuel', 'high', 0.12, 203, ['USOIL']),
  character('Paper Crane', 'origami', 'medium', 0.19, 95, ['GBPUSD']),
  character('Polar Star', 'star', 'medium', 0.15, 322, fx),
  character('Tidal Range', 'sailboat', 'low', 0.18, 251, fx),
  character('Red Kite', 'wind', 'high', 0.08, 160, ['BTCUSD']),
  character('Copper Fox', 'squirrel', 'medium', 0.13, 219, ['XAUUSD', 'US500']),
  character('Pine Valley', 'tree-pine', 'low', 0.16, 480, ['EURUSD', 'GBPUSD']),
  character('Desert Compass', 'compass', 'medium', 0.1, 144, ['XAUUSD', 'USOIL']),
  character('Slow Snail', 'snail', 'low', 0.22, 610, ['EURUSD']),
  character('Zephyr', 'feather', 'medium', 0.05, 88, fx),
  character('Breakout Lab', 'zap', 'high', 0.1, 121, ['GBPUSD', 'XAUUSD']),
  character('Jade Pagoda', 'castle', 'medium', 0.14, 345, gold),
  character('Second Wind', 'kayak', 'medium', -0.03, 76, ['AUDUSD']),
  character('Evening Shift', 'sunset', 'low', 0.12, 198, fx),
  character('Big Dipper', 'telescope', 'medium', 0.09, 240, ['US500']),
  character('Metronome', 'metronome', 'low', 0.17, 290, ['EURUSD', 'AUDUSD']),
  character('Winter Wheat', 'snowflake', 'medium', 0.02, 134, ['USOIL', 'EURUSD']),
  character('Pyramid', 'pyramid', 'high', -0.06, 112, gold),
  character('Lucky Clover', 'clover', 'high', -0.1, 64, ['BTCUSD', 'XAUUSD']),
  character('Orbit', 'orbit', 'medium', 0.11, 307, ['BTCUSD', 'US500']),
  character('Palm Coast', 'tree-palm', 'low', 0.08, 171, ['GBPUSD']),
  character('Hourglass', 'hourglass', 'medium', 0.07, 226, fx),
  character('Campfire', 'flame', 'high', -0.12, 49, ['XAUUSD']),
  character('Balance Point', 'scale', 'low', 0.13, 402, ['EURUSD', 'US500']),
  character('Rain Cloud', 'umbrella', 'medium', -0.04, 93, ['GBPUSD', 'USOIL']),
  character('Deep Shell', 'shell', 'low', 0.1, 260, ['AUDUSD']),
  character('Two Dice', 'dices', 'high', -0.02, 38, ['BTCUSD']),
];

/** Its trader has taken the money out: nobody can begin to copy it. */
const emptied = 'Two Dice';

/** How far a day moves the account, as a share of it. */
const swings = { PASR_LOW: 0.004, PASR_MEDIUM: 0.009, PASR_HIGH: 0.019, PASR_INVALID: 0.009 };

/**
 * By UTC, where 0 is Sunday and 6 is Saturday.
 */
const isWeekend = (at: number) => [0, 6].includes(new Date(at).getUTCDay());

/** A trade that brings about the wanted number of cents, with prices that lead to its profit. */
function trade({ between, pick }: Chance, names: SymbolName[], wanted: number, at: number): Trade {
  const name = pick(names);
  const { price, digits, size } = symbols.find((item) => item.name === name) ?? symbols[0];
  const isBuy = between(0, 1) > 0.45;
  const typicalMove = price * between(0.002, 0.007);
  // Cents divided by the dollars that a typical move brings on one lot give hundredths of a lot.
  // For 5000 cents on EURUSD with a move of 0.4%, 5000 / 0.0043408 / 100,000 is 11.5, rounded to
  // 12, so 0.12 lots. The floor of 0.01 keeps small results from giving no volume, by which the
  // next step but one divides.
  const lots = Math.max(0.01, Math.round(Math.abs(wanted) / typicalMove / size) / 100);
  const open = Number((price * between(0.94, 1.06)).toFixed(digits));
  // The move that earns the wanted sum with this volume, turned round for a sale, which wins when
  // the price falls. The 5000 cents above need 50 / 12,000, about 0.00417.
  const move = (wanted / 100 / (lots * size)) * (isBuy ? 1 : -1);
  const close = Number((open + move).toFixed(digits));
  const hours = between(0.3, 9);
  // The profit is counted from the rounded prices rather than taken from the wanted sum, so that
  // it agrees with what the prices show. A move rounded to 0.00417 on 0.12 lots books 5004 cents
  // where 5000 were wanted.
  return {
    symbol: name,
    isBuy,
    openedAt: Math.floor(at - hours * 3_600_000),
    closedAt: Math.floor(at),
    openPrice: open.toFixed(digits),
    closePrice: close.toFixed(digits),
    profit: Math.round((close - open) * (isBuy ? 1 : -1) * lots * size * 100),
    commission: between(0, 1) > 0.5 ? -Math.max(1, Math.round(lots * 600)) : 0,
    swap: hours > 7 ? -Math.max(1, Math.round(lots * 140)) : 0,
  };
}

interface Course {
  days: number;
  symbols: SymbolName[];
  risk: StrategyRisk;
  skill: number;
  /** US cents. */
  deposit: number;
}

/** All trades of an account since its beginning. */
export function tradesOf(random: Chance, course: Course, now: number) {
  const { days, symbols: traded, risk, skill, deposit } = course;
  const trades: Trade[] = [];
  let balance = deposit;
  // Runs from the oldest day to the latest, which keeps the trades sorted by their end as Strategy
  // asks. Times within a day spread over 0.7 of it, so at least 0.3 of a day, 7.2 hours, lies
  // between two days, more than the one hour that a third trade adds. The latest close is 3.8
  // hours before now.
  for (let ago = days; ago > 0; ago--) {
    // The market's own evening, so that no trade lies ahead of the clock.
    const at = now - ago * day + random.between(0.1, 0.8) * day;
    // Only an account that trades BTCUSD goes on at weekends. A skipped day draws nothing more,
    // which is why the number of draws depends on the clock.
    if (isWeekend(at) && !traded.includes('BTCUSD')) continue;
    const count = random.pick([0, 0, 1, 1, 1, 2, 3]);
    for (let index = 0; index < count; index++) {
      // Skill shifts every draw in the trader's favour, or against it when negative. With 100,000
      // cents, low risk and a skill of 0.34, a draw of 1 wants 100,000 * 0.004 * 1.34 = 536 cents.
      // A loss that would take the balance below a quarter of the deposit is left out, but a
      // smaller one drawn later may still go through.
      const wanted = balance * swings[risk] * (random.normal() + skill);
      // Nobody goes on with an account that is as good as lost.
      if (balance + wanted < deposit * 0.25) continue;
      const closed = trade(random, traded, wanted, at + index * 1_800_000);
      trades.push(closed);
      // Adds what was booked, not what was wanted, so that the balance is the deposit plus the
      // profits of the trades returned.
      balance += closed.profit;
    }
  }
  return trades;
}

function awardsFor(index: number, now: number): Award[] {
  // Days since Monday: adding 6 turns Monday's 1 into 0 and Sunday's 0 into 6.
  const monday = now - ((new Date(now).getUTCDay() + 6) % 7) * day;
  // A week ends one second before the next begins, so neighbouring weeks don't overlap. With 0 it
  // is the current week, whose end may still lie ahead.
  const weeks = (ago: number, kind: AwardKind): Award => ({
    kind,
    from: monday - ago * 7 * day,
    to: monday - (ago - 1) * 7 * day - 1000,
  });
  if (index === 0) {
    return [weeks(0, 'gain'), weeks(0, 'copied'), weeks(2, 'gain'), weeks(5, 'steady')];
  }
  if (index === 1) return [weeks(0, 'steady'), weeks(3, 'steady')];
  // Places 3, 10, 17 and so on get one award, as many weeks back as their place says.
  return index % 7 === 3 ? [weeks(index, 'gain')] : [];
}

/** The strategies of traders who are no customers here. */
export const seedStrategies = (now: number): Strategy[] =>
  characters.map(({ title, icon, description, ...course }, index) => {
    // A chance for each place in the list, so that the number of trades of one strategy has no
    // influence on the others.
    const random = chance(index + 1);
    const { between, pick } = random;
    const deposit = pick([50_000, 100_000, 250_000, 500_000, 1_000_000]);
    // Place in the list decides what is charged: 0, 3 and 6 take both commissions, 1, 4 and 7 only
    // the fixed one, 2, 8 and 11 only the percentage, and 5, 14 and 23 nothing.
    const isFree = index % 9 === 5;
    const isPercent = index % 3 !== 1;
    const isFixed = index % 3 !== 2;
    // Skill draws investors, and a negative one counts as none: with 0.3 the factor is 6.4, so a
    // draw of 20 makes 128.
    const investors = Math.round(between(3, 60) * (1 + Math.max(0, course.skill) * 18));
    const start = now - course.days * day;
    const trades = tradesOf(random, { ...course, deposit }, now);
    const won = trades.reduce((total, { profit }) => total + profit, 0);
    const platform = index % 3 === 2 ? 'PAAP_MT4' : 'PAAP_MT5';
    // Operations have to stay oldest first. The extra deposit on day 60 and the withdrawal 20 days
    // ago are therefore kept for accounts older than 150 days, where the one surely precedes the
    // other. The emptied account is younger than that, so its last withdrawal needs to reckon only
    // with the deposit and the profits, and 5 cents remain.
    return {
      strategyID: String(3100 + index * 7),
      title,
      description,
      account: {
        name: String(81_200_400 + index * 911),
        platform,
        tariffName: pick(['standard', 'pro', 'standard', 'cent']),
        currency: 'USD',
        leverage: pick(['100', '200', '500', '1000']),
        isSwapFree: index % 5 === 0,
      },
      picture: icon,
      // By place, not by chance: how much was drawn before depends on the time of day.
      commission: isFixed && !isFree ? (['15', '5', '10', '30'][index % 4] ?? '0') : '0',
      percentCommission: isPercent && !isFree ? pick(['10', '15', '20', '25', '30']) : '0',
      risk: course.risk,
      publishedAt: start,
      likes: Math.round(investors * between(0.3, 0.9)),
      favorites: Math.round(investors * between(1, 2.4)),
      investors,
      areListsOpen: index % 4 !== 1,
      operations: [
        { at: start, amount: deposit },
        ...(course.days > 150
          ? [
              { at: start + 60 * day, amount: Math.round(deposit / 5) },
              { at: now - 20 * day, amount: -Math.round(deposit / 10) },
            ]
          : []),
        ...(title === emptied ? [{ at: now - day / 2, amount: 5 - deposit - won }] : []),
      ],
      trades,
      awards: awardsFor(index, now),
    };
  });
