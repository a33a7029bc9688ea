import { httpV1 } from '@/core/api/httpV1';
import { request } from '@/core/api/request';
import { toContestBackDate, toEndOfDay, toStartOfDay } from '@/utils/dates';

export type DemoContestStatus =
  'PACS_REGISTRATION' | 'PACS_ACTIVE' | 'PACS_ENDED' | 'PACS_RESULTS' | 'PACS_INVALID';
export type DemoContestParticipantStatus =
  'PAPS_UNREGISTERED' | 'PAPS_ACTIVE' | 'PAPS_DISQUALIFIED';
/** Everybody for themselves, or two teams. */
export type DemoContestType = 'PACT_REGULAR' | 'PACT_EVENT';
export type DemoContestTeam = 'PATN_FIRST' | 'PATN_SECOND';

/** A picture of the backend: `mob` is the address of the one for phones. */
export interface ContestPictureRecord {
  mob: string;
}

/** Times are Unix seconds as text; money whose name ends in "Display" comes ready to show. */
interface DemoContestCommon {
  title: string;
  description: string;
  image?: ContestPictureRecord;
  status: DemoContestStatus;
  type: DemoContestType;
  activeTs: string;
  endedTs: string;
  resultsTs?: string;
  prizeFundDisplay: string;
}

/** A contest as the lists have it. */
export interface DemoContest extends DemoContestCommon {
  /** What other calls know it by. */
  contestName: string;
  participantStatus?: DemoContestParticipantStatus;
  winnersCount: number;
}

export interface ContestTeamRecord {
  name: string;
  /** Its score, or its share of the votes. */
  valueDisplay?: string;
  image?: ContestPictureRecord;
}

/** A contest as its own page has it. */
export interface DemoContestDetails extends DemoContestCommon {
  name: string;
  numWinners: number;
  teamsBannerBlock?: {
    backgroundImage?: ContestPictureRecord;
    first: ContestTeamRecord;
    second: ContestTeamRecord;
    isAvailableChoose: boolean;
  };
  winnersBlock?: {
    image?: ContestPictureRecord;
    title: string;
    listPrizes?: string[];
    footer?: string;
  };
  teamBlock?: { image?: ContestPictureRecord; title: string; listPrizes?: string[] };
  tradingBlock?: {
    platform: string;
    instruments: string;
    leverage: string;
    initialBalanceDisplay: string;
  };
}

export type ContestAccountStatus =
  | 'ACCOUNT_INFO_STATUS_ACTIVE'
  | 'ACCOUNT_INFO_STATUS_INVALID'
  | 'ACCOUNT_INFO_STATUS_CLOSED'
  | 'ACCOUNT_INFO_STATUS_WILL_CLOSED';

export interface DemoContestParticipant {
  status: DemoContestParticipantStatus;
  /** "0" while there is no account. */
  accountID: string;
  accountInfoStatus: ContestAccountStatus;
  place?: number;
  teamName?: string;
  equityDisplay?: string;
  /** Absent for whoever has won nothing. */
  prizesReceived?: { prizeAmountDisplay?: string; prizeBonusAmountDisplay?: string };
}

export interface DemoContestLeaderboardRow {
  place: number;
  name: string;
  country: string;
  isYou: boolean;
  prizeDisplay: string;
  teamPrizeDisplay?: string;
  equityDisplay: string;
  team?: { name: string; icon?: ContestPictureRecord };
}

export interface DemoContestLeaderboard {
  items?: DemoContestLeaderboardRow[];
  /** The customer's own row. */
  current?: DemoContestLeaderboardRow;
}

export interface DemoContestDetailsAnswer {
  contest: DemoContestDetails;
  participant?: DemoContestParticipant;
  leaderboard?: DemoContestLeaderboard;
}

export interface DemoContestsAnswer {
  items?: DemoContest[];
}

export interface DemoContestRegistration {
  contestName: string;
  /** Only where there are teams. */
  team?: DemoContestTeam;
}

/** What the finished list is asked for, under the names of the query. */
export interface DemoContestFilters {
  'filter.isOnlyMine': boolean;
  'filter.name'?: string;
  /** Days as ISO 8601 texts. */
  'filter.timeframePeriod.from'?: string;
  'filter.timeframePeriod.to'?: string;
  'sorting.direction': 'PASD_DESC' | 'PASD_ASC';
  'sorting.field': 'FIELD_END_DATE';
}

export const initialContestFilters = (): DemoContestFilters => ({
  'filter.isOnlyMine': false,
  'sorting.direction': 'PASD_DESC',
  'sorting.field': 'FIELD_END_DATE',
});

const perPage = 100;

function queryOf(filters: DemoContestFilters) {
  const { 'filter.timeframePeriod.from': from, 'filter.timeframePeriod.to': to } = filters;
  return {
    ...filters,
    'filter.timeframePeriod.from': from && toContestBackDate(toStartOfDay(new Date(from))),
    'filter.timeframePeriod.to': to && toContestBackDate(toEndOfDay(new Date(to))),
    perPage,
  };
}

export const allContestApi = {
  activeContests: () =>
    request(
      httpV1.get<DemoContestsAnswer>('/demo-contests/v1/active-contests', { params: { perPage } }),
    ),
  finishedContests: (filters: DemoContestFilters) =>
    request(
      httpV1.get<DemoContestsAnswer>('/demo-contests/v1/finished-contests', {
        params: queryOf(filters),
      }),
    ),
  registerInContest: (registration: DemoContestRegistration, headers?: Record<string, string>) =>
    request(httpV1.post('/demo-contests/v1/contests/register', registration, { headers })),
  fetchDetails: (contestName: string) =>
    request(
      httpV1.get<DemoContestDetailsAnswer>('/demo-contests/v1/info', { params: { contestName } }),
    ),
};
