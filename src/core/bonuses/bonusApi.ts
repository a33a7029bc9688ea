import type { AccountPlatform, BackendId, Wallet } from '../accounts/types';
import type { PublicAPIParticipantInfoParticipantStatus } from '../api/apiEnums';
import { httpV1 } from '../api/httpV1';
import type { OrderHeaders } from '../api/OrderKey';
import { request } from '../api/request';
import type { TransferSources } from '../api/types';

/** A customer's place in the bonus of $111. Money is in dollars; times are Unix seconds. */
export interface Bonus111ParticipantInfo {
  status?: PublicAPIParticipantInfoParticipantStatus;
  account?: { accountID?: BackendId; balance?: string; closingAt?: string | number };
  /** Whether the customer has put the card away for good. */
  widgetCloseInfo?: { isClosed?: boolean; closeTs?: string | number };
  profitStatistics?: {
    availableProfit?: string;
    totalProfit?: string;
    totalWithdrawn?: string;
    availableWithdrawalNextMonth?: string;
    availableWithdraw?: string;
    totalLots?: string;
    lotsRequired?: string;
    currentMonthLots?: string;
  };
}

export interface Bonus111Answer {
  participantInfo?: Bonus111ParticipantInfo;
}

/** Where the profit of either bonus may go. */
export interface BonusTransferDestinations {
  wallets?: Wallet[];
  accounts?: {
    accountID: BackendId;
    name: string;
    tariff: string;
    currency: string;
    balance: string;
    platform: AccountPlatform;
    isFixRate?: boolean;
    fixRateValue?: string | number;
    hasDepositBonus?: boolean;
  }[];
}

export interface Bonus111TransferRequest {
  amount: string;
  destinationID: BackendId;
  destinationType: 'WALLET' | 'ACCOUNT';
}

/** The destinations as the selection field takes them. */
export const asTransferSources = ({
  wallets = [],
  accounts = [],
}: BonusTransferDestinations): TransferSources => ({
  wallets,
  accounts: accounts.map((account) => ({
    ...account,
    accountName: account.name,
    tariffName: account.tariff,
  })),
});

export const bonusApi = {
  fetchInfo: () => request(httpV1.get<Bonus111Answer>('/bonus111/v1/info')),
  openAccount: (headers?: OrderHeaders) =>
    request(httpV1.post<Bonus111Answer>('/bonus111/v1/open-account', undefined, { headers })),
  fetchTransferDestinations: () =>
    request(httpV1.get<BonusTransferDestinations>('/bonus111/v1/transfer-destinations')),
  makeTransfer: (transfer: Bonus111TransferRequest, headers?: OrderHeaders) =>
    request(httpV1.post('/bonus111/v1/transfer', transfer, { headers })),
  close111: (headers?: OrderHeaders) =>
    request(httpV1.post('/bonus111/v1/close', undefined, { headers })),
};
