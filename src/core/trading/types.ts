import type { AccountPlatform, BackendId } from '../accounts/types';

/** Also the key of its name. A type that is new here gets a tab of its own. */
export type TradeAccountType =
  'ACCOUNT_TYPE_REAL' | 'ACCOUNT_TYPE_DEMO' | 'ACCOUNT_TYPE_DEMO_CONTEST';

export type TradeAccountState =
  'ACCOUNT_STATE_ACTIVE' | 'ACCOUNT_STATE_READ_ONLY' | 'ACCOUNT_STATE_DISABLED';

/**
 * An account as the trade tab has it. `password` is the customer's secret: never log a record whole.
 */
export interface TradeAccount {
  accountID: BackendId;
  login: string;
  /** Empty once the backend no longer reveals it. */
  password?: string;
  name: string;
  type: TradeAccountType;
  state: TradeAccountState;
  platform: AccountPlatform;
  tariffName?: string;
  currency: string;
  balance: string;
  isFixRate?: boolean;
  /** The N of the fixed rate 1:N. */
  fixRateValue?: string | number;
  /** The contest that the account belongs to. Times are Unix seconds. */
  demoContestInfo?: { name: string; startsTs: string | number; endsTs: string | number };
  /** The bonus offer that runs on the account. */
  bonusInfo?: { endsTs: string | number };
}

/** What the open web terminal tells of its account. */
export interface ActiveTraderSession {
  accountID?: BackendId;
  accountType?: TradeAccountType;
  tariffName?: string;
}
