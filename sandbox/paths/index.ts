import { Hono } from 'hono';
import { contestPictures } from '../contestPictures.ts';
import type { Env } from '../families.ts';
import { accounts } from './accounts.ts';
import { anniversaryContest, anniversaryPrizes, anniversaryWidgets } from './anniversaryContest.ts';
import { auth, passwordChange } from './auth.ts';
import { bonus111 } from './bonus111.ts';
import { bonus150 } from './bonus150.ts';
import { chat, chatFiles } from './chat.ts';
import { banners, contentKit } from './contentKit.ts';
import { contests } from './contests.ts';
import { dictionary } from './dictionary.ts';
import { giftPictures, giftShop, giftShopFiles } from './giftShop.ts';
import { investor } from './investor.ts';
import { money } from './money.ts';
import { profile } from './profile.ts';
import { push } from './push.ts';
import { anniversaryRaffle, newYearRaffle, sharedTrees } from './raffles.ts';
import { ramadan } from './ramadan.ts';
import { signIns } from './signIns.ts';
import { startCopying } from './startCopying.ts';
import { strategies } from './strategies.ts';
import { awardPictures, strategyPictures } from './strategyPictures.ts';
import { trader } from './trader.ts';
import { twofa } from './twofa.ts';
import { user } from './user.ts';
import { pictures, userFiles } from './userFiles.ts';
import { wallets } from './wallets.ts';
import { yearResults } from './yearResults.ts';
import { zendesk } from './zendesk.ts';

/** The backend's paths after "/api", one file a family; add yours here. */
export const backend = new Hono<Env>()
  .route('/', auth)
  .route('/', passwordChange)
  .route('/', chat)
  .route('/', chatFiles)
  .route('/', giftShop)
  .route('/', giftShopFiles)
  .route('/', giftPictures)
  .route('/', dictionary)
  .route('/', signIns)
  .route('/', user)
  .route('/', profile)
  .route('/', userFiles)
  .route('/', pictures)
  .route('/', twofa)
  .route('/', accounts)
  .route('/', wallets)
  .route('/', money)
  .route('/', contentKit)
  .route('/', banners)
  .route('/', bonus111)
  .route('/', bonus150)
  .route('/', ramadan)
  .route('/', newYearRaffle.paths)
  .route('/', newYearRaffle.files)
  .route('/', anniversaryRaffle.paths)
  .route('/', anniversaryRaffle.files)
  .route('/', sharedTrees)
  .route('/', yearResults)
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
