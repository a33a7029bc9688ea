import { AxiosError, type AxiosInstance, type AxiosResponse } from 'axios';
import { log } from '@/platform/log';
import { protectedStore } from '@/platform/protectedStore';
import { delay } from '@/utils/delay';
import { shareRunning } from '../loading/shareRunning';
import { appState } from '../session/appState';
import { localAuthStore } from '../session/localAuthStore';
import { signInEra } from '../session/signOut';
import {
  type ApiResult,
  apiErrors,
  getApiErrorCode,
  type HttpError,
  isResponseError,
  sessionUnreachable,
} from './apiErrors';
import { bindToEndpoint } from './endpoints';
import { withoutBearer } from './headers';
import { createHttpClient } from './httpClient';
import { hasWorkingInternet } from './network';
import { toLogText } from './secrets';
import { socialProof } from './socialProof';
import type { Identification, IdentificationAnswer, SocialLogin, SocialLoginAnswer } from './types';

/** Refused sign-ins are answers; no path of a sign-in may start a recovery. */
const excludedPaths = [
  '/auth/code/',
  '/auth/v1/login-by-email',
  '/auth/v1/oauth-by-social',
  'current_mobile_app_version',
];

/** "outdated": the sign-in ended or changed meanwhile; nothing was touched. */
type RecoveryResult = 'success' | 'transient' | 'rejected' | 'outdated';
type StepResult = Identification | 'transient' | 'rejected' | 'no-token' | 'no-credentials';

interface SignIn {
  byEmail(email: string, password: string): Promise<ApiResult<IdentificationAnswer>>;
  bySocial(login: SocialLogin): Promise<ApiResult<SocialLoginAnswer>>;
}

let signIn: SignIn;

/** The client object stands above this module and brings its sign-in calls. */
export function registerSignIn(calls: SignIn) {
  signIn = calls;
}

type SocialTokens = Partial<Record<number, () => Promise<string | undefined>>>;

let socialTokens: SocialTokens = {};

/** By `RegistrationSocialType`: a fresh access token, or Apple's authorization code. */
export function registerSocialTokens(tokens: SocialTokens) {
  socialTokens = tokens;
}

const statusOf = (failure: unknown) =>
  isResponseError(failure) ? failure.response?.status : undefined;

export const isAuthRejection = (failure: unknown) => [401, 403].includes(statusOf(failure) ?? 0);

export const isTransientFailure = (failure: unknown) => (statusOf(failure) ?? 500) >= 500;

const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : failure);

/** Sends neither application headers nor looks at refusals: it renews what the others need. */
const refreshClient = bindToEndpoint(createHttpClient());

const isComplete = (result?: Identification): result is Identification =>
  Boolean(result?.accessToken && result.refreshToken);

/** Fresh tokens for a session that is known by its refresh token, which works once. */
export async function renewTokens(refreshToken: string) {
  try {
    const { data } = await refreshClient.patch<IdentificationAnswer>(
      '/auth/v1/login/refresh',
      { refreshToken },
      { headers: { Authorization: `Bearer ${refreshToken}` } },
    );
    if (isComplete(data?.identificationResult)) return data.identificationResult;
    throw new Error('no identificationResult');
  } catch (failure) {
    log('🪵[ErrorInterceptor.tryRefreshToken.error]', messageOf(failure));
    return isAuthRejection(failure) ? 'rejected' : 'transient';
  }
}

async function tryRefreshToken(): Promise<StepResult> {
  log('🪵[ErrorInterceptor.tryRefreshToken]');
  const refreshToken = appState.getString('refreshToken');
  return refreshToken ? renewTokens(refreshToken) : 'no-token';
}

function readSignIn(
  answer: ApiResult<{ identificationResult?: Identification }>,
): Identification | 'transient' | 'rejected' {
  if (isResponseError(answer)) {
    log('🪵[ErrorInterceptor.tryLoginViaEmail.error]', toLogText(apiErrors(answer), answer.config));
    return isTransientFailure(answer) ? 'transient' : 'rejected';
  }
  if (isComplete(answer.data?.identificationResult)) return answer.data.identificationResult;
  log('🪵[ErrorInterceptor.tryLoginViaEmail.identificationResult.error]');
  return 'rejected';
}

async function tryLoginViaEmail(): Promise<StepResult> {
  const email = appState.getString('email');
  const password = appState.getString('password');
  log('🪵[ErrorInterceptor.tryLoginViaEmail]', Boolean(email), Boolean(password));
  if (!email || !password) return 'no-credentials';
  return readSignIn(await signIn.byEmail(email, password));
}

async function tryLoginViaSocial(): Promise<StepResult> {
  const socialType = appState.getNumber('loggedInViaSocial');
  log('🪵[ErrorInterceptor.tryLoginViaSocial]', socialType);
  if (!socialType) return 'no-credentials';
  let token: string | undefined;
  try {
    token = await socialTokens[socialType]?.();
  } catch (failure) {
    log('🪵[ErrorInterceptor.tryLoginViaSocial.token.error]', messageOf(failure));
    return 'transient';
  }
  if (!token) {
    log('🪵[ErrorInterceptor.tryLoginViaSocial.social.error]', socialType);
    // The provider asks its customer again: only a sign-in leads on.
    return (await hasWorkingInternet()) ? 'rejected' : 'transient';
  }
  log('🪵[ErrorInterceptor.tryLoginViaSocial.beforeLogin]', socialType);
  return readSignIn(await signIn.bySocial({ socialType, ...socialProof(socialType, token) }));
}

/** Changes whenever somebody signs in or out. */
const presentSession = () =>
  [signInEra(), appState.getString('token'), appState.getString('refreshToken')].join('\n');

async function renew(): Promise<RecoveryResult> {
  const session = presentSession();
  let isRefused = false;
  for (const step of [tryRefreshToken, tryLoginViaEmail, tryLoginViaSocial]) {
    const result = await step();
    if (presentSession() !== session) return 'outdated';
    if (typeof result === 'object') {
      appState.renewSession(result);
      return 'success';
    }
    if (result === 'transient') return 'transient';
    if (result === 'rejected') {
      isRefused = true;
      // A refused refresh leaves the other ways open, a refused sign-in does not.
      if (step !== tryRefreshToken) break;
    }
  }
  if (isRefused) appState.closeSession();
  return 'rejected';
}

/**
 * Renews the session by whatever the device remembers. Every caller shares the running recovery, and
 * tabs take turns: a refresh token works once.
 */
export const recoverSession = shareRunning(async () => {
  const era = signInEra();
  const token = appState.getString('token');
  return protectedStore.inTurn(async () => {
    if (signInEra() !== era) return 'outdated';
    const isRenewed = appState.isLoggedIn && appState.getString('token') !== token;
    return isRenewed ? 'success' : renew();
  });
});

async function endSession() {
  const session = presentSession();
  await delay(500);
  // Of several refused calls the first signs out, and never somebody who has signed in since.
  if (presentSession() === session) appState.logout();
}

export const isOfPresentSignIn = (error: HttpError) =>
  (error.config?.signInEra ?? signInEra()) === signInEra();

export function mayRecover(error: HttpError) {
  const url = error.config?.url ?? '';
  return error.response?.status === 401 && !excludedPaths.some((path) => url.includes(path));
}

/**
 * Goes on with a call that was answered 401: after a recovery it is sent again and its new outcome
 * is the call's. Gives nothing when the session has ended.
 */
export async function continueAfterRecovery(
  error: HttpError,
  resend: () => Promise<AxiosResponse>,
): Promise<AxiosResponse | undefined> {
  if (!isOfPresentSignIn(error)) return undefined;
  let result: RecoveryResult;
  try {
    result = await recoverSession();
  } catch (failure) {
    log('🍓[ErrorInterceptor.error.finally]', messageOf(failure));
    result = 'transient';
  }
  if (result === 'success') return resend();
  if (result === 'transient') {
    throw new AxiosError(sessionUnreachable, AxiosError.ERR_NETWORK, error.config, error.request);
  }
  if (result === 'rejected') await endSession();
  return undefined;
}

/** Switches to maintenance, recovers sessions, and hands every other refusal back as a value. */
export function setupErrorInterceptor(instance: AxiosInstance) {
  instance.interceptors.response.use(undefined, async (error: HttpError) => {
    const { config, response } = error;
    log('[ErrorInterceptor.]', response?.status);
    if (response?.status === 555 && getApiErrorCode(error) === 9999) {
      localAuthStore.setLoginState('maintenance');
      throw error;
    }
    if (!mayRecover(error)) return error;
    if (!config || config.__sessionRecoveryReplay) throw error;
    return continueAfterRecovery(error, () =>
      instance.request({ ...withoutBearer(config), __sessionRecoveryReplay: true }),
    );
  });
}
