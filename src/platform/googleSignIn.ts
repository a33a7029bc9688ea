import { settings } from '@/settings';
import { defaultStore } from './keyValueStore';
import { askForToken, fetchSocialUser } from './socialPage';

export interface GoogleUser {
  givenName?: string;
  familyName?: string;
  email?: string;
}

export type GoogleSignInResult =
  { type: 'success'; user: GoogleUser } | { type: 'cancelled' | 'noSavedCredentialFound' };

/** Codes of this module's own errors. */
const statusCodes = { signInRequired: 'SIGN_IN_REQUIRED' };

const signedInKey = 'googleSignedIn';

let clientId = '';
let accessToken: string | undefined;

async function signIn(isSilent: boolean): Promise<GoogleSignInResult> {
  const { userInfo, ...pages } = settings.social.google;
  const scopes = ['openid', 'profile', 'email'];
  const token = await askForToken({ ...pages, clientId, scopes, isSilent, hasChoice: true });
  if (!token) return { type: isSilent ? 'noSavedCredentialFound' : 'cancelled' };
  const { firstName, lastName, email } = await fetchSocialUser(userInfo, token.accessToken);
  accessToken = token.accessToken;
  defaultStore.set(signedInKey, true);
  return { type: 'success', user: { givenName: firstName, familyName: lastName, email } };
}

export const googleSignIn = {
  statusCodes,

  configure(options: { webClientId: string; iosClientId: string }) {
    clientId = options.webClientId;
  },
  /** Asks the customer on Google's own page. */
  signIn: () => signIn(false),
  /** Signs in again with the consent given earlier. */
  signInSilently: () => signIn(true),
  hasPreviousSignIn: () => defaultStore.getBoolean(signedInKey) === true,
  async getTokens() {
    if (accessToken) return { accessToken };
    throw Object.assign(new Error('getTokens requires a user to be signed in'), {
      code: statusCodes.signInRequired,
    });
  },
  async signOut() {
    accessToken = undefined;
    defaultStore.delete(signedInKey);
  },
};
