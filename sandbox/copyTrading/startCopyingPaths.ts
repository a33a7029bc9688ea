/*
 * Leads a customer from the choice of an account to a running copy: the handlers describe the
 * strategy's account, list the accounts that may copy it, keep unfinished orders as drafts, price
 * both kinds of commission and at last place the order. mayCopy filters the offered accounts and
 * is asked again when the order arrives, and paymentFor serves both the availability check and the
 * order, so what is offered and what is accepted follow the same rules. An order changes the
 * customer's books, the trader's income, the investor's copies and drafts, and the strategy's
 * count of investors.
 */
import type { TradingAccount } from '../../src/core/accounts/types.ts';
import type { ItemsAnswer } from '../../src/core/api/types.ts';
import type {
  CopyableAccount,
  StrategyAccount,
  SubscriptionDraftRequest,
  SubscriptionPayment,
  SubscriptionRequest,
} from '../../src/screens/copyTrading/types.ts';
import { findAccount } from '../accounts/accountPaths.ts';
import { refuse } from '../answers.ts';
import { type Customer, customersOf } from '../customers/customers.ts';
import { family } from '../families.ts';
import { enter, hasMoney, post } from '../payments/books.ts';
import { placeName } from '../payments/deposits.ts';
import { convert } from '../payments/money.ts';
import type { World } from '../world.ts';
import { copyTradingOf, isProportion, isRunning, newId } from './copyTrading.ts';
import type { Strategy } from './strategies.ts';
import { unknownStrategy } from './strategyPaths.ts';

/** From the choice of an account to a running copy. */
export const startCopying = family('/vuzeduvoz');

export const toCopyableAccount = (account: TradingAccount): CopyableAccount => ({
  accountID: account.accountID,
  name: account.name,
  platform: account.platform,
  tariffName: account.tariffName,
  currency: account.currency,
  balance: account.balance,
});

/** Whether an account may copy a strategy: neither twice, nor while it is copied itself. */
function mayCopy(world: World, customer: Customer, account: TradingAccount, strategy: Strategy) {
  // Only running copies count, so an account that has stopped copying a strategy may take it up
  // again, and one account may copy several different strategies at a time.
  const all = copyTradingOf(world);
  const isCopying = all
    .investor(customer)
    .copies.some(
      (copy) =>
        isRunning(copy) &&
        copy.accountID === account.accountID &&
        copy.strategyID === strategy.strategyID,
    );
  // The last test looks at every strategy in ownedBy(customer), not just the one asked for: an
  // account that any of them names can copy nothing.
  return (
    account.type === 'PAAT_REAL' &&
    account.status === 'PAAS_ACTIVE' &&
    !isCopying &&
    !all.ownedBy(customer).some(({ accountID }) => accountID === account.accountID)
  );
}

startCopying.get('/v1/strategy/account', (context) => {
  const strategy = copyTradingOf(context.var.world).find(context.req.query('strategyID'));
  if (!strategy) return unknownStrategy();
  const { platform, currency, isSwapFree, leverage, tariffName } = strategy.account;
  return context.json<StrategyAccount>({ platform, currency, isSwapFree, leverage, tariffName });
});

startCopying.get('/v1/strategy/available-copying-accounts', (context) => {
  const { world, customer } = context.var;
  const strategy = copyTradingOf(world).find(context.req.query('strategyID'));
  if (!strategy) return unknownStrategy();
  const items = customer.accounts
    .filter((account) => mayCopy(world, customer, account, strategy))
    .map(toCopyableAccount);
  return context.json<ItemsAnswer<CopyableAccount>>({ items });
});

startCopying.post('/v1/strategy/subscription/draft', async (context) => {
  const { world, customer } = context.var;
  const { strategyID, investorAccountID, commissionType, ...terms } =
    await context.req.json<SubscriptionDraftRequest>();
  if (!copyTradingOf(world).find(strategyID)) return unknownStrategy();
  const investor = copyTradingOf(world).investor(customer);
  // Looked up by strategy alone, so an investor has one draft for a strategy; choosing another
  // account for it rewrites that draft instead of adding a second.
  const former = investor.drafts.find((draft) => draft.strategyID === strategyID);
  // The order of the spreads matters: terms sent now win over those of the former draft, and the
  // fields below win over both. The id is carried over, so an edited draft keeps its identity. The
  // commission type comes from this request alone, not from the former draft.
  const draft = {
    ...former,
    ...terms,
    id: former?.id ?? newId(),
    strategyID,
    accountID: String(investorAccountID),
    commissionType: commissionType && (commissionType.endsWith('FIX') ? 'fix' : 'percent'),
    editedAt: world.now(),
  } as const;
  // The edited draft moves to the front. The former one is dropped by identity, which removes
  // nothing when there was none.
  investor.drafts = [draft, ...investor.drafts.filter((item) => item !== former)];
  return context.json({});
});

/** Who copies for a share of the profit has to have something to trade with. */
const leastBalance = '10';

/** A month's commission for the days that are left of this one. */
function restOfMonth(commission: string, now: number) {
  // Day 0 of the next month is the last day of this one, which gives the length of the month.
  // Today counts as a day that is left: '15' on 21 June leaves 10 of 30 days and gives '5.00', and
  // on the first of a month the whole commission is due. All of it goes by UTC.
  const date = new Date(now);
  const days = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 0)).getUTCDate();
  return ((Number(commission) * (days - date.getUTCDate() + 1)) / days).toFixed(2);
}

function paymentFor(
  customer: Customer,
  account: TradingAccount,
  { commission, percentCommission }: Strategy,
  now: number,
): SubscriptionPayment {
  // Commissions are in USD, while the investor pays in the currency of the account. Both figures
  // are kept, and the check for money uses the converted one.
  const srcAmount = restOfMonth(commission, now);
  const { accountID, currency, isFixRate } = account;
  const dstAmount = convert(srcAmount, 'USD', account);
  // An undefined kind is one that the strategy doesn't offer. With '15' and '0' only the fixed
  // kind remains; with '0' for both the percent kind stays, so that a free strategy can still be
  // copied. The comparison is by text, so a commission of nothing has to be written '0'.
  return {
    fixedCommission:
      commission === '0'
        ? undefined
        : {
            isAvailable: hasMoney(customer, accountID, dstAmount),
            commission,
            srcAmount,
            dstAmount,
            dstCurrency: currency,
            dstIsFixRate: isFixRate === true,
          },
    // A strategy that takes nothing takes no percent of the profit.
    percentCommission:
      percentCommission === '0' && commission !== '0'
        ? undefined
        : {
            isAvailable: hasMoney(customer, accountID, convert(leastBalance, 'USD', account)),
            commission: percentCommission,
          },
  };
}

startCopying.get('/v2/strategy/check-availability-subscription-payment', (context) => {
  const { world, customer } = context.var;
  const { investorAccountID, strategyID } = context.req.query();
  const strategy = copyTradingOf(world).find(strategyID);
  const account = findAccount(customer, investorAccountID);
  if (!strategy || !account) return unknownStrategy();
  return context.json<SubscriptionPayment>(paymentFor(customer, account, strategy, world.now()));
});

/** The trader gets what investors pay, where the trader is a customer here. */
function payTrader(world: World, strategy: Strategy, amount: string) {
  const owner = customersOf(world).all.find(({ user }) => user.userID === strategy.ownerID);
  const wallet = owner?.wallets.find(({ currency }) => currency === 'USD');
  // Without an owner among the customers, or without a USD wallet, nothing is posted, but the
  // income below is recorded all the same. It is kept in cents, newest first: '5.00' becomes 500.
  if (owner && wallet) post(owner, wallet.walletID, amount);
  copyTradingOf(world).income.unshift({
    strategy,
    at: world.now(),
    kind: 'PACT_FIX',
    amount: Math.round(Number(amount) * 100),
  });
}

startCopying.post('/v1/strategy/subscription', async (context) => {
  const { world, customer } = context.var;
  const order = await context.req.json<SubscriptionRequest>();
  // Every refusal comes before the first change, so a refused order leaves no trace. Nothing is
  // awaited from here on, so no other request can slip in between the check of the money and the
  // debit.
  const all = copyTradingOf(world);
  const strategy = all.find(order.strategyID);
  const account = findAccount(customer, order.investorAccountID);
  if (!strategy || !account) return unknownStrategy();
  if (!mayCopy(world, customer, account, strategy) || !isProportion(order.proportion)) {
    return refuse(400, 'This account can’t copy the strategy.');
  }
  const isFixed = order.commissionType === 'PACT_FIX';
  const { fixedCommission, percentCommission } = paymentFor(
    customer,
    account,
    strategy,
    world.now(),
  );
  // Any type other than 'PACT_FIX' is taken as percent. A kind that the strategy doesn't offer is
  // undefined here and is refused like a lack of money.
  const payment = isFixed ? fixedCommission : percentCommission;
  if (!payment?.isAvailable) return refuse(400, 'There is not enough money on the account.');
  // Only the fixed kind costs something at the start; a percent order books nothing now.
  if (isFixed && fixedCommission) {
    const amount = fixedCommission.dstAmount ?? '0';
    enter(customer, {
      kind: 'out',
      state: 'success',
      at: world.now(),
      method: 'Commission for copying',
      from: placeName(customer, account.accountID),
      to: strategy.title,
      amount,
      currency: account.currency,
      debit: { place: account.accountID, amount },
    });
    // The investor was debited in the account's currency; the trader gets the same share of the
    // month in USD.
    payTrader(world, strategy, fixedCommission.srcAmount ?? '0');
  }
  const investor = all.investor(customer);
  const subscriptionID = newId();
  // The copy keeps the commission in full, not the part just paid: of '15' ordered on 21 June
  // '5.00' is debited in USD terms, and the copy holds '15'.
  investor.copies.unshift({
    id: subscriptionID,
    strategyID: strategy.strategyID,
    accountID: String(account.accountID),
    proportion: order.proportion,
    commissionType: isFixed ? 'fix' : 'percent',
    commissionValue: payment.commission,
    startedAt: world.now(),
  });
  // The draft has served its purpose, whichever account it named.
  investor.drafts = investor.drafts.filter((draft) => draft.strategyID !== strategy.strategyID);
  strategy.investors += 1;
  return context.json({ subscriptionID });
});
