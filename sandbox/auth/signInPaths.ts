/*
 * Lets a signed-in customer see their logins and link or unlink social accounts. The links live in
 * the world's provider object, so these handlers translate requests into calls on it. Linking goes
 * from token to account to present owner, and writes only when no other customer holds the
 * account.
 */
import type { SocialLogin } from '../../src/core/api/types.ts';
import type { LoginHistoryAnswer, SocialsAnswer } from '../../src/screens/profile/profileApi.ts';
import { refuse } from '../answers.ts';
import { family } from '../families.ts';
import { socialProviderOf } from './socialProvider.ts';

/** By which ways the customer signs in, and when they did. */
export const signIns = family('/auth/v1');

signIns.get('/history-logins', (context) =>
  context.json<LoginHistoryAnswer>({ items: context.var.customer.logins }),
);

signIns.get('/user-socials', (context) => {
  const { customer, world } = context.var;
  return context.json<SocialsAnswer>({ socials: socialProviderOf(world).linksOf(customer) });
});

signIns.post('/link-social', async (context) => {
  const { customer, world } = context.var;
  const { socialType, accessToken, authorizationCode } = await context.req.json<SocialLogin>();
  const provider = socialProviderOf(world);
  // Redeeming uses up an Apple code, so after the refusal below the customer needs a new sign-in
  // to try again.
  const account = provider.redeem(socialType, accessToken ?? authorizationCode);
  if (!account) return refuse(400, 'The sign-in was not confirmed. Please try again.');
  const owner = provider.customerOf(account);
  // Linking an account that the customer already has passes and writes the same link again.
  if (owner && owner !== customer) {
    return refuse(400, 'This social account is linked to another profile.');
  }
  provider.link(account, customer);
  return context.json({});
});

signIns.post('/unlink-social', async (context) => {
  const { customer, world } = context.var;
  const { socialType } = await context.req.json<SocialLogin>();
  socialProviderOf(world).unlink(socialType, customer);
  return context.json({});
});
