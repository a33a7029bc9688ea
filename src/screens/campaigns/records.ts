/**
 * What the backend tells of a raffle campaign. Times are in Unix seconds. A count that is missing
 * is 0.
 */
export interface CampaignInfo {
  promo?: CampaignPromo;
  participant?: CampaignParticipant;
  /** New Year only. */
  christmasTree?: ChristmasTree;
}

export type PromoStatus = 'STATUS_NEW' | 'STATUS_ACTIVE' | 'STATUS_ENDED' | 'STATUS_RESULTS';
export type ParticipantStatus = 'STATUS_UNREGISTERED' | 'STATUS_ACTIVE' | 'STATUS_DISQUALIFIED';

export interface CampaignPromo {
  status: PromoStatus;
  /** The raffle's video: live while it runs, its recording afterwards. */
  raffleLink?: string;
  resultsTs?: string;
  prizes?: {
    /** In US dollars. */
    prizePool?: number | string;
    winnersCount?: number;
    prizes?: CampaignPrize[];
  };
}

export interface CampaignPrize {
  /** A `CampaignPrizeType`, or one that this version doesn't know yet. */
  prizeType: string;
  winnersCount?: number;
  /** New Year only: of a prize that only one can win. */
  winner?: number | string;
  /** Zoroda Zov only: of a prize that only one can win. */
  winningTicketID?: number;
}

export interface PartnerTickets {
  clientsFirstTicketsCount?: number;
  clientsOverallTicketsCount?: number;
}

export interface CampaignTickets {
  tradingTicketsCount?: number;
  tasksTicketsCount?: number;
  /** Whoever has it is a partner in this campaign. */
  asPartner?: PartnerTickets;
}

export interface CampaignParticipant {
  status: ParticipantStatus;
  statistics?: {
    tickets?: CampaignTickets;
    tasks?: {
      taskTypes?: string[];
      completedTasksCount?: number;
      ticketsToEarnCount?: number;
      pointsToEarnCount?: number;
    };
    /** New Year only: coins for the tree game. */
    points?: number;
  };
  results?: CampaignResults;
}

export interface WonPrize {
  prizeType: string;
  /** How many were won; of a prize that only one can win, the winning ticket. */
  value: number;
}

export interface CampaignResults {
  prizes?: WonPrize[];
  allTicketsCount?: number;
  completedTasksCount?: number;
  tasksCount?: number;
  pointsCount?: number;
  tradingTicketsCount?: number;
  tasksTicketsCount?: number;
  asPartner?: PartnerTickets;
}

export interface TicketIdList {
  ticketIDs: number[];
}

export type CampaignTaskType =
  | 'PATT_VL_MOB_LOGIN'
  | 'PATT_CT_COPY'
  | 'PATT_ZEPH_TOKEN'
  | 'PATT_TRUSTPILOT_REVIEW'
  | 'PATT_STORE_REVIEW'
  | 'PATT_FACEBOOK_POST'
  | 'PATT_INSTAGRAM_POST'
  | 'PATT_CHRISTMAS_TREE_SHARING'
  | 'PATT_FACEBOOK_X_INSTA_POST';

export interface CampaignTask {
  /** A `CampaignTaskType`, or one that this version doesn't know yet. */
  taskType: string;
  /** "STATUS_CHECK", "STATUS_ACCEPTED", "STATUS_DECLINED"; with any other the task is open. */
  status: string;
  ticketsCount?: number;
  /** New Year only. */
  pointsCount?: number;
  declineReason?: string;
}

/** A task and its proof: a link, or the name under which a screenshot was stored. */
export interface TaskProof {
  taskType: string;
  value: string;
}

export type ChristmasTreeType =
  'PACTT_PINE' | 'PACTT_MANGO' | 'PACTT_PALM' | 'PACTT_MODERN' | 'PACTT_CACTUS' | 'PACTT_INVALID';

export interface ChristmasTree {
  type: ChristmasTreeType;
  /** 1 to 3. */
  level: number;
  /** In drawing order. */
  toys: TreeToy[];
}

/** An ornament, "PACTTT_TOY_1" to "PACTTT_TOY_28". */
export interface Toy {
  type: string;
  /** Tells apart what a customer owns. */
  participantToyID: string | number;
  /** The store's level it came from. */
  level: number;
}

export interface TreeToy extends Toy {
  /** Its centre as a part of the tree's width and height, and when it was hung in milliseconds. */
  coordinates: { x: string; y: string; modifiedTs: string };
}

export interface OwnedToy extends Toy {
  isHanged: boolean;
}

export interface GameInfo {
  isJoined: boolean;
  christmasTree?: {
    type?: ChristmasTreeType;
    level?: { current?: number; lotsToUpgrade?: number; canBeUpgraded?: boolean };
    toys?: TreeToy[];
  };
  myOrnaments?: { levels: { value: number; toys: OwnedToy[] }[] };
}

/** What the store offers on one level of the tree. */
export interface OrnamentStoreLevel {
  toys: { type: string; price: number }[];
  canBeUpgraded?: boolean;
  lotsAmount?: number | string;
}

export interface TopTree extends ChristmasTree {
  name: string;
  country: string;
}
