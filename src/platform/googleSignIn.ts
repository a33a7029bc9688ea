import { settings } from '@/settings';
import { openStore } from './keyValueStore';
import { askProvider } from './socialWindow';

interface GoogleUser {
  email: string;
  givenName?: string;
  familyName?: string;
}

type SignInResult =
  | { type: 'success'; data: { user: GoogleUser } }
  | { type: 'cancelled' | 'noSavedCredentialFound' };

/** Codes of the failures that belong to an ordinary sign-in. */
const statusCodes = {
  SIGN_IN_CANCELLED: '12501',
  IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
  PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
  SIGN_IN_REQUIRED: '4',
};

const store = openStore('google-sign-in');
let clientId = '';
let accessToken: string | undefined;

async function fetchUser(): Promise<GoogleUser> {
  const response = await fetch(`${settings.socialSignIn}/userinfo`, {
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  const { email, given_name: givenName, family_name: familyName } = await response.json();
  return { email, givenName, familyName };
}

async function ask(isSilent: boolean): Promise<SignInResult> {
  const answer = await askProvider({ provider: 'google', clientId, isSilent });
  if (!answer) return { type: 'cancelled' };
  if (answer.error === 'login_required') return { type: 'noSavedCredentialFound' };
  if (!answer.access_token) {
    const error = new Error('GoogleSignIn: user canceled');
    throw Object.assign(error, { code: statusCodes.SIGN_IN_CANCELLED });
  }
  accessToken = answer.access_token;
  store.set('hasSignedIn', true);
  return { type: 'success', data: { user: await fetchUser() } };
}

export const googleSignIn = {
  statusCodes,
  configure(options: { webClientId: string; iosClientId: string }) {
    clientId = options.webClientId;
  },
  signIn: () => ask(false),
  signInSilently: () => ask(true),
  hasPreviousSignIn: () => store.getBoolean('hasSignedIn') ?? false,
  async getTokens() {
    if (!accessToken) throw new Error('getTokens requires a user to be signed in');
    return { accessToken };
  },
  async signOut() {
    accessToken = undefined;
    store.delete('hasSignedIn');
  },
};
