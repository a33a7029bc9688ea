import { Hono } from 'hono';
import { contestPictures } from '../contestPictures.ts';
import type { Env } from '../families.ts';
import { accounts } from './accounts.ts';
import { anniversaryContest, anniversaryPrizes, anniversaryWidgets } from './anniversaryContest.ts';
import { auth, passwordChange } from './auth.ts';
import { bonus111 } from './bonus111.ts';
import { chat, chatFiles } from './chat.ts';
import { banners, contentKit } from './contentKit.ts';
import { contests } from './contests.ts';
import { depositBonus, exchangers, recommendedDeposit } from './depositBonus.ts';
import { gatewayLists, newPayments, paymentForms, payments, prefills } from './deposits.ts';
import { dictionary } from './dictionary.ts';
import { investor } from './investor.ts';
import { moneyHistory } from './moneyHistory.ts';
import { profile } from './profile.ts';
import { push } from './push.ts';
import { signIns } from './signIns.ts';
import { startCopying } from './startCopying.ts';
import { strategies } from './strategies.ts';
import { awardPictures, strategyPictures } from './strategyPictures.ts';
import { trader } from './trader.ts';
import { transfers } from './transfers.ts';
import { twofa } from './twofa.ts';
import { user } from './user.ts';
import { pictures, userFiles } from './userFiles.ts';
import { wallets } from './wallets.ts';
import {
  cardPhotos,
  firstPayouts,
  newPayouts,
  payoutForms,
  payoutLists,
  payouts,
} from './withdrawals.ts';
import { zendesk } from './zendesk.ts';

/** The backend's paths after "/api", one file a family; add yours here. */
export const backend = new Hono<Env>()
  .route('/', auth)
  .route('/', passwordChange)
  .route('/', chat)
  .route('/', chatFiles)
  .route('/', dictionary)
  .route('/', signIns)
  .route('/', user)
  .route('/', profile)
  .route('/', userFiles)
  .route('/', pictures)
  .route('/', twofa)
  .route('/', accounts)
  .route('/', wallets)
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
  .route('/', exchangers)
  .route('/', contentKit)
  .route('/', banners)
  .route('/', bonus111)
  .route('/', contests)
  .route('/', contestPictures)
  .route('/', anniversaryContest)
  .route('/', anniversaryWidgets)
  .route('/', anniversaryPrizes)
  .route('/', strategies)
  .route('/', investor)
  .route('/', startCopying)
  .route('/', trader)
  .route('/', strategyPictures)
  .route('/', awardPictures)
  .route('/', push)
  .route('/', zendesk);
