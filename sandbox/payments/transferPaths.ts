/*
 * Moves money between a customer's own wallets and accounts. The app asks for sources, then for
 * destinations without the chosen source, then for a preview of what arrives, and at last posts
 * the transfer. Preview and transfer share read(), so both check and round alike. The post also
 * checks the balance before it enters a single movement with both a debit and a credit.
 */
import type {
  TransferAnswer,
  TransferCalculation,
  TransferParties,
  TransferSources,
} from '../../src/core/api/types.ts';
import { refuseField } from '../answers.ts';
import { moneyAccounts } from '../bonuses/bonusAccounts.ts';
import type { Customer } from '../customers/customers.ts';
import { family } from '../families.ts';
import { enter, findPlace, hasMoney } from './books.ts';
import { placeName } from './deposits.ts';
import { convert, isZero } from './money.ts';

export const transfers = family('/internal-transfers/v1/internal-transfer');

/** Wallets and real accounts, but for one. */
function sourcesOf(customer: Customer, without?: string): TransferSources {
  // Ids are compared as text, since the one to leave out comes from a query. Without it nothing is
  // left out. Accounts carry a flag in place of their bonus details.
  return {
    wallets: customer.wallets.filter(({ walletID }) => String(walletID) !== without),
    accounts: moneyAccounts(customer)
      .filter(({ accountID }) => String(accountID) !== without)
      .map(({ name, depositBonusInfo, ...account }) => ({
        ...account,
        accountName: name,
        hasDepositBonus: depositBonusInfo !== undefined,
      })),
  };
}

transfers.get('/sources', ({ json, var: { customer } }) =>
  json<TransferSources>(sourcesOf(customer)),
);

transfers.get('/destinations', ({ json, req, var: { customer } }) =>
  json<TransferSources>(sourcesOf(customer, req.query('srcID'))),
);

/** What a transfer takes and brings; nothing when it is none. */
function read(customer: Customer, { amount, srcID, dstID }: Partial<TransferParties>) {
  const [from, to] = [findPlace(customer, srcID), findPlace(customer, dstID)];
  // Digits must come first: "5" and "5." pass, while ".5", "-5" and an empty text don't. A place
  // can't send to itself.
  if (!from || !to || from === to || !/^\d+(\.\d*)?$/.test(amount ?? '')) return undefined;
  // Converting a currency to itself only cuts spare digits. What arrives is worked out from the
  // cut amount: 10.999 USD is sent as 10.99 and brings 10.12 EUR, not 10.13, at the listed rates.
  const sent = convert(amount ?? '', from, from);
  return { from, to, sent, received: convert(sent, from, to) };
}

const tooLittle = () => refuseField('amount', 'Please enter an amount');

transfers.get('/calculate', ({ json, req, var: { customer } }) => {
  const transfer = read(customer, req.query());
  return transfer
    ? json<TransferCalculation>({ calculatedAmount: transfer.received })
    : tooLittle();
});

transfers.post('/', async (context) => {
  const { customer, world } = context.var;
  const order = await context.req.json<TransferParties>();
  const transfer = read(customer, order);
  // Tests what arrives, not what is sent: 100 IDR make 0.00 USD, and such a transfer would take
  // money and bring none.
  if (!transfer || isZero(transfer.received)) return tooLittle();
  const { srcID, dstID } = order;
  const { from, to, sent, received } = transfer;
  if (!hasMoney(customer, srcID, sent)) {
    return refuseField('amount', 'There is not enough money for this.');
  }
  // With this switch on, the transfer waits as pending and is due to succeed two minutes later in
  // the world's time.
  const pendingApprove = world.switches.transferApproval;
  // The debit is in the currency of the source and the credit in that of the destination, so the
  // two amounts can differ.
  enter(customer, {
    kind: 'transfer',
    state: pendingApprove ? 'pending' : 'success',
    settles: pendingApprove ? { at: world.now() + 120_000, state: 'success' } : undefined,
    at: world.now(),
    method: 'Internal transfer',
    from: placeName(customer, srcID),
    to: placeName(customer, dstID),
    amount: received,
    currency: to.currency,
    source: { amount: sent, currency: from.currency },
    debit: { place: srcID, amount: sent },
    credit: { place: dstID, amount: received },
  });
  return context.json<TransferAnswer>({ pendingApprove });
});
