import type { AxiosResponse } from 'axios';
import type { AccountKind, AccountPlatform, BackendId } from '@/core/accounts/types';
import type { TradeAccount } from '@/core/trading/types';
import { log } from '@/platform/log';
import { getAdjLabel, returnAdjLabel } from '../links/campaignLabels';
import { isResponseError, isUnanswered } from './apiErrors';
import { actualEndpoint } from './endpoints';
import { provideAuthorizationHeaders } from './headers';
import { mayRepeat, onlyReads, plainHttp } from './httpClient';
import { httpV1 } from './httpV1';
import { connection } from './network';
import type { OrderHeaders } from './OrderKey';
import { isLastChoice, outcomeOf, request } from './request';
import { registerSignIn } from './sessionRecovery';
import type * as T from './types';
import { upload } from './upload';

function toBase64(text: string) {
  return btoa(String.fromCharCode(...new TextEncoder().encode(text)));
}

/** For a registration that may have to be pressed for again, or be left. */
interface RegistrationSettings {
  headers: OrderHeaders;
  signal: AbortSignal;
}

/** The partner label of a link goes along with the first of these calls that arrives. */
async function withPartner<Answer>(
  send: (partnerKey?: string) => Promise<AxiosResponse<Answer> | undefined>,
  signal?: AbortSignal,
) {
  const partnerKey = getAdjLabel();
  const answer = await request(send(partnerKey));
  const isUnheard = signal?.aborted || (isResponseError(answer) && isUnanswered(answer));
  if (isUnheard) returnAdjLabel(partnerKey);
  return answer;
}

const register = (path: string, user: object, settings?: RegistrationSettings) =>
  withPartner(
    (partnerKey) => httpV1.post<T.IdentificationAnswer>(path, { ...user, partnerKey }, settings),
    settings?.signal,
  );

/** One method for each backend call. Each resolves with the answer or an `HttpError`. */
export class Api {
  get isNetworkAvailable() {
    return connection.isNetworkAvailable;
  }

  get wasInternetReachable() {
    return connection.wasInternetReachable;
  }

  get isReachableNetwork() {
    return connection.isNetworkAvailable;
  }

  startListenNetwork = connection.startListenNetwork;
  refreshNetwork = connection.refreshNetwork;
  stopListenNetwork = connection.stopListenNetwork;

  // Sign-in, registration, e-mail

  createUser = (user: Omit<T.EmailRegistration, 'partnerKey'>, settings?: RegistrationSettings) =>
    register('/auth/v1/register-by-email', user, settings);

  createSocialUser = (
    user: Omit<T.SocialRegistration, 'partnerKey'>,
    settings?: RegistrationSettings,
  ) => register('/auth/v1/register-by-social', user, settings);

  checkRegistrationAvailability = () =>
    request(httpV1.get<T.RegistrationAvailability>('/auth/v1/check-registration-availability'));

  login = (email: string, password: string, signal?: AbortSignal) =>
    request(
      httpV1.get<T.IdentificationAnswer>('/auth/v1/login-by-email', {
        headers: { Authorization: `Basic ${toBase64(`${email}:${password}`)}` },
        secrets: [password],
        signal,
      }),
    );

  loginBySocial = (login: Omit<T.SocialLogin, 'partnerKey'>) =>
    withPartner((partnerKey) =>
      httpV1.post<T.SocialLoginAnswer>('/auth/v1/oauth-by-social', { ...login, partnerKey }),
    );

  updateFirstLastName = (name: Pick<T.User, 'firstName' | 'lastName'>) =>
    request(httpV1.put('/user/v1/name', name, mayRepeat));

  updateCountry = (country: string) =>
    request(httpV1.patch('/user/v1/country', { country }, mayRepeat));

  /** `token`: of a session that is not the stored one; `headers`: an `OrderKey`'s. */
  changeUserPassword = (
    newPassword: string,
    action: T.PasswordChangeAction,
    token?: string,
    headers?: OrderHeaders,
  ) =>
    request(
      httpV1.post(
        '/auth/v1/change-password',
        { newPassword, action },
        token
          ? {
              headers: { ...headers, Authorization: `Bearer ${token}` },
              __sessionRecoveryReplay: true,
            }
          : mayRepeat,
      ),
    );

  sendEmailConfirmationRequest = (email: string) =>
    request(httpV1.post<T.ResendAnswer>('/user/v1/email-confirmation-request', { email }));

  getEmailConfirmationRequest = () =>
    request(httpV1.get<T.ResendAnswer>('/user/v1/email-confirmation-request'));

  resendEmailConfirmationRequest = () =>
    request(httpV1.put<T.ResendAnswer>('/user/v1/resend-email-confirmation-request'));

  checkEmailConfirmation = (email: string, code: string) =>
    request(
      httpV1.put<T.EmailConfirmationAnswer>('/user/v1/check-email-confirmation', { email, code }),
    );

  checkEmailConfirmationStatus = () =>
    request(httpV1.get<T.EmailConfirmationStatus>('/user/v1/check-email-confirmation'));

  /** For the link of a confirmation mail. */
  confirmEmail = (token: string) =>
    request(httpV1.post<T.IdentificationAnswer>('/auth/v1/confirm-email', { token }));

  /** The customer to whom a token belongs. */
  fetchOwner = (accessToken: string) => {
    // Not through `httpV1`: that would fall back on the token of whoever is signed in.
    const headers = { Authorization: `Bearer ${accessToken}` };
    return outcomeOf(
      plainHttp.get<T.UserAnswer>(
        `${actualEndpoint()}/user/v1/user`,
        provideAuthorizationHeaders({ headers }),
      ),
    );
  };

  resetPassword = (email: string) =>
    request(httpV1.post<T.PasswordResetAnswer>('/auth/v1/reset-password', { email }));

  checkResetPasswordRequest = (email: string) =>
    request(httpV1.get<T.ResendAnswer>('/auth/v1/reset-password-request', { params: { email } }));

  /** `headers`: an `OrderKey`'s, as an accepted code is used up. */
  checkResetPassword = (params: T.PasswordResetCode, headers?: OrderHeaders) =>
    request(
      httpV1.get<T.IdentificationAnswer>('/auth/v1/check-reset-password-code', {
        params,
        headers,
        mayRepeat: false,
      }),
    );

  /** The backend's idea of the current app version. Never waits for the network. */
  checkVersion = async (): Promise<
    { type: 'success'; data?: string } | { type: 'error'; data: 'Error'; error: 'Error' }
  > => {
    const answer = await outcomeOf(httpV1.get<T.VersionAnswer>('/auth/v1/version'));
    if (!isResponseError(answer) && answer.data) {
      return { type: 'success', data: answer.data.version };
    }
    if (isResponseError(answer) && !/network/i.test(answer.message)) {
      log('[Api.fetchAccountSettings.error]', answer.response?.status);
    }
    return { type: 'error', data: 'Error', error: 'Error' };
  };

  // User, dictionaries, services

  fetchUserDetails = () => request(httpV1.get<T.UserAnswer>('/user/v1/user'));

  /** Neither waits for the network nor is sent again. */
  uploadAvatar = (file: T.UploadFile) =>
    outcomeOf(upload('/user-files/v1/avatar', file, mayRepeat));

  fetchCountries = () => request(httpV1.get<T.CountriesAnswer>('/dictionary/v1/countries'));

  getCommunicationLanguage = () =>
    request(httpV1.get<T.ProductLanguagesAnswer>('/dictionary/v1/languages-by-products'));

  changeLanguage = (language: string) =>
    request(
      httpV1.put('/user/v1/change-language', { language }, mayRepeat),
      isLastChoice('language'),
    );

  deleteAccount = () => request(httpV1.post('/market/v1/delete-user'));

  fetchZendeskJwtToken = () => request(httpV1.get<T.ZendeskTokenAnswer>('/zendesk/v1/jwt-token'));

  fetchNewYearInfo = () => request(httpV1.get<T.YearResultsInfo>('/promo/your2025/v1/info'));

  // Trading accounts and wallets

  /** Archived and blocked accounts are left out. */
  fetchAccounts = async () => {
    const answer = await request(
      httpV1.get<T.AccountsAnswer>('/account/v1/accounts?excludeArchived=true'),
    );
    if (!isResponseError(answer)) {
      const items = answer.data.items ?? [];
      answer.data.items = items.filter(({ status }) => status === 'PAAS_ACTIVE');
    }
    return answer;
  };

  fetchWallets = () => request(httpV1.get<T.WalletsAnswer>('/wallet/v1/wallets'));

  fetchArchivedAccounts = () =>
    request(httpV1.get<T.ItemsAnswer<T.ArchivedAccount>>('/account/v1/archived-accounts'));

  fetchTradeAccounts = () =>
    request(httpV1.get<T.ItemsAnswer<TradeAccount>>('/account/v1/active-accounts'));

  fetchAccountDetails = (accountID: BackendId) =>
    request(httpV1.get<T.AccountAnswer>(`/account/v1/account?accountID=${accountID}`));

  archiveAccount = (accountID: BackendId, headers?: OrderHeaders) =>
    request(httpV1.patch('/account/v1/account/archive', { accountID }, { headers }));

  restoreAccount = (accountID: BackendId, headers?: OrderHeaders) =>
    request(httpV1.patch('/account/v1/account/restore', { accountID }, { headers }));

  updateAccountLeverage = (change: T.LeverageChange) =>
    request(httpV1.patch('/account/v1/account/leverage', change));

  fetchAccountLeverage = async (accountID: BackendId) => {
    const answer = await request(
      httpV1.get<T.LeveragesAnswer>(
        `/account/v1/account/available-leverages?accountID=${accountID}`,
      ),
    );
    if (!isResponseError(answer)) answer.data.list ??= [];
    return answer;
  };

  updateSwapFree = (change: T.SwapFreeChange) =>
    request(
      httpV1.patch<T.AccountAnswer>('/account/v1/account/swap-free', change, mayRepeat),
      isLastChoice(`swapFree:${change.accountID}`),
    );

  demoDeposit = (deposit: T.DemoDeposit, headers?: OrderHeaders) =>
    request(httpV1.post<T.AccountAnswer>('/account/v1/account/demo-deposit', deposit, { headers }));

  updateAccountMtPassword = (accountID: BackendId, password: string) =>
    request(
      httpV1.put<T.AccountAnswer>(
        '/account/v1/account/password',
        { accountID, password },
        mayRepeat,
      ),
      isLastChoice(`mtPassword:${accountID}`),
    );

  generateAccountMtPassword2 = (accountPlatform: AccountPlatform) =>
    request(
      httpV1.post<T.GeneratedPasswordAnswer>(
        '/account/v1/account/password/generate',
        { accountPlatform },
        onlyReads,
      ),
    );

  mtPasswordRequirements = (accountPlatform: AccountPlatform) =>
    request(
      httpV1.get<T.MtPasswordRequirementsAnswer>('/account/v1/account/password/requirements', {
        params: { accountPlatform },
      }),
    );

  fetchCreateAccountData = async (accountType: AccountKind) => {
    const answer = await request(
      httpV1.get<T.TariffsAnswer>(`/account/v1/tariffs?accountType=${accountType}`),
    );
    if (!isResponseError(answer)) {
      const items = answer.data.items ?? [];
      answer.data.items = items.map((item) => ({ ...item, platforms: item.platforms ?? [] }));
    }
    return answer;
  };

  createAccount = (account: T.AccountCreation, headers: Record<string, string>) =>
    request(httpV1.post<T.AccountAnswer>('/account/v1/account', account, { headers }));

  fetchWalletCurrencies = () =>
    request(httpV1.get<T.ItemsAnswer<string>>('/wallet/v1/list-available-currencies'));

  createWallet = (currency: string, headers?: OrderHeaders) =>
    request(httpV1.post<T.WalletAnswer>('/wallet/v1/wallet', { currency }, { headers }));

  // Money movements

  fetchTransactions = (query: T.TransactionsQuery) =>
    request(httpV1.post<T.TransactionsAnswer>('/money-history/v1/transactions', query, onlyReads));

  cancelTransaction = (id: BackendId) =>
    request(httpV1.patch('/money-history/v1/cancel-transaction', { id }));

  fetchRecommended = (gatewayID: BackendId) =>
    request(
      httpV1.get<T.RecommendedAnswer>(`/recommended-deposit/v1/chips?gatewayID=${gatewayID}`),
    );

  depositBonusCalculation = (params: T.DepositBonusQuery) =>
    request(
      httpV1.get<T.DepositBonusWidget>('/deposit-bonus/v1/widget', { params: { ...params } }),
    );

  updateDepositStatusWidgetActive = (status: { isActive: boolean }) =>
    request(
      httpV1.put('/deposit-bonus/v1/widget-status', status, mayRepeat),
      isLastChoice('depositBonus'),
    );

  applyPromoCode = (promo: { code: string }) =>
    request(httpV1.put<T.PromoCodeAnswer>('/deposit-bonus/v1/promo-code', { ...promo }));

  deletePromoCode = () => request(httpV1.delete('/deposit-bonus/v1/promo-code'));

  fetchInternalTransferSources = (params: { includeAccounts: 1; includeWallets: 1 }) =>
    request(
      httpV1.get<Partial<T.TransferSources>>('/internal-transfers/v1/internal-transfer/sources', {
        params,
      }),
    );

  fetchDestinations = (params: Pick<T.TransferParties, 'srcID' | 'srcIDType'>) =>
    request(
      httpV1.get<Partial<T.TransferSources>>(
        '/internal-transfers/v1/internal-transfer/destinations',
        { params },
      ),
    );

  calculateInternalTransfer = (params: T.TransferParties) =>
    request(
      httpV1.get<T.TransferCalculation>('/internal-transfers/v1/internal-transfer/calculate', {
        params,
      }),
    );

  /** `headers`: an `OrderKey`'s, for a transfer that may have to be pressed for again. */
  makeInternalTransfer = (transfer: T.TransferParties, headers?: OrderHeaders) =>
    request(
      httpV1.post<T.TransferAnswer>('/internal-transfers/v1/internal-transfer', transfer, {
        headers,
      }),
    );

  fetchWithdrawCardsList = () =>
    request(httpV1.get<T.WithdrawalCardsAnswer>('/payments/v1/withdrawal-cards-list'));

  withdrawalOtpStatus = () =>
    request(httpV1.get<T.ResendAnswer>('/payments/v1/withdrawal-otp-status'));

  calculateWithdraw = (amounts: T.CardWithdrawalAmounts, { signal }: AbortController) =>
    request(
      httpV1.post<T.CardWithdrawalCalculation>('/payments/v1/withdrawal-calculate', amounts, {
        signal,
        ...onlyReads,
      }),
    );

  createWithdraw = (withdrawal: T.HostedWithdrawal, headers: Record<string, string>) =>
    request(
      httpV1.post<T.WithdrawalAnswer>('/payments/v3/create-withdrawal', withdrawal, { headers }),
    );

  createCardWithdraw = (withdrawal: T.CardWithdrawal, headers: Record<string, string>) =>
    request(
      httpV1.post<T.WithdrawalAnswer>('/payments/v2/create-card-withdrawal', withdrawal, {
        headers,
      }),
    );

  /** Neither waits for the network nor is sent again. */
  uploadCardPhoto = (file: T.UploadFile) =>
    outcomeOf<T.CardPhotoAnswer>(upload('/payments-files/v1/card-verification', file));
}

export const api = new Api();

registerSignIn({ byEmail: api.login, bySocial: api.loginBySocial });
