/*
 * Covers signing in by email or social account, registration, email confirmation, password reset
 * and password change. Most routes follow one path: find or create the customer, refuse early if
 * something is wrong, then open a session and return its token pair. One-time codes live in
 * codesOf under a purpose and an address, and sessions in sessionsOf, both held per world.
 * Registration and reset hand out a generated password and open a session with a grant, which lets
 * the password change route skip the second factor once.
 */
import type {
  EmailRegistration,
  IdentificationAnswer,
  PasswordChange,
  PasswordResetAnswer,
  RegistrationAvailability,
  ResendAnswer,
  SocialLogin,
  SocialLoginAnswer,
  SocialRegistration,
  VersionAnswer,
} from '../../src/core/api/types.ts';
import { refuse, refuseField, refuseResend } from '../answers.ts';
import { type Customer, customersOf, generatePassword } from '../customers/customers.ts';
import { family, openFamily } from '../families.ts';
import type { World } from '../world.ts';
import { codesOf } from './codes.ts';
import { sendConfirmation } from './emailConfirmation.ts';
import { sessionsOf } from './sessions.ts';
import { socialProviderOf } from './socialProvider.ts';
import { isSecondFactor, spendRecoveryCode, twoFactorRequired } from './twoFactor.ts';

export const auth = openFamily('/auth/v1');

const resetKey = (email: string) => `reset:${email.trim().toLowerCase()}`;

const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/.test(text);

/**
 * Returns the first fault as text for the customer, or undefined when the password will do.
 * "abcdefg1" passes the first two checks and fails the third for want of an uppercase letter.
 */
function passwordFault(password: string) {
  if (password.length < 8) return 'The password must have at least 8 symbols';
  // \w covers ASCII letters, digits and the underscore, so a space, a hyphen or an accented letter
  // is refused.
  if (!/^[\w!@$%#()]+$/.test(password)) return 'The password holds characters that are not allowed';
  if (!/[0-9]/.test(password) || !/[a-z]/.test(password) || !/[A-Z]/.test(password)) {
    return 'The password needs a digit, a lowercase and an uppercase letter';
  }
  return undefined;
}

/**
 * Shared by both registrations. Returns the first refusal, or undefined to go ahead. The optional
 * chaining is there because a JSON body may lack fields that the type promises.
 */
function refuseRegistration(world: World, { email, firstName, lastName }: EmailRegistration) {
  if (!firstName?.trim()) return refuseField('firstName', 'Please enter your first name');
  if (!lastName?.trim()) return refuseField('lastName', 'Please enter your last name');
  if (!isEmail(email ?? '')) return refuseField('email', 'This is not a valid email address');
  if (customersOf(world).byEmail(email)) {
    return refuseField('email', 'This email is already in use.', 'error.email-is-busy');
  }
  const { isForbidden, message } = availability(world);
  return isForbidden ? refuse(403, message) : undefined;
}

/**
 * The default country applies when the argument is undefined, so a request without the
 * x-debug-country header is judged by the world's callerCountry. Registration itself passes no
 * country and uses that default.
 */
function availability(world: World, from = world.switches.callerCountry): RegistrationAvailability {
  const isForbidden = world.switches.forbiddenCountries.includes(from);
  return {
    isForbidden,
    message: isForbidden ? 'Registration is not available in your country.' : '',
  };
}

const blocked = (customer: Customer) =>
  refuse(403, customer.blockedFor ?? 'Your account is blocked.');

auth.get('/version', (context) =>
  context.json<VersionAnswer>({ version: context.get('world').switches.appVersion }),
);

auth.get('/login-by-email', (context) => {
  const world = context.get('world');
  // A missing or different header ends as empty credentials and takes the same 401 path as a wrong
  // password.
  const basic = /^Basic (.+)$/.exec(context.req.header('authorization') ?? '')?.[1] ?? '';
  // atob yields one character per byte. Decoding those bytes as UTF-8 keeps passwords with
  // non-ASCII letters intact.
  const bytes = Uint8Array.from(atob(basic), (letter) => letter.charCodeAt(0));
  const [, email = '', password] = /^([^:]*):(.*)$/s.exec(new TextDecoder().decode(bytes)) ?? [];
  const customer = customersOf(world).byEmail(email);
  if (!customer || customer.password !== password) {
    return refuse(401, 'The email or the password is wrong.');
  }
  // Comes after the password check, so the reason for a block is told only to someone who knows
  // the password.
  if (customer.blockedFor) return blocked(customer);
  const identificationResult = sessionsOf(world).open(customer);
  return context.json<IdentificationAnswer>({ identificationResult });
});

auth.patch('/login/refresh', async (context) => {
  const { refreshToken } = await context.req.json<{ refreshToken?: string }>();
  // Looking a token up also uses it up. An unknown token, a spent one and one of a blocked
  // customer all give undefined, hence a 401.
  const identificationResult = sessionsOf(context.get('world')).refresh(refreshToken ?? '');
  if (!identificationResult) return refuse(401, 'The session has ended.');
  return context.json<IdentificationAnswer>({ identificationResult });
});

auth.get('/check-registration-availability', (context) =>
  context.json<RegistrationAvailability>(
    availability(context.get('world'), context.req.header('x-debug-country')),
  ),
);

auth.post('/register-by-email', async (context) => {
  const world = context.get('world');
  const registration = await context.req.json<EmailRegistration>();
  // Must run before create, so that a refused registration leaves no customer behind.
  const refusal = refuseRegistration(world, registration);
  if (refusal) return refusal;
  const { firstName, lastName, email } = registration;
  const language = context.req.header('x-user-language');
  const customer = customersOf(world).create({ firstName, lastName, email, language });
  // The link in the mail points back to the origin that this request came in on.
  sendConfirmation(world, customer, new URL(context.req.url).origin);
  // The REGISTRATION grant lets the new customer replace the generated password, which this answer
  // returns, without a second factor.
  const tokens = sessionsOf(world).open(customer, 'REGISTRATION');
  return context.json<IdentificationAnswer>({
    identificationResult: { ...tokens, generatedPassword: customer.password },
  });
});

auth.post('/oauth-by-social', async (context) => {
  const world = context.get('world');
  const { socialType, accessToken, authorizationCode } = await context.req.json<SocialLogin>();
  const provider = socialProviderOf(world);
  const account = provider.redeem(socialType, accessToken ?? authorizationCode);
  if (!account) return refuse(401, 'The sign-in was not confirmed. Please try again.');
  // An existing link wins over a matching email, so a linked customer is found even if the
  // addresses differ.
  const customer = provider.customerOf(account) ?? customersOf(world).byEmail(account.email ?? '');
  if (!customer) {
    // Nobody is known yet: the client gets a token to send back to /register-by-social, where
    // offered looks the account up.
    const socialAccessToken = provider.offerRegistration(account);
    return context.json<SocialLoginAnswer>({
      registrationParams: { email: account.email ?? '', socialAccessToken },
    });
  }
  if (customer.blockedFor) return blocked(customer);
  // Reached only by customers who are not blocked, so a refused sign-in adds no link.
  provider.link(account, customer);
  return context.json<SocialLoginAnswer>({
    identificationResult: sessionsOf(world).open(customer),
  });
});

auth.post('/register-by-social', async (context) => {
  const world = context.get('world');
  const registration = await context.req.json<SocialRegistration>();
  const provider = socialProviderOf(world);
  const account = provider.offered(registration.socialAccessToken);
  if (!account) return refuse(400, 'The sign-in has expired. Please start again.');
  const refusal = refuseRegistration(world, registration);
  if (refusal) return refusal;
  const { firstName, lastName, email } = registration;
  // An address equal to the provider's, whatever the case, counts as confirmed and gets no mail. A
  // changed one, or an account without an email, has to be confirmed by mail.
  const isEmailConfirmed = email.toLowerCase() === account.email?.toLowerCase();
  const language = context.req.header('x-user-language');
  const customer = customersOf(world).create({
    firstName,
    lastName,
    email,
    language,
    isEmailConfirmed,
  });
  provider.link(account, customer);
  if (!isEmailConfirmed) sendConfirmation(world, customer, new URL(context.req.url).origin);
  return context.json<IdentificationAnswer>({
    identificationResult: {
      ...sessionsOf(world).open(customer, 'REGISTRATION'),
      generatedPassword: customer.password,
    },
  });
});

auth.post('/confirm-email', async (context) => {
  const world = context.get('world');
  const { token = '' } = await context.req.json<{ token?: string }>();
  const key = codesOf(world).keyOfToken(token);
  // Compared with the present address, so a link mailed to an earlier one finds nobody. An unknown
  // or expired token gives no key and matches nobody either.
  const customer = customersOf(world).all.find(({ user }) => key === `email:${user.email}`);
  if (!customer) return refuse(400, 'The link has expired');
  // The token is not deleted on use; this check is what stops a second click from opening another
  // session.
  if (customer.user.isEmailConfirmed) return refuse(400, 'email already confirmed');
  customer.user.isEmailConfirmed = true;
  return context.json<IdentificationAnswer>({
    identificationResult: sessionsOf(world).open(customer),
  });
});

auth.post('/reset-password', async (context) => {
  const world = context.get('world');
  const { email = '' } = await context.req.json<{ email?: string }>();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuseField('email', 'There is no account with this email.');
  if (customer.blockedFor) return refuseField('email', customer.blockedFor);
  // The authenticator takes the place of the mail.
  if (customer.twoFA.isActive) {
    // No code is created, so there is nothing to wait for and resendAfter is 0.
    return context.json<PasswordResetAnswer>({ twoFA: { isActive: true }, resendAfter: 0 });
  }
  const codes = codesOf(world);
  const key = resetKey(email);
  // Must precede create, which replaces the earlier code and restarts the wait. A code sent at
  // 10,500 ms with resendSeconds at 60 allows the next one from second 71.
  if (codes.mustWait(key)) return refuseResend(codes.resendAfter(key));
  const { code } = codes.create(key);
  const { origin } = new URL(context.req.url);
  world.send({
    to: customer.user.email,
    subject: 'Reset your password',
    text: `Enter ${code} in the app, or open the link on the device where you asked for it.`,
    code,
    link: `${origin}/user/password-recovery/confirm?code=${code}`,
  });
  return context.json<PasswordResetAnswer>({
    twoFA: { isActive: false },
    resendAfter: codes.resendAfter(key),
  });
});

auth.get('/reset-password-request', (context) => {
  const resendAfter = codesOf(context.get('world')).resendAfter(
    resetKey(context.req.query('email') ?? ''),
  );
  // Zero means that no code is stored for the address. A time already past is still returned, so
  // the client can tell that a reset was begun.
  return resendAfter
    ? context.json<ResendAnswer>({ resendAfter })
    : refuse(404, 'No password reset was asked for.');
});

auth.get('/check-reset-password-code', (context) => {
  const world = context.get('world');
  const { code = '', email = '', isRecoveryCodeUsed } = context.req.query();
  const customer = customersOf(world).byEmail(email);
  const usesRecoveryCode = isRecoveryCodeUsed === 'true';
  // Built up front because the different failures share it; the field named depends on which kind
  // of code was typed.
  const wrongCode = refuseField(
    usesRecoveryCode ? 'recoveryCode' : 'code',
    'The code is wrong or has expired.',
  );
  if (!customer || customer.blockedFor) return wrongCode;
  // Customers with an active second factor prove themselves by authenticator or recovery code, the
  // others by the mailed code. A recovery code without an active second factor is refused.
  if (customer.twoFA.isActive) {
    const accepted = usesRecoveryCode
      ? spendRecoveryCode(customer.twoFA, code)
      : isSecondFactor(customer.twoFA, code, world.now());
    if (!accepted) return wrongCode;
  } else {
    if (usesRecoveryCode || !codesOf(world).accepts(resetKey(email), code)) return wrongCode;
    // Deleting the code makes it good for one reset.
    codesOf(world).delete(resetKey(email));
    // The mailed code reached this address, which confirms it. The authenticator branch proves
    // nothing about the mailbox and leaves the flag alone.
    customer.user.isEmailConfirmed = true;
  }
  // The old password stops working here. The new one goes out in the answer, and the RESET grant
  // allows changing it.
  customer.password = generatePassword();
  return context.json<IdentificationAnswer>({
    identificationResult: {
      ...sessionsOf(world).open(customer, 'RESET'),
      generatedPassword: customer.password,
    },
  });
});

/**
 * Kept apart from the open routes because its handler needs the signed-in customer and session.
 */
export const passwordChange = family('/auth/v1/change-password');

passwordChange.post('/', async (context) => {
  const { customer, session, world } = context.var;
  const { newPassword = '', action } = await context.req.json<PasswordChange>();
  // Checked before session.passes, which uses up the proof: a badly formed password then costs the
  // customer no second factor.
  const fault = passwordFault(newPassword);
  if (fault) return refuseField('password', fault);
  // The grant must match the action named in the request, and PROFILE is never covered by one.
  const isGranted = action !== 'PROFILE' && session.passwordGrant === action;
  // With a grant, passes is not called and an earlier proof stays unspent.
  if (!isGranted && !session.passes(world.now())) return twoFactorRequired();
  // Cleared after a change of either kind, so a grant serves one change at most.
  session.passwordGrant = undefined;
  customer.password = newPassword;
  return context.json({});
});
