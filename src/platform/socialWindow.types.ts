export interface SocialQuestion {
  provider: 'google' | 'facebook' | 'apple';
  clientId: string;
  /** Only succeeds for a customer who agreed before, and shows nothing. */
  isSilent?: boolean;
}

/**
 * What the provider's page gave back: `access_token`, or Apple's `code` and `user`; or `error`,
 * "access_denied" when the customer refused.
 */
export type SocialAnswer = Record<string, string | undefined>;
