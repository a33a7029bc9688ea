/*
 * Describes the requests of a withdrawal and sends them: the sources of money, the gateways with
 * their forms and limits, the balance that is available, the calculation, and the order itself.
 * The calls keep no state and hand back what request makes of the answer.
 */
import type { BackendId } from '@/core/accounts/types';
import { onlyReads } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import { request } from '@/core/api/request';
import type { WithdrawalAnswer } from '@/core/api/types';
import type {
  CalculationQuery,
  GatewayLimits,
  GatewaysAnswer,
  LimitsQuery,
  PaymentCalculation,
  PaymentForm,
  PlaceType,
  TargetsAnswer,
} from '@/core/payments/types';

export interface AvailableWithdrawalBalance {
  /** In the currency that was asked for. */
  availableBalance: string;
  /** Earlier withdrawals are on their way. */
  hasPendingTransactions: boolean;
}

export interface AvailableBalanceQuery {
  sourceType: PlaceType;
  sourceID: BackendId;
  currency: string;
}

/** A withdrawal by a gateway's form. */
export interface FormWithdrawal {
  currency: string;
  sourceID: BackendId;
  sourceType: PlaceType;
  gatewayId: BackendId;
  /**
   * The amount travels in here among the form's fields, for example amount 50 beside phone
   * +6281234567.
   */
  formData: Record<string, string>;
  prefillDataConsent: boolean;
  /** Of the e-mail; an empty one asks for another e-mail. */
  otp?: string;
}

/** The source of the money travels as the destination here. */
export const withdrawApi = {
  fetchSources: () => request(httpV1.get<TargetsAnswer>('/payments/v2/withdrawal-sources-list')),

  fetchGateways: () => request(httpV1.get<GatewaysAnswer>('/ps-list/v3/withdrawal/gateways')),

  fetchPaymentForm: (gatewayID: BackendId) =>
    request(
      httpV1.get<PaymentForm>('/ps-forms/v2/withdrawal/payment-form', { params: { gatewayID } }),
    ),

  fetchGatewayLimits: (params: LimitsQuery) =>
    request(httpV1.get<GatewayLimits>('/payments/v2/withdrawal/gateway-limits', { params })),

  fetchAvailableBalance: (params: AvailableBalanceQuery) =>
    request(
      httpV1.get<AvailableWithdrawalBalance>('/payments/v1/get-available-withdrawal-balance', {
        params,
      }),
    ),

  // A post that orders nothing; onlyReads tells the client so.
  calculateWithdraw: (query: CalculationQuery) =>
    request(httpV1.post<PaymentCalculation>('/payments/v2/calculate-withdrawal', query, onlyReads)),

  // The headers come from the caller and nothing is added here, while a code travels in the body
  // as otp. Asking again with a code thus sends the whole order once more.
  createFormWithdrawal: (withdrawal: FormWithdrawal, headers: Record<string, string>) =>
    request(
      httpV1.post<WithdrawalAnswer>('/payments/v3/create-withdrawal', withdrawal, { headers }),
    ),
};
