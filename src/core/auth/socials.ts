import { appleSignIn } from '@/platform/appleSignIn';
import { errorReporting } from '@/platform/errorReporting';
import { facebook } from '@/platform/facebook';
import type { GoogleUser } from '@/platform/googleSignIn';
import { log } from '@/platform/log';
import { settings } from '@/settings';
import { RegistrationSocialType } from '../api/apiEnums';
import { registerSocialTokens } from '../api/sessionRecovery';
import { googleAuth } from '../build/storeAdapter';
import { appState } from '../session/appState';
import { onSignOut } from '../session/signOut';
import { readError } from './readError';

/** Takes what a provider told: names and e-mail may be missing. */
export type SocialSignInHandler = (
  socialType: RegistrationSocialType,
  token: string,
  firstName?: string,
  lastName?: string,
  email?: string,
) => unknown;

type Provider = 'google' | 'facebook' | 'apple';
type Phase = 'interactive_login' | 'silent_reauth' | 'logout';

const appleAuthorizationErrors = { unknown: '1000', canceled: '1001' };
const facebookPermissions = ['public_profile', 'email'];

let isInitialized = false;

export function initializeSocials() {
  if (isInitialized) return;
  isInitialized = true;
  facebook.initialize({ autoLogAppEvents: true, collectAdvertiserId: true });
  const { iosClientId, webClientId } = settings.google;
  googleAuth.configure({ iosClientId, webClientId });
}

/** Whether a failed sign-in is an ordinary outcome: cancelled, offline, no account. */
export function isExpectedSocialAuthError(error: unknown) {
  const { code, message } = readError(error);
  return (
    Object.values(appleAuthorizationErrors).some(
      (value) => code === value || message.includes(`AuthorizationError error ${value}`),
    ) || googleAuth.isExpectedError(error)
  );
}

export function reportSocialAuthFailure(provider: Provider, phase: Phase, error: unknown) {
  const expected = isExpectedSocialAuthError(error);
  const { code, message: errorMessage } = readError(error);
  errorReporting.addBreadcrumb({
    category: 'auth.social',
    message: 'Social auth failed',
    level: expected ? 'info' : 'error',
    data: { provider, phase, expected, code, errorMessage },
  });
  if (!expected) errorReporting.captureException(error);
}

// Google

let queue: Promise<unknown> = Promise.resolve();
/** Grows with every sign-out: what was asked for before it yields nothing. */
let generation = 0;
let isSigningIn = false;
let renewal: { generation: number; token: Promise<string | undefined> } | undefined;

/** Google's operations never overlap. Each caller gets its own operation's outcome. */
function runGoogleOperation<Result>(operation: () => Promise<Result>): Promise<Result> {
  const running = queue.then(operation);
  queue = running.catch(() => {});
  return running;
}

/** Signs in by the given way and reads the access token, unless a sign-out comes between. */
function googleOperation(signIn: () => ReturnType<typeof googleAuth.signIn> | undefined) {
  const asked = generation;
  return runGoogleOperation(
    async (): Promise<{ user: GoogleUser; accessToken: string } | undefined> => {
      if (generation !== asked) return undefined;
      const result = await signIn();
      if (result?.type !== 'success' || generation !== asked) return undefined;
      const { accessToken } = await googleAuth.getTokens();
      return generation === asked ? { user: result.user, accessToken } : undefined;
    },
  );
}

export async function googleInteractiveSignIn() {
  initializeSocials();
  if (!googleAuth.isAvailable || isSigningIn) return undefined;
  isSigningIn = true;
  try {
    return await googleOperation(googleAuth.signIn);
  } finally {
    isSigningIn = false;
  }
}

/** Shared by everybody who asks while it runs. */
export function googleNewToken(): Promise<string | undefined> {
  initializeSocials();
  if (renewal?.generation === generation) return renewal.token;
  const token = googleOperation(() =>
    googleAuth.hasPreviousSignIn() ? googleAuth.signInSilently() : undefined,
  )
    .then((result) => result?.accessToken)
    .catch((error) => {
      reportSocialAuthFailure('google', 'silent_reauth', error);
      return undefined;
    })
    .finally(() => {
      if (renewal?.token === token) renewal = undefined;
    });
  renewal = { generation, token };
  return token;
}

export const onGooglePress = (handler: SocialSignInHandler) => async () => {
  try {
    const result = await googleInteractiveSignIn();
    if (!result) return;
    const { givenName, familyName, email } = result.user;
    await handler(RegistrationSocialType.Google, result.accessToken, givenName, familyName, email);
  } catch (error) {
    reportSocialAuthFailure('google', 'interactive_login', error);
    log('[AuthSocialButtons.]', readError(error).message);
  }
};

// Facebook

/** The e-mail of a token's owner. A bare request: its address must not reach the request log. */
export async function me(accessToken: string): Promise<string | undefined> {
  try {
    const query = new URLSearchParams({
      access_token: accessToken,
      fields: 'email,first_name,last_name',
      format: 'json',
    });
    const response = await fetch(`${settings.facebookGraph}/v18.0/me/?${query}`);
    const { email } = await response.json();
    return email || undefined;
  } catch (error) {
    log('[AuthSocialButtons.me]', readError(error).message);
    return undefined;
  }
}

export const onFbPress = (handler: SocialSignInHandler) => async () => {
  try {
    initializeSocials();
    const { isCancelled } = await facebook.logIn(facebookPermissions);
    if (isCancelled) return;
    const profile = await facebook.currentProfile();
    const token = await facebook.currentAccessToken();
    if (!token) return;
    const email = profile?.email || (await me(token));
    await handler(
      RegistrationSocialType.Facebook,
      token,
      profile?.firstName,
      profile?.lastName,
      email,
    );
  } catch (error) {
    log('[AuthSocialButtons.]', readError(error).message);
  }
};

export async function fbNewToken(): Promise<string | undefined> {
  initializeSocials();
  try {
    return await facebook.currentAccessToken();
  } catch {
    // The kit can't tell: only the customer can.
  }
  try {
    const { isCancelled } = await facebook.logIn(facebookPermissions, true);
    return isCancelled ? undefined : await facebook.currentAccessToken();
  } catch (error) {
    reportSocialAuthFailure('facebook', 'silent_reauth', error);
    return undefined;
  }
}

// Apple

interface AppleData {
  user: string;
  firstName: string;
  lastName: string;
  email: string;
}

/** Apple tells names and e-mail once, so they are kept for the next time of the same customer. */
function readAppleData(user: string): AppleData | undefined {
  const stored = appState.getString('appleData');
  const data: Partial<AppleData> | undefined = stored ? JSON.parse(stored) : undefined;
  return data?.user === user ? (data as AppleData) : undefined;
}

export const onAppleButtonPress = (handler: SocialSignInHandler) => async () => {
  try {
    const credential = await appleSignIn.logIn();
    if (!credential || !(await appleSignIn.isAuthorized(credential.user))) return;
    const { user, authorizationCode, firstName, lastName, email } = credential;
    if (firstName && lastName && email) {
      appState.set('appleData', JSON.stringify({ user, firstName, lastName, email }));
    }
    const known = readAppleData(user) ?? credential;
    await handler(
      RegistrationSocialType.Apple,
      authorizationCode,
      known.firstName,
      known.lastName,
      known.email,
    );
  } catch (error) {
    reportSocialAuthFailure('apple', 'interactive_login', error);
    log('[AuthSocialButtons.onAppleButtonPress]', readError(error).message);
  }
};

export async function appleNewToken(): Promise<string | undefined> {
  try {
    return (await appleSignIn.refresh())?.authorizationCode;
  } catch (error) {
    reportSocialAuthFailure('apple', 'silent_reauth', error);
    return undefined;
  }
}

export function socialsLogout() {
  initializeSocials();
  generation += 1;
  runGoogleOperation(googleAuth.signOut).catch((error) =>
    reportSocialAuthFailure('google', 'logout', error),
  );
  facebook.logOut();
}

registerSocialTokens({
  [RegistrationSocialType.Google]: googleNewToken,
  [RegistrationSocialType.Facebook]: fbNewToken,
  [RegistrationSocialType.Apple]: appleNewToken,
});
onSignOut(socialsLogout);
