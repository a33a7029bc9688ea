/**
 * On a phone only Apple's own kit is safe: its page returns a code over an address that any app can
 * claim, and knows no proof keys. Android has no such kit, and no screen offers the sign-in there.
 */
export const appleSignIn = {
  logIn: async () => undefined,
  refresh: async () => undefined,
  isAuthorized: async (_user: string) => false,
};
