import type { ChartLine } from '@/components/charts/series';
import type { AccountPlatform, BackendId } from '@/core/accounts/types';

export type StrategyRisk = 'PASR_INVALID' | 'PASR_LOW' | 'PASR_MEDIUM' | 'PASR_HIGH';

/** Decimal texts; "0" stands for a kind of commission that the strategy does not take. */
export interface Commissions {
  /** US dollars a month. */
  commission: string;
  /** Percent of the investor's profit. */
  percentCommission: string;
}

/** What leads to a strategy's page. */
export interface StrategyLink {
  strategyID: string;
  /** Address of the picture, which asks for the customer's own headers. */
  strategyImageLink?: string;
}

export interface StrategyName extends StrategyLink {
  strategyTitle: string;
}

/** The awards of one period, of which the first is shown. */
export interface AwardSummary {
  intervalTitle: string;
  imageLink: string;
  achievementTitle: string;
  moreAchievementsCounter: number;
}

/** A strategy as lists show it. */
export interface StrategyItem extends StrategyName, Commissions {
  risk: StrategyRisk;
  /** Present while the strategy holds an award. */
  achievement?: string;
  achievements?: AwardSummary[];
  /** Percent, as decimal text. */
  gain: string;
  numInvestors: number;
  winRate: string;
  /** US dollars. */
  profit: string;
  loss: string;
  isFavorites: boolean;
  isCopying: boolean;
}

export interface StrategyAward {
  imageLink: string;
  title: string;
  /** Unix seconds. */
  intervalStartedTs: string;
  intervalEndedTs: string;
}

export interface ActiveAwards {
  intervalTitle: string;
  achievements?: Pick<StrategyAward, 'imageLink' | 'title'>[];
}

/** One strategy as the backend answers it to the signed-in customer. */
export interface StrategyAnswer extends StrategyName, Commissions {
  isLiked: boolean;
  numLikes: number;
  isFavorites: boolean;
  numFavorites: number;
  /** The customer's own running copies. */
  subscriptions?: CopySubscription[];
  /** Trades and balance operations are open to those who don't copy it, too. */
  isAvailableListsOperations: boolean;
  achievement?: string;
  achievements?: { activeItems?: ActiveAwards[]; allItems?: StrategyAward[] };
  risk: StrategyRisk;
  gain: string;
  activeDays: number;
  strategyDescription: string;
  currency: string;
  leverage: string | number;
  platform: AccountPlatform;
  tariffName: string;
  /** As it is shown. */
  joiningDate: string;
  numInvestors: number;
  /** Of the strategy's account. */
  balance: string;
}

export interface StrategyFullModel extends StrategyAnswer {
  title: string;
  imageLink?: string;
}

export interface CopyingAccount {
  accountID: BackendId;
  accountName: string;
  platform: AccountPlatform;
  tariffName: string;
  balance?: string;
  currency?: string;
}

interface CopyTerms {
  commissionType?: 'fix' | 'percent';
  /** "0" when the copy costs nothing. */
  commissionValue?: string;
}

/** One account that copies a strategy, or has copied it. */
export interface CopySubscription extends CopyTerms {
  subscriptionID: string;
  strategy?: StrategyName;
  copyingAccount?: Omit<CopyingAccount, 'accountID'>;
  proportion?: number | string;
  /** Unix seconds. */
  startedTs?: string;
  closedTs?: string;
}

/** A copy that was begun and not finished. */
export interface SubscriptionDraft extends CopyTerms {
  draftID: string;
  strategy?: StrategyName;
  copyingAccount?: CopyingAccount;
  proportion?: string;
  /** Unix seconds. */
  editedTs?: string;
  isCopyOpenedPos?: boolean;
}

export interface InvestorBoardInfo {
  /** Offered to those who have not copied anything yet. */
  topStrategies?: StrategyItem[];
  activeSubscriptions?: CopySubscription[];
  closedSubscriptions?: CopySubscription[];
  subscriptionDrafts?: SubscriptionDraft[];
}

export type ChartTimeRange =
  | 'TIME_RANGE_EMPTY'
  | 'TIME_RANGE_WEEK'
  | 'TIME_RANGE_MONTH'
  | 'TIME_RANGE_THREE_MONTH'
  | 'TIME_RANGE_SIX_MONTH'
  | 'TIME_RANGE_YEAR'
  | 'TIME_RANGE_OVERALL';

export interface PerformanceChart {
  title: string;
  lines: ChartLine[];
}

/** How a strategy did in a period. */
export interface StrategyPerformance {
  /** Money, then gain. */
  charts: PerformanceChart[];
  winRate: string | number;
  gain: string | number;
  grossProfit: string;
  balance: string;
  equity: string;
  currency: string;
  /** US dollars. */
  profit: string;
  loss: string;
  numProfitableOrders: number;
  numLossOrders: number;
}

/** A closed trade. */
export interface StrategyTradeOperation {
  symbol: string;
  /** "ACTION_BUY", or a sale. */
  action: string;
  /** Unix seconds. */
  openedTs: string;
  closedTs: string;
  openPrice: string;
  closePrice: string;
  /** US dollars. */
  profit: string;
  commission: string;
  swaps: string;
}

export interface StrategyBalanceOperation {
  /** "OPERATION_TYPE_DEPOSIT" or "OPERATION_TYPE_WITHDRAWAL", which are translation keys. */
  operationType: string;
  /** Unix seconds. */
  closingAt: string;
  /** US dollars. */
  amount: string;
}

export interface PerformanceFilterAccount {
  accountID: BackendId;
  accountName: string;
  isSelected: boolean;
  isSubscriptionClosed: boolean;
}

/** What an investor can choose of the chart of all copies. */
export interface PerformanceFilters {
  accounts?: PerformanceFilterAccount[];
  isShowTotal?: boolean;
  timeRanges?: { value: ChartTimeRange }[];
}

export interface InvestorPerformance {
  charts?: { /** US dollars. */ totalValue: string; lines?: ChartLine[] }[];
}

/** One of the customer's own published strategies. */
export interface TraderStrategy extends Commissions {
  strategyID: string;
  title: string;
  imageLink?: string;
  description?: string;
  /** On the public site. */
  publicStrategyLink?: string;
  copyableAccount?: Omit<CopyableAccount, 'accountID'>;
}

/** An account whose trades can be copied. */
export interface CopyableAccount {
  accountID: BackendId;
  name: string;
  platform: AccountPlatform;
  tariffName: string;
  currency: string;
  balance: string;
}

/** A commission that investors paid. */
export interface FinancialOperation {
  strategyName: string;
  /** Milliseconds, or a finished text. */
  operationDate: number | string;
  /** "PACT_FIX" or "PACT_PERCENT", which are translation keys. */
  commissionType: string;
  /** US dollars. */
  profit: string;
}

export interface TraderStrategyStatistic {
  /** Likes, then investors. */
  popularityChart?: { lines?: ChartLine[] };
  total?: { likes: number; investors: number };
}

/** How many real accounts the customer may still open. */
export interface TariffLimits {
  isPossibleCreateAccount?: boolean;
  availableByTariffs?: { accountPlatform: AccountPlatform; name: string; numAvailable: number }[];
}

/** The account on which a strategy is traded. */
export interface StrategyAccount {
  platform: AccountPlatform;
  currency: string;
  isSwapFree: boolean;
  leverage: string;
  tariffName: string;
}

export interface SubscriptionDraftRequest {
  strategyID: string;
  investorAccountID: BackendId;
  /** Decimal text. */
  proportion?: string;
  isCopyOpenedPos?: boolean;
  commissionType?: 'COMMISSION_TYPE_FIX' | 'COMMISSION_TYPE_PERCENT';
}

export interface SubscriptionRequest {
  investorAccountID: BackendId;
  proportion: number;
  strategyID: string;
  isCopyOpenedPos: boolean;
  commissionType: 'PACT_FIX' | 'PACT_PERCENT';
}

/** The kinds of commission that a strategy offers, and whether the account can begin with them. */
export interface SubscriptionPayment {
  fixedCommission?: {
    isAvailable: boolean;
    /** US dollars a month. */
    commission: string;
    /** For the rest of this month, in US dollars. */
    srcAmount?: string;
    /** The same in the account's currency. */
    dstAmount?: string;
    dstCurrency: string;
    dstIsFixRate?: boolean;
  };
  percentCommission?: { isAvailable: boolean; commission: string };
}

/** What a trader says of a strategy. Commissions left out are not taken. */
export interface StrategyForm {
  commission?: string;
  percentCommission?: string;
  description: string;
  /** The name under which the backend has the picture; empty for none. */
  imageName: string;
  title: string;
}
