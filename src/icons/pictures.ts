// Written by `npm run icons`.

import type { ImageSourcePropType } from 'react-native';

// A picture is looked up when it is first drawn.
const pictures: Record<string, () => number> = {
  // The keys are the names that AppIcon asks for. Pictures from all folders share this one list,
  // so a file name has to be unique across folders. The path must be written out in each call,
  // because the bundler finds the files by reading it; a path put together from the name at run
  // time would not be packed. Entries are sorted by character, which has no bearing on the lookup.
  _b_g__prizes: () => require('./birthday/_b_g__prizes.webp'),
  // In this group single letters are parted by one underscore and words by two. The lookup is
  // exact, so a caller has to write the name in just this form.
  _p_a_p_t__a_i_r__p_o_d_s__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__a_i_r__p_o_d_s__b_i_g.webp'),
  // The small variant lies in prizes_big as well. The ending of the name tells the two apart, not
  // the folder.
  _p_a_p_t__a_i_r__p_o_d_s__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__a_i_r__p_o_d_s__s_m_a_l_l.webp'),
  _p_a_p_t__a_p_p_l_e__w_a_t_c_h__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__a_p_p_l_e__w_a_t_c_h__b_i_g.webp'),
  _p_a_p_t__a_p_p_l_e__w_a_t_c_h__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__a_p_p_l_e__w_a_t_c_h__s_m_a_l_l.webp'),
  _p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__b_i_g.webp'),
  _p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__s_m_a_l_l.webp'),
  // The digit stands by itself here, between two underscores.
  _p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__b_i_g.webp'),
  _p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__s_m_a_l_l.webp'),
  _p_a_p_t__i_m_a_c__p_r_o__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__i_m_a_c__p_r_o__b_i_g.webp'),
  _p_a_p_t__i_m_a_c__p_r_o__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__i_m_a_c__p_r_o__s_m_a_l_l.webp'),
  // A number of several digits stays in one piece, unlike a word.
  _p_a_p_t__i_p_h_o_n_e_17__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__i_p_h_o_n_e_17__b_i_g.webp'),
  _p_a_p_t__i_p_h_o_n_e_17__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__i_p_h_o_n_e_17__s_m_a_l_l.webp'),
  _p_a_p_t__m_a_c_b_o_o_k__p_r_o__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__m_a_c_b_o_o_k__p_r_o__b_i_g.webp'),
  _p_a_p_t__m_a_c_b_o_o_k__p_r_o__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__m_a_c_b_o_o_k__p_r_o__s_m_a_l_l.webp'),
  // Here the digit follows its letter without an underscore, so the form of a name cannot be
  // worked out from the words alone.
  _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__b_i_g.webp'),
  _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__s_m_a_l_l.webp'),
  _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__b_i_g.webp'),
  _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__s_m_a_l_l.webp'),
  _p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__b_i_g.webp'),
  _p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__s_m_a_l_l.webp'),
  _p_a_p_t__s_m_a_r_t_p_h_o_n_e__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_m_a_r_t_p_h_o_n_e__b_i_g.webp'),
  _p_a_p_t__s_m_a_r_t_p_h_o_n_e__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__s_m_a_r_t_p_h_o_n_e__s_m_a_l_l.webp'),
  // Stands before the entry for 5 because the names are compared as text, and '1' comes before
  // '5'.
  _p_a_p_t__u_s_d_10000__b_i_g: () =>
    require('./new_year/prizes_big/_p_a_p_t__u_s_d_10000__b_i_g.webp'),
  _p_a_p_t__u_s_d_10000__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__u_s_d_10000__s_m_a_l_l.webp'),
  _p_a_p_t__u_s_d_5__b_i_g: () => require('./new_year/prizes_big/_p_a_p_t__u_s_d_5__b_i_g.webp'),
  _p_a_p_t__u_s_d_5__s_m_a_l_l: () =>
    require('./new_year/prizes_big/_p_a_p_t__u_s_d_5__s_m_a_l_l.webp'),
  // The first of the cards has no number, and the others run from 2 to 11. A name built with the
  // ending _1 finds nothing.
  _prizes__cards: () => require('./birthday/_prizes__cards.webp'),
  // 10 and 11 come before 2 in text order. Code that shows the cards in sequence has to count for
  // itself and not go by this list.
  _prizes__cards_10: () => require('./birthday/_prizes__cards_10.webp'),
  _prizes__cards_11: () => require('./birthday/_prizes__cards_11.webp'),
  _prizes__cards_2: () => require('./birthday/_prizes__cards_2.webp'),
  _prizes__cards_3: () => require('./birthday/_prizes__cards_3.webp'),
  _prizes__cards_4: () => require('./birthday/_prizes__cards_4.webp'),
  _prizes__cards_5: () => require('./birthday/_prizes__cards_5.webp'),
  _prizes__cards_6: () => require('./birthday/_prizes__cards_6.webp'),
  _prizes__cards_7: () => require('./birthday/_prizes__cards_7.webp'),
  _prizes__cards_8: () => require('./birthday/_prizes__cards_8.webp'),
  _prizes__cards_9: () => require('./birthday/_prizes__cards_9.webp'),
  // Each name that starts with birthday_ has a twin that starts with golden_may_, so the prefix
  // can be exchanged. This does not hold for the background and the cards of the birthday folder,
  // whose names at the top of the list are formed differently.
  birthday_5_usd: () => require('./birthday/birthday_5_usd.webp'),
  birthday_complete: () => require('./birthday/birthday_complete.webp'),
  birthday_complete_tasks: () => require('./birthday/birthday_complete_tasks.webp'),
  birthday_content: () => require('./birthday/birthday_content.webp'),
  birthday_crown: () => require('./birthday/birthday_crown.webp'),
  birthday_galaxy_book: () => require('./birthday/birthday_galaxy_book.webp'),
  birthday_gift_box: () => require('./birthday/birthday_gift_box.webp'),
  birthday_golder_10g: () => require('./birthday/birthday_golder_10g.webp'),
  birthday_join_contest: () => require('./birthday/birthday_join_contest.webp'),
  birthday_link: () => require('./birthday/birthday_link.webp'),
  birthday_mac_book: () => require('./birthday/birthday_mac_book.webp'),
  birthday_phone: () => require('./birthday/birthday_phone.webp'),
  birthday_pods: () => require('./birthday/birthday_pods.webp'),
  birthday_s25: () => require('./birthday/birthday_s25.webp'),
  birthday_super_price: () => require('./birthday/birthday_super_price.webp'),
  // The numbers are 1 to 6 and 11 to 15. A task from 7 to 10 has no picture here and would leave
  // its box empty.
  birthday_task_1: () => require('./birthday/birthday_task_1.webp'),
  birthday_task_11: () => require('./birthday/birthday_task_11.webp'),
  birthday_task_12: () => require('./birthday/birthday_task_12.webp'),
  birthday_task_13: () => require('./birthday/birthday_task_13.webp'),
  birthday_task_14: () => require('./birthday/birthday_task_14.webp'),
  birthday_task_15: () => require('./birthday/birthday_task_15.webp'),
  birthday_task_2: () => require('./birthday/birthday_task_2.webp'),
  birthday_task_3: () => require('./birthday/birthday_task_3.webp'),
  birthday_task_4: () => require('./birthday/birthday_task_4.webp'),
  birthday_task_5: () => require('./birthday/birthday_task_5.webp'),
  birthday_task_6: () => require('./birthday/birthday_task_6.webp'),
  birthday_trade_and_get_tickets: () => require('./birthday/birthday_trade_and_get_tickets.webp'),
  birthday_trade_lots: () => require('./birthday/birthday_trade_lots.webp'),
  birthday_watch: () => require('./birthday/birthday_watch.webp'),
  birthday_watch_2: () => require('./birthday/birthday_watch_2.webp'),
  birthday_win: () => require('./birthday/birthday_win.webp'),
  // The folder is not part of the name. A file that moves to another folder needs a new path here,
  // while its callers stay as they are.
  checked_mark: () => require('./all/checked_mark.webp'),
  // This and the _regular one are separate entries. Neither stands in for the other when a name is
  // not found.
  contest_over: () => require('./all/contest_over.webp'),
  contest_over_regular: () => require('./all/contest_over_regular.webp'),
  currency: () => require('./all/currency.webp'),
  deposit_fail: () => require('./all/deposit_fail.webp'),
  // Spelled with an e that deposit_fail does not have, so the two share no common prefix up to the
  // underscore.
  deposite_pending: () => require('./all/deposite_pending.webp'),
  // 1029 pixels square. At scale 3 that makes 343 before the fit to the screen.
  email: () => require('./all/email.webp'),
  empty_search: () => require('./all/empty_search.webp'),
  empty_strategies: () => require('./all/empty_strategies.webp'),
  // Lies in the birthday folder, while the other pictures whose names start with empty_ come from
  // the folder all.
  empty_tickets: () => require('./birthday/empty_tickets.webp'),
  enable_notification: () => require('./all/enable_notification.webp'),
  // Also from the birthday folder, as is the results picture further down, although the names do
  // not say so.
  ended: () => require('./birthday/ended.webp'),
  face_id: () => require('./all/face_id.webp'),
  filter_noresult: () => require('./all/filter_noresult.webp'),
  // This and the next come from the contest folder. Such general names are taken for the whole
  // app, so a second picture called finish needs another name.
  finish: () => require('./contest/finish.webp'),
  first: () => require('./contest/first.webp'),
  gear_update: () => require('./all/gear_update.webp'),
  // The folder is written with a capital M while the names use underscores. On a file system that
  // tells case apart, the path must match exactly.
  golden_may_5_usd: () => require('./goldenMay/golden_may_5_usd.webp'),
  // The counterpart of _b_g__prizes in the birthday set, with its words in another order.
  golden_may_bg_prizes: () => require('./goldenMay/golden_may_bg_prizes.webp'),
  golden_may_complete: () => require('./goldenMay/golden_may_complete.webp'),
  golden_may_complete_tasks: () => require('./goldenMay/golden_may_complete_tasks.webp'),
  golden_may_content: () => require('./goldenMay/golden_may_content.webp'),
  golden_may_crown: () => require('./goldenMay/golden_may_crown.webp'),
  golden_may_galaxy_book: () => require('./goldenMay/golden_may_galaxy_book.webp'),
  golden_may_gift_box: () => require('./goldenMay/golden_may_gift_box.webp'),
  golden_may_golder_10g: () => require('./goldenMay/golden_may_golder_10g.webp'),
  golden_may_join_contest: () => require('./goldenMay/golden_may_join_contest.webp'),
  golden_may_link: () => require('./goldenMay/golden_may_link.webp'),
  golden_may_mac_book: () => require('./goldenMay/golden_may_mac_book.webp'),
  golden_may_phone: () => require('./goldenMay/golden_may_phone.webp'),
  golden_may_pods: () => require('./goldenMay/golden_may_pods.webp'),
  // Numbered like the cards of the birthday set: none for the first, then 2 to 11.
  golden_may_prizes_cards: () => require('./goldenMay/golden_may_prizes_cards.webp'),
  golden_may_prizes_cards_10: () => require('./goldenMay/golden_may_prizes_cards_10.webp'),
  golden_may_prizes_cards_11: () => require('./goldenMay/golden_may_prizes_cards_11.webp'),
  golden_may_prizes_cards_2: () => require('./goldenMay/golden_may_prizes_cards_2.webp'),
  golden_may_prizes_cards_3: () => require('./goldenMay/golden_may_prizes_cards_3.webp'),
  golden_may_prizes_cards_4: () => require('./goldenMay/golden_may_prizes_cards_4.webp'),
  golden_may_prizes_cards_5: () => require('./goldenMay/golden_may_prizes_cards_5.webp'),
  golden_may_prizes_cards_6: () => require('./goldenMay/golden_may_prizes_cards_6.webp'),
  golden_may_prizes_cards_7: () => require('./goldenMay/golden_may_prizes_cards_7.webp'),
  golden_may_prizes_cards_8: () => require('./goldenMay/golden_may_prizes_cards_8.webp'),
  golden_may_prizes_cards_9: () => require('./goldenMay/golden_may_prizes_cards_9.webp'),
  golden_may_s25: () => require('./goldenMay/golden_may_s25.webp'),
  golden_may_super_price: () => require('./goldenMay/golden_may_super_price.webp'),
  // The same gap as in the birthday set: nothing from 7 to 10.
  golden_may_task_1: () => require('./goldenMay/golden_may_task_1.webp'),
  golden_may_task_11: () => require('./goldenMay/golden_may_task_11.webp'),
  golden_may_task_12: () => require('./goldenMay/golden_may_task_12.webp'),
  golden_may_task_13: () => require('./goldenMay/golden_may_task_13.webp'),
  golden_may_task_14: () => require('./goldenMay/golden_may_task_14.webp'),
  golden_may_task_15: () => require('./goldenMay/golden_may_task_15.webp'),
  golden_may_task_2: () => require('./goldenMay/golden_may_task_2.webp'),
  golden_may_task_3: () => require('./goldenMay/golden_may_task_3.webp'),
  golden_may_task_4: () => require('./goldenMay/golden_may_task_4.webp'),
  golden_may_task_5: () => require('./goldenMay/golden_may_task_5.webp'),
  golden_may_task_6: () => require('./goldenMay/golden_may_task_6.webp'),
  golden_may_trade_and_get_tickets: () =>
    require('./goldenMay/golden_may_trade_and_get_tickets.webp'),
  golden_may_trade_lots: () => require('./goldenMay/golden_may_trade_lots.webp'),
  golden_may_watch: () => require('./goldenMay/golden_may_watch.webp'),
  golden_may_watch_2: () => require('./goldenMay/golden_may_watch_2.webp'),
  golden_may_win: () => require('./goldenMay/golden_may_win.webp'),
  // The three pictures of this group come from the birthday folder, though their names point to no
  // occasion.
  home_widget: () => require('./birthday/home_widget.webp'),
  home_widget_bg: () => require('./birthday/home_widget_bg.webp'),
  home_widget_raffle: () => require('./birthday/home_widget_raffle.webp'),
  // The prefix ic_ does not make an entry a drawing: this is a picture, while ic_add is made of
  // paths. The registry's kind decides. A colour given to a picture tints the whole of it, so the
  // many colours of an illustration would become one.
  ic_cards_back: () => require('./all/ic_cards_back.webp'),
  ic_cards_front: () => require('./all/ic_cards_front.webp'),
  ic_closed_account: () => require('./all/ic_closed_account.webp'),
  // Not the same entry as local_ic_coin. AppIcon reaches this one by its plain name, whereas
  // AppLocalImage puts local_ in front and gets the other.
  ic_coin: () => require('./all/ic_coin.webp'),
  ic_contest_trade: () => require('./all/ic_contest_trade.webp'),
  ic_contest_trade_event: () => require('./all/ic_contest_trade_event.webp'),
  ic_contest_win_prize: () => require('./all/ic_contest_win_prize.webp'),
  ic_contest_win_prize_event: () => require('./all/ic_contest_win_prize_event.webp'),
  // The name and its file are both spelled contst, and the lookup needs that spelling.
  ic_contst_winner_regular: () => require('./all/ic_contst_winner_regular.webp'),
  ic_disqualified: () => require('./all/ic_disqualified.webp'),
  ic_disqualified_2: () => require('./all/ic_disqualified_2.webp'),
  ic_empty_archive_accounts: () => require('./all/ic_empty_archive_accounts.webp'),
  ic_env_sad: () => require('./all/ic_env_sad.webp'),
  ic_join_contest: () => require('./all/ic_join_contest.webp'),
  ic_join_contest_event: () => require('./all/ic_join_contest_event.webp'),
  ic_medal: () => require('./all/ic_medal.webp'),
  ic_medal_regular: () => require('./all/ic_medal_regular.webp'),
  ic_metatrader_prepare: () => require('./all/ic_metatrader_prepare.webp'),
  ic_twofa_alert: () => require('./all/ic_twofa_alert.webp'),
  ic_twofa_verify: () => require('./all/ic_twofa_verify.webp'),
  illustration_all_contests_widget: () => require('./all/illustration_all_contests_widget.webp'),
  // Names that start with illustration_ come from three folders: profile, all and contest.
  illustration_blurry: () => require('./profile/illustration_blurry.webp'),
  illustration_bonus_111: () => require('./all/illustration_bonus_111.webp'),
  illustration_bonus_sheet: () => require('./all/illustration_bonus_sheet.webp'),
  illustration_clean: () => require('./profile/illustration_clean.webp'),
  illustration_contest_congrats_back: () =>
    require('./contest/illustration_contest_congrats_back.webp'),
  illustration_contest_deposit_banner: () =>
    require('./contest/illustration_contest_deposit_banner.webp'),
  illustration_contest_header: () => require('./contest/illustration_contest_header.webp'),
  illustration_contest_join_header: () =>
    require('./contest/illustration_contest_join_header.webp'),
  illustration_contest_money_banner: () =>
    require('./contest/illustration_contest_money_banner.webp'),
  // Numbered from 1 to 6 without a gap; a place beyond the sixth needs a picture of its own
  // choosing.
  illustration_contest_prize_1: () => require('./contest/illustration_contest_prize_1.webp'),
  illustration_contest_prize_2: () => require('./contest/illustration_contest_prize_2.webp'),
  illustration_contest_prize_3: () => require('./contest/illustration_contest_prize_3.webp'),
  illustration_contest_prize_4: () => require('./contest/illustration_contest_prize_4.webp'),
  illustration_contest_prize_5: () => require('./contest/illustration_contest_prize_5.webp'),
  illustration_contest_prize_6: () => require('./contest/illustration_contest_prize_6.webp'),
  illustration_contest_prize_banner: () =>
    require('./contest/illustration_contest_prize_banner.webp'),
  // Numbered from 1 to 3.
  illustration_contest_widget_1: () => require('./contest/illustration_contest_widget_1.webp'),
  illustration_contest_widget_2: () => require('./contest/illustration_contest_widget_2.webp'),
  illustration_contest_widget_3: () => require('./contest/illustration_contest_widget_3.webp'),
  illustration_cropped: () => require('./profile/illustration_cropped.webp'),
  illustration_deposit_bonus: () => require('./all/illustration_deposit_bonus.webp'),
  illustration_deposit_bonus_75: () => require('./all/illustration_deposit_bonus_75.webp'),
  illustration_docs: () => require('./all/illustration_docs.webp'),
  illustration_error: () => require('./all/illustration_error.webp'),
  illustration_fix_rate: () => require('./all/illustration_fix_rate.webp'),
  illustration_gift_widget: () => require('./all/illustration_gift_widget.webp'),
  illustration_light_leak: () => require('./profile/illustration_light_leak.webp'),
  illustration_post_deposit: () => require('./all/illustration_post_deposit.webp'),
  illustration_verification: () => require('./profile/illustration_verification.webp'),
  illustration_zuziziro_banner: () => require('./all/illustration_zuziziro_banner.webp'),
  initial_fund: () => require('./all/initial_fund.webp'),
  // Numbered from 1 to 3.
  investor_board_top_tip_1: () => require('./all/investor_board_top_tip_1.webp'),
  investor_board_top_tip_2: () => require('./all/investor_board_top_tip_2.webp'),
  investor_board_top_tip_3: () => require('./all/investor_board_top_tip_3.webp'),
  join_contest_tree: () => require('./new_year/join_contest_tree.webp'),
  kanker: () => require('./ramadan/kanker.webp'),
  leverage: () => require('./all/leverage.webp'),
  // From here on, the names with local_ all point into one folder. They have to equal what
  // registryName makes of the short name: aiTabIcon would become local_ai_tab_icon. Capitals are
  // lost on the way, so two short names that differ in case alone would meet in one key.
  local_ai_tab_icon: () => require('./local_images_generated/local_ai_tab_icon.webp'),
  local_background_prizes: () => require('./local_images_generated/local_background_prizes.webp'),
  local_base_tree: () => require('./local_images_generated/local_base_tree.webp'),
  local_birthday_prizes_2_bg: () =>
    require('./local_images_generated/local_birthday_prizes_2_bg.webp'),
  local_birthday_prizes_bg: () => require('./local_images_generated/local_birthday_prizes_bg.webp'),
  local_birthday_super_prize_bg: () =>
    require('./local_images_generated/local_birthday_super_prize_bg.webp'),
  // registryName puts underscores before capitals, not before digits. A short name
  // bonus150BannerBg would become local_bonus150_banner_bg and miss this entry, so the short name
  // has to bring the underscore before 150 itself.
  local_bonus_150_banner_bg: () =>
    require('./local_images_generated/local_bonus_150_banner_bg.webp'),
  local_bonus_150_bg_steps: () => require('./local_images_generated/local_bonus_150_bg_steps.webp'),
  local_bonus_150_claim_funds: () =>
    require('./local_images_generated/local_bonus_150_claim_funds.webp'),
  local_bonus_150_coin_image_final: () =>
    require('./local_images_generated/local_bonus_150_coin_image_final.webp'),
  local_bonus_150_coins: () => require('./local_images_generated/local_bonus_150_coins.webp'),
  local_bonus_150_day_completed: () =>
    require('./local_images_generated/local_bonus_150_day_completed.webp'),
  local_bonus_150_day_not_completed: () =>
    require('./local_images_generated/local_bonus_150_day_not_completed.webp'),
  local_bonus_150_disqualified: () =>
    require('./local_images_generated/local_bonus_150_disqualified.webp'),
  local_bonus_150_final: () => require('./local_images_generated/local_bonus_150_final.webp'),
  local_bonus_150_flash: () => require('./local_images_generated/local_bonus_150_flash.webp'),
  local_bonus_150_instruments: () =>
    require('./local_images_generated/local_bonus_150_instruments.webp'),
  local_bonus_150_learn: () => require('./local_images_generated/local_bonus_150_learn.webp'),
  // Numbered from 1 to 4. The forex pictures that have two in their name form a separate row, with
  // 2 and 3 alone.
  local_bonus_150_lesson_day_forex_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_forex_1.webp'),
  local_bonus_150_lesson_day_forex_2: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_forex_2.webp'),
  local_bonus_150_lesson_day_forex_3: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_forex_3.webp'),
  local_bonus_150_lesson_day_forex_4: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_forex_4.webp'),
  // Pictures 1 and 4 of this row serve both platforms and carry no platform in their name. Numbers
  // 2, 3, 5 and 6 come once for android and once for ios, so the ending has to be chosen by
  // number.
  local_bonus_150_lesson_day_one_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_1.webp'),
  local_bonus_150_lesson_day_one_2_android: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_2_android.webp'),
  local_bonus_150_lesson_day_one_2_ios: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_2_ios.webp'),
  local_bonus_150_lesson_day_one_3_android: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_3_android.webp'),
  local_bonus_150_lesson_day_one_3_ios: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_3_ios.webp'),
  local_bonus_150_lesson_day_one_4: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_4.webp'),
  local_bonus_150_lesson_day_one_5_android: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_5_android.webp'),
  local_bonus_150_lesson_day_one_5_ios: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_5_ios.webp'),
  local_bonus_150_lesson_day_one_6_android: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_6_android.webp'),
  local_bonus_150_lesson_day_one_6_ios: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_6_ios.webp'),
  // 7 and 8 exist for ios alone. The same names with android at the end give no picture.
  local_bonus_150_lesson_day_one_7_ios: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_7_ios.webp'),
  local_bonus_150_lesson_day_one_8_ios: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_one_8_ios.webp'),
  local_bonus_150_lesson_day_stocks_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_stocks_1.webp'),
  // Starts at 2; there is no entry with 1.
  local_bonus_150_lesson_day_two_forex_2: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_two_forex_2.webp'),
  local_bonus_150_lesson_day_two_forex_3: () =>
    require('./local_images_generated/local_bonus_150_lesson_day_two_forex_3.webp'),
  // Here the subject stands before the day, whereas the forex names above have the day first. One
  // pattern for all lessons would not find both.
  local_bonus_150_lesson_metals_crypto_day_one_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_metals_crypto_day_one_1.webp'),
  local_bonus_150_lesson_metals_crypto_day_two_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_metals_crypto_day_two_1.webp'),
  local_bonus_150_lesson_metals_oils_day_one_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_metals_oils_day_one_1.webp'),
  local_bonus_150_lesson_metals_oils_day_one_2: () =>
    require('./local_images_generated/local_bonus_150_lesson_metals_oils_day_one_2.webp'),
  local_bonus_150_lesson_metals_oils_day_two_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_metals_oils_day_two_1.webp'),
  local_bonus_150_lesson_metals_oils_day_two_2: () =>
    require('./local_images_generated/local_bonus_150_lesson_metals_oils_day_two_2.webp'),
  // Day first in lesson_day_stocks_1, subject first here: the stocks pictures use both orders.
  local_bonus_150_lesson_stocks_day_two_1: () =>
    require('./local_images_generated/local_bonus_150_lesson_stocks_day_two_1.webp'),
  local_bonus_150_lesson_stocks_day_two_2: () =>
    require('./local_images_generated/local_bonus_150_lesson_stocks_day_two_2.webp'),
  local_bonus_150_lesson_stocks_indices_pullback: () =>
    require('./local_images_generated/local_bonus_150_lesson_stocks_indices_pullback.webp'),
  local_bonus_150_main_image: () =>
    require('./local_images_generated/local_bonus_150_main_image.webp'),
  local_bonus_150_sheet_cup: () =>
    require('./local_images_generated/local_bonus_150_sheet_cup.webp'),
  local_bonus_150_sheet_fireworks: () =>
    require('./local_images_generated/local_bonus_150_sheet_fireworks.webp'),
  local_bonus_150_sheet_gift: () =>
    require('./local_images_generated/local_bonus_150_sheet_gift.webp'),
  local_bonus_150_sheet_thumbs_up: () =>
    require('./local_images_generated/local_bonus_150_sheet_thumbs_up.webp'),
  local_bonus_150_solid_image: () =>
    require('./local_images_generated/local_bonus_150_solid_image.webp'),
  // The four types are crypto, forex, metals and stocks. A name built from any other type finds
  // nothing.
  local_bonus_150_type_crypto: () =>
    require('./local_images_generated/local_bonus_150_type_crypto.webp'),
  local_bonus_150_type_forex: () =>
    require('./local_images_generated/local_bonus_150_type_forex.webp'),
  local_bonus_150_type_metals: () =>
    require('./local_images_generated/local_bonus_150_type_metals.webp'),
  local_bonus_150_type_stocks: () =>
    require('./local_images_generated/local_bonus_150_type_stocks.webp'),
  local_bonus_disqualified: () => require('./local_images_generated/local_bonus_disqualified.webp'),
  // Spelled bonuse, unlike its neighbours, so it is not reached through the prefix that they
  // share.
  local_bonuse_150_boosters: () =>
    require('./local_images_generated/local_bonuse_150_boosters.webp'),
  local_boost_img: () => require('./local_images_generated/local_boost_img.webp'),
  local_boosters_coin: () => require('./local_images_generated/local_boosters_coin.webp'),
  local_bottom_bar_info: () => require('./local_images_generated/local_bottom_bar_info.webp'),
  local_bottom_bar_my_tree: () => require('./local_images_generated/local_bottom_bar_my_tree.webp'),
  local_bottom_bar_store: () => require('./local_images_generated/local_bottom_bar_store.webp'),
  local_bottom_bar_top: () => require('./local_images_generated/local_bottom_bar_top.webp'),
  // Numbered from 1 to 8.
  local_c_1: () => require('./local_images_generated/local_c_1.webp'),
  local_c_2: () => require('./local_images_generated/local_c_2.webp'),
  local_c_3: () => require('./local_images_generated/local_c_3.webp'),
  local_c_4: () => require('./local_images_generated/local_c_4.webp'),
  local_c_5: () => require('./local_images_generated/local_c_5.webp'),
  local_c_6: () => require('./local_images_generated/local_c_6.webp'),
  local_c_7: () => require('./local_images_generated/local_c_7.webp'),
  local_c_8: () => require('./local_images_generated/local_c_8.webp'),
  local_check_circle: () => require('./local_images_generated/local_check_circle.webp'),
  local_counter_frame: () => require('./local_images_generated/local_counter_frame.webp'),
  // In this group the large picture has the plain name, and the small one adds _small.
  local_golden_apple_watch: () => require('./local_images_generated/local_golden_apple_watch.webp'),
  local_golden_apple_watch_small: () =>
    require('./local_images_generated/local_golden_apple_watch_small.webp'),
  local_golden_crowns_5: () => require('./local_images_generated/local_golden_crowns_5.webp'),
  local_golden_crowns_5_small: () =>
    require('./local_images_generated/local_golden_crowns_5_small.webp'),
  local_golden_empty_ticket: () =>
    require('./local_images_generated/local_golden_empty_ticket.webp'),
  local_golden_how_it_1: () => require('./local_images_generated/local_golden_how_it_1.webp'),
  local_golden_how_it_2: () => require('./local_images_generated/local_golden_how_it_2.webp'),
  local_golden_how_it_3: () => require('./local_images_generated/local_golden_how_it_3.webp'),
  local_golden_how_it_4: () => require('./local_images_generated/local_golden_how_it_4.webp'),
  local_golden_may_active: () => require('./local_images_generated/local_golden_may_active.webp'),
  local_golden_may_banner: () => require('./local_images_generated/local_golden_may_banner.webp'),
  // Shows how registryName treats digits: goldenMayBannerAnniversary2026Active gets an underscore
  // before each later capital, also the one after 2026, but none before the 2026. The three states
  // are active, ended and results.
  local_golden_may_banner_anniversary2026_active: () =>
    require('./local_images_generated/local_golden_may_banner_anniversary2026_active.webp'),
  local_golden_may_banner_anniversary2026_ended: () =>
    require('./local_images_generated/local_golden_may_banner_anniversary2026_ended.webp'),
  local_golden_may_banner_anniversary2026_results: () =>
    require('./local_images_generated/local_golden_may_banner_anniversary2026_results.webp'),
  local_golden_may_complete: () =>
    require('./local_images_generated/local_golden_may_complete.webp'),
  local_golden_may_contest_card: () =>
    require('./local_images_generated/local_golden_may_contest_card.webp'),
  // Has no counterpart without the ending, so dropping _small from the name gives no picture.
  local_golden_may_galaxy_watch_small: () =>
    require('./local_images_generated/local_golden_may_galaxy_watch_small.webp'),
  local_golden_may_gold_100: () =>
    require('./local_images_generated/local_golden_may_gold_100.webp'),
  local_golden_may_gold_100_small: () =>
    require('./local_images_generated/local_golden_may_gold_100_small.webp'),
  local_golden_may_iphone_17: () =>
    require('./local_images_generated/local_golden_may_iphone_17.webp'),
  local_golden_may_iphone_17_small: () =>
    require('./local_images_generated/local_golden_may_iphone_17_small.webp'),
  local_golden_may_prizes_2_bg: () =>
    require('./local_images_generated/local_golden_may_prizes_2_bg.webp'),
  local_golden_may_prizes_bg: () =>
    require('./local_images_generated/local_golden_may_prizes_bg.webp'),
  local_golden_may_raffle: () => require('./local_images_generated/local_golden_may_raffle.webp'),
  local_golden_may_result: () => require('./local_images_generated/local_golden_may_result.webp'),
  local_golden_may_s26: () => require('./local_images_generated/local_golden_may_s26.webp'),
  local_golden_may_s26_small: () =>
    require('./local_images_generated/local_golden_may_s26_small.webp'),
  // This one marks its large variant with _big, as does the other pair with that ending below.
  // Most of the prizes around them leave the large one unmarked.
  local_golden_may_toyota_big: () =>
    require('./local_images_generated/local_golden_may_toyota_big.webp'),
  local_golden_may_toyota_small: () =>
    require('./local_images_generated/local_golden_may_toyota_small.webp'),
  local_golden_may_trade: () => require('./local_images_generated/local_golden_may_trade.webp'),
  local_golden_may_waiting: () => require('./local_images_generated/local_golden_may_waiting.webp'),
  local_golden_may_yamaha_big: () =>
    require('./local_images_generated/local_golden_may_yamaha_big.webp'),
  local_golden_may_yamaha_small: () =>
    require('./local_images_generated/local_golden_may_yamaha_small.webp'),
  local_golden_samsung_a55: () => require('./local_images_generated/local_golden_samsung_a55.webp'),
  local_golden_samsung_a55_small: () =>
    require('./local_images_generated/local_golden_samsung_a55_small.webp'),
  // Has no small variant, unlike the prizes beside it.
  local_golden_samsung_watch: () =>
    require('./local_images_generated/local_golden_samsung_watch.webp'),
  // The two entries for 333 stand between this one and its small variant, because a digit sorts
  // before an underscore.
  local_golden_usd_33: () => require('./local_images_generated/local_golden_usd_33.webp'),
  local_golden_usd_333: () => require('./local_images_generated/local_golden_usd_333.webp'),
  local_golden_usd_333_small: () =>
    require('./local_images_generated/local_golden_usd_333_small.webp'),
  local_golden_usd_33_small: () =>
    require('./local_images_generated/local_golden_usd_33_small.webp'),
  local_golden_usd_5: () => require('./local_images_generated/local_golden_usd_5.webp'),
  local_golden_usd_5_small: () => require('./local_images_generated/local_golden_usd_5_small.webp'),
  local_header_logo: () => require('./local_images_generated/local_header_logo.webp'),
  // The entry that the short name ic_coin leads to once registryName has put local_ in front.
  local_ic_coin: () => require('./local_images_generated/local_ic_coin.webp'),
  local_ic_minus: () => require('./local_images_generated/local_ic_minus.webp'),
  local_ic_ornaments: () => require('./local_images_generated/local_ic_ornaments.webp'),
  local_ic_plus: () => require('./local_images_generated/local_ic_plus.webp'),
  local_ic_slot_machine_counter: () =>
    require('./local_images_generated/local_ic_slot_machine_counter.webp'),
  local_ic_slot_machine_small: () =>
    require('./local_images_generated/local_ic_slot_machine_small.webp'),
  // The locked picture and its _active variant are two entries, so the caller picks one by the
  // state.
  local_ic_widget_lock: () => require('./local_images_generated/local_ic_widget_lock.webp'),
  local_ic_widget_lock_active: () =>
    require('./local_images_generated/local_ic_widget_lock_active.webp'),
  local_investor_area_top: () => require('./local_images_generated/local_investor_area_top.webp'),
  // Names a step from one level to the next, and there are two: 1 to 2 and 2 to 3. Level 3 has
  // none.
  local_level_1_can_upgrade_to_2: () =>
    require('./local_images_generated/local_level_1_can_upgrade_to_2.webp'),
  local_level_2_can_upgrade_to_3: () =>
    require('./local_images_generated/local_level_2_can_upgrade_to_3.webp'),
  // Written with an s, unlike the upgrade pictures above, and numbered from 1 to 3.
  local_levels_1: () => require('./local_images_generated/local_levels_1.webp'),
  local_levels_2: () => require('./local_images_generated/local_levels_2.webp'),
  local_levels_3: () => require('./local_images_generated/local_levels_3.webp'),
  local_lines_bg: () => require('./local_images_generated/local_lines_bg.webp'),
  // Two numbers, each after its own underscore. The first runs from 1 to 3, and how far the second
  // goes depends on it: here up to 12.
  local_lvl_1_1: () => require('./local_images_generated/local_lvl_1_1.webp'),
  local_lvl_1_10: () => require('./local_images_generated/local_lvl_1_10.webp'),
  local_lvl_1_11: () => require('./local_images_generated/local_lvl_1_11.webp'),
  local_lvl_1_12: () => require('./local_images_generated/local_lvl_1_12.webp'),
  local_lvl_1_2: () => require('./local_images_generated/local_lvl_1_2.webp'),
  local_lvl_1_3: () => require('./local_images_generated/local_lvl_1_3.webp'),
  local_lvl_1_4: () => require('./local_images_generated/local_lvl_1_4.webp'),
  local_lvl_1_5: () => require('./local_images_generated/local_lvl_1_5.webp'),
  local_lvl_1_6: () => require('./local_images_generated/local_lvl_1_6.webp'),
  local_lvl_1_7: () => require('./local_images_generated/local_lvl_1_7.webp'),
  local_lvl_1_8: () => require('./local_images_generated/local_lvl_1_8.webp'),
  local_lvl_1_9: () => require('./local_images_generated/local_lvl_1_9.webp'),
  // With 2 in front the second number ends at 9, so a loop made for the twelve above would run
  // past the end.
  local_lvl_2_1: () => require('./local_images_generated/local_lvl_2_1.webp'),
  local_lvl_2_2: () => require('./local_images_generated/local_lvl_2_2.webp'),
  local_lvl_2_3: () => require('./local_images_generated/local_lvl_2_3.webp'),
  local_lvl_2_4: () => require('./local_images_generated/local_lvl_2_4.webp'),
  local_lvl_2_5: () => require('./local_images_generated/local_lvl_2_5.webp'),
  local_lvl_2_6: () => require('./local_images_generated/local_lvl_2_6.webp'),
  local_lvl_2_7: () => require('./local_images_generated/local_lvl_2_7.webp'),
  local_lvl_2_8: () => require('./local_images_generated/local_lvl_2_8.webp'),
  local_lvl_2_9: () => require('./local_images_generated/local_lvl_2_9.webp'),
  // With 3 in front it ends at 7.
  local_lvl_3_1: () => require('./local_images_generated/local_lvl_3_1.webp'),
  local_lvl_3_2: () => require('./local_images_generated/local_lvl_3_2.webp'),
  local_lvl_3_3: () => require('./local_images_generated/local_lvl_3_3.webp'),
  local_lvl_3_4: () => require('./local_images_generated/local_lvl_3_4.webp'),
  local_lvl_3_5: () => require('./local_images_generated/local_lvl_3_5.webp'),
  local_lvl_3_6: () => require('./local_images_generated/local_lvl_3_6.webp'),
  local_lvl_3_7: () => require('./local_images_generated/local_lvl_3_7.webp'),
  local_my_toys_icon: () => require('./local_images_generated/local_my_toys_icon.webp'),
  local_new_year_banner: () => require('./local_images_generated/local_new_year_banner.webp'),
  // Five kinds, cactus, mango, modern, palm and pine, with the levels 1 to 3 for each. A name put
  // together from any of these kinds and levels finds its picture.
  local_pactt_cactus_lvl_1: () => require('./local_images_generated/local_pactt_cactus_lvl_1.webp'),
  local_pactt_cactus_lvl_2: () => require('./local_images_generated/local_pactt_cactus_lvl_2.webp'),
  local_pactt_cactus_lvl_3: () => require('./local_images_generated/local_pactt_cactus_lvl_3.webp'),
  local_pactt_mango_lvl_1: () => require('./local_images_generated/local_pactt_mango_lvl_1.webp'),
  local_pactt_mango_lvl_2: () => require('./local_images_generated/local_pactt_mango_lvl_2.webp'),
  local_pactt_mango_lvl_3: () => require('./local_images_generated/local_pactt_mango_lvl_3.webp'),
  local_pactt_modern_lvl_1: () => require('./local_images_generated/local_pactt_modern_lvl_1.webp'),
  local_pactt_modern_lvl_2: () => require('./local_images_generated/local_pactt_modern_lvl_2.webp'),
  local_pactt_modern_lvl_3: () => require('./local_images_generated/local_pactt_modern_lvl_3.webp'),
  local_pactt_palm_lvl_1: () => require('./local_images_generated/local_pactt_palm_lvl_1.webp'),
  local_pactt_palm_lvl_2: () => require('./local_images_generated/local_pactt_palm_lvl_2.webp'),
  local_pactt_palm_lvl_3: () => require('./local_images_generated/local_pactt_palm_lvl_3.webp'),
  local_pactt_pine_lvl_1: () => require('./local_images_generated/local_pactt_pine_lvl_1.webp'),
  local_pactt_pine_lvl_2: () => require('./local_images_generated/local_pactt_pine_lvl_2.webp'),
  local_pactt_pine_lvl_3: () => require('./local_images_generated/local_pactt_pine_lvl_3.webp'),
  local_ram_pattern: () => require('./local_images_generated/local_ram_pattern.webp'),
  local_ramadan_2025_p: () => require('./local_images_generated/local_ramadan_2025_p.webp'),
  local_ramadan_final_main: () => require('./local_images_generated/local_ramadan_final_main.webp'),
  local_ramadan_item: () => require('./local_images_generated/local_ramadan_item.webp'),
  // Numbered from 1 to 3.
  local_ramadan_opportunity_1: () =>
    require('./local_images_generated/local_ramadan_opportunity_1.webp'),
  local_ramadan_opportunity_2: () =>
    require('./local_images_generated/local_ramadan_opportunity_2.webp'),
  local_ramadan_opportunity_3: () =>
    require('./local_images_generated/local_ramadan_opportunity_3.webp'),
  // Spelled ramadan, while the widgets 1 to 4 below are spelled ramanad. A name built from one
  // prefix and a number reaches just one part of the row.
  local_ramadan_widget_5: () => require('./local_images_generated/local_ramadan_widget_5.webp'),
  // A second picture for number 5; the others in the row have one each.
  local_ramadan_widget_5_2: () => require('./local_images_generated/local_ramadan_widget_5_2.webp'),
  local_ramanad_widget_1: () => require('./local_images_generated/local_ramanad_widget_1.webp'),
  local_ramanad_widget_2: () => require('./local_images_generated/local_ramanad_widget_2.webp'),
  local_ramanad_widget_3: () => require('./local_images_generated/local_ramanad_widget_3.webp'),
  local_ramanad_widget_4: () => require('./local_images_generated/local_ramanad_widget_4.webp'),
  // Numbered from 1 to 7, one fewer than the row after it.
  local_sa_1: () => require('./local_images_generated/local_sa_1.webp'),
  local_sa_2: () => require('./local_images_generated/local_sa_2.webp'),
  local_sa_3: () => require('./local_images_generated/local_sa_3.webp'),
  local_sa_4: () => require('./local_images_generated/local_sa_4.webp'),
  local_sa_5: () => require('./local_images_generated/local_sa_5.webp'),
  local_sa_6: () => require('./local_images_generated/local_sa_6.webp'),
  local_sa_7: () => require('./local_images_generated/local_sa_7.webp'),
  // Numbered from 1 to 8.
  local_ta_1: () => require('./local_images_generated/local_ta_1.webp'),
  local_ta_2: () => require('./local_images_generated/local_ta_2.webp'),
  local_ta_3: () => require('./local_images_generated/local_ta_3.webp'),
  local_ta_4: () => require('./local_images_generated/local_ta_4.webp'),
  local_ta_5: () => require('./local_images_generated/local_ta_5.webp'),
  local_ta_6: () => require('./local_images_generated/local_ta_6.webp'),
  local_ta_7: () => require('./local_images_generated/local_ta_7.webp'),
  local_ta_8: () => require('./local_images_generated/local_ta_8.webp'),
  // Its short name trees_frame has no capitals, so registryName merely puts local_ in front.
  local_trees_frame: () => require('./local_images_generated/local_trees_frame.webp'),
  // Numbered from 1 to 10 without a gap; 10 stands second here because of the text order.
  medal_1: () => require('./contest/medal_1.webp'),
  medal_10: () => require('./contest/medal_10.webp'),
  medal_2: () => require('./contest/medal_2.webp'),
  medal_3: () => require('./contest/medal_3.webp'),
  medal_4: () => require('./contest/medal_4.webp'),
  medal_5: () => require('./contest/medal_5.webp'),
  medal_6: () => require('./contest/medal_6.webp'),
  medal_7: () => require('./contest/medal_7.webp'),
  medal_8: () => require('./contest/medal_8.webp'),
  medal_9: () => require('./contest/medal_9.webp'),
  meta_trader_logo: () => require('./all/meta_trader_logo.webp'),
  new_contest_card: () => require('./new_year/new_contest_card.webp'),
  new_year_final: () => require('./new_year/new_year_final.webp'),
  new_year_finished: () => require('./new_year/new_year_finished.webp'),
  // Gold, green, platinum and silver are the four variants of this name.
  new_year_gold: () => require('./new_year/new_year_gold.webp'),
  new_year_green: () => require('./new_year/new_year_green.webp'),
  new_year_platinum: () => require('./new_year/new_year_platinum.webp'),
  new_year_silver: () => require('./new_year/new_year_silver.webp'),
  new_year_task_fb_share_tree: () => require('./new_year/new_year_task_fb_share_tree.webp'),
  nour_fe: () => require('./ramadan/nour_fe.webp'),
  // Numbered from 1 to 4. The files lie in the new_year folder, which the names do not tell.
  onboarding_1: () => require('./new_year/onboarding_1.webp'),
  onboarding_2: () => require('./new_year/onboarding_2.webp'),
  onboarding_3: () => require('./new_year/onboarding_3.webp'),
  onboarding_4: () => require('./new_year/onboarding_4.webp'),
  // The folder name has a capital C, which the path has to keep.
  partner_contest_banner: () => require('./partnerContest/partner_contest_banner.webp'),
  permission: () => require('./all/permission.webp'),
  point: () => require('./contest/point.webp'),
  post_instagram: () => require('./new_year/post_instagram.webp'),
  prize: () => require('./contest/prize.webp'),
  // Listed in IconView among the names that turn round in right-to-left layouts, so a new name for
  // this picture has to be changed there, too.
  questionmark: () => require('./all/questionmark.webp'),
  ramadan_sheet_ill: () => require('./ramadan/ramadan_sheet_ill.webp'),
  results: () => require('./birthday/results.webp'),
  safety: () => require('./all/safety.webp'),
  shield: () => require('./all/shield.webp'),
  shield_bump: () => require('./all/shield_bump.webp'),
  success_brand: () => require('./all/success_brand.webp'),
  success_green: () => require('./all/success_green.webp'),
  time: () => require('./all/time.webp'),
  trading: () => require('./all/trading.webp'),
  // Singular and general: one picture for the whole subject, with no variants by state.
  transaction: () => require('./all/transaction.webp'),
  velmora: () => require('./all/velmora.webp'),
  widget_new_year: () => require('./new_year/widget_new_year.webp'),
  winner_cup: () => require('./birthday/winner_cup.webp'),
  winner_stars: () => require('./birthday/winner_stars.webp'),
  ya_ya: () => require('./ramadan/ya_ya.webp'),
  you_pic: () => require('./ramadan/you_pic.webp'),
};

/**
 * Returns what the bundler gives for the file, a number by the type of the list, which an Image
 * takes as its source. An unknown name gives undefined, and AppIcon then leaves its box empty
 * instead of failing.
 */
export function pictureSource(name: string): ImageSourcePropType | undefined {
  // The call is what loads the entry: until then the list holds just functions. A repeated call
  // gets the same result from the module cache, so nothing needs to be kept here.
  return pictures[name]?.();
}
