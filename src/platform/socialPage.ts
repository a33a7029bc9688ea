import { settings } from '@/settings';
import { openAuthFrame, openAuthWindow } from './authWindow';

interface Ask {
  /** The provider's sign-in page. */
  page: string;
  clientId: string;
  scopes: string[];
  /** Only with the consent given earlier, without asking the customer. */
  isSilent?: boolean;
  /** Not by a press of the customer. */
  isUnasked?: boolean;
  /** Lets the customer choose the account, also where one is signed in already. */
  hasChoice?: boolean;
}

export interface SocialUser {
  firstName?: string;
  lastName?: string;
  email?: string;
}

export interface AppleCredential extends SocialUser {
  /** The customer's id with Apple. */
  user: string;
  authorizationCode: string;
}

/** Refusing is an answer of the customer, as closing the page is. */
const quietErrors = ['access_denied', 'login_required', 'interaction_required', 'consent_required'];

const redirectUri = settings.social.returnPage;

const loadKit = () => import('expo-auth-session');

interface Answer {
  /** What the page returned. */
  values: Record<string, string | undefined>;
  codeVerifier: string;
}

/** Signs in on a provider's own page. Gives nothing without a consent. */
export async function askProvider(
  { page, clientId, scopes, isSilent, isUnasked, hasChoice }: Ask,
  /** Apple's page knows no proof keys. */
  flow: { responseType?: string; usePKCE?: boolean } = {},
): Promise<Answer | undefined> {
  const preparing = loadKit().then(async ({ AuthRequest, Prompt }) => {
    const asking = hasChoice ? Prompt.SelectAccount : undefined;
    const prompt = isSilent ? Prompt.None : asking;
    const request = new AuthRequest({ clientId, redirectUri, scopes, prompt, ...flow });
    await request.makeAuthUrlAsync({ authorizationEndpoint: page });
    return request;
  });
  const url = preparing.then((request) => request.url ?? '');
  const address = await (isSilent ? openAuthFrame(url) : openAuthWindow(url, isUnasked));
  if (!address) return undefined;
  const request = await preparing;
  const result = request.parseReturnUrl(address);
  if (result.type === 'success') {
    return { values: result.params, codeVerifier: request.codeVerifier ?? '' };
  }
  const error = result.type === 'error' ? result.error : undefined;
  if (!quietErrors.includes(error?.code ?? '')) throw error;
}

/**
 * Signs in and fetches an access token. Any app can claim the address that a page returns to: what
 * comes over it is a code, of use only to whoever began the sign-in.
 */
export async function askForToken({ tokenPage, ...ask }: Ask & { tokenPage: string }) {
  const answer = await askProvider(ask);
  const code = answer?.values.code;
  if (!code) return undefined;
  const { exchangeCodeAsync } = await loadKit();
  return exchangeCodeAsync(
    {
      clientId: ask.clientId,
      redirectUri,
      code,
      extraParams: { code_verifier: answer.codeVerifier },
    },
    { tokenEndpoint: tokenPage },
  );
}

/** Whose token it is. */
export async function fetchSocialUser(address: string, token: string): Promise<SocialUser> {
  const response = await fetch(address, { headers: { Authorization: `Bearer ${token}` } });
  if (!response.ok) throw new Error(`Profile of the social account: HTTP ${response.status}`);
  const { given_name, family_name, email } = await response.json();
  return { firstName: given_name, lastName: family_name, email };
}
