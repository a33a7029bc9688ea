import type { AppleCredential } from './socialPage';

/**
 * On a phone only Apple's own kit is safe: its page returns a code over an address that any app can
 * claim, and knows no proof keys. Android has no such kit, and no screen offers the sign-in there.
 */
export const appleSignIn = {
  logIn: async (): Promise<AppleCredential | undefined> => undefined,
  refresh: async (): Promise<AppleCredential | undefined> => undefined,
  isAuthorized: async (_user: string) => false,
};
