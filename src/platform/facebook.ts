import { settings } from '@/settings';
import { defaultStore } from './keyValueStore';
import { log } from './log';
import { askProvider, fetchSocialUser } from './socialPage';

const signedInKey = 'facebookSignedIn';

let current: { token: string; expiresAt: number } | undefined;

async function signIn(permissions: string[], isSilent: boolean) {
  const { page, clientId } = settings.social.facebook;
  const values = await askProvider({
    page,
    clientId,
    responseType: 'token',
    scope: permissions.join(','),
    isSilent,
  });
  const token = values?.get('access_token');
  if (!token) return false;
  current = { token, expiresAt: Date.now() + Number(values?.get('expires_in')) * 1000 };
  defaultStore.set(signedInKey, true);
  return true;
}

/** Facebook's log-in, and its app events: what these would send goes to the device log. */
export const facebook = {
  initialize(options: { autoLogAppEvents: boolean; collectAdvertiserId: boolean }) {
    log('[Facebook.initialize]', options);
  },

  async logIn(permissions: string[]) {
    return { isCancelled: !(await signIn(permissions, false)) };
  },
  /** Renewed when it has run out; nothing while nobody is logged in. */
  async currentAccessToken() {
    if (!defaultStore.getBoolean(signedInKey)) return undefined;
    if (!current || current.expiresAt < Date.now()) {
      current = undefined;
      await signIn(['public_profile', 'email'], true);
    }
    return current?.token;
  },
  async currentProfile() {
    return current && fetchSocialUser(settings.social.facebook.userInfo, current.token);
  },
  logOut() {
    current = undefined;
    defaultStore.delete(signedInKey);
  },

  setAdvertiserTrackingEnabled(isEnabled: boolean) {
    log('[Facebook.setAdvertiserTrackingEnabled]', isEnabled);
  },
  logEvent(name: string, parameters?: Record<string, string>) {
    log('[Facebook.logEvent]', name, parameters ?? '');
  },
  setUserId(id: string) {
    log('[Facebook.setUserId]', id);
  },
  setUserData(data: Record<string, string | undefined>) {
    log('[Facebook.setUserData]', Object.keys(data));
  },
};
