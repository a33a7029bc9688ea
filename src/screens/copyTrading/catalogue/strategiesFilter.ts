import type { StrategyRisk } from '../types';

/** What the catalogue is narrowed by, under the names that the backend gives the values. */
export interface StrategiesFilterModel {
  /** US dollars, as decimal text. */
  'filter.commission.from'?: string;
  'filter.commission.to'?: string;
  /** Each as the account's id, ":" and its name. */
  'filter.copyingAccountIDs'?: string[];
  'filter.isFavorites'?: 0 | 1;
  'filter.platform'?: PlatformChoice;
  /** Whole percents. */
  'filter.percentCommission.to'?: string;
  'filter.percentCommission.from'?: string;
  'filter.risk'?: StrategyRisk;
}

/** "PAAP_INVALID" stands for any. */
export type PlatformChoice = 'PAAP_INVALID' | 'PAAP_MT4' | 'PAAP_MT5';
