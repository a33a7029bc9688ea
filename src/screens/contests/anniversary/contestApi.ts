/*
 * Describes the answers of the anniversary contest endpoints and wraps the three calls to them.
 * Two are reads and one registers the customer; each passes its pending httpV1 call through
 * request. The widget's answer is a reduced form of the contest info that carries statuses alone.
 */
import { httpV1 } from '@/core/api/httpV1';
import { request } from '@/core/api/request';

export type AnniversaryContestStatus =
  'STATUS_ACTIVE' | 'STATUS_SUMMARIZING' | 'STATUS_RAFFLE' | 'STATUS_FINISHED';
export type AnniversaryParticipantStatus =
  'STATUS_ACTIVE' | 'STATUS_BANNED' | 'STATUS_UNREGISTERED';

/** A decimal, shown as it was sent. */
type Decimal = number | string;

export interface ContestPrize {
  title: string;
  imageLink: string;
}

export interface ContestRatingEntry {
  place: number;
  name: string;
  isYou: boolean;
  /** Three letters. */
  country: string;
  points: Decimal;
  /** In dollars. */
  cashPrize?: Decimal;
  prize?: ContestPrize;
}

export interface AnniversaryParticipant {
  status: AnniversaryParticipantStatus;
  /** $50 to a real account in one transaction. */
  isMadeDeposit: boolean;
  /** 0: none. */
  place: number;
  /** "Coins", and as many chances in the raffle. */
  points: Decimal;
  lotsTraded: Decimal;
  /**
   * Either kind of prize may be missing even when the object itself is there.
   */
  prizesReceived?: { prize?: ContestPrize; cashPrize?: Decimal };
}

export interface AnniversaryContestInfo {
  contest: { status: AnniversaryContestStatus; raffleLink?: string };
  participant: AnniversaryParticipant;
  /** Around the customer. */
  rating?: { items?: ContestRatingEntry[] };
  /** The places that win. */
  leaderboard?: { items?: ContestRatingEntry[] };
}

/**
 * Unlike in the full info, contest and participant may each be absent, so check for them before
 * reading a status.
 */
export interface AnniversaryWidgetStatus {
  contest?: { status: AnniversaryContestStatus };
  participant?: { status: AnniversaryParticipantStatus };
}

export const contestApi = {
  fetchContestInfo: () =>
    request(httpV1.get<AnniversaryContestInfo>('/anniversary-contests/v1/trader/info')),
  // Sends no body; undefined holds its position so that the headers land in the options, the third
  // argument.
  registerInContest: (headers?: Record<string, string>) =>
    request(httpV1.post('/anniversary-contests/v1/trader/register', undefined, { headers })),
  fetchContestWidget: () =>
    request(httpV1.get<AnniversaryWidgetStatus>('/widgets/v1/anniversary-contests/trader')),
};
