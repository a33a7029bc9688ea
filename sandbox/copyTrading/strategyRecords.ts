/*
 * Turns stored strategies, copies and drafts into the answers that the app reads. callerOf gathers
 * the world, the customer and the backend's address from a request, and the functions that build
 * answers take that bundle, because one strategy reads differently for each customer's favourites,
 * likes and copies, and awards lapse by the world's clock. factsOf holds what toItem, for lists,
 * and toAnswer, for the strategy's own page, have in common. toSubscription and toDraft start from
 * ids and look up the strategy and the account themselves.
 */
import type {
  AwardSummary,
  CopySubscription,
  StrategyAnswer,
  StrategyItem,
  StrategyName,
  SubscriptionDraft,
} from '../../src/screens/copyTrading/types.ts';
import type { Customer } from '../customers/customers.ts';
import { findPlace } from '../payments/books.ts';
import { seconds } from '../seconds.ts';
import type { World } from '../world.ts';
import {
  balanceAt,
  type Copy,
  copyTradingOf,
  type Draft,
  gainOf,
  isRunning,
  money,
  resultsOf,
} from './copyTrading.ts';
import { type Award, awardKinds, day, type Strategy } from './strategies.ts';

/** Whose call it is, and where it arrived. */
export interface Caller {
  world: World;
  customer: Customer;
  /** Address of the backend, before the paths. */
  address: string;
}

export const callerOf = (context: {
  req: { url: string };
  var: { world: World; customer: Customer };
}): Caller => ({ ...context.var, address: `${new URL(context.req.url).origin}/api` });

const awardPicture = ({ address }: Caller, { kind }: Award) => `${address}/awards/${kind}`;

/**
 * Only the end counts, and it is exclusive: an award whose end equals the present moment is no
 * longer current.
 */
const isCurrent = ({ world }: Caller, { to }: Award) => to > world.now();

/** The address of a strategy's picture. */
export const pictureOf = ({ address }: Caller, { picture }: Strategy) =>
  `${address}/vuzeduvoz-files/v1/pictures/${picture ?? 'vuzeduvoz/default.jpg'}`;

export const nameOf = (caller: Caller, strategy: Strategy): StrategyName => ({
  strategyID: strategy.strategyID,
  strategyTitle: strategy.title,
  strategyImageLink: pictureOf(caller, strategy),
});

/**
 * Lists have room for one award, so the first current one in stored order is shown and the rest
 * are counted: with three current awards the counter is 2. With none the list is empty.
 */
function summaryOf(caller: Caller, { awards }: Strategy): AwardSummary[] {
  const current = awards.filter((award) => isCurrent(caller, award));
  const [first] = current;
  if (!first) return [];
  return [
    {
      intervalTitle: 'This week',
      imageLink: awardPicture(caller, first),
      achievementTitle: awardKinds[first.kind].title,
      moreAchievementsCounter: current.length - 1,
    },
  ];
}

/** What lists and the strategy's own page both tell. */
function factsOf(caller: Caller, strategy: Strategy) {
  const { strategyID, commission, percentCommission, risk, investors } = strategy;
  const investor = copyTradingOf(caller.world).investor(caller.customer);
  // Lapsed awards stay in the strategy's list, so having awards is not enough for the badge; one
  // of them must still be current.
  const hasAward = strategy.awards.some((award) => isCurrent(caller, award));
  return {
    ...nameOf(caller, strategy),
    commission,
    percentCommission,
    risk,
    achievement: hasAward ? 'TOP_TRADER' : undefined,
    gain: gainOf(strategy),
    numInvestors: investors,
    isFavorites: investor.favorites.has(strategyID),
  };
}

export function toItem(caller: Caller, strategy: Strategy): StrategyItem {
  // A closed copy stays among the customer's copies, so isCopying below needs isRunning as well as
  // the matching id.
  const { copies } = copyTradingOf(caller.world).investor(caller.customer);
  const { profit, loss, winRate } = resultsOf(strategy.trades);
  return {
    ...factsOf(caller, strategy),
    achievements: summaryOf(caller, strategy),
    winRate,
    profit: money(profit),
    loss: money(loss),
    isCopying: copies.some((copy) => isRunning(copy) && copy.strategyID === strategy.strategyID),
  };
}

/** Copies and drafts name the account as their own record has it; only drafts tell its id. */
function accountOf({ customer }: Caller, id: string) {
  const account = findPlace(customer, id);
  // A place found by this id may be something other than a trading account; without an accountID
  // it counts as not found, and the answer goes out without account details.
  if (!account || !('accountID' in account)) return undefined;
  const { name, platform, tariffName, balance, currency } = account;
  return { accountName: name, platform, tariffName, balance, currency };
}

/**
 * Undefined when no strategy has this id, so a copy can still be listed without its strategy.
 */
function strategyOf(caller: Caller, strategyID: string) {
  const strategy = copyTradingOf(caller.world).find(strategyID);
  return strategy && nameOf(caller, strategy);
}

export const toSubscription = (caller: Caller, copy: Copy): CopySubscription => ({
  subscriptionID: copy.id,
  strategy: strategyOf(caller, copy.strategyID),
  copyingAccount: accountOf(caller, copy.accountID),
  proportion: copy.proportion,
  startedTs: seconds(copy.startedAt),
  closedTs: copy.closedAt === undefined ? undefined : seconds(copy.closedAt),
  commissionType: copy.commissionType,
  commissionValue: copy.commissionValue,
});

export function toDraft(caller: Caller, draft: Draft): SubscriptionDraft {
  const { id, strategyID, accountID, proportion, isCopyOpenedPos, commissionType } = draft;
  const strategy = copyTradingOf(caller.world).find(strategyID);
  const account = accountOf(caller, accountID);
  // A strategy without a percentage can only be paid by the fixed fee, whatever the draft says:
  // with commission "5", percentCommission "0" and a draft set to percent, the answer is "fix"
  // with "5". If the strategy isn't found, the draft's own choice stands and the value is
  // undefined.
  const isFixed = commissionType === 'fix' || strategy?.percentCommission === '0';
  return {
    draftID: id,
    strategy: strategy && nameOf(caller, strategy),
    copyingAccount: account && { ...account, accountID },
    proportion,
    editedTs: seconds(draft.editedAt),
    isCopyOpenedPos,
    commissionType: isFixed ? 'fix' : 'percent',
    commissionValue: isFixed ? strategy?.commission : strategy?.percentCommission,
  };
}

export function toAnswer(caller: Caller, strategy: Strategy): StrategyAnswer {
  const { world, customer } = caller;
  const { strategyID, account, awards, publishedAt } = strategy;
  const investor = copyTradingOf(world).investor(customer);
  const current = awards.filter((award) => isCurrent(caller, award));
  const picture = (award: Award) => ({
    imageLink: awardPicture(caller, award),
    title: awardKinds[award.kind].title,
  });
  // activeItems holds only current awards, and no group at all when there are none, while allItems
  // keeps the lapsed ones with their dates. activeDays drops the day that has only begun.
  // joiningDate turns the UTC date around, so 2024-03-09 reads 09.03.2024.
  return {
    ...factsOf(caller, strategy),
    isLiked: investor.likes.has(strategyID),
    numLikes: strategy.likes,
    numFavorites: strategy.favorites,
    subscriptions: investor.copies
      .filter((copy) => isRunning(copy) && copy.strategyID === strategyID)
      .map((copy) => toSubscription(caller, copy)),
    isAvailableListsOperations: strategy.areListsOpen,
    achievements: {
      activeItems: current.length
        ? [{ intervalTitle: 'This week', achievements: current.map(picture) }]
        : [],
      allItems: awards.map((award) => ({
        ...picture(award),
        intervalStartedTs: seconds(award.from),
        intervalEndedTs: seconds(award.to),
      })),
    },
    activeDays: Math.floor((world.now() - publishedAt) / day),
    strategyDescription: strategy.description,
    currency: account.currency,
    leverage: account.leverage,
    platform: account.platform,
    tariffName: account.tariffName,
    joiningDate: new Date(publishedAt).toISOString().slice(0, 10).split('-').reverse().join('.'),
    balance: money(balanceAt(strategy, world.now())),
  };
}
