import { randomUUID } from 'expo-crypto';
import { settings } from '@/settings';
import { openAuthFrame, openAuthWindow } from './authWindow';

interface Ask {
  page: string;
  clientId: string;
  responseType: 'token' | 'code id_token';
  scope: string;
  /** Only with the consent given earlier, without asking the customer. */
  isSilent?: boolean;
}

export interface SocialUser {
  firstName?: string;
  lastName?: string;
  email?: string;
}

/** Refusing is an answer of the customer, as closing the page is. */
const quietErrors = ['access_denied', 'login_required', 'interaction_required', 'consent_required'];

/** Signs in on a provider's own page. Gives the values it returned, or nothing without a consent. */
export async function askProvider({ page, clientId, responseType, scope, isSilent }: Ask) {
  const state = randomUUID();
  const query = new URLSearchParams({
    client_id: clientId,
    redirect_uri: settings.social.returnPage,
    response_type: responseType,
    scope,
    state,
    ...(isSilent ? { prompt: 'none' } : {}),
  });
  const url = `${page}${page.includes('?') ? '&' : '?'}${query}`;
  const address = await (isSilent ? openAuthFrame : openAuthWindow)(url);
  if (!address) return undefined;
  const values = new URLSearchParams(address.split('#')[1]);
  if (values.get('state') !== state) throw new Error('The sign-in page answered another request');
  const error = values.get('error');
  if (error && !quietErrors.includes(error)) throw new Error(`Sign-in page: ${error}`);
  return error ? undefined : values;
}

/** Whose token it is. */
export async function fetchSocialUser(address: string, token: string): Promise<SocialUser> {
  const response = await fetch(address, { headers: { Authorization: `Bearer ${token}` } });
  if (!response.ok) throw new Error(`Profile of the social account: HTTP ${response.status}`);
  const { given_name, family_name, email } = await response.json();
  return { firstName: given_name, lastName: family_name, email };
}
