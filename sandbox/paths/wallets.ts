/*
 * Answers with the wallets of the customer that the request's context carries.
 */
import type { WalletsAnswer } from '../../src/core/api/types.ts';
import { family } from '../families.ts';

export const wallets = family('/wallet/v1');

wallets.get('/wallets', (context) =>
  context.json<WalletsAnswer>({ items: context.var.customer.wallets }),
);
