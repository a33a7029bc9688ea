/*
 * Defines the password rules of the two platforms, tests passwords against them, generates new
 * ones and keeps them for a limited time. The rules are plain data whose regex is a string, and
 * meetsRules compiles them when it tests. keepPassword writes into the customer's mtPasswords, and
 * shownPassword reads from there until the deadline. Both take the time from the caller, so they
 * must be given the same clock in milliseconds.
 */
import type { AccountPlatform, BackendId } from '../../src/core/accounts/types.ts';
import type { MtPasswordRequirement } from '../../src/core/api/types.ts';
import type { Customer } from '../customers/customers.ts';

/** How long a new password can be read. */
const shownMs = 15 * 60_000;

/**
 * These have no anchors, so one fitting character anywhere is enough.
 */
const common: MtPasswordRequirement[] = [
  { name: 'A lowercase letter', regex: '[a-z]' },
  { name: 'An uppercase letter', regex: '[A-Z]' },
  { name: 'A number', regex: '[0-9]' },
];

/** What each platform wants of a password. */
export const listedRules = (platform?: string): MtPasswordRequirement[] =>
  platform === 'PAAP_MT4'
    ? [{ name: '8 to 15 characters', regex: '^.{8,15}$' }, ...common]
    : [
        { name: '8 to 32 characters', regex: '^.{8,32}$' },
        ...common,
        { name: 'A sign such as # or !', regex: '[!-/:-@_]' },
      ];

/**
 * The star lets an empty password pass here; the length rules in listedRules are what refuse it.
 */
export const namedRules: MtPasswordRequirement[] = [
  {
    name: 'Latin',
    regex: '^[!-~]*$',
    error: 'Use Latin letters, numbers and signs, without spaces',
  },
];

/**
 * "Abcdef12" passes for PAAP_MT4 but fails for PAAP_MT5, which also wants a sign.
 */
export const meetsRules = (password: string, platform: AccountPlatform) =>
  [...listedRules(platform), ...namedRules].every(({ regex }) => new RegExp(regex).test(password));

/**
 * Leaves out l, o, I, O, 0 and 1, which are easily mistaken for one another.
 */
const letters = 'abcdefghijkmnpqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** A password that meets the rules of both platforms. */
export function generateMtPassword() {
  // Eight drawn characters and the four fixed ones make 12, within both length limits. The ending
  // alone brings a lowercase letter, a sign, a number and an uppercase letter, so the result
  // passes whatever was drawn. With 56 letters to choose from, byte 60 gives index 4, an "e".
  const random = crypto.getRandomValues(new Uint8Array(8));
  return `${[...random].map((byte) => letters[byte % letters.length]).join('')}a#7T`;
}

export function keepPassword(
  customer: Customer,
  accountID: BackendId,
  password: string,
  now: number,
) {
  // A second password for the same account replaces the first and starts the time again.
  customer.mtPasswords[String(accountID)] = { password, shownUntil: now + shownMs };
}

/** Empty once the time is over: then only a new one helps. */
export function shownPassword({ mtPasswords }: Customer, accountID: BackendId, now: number) {
  // An account without a kept password gives the same empty string as one whose time is over. At
  // exactly shownUntil the password is already hidden.
  const kept = mtPasswords[String(accountID)];
  return kept && kept.shownUntil > now ? kept.password : '';
}
