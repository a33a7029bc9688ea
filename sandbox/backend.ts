import { Hono } from 'hono';
import { accounts } from './accounts/accountPaths.ts';
import { wallets } from './accounts/walletPaths.ts';
import { chat, chatFiles } from './assistant/chatPaths.ts';
import { zendesk } from './assistant/zendeskPaths.ts';
import { auth, passwordChange } from './auth/authPaths.ts';
import { signIns } from './auth/signInPaths.ts';
import { twofa } from './auth/twoFactorPaths.ts';
import { bonus111 } from './bonuses/bonus111Paths.ts';
import { bonus150 } from './bonuses/bonus150Paths.ts';
import { banners, contentKit } from './campaigns/contentKitPaths.ts';
import { anniversaryRaffle, newYearRaffle, sharedTrees } from './campaigns/rafflePaths.ts';
import { ramadan } from './campaigns/ramadanPaths.ts';
import { yearResults } from './campaigns/yearResultPaths.ts';
import {
  anniversaryContest,
  anniversaryPrizes,
  anniversaryWidgets,
} from './contests/anniversaryContestPaths.ts';
import { contests } from './contests/contestPaths.ts';
import { contestPictures } from './contests/contestPictures.ts';
import { investor } from './copyTrading/investorPaths.ts';
import { startCopying } from './copyTrading/startCopyingPaths.ts';
import { strategies } from './copyTrading/strategyPaths.ts';
import { awardPictures, strategyPictures } from './copyTrading/strategyPictures.ts';
import { trader } from './copyTrading/traderPaths.ts';
import { dictionary } from './customers/dictionaryPaths.ts';
import { profile } from './customers/profilePaths.ts';
import { push } from './customers/pushPaths.ts';
import { pictures, userFiles } from './customers/userFilePaths.ts';
import { user } from './customers/userPaths.ts';
import type { Env } from './families.ts';
import { giftPictures, giftShop, giftShopFiles } from './giftShop/giftShopPaths.ts';
import { money } from './payments/moneyPaths.ts';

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
