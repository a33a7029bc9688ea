import type { Campaign, Prize } from './campaign';
import { goldenMayStore } from './goldenMayStore';

const car: Prize = {
  title: 'golden_may_prize_PAPT_TOYOTA',
  big: 'local_golden_may_toyota_big',
  small: 'local_golden_may_toyota_small',
  ground: 'primary100',
  isSingle: true,
};

const pale = '#FFF6D6';
const peach = { ground: '#FCE3D0', label: 'white' };
/** Two tiles of one width share a row. */
const half = { height: 172, isNarrow: true };

/** Zoroda Zov, the broker's birthday. */
export const goldenMay: Campaign = {
  store: goldenMayStore,
  tasksScreen: 'GoldenMayTasksScreen',
  termsPath: 'goldenmay-2026-terms',
  ticketIcon: 'golden_may_ticket',
  noTicketsPicture: 'local_golden_empty_ticket',
  linkIcon: 'golden_may_link',
  videoIcon: 'golden_may_stream_watch',
  labelColor: '#FCE57F',
  texts: {
    allTickets: 'golden_may_all_tickets',
    allTasksCompleted: 'golden_may_all_tasks_completed',
    allTasksDone: 'golden_may_all_tasks_done',
    byCompletingTasks: 'golden_may_by_completing_tasks',
    completed: 'golden_may_completed',
    completedTasks: 'golden_may_completed_tasks',
    congratulations: 'golden_may_congrats',
    howItWorks: 'golden_may_how_it_works',
    noTickets: 'golden_may_tickets_numbers_empty_desc',
    oneTicketOneChance: 'golden_may_one_to_one',
    over: 'golden_may_contest_is_over',
    prizePool: 'golden_may_prize_pool',
    raffle: 'golden_may_prize_raffle',
    searchTicket: 'golden_may_search_ticket_number',
    seeAllTasks: 'golden_may_tasks_see_all',
    superPrize: 'golden_may_super_prize',
    tasksAbout: 'golden_may_your_tasks_desc',
    tasksCompleted: 'golden_may_tasks_completed',
    terms: 'golden_terms',
    thanks: 'golden_may_thanks',
    ticketNumbers: 'golden_may_tickets_numbers_empty_title',
    underReview: 'golden_may_accepted_status',
    uploadScreenshot: 'golden_may_upload_screenshot',
    viewMyTickets: 'golden_may_view_my_tickets',
    weWillContactYou: 'golden_may_contact',
    welcomeMessage: 'golden_may_welcome_desc',
    welcomeTitle: 'golden_may_welcome_title_2',
    winners: 'golden_may_winners',
    winnersCount: 'golden_may_winners_count',
    winningTickets: 'golden_may_prize_tickets_subtitle',
    youCanGet: 'golden_may_you_can_get',
    yourTasks: 'golden_may_your_tasks',
    yourTickets: 'golden_may_view_your_tickets',
    youWon: 'golden_may_you_won',
  },

  chips: {
    STATUS_NEW: ['PACS_NEW', 'gray400', 'gray700'],
    STATUS_ACTIVE: ['ACTIVE', 'eucalyptus100', 'eucalyptus800'],
    STATUS_ENDED: ['ENDED', 'gray400', 'gray700'],
    STATUS_RESULTS: ['RESULTS', 'gray400', 'gray700'],
    joined: ['joined', 'primary100', 'darkM700'],
    raffle: ['golden_may_raffle_badge', 'azure100', 'textLinkActive'],
    results: ['golden_may_ended_badge', 'gray400', 'gray700'],
    disqualified: ['golden_may_disqualified_badge', 'fireOpal100', 'fireOpal600'],
  },
  card: {
    picture: 'local_golden_may_contest_card',
    dates: 'golden_may_contest_dates',
    title: 'golden_may_contest_item_title',
    description: 'golden_may_contest_description',
    datePattern: 'MMMM dd',
    video: { title: 'golden_may_stream_recording_button', type: 'white', states: 'ENDED' },
  },
  raffle: {
    isForAll: true,
    picture: 'local_golden_may_waiting',
    datePattern: 'MMMM dd, HH:mm',
    hasDateLine: true,
    waiting: {
      title: 'golden_may_wait_raffle_title',
      message: 'golden_may_wait_raffle_desc',
      note: 'golden_may_wait_raffle_push_desc',
    },
    online: { title: 'golden_may_raffle_online_title', message: 'golden_may_raffle_online_desc' },
    button: 'golden_may_raffle_online_button',
  },
  intro: [
    {
      title: 'golden_may_trade_and_get_tickets_title',
      message: 'golden_may_trade_and_get_tickets_description',
      value: 'golden_may_trade_and_get_tickets_value',
      picture: 'local_golden_may_trade',
    },
    {
      title: 'golden_may_complete_tasks_title',
      message: 'golden_may_complete_tasks_description',
      value: 'golden_may_complete_tasks_value',
      picture: 'local_golden_may_complete',
    },
  ],
  introBackdrop: 'local_golden_may_prizes_bg',
  forPartners: {
    title: 'golden_may_for_partners_title',
    lines: [
      'golden_may_for_partners_desc_1',
      'golden_may_for_partners_desc_2',
      'golden_may_for_partners_desc_3',
      'golden_may_for_partners_desc_4',
    ],
  },
  tickets: [
    {
      title: 'golden_may_view_for_trading',
      formula: 'golden_may_trading_tickets_formula',
      count: ({ tradingTicketsCount = 0 }) => tradingTicketsCount,
    },
    {
      title: 'golden_may_clients_first_1',
      formula: 'golden_may_clients_first_tickets_formula',
      count: ({ asPartner }) => asPartner?.clientsFirstTicketsCount,
    },
    {
      title: 'golden_may_partner_overall',
      formula: 'golden_may_clients_overall_tickets_formula',
      count: ({ asPartner }) => asPartner?.clientsOverallTicketsCount,
    },
    { title: 'golden_may_for_tasks', count: ({ tasksTicketsCount = 0 }) => tasksTicketsCount },
  ],
  steps: [
    {
      picture: 'local_golden_how_it_1',
      title: 'golden_may_how_it_works_join_title',
      message: 'golden_may_how_it_works_join_message',
    },
    {
      picture: 'local_golden_how_it_2',
      title: 'golden_may_how_it_works_trade_title',
      message: 'golden_may_how_it_works_trade_message',
    },
    {
      picture: 'local_golden_how_it_3',
      title: 'golden_may_how_it_works_complete_tasks_title',
      message: 'golden_may_how_it_works_complete_tasks_message',
    },
    {
      picture: 'local_golden_how_it_4',
      title: 'golden_may_how_it_works_win_title',
      message: 'golden_may_how_it_works_win_message',
    },
  ],

  tasks: {
    PATT_VL_MOB_LOGIN: {
      icon: 'golden_may_task_1',
      title: 'golden_may_task_PATT_VL_MOB_LOGIN_title',
      description: 'golden_may_task_PATT_VL_MOB_LOGIN_description',
    },
    PATT_CT_COPY: {
      icon: 'golden_may_task_11',
      title: 'golden_may_task_PATT_CT_COPY_title',
      description: 'golden_may_task_PATT_CT_COPY_description',
      way: 'copying',
    },
    PATT_ZEPH_TOKEN: {
      icon: 'golden_may_task_12',
      title: 'golden_may_task_PATT_ZEPH_TOKEN_title',
      description: 'golden_may_task_PATT_ZEPH_TOKEN_description',
      way: 'tokens',
    },
    PATT_TRUSTPILOT_REVIEW: {
      icon: 'golden_may_task_13',
      title: 'golden_may_task_PATT_TRUSTPILOT_REVIEW_title',
      description: 'golden_may_task_PATT_TRUSTPILOT_REVIEW_description',
      way: 'link',
    },
    PATT_STORE_REVIEW: {
      icon: 'golden_may_task_14',
      title: 'golden_may_task_PATT_STORE_REVIEW_title',
      description: 'golden_may_task_PATT_STORE_REVIEW_description',
      way: 'screenshot',
    },
    PATT_FACEBOOK_X_INSTA_POST: {
      icon: 'golden_may_task_15',
      title: 'golden_may_task_PATT_FACEBOOK_X_INSTA_POST_title',
      description: 'golden_may_task_PATT_FACEBOOK_X_INSTA_POST_description',
      way: 'link',
    },
  },
  unknownTask: {
    icon: 'golden_may_task_11',
    title: 'golden_may_task_PATT_CT_COPY_button',
    description: 'golden_may_task_PATT_CT_COPY_button',
  },
  taskButtons: {
    copying: 'golden_may_task_PATT_CT_COPY_button',
    tokens: 'golden_may_task_PATT_ZEPH_TOKEN_button',
    link: 'golden_may_task_PATT_STORE_REVIEW_button',
    screenshot: 'golden_may_task_PATT_STORE_REVIEW_button',
  },
  firstTask: 'PATT_FACEBOOK_X_INSTA_POST',
  taskIcons: [
    ['PATT_FACEBOOK_X_INSTA_POST', 'golden_may_task_3'],
    ['PATT_ZEPH_TOKEN', 'golden_may_task_6'],
    ['PATT_CT_COPY', 'golden_may_task_5'],
    ['PATT_TRUSTPILOT_REVIEW', 'golden_may_task_4'],
    ['PATT_STORE_REVIEW', 'golden_may_task_2'],
    ['PATT_VL_MOB_LOGIN', 'golden_may_task_1'],
  ],

  prizes: {
    PAPT_INVALID: { ...car, title: 'golden_may_prize_PAPT_INVALID' },
    PAPT_TOYOTA: car,
    PAPT_YAMAHA: {
      title: 'golden_may_prize_PAPT_YAMAHA',
      big: 'local_golden_may_yamaha_big',
      small: 'local_golden_may_yamaha_small',
      ground: 'eucalyptus100',
    },
    PAPT_GOLD_100: {
      title: 'golden_may_prize_PAPT_GOLD_100',
      big: 'local_golden_may_gold_100',
      small: 'local_golden_may_gold_100_small',
    },
    PAPT_IPHONE_17: {
      title: 'golden_may_prize_PAPT_IPHONE_17',
      big: 'local_golden_may_iphone_17',
      small: 'local_golden_may_iphone_17_small',
    },
    PAPT_SAMSUNG_S26: {
      title: 'golden_may_prize_PAPT_SAMSUNG_S26',
      big: 'local_golden_may_s26',
      small: 'local_golden_may_s26_small',
    },
    PAPT_APPLE_WATCH: {
      title: 'golden_may_prize_PAPT_APPLE_WATCH',
      big: 'local_golden_apple_watch',
      small: 'local_golden_apple_watch_small',
    },
    PAPT_SAMSUNG_GALAXY_WATCH: {
      title: 'golden_may_prize_PAPT_SAMSUNG_GALAXY_WATCH',
      big: 'local_golden_samsung_watch',
      small: 'local_golden_may_galaxy_watch_small',
    },
    PAPT_SAMSUNG_GALAXY_A55: {
      title: 'golden_may_prize_PAPT_SAMSUNG_GALAXY_A55',
      big: 'local_golden_samsung_a55',
      small: 'local_golden_samsung_a55_small',
    },
    PAPT_USD_333: {
      title: 'golden_may_prize_PAPT_USD_333',
      big: 'local_golden_usd_333',
      small: 'local_golden_usd_333_small',
    },
    PAPT_USD_33: {
      title: 'golden_may_prize_PAPT_USD_33',
      big: 'local_golden_usd_33',
      small: 'local_golden_usd_33_small',
    },
    PAPT_ZUZIZIRO_CROWNS_5: {
      title: 'golden_may_prize_PAPT_ZUZIZIRO_CROWNS_5',
      big: 'local_golden_crowns_5',
      small: 'local_golden_crowns_5_small',
    },
    PAPT_USD_5: {
      title: 'golden_may_prize_PAPT_USD_5',
      big: 'local_golden_usd_5',
      small: 'local_golden_usd_5_small',
    },
  },
  superPrize: { backdrop: 'local_golden_may_prizes_2_bg', isCentred: true },
  board: [
    [{ prize: 'PAPT_TOYOTA', look: 'super' }],
    [{ prize: 'PAPT_YAMAHA', height: 136, ground: pale }],
    [{ prize: 'PAPT_GOLD_100', height: 136, ground: pale }],
    [
      { prize: 'PAPT_IPHONE_17', ...half },
      { prize: 'PAPT_SAMSUNG_S26', ...half },
    ],
    [{ prize: 'PAPT_APPLE_WATCH', height: 104 }],
    [
      { prize: 'PAPT_SAMSUNG_GALAXY_WATCH', ...half },
      { prize: 'PAPT_SAMSUNG_GALAXY_A55', ...half },
    ],
    [{ prize: 'PAPT_USD_333', ...peach }],
    [{ prize: 'PAPT_USD_33', ...peach }],
    [
      { prize: 'PAPT_ZUZIZIRO_CROWNS_5', ...half },
      { prize: 'PAPT_USD_5', ...half },
    ],
  ],

  results: {
    lines: [
      ['golden_may_view_for_trading', ({ tradingTicketsCount }) => tradingTicketsCount],
      ['golden_may_for_tasks', ({ tasksTicketsCount }) => tasksTicketsCount],
    ],
    partnerLines: [
      ['golden_may_partner_first', 'clientsFirstTicketsCount'],
      ['golden_may_partner_overall', 'clientsOverallTicketsCount'],
    ],
    countFrom: 1,
    ticketsButton: 'text',
    ownTickets: { title: 'golden_may_view_all_ticket_numbers', isForWinners: true },
    searchFrom: 12,
  },
};
