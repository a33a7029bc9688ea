import { httpV1 } from '@/core/api/httpV1';
import { request } from '@/core/api/request';

type Figure = string | number;

export type RamadanPromoStatus = 'NEW' | 'REGISTRATION' | 'ACTIVE' | 'ENDED' | 'RESULTS';
export type RamadanParticipantStatus = 'ACTIVE' | 'UNREGISTERED' | 'DISQUALIFIED';

/** Amounts in US dollars. */
export interface RamadanDayPrize {
  bestTrader: Figure;
  lucky: Figure;
}

export interface RamadanPrizes {
  prizePool: Figure;
  winners: number;
  regularDayPrize: RamadanDayPrize;
  fridayDayPrize: RamadanDayPrize;
}

/** Times are in Unix seconds. */
export interface RamadanDay {
  /** Counts trading days from 1. */
  dayID: number;
  dayType: 'REGULAR' | 'WEEKEND' | 'SUPER_FRIDAY';
  startsTs: string;
  endsTs: string;
  weekID: number;
}

interface RamadanWinner {
  prize: Figure;
  name: string;
  isYou: boolean;
  /** Alpha-3 code. */
  country: string;
}

export interface RamadanDayWinners {
  day: RamadanDay;
  isNotEnded: boolean;
  bestTrader?: RamadanWinner & { lots: Figure };
  lucky?: RamadanWinner & { ticketID: number };
  RuffleResultsLink?: string;
  isTicketsEarned: boolean;
}

export interface RamadanLeaderboardEntry {
  place: number;
  name: string;
  isYou: boolean;
  /** Alpha-3 code. */
  country: string;
  lots: Figure;
}

export interface RamadanInfo {
  promo: {
    status: RamadanPromoStatus;
    promoStartsTs: string;
    daysCount: number;
    weeksCount: number;
    prizes?: RamadanPrizes;
  };
  promoDay?: { currentDay?: RamadanDay; nearestActiveDay?: RamadanDay };
  participant: {
    status: RamadanParticipantStatus;
    isJoined: boolean;
    isMadeDeposit: boolean;
    /** Of today. */
    dailyResults?: { place: Figure; lots: Figure; ticketsCount: number };
  };
  charity?: { progressBarPercentage: Figure; collectedAmount: Figure };
  leaderboard?: RamadanLeaderboardEntry[];
  winners?: RamadanDayWinners[];
}

export const ramadanApi = {
  fetchInfo: (isHallOfFame: boolean) =>
    request(httpV1.get<RamadanInfo>('/ramadan2026/v1/info', { params: { isHallOfFame } })),

  join: (headers?: Record<string, string>) =>
    request(httpV1.post('/ramadan2026/v1/register', undefined, { headers })),

  fetchTickets: (dayID: number) =>
    request(httpV1.get<{ ticketIDs: number[] }>('/ramadan2026/v1/tickets', { params: { dayID } })),
};
