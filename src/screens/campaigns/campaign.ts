import type { IconName } from '@/icons/IconView';
import type { TranslationKey } from '@/localization/i18n';
import type { ColorName } from '@/theme';
import type { CampaignStore } from './CampaignStore';
import type {
  CampaignResults,
  CampaignTaskType,
  CampaignTickets,
  PartnerTickets,
  PromoStatus,
} from './records';

export type ChipLook = [text: TranslationKey, ground: ColorName, color: ColorName];

export interface Prize {
  /** A translation key, or a name that is the same in every language. */
  title: string;
  big: IconName;
  small: IconName;
  /** Of its card among the winners. */
  ground?: ColorName;
  /** There is one, and its winner's ticket stands for the number of prizes won. */
  isSingle?: boolean;
  /** For the best tree: no ticket wins it. */
  isAwarded?: boolean;
  /** Won by so many that a winner isn't sent through the list of their tickets. */
  isMinor?: boolean;
}

export interface PrizePlace {
  prize: string;
  /** Without one it is a tile that shares its row. */
  look?: 'tree' | 'super';
  /** A tile without a width takes what its row leaves. */
  width?: number;
  height?: number;
  /** Its picture stands above the number of winners, not beside it. */
  isNarrow?: boolean;
  backdrop?: IconName;
  ground?: string;
  /** Ground of the label that counts winners, where the campaign's own would be lost. */
  label?: string;
}

/** What a customer does for a task, or how it is proved. */
export type TaskWay = 'copying' | 'tokens' | 'link' | 'screenshot';

export interface TaskRule {
  icon: IconName;
  title: TranslationKey;
  description: TranslationKey;
  way?: TaskWay;
}

export interface IntroCard {
  title: TranslationKey;
  message: TranslationKey;
  value?: TranslationKey;
  picture?: IconName;
}

interface Step {
  picture: IconName;
  title: TranslationKey;
  message: TranslationKey;
}

type Line = [title: TranslationKey, value: (results: CampaignResults) => number | undefined];

interface RaffleNews {
  title: TranslationKey;
  /** May hold the date. */
  message: TranslationKey;
  note?: TranslationKey;
}

/** Texts that each campaign has in words of its own. */
type CampaignText =
  | 'allTickets'
  | 'allTasksCompleted'
  | 'allTasksDone'
  | 'byCompletingTasks'
  | 'completed'
  | 'completedTasks'
  | 'congratulations'
  | 'howItWorks'
  | 'noTickets'
  | 'oneTicketOneChance'
  | 'over'
  | 'prizePool'
  | 'raffle'
  | 'searchTicket'
  | 'seeAllTasks'
  | 'superPrize'
  | 'tasksAbout'
  | 'tasksCompleted'
  | 'terms'
  | 'thanks'
  | 'ticketNumbers'
  | 'underReview'
  | 'uploadScreenshot'
  | 'viewMyTickets'
  | 'weWillContactYou'
  | 'welcomeMessage'
  | 'welcomeTitle'
  | 'winners'
  | 'winnersCount'
  | 'winningTickets'
  | 'youCanGet'
  | 'yourTasks'
  | 'yourTickets'
  | 'youWon';

/** All that tells one raffle campaign from another. Its views are the same. */
export interface Campaign {
  store: CampaignStore;
  tasksScreen: 'BirthTasksScreen' | 'GoldenMayTasksScreen';
  /** On the broker's site. */
  termsPath: string;
  texts: Record<CampaignText, TranslationKey>;
  ticketIcon: IconName;
  noTicketsPicture: IconName;
  linkIcon: IconName;
  videoIcon: IconName;
  /** Ground of the labels that count winners. */
  labelColor: string;

  chips: Record<PromoStatus | 'joined' | 'raffle' | 'results', ChipLook> & {
    disqualified?: ChipLook;
  };
  card: {
    picture: IconName;
    /** A translation key or a finished text. */
    dates: string;
    title: TranslationKey;
    description: TranslationKey;
    /** Of the raffle's day. */
    datePattern: string;
    /** Greets whoever joined from the card; without one only the bar invites. */
    welcomeMessage?: TranslationKey;
    /** The button to the raffle's video, and in which states the card has it. */
    video: { title: TranslationKey; type: 'secondary' | 'white'; states: string };
  };
  raffle: {
    /** Customers who have no part in it see it, too. */
    isForAll?: boolean;
    picture?: IconName;
    datePattern: string;
    /** Gives the date a line of its own. */
    hasDateLine?: boolean;
    waiting: RaffleNews;
    online: RaffleNews;
    button: TranslationKey;
  };
  intro: IntroCard[];
  introBackdrop: IconName;
  /** The last line is a footnote. */
  forPartners: { title: TranslationKey; lines: TranslationKey[] };
  tickets: {
    title: TranslationKey;
    formula?: TranslationKey;
    count: (tickets: CampaignTickets) => number | undefined;
  }[];
  steps: Step[];
  /** Customers who have joined may read on how it works. */
  explainsToParticipants?: boolean;

  tasks: Partial<Record<CampaignTaskType, TaskRule>>;
  /** For a task that this version doesn't know. */
  unknownTask: TaskRule;
  taskButtons: Record<TaskWay, TranslationKey>;
  /** Stands before all others, once. */
  firstTask?: CampaignTaskType;
  taskIcons: [task: CampaignTaskType, icon: IconName][];
  /** Tasks bring coins besides tickets. */
  hasCoins?: boolean;

  prizes: Partial<Record<string, Prize>>;
  /** The prize board, row by row. */
  board: PrizePlace[][];
  superPrize: { backdrop: IconName; isCentred?: boolean };

  results: {
    lines: Line[];
    partnerLines: [title: TranslationKey, value: keyof PartnerTickets][];
    /** A number of prizes from which on it is told. */
    countFrom: number;
    ticketsButton: 'secondary' | 'text';
    /** Winners may look up all their tickets, too. */
    ownTickets: { title: TranslationKey; isForWinners?: boolean };
    /** From so many winning tickets on they can be searched. */
    searchFrom: number;
  };
}

export interface CampaignProps {
  campaign: Campaign;
}
