import { Hono } from 'hono';
import type { Env } from '../families.ts';
import { depositBonus, exchangers, recommendedDeposit } from './depositBonus.ts';
import { gatewayLists, newPayments, paymentForms, payments, prefills } from './deposits.ts';
import { moneyHistory } from './moneyHistory.ts';
import { transfers } from './transfers.ts';
import {
  cardPhotos,
  firstPayouts,
  newPayouts,
  payoutForms,
  payoutLists,
  payouts,
} from './withdrawals.ts';

/** Whatever moves money. The random run has it within the page: nothing here needs Node.js. */
export const money = new Hono<Env>()
  .route('/', moneyHistory)
  .route('/', payments)
  .route('/', newPayments)
  .route('/', gatewayLists)
  .route('/', paymentForms)
  .route('/', prefills)
  .route('/', payouts)
  .route('/', firstPayouts)
  .route('/', newPayouts)
  .route('/', payoutLists)
  .route('/', payoutForms)
  .route('/', cardPhotos)
  .route('/', transfers)
  .route('/', depositBonus)
  .route('/', recommendedDeposit)
  .route('/', exchangers);
