/*
 * Describes the New Year campaign as one typed object that campaign code such as joinCampaign can
 * work from. Nearly all of it is data; the few functions only pick counts out of the ticket and
 * result records they are handed and keep no state. Its parts refer to one another by key: a tile
 * on the board names an entry of the prizes, and the way of a task names an entry of the task
 * buttons. The store it carries is the one birthStore that the tree game reads as well, so joining
 * here and playing there share one state.
 */
import { birthStore } from './birthStore';
import type { Campaign, Prize } from './campaign';

/**
 * Stands under two keys of the prizes, PAPT_INVALID and PAPT_CHRISTMAS_TREE, so a lookup of either
 * gives this very object with the same title and pictures. An edit here changes both entries, and
 * so would a write at run time, because nothing is copied. To make the two differ, give one of
 * them an object of its own. Only PAPT_CHRISTMAS_TREE has a tile on the board.
 */
const tree: Prize = {
  title: 'Best Christmas tree',
  big: '_p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__b_i_g',
  small: '_p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__s_m_a_l_l',
  ground: 'eucalyptus100',
  isAwarded: true,
};

/** The smaller of two tiles in a row. */
const small = { width: 120, height: 156, isNarrow: true };
/**
 * The other tile of such a row. It has the height of the small one, 156, so that both end on the
 * same line; change the two numbers together. It sets no width and no isNarrow, which leaves the
 * width to whoever draws the row. The pairs alternate: the MacBook row puts the small tile first,
 * the iPhone row puts it second.
 */
const beside = { height: 156 };
/**
 * Spread into the tiles of the golden bar and the 5 USD prize. The const assertion keeps the
 * literal types, so label stays 'white' and doesn't widen to string when it is spread into a tile.
 * It shares no key with the small tile, so the order of those two spreads doesn't matter. A width
 * does depend on order: the 5 USD tile writes its 144 after the spreads and so replaces the 120,
 * while height 156 and isNarrow remain.
 */
const frosty = { backdrop: 'local_birthday_prizes_2_bg', label: 'white' } as const;

/**
 * Titles and messages are partly translation keys and partly English sentences, such as
 * 'birthday_how_it_works_join_title' next to 'Trade lots'. joinCampaign passes its title and
 * message through translate; its message is the one under texts unless the caller hands over
 * another, as the card's own welcomeMessage could be. A new prize needs its entry under prizes
 * before a tile can name it, and a new way of doing a task needs its button under taskButtons. The
 * login task has no way and so names no button. An infinite searchFrom is a bound that no finite
 * number of tickets reaches.
 */
export const newYear: Campaign = {
  store: birthStore,
  tasksScreen: 'BirthTasksScreen',
  termsPath: 'goldenmay-2025-terms',
  ticketIcon: 'birthday_ticket',
  noTicketsPicture: 'empty_tickets',
  linkIcon: 'birthday_link',
  videoIcon: 'birthday_stream_watch',
  labelColor: '#E4EAFF',
  texts: {
    allTickets: 'birth_all_tickets',
    allTasksCompleted: 'birth_all_tasks_completed',
    allTasksDone: 'birth_all_tasks_done',
    byCompletingTasks: 'birthday_by_completing_tasks',
    completed: 'birthday_completed',
    completedTasks: 'birth_completed_tasks',
    congratulations: 'birth_congrats',
    howItWorks: 'new_year_how_it_works',
    noTickets: 'birthday_tickets_numbers_empty_desc',
    oneTicketOneChance: 'birthday_one_to_one',
    over: 'golden_may_contest_is_over',
    prizePool: 'birthday_prize_pool',
    raffle: 'birthday_prize_raffle',
    searchTicket: 'birthday_search_ticket_number',
    seeAllTasks: 'birthday_tasks_see_all',
    superPrize: 'birthday_super_prize',
    tasksAbout: 'birthday_your_tasks_desc',
    tasksCompleted: 'birthday_tasks_completed',
    terms: 'new_year_how_it_works_3',
    thanks: 'birth_thanks',
    ticketNumbers: 'birthday_tickets_numbers_empty_title',
    underReview: 'birth_accepted_status',
    uploadScreenshot: 'birthday_upload_screenshot',
    viewMyTickets: 'birthday_view_my_tickets',
    weWillContactYou: 'birth_contact',
    welcomeMessage: 'birth_welcome_desc',
    welcomeTitle: 'birth_welcome_title_2',
    winners: 'golden_may_winners',
    winnersCount: 'birthday_winners_count',
    winningTickets: 'birth_prize_tickets_subtitle',
    youCanGet: 'birthday_you_can_get',
    yourTasks: 'birthday_your_tasks',
    yourTickets: 'birthday_view_your_tickets',
    youWon: 'birth_you_won',
  },

  chips: {
    STATUS_NEW: ['PACS_NEW', 'gray400', 'gray700'],
    STATUS_ACTIVE: ['ACTIVE', 'azure100', 'azure800'],
    STATUS_ENDED: ['ENDED', 'gray400', 'gray700'],
    STATUS_RESULTS: ['RESULTS', 'eucalyptus100', 'eucalyptus800'],
    joined: ['joined', 'primary100', 'darkM700'],
    raffle: ['birthday_raffle', 'azure100', 'textLinkActive'],
    results: ['RESULTS', 'eucalyptus100', 'eucalyptus800'],
  },
  card: {
    picture: 'new_contest_card',
    dates: 'December 15 – 16 January',
    title: 'New Year 2026',
    description:
      'Celebrate 2026 with $100,000 worth of prizes! Join our festive contest, trade, and earn raffle tickets. Decorate your own Christmas tree and win a special prize from Velmora.',
    datePattern: 'MMMM dd, yyyy',
    welcomeMessage:
      'You have joined the contest. Trade, participate in activities, and win prizes!',
    video: { title: 'birthday_watch_stream', type: 'secondary', states: '' },
  },
  raffle: {
    datePattern: 'MMMM dd, yyyy HH:mm',
    waiting: { title: 'birthday_wait_raffle_title', message: 'birthday_wait_raffle_desc' },
    online: { title: 'birthday_raffle_online_title', message: 'birthday_raffle_online_desc' },
    button: 'birthday_raffle_online_button',
  },
  intro: [
    {
      title: 'Decorate your Christmas tree and win a  prize!',
      message:
        'Collect points for trading and buy decorations for your tree. The winner will get a real Christmas tree from Velmora for 2027.',
    },
    {
      title: 'Trade',
      message:
        'Earn tickets and points for every traded lot. The more tickets you have, the higher your chances to win prizes.',
      value: '1 lot = 1 ticket, 10 points',
    },
    {
      title: 'Complete tasks',
      message:
        'Finish tasks to earn additional raffle tickets and decoration points: leave reviews, copy strategies, buy ZEPH tokens, and more!',
      value: '1 task = up to 2 tickets and 20 points',
    },
  ],
  introBackdrop: 'local_birthday_prizes_bg',
  forPartners: {
    title: 'birthday_for_partners_title',
    lines: [
      'Partners get tickets and points for lots traded by their clients:',
      'Every 10 lots traded by clients = ticket, 10 points',
      'New traders* first lot = 1 ticket, 10 points',
      '*if traded after the contest started',
    ],
  },
  tickets: [
    {
      title: 'birthday_view_for_trading',
      formula: '1 lot = 1 ticket, 10 points',
      // The backend leaves out a count that is 0, so the default turns a missing one back into a
      // number: 7 stays 7, and a record without the field gives 0. The default replaces undefined
      // only, not null. The row for tasks below does the same, so both of these rows have a number
      // even for a customer without tickets.
      count: ({ tradingTicketsCount = 0 }) => tradingTicketsCount,
    },
    {
      title: 'birth_clients_first_1',
      formula: '0.05 lot = 1 ticket, 50 coins',
      // Unlike the trading row, this one may give undefined, and callers must be ready for it.
      // Without asPartner the customer is no partner and the optional chain ends in undefined;
      // with { clientsFirstTicketsCount: 3 } the result is 3. A partner whose count was left out
      // as 0 gives undefined too, so this result alone can't tell a partner without such tickets
      // from a customer who is none.
      count: ({ asPartner }) => asPartner?.clientsFirstTicketsCount,
    },
    {
      title: 'birth_partner_overall',
      formula: '1 lot = 1 ticket, 10 points',
      // Undefined under the same conditions as the row before, but read from a field of its own,
      // so one of the two rows can have a number while the other has none. The partner lines of
      // the results name the same two fields as strings; whoever renames a field of PartnerTickets
      // has to change both places.
      count: ({ asPartner }) => asPartner?.clientsOverallTicketsCount,
    },
    { title: 'birthday_for_tasks', count: ({ tasksTicketsCount = 0 }) => tasksTicketsCount },
  ],
  explainsToParticipants: true,
  steps: [
    {
      picture: 'birthday_join_contest',
      title: 'birthday_how_it_works_join_title',
      message: 'birthday_how_it_works_join_message',
    },
    {
      picture: 'join_contest_tree',
      title: 'Decorate your tree',
      message: 'Earn points and buy decorations for your tree in our mini-game',
    },
    {
      picture: 'birthday_trade_lots',
      title: 'Trade lots',
      message: 'The more you trade, the more tickets and coins you get',
    },
    {
      picture: 'birthday_complete',
      title: 'birthday_how_it_works_complete_tasks_title',
      message: 'birthday_how_it_works_complete_tasks_message',
    },
    {
      picture: 'birthday_win',
      title: 'birthday_how_it_works_win_title',
      message: 'new_year_how_it_works_2',
    },
  ],

  hasCoins: true,
  tasks: {
    PATT_VL_MOB_LOGIN: {
      icon: 'birth_task_1',
      title: 'birth_task_PATT_VL_MOB_LOGIN_title',
      description: 'birth_task_PATT_VL_MOB_LOGIN_description',
    },
    PATT_CT_COPY: {
      icon: 'birthday_task_11',
      title: 'birth_task_PATT_CT_COPY_title',
      description: 'birth_task_PATT_CT_COPY_description',
      way: 'copying',
    },
    PATT_ZEPH_TOKEN: {
      icon: 'birthday_task_12',
      title: 'birth_task_PATT_ZEPH_TOKEN_title',
      description: 'birth_task_PATT_ZEPH_TOKEN_description',
      way: 'tokens',
    },
    PATT_TRUSTPILOT_REVIEW: {
      icon: 'birthday_task_13',
      title: 'birth_task_PATT_TRUSTPILOT_REVIEW_title',
      description: 'birth_task_PATT_TRUSTPILOT_REVIEW_description',
      way: 'link',
    },
    PATT_STORE_REVIEW: {
      icon: 'birthday_task_14',
      title: 'birth_task_PATT_STORE_REVIEW_title',
      description: 'birth_task_PATT_STORE_REVIEW_description',
      way: 'screenshot',
    },
    PATT_FACEBOOK_POST: {
      icon: 'birthday_task_15',
      title: 'birth_task_PATT_FACEBOOK_POST_title',
      description: 'birth_task_PATT_FACEBOOK_POST_description',
      way: 'link',
    },
    PATT_INSTAGRAM_POST: {
      icon: 'post_instagram',
      title: 'Post on your Instagram',
      description:
        'Make a post on your public Instagram account mentioning Velmora or linking our website. Attach the link to your post and receive a reward.',
      way: 'link',
    },
    PATT_CHRISTMAS_TREE_SHARING: {
      icon: 'new_year_task_fb_share_tree',
      title: 'Share your Christmas tree on Facebook',
      description:
        'Share your tree on your public Facebook profile and send us the link to the post.',
      way: 'link',
    },
  },
  unknownTask: {
    icon: 'birthday_task_11',
    title: 'birth_task_PATT_CT_COPY_button',
    description: 'birth_task_PATT_CT_COPY_button',
  },
  taskButtons: {
    copying: 'birth_task_PATT_CT_COPY_button',
    tokens: 'birth_task_PATT_ZEPH_TOKEN_button',
    link: 'birth_task_PATT_STORE_REVIEW_button',
    screenshot: 'birth_task_PATT_STORE_REVIEW_button',
  },
  taskIcons: [
    ['PATT_VL_MOB_LOGIN', 'birthday_task_1'],
    ['PATT_STORE_REVIEW', 'birthday_task_2'],
    ['PATT_FACEBOOK_POST', 'birthday_task_3'],
    ['PATT_TRUSTPILOT_REVIEW', 'birthday_task_4'],
    ['PATT_CT_COPY', 'birthday_task_5'],
    ['PATT_ZEPH_TOKEN', 'birthday_task_6'],
  ],

  prizes: {
    PAPT_INVALID: tree,
    PAPT_CHRISTMAS_TREE: tree,
    PAPT_USD_10000: {
      title: '$10,000 UDS',
      big: '_p_a_p_t__u_s_d_10000__b_i_g',
      small: '_p_a_p_t__u_s_d_10000__s_m_a_l_l',
      ground: 'primary100',
      isSingle: true,
    },
    PAPT_IMAC_PRO: {
      title: 'iMac Pro',
      big: '_p_a_p_t__i_m_a_c__p_r_o__b_i_g',
      small: '_p_a_p_t__i_m_a_c__p_r_o__s_m_a_l_l',
      ground: 'primary100',
      isSingle: true,
    },
    PAPT_MACBOOK_PRO: {
      title: 'MacBook Pro',
      big: '_p_a_p_t__m_a_c_b_o_o_k__p_r_o__b_i_g',
      small: '_p_a_p_t__m_a_c_b_o_o_k__p_r_o__s_m_a_l_l',
    },
    PAPT_SAMSUNG_GALAXY_BOOK2_PRO: {
      title: 'Samsung Galaxy Book2 Pro',
      big: '_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__b_i_g',
      small: '_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__s_m_a_l_l',
    },
    PAPT_IPHONE_17: {
      title: 'iPhone 17',
      big: '_p_a_p_t__i_p_h_o_n_e_17__b_i_g',
      small: '_p_a_p_t__i_p_h_o_n_e_17__s_m_a_l_l',
    },
    PAPT_SAMSUNG_S25_ULTRA: {
      title: 'Samsung S25 Ultra',
      big: '_p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__b_i_g',
      small: '_p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__s_m_a_l_l',
    },
    PAPT_SAMSUNG_GALAXY_WATCH: {
      title: 'Samsung Galaxy Watch',
      big: '_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__b_i_g',
      small: '_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__s_m_a_l_l',
    },
    PAPT_APPLE_WATCH: {
      title: 'Apple Watch',
      big: '_p_a_p_t__a_p_p_l_e__w_a_t_c_h__b_i_g',
      small: '_p_a_p_t__a_p_p_l_e__w_a_t_c_h__s_m_a_l_l',
    },
    PAPT_GOLDEN_BAR_1G: {
      title: 'Golden Bar 1g',
      big: '_p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__b_i_g',
      small: '_p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__s_m_a_l_l',
    },
    PAPT_AIR_PODS: {
      title: 'AirPods',
      big: '_p_a_p_t__a_i_r__p_o_d_s__b_i_g',
      small: '_p_a_p_t__a_i_r__p_o_d_s__s_m_a_l_l',
    },
    PAPT_SMARTPHONE: {
      title: 'Smartphone',
      big: '_p_a_p_t__s_m_a_r_t_p_h_o_n_e__b_i_g',
      small: '_p_a_p_t__s_m_a_r_t_p_h_o_n_e__s_m_a_l_l',
    },
    PAPT_USD_5: {
      title: '5 USD',
      big: '_p_a_p_t__u_s_d_5__b_i_g',
      small: '_p_a_p_t__u_s_d_5__s_m_a_l_l',
      isMinor: true,
    },
  },
  superPrize: { backdrop: 'local_birthday_super_prize_bg' },
  board: [
    [{ prize: 'PAPT_CHRISTMAS_TREE', look: 'tree' }],
    [{ prize: 'PAPT_USD_10000', look: 'super' }],
    [{ prize: 'PAPT_IMAC_PRO', look: 'super' }],
    [
      { prize: 'PAPT_MACBOOK_PRO', ...small },
      { prize: 'PAPT_SAMSUNG_GALAXY_BOOK2_PRO', ...beside },
    ],
    [
      { prize: 'PAPT_IPHONE_17', ...beside },
      { prize: 'PAPT_SAMSUNG_S25_ULTRA', ...small },
    ],
    [{ prize: 'PAPT_SAMSUNG_GALAXY_WATCH', height: 90 }],
    [{ prize: 'PAPT_APPLE_WATCH', height: 90 }],
    [
      { prize: 'PAPT_GOLDEN_BAR_1G', ...small, ...frosty },
      { prize: 'PAPT_AIR_PODS', ...beside },
    ],
    [
      { prize: 'PAPT_SMARTPHONE', ...beside },
      // Room for thousands of winners in every language.
      { prize: 'PAPT_USD_5', ...small, ...frosty, width: 144 },
    ],
  ],

  results: {
    lines: [
      ['birth_all_tickets', ({ allTicketsCount }) => allTicketsCount],
      ['birth_completed_tasks', ({ completedTasksCount }) => completedTasksCount],
    ],
    partnerLines: [
      ['birth_partner_first', 'clientsFirstTicketsCount'],
      ['birth_partner_overall', 'clientsOverallTicketsCount'],
    ],
    countFrom: 2,
    ticketsButton: 'secondary',
    ownTickets: { title: 'birth_view_my_tickets' },
    searchFrom: Number.POSITIVE_INFINITY,
  },
};
