import type { BackendId } from '@/core/accounts/types';
import { isResponseError } from '@/core/api/apiErrors';
import { onlyReads, plainHttp } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import { waitInternet } from '@/core/api/network';
import { request } from '@/core/api/request';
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
import { httpError, showError } from '@/core/reporting/errors';
import { RestApi } from '@/platform/RestApi';

/** A deposit whose amount the customer enters on the provider's page. */
export interface HostedDeposit {
  destinationID: BackendId;
  destinationType: PlaceType;
  gatewayId: BackendId;
}

/** A deposit by a gateway's form. */
export interface FormDeposit extends HostedDeposit {
  amount: string;
  currency: string;
  formData: Record<string, string>;
  prefillDataConsent: boolean;
}

/**
 * What is left to do for a deposit. `URL` is the address that coins are sent to, a page to open, a
 * text to read, or, with any other request type, where the provider's form is posted to.
 */
export interface CreateDepositResult {
  requestType?: 'RT_CRYPTO' | 'RT_GET' | 'RT_FRAME' | 'RT_INFO' | (string & {});
  transactionID?: BackendId;
  URL: string;
  headers?: Record<string, string>;
  payload?: Record<string, string>;
}

/** A deposit is made once, also when it is asked for again after a lost answer. */
const create = (deposit: HostedDeposit | FormDeposit, headers: Record<string, string>) =>
  request(httpV1.post<CreateDepositResult>('/payments/v3/create-deposit', deposit, { headers }));

export const depositApi = {
  fetchDestinations: () =>
    request(httpV1.get<TargetsAnswer>('/payments/v2/deposit-destinations-list')),

  fetchGateways: () => request(httpV1.get<GatewaysAnswer>('/ps-list/v3/deposit/gateways')),

  fetchPaymentForm: (gatewayID: BackendId) =>
    request(
      httpV1.get<PaymentForm>('/ps-forms/v2/deposit/payment-form', { params: { gatewayID } }),
    ),

  fetchGatewayLimits: (params: LimitsQuery) =>
    request(httpV1.get<GatewayLimits>('/payments/v2/deposit/gateway-limits', { params })),

  calculateDeposit: (query: CalculationQuery) =>
    request(httpV1.post<PaymentCalculation>('/payments/v2/calculate-deposit', query, onlyReads)),

  createHostedDeposit: (deposit: HostedDeposit, headers: Record<string, string>) =>
    create(deposit, headers),

  createDeposit: (deposit: FormDeposit, headers: Record<string, string>) =>
    create(deposit, headers),
};

/** The provider's page that follows on a posted form; nothing when there is none, which is shown. */
export async function fetchHtmlForm({ URL, headers, payload }: CreateDepositResult) {
  if (!payload || Object.keys(payload).length === 0) {
    const answer = await request(plainHttp.post<string>(URL, undefined, { headers }));
    if (!isResponseError(answer)) return answer.data;
    httpError(answer);
    return undefined;
  }
  await waitInternet();
  const { code, data } = await RestApi.post({ url: URL, headers, params: payload }).catch(() => ({
    code: 0,
    data: '',
  }));
  if (code !== 200) showError('Error fetch html form');
  return data || undefined;
}
