import type { BackendId, TradingAccount } from '../../src/core/accounts/types.ts';
import type { Customer } from '../customers/customers.ts';
import { seconds } from '../seconds.ts';
import type { Movement } from './history.ts';
import { addMoney, convert, isLess } from './money.ts';
import { paymentDataOf, promoCodes } from './paymentData.ts';

/** Deposits from this sum on, in dollars, earn the higher bonus. */
const upperTier = '500';
export const percents = { under: 30, from: 50 };

const untilPayout = 30 * 86_400_000;

/** Real accounts in dollars and euros earn the bonus. */
export const earningAccount = ({ accounts }: Customer, id: BackendId) =>
  accounts.find(
    ({ accountID, type, currency }) =>
      String(accountID) === String(id) && type === 'PAAT_REAL' && ['USD', 'EUR'].includes(currency),
  );

/** What a deposit of this amount earns on an account, and by which rule. */
export function bonusFor(customer: Customer, account: TradingAccount, amount: string) {
  const { promoCode: code } = paymentDataOf(customer);
  const promised = code ? promoCodes[code] : undefined;
  const sumDeposit = convert(upperTier, 'USD', account);
  const isUnder = isLess(amount, sumDeposit);
  const percent = promised ?? (isUnder ? percents.under : percents.from);
  return {
    code,
    promised,
    sumDeposit,
    isUnder,
    percent,
    bonus: String(Math.floor(Number(amount) * percent) / 100),
  };
}

/** Adds what a deposit has earned, once it has arrived. */
export function addBonus(customer: Customer, { bonus, credit, at }: Movement) {
  const account = bonus && credit && earningAccount(customer, credit.place);
  if (!account) return;
  const { bonusAmount = '0', ...known } = account.depositBonusInfo ?? {};
  account.depositBonusInfo = {
    profitAmount: '0.00',
    profitPayoutTs: seconds(at + untilPayout),
    ...known,
    bonusAmount: addMoney(bonusAmount, bonus),
  };
}
