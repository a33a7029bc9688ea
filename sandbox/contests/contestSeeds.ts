/*
 * Holds the fixed data from which each world builds its contests, and the names that fill their
 * leaderboards. The plans carry no dates, only a status and sometimes an age in days; contests.ts
 * turns these into times by the clock of the world. Contests are found by name, and teams by their
 * position in the list.
 */
import type { DemoContestStatus, DemoContestType } from '../../src/screens/contests/contestsApi.ts';
import type { Ground } from './contestPictures.ts';

/** A contest as its organisers plan it. */
export interface ContestPlan {
  /**
   * The key of a contest in requests and in participations. It must be unique, since a lookup
   * stops at the first match.
   */
  name: string;
  title: string;
  description: string;
  type: DemoContestType;
  emoji: string;
  ground: Ground;
  /**
   * Whole dollars, shared out by place; one hundredth of it is also the prize shown for the first
   * team.
   */
  prizeFund: number;
  /**
   * Places beyond this number win nothing. It also sets how steeply the prizes fall: with 5
   * winners the first takes 5/15 of the fund, with 10 winners 10/55.
   */
  winners: number;
  /** How far it is when a world begins. */
  status: DemoContestStatus;
  /** How many days ago it ended, for those that are over. */
  endedDaysAgo?: number;
  /**
   * The order matters: a participation stores 0 or 1 as its team, and the banner needs both
   * entries or it is left out.
   */
  teams?: { name: string; emoji: string; ground: Ground; score: string; share: string }[];
}

/**
 * Contests in play are listed in this order. The demo customer's past refers to winter-league,
 * day-and-night and gold-rush by name, so renaming one of them here cuts that link.
 */
export const contestPlans: ContestPlan[] = [
  {
    name: 'spring-cup',
    title: 'Spring Cup',
    description: 'Five days, one demo account, ten winners. Everybody starts with $10,000.',
    type: 'PACT_REGULAR',
    emoji: 'cherry-blossom',
    ground: 'pink',
    prizeFund: 5000,
    winners: 10,
    status: 'PACS_ACTIVE',
  },
  {
    name: 'bulls-and-bears',
    title: 'Bulls vs Bears',
    description: 'Pick your side. The team with the better average balance shares the superbonus.',
    type: 'PACT_EVENT',
    emoji: 'trophy',
    ground: 'blue',
    prizeFund: 12_000,
    winners: 20,
    status: 'PACS_REGISTRATION',
    teams: [
      { name: 'Bulls', emoji: 'ox', ground: 'green', score: '$10,486', share: '54%' },
      { name: 'Bears', emoji: 'bear', ground: 'red', score: '$10,212', share: '46%' },
    ],
  },
  {
    name: 'gold-rush',
    title: 'Gold Rush',
    description: 'Only gold counts.',
    type: 'PACT_REGULAR',
    emoji: 'coin',
    ground: 'gold',
    prizeFund: 3000,
    winners: 10,
    status: 'PACS_ACTIVE',
  },
  {
    name: 'synthetics',
    title: 'Synthetics Week',
    description: 'Markets that never close. Trade synthetic instruments day and night.',
    type: 'PACT_REGULAR',
    emoji: 'crystal-ball',
    ground: 'violet',
    prizeFund: 4000,
    winners: 10,
    status: 'PACS_REGISTRATION',
  },
  {
    name: 'oil-sprint',
    title: 'Oil Sprint',
    description: 'Three days on Brent and WTI.',
    type: 'PACT_REGULAR',
    emoji: 'oil-drum',
    ground: 'grey',
    prizeFund: 1500,
    winners: 10,
    status: 'PACS_ENDED',
    endedDaysAgo: 0.1,
  },
  {
    name: 'winter-league',
    title: 'Winter League',
    description: 'The season’s longest contest.',
    type: 'PACT_REGULAR',
    emoji: 'snowman',
    ground: 'blue',
    prizeFund: 10_000,
    winners: 10,
    status: 'PACS_RESULTS',
    endedDaysAgo: 12,
  },
  {
    name: 'day-and-night',
    title: 'Day vs Night',
    description: 'Early birds against night owls.',
    type: 'PACT_EVENT',
    emoji: 'trophy',
    ground: 'gold',
    prizeFund: 8000,
    winners: 20,
    status: 'PACS_RESULTS',
    endedDaysAgo: 40,
    teams: [
      { name: 'Day', emoji: 'sun-with-face', ground: 'blue', score: '$11,020', share: '48%' },
      { name: 'Night', emoji: 'full-moon-face', ground: 'night', score: '$11,348', share: '52%' },
    ],
  },
  {
    name: 'autumn-marathon',
    title: 'Autumn Marathon',
    description: '',
    type: 'PACT_REGULAR',
    emoji: 'fallen-leaf',
    ground: 'red',
    prizeFund: 2500,
    winners: 5,
    status: 'PACS_RESULTS',
    endedDaysAgo: 75,
  },
];

/** Who else takes part, best first. */
export const rivals: [name: string, country: string][] = [
  ['Aisha Rahman', 'MYS'],
  ['Tomás Rivera', 'MEX'],
  ['Linh Tran', 'VNM'],
  ['Kwame Mensah', 'GHA'],
  ['Budi Hartono', 'IDN'],
  ['Chidi Okeke', 'NGA'],
  ['Somchai Prasert', 'THA'],
  ['Larissa Souza', 'BRA'],
  ['Farid Karimov', 'UZB'],
  ['Grace Njoroge', 'KEN'],
  ['Omar Haddad', 'JOR'],
  ['Priya Nair', 'IND'],
];
