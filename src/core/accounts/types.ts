export type AccountKind = 'PAAT_REAL' | 'PAAT_DEMO';
export type AccountPlatform = 'PAAP_MT4' | 'PAAP_MT5' | 'PAAP_INVALID';

/** The backend's code of an account's state, "PAAS_ACTIVE" for one in use. */
export type AccountStatus = string;

/** An identifier as the backend sent it; it goes back unchanged. */
export type BackendId = string | number;

/**
 * A MetaTrader account. The fields from `availableActions` on come only with one account's
 * `accountInfo`, not with the list. `password` is the customer's secret: never log a record whole.
 */
export type TradingAccount = {
  accountID: BackendId;
  login: string;
  name: string;
  type: AccountKind;
  platform: AccountPlatform;
  tariffName: string;
  currency: string;
  balance: string;
  isFixRate?: boolean;
  /** The N of the fixed rate 1:N. */
  fixRateValue?: string | number;
  /** The N of the leverage 1:N; "210000000" is unlimited. */
  leverage: string;
  isSwapFree: boolean;
  status: AccountStatus;
  availableActions?: string[];
  archivationLimit?: { isLimitReached: boolean; maxAmount: number };
  mtServerInfo?: { name: string; address: string };
  password?: string;
  depositBonusInfo?: { bonusAmount: string; profitAmount: string; profitPayoutTs: string };
};

export type Wallet = {
  walletID: BackendId;
  currency: string;
  balance: string;
  isFixRate?: boolean;
};

/** One wallet or trading account as a side of a money operation. */
export type TransferModel = {
  id: BackendId;
  type: 'wallet' | 'account';
  currency: string;
  isFixRate?: boolean;
  hasDepositBonus: boolean;
};
