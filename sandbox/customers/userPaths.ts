/*
 * Serves the signed-in user's own record and changes its country, language and email. Most of the
 * work is confirming the email: one call sends a code again, one sends it to another address, and
 * one takes the code and sets isEmailConfirmed. The calls that send or check codes share the
 * world's codes under the key that confirmationKey gives for the customer, and that is how a code
 * sent by one call is accepted by another.
 */
import type {
  EmailConfirmation,
  EmailConfirmationAnswer,
  EmailConfirmationStatus,
  ResendAnswer,
  UserAnswer,
} from '../../src/core/api/types.ts';
import { refuse, refuseField, refuseResend } from '../answers.ts';
import { codesOf } from '../auth/codes.ts';
import { confirmationKey, sendConfirmation } from '../auth/emailConfirmation.ts';
import { family } from '../families.ts';
import { countriesIn } from './countries.ts';
import { customersOf } from './customers.ts';

export const user = family('/user/v1');

user.get('/user', (context) => {
  const { customer } = context.var;
  return context.json<UserAnswer>({ user: customer.user, userPermissions: customer.permissions });
});

user.patch('/country', async (context) => {
  const { customer, world } = context.var;
  const { country = '' } = await context.req.json<{ country?: string }>();
  if (!countriesIn('en').some(({ A3 }) => A3 === country)) {
    return refuseField('country', 'This country is unknown.');
  }
  // The list belongs to the world's switches, so a country that exists can still be refused.
  if (world.switches.forbiddenCountries.includes(country)) {
    return refuseField('country', 'Registration is disallowed for residents of this country.');
  }
  // alpha3 repeats the country and has to change with it.
  Object.assign(customer.user, { country, alpha3: country });
  return context.json({});
});

user.put('/change-language', async (context) => {
  // Until this is called the profile answers with 'en'.
  context.var.customer.language = (await context.req.json<{ language: string }>()).language;
  return context.json({});
});

user.get('/email-confirmation-request', (context) => {
  const { customer, world } = context.var;
  return context.json<ResendAnswer>({
    resendAfter: codesOf(world).resendAfter(confirmationKey(customer)),
  });
});

user.put('/resend-email-confirmation-request', (context) => {
  const { customer, world } = context.var;
  if (customer.user.isEmailConfirmed) return refuse(400, 'email already confirmed');
  const codes = codesOf(world);
  const key = confirmationKey(customer);
  // A call that comes too early is told how long to wait, and no new code is sent.
  if (codes.mustWait(key)) return refuseResend(codes.resendAfter(key));
  sendConfirmation(world, customer, new URL(context.req.url).origin);
  return context.json<ResendAnswer>({ resendAfter: codes.resendAfter(key) });
});

// An address that was never confirmed is replaced by the one that the customer names here.
user.post('/email-confirmation-request', async (context) => {
  const { customer, world } = context.var;
  const { email = '' } = await context.req.json<{ email?: string }>();
  if (customer.user.isEmailConfirmed) return refuse(400, 'email already confirmed');
  const owner = customersOf(world).byEmail(email);
  // The customer's own address passes, so the same email can be asked for again.
  if (owner && owner !== customer) {
    return refuseField('email', 'This email is already in use.', 'error.email-is-busy');
  }
  const codes = codesOf(world);
  // Past the check above, owner is either this customer or nobody. The wait therefore holds only
  // for an unchanged address; a corrected one gets its code at once.
  if (owner && codes.mustWait(confirmationKey(customer))) {
    return refuseResend(codes.resendAfter(confirmationKey(customer)));
  }
  // Must come before sendConfirmation, which is handed the customer and not the new address.
  customer.user.email = email.trim().toLowerCase();
  sendConfirmation(world, customer, new URL(context.req.url).origin);
  return context.json<ResendAnswer>({ resendAfter: codes.resendAfter(confirmationKey(customer)) });
});

user.get('/check-email-confirmation', (context) => {
  const { isEmailConfirmed } = context.var.customer.user;
  return context.json<EmailConfirmationStatus>({ isEmailConfirmed });
});

user.put('/check-email-confirmation', async (context) => {
  const { customer, world } = context.var;
  const { email, code } = await context.req.json<EmailConfirmation>();
  // Spaces and capitals don't count, since the address is stored trimmed and in lower case.
  const isOwn = email.trim().toLowerCase() === customer.user.email.toLowerCase();
  // The code is not even tried when the email is another one, and both cases give the same answer.
  if (!isOwn || !codesOf(world).accepts(confirmationKey(customer), code.trim())) {
    return refuseField('code', 'The code is wrong or has expired.');
  }
  customer.user.isEmailConfirmed = true;
  return context.json<EmailConfirmationAnswer>({ user: customer.user });
});
