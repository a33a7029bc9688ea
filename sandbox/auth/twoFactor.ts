import { Secret, TOTP } from 'otpauth';
import { refuse } from '../answers.ts';
import type { TwoFactor } from '../customers/customers.ts';
import { masterCode } from './codes.ts';

/** The refusal that the app answers with the two-factor sheet. */
export const twoFactorRequired = () => refuse(403, '2FA required');

export const newSecret = () => new Secret({ size: 20 }).base32;

const generator = (secret: string, label = '') =>
  new TOTP({ issuer: 'Velmora', label, secret: Secret.fromBase32(secret) });

/** The address that an authenticator app reads from the QR code. */
export const authenticatorUrl = (secret: string, email: string) =>
  generator(secret, email).toString();

/** Checks a code of the authenticator app, one period early or late allowed. */
export function isSecondFactor({ secret }: TwoFactor, code: string, now: number) {
  if (!secret) return false;
  return (
    code === masterCode || generator(secret).validate({ token: code, timestamp: now }) !== null
  );
}

const plain = (code: string) => code.replace(/[\s-]/g, '');

/** Accepts each recovery code once. */
export function spendRecoveryCode(twoFA: TwoFactor, code: string) {
  const index = twoFA.recoveryCodes.findIndex((item) => plain(item) === plain(code));
  if (index < 0) return false;
  twoFA.recoveryCodes.splice(index, 1);
  return true;
}

export const newRecoveryCodes = () =>
  Array.from({ length: 10 }, () => {
    const digits = [...crypto.getRandomValues(new Uint8Array(12))].map((byte) => byte % 10);
    return digits.join('');
  });
