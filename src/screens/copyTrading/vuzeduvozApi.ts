import type { BackendId } from '@/core/accounts/types';
import { type ApiResult, isResponseError } from '@/core/api/apiErrors';
import { mayRepeat } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { isLastChoice, request } from '@/core/api/request';
import type { ItemsAnswer, UploadFile } from '@/core/api/types';
import { upload } from '@/core/api/upload';
import type { StrategiesFilterModel } from './catalogue/strategiesFilter';
import type {
  ChartTimeRange,
  CopyableAccount,
  FinancialOperation,
  InvestorBoardInfo,
  InvestorPerformance,
  PerformanceFilters,
  StrategyAccount,
  StrategyAnswer,
  StrategyBalanceOperation,
  StrategyForm,
  StrategyFullModel,
  StrategyItem,
  StrategyPerformance,
  StrategyTradeOperation,
  SubscriptionDraftRequest,
  SubscriptionPayment,
  SubscriptionRequest,
  TariffLimits,
  TraderStrategy,
  TraderStrategyStatistic,
} from './types';

interface Page {
  page: number;
  perPage: number;
}

interface StrategiesQuery extends Page {
  'sorting.field': string;
  'filter.strategyName'?: string;
}

interface PerformanceQuery {
  chartTimeRange: ChartTimeRange;
  isShowTotal: boolean;
  chartAccountIDs: BackendId[];
}

const trader = '/vuzeduvoz/v1/trader';
const strategy = '/vuzeduvoz/v1/strategy';
const investor = '/vuzeduvoz/v1/investor';

/** The same answer with its record changed; a refusal as it came. */
export async function reshaped<Answer, Shaped>(
  call: Promise<ApiResult<Answer>>,
  reshape: (data: Answer) => Shaped,
): Promise<ApiResult<Shaped>> {
  const answer = await call;
  return isResponseError(answer) ? answer : { ...answer, data: reshape(answer.data) };
}

/** The chosen accounts go out as "filter.copyingAccountIDs[0]" and so on, without their names. */
function toQuery(filter: StrategiesFilterModel) {
  return Object.fromEntries(
    Object.entries(filter).flatMap(([key, value]) =>
      Array.isArray(value)
        ? value.map((account, index) => [`${key}[${index}]`, account.split(':')[0]])
        : [[key, value]],
    ),
  );
}

/** Strategies, their traders and the copies of them. */
export const vuzeduvozApi = {
  fetchTraderStrategies: () =>
    request(httpV1.get<ItemsAnswer<TraderStrategy>>(`${trader}/strategies`)),
  /** The newest of what the backend knows, over what the caller has. */
  fetchTraderStrategy: (strategy: TraderStrategy) =>
    reshaped(
      request(
        httpV1.get<TraderStrategy & { strategyImageLink?: string }>(`${trader}/strategy`, {
          params: { strategyID: strategy.strategyID },
        }),
      ),
      (data): TraderStrategy => ({
        ...strategy,
        ...data,
        imageLink: data.strategyImageLink || data.imageLink,
      }),
    ),
  /** The accounts whose trades may be published. */
  fetchAvailableAccounts: () =>
    request(httpV1.get<ItemsAnswer<CopyableAccount>>(`${trader}/available-copyable-accounts`)),
  createStrategy: (form: StrategyForm & { copyableAccountID: BackendId }, headers: OrderHeaders) =>
    request(httpV1.post(`${trader}/strategy`, form, { headers })),
  updateStrategy: (form: StrategyForm & { strategyID: string }) =>
    request(
      httpV1.patch(`${trader}/strategy`, form, mayRepeat),
      isLastChoice(`strategy:${form.strategyID}`),
    ),
  uploadStrategyPreview: (file: UploadFile) =>
    request(upload<{ fileName: string }>('/vuzeduvoz-files/v1/upload', file)),
  deleteStrategy: (strategyID: string, headers: OrderHeaders) =>
    request(httpV1.delete(`${trader}/strategy`, { params: { strategyID }, headers })),
  fetchFinancialOperations: (query: Page & { 'filter.strategyID'?: string }) =>
    request(
      httpV1.get<ItemsAnswer<FinancialOperation>>(`${trader}/financial-operations`, {
        params: query,
      }),
    ),
  fetchStrategiesForFilter: (kind: 'KIND_FINANCIAL_OPERATIONS') =>
    request(
      httpV1.get<ItemsAnswer<{ strategyID: string; title: string }>>(
        `${trader}/strategies-for-filter`,
        { params: { kind } },
      ),
    ),
  /** Without a strategy: all of the customer's own. */
  fetchTraderStrategyStatistic: (strategyID: string | undefined, chartTimeRange: ChartTimeRange) =>
    request(
      httpV1.get<TraderStrategyStatistic>('/vuzeduvoz/v2/trader/statistics', {
        params: { strategyID, chartTimeRange },
      }),
    ),

  fetchInvestorStrategies: (query: StrategiesQuery, filter: StrategiesFilterModel = {}) =>
    request(
      httpV1.get<ItemsAnswer<StrategyItem>>('/vuzeduvoz/v1/strategies', {
        params: { ...query, ...toQuery(filter) },
      }),
    ),
  fetchCopyingAccountsForFilter: () =>
    request(
      httpV1.get<ItemsAnswer<{ accountID: BackendId; accountName: string }>>(
        '/vuzeduvoz/v1/copying-accounts-for-filter',
      ),
    ),
  fetchInvestorStrategy: (strategyID: string) =>
    reshaped(
      request(httpV1.get<StrategyAnswer>(strategy, { params: { strategyID } })),
      (data): StrategyFullModel => ({
        ...data,
        title: data.strategyTitle,
        imageLink: data.strategyImageLink,
      }),
    ),
  toggleFavoriteStrategy: (strategyID: string, isFavorites: boolean) =>
    request(
      httpV1.patch(`${strategy}/favorites`, { strategyID, isFavorites }, mayRepeat),
      isLastChoice(`favorites:${strategyID}`),
    ),
  /** A 403 says that the customer may not like it. */
  toggleStrategyLike: (strategyID: string, isLiked: boolean) =>
    request(
      httpV1.patch(`${strategy}/like`, { strategyID, isLiked }, mayRepeat),
      isLastChoice(`like:${strategyID}`),
    ),
  fetchPerformanceChart: (strategyID: string, chartTimeRange: ChartTimeRange) =>
    request(
      httpV1.get<StrategyPerformance>(`${strategy}/performance`, {
        params: { strategyID, chartTimeRange },
      }),
    ),
  fetchStrategyHistories: (query: Page & { strategyID: string }) =>
    request(
      httpV1.get<ItemsAnswer<StrategyTradeOperation>>(`${strategy}/trading-operations`, {
        params: query,
      }),
    ),
  fetchStrategyBalanceOperations: (query: Page & { strategyID: string }) =>
    request(
      httpV1.get<ItemsAnswer<StrategyBalanceOperation>>(`${strategy}/balance-operations`, {
        params: query,
      }),
    ),

  fetchStrategyAccount: (strategyID: string) =>
    request(httpV1.get<StrategyAccount>(`${strategy}/account`, { params: { strategyID } })),
  fetchAccountTariffLimits: () =>
    request(
      httpV1.get<TariffLimits>('/account/v1/tariffs-limits', {
        params: { accountType: 'PAAT_REAL', isDisableDiskCache: true },
      }),
    ),
  /** The customer's accounts that may copy the strategy. */
  fetchAvailableCopyingAccounts: (strategyID: string) =>
    request(
      httpV1.get<ItemsAnswer<CopyableAccount>>(`${strategy}/available-copying-accounts`, {
        params: { strategyID },
      }),
    ),
  checkAvailabilitySubscriptionPayment: (investorAccountID: BackendId, strategyID: string) =>
    request(
      httpV1.get<SubscriptionPayment>(
        '/vuzeduvoz/v2/strategy/check-availability-subscription-payment',
        { params: { investorAccountID, strategyID } },
      ),
    ),
  strategySubscription: (subscription: SubscriptionRequest, headers: OrderHeaders) =>
    request(
      httpV1.post<{ subscriptionID?: string }>(`${strategy}/subscription`, subscription, {
        headers,
      }),
    ),

  /** Ends a copy, with or without the orders that it has open. */
  stopCopying: (subscriptionID: string, isCloseOpenedPos: boolean, headers?: OrderHeaders) =>
    request(
      httpV1.delete(`${strategy}/subscription`, {
        params: { isCloseOpenedPos, subscriptionID },
        headers,
      }),
    ),
  /** The backend takes the proportion as a number or as its text. */
  updateStrategyProportion: (subscriptionID: string, proportion: number | string) =>
    request(
      httpV1.patch(`${strategy}/subscription`, { subscriptionID, proportion }, mayRepeat),
      isLastChoice(`proportion:${subscriptionID}`),
    ),
  fetchPerformanceFilters: () =>
    request(httpV1.get<PerformanceFilters>(`${investor}/performance-filters`)),
  /** Each account is a parameter of its own, all by the same name. */
  fetchPerformance: ({ chartTimeRange, isShowTotal, chartAccountIDs }: PerformanceQuery) => {
    const query = new URLSearchParams({ chartTimeRange, isShowTotal: String(isShowTotal) });
    for (const id of chartAccountIDs) query.append('chartAccountIDs', String(id));
    return request(httpV1.get<InvestorPerformance>(`${investor}/performance?${query}`));
  },
};

/** What the investor's board asks for. */
export const investorBoardApi = {
  fetchInfo: () => request(httpV1.get<InvestorBoardInfo>(`${investor}/info`)),
  /** There is one draft a strategy: another takes its place. */
  createSubscriptionDraft: (draft: SubscriptionDraftRequest) =>
    request(
      httpV1.post(`${strategy}/subscription/draft`, draft, mayRepeat),
      isLastChoice(`draft:${draft.strategyID}`),
    ),
  deleteSubscriptionDraft: (draftID: string) =>
    request(httpV1.delete(`${strategy}/subscription/draft`, { params: { draftID }, ...mayRepeat })),
};
