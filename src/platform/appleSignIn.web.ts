import { settings } from '@/settings';
import { defaultStore } from './keyValueStore';
import { type AppleCredential, askProvider } from './socialPage';

const userKey = 'appleSignedInUser';

/** The identity token's middle part tells who signed in. */
function readUser(identityToken: string) {
  const claims = identityToken.split('.')[1] ?? '';
  return String(JSON.parse(atob(claims.replaceAll('-', '+').replaceAll('_', '/'))).sub);
}

async function request(isSilent: boolean): Promise<AppleCredential | undefined> {
  const { page, clientId } = settings.social.apple;
  const answer = await askProvider(
    { page, clientId, scopes: ['name', 'email'], isSilent },
    { responseType: 'code id_token', usePKCE: false },
  );
  const { code: authorizationCode, id_token = '', user: told = '{}' } = answer?.values ?? {};
  if (!authorizationCode) return undefined;
  const user = readUser(id_token);
  // Names and e-mail come with the first consent only.
  const { name, email } = JSON.parse(told);
  defaultStore.set(userKey, user);
  return { user, authorizationCode, email, firstName: name?.firstName, lastName: name?.lastName };
}

export const appleSignIn = {
  /** Asks the customer on Apple's own page; nothing when they cancelled. */
  logIn: () => request(false),
  /** Signs in again with the consent given earlier. */
  refresh: () => request(true),
  async isAuthorized(user: string) {
    return defaultStore.getString(userKey) === user;
  },
};
