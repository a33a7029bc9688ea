import type { BackendId } from '@/core/accounts/types';
import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { request } from '@/core/api/request';
import type { BonusTransferDestinations } from '@/core/bonuses/bonusApi';

// Money is in dollars; lots and money are decimal texts. Times are Unix seconds, "0" for none.

export interface Bonus150Participant {
  status?:
    | 'STATUS_UNREGISTERED'
    | 'STATUS_ACTIVE'
    | 'STATUS_ENDED'
    | 'STATUS_DISQUALIFIED'
    | 'STATUS_CLOSED';
  isVerified?: boolean;
  isRegistrationClosed?: boolean;
  /** Absent until the backend has opened the account. */
  accountID?: BackendId;
}

export type Bonus150InstrumentValue =
  'VALUE_FOREX' | 'VALUE_STOCKS' | 'VALUE_METALS_OIL' | 'VALUE_CRYPTO_SYNTHETIC';

export interface Bonus150Day {
  status?:
    | 'STATUS_NOT_STARTED'
    | 'STATUS_ACTIVE'
    | 'STATUS_ENDED_CONDITIONS_FULFILLED'
    | 'STATUS_ENDED_CONDITIONS_NOT_FULFILLED';
  /** Today's goal is reached. */
  isConditionsFulfilled?: boolean;
  instruments?: { value?: Bonus150InstrumentValue; title?: string };
  endsTs?: string;
  balance?: string;
}

export interface Bonus150BoosterItem {
  title?: string;
  goalAmount?: string;
  currentGoalAmount?: string;
  prizeAmount?: string;
  status?:
    | 'STATUS_GOAL_NOT_COMPLETED'
    | 'STATUS_GOAL_COMPLETED_MONEY_NOT_TRANSFERRED'
    | 'STATUS_GOAL_COMPLETED_MONEY_TRANSFERRED';
}

export interface Bonus150BoostersInfo {
  items?: Bonus150BoosterItem[];
  statistics?: { earnedPrizeAmount?: string; sumPrizeAmount?: string; canGetMoney?: boolean };
}

export type Bonus150ResultsStatus =
  | 'STATUS_NO_FUNDS'
  | 'STATUS_YES_FUNDS_NO_WHEEL'
  | 'STATUS_YES_FUNDS_YES_WHEEL_NO_CHOICE'
  | 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_BLOCKED'
  | 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_NOT_COMPLETED'
  | 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_TRADE_COMPLETED'
  | 'STATUS_YES_FUNDS_YES_WHEEL_CHOICE_MONEY_TRANSFERRED';

export interface Bonus150ResultsInfo {
  status?: Bonus150ResultsStatus;
  maxProfit?: string;
  sumLots?: string;
  promoCode?: { value?: string; isUsed?: boolean };
  /** Until when the customer can choose how to withdraw. */
  autoTradingEnabledTs?: string;
  instantWithdrawal?: { sumLots?: string; coefficient?: string; withdrawalAmount?: string };
  tradingWithdrawal?: {
    /** From 0 to 1. */
    progressBarPercentage?: string;
    currentLots?: string;
    sumLots?: string;
    leftLots?: string;
    withdrawalAmount?: string;
  };
}

export interface Bonus150Info {
  participant?: Bonus150Participant;
  statistics?: { days?: Bonus150Day[] };
  boosters?: Bonus150BoostersInfo;
  realMoney?: { sumLots?: string };
  results?: Bonus150ResultsInfo;
}

export interface Bonus150SpinOutcome {
  value: string;
}

export interface Bonus150TransferRequest {
  destinationType: 'DESTINATION_TYPE_WALLET' | 'DESTINATION_TYPE_ACCOUNT';
  destinationID: BackendId;
  /** As the backend sent it. */
  amount: string;
}

export type Bonus150WithdrawalType = 'WITHDRAWAL_TYPE_WITH_TRADE';

const post = <Answer = unknown>(path: string, body: object, headers?: OrderHeaders) =>
  request(httpV1.post<Answer>(`/bonus150/v1/${path}`, body, { headers }));

export const bonus150Api = {
  fetchInfo: () => request(httpV1.get<Bonus150Info>('/bonus150/v1/info')),
  join: (headers?: OrderHeaders) => post('join', {}, headers),
  close: (headers?: OrderHeaders) => post('close', {}, headers),
  claimBoosters: (headers?: OrderHeaders) => post('boosters/claim', {}, headers),
  transfer: (transfer: Bonus150TransferRequest, headers?: OrderHeaders) =>
    post('transfer', transfer, headers),
  listTransferDestinations: () =>
    request(httpV1.get<BonusTransferDestinations>('/bonus150/v1/transfer-destinations')),
  chooseWithdraw: (withdrawalType: Bonus150WithdrawalType, headers?: OrderHeaders) =>
    post('withdraw/choose', { withdrawalType }, headers),
  generateWithdrawCoefficient: (headers?: OrderHeaders) =>
    post<Bonus150SpinOutcome>('withdraw/coefficient/generate', {}, headers),
};
