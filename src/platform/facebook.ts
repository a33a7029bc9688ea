import { settings } from '@/settings';
import { defaultStore } from './keyValueStore';
import { log } from './log';
import { askForToken, fetchSocialUser } from './socialPage';

export interface SharedLink {
  contentType: 'link';
  contentUrl: string;
}

const signedInKey = 'facebookSignedIn';

let current: { token: string; expiresAt: number } | undefined;

async function signIn(scopes: string[], way: { isSilent?: boolean; isUnasked?: boolean }) {
  const { page, tokenPage, clientId } = settings.social.facebook;
  const answer = await askForToken({ page, tokenPage, clientId, scopes, ...way });
  if (!answer) return false;
  const { accessToken: token, expiresIn = 0 } = answer;
  current = { token, expiresAt: Date.now() + expiresIn * 1000 };
  defaultStore.set(signedInKey, true);
  return true;
}

/** Facebook's log-in, and its app events: what these would send goes to the device log. */
export const facebook = {
  initialize(options: { autoLogAppEvents: boolean; collectAdvertiserId: boolean }) {
    log('[Facebook.initialize]', options);
  },

  async logIn(permissions: string[], isUnasked = false) {
    return { isCancelled: !(await signIn(permissions, { isUnasked })) };
  },
  /** Renewed when it has run out; nothing while nobody is logged in. */
  async currentAccessToken() {
    if (!defaultStore.getBoolean(signedInKey)) return undefined;
    if (!current || current.expiresAt < Date.now()) {
      current = undefined;
      await signIn(['public_profile', 'email'], { isSilent: true });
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

  /** Shares a link in Facebook's own app, which this build doesn't reach. */
  shareDialog: {
    setMode(mode: 'native' | 'automatic') {
      log('[Facebook.shareDialog.setMode]', mode);
    },
    canShow: async (_content: SharedLink) => false,
    show: async (_content: SharedLink): Promise<{ isCancelled: boolean }> => {
      throw new Error('There is no share dialog');
    },
  },

  setAdvertiserTrackingEnabled(isEnabled: boolean) {
    log('[Facebook.setAdvertiserTrackingEnabled]', isEnabled);
  },
  logEvent(name: string, parameters?: Record<string, string>) {
    log('[Facebook.logEvent]', name, parameters ?? '');
  },
  setUserId(id?: string) {
    log('[Facebook.setUserId]', id);
  },
  setUserData(data: Record<string, string | undefined>) {
    log('[Facebook.setUserData]', Object.keys(data));
  },
};
