/*
 * Keeps each customer's $111 bonus and takes it from opening through closing to the withdrawal of
 * its profit. One record holds the stage, the account and the amounts, and the status that the app
 * sees is worked out from it at each read. Opening creates the trading account, ending retires it,
 * and withdrawals are possible from then on. Time and trading don't move the record by themselves:
 * setBonus111 puts it where they would have brought it.
 */
import type { TradingAccount } from '../../src/core/accounts/types.ts';
import type { PublicAPIParticipantInfoParticipantStatus } from '../../src/core/api/apiEnums.ts';
import type {
  Bonus111ParticipantInfo,
  Bonus111TransferRequest,
} from '../../src/core/bonuses/bonusApi.ts';
import type { Customer } from '../customers/customers.ts';
import { addMoney, isLess, isZero, negative } from '../payments/money.ts';
import { seconds } from '../seconds.ts';
import { openBonusAccount, payProfit, retireAccount, tradeTo } from './bonusAccounts.ts';

export type Bonus111Status = PublicAPIParticipantInfoParticipantStatus;

const gift = '111.00';
const day = 86_400_000;

/** What the backend keeps of a customer's bonus. Money is in dollars. */
interface Bonus111 {
  /**
   * Coarser than the status: 'ended' splits into four statuses, depending on how much profit there
   * is and where it went.
   */
  stage: 'none' | 'active' | 'closing' | 'ended';
  account?: TradingAccount;
  /**
   * In milliseconds, like closedAt; both are turned into seconds for the app.
   */
  closingAt?: number;
  /** When the customer has put it away for good. */
  closedAt?: number;
  /**
   * All that was earned. Withdrawals don't lessen it, they add to withdrawn instead.
   */
  profit: string;
  /** As much of the profit as the traded lots have set free. */
  unlocked: string;
  withdrawn: string;
}

/**
 * Keyed by the customer object itself, so a record can go when its customer does.
 */
const records = new WeakMap<Customer, Bonus111>();

const fresh = (): Bonus111 => ({ stage: 'none', profit: '0', unlocked: '0', withdrawn: '0' });

/**
 * Stores a new record at the first request, so callers can change what they get and find the
 * change again later.
 */
export function bonus111Of(customer: Customer) {
  const record = records.get(customer) ?? fresh();
  records.set(customer, record);
  return record;
}

/**
 * What is free and not yet taken: 88.92 unlocked and 20.00 withdrawn leave 68.92.
 */
const availableOf = ({ unlocked, withdrawn }: Bonus111) => addMoney(unlocked, negative(withdrawn));

function statusOf(bonus: Bonus111): Bonus111Status {
  if (bonus.stage === 'none') return 'NOT_PARTICIPANT';
  if (bonus.stage === 'active') return 'ACTIVE';
  if (bonus.stage === 'closing') return 'CLOSING_IN_PROGRESS';
  // Must come before the next check, since zero withdrawn out of zero profit would otherwise count
  // as all withdrawn.
  if (isZero(bonus.profit)) return 'CLOSED_NO_PROFIT';
  if (!isLess(bonus.withdrawn, bonus.profit)) return 'CLOSED_ALL_PROFIT_WITHDRAWN';
  // Profit remains in both cases. With 148.20 earned and nothing unlocked the first status
  // applies; with 68.92 free to take, the second.
  return isZero(availableOf(bonus)) ? 'CLOSED_RECENTLY_WITH_PROFIT' : 'CLOSED_HAS_PROFIT';
}

export function participantInfo(customer: Customer): Bonus111ParticipantInfo {
  const bonus = bonus111Of(customer);
  const { account, closingAt, closedAt, profit, unlocked, withdrawn } = bonus;
  return {
    status: statusOf(bonus),
    account: account && {
      accountID: account.accountID,
      balance: account.balance,
      closingAt: closingAt && seconds(closingAt),
    },
    widgetCloseInfo: {
      isClosed: closedAt !== undefined,
      closeTs: closedAt && seconds(closedAt),
    },
    profitStatistics: {
      availableProfit: profit,
      totalProfit: isZero(profit) ? '' : profit,
      totalWithdrawn: withdrawn,
      availableWithdraw: availableOf(bonus),
      availableWithdrawalNextMonth: addMoney(profit, negative(unlocked)),
      totalLots: isZero(unlocked) ? '1' : '6',
      lotsRequired: '10',
      currentMonthLots: isZero(unlocked) ? '0.4' : '2.6',
    },
  };
}

/** Opens the bonus account with its money; false for whoever has had it. */
export function startBonus111(customer: Customer, now: number) {
  const bonus = bonus111Of(customer);
  // No later stage leads back to 'none' by closing or withdrawing, so the bonus can be opened
  // once.
  if (bonus.stage !== 'none') return false;
  bonus.stage = 'active';
  bonus.account = openBonusAccount(customer, 'bonus111', gift, now);
  bonus.closingAt = now + 30 * day;
  return true;
}

export function closeBonus111(customer: Customer, now: number) {
  const bonus = bonus111Of(customer);
  // A bonus that has ended can still be put away, but a second time is refused because closedAt is
  // set.
  if (bonus.stage === 'none' || bonus.closedAt) return false;
  bonus.closedAt = now;
  end(customer, now);
  return true;
}

/** The account goes; the profit stays with the programme until it is withdrawn. */
function end(customer: Customer, now: number) {
  const bonus = bonus111Of(customer);
  bonus.stage = 'ended';
  // Ending early pulls the date back to now, while a date already past is kept.
  bonus.closingAt = Math.min(bonus.closingAt ?? now, now);
  if (bonus.account) retireAccount(customer, bonus.account);
}

/**
 * A status without an entry, such as CLOSED_NO_PROFIT, ends up with zeros.
 */
const profits: Partial<
  Record<Bonus111Status, Pick<Bonus111, 'profit' | 'unlocked' | 'withdrawn'>>
> = {
  ACTIVE: { profit: '23.40', unlocked: '0', withdrawn: '0' },
  CLOSING_IN_PROGRESS: { profit: '64.15', unlocked: '0', withdrawn: '0' },
  CLOSED_RECENTLY_WITH_PROFIT: { profit: '148.20', unlocked: '0', withdrawn: '0' },
  CLOSED_HAS_PROFIT: { profit: '148.20', unlocked: '88.92', withdrawn: '20.00' },
  CLOSED_ALL_PROFIT_WITHDRAWN: { profit: '148.20', unlocked: '148.20', withdrawn: '148.20' },
};

export const bonus111Statuses: Bonus111Status[] = [
  'NOT_PARTICIPANT',
  'ACTIVE',
  'CLOSING_IN_PROGRESS',
  'CLOSED_NO_PROFIT',
  'CLOSED_RECENTLY_WITH_PROFIT',
  'CLOSED_HAS_PROFIT',
  'CLOSED_ALL_PROFIT_WITHDRAWN',
];

/** Brings a customer to any place of the programme, as time and trading would. */
export function setBonus111(customer: Customer, status: Bonus111Status, now: number) {
  const former = bonus111Of(customer);
  // The account of an ended bonus is already retired, so it is forgotten here and the code below
  // opens a new one.
  if (former.account && former.stage === 'ended') former.account = undefined;
  if (status === 'NOT_PARTICIPANT') {
    if (former.account) retireAccount(customer, former.account);
    records.set(customer, fresh());
    return;
  }
  if (!former.account) {
    // The fresh record is needed because startBonus111 refuses any stage but 'none'.
    records.set(customer, fresh());
    startBonus111(customer, now);
  }
  // Read again because the record may have been replaced above, and former would still point to
  // the old one.
  const bonus = bonus111Of(customer);
  const { account } = bonus;
  // The zeros go in first, so no amounts of the former status are left over.
  Object.assign(bonus, { profit: '0', unlocked: '0', withdrawn: '0' }, profits[status]);
  if (status === 'ACTIVE' || status === 'CLOSING_IN_PROGRESS') {
    bonus.stage = status === 'ACTIVE' ? 'active' : 'closing';
    bonus.closingAt = now + (status === 'ACTIVE' ? 12.2 * day : 0.8 * day);
    // The balance is the gift and the profit together: 111.00 and 23.40 make 134.40 for ACTIVE.
    if (account) tradeTo(customer, account, addMoney(gift, bonus.profit));
    return;
  }
  end(customer, now);
}

/** Pays a part of the profit out, or says what speaks against it. */
export function withdrawBonus111(
  customer: Customer,
  transfer: Bonus111TransferRequest,
  now: number,
) {
  const { amount } = transfer;
  const bonus = bonus111Of(customer);
  // Takes 12, 12.5 and 12.34, but not 12.345, .5 or a negative amount; zero has the right form and
  // needs its own check.
  if (!/^\d{1,9}(\.\d{1,2})?$/.test(amount) || isZero(amount)) return 'Enter an amount from $0.01';
  if (bonus.stage !== 'ended' || isLess(availableOf(bonus), amount)) {
    return 'This is more than you can withdraw now';
  }
  // The payment comes before the bookkeeping, so a refused destination leaves the amount
  // available.
  if (!payProfit(customer, 'Bonus $111', transfer, now)) {
    return 'The money can’t be sent there';
  }
  bonus.withdrawn = addMoney(bonus.withdrawn, amount);
  return undefined;
}
