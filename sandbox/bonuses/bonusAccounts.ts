import type { TradingAccount } from '../../src/core/accounts/types.ts';
import type {
  Bonus111TransferRequest,
  BonusTransferDestinations,
} from '../../src/core/bonuses/bonusApi.ts';
import type { Bonus150TransferRequest } from '../../src/screens/bonus150/bonus150Api.ts';
import { generateMtPassword, keepPassword } from '../accounts/mtPasswords.ts';
import type { Customer } from '../customers/customers.ts';
import { enter, findPlace, post } from '../payments/books.ts';
import { placeName } from '../payments/deposits.ts';
import { addMoney, convert, negative } from '../payments/money.ts';

let lastLogin = 80_900_000;

/** Opens the account on which a bonus is traded, with the bonus on it. */
export function openBonusAccount(
  customer: Customer,
  tariffName: string,
  gift: string,
  now: number,
) {
  lastLogin += 13;
  const login = String(lastLogin);
  const account: TradingAccount = {
    accountID: `5${login}`,
    login,
    name: login,
    type: 'PAAT_REAL',
    platform: 'PAAP_MT5',
    tariffName,
    currency: 'USD',
    balance: '0.00',
    leverage: '500',
    isSwapFree: false,
    isFixRate: false,
    status: 'PAAS_ACTIVE',
  };
  customer.accounts.push(account);
  customer.opening[account.accountID] = account.balance;
  post(customer, account.accountID, gift);
  keepPassword(customer, account.accountID, generateMtPassword(), now);
  return account;
}

/** What trading makes of an account's balance. */
export const tradeTo = (customer: Customer, account: TradingAccount, balance: string) =>
  post(customer, account.accountID, addMoney(balance, negative(account.balance)));

/** Ends an account of a bonus. The bonus is taken back, and nobody can restore the account. */
export function retireAccount(customer: Customer, account: TradingAccount) {
  tradeTo(customer, account, '0.00');
  account.status = 'PAAS_ARCHIVED';
}

/** Accounts that a customer's own money goes to and comes from: that of a bonus stays where it is. */
export const moneyAccounts = ({ accounts }: Customer) =>
  accounts.filter(
    ({ status, type, tariffName }) =>
      status === 'PAAS_ACTIVE' && type === 'PAAT_REAL' && !tariffName.startsWith('bonus'),
  );

/** Wallets and accounts that the profit of a bonus may go to. */
export const bonusDestinations = (customer: Customer): BonusTransferDestinations => ({
  wallets: customer.wallets,
  accounts: moneyAccounts(customer).map(({ tariffName, ...account }) => ({
    ...account,
    tariff: tariffName,
  })),
});

/** Pays profit, in dollars, out to one of them. False where there is no such place. */
export function payProfit(
  customer: Customer,
  bonus: string,
  { destinationID: id, destinationType, amount }: Bonus111TransferRequest | Bonus150TransferRequest,
  now: number,
) {
  const { wallets = [], accounts = [] } = bonusDestinations(customer);
  const ids = destinationType.endsWith('WALLET')
    ? wallets.map(({ walletID }) => walletID)
    : accounts.map(({ accountID }) => accountID);
  const place = ids.map(String).includes(String(id)) && findPlace(customer, id);
  if (!place) return false;
  const arrives = convert(amount, 'USD', place);
  enter(customer, {
    kind: 'in',
    state: 'success',
    at: now,
    method: `${bonus} profit`,
    from: bonus,
    to: placeName(customer, id),
    amount: arrives,
    currency: place.currency,
    source: place.currency === 'USD' ? undefined : { amount, currency: 'USD' },
    credit: { place: id, amount: arrives },
  });
  return true;
}
