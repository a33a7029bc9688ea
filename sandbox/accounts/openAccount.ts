/*
 * Checks an order for a new trading account against what the customer is offered at that moment,
 * then creates the account. The checks run from tariff and platform down to the starting balance,
 * and the first that fails is answered with its field. After them nothing is refused any more: the
 * account joins the customer, its starting sum is posted and its password is kept for a while.
 */
import type { TradingAccount } from '../../src/core/accounts/types.ts';
import type { AccountCreation } from '../../src/core/api/types.ts';
import type { Customer } from '../customers/customers.ts';
import { post } from '../payments/books.ts';
import { keepPassword, meetsRules } from './mtPasswords.ts';
import { tariffsFor } from './tariffs.ts';

const largestStart = 1_000_000;

/**
 * Shared by all customers, so no two accounts opened in one run get the same login. The first is
 * 80400017, with the accountID 580400017.
 */
let lastLogin = 80_400_000;

interface Circumstances {
  /** Accounts that a trusted customer may have of a kind. */
  limit: number;
  /**
   * In milliseconds, as keepPassword adds its 15 minutes to it.
   */
  now: number;
}

/** Opens an account as ordered, or gives the field and the words of the refusal. */
export function openAccount(
  customer: Customer,
  order: AccountCreation,
  { limit, now }: Circumstances,
): { account: TradingAccount } | { field: string; msg: string } {
  const { accountType: type, accountPlatform, tariffName, password, initialBalance = '' } = order;
  const tariff = tariffsFor(customer, type, limit).find(({ name }) => name === tariffName);
  // Stays undefined if either the tariff or the platform is unknown, so one check covers both,
  // along with a platform that has no free slot.
  const platform = tariff?.platforms.find((item) => item.accountPlatform === accountPlatform);
  if (!platform || platform.isDisabled) {
    return { field: 'tariffName', msg: 'This account is not available.' };
  }
  const { currencies, leverages, swapFree } = platform.accountSettings;
  const currency = currencies.items.find((item) => item.currency === order.currency);
  if (!currency) return { field: 'currency', msg: 'This currency is not available.' };

  // With isIgnoreOptions an unlisted leverage is no refusal: the account gets the last of the list
  // instead. An order for "cent" with 2000 then opens with 1000.
  const hasLeverage = leverages.items.includes(order.leverage ?? '');
  if (!hasLeverage && !order.isIgnoreOptions) {
    return { field: 'leverage', msg: 'This leverage is not available.' };
  }
  // The listed rates are strings, so "15000" is turned into a number before it is compared. A
  // currency without fixRate refuses any fixed rate.
  if (order.isFixRate && !currency.fixRate?.values.some((rate) => +rate === order.fixRateValue)) {
    return { field: 'fixRateValue', msg: 'This rate is not available.' };
  }
  // Without a password the rules are skipped, but an empty one is tested and fails on its length.
  if (password !== undefined && !meetsRules(password, accountPlatform)) {
    return { field: 'password', msg: 'The password does not meet the rules' };
  }
  // An empty string means no starting sum. Text that is no number becomes NaN, which fails both
  // comparisons, and the negated condition turns that into a refusal. "0" is refused as well,
  // since a filled string counts as given.
  const start = Number(initialBalance);
  if (initialBalance && !(start >= 1 && start <= largestStart)) {
    return { field: 'initialBalance', msg: 'Limit from 1 to 1,000,000' };
  }

  // Stands after the last refusal, so a refused order uses up no login.
  lastLogin += 17;
  const login = String(lastLogin);
  const account: TradingAccount = {
    accountID: `5${login}`,
    login,
    name: login,
    type,
    platform: accountPlatform,
    tariffName,
    currency: currency.currency,
    balance: '0.00',
    leverage: (hasLeverage ? order.leverage : leverages.items.at(-1)) ?? leverages.default,
    isSwapFree: swapFree !== undefined && order.isSwapFree,
    isFixRate: order.isFixRate === true,
    fixRateValue: order.isFixRate ? order.fixRateValue : undefined,
    status: 'PAAS_ACTIVE',
  };
  customer.accounts.push(account);
  // Read before the starting sum is posted, so the opening amount is 0.00 even for an account that
  // starts with money.
  customer.opening[account.accountID] = account.balance;
  if (initialBalance) post(customer, account.accountID, start.toFixed(2));
  if (password) keepPassword(customer, account.accountID, password, now);
  return { account };
}
