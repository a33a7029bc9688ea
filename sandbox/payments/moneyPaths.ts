import { Hono } from 'hono';
import type { Env } from '../families.ts';
import { depositBonus, exchangers, recommendedDeposit } from './depositBonusPaths.ts';
import { gatewayLists, newPayments, paymentForms, payments, prefills } from './depositPaths.ts';
import { moneyHistory } from './historyPaths.ts';
import { transfers } from './transferPaths.ts';
import {
  cardPhotos,
  firstPayouts,
  newPayouts,
  payoutForms,
  payoutLists,
  payouts,
} from './withdrawalPaths.ts';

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
