/*
 * Switches two-factor authentication on and off for the signed-in customer and checks their codes.
 * Switching on has a fixed order: a mailed code is confirmed, a secret is stored while the feature
 * is still off, and the first authenticator code turns it on and brings the recovery codes. Later,
 * an authenticator or recovery code marks the session as proven, and the guarded calls ask the
 * session for that proof.
 */
import type { ResendAnswer } from '../../src/core/api/types.ts';
import { refuse, refuseField, refuseResend } from '../answers.ts';
import type { Customer } from '../customers/customers.ts';
import { family } from '../families.ts';
import type { World } from '../world.ts';
import { codesOf } from './codes.ts';
import {
  authenticatorUrl,
  isSecondFactor,
  newRecoveryCodes,
  newSecret,
  spendRecoveryCode,
  twoFactorRequired,
} from './twoFactor.ts';

export const twofa = family('/twofa/v1');

const wrongCode = (field = 'code') => refuseField(field, 'The code is wrong or has expired.');

/**
 * Sending and confirming must build the same key; the user's ID in it keeps customers' codes
 * apart.
 */
const activationKey = (customer: Customer) => `twofa:${customer.user.userID}`;

function sendActivationCode(world: World, customer: Customer) {
  if (customer.twoFA.isActive) return refuse(400, 'Two-factor authentication is already on.');
  const codes = codesOf(world);
  const key = activationKey(customer);
  // Asked before a code is created, so a request that comes too early sends no mail and leaves the
  // earlier code alone.
  if (codes.mustWait(key)) return refuseResend(codes.resendAfter(key));
  const { code } = codes.create(key);
  world.send({
    to: customer.user.email,
    subject: 'Switch on two-factor authentication',
    text: `Enter ${code} in the app. The code works for 30 minutes.`,
    code,
  });
  return Response.json({ resendAfter: codes.resendAfter(key) } satisfies ResendAnswer);
}

twofa.post('/create-activation-request', ({ var: { world, customer } }) =>
  sendActivationCode(world, customer),
);
twofa.post('/resend-activation-request', ({ var: { world, customer } }) =>
  sendActivationCode(world, customer),
);

twofa.post('/confirm-activation-request', async (context) => {
  const { customer, world } = context.var;
  const { code = '' } = await context.req.json<{ code?: string }>();
  const key = activationKey(customer);
  if (customer.twoFA.isActive || !codesOf(world).accepts(key, code.trim())) return wrongCode();
  // Removed once accepted, so one mailed code can't bring a second secret.
  codesOf(world).delete(key);
  const secret = newSecret();
  // Storing the secret doesn't switch anything on: isActive stays false until activate has seen a
  // code made from it.
  customer.twoFA.secret = secret;
  return context.json({ totpInfo: { url: authenticatorUrl(secret, customer.user.email), secret } });
});

twofa.post('/activate', async (context) => {
  const { customer, world } = context.var;
  const { code = '' } = await context.req.json<{ code?: string }>();
  // Without a stored secret the check fails, so activating before the mailed code is confirmed
  // ends as a wrong code.
  if (customer.twoFA.isActive || !isSecondFactor(customer.twoFA, code, world.now())) {
    return wrongCode();
  }
  customer.twoFA.isActive = true;
  customer.twoFA.recoveryCodes = newRecoveryCodes();
  return context.json({ recoveryCodes: customer.twoFA.recoveryCodes });
});

twofa.post('/disable', (context) => {
  const { customer, session, world } = context.var;
  if (!session.passes(world.now())) return twoFactorRequired();
  // Replacing the whole object drops the secret too, so switching on again starts from a new
  // mailed code.
  customer.twoFA = { isActive: false, recoveryCodes: [] };
  return context.json({});
});

twofa.post('/validate-otp', async (context) => {
  const { customer, session, world } = context.var;
  const { code = '' } = await context.req.json<{ code?: string }>();
  if (!isSecondFactor(customer.twoFA, code, world.now())) return wrongCode();
  session.prove(world.now());
  return context.json({});
});

twofa.post('/validate-recovery-code', async (context) => {
  const { customer, session, world } = context.var;
  const { recoveryCode = '' } = await context.req.json<{ recoveryCode?: string }>();
  // An accepted code leaves the list at once, so it can prove the session one time.
  if (!spendRecoveryCode(customer.twoFA, recoveryCode)) return wrongCode('recoveryCode');
  session.prove(world.now());
  return context.json({});
});

twofa.put('/recovery-codes', (context) => {
  const { customer, session, world } = context.var;
  if (!customer.twoFA.isActive) return refuse(400, 'Two-factor authentication is off.');
  // Comes after the check for being on, so that refusal doesn't touch the session's proof.
  if (!session.passes(world.now())) return twoFactorRequired();
  customer.twoFA.recoveryCodes = newRecoveryCodes();
  return context.json({ recoveryCodes: customer.twoFA.recoveryCodes });
});
