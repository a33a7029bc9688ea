/*
 * Answers the calls that list a customer's wallets, list the possible currencies and open a new
 * wallet. A customer has at most one wallet per currency opened here, and the new one is added to
 * the same list that the first call returns.
 */
import type { ItemsAnswer, WalletAnswer, WalletsAnswer } from '../../src/core/api/types.ts';
import { refuseField } from '../answers.ts';
import { wallet } from '../customers/seed.ts';
import { family } from '../families.ts';

export const wallets = family('/wallet/v1');

const currencies = ['USD', 'EUR', 'IDR', 'GBP', 'MYR', 'THB', 'VND', 'JPY', 'BTC', 'USDT'];

/**
 * Counts for all customers together; the first new wallet gets 7500001.
 */
let lastId = 7_500_000;

wallets.get('/wallets', (context) =>
  context.json<WalletsAnswer>({ items: context.var.customer.wallets }),
);

wallets.get('/list-available-currencies', (context) =>
  context.json<ItemsAnswer<string>>({ items: currencies }),
);

wallets.post('/wallet', async (context) => {
  const { customer } = context.var;
  const { currency } = await context.req.json<{ currency: string }>();
  // A currency that is taken and one that is not listed get the same refusal, before an id is used
  // up.
  const isTaken = customer.wallets.some((item) => item.currency === currency);
  if (isTaken || !currencies.includes(currency)) {
    return refuseField('currency', 'This currency is not available.');
  }
  lastId += 1;
  const info = wallet(String(lastId), currency, '0.00');
  customer.wallets.push(info);
  // The opening amounts of wallets and trading accounts share this one record, so their ids must
  // never coincide.
  customer.opening[info.walletID] = info.balance;
  return context.json<WalletAnswer>({ info });
});
