// Written by `npm run icons`.

/** Kind of paint, width and height; view box; then each layer's fill, stroke, line width, path. */
export const drawings: Record<string, string> = {
  arrow_top_right_on_square:
    'fill 20 20,0 0 24 24;,F,1.75,M15 3h6v6M10 14 21 3M18 13v6a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h6',
  ic_add: 'fill 20 20,0 0 24 24;,F,1.75,M5 12h14M12 5v14',
  ic_apple:
    'fill 20 20,0 0 24 24;F,,,M21.6 14.2A15 15 0 0 1 18.2 21 3 3 0 0 1 14.6 21.6a5.5 5.5 0 0 0-5.2 0A3 3 0 0 1 5.8 21 15 15 0 0 1 2.6 11.4C2.6 8.2 5.2 6 8 6c1.5 0 2.7.7 4 .7S14.5 6 16.2 6c1.8 0 3.3.8 4.3 2.2a4 4 0 0 0 1.1 6zM12.3 4.9c-.1-2.4 1.7-4.3 4-4.4.2 2.4-1.7 4.5-4 4.4z',
  ic_arrows_diagonal_2:
    'fill 20 20,0 0 24 24;,F,1.75,M3.5 12.5l9-9M7 3.5h5.5V9M20.5 11.5l-9 9M17 20.5h-5.5V15',
  ic_check_circle:
    'fill 20 20,0 0 24 24;F,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM6.82 13.21L9.92 16.21A1.125 1.125 0 0 0 11.54 16.15L17.24 9.75A1.125 1.125 0 0 0 15.56 8.25L10.64 13.78L8.38 11.59A1.125 1.125 0 0 0 6.82 13.21z',
  ic_clock_filled:
    'fill 20 20,0 0 24 24;F,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM11 6.6L11 12A1 1 0 0 0 11.53 12.88L15.13 14.78A1 1 0 0 0 16.07 13.02L13 11.4L13 6.6A1 1 0 0 0 11 6.6z',
  ic_cloud_arrow_up:
    'fill 20 20,0 0 24 24;,F,1.75,M12 13v8M5 16.75A7 7 0 1 1 15.71 9h1.79a4.5 4.5 0 0 1 1.5 8.742M9 16l3-3 3 3',
  ic_currency_dollar:
    'fill 20 20,0 0 24 24;F,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0z;,#FFFFFF,1.75,M15 9.2a2.6 2.2 0 0 0-2.6-1.7h-1a2.3 2.25 0 0 0 0 4.5h1.2a2.3 2.25 0 0 1 0 4.5h-1A2.6 2.2 0 0 1 9 14.8M12 5.7v1.8M12 16.5v1.8',
  ic_down2: 'fill 20 20,0 0 24 24;,F,1.75,M6 9l6 6 6-6',
  ic_edit:
    'fill 20 20,0 0 24 24;,F,1.75,M12 3H5a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-7M18.375 2.625a1 1 0 0 1 3 3l-9.013 9.014a2 2 0 0 1-.853.505l-2.873.84a.5.5 0 0 1-.62-.62l.84-2.873a2 2 0 0 1 .506-.852z',
  ic_ellipsis_vertical:
    'fill 20 20,0 0 24 24;F,,,M10.3 12a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0zM10.3 5a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0zM10.3 19a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0z',
  ic_expired:
    'fill 20 20,0 0 24 24;F#FB8901,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM10.88 7.2L10.88 12.6A1.125 1.125 0 0 0 13.13 12.6L13.13 7.2A1.125 1.125 0 0 0 10.88 7.2zM12 17.9L12.01 17.9A1.3 1.3 0 0 0 12.01 15.3L12 15.3A1.3 1.3 0 0 0 12 17.9z',
  ic_facebook:
    'fill 20 20,0 0 24 24;F#1877F2,,,M1 12a11 11 0 1 1 22 0a11 11 0 1 1-22 0z;#FFFFFF,,,M10.7 22.9v-8.5H7.9v-3.4h2.8V8.7c0-2.9 1.7-4.5 4.3-4.5 1.3 0 2.4.2 2.4.2v2.8H16c-1.4 0-1.8.8-1.8 1.7V11h3.1l-.5 3.4h-2.6v8.5q-1.75.3-3.5 0z',
  ic_google:
    'fill 20 20,0 0 24 24;F#EA4335,,,M3.3 6.13A10.5 10.5 0 0 1 19.8 4.97L16.68 7.78A6.3 6.3 0 0 0 6.78 8.48z;F#FBBC05,,,M3.1 17.56A10.5 10.5 0 0 1 3.3 6.13L6.78 8.48A6.3 6.3 0 0 0 6.66 15.34z;F#34A853,,,M18.75 20.04A10.5 10.5 0 0 1 3.1 17.56L6.66 15.34A6.3 6.3 0 0 0 16.05 16.83z;F#4285F4,,,M12 10h10.3a10.5 10.5 0 0 1-3.55 10.05l-2.75-3.2A6.3 6.3 0 0 0 17.85 14H12z',
  ic_in_progress:
    'fill 20 20,0 0 24 24;F#DBB454,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM11 6.6L11 12A1 1 0 0 0 11.53 12.88L15.13 14.78A1 1 0 0 0 16.07 13.02L13 11.4L13 6.6A1 1 0 0 0 11 6.6z',
  ic_mail:
    'fill 20 20,0 0 24 24;,F,1.75,M22 7l-8.991 5.727a2 2 0 0 1-2.009 0L2 7M4 4h16a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2z',
  ic_not_verified:
    'fill 20 20,0 0 24 24;F#B3B3B3,,,M3.85 8.62a4 4 0 0 1 4.78-4.77 4 4 0 0 1 6.74 0 4 4 0 0 1 4.78 4.78 4 4 0 0 1 0 6.74 4 4 0 0 1-4.77 4.78 4 4 0 0 1-6.75 0 4 4 0 0 1-4.78-4.77 4 4 0 0 1 0-6.76M10.88 7.2L10.88 12.6A1.125 1.125 0 0 0 13.13 12.6L13.13 7.2A1.125 1.125 0 0 0 10.88 7.2zM12 17.9L12.01 17.9A1.3 1.3 0 0 0 12.01 15.3L12 15.3A1.3 1.3 0 0 0 12 17.9z',
  ic_paper_clip:
    'fill 20 20,0 0 24 24;,F,1.75,M16 6l-8.414 8.586a2 2 0 0 0 2.829 2.829l8.414-8.586a4 4 0 1 0-5.657-5.657l-8.379 8.551a6 6 0 1 0 8.485 8.485l8.379-8.551',
  ic_password_hide:
    'fill 20 20,0 0 24 24;,F,1.75,M10.733 5.076a10.744 10.744 0 0 1 11.205 6.575 1 1 0 0 1 0 .696 10.8 10.8 0 0 1-1.444 2.49M14.084 14.158a3 3 0 0 1-4.242-4.242M17.479 17.499a10.75 10.75 0 0 1-15.417-5.151 1 1 0 0 1 0-.696 10.75 10.75 0 0 1 4.446-5.143M2 2l20 20',
  ic_password_show:
    'fill 20 20,0 0 24 24;,F,1.75,M2.062 12.348a1 1 0 0 1 0-.696 10.75 10.75 0 0 1 19.876 0 1 1 0 0 1 0 .696 10.75 10.75 0 0 1-19.876 0M9 12a3 3 0 1 1 6 0a3 3 0 1 1-6 0z',
  ic_rejected:
    'fill 20 20,0 0 24 24;F#F15A54,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM14.6 16.19A1.125 1.125 0 0 0 16.19 14.6L13.59 12L16.19 9.4A1.125 1.125 0 0 0 14.6 7.81L12 10.41L9.4 7.81A1.125 1.125 0 0 0 7.81 9.4L10.41 12L7.81 14.6A1.125 1.125 0 0 0 9.4 16.19L12 13.59z',
  ic_right: 'fill 20 20,0 0 24 24;,F,1.75,M9 18l6-6-6-6',
  ic_search: 'fill 20 20,0 0 24 24;,F,1.75,M21 21l-4.34-4.34M3 11a8 8 0 1 1 16 0a8 8 0 1 1-16 0z',
  ic_star:
    'fill 20 20,0 0 24 24;F,F,1.5,M11.525 2.295a.53.53 0 0 1 .95 0l2.31 4.679a2.12 2.12 0 0 0 1.595 1.16l5.166.756a.53.53 0 0 1 .294.904l-3.736 3.638a2.12 2.12 0 0 0-.611 1.878l.882 5.14a.53.53 0 0 1-.771.56l-4.618-2.428a2.12 2.12 0 0 0-1.973 0L6.396 21.01a.53.53 0 0 1-.77-.56l.881-5.139a2.12 2.12 0 0 0-.611-1.879L2.16 9.795a.53.53 0 0 1 .294-.906l5.165-.755a2.12 2.12 0 0 0 1.597-1.16z',
  ic_transaction_status_pending:
    'fill 20 20,0 0 24 24;F#FFA425,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM11 6.6L11 12A1 1 0 0 0 11.53 12.88L15.13 14.78A1 1 0 0 0 16.07 13.02L13 11.4L13 6.6A1 1 0 0 0 11 6.6z',
  ic_verified:
    'fill 20 20,0 0 24 24;F#4ECEA4,,,M3.85 8.62a4 4 0 0 1 4.78-4.77 4 4 0 0 1 6.74 0 4 4 0 0 1 4.78 4.78 4 4 0 0 1 0 6.74 4 4 0 0 1-4.77 4.78 4 4 0 0 1-6.75 0 4 4 0 0 1-4.78-4.77 4 4 0 0 1 0-6.76M6.82 13.21L9.92 16.21A1.125 1.125 0 0 0 11.54 16.15L17.24 9.75A1.125 1.125 0 0 0 15.56 8.25L10.64 13.78L8.38 11.59A1.125 1.125 0 0 0 6.82 13.21z',
  ic_warning:
    'fill 20 20,0 0 24 24;,F,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM12 8L12 12M12 16L12.01 16',
  ic_arrow_down: 'fill 24 24,0 0 24 24;,F,1.75,M6 9l6 6 6-6',
  ic_arrow_right: 'fill 24 24,0 0 24 24;,F,1.75,M9 18l6-6-6-6',
  ic_arrow_small_right: 'fill 24 24,0 0 24 24;,F,1.75,M5 12h14M12 5l7 7-7 7',
  ic_arrow_up: 'fill 24 24,0 0 24 24;,F,1.75,M18 15l-6-6-6 6',
  ic_back: 'fill 24 24,0 0 24 24;,F,1.75,M12 19l-7-7 7-7M19 12H5',
  ic_calendar:
    'fill 24 24,0 0 24 24;,F,1.75,M8 2v3M16 2v3M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zM3 9h18',
  ic_copy:
    'fill 24 24,0 0 24 24;,F,1.75,M10 8h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2zM4 16c-1.1 0-2-.9-2-2V4c0-1.1.9-2 2-2h10c1.1 0 2 .9 2 2',
  ic_exclamation_triangle:
    'fill 24 24,0 0 24 24;,F,1.75,M21.73 18l-8-14a2 2 0 0 0-3.48 0l-8 14A2 2 0 0 0 4 21h16a2 2 0 0 0 1.73-3M12 9v4M12 17h.01',
  ic_filter:
    'fill 24 24,0 0 24 24;,F,1.75,M10 20a1 1 0 0 0 .553.895l2 1A1 1 0 0 0 14 21v-7a2 2 0 0 1 .517-1.341L21.74 4.67A1 1 0 0 0 21 3H3a1 1 0 0 0-.742 1.67l7.225 7.989A2 2 0 0 1 10 14z',
  ic_fire:
    'fill 24 24,0 0 24 24;F#FB8901,F#FB8901,1.5,M12 3q1 4 4 6.5t3 5.5a1 1 0 0 1-14 0 5 5 0 0 1 1-3 1 1 0 0 0 5 0c0-2-1.5-3-1.5-5q0-2 2.5-4;#FFDFB1,,,M12 21.2a3.6 3.6 0 0 1-3.6-3.6c0-2 2.2-2.6 3-5 1.9 1 4.2 2.7 4.2 5A3.6 3.6 0 0 1 12 21.2z',
  ic_hand_thumb_up_filled:
    'fill 24 24,0 0 24 24;F,F,1.5,M15 5.88 14 10h5.83a2 2 0 0 1 1.92 2.56l-2.33 8A2 2 0 0 1 17.5 22H4a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h2.76a2 2 0 0 0 1.79-1.11L12 2a3.13 3.13 0 0 1 3 3.88',
  ic_icon_ia_area:
    'fill 24 24,0 0 24 24;,F,1.75,M11 17l2 2a1 1 0 1 0 3-3M14 14l2.5 2.5a1 1 0 1 0 3-3l-3.88-3.88a3 3 0 0 0-4.24 0l-.88.88a1 1 0 1 1-3-3l2.81-2.81a5.79 5.79 0 0 1 7.06-.87l.47.28a2 2 0 0 0 1.42.25L21 4M21 3l1 11h-2M3 3 2 14l6.5 6.5a1 1 0 1 0 3-3M3 4h8',
  ic_lock_closed:
    'fill 24 24,0 0 24 24;,F,1.75,M5 11h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2zM7 11V7a5 5 0 0 1 10 0v4',
  ic_menu_meatballs:
    'fill 24 24,0 0 24 24;F,,,M10.3 12a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0zM3.3 12a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0zM17.3 12a1.7 1.7 0 1 1 3.4 0a1.7 1.7 0 1 1-3.4 0z',
  ic_message:
    'fill 24 24,0 0 24 24;,F,1.75,M2.992 16.342a2 2 0 0 1 .094 1.167l-1.065 3.29a1 1 0 0 0 1.236 1.168l3.413-.998a2 2 0 0 1 1.099.092 10 10 0 1 0-4.777-4.719M8 12h.01M12 12h.01M16 12h.01',
  ic_open_account:
    'fill 24 24,0 0 24 24;,F,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM8 12h8M12 8v8',
  ic_paper_airplane:
    'fill 24 24,0 0 24 24;,F,1.75,M10.03 15.76a3 3 0 0 0-1.8-1.8l-5.71-2.08a1 1 0 0 1 .1-1.8l17-7a1 1 0 0 1 1.3 1.3l-7 17a1 1 0 0 1-1.86-.04zM20.7 3.3 9.34 14.66',
  ic_pencil_short:
    'fill 24 24,0 0 24 24;,F,1.75,M21.174 6.812a1 1 0 0 0-3.986-3.987L3.842 16.174a2 2 0 0 0-.5.83l-1.321 4.352a.5.5 0 0 0 .623.622l4.353-1.32a2 2 0 0 0 .83-.497zM15 5l4 4',
  ic_pin:
    'fill 24 24,0 0 24 24;,F,1.75,M12 17v5M9 10.76a2 2 0 0 1-1.11 1.79l-1.78.9A2 2 0 0 0 5 15.24V16a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1v-.76a2 2 0 0 0-1.11-1.79l-1.78-.9A2 2 0 0 1 15 10.76V7a1 1 0 0 1 1-1 2 2 0 0 0 0-4H8a2 2 0 0 0 0 4 1 1 0 0 1 1 1z',
  ic_profile:
    'fill 24 24,0 0 24 24;,F,1.75,M17.925 20.056a6 6 0 0 0-11.851.001M8 11a4 4 0 1 1 8 0a4 4 0 1 1-8 0zM2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0z',
  ic_radio_button_selected:
    'fill 24 24,0 0 24 24;,F,1.75,M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z;F,,,M7.25 12a4.75 4.75 0 1 1 9.5 0a4.75 4.75 0 1 1-9.5 0z',
  ic_radio_button_unselected: 'fill 24 24,0 0 24 24;,F,1.75,M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z',
  ic_tab_main:
    'fill 24 24,0 0 24 24;,F,1.75,M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z',
  ic_tab_payments:
    'fill 24 24,0 0 24 24;,F,1.75,M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2zM2 10L22 10M6 14h2',
  ic_tab_trade:
    'fill 24 24,0 0 24 24;,F,1.75,M7 3.5v3.5M7 16v3.5M17 4.5V8M17 14v5.5M5.5 7h3a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1zM15.5 8h3a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1z',
  ic_wallet:
    'fill 24 24,0 0 24 24;,F,1.75,M19 7V4a1 1 0 0 0-1-1H5a2 2 0 0 0 0 4h15a1 1 0 0 1 1 1v4h-3a2 2 0 0 0 0 4h3a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1v-4',
  ic_arrow_down_2: 'fill 16 17,0 -0.75 24 25.5;,F,2,M12 5v14M19 12l-7 7-7-7',
  ic_arrow_up_2: 'fill 16 17,0 -0.75 24 25.5;,F,2,M5 12l7-7 7 7M12 19V5',
  icon_android:
    'fill 16 17,0 -0.75 24 25.5;F,,,M2 18a10 10 0 0 1 20 0zM7.7 14.8L7.71 14.8A1.1 1.1 0 0 0 7.71 12.6L7.7 12.6A1.1 1.1 0 0 0 7.7 14.8zM16.3 14.8L16.31 14.8A1.1 1.1 0 0 0 16.31 12.6L16.3 12.6A1.1 1.1 0 0 0 16.3 14.8z;,F,1.75,M5 5.5l2.3 3.9M19 5.5l-2.3 3.9',
  icon_apple:
    'fill 16 17,0 -0.75 24 25.5;F,,,M21.6 14.2A15 15 0 0 1 18.2 21 3 3 0 0 1 14.6 21.6a5.5 5.5 0 0 0-5.2 0A3 3 0 0 1 5.8 21 15 15 0 0 1 2.6 11.4C2.6 8.2 5.2 6 8 6c1.5 0 2.7.7 4 .7S14.5 6 16.2 6c1.8 0 3.3.8 4.3 2.2a4 4 0 0 0 1.1 6zM12.3 4.9c-.1-2.4 1.7-4.3 4-4.4.2 2.4-1.7 4.5-4 4.4z',
  birthday_stream_watch:
    'fill 21 20,-0.6 0 25.2 24;,F,1.75,M15.033 9.44a.647.647 0 0 1 0 1.12l-4.065 2.352a.645.645 0 0 1-.968-.56V7.648a.645.645 0 0 1 .967-.56zM7 21h10M4 3h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2z',
  golden_may_stream_watch:
    'fill 21 20,-0.6 0 25.2 24;,F,1.75,M15.033 9.44a.647.647 0 0 1 0 1.12l-4.065 2.352a.645.645 0 0 1-.968-.56V7.648a.645.645 0 0 1 .967-.56zM7 21h10M4 3h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2z',
  ic_arrow_left: 'fill 21 20,-0.6 0 25.2 24;,F,1.75,M12 19l-7-7 7-7M19 12H5',
  ic_play:
    'fill 21 20,-0.6 0 25.2 24;F,F,1.5,M5 5a2 2 0 0 1 3.008-1.728l11.997 6.998a2 2 0 0 1 .003 3.458l-12 7A2 2 0 0 1 5 19z',
  ic_avatar:
    'fill 64 64,-4 -4 32 32;#F5F5F5,,,M-4 12a16 16 0 1 1 32 0a16 16 0 1 1-32 0z;F#B3B3B3,,,M6.8 8.6a5.2 5.2 0 1 1 10.4 0a5.2 5.2 0 1 1-10.4 0zM2.1 24.6a11 11 0 0 1 19.8 0 16 16 0 0 1-19.8 0z',
  ic_empty_profile_avatar:
    'fill 64 64,-4 -4 32 32;#F1E1BB,,,M-4 12a16 16 0 1 1 32 0a16 16 0 1 1-32 0z;F#AF9043,,,M6.8 8.6a5.2 5.2 0 1 1 10.4 0a5.2 5.2 0 1 1-10.4 0zM2.1 24.6a11 11 0 0 1 19.8 0 16 16 0 0 1-19.8 0z',
  ic_ios_face_id:
    'fill 64 64,0 0 24 24;,F,1.25,M3 7V5a2 2 0 0 1 2-2h2M17 3h2a2 2 0 0 1 2 2v2M21 17v2a2 2 0 0 1-2 2h-2M7 21H5a2 2 0 0 1-2-2v-2M8 14s1.5 2 4 2 4-2 4-2M9 9h.01M15 9h.01',
  ic_ios_fingerprint:
    'fill 64 64,0 0 24 24;,F,1.25,M12 10a2 2 0 0 0-2 2c0 1.02-.1 2.51-.26 4M14 13.12c0 2.38 0 6.38-1 8.88M17.29 21.02c.12-.6.43-2.3.5-3.02M2 12a10 10 0 0 1 18-6M2 16h.01M21.8 16c.2-2 .131-5.354 0-6M5 19.5C5.5 18 6 15 6 12a6 6 0 0 1 .34-2M8.65 22c.21-.66.45-1.32.57-2M9 6.8a6 6 0 0 1 9 5.2v2',
  ic_calendar_2:
    'fill 16 16,0 0 24 24;,F,2,M8 2v3M16 2v3M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zM3 9h18',
  ic_chevron_down_mini: 'fill 16 16,0 0 24 24;,F,2,M6 9l6 6 6-6',
  ic_transaction_status_error:
    'fill 16 16,0 0 24 24;F#F15A54,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM10.88 7.2L10.88 12.6A1.125 1.125 0 0 0 13.13 12.6L13.13 7.2A1.125 1.125 0 0 0 10.88 7.2zM12 17.9L12.01 17.9A1.3 1.3 0 0 0 12.01 15.3L12 15.3A1.3 1.3 0 0 0 12 17.9z',
  ic_alert_close: 'fill 18 18,0 0 24 24;,F,1.75,M18 6 6 18M6 6l12 12',
  ic_help:
    'fill 18 18,0 0 24 24;,F,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5M12 17h.01',
  ic_info:
    'fill 18 18,0 0 24 24;,F,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM12 16v-4M12 8h.01',
  ic_trophy:
    'fill 8 8,0 0 24 24;F#3C9F7F,F#3C9F7F,1.5,M6.5 2.5h11V9a5.5 5.5 0 0 1-11 0z;,F#3C9F7F,2.5,M6 5H3.2v1.5A3.5 3.5 0 0 0 6.7 10M18 5h2.8v1.5a3.5 3.5 0 0 1-3.5 3.5M12 15v5.5M7.5 21h9',
  ic_x_mark: 'fill 8 8,0 0 24 24;,F#FFFFFF,3,M18 6 6 18M6 6l12 12',
  ic_info_circle_filled:
    'fill 18 19,0 -0.67 24 25.33;F,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM12 8.9L12.01 8.9A1.3 1.3 0 0 0 12.01 6.3L12 6.3A1.3 1.3 0 0 0 12 8.9zM10.88 11.6L10.88 16.8A1.125 1.125 0 0 0 13.13 16.8L13.13 11.6A1.125 1.125 0 0 0 10.88 11.6z',
  ic_transaction_status_warning:
    'fill 18 19,0 -0.67 24 25.33;F#FFA425,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM10.88 7.2L10.88 12.6A1.125 1.125 0 0 0 13.13 12.6L13.13 7.2A1.125 1.125 0 0 0 10.88 7.2zM12 17.9L12.01 17.9A1.3 1.3 0 0 0 12.01 15.3L12 15.3A1.3 1.3 0 0 0 12 17.9z',
  ic_action_trade:
    'fill 25 24,-0.5 0 25 24;,F,1.75,M7 3.5v3.5M7 16v3.5M17 4.5V8M17 14v5.5M5.5 7h3a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1zM15.5 8h3a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1z',
  ic_check_mark: 'fill 25 24,-0.5 0 25 24;,F,1.75,M20 6 9 17l-5-5',
  birthday_ticket:
    'fill 30 20,0 0 30 20;F#DBB454,,,M3.5 0H26.5a3.5 3.5 0 0 1 3.5 3.5V7.25a2.75 2.75 0 0 0 0 5.5V16.5a3.5 3.5 0 0 1-3.5 3.5H3.5a3.5 3.5 0 0 1-3.5-3.5V12.75a2.75 2.75 0 0 0 0-5.5V3.5a3.5 3.5 0 0 1 3.5-3.5z;,#FFFFFF,1.5,M20.5 4v1.5M20.5 9.2v1.6M20.5 14.5V16;#FFFFFF,#FFFFFF,0.8,M11.5 5.2l1.5 3 3.3.5-2.4 2.3.6 3.3-3-1.6-3 1.6.6-3.3L6.7 8.7l3.3-.5z',
  golden_may_ticket:
    'fill 30 20,0 0 30 20;F#FFA425,,,M3.5 0H26.5a3.5 3.5 0 0 1 3.5 3.5V7.25a2.75 2.75 0 0 0 0 5.5V16.5a3.5 3.5 0 0 1-3.5 3.5H3.5a3.5 3.5 0 0 1-3.5-3.5V12.75a2.75 2.75 0 0 0 0-5.5V3.5a3.5 3.5 0 0 1 3.5-3.5z;,#FFFFFF,1.5,M20.5 4v1.5M20.5 9.2v1.6M20.5 14.5V16;#FFFFFF,#FFFFFF,0.8,M11.5 5.2l1.5 3 3.3.5-2.4 2.3.6 3.3-3-1.6-3 1.6.6-3.3L6.7 8.7l3.3-.5z',
  ic_success_toast:
    'fill 40 40,0 0 24 24;F#4ECEA4,,,M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z;,#FFFFFF,2,M8.2 12.3l2.6 2.6 5-5.6',
  ic_warning_toast:
    'fill 40 40,0 0 24 24;F#FFA425,,,M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z;,#FFFFFF,2,M12 7.8v4.8M12 16.1h.01',
  ic_coin_mini:
    'fill 12 12,0 0 24 24;F#FFA425,,,M0.5 12a11.5 11.5 0 1 1 23 0a11.5 11.5 0 1 1-23 0z;#FFDFB1,,,M4 12a8 8 0 1 1 16 0a8 8 0 1 1-16 0z;F#FFA425,F#FFA425,1,M12 7.5l1.4 2.9 3.1.4-2.3 2.2.6 3.1-2.8-1.5-2.8 1.5.6-3.1-2.3-2.2 3.1-.4z',
  ic_subtract:
    'fill 16 15,-0.8 0 25.6 24;F,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM8 13.13L16 13.13A1.125 1.125 0 0 0 16 10.88L8 10.88A1.125 1.125 0 0 0 8 13.13z',
  ic_arrows_diagonal:
    'fill 17 16,-0.75 0 25.5 24;,F,1.75,M3.5 12.5l9-9M7 3.5h5.5V9M20.5 11.5l-9 9M17 20.5h-5.5V15',
  ic_user_2:
    'fill 17 18,0 -0.71 24 25.41;,F,2,M7 8a5 5 0 1 1 10 0a5 5 0 1 1-10 0zM20 21a8 8 0 0 0-16 0',
  ic_transaction_status_approved:
    'fill 19 18,-0.67 0 25.33 24;F#4ECEA4,,,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM6.82 13.21L9.92 16.21A1.125 1.125 0 0 0 11.54 16.15L17.24 9.75A1.125 1.125 0 0 0 15.56 8.25L10.64 13.78L8.38 11.59A1.125 1.125 0 0 0 6.82 13.21z',
  ic_triangel_warning:
    'fill 20 22,0 -1.2 24 26.4;F,,,M10.26 4a2 2 0 0 1 3.48 0l8 14A2 2 0 0 1 20 21H4a2 2 0 0 1-1.73-3zM10.88 9L10.88 13A1.125 1.125 0 0 0 13.13 13L13.13 9A1.125 1.125 0 0 0 10.88 9zM12 18.05L12.01 18.05A1.25 1.25 0 0 0 12.01 15.55L12 15.55A1.25 1.25 0 0 0 12 18.05z',
  ic_new_chat:
    'fill 22 22,0 0 24 24;,F,1.75,M22 17a2 2 0 0 1-2 2H6.828a2 2 0 0 0-1.414.586l-2.202 2.202A.71.71 0 0 1 2 21.286V5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2zM12 8v6M9 11h6',
  ic_foogle_play:
    'fill 28 28,0 0 24 24;F#4285F4,F#4285F4,1.2,M5 3.3v17.4L13.2 12z;F#34A853,F#34A853,1.2,M5 3.3L16.6 9l-3.4 3z;F#EA4335,F#EA4335,1.2,M5 20.7L16.6 15l-3.4-3z;F#FBBC05,F#FBBC05,1.2,M16.6 9l4.6 3-4.6 3-3.4-3z',
  ic_strategy_action_favorite:
    'fill 32 32,0 0 24 24;F#DBB454,F#DBB454,1.75,M11.525 2.295a.53.53 0 0 1 .95 0l2.31 4.679a2.12 2.12 0 0 0 1.595 1.16l5.166.756a.53.53 0 0 1 .294.904l-3.736 3.638a2.12 2.12 0 0 0-.611 1.878l.882 5.14a.53.53 0 0 1-.771.56l-4.618-2.428a2.12 2.12 0 0 0-1.973 0L6.396 21.01a.53.53 0 0 1-.77-.56l.881-5.139a2.12 2.12 0 0 0-.611-1.879L2.16 9.795a.53.53 0 0 1 .294-.906l5.165-.755a2.12 2.12 0 0 0 1.597-1.16z',
  ic_android_face_id:
    'fill 56 56,0 0 24 24;,F,1.25,M3 7V5a2 2 0 0 1 2-2h2M17 3h2a2 2 0 0 1 2 2v2M21 17v2a2 2 0 0 1-2 2h-2M7 21H5a2 2 0 0 1-2-2v-2M8 14s1.5 2 4 2 4-2 4-2M9 9h.01M15 9h.01',
  ic_document:
    'fill 57 57,0 0 24 24;f#AF9043,,,M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2z;,F#AF9043,1.25,M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2zM14 2v5a1 1 0 0 0 1 1h5M10 9H8M16 13H8M16 17H8',
  ticket:
    'fill 70 28,0 0 70 28;F#F1E1BB,,,M5 0H65a5 5 0 0 1 5 5V10.5a3.5 3.5 0 0 0 0 7V23a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5V17.5a3.5 3.5 0 0 0 0-7V5a5 5 0 0 1 5-5z;,#FFFFFF,1.75,M51 5v2M51 10.7v2M51 16v2M51 21.5v1.5;#DBB454,#DBB454,0.8,M60.5 9.3l1.5 3 3.3.5-2.4 2.3.6 3.3-3-1.6-3 1.6.6-3.3-2.4-2.3 3.3-.5z',
  ic_logo:
    'fill 265 48,0 0 265 48;#DBB454,,,M14 0h20a14 14 0 0 1 14 14v20a14 14 0 0 1-14 14h-20a14 14 0 0 1-14-14v-20a14 14 0 0 1 14-14z;#F1E1BB,#F1E1BB,2,M10.5 17h8L24 27.5V38z;#FFFFFF,#FFFFFF,2,M37.5 10h-7.5L24 27.5V38z;F,,,M87.1 42.8L77.9 42.8L66 5.2L72.5 5.2L82.4 36.7L92.5 5.2L98.9 5.2L87.1 42.8M112 43.6Q107.7 43.6 104.5 41.7Q101.3 39.9 99.4 36.6Q97.6 33.3 97.6 29Q97.6 24.4 99.4 21Q101.2 17.6 104.3 15.7Q107.5 13.8 111.7 13.8Q116.1 13.8 119.1 15.9Q122.2 17.9 123.7 21.6Q125.2 25.4 124.8 30.5L118.6 30.5L118.6 28.2Q118.5 23.6 116.9 21.4Q115.3 19.3 111.9 19.3Q108.1 19.3 106.2 21.7Q104.3 24.1 104.3 28.7Q104.3 33 106.2 35.3Q108.1 37.7 111.7 37.7Q114 37.7 115.7 36.7Q117.4 35.6 118.3 33.7L124.5 35.5Q122.9 39.4 119.5 41.5Q116.1 43.6 112 43.6M121.7 30.5L102.3 30.5L102.3 25.7L121.7 25.7L121.7 30.5M136.9 42.8L130.7 42.8L130.7 4.4L136.9 4.4L136.9 42.8M184.4 42.8L178.1 42.8L178.1 25.7Q178.1 22.8 176.7 21.1Q175.3 19.5 172.8 19.5Q171.3 19.5 170.1 20.2Q168.9 20.9 168.2 22.2Q167.5 23.6 167.5 25.4L164.7 23.8Q164.7 20.9 166 18.6Q167.4 16.4 169.7 15.1Q172 13.9 174.8 13.9Q179.4 13.9 181.9 16.7Q184.4 19.5 184.4 24.1L184.4 42.8M150.6 42.8L144.2 42.8L144.2 14.6L149.8 14.6L149.8 23.3L150.6 23.3L150.6 42.8M167.5 42.8L161.2 42.8L161.2 25.8Q161.2 22.8 159.8 21.2Q158.3 19.5 155.9 19.5Q153.5 19.5 152 21.2Q150.6 22.8 150.6 25.4L147.7 23.6Q147.7 20.8 149.1 18.6Q150.5 16.4 152.8 15.2Q155.1 13.9 158 13.9Q161.1 13.9 163.2 15.2Q165.4 16.6 166.4 18.9Q167.5 21.2 167.5 24.1L167.5 42.8M202.7 43.6Q198.5 43.6 195.3 41.7Q192.2 39.8 190.4 36.4Q188.7 33.1 188.7 28.7Q188.7 24.3 190.5 20.9Q192.2 17.6 195.4 15.7Q198.6 13.8 202.7 13.8Q207 13.8 210.1 15.7Q213.3 17.6 215.1 21Q216.8 24.3 216.8 28.7Q216.8 33.1 215 36.4Q213.3 39.8 210.1 41.7Q207 43.6 202.7 43.6M202.7 37.7Q206.5 37.7 208.3 35.2Q210.1 32.7 210.1 28.7Q210.1 24.6 208.3 22.2Q206.4 19.7 202.7 19.7Q200.2 19.7 198.6 20.9Q196.9 22 196.1 24Q195.4 26 195.4 28.7Q195.4 32.8 197.2 35.2Q199.1 37.7 202.7 37.7M228.4 42.8L222 42.8L222 14.6L227.6 14.6L227.6 21.5L226.9 20.6Q227.4 19.2 228.3 18Q229.2 16.8 230.4 16.1Q231.5 15.4 232.7 15Q234 14.6 235.3 14.5Q236.7 14.4 237.9 14.6L237.9 20.5Q236.7 20.1 235 20.2Q233.4 20.4 232.1 21.2Q230.8 21.9 230 23Q229.1 24.1 228.7 25.4Q228.4 26.8 228.4 28.5L228.4 42.8M249.6 43.6Q246.5 43.6 244.4 42.4Q242.3 41.3 241.2 39.3Q240.1 37.4 240.1 35.1Q240.1 33 240.8 31.4Q241.5 29.8 242.9 28.6Q244.3 27.4 246.6 26.6Q248.3 26.1 250.5 25.6Q252.8 25.2 255.5 24.8Q258.2 24.4 261.1 24L258.9 25.3Q258.9 22.4 257.6 21Q256.2 19.6 253.1 19.6Q251.2 19.6 249.4 20.5Q247.6 21.4 246.9 23.5L241.2 21.7Q242.2 18.1 245.1 16Q248.1 13.8 253.1 13.8Q256.8 13.8 259.7 15Q262.5 16.3 263.9 19.1Q264.7 20.6 264.8 22.1Q265 23.7 265 25.5L265 42.8L259.5 42.8L259.5 36.7L260.4 37.7Q258.5 40.7 255.9 42.2Q253.4 43.6 249.6 43.6M250.8 38.6Q253 38.6 254.5 37.8Q256 37.1 256.9 36Q257.8 34.9 258.1 33.9Q258.6 32.7 258.7 31.1Q258.8 29.6 258.8 28.6L260.7 29.2Q257.8 29.6 255.8 30Q253.8 30.3 252.3 30.6Q250.8 30.9 249.7 31.3Q248.6 31.7 247.9 32.2Q247.1 32.7 246.7 33.4Q246.3 34.1 246.3 35Q246.3 36 246.8 36.8Q247.3 37.6 248.3 38.1Q249.4 38.6 250.8 38.6',
  arrows_up_down: 'stroke 20 20,0 0 24 24;,S,1.75,M21 16l-4 4-4-4M17 20V4M3 8l4-4 4 4M7 4v16',
  ic_action_deposit: 'stroke 20 20,0 0 24 24;,S,1.75,M12 17V3M6 11l6 6 6-6M19 21H5',
  ic_action_transfer: 'stroke 20 20,0 0 24 24;,S,1.75,M8 3 4 7l4 4M4 7h16M16 21l4-4-4-4M20 17H4',
  ic_action_withdraw: 'stroke 20 20,0 0 24 24;,S,1.75,M18 9l-6-6-6 6M12 3v14M5 21h14',
  ic_arrow_down_on_square:
    'stroke 20 20,0 0 24 24;,S,1.75,M16 8h2a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2h2M12 2.5v12.5M8.5 11.5l3.5 3.5 3.5-3.5',
  ic_arrow_long_right: 'stroke 20 20,0 0 24 24;,S,1.75,M18 8l4 4-4 4M2 12h20',
  ic_arrow_path:
    'stroke 20 20,0 0 24 24;,S,1.75,M3 12a9 9 0 0 1 9-9 9.75 9.75 0 0 1 6.74 2.74L21 8M21 3v5h-5M21 12a9 9 0 0 1-9 9 9.75 9.75 0 0 1-6.74-2.74L3 16M8 16H3v5',
  ic_book_open:
    'stroke 20 20,0 0 24 24;,S,1.75,M12 5v16M20.001 19A2 2 0 0 0 22 17V5a2 2 0 0 0-1.999-2L16 3.002A5 5 0 0 0 12 5a5 5 0 0 0-4-2H4a2 2 0 0 0-2 2v12a2 2 0 0 0 1.999 2H8a5 5 0 0 1 4 2 5 5 0 0 1 4-2z',
  ic_camera:
    'stroke 20 20,0 0 24 24;,S,1.75,M13.997 4a2 2 0 0 1 1.76 1.05l.486.9A2 2 0 0 0 18.003 7H20a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2h1.997a2 2 0 0 0 1.759-1.048l.489-.904A2 2 0 0 1 10.004 4zM9 13a3 3 0 1 1 6 0a3 3 0 1 1-6 0z',
  ic_document_text:
    'stroke 20 20,0 0 24 24;,S,1.75,M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2zM14 2v5a1 1 0 0 0 1 1h5M10 9H8M16 13H8M16 17H8',
  ic_file:
    'stroke 20 20,0 0 24 24;,S,1.75,M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2zM14 2v5a1 1 0 0 0 1 1h5',
  ic_invalid:
    'stroke 20 20,0 0 24 24;,S#F15A54,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM4.929 4.929 19.07 19.071',
  ic_photo:
    'stroke 20 20,0 0 24 24;,S,1.75,M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-14a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2zM7 9a2 2 0 1 1 4 0a2 2 0 1 1-4 0zM21 15l-3.086-3.086a2 2 0 0 0-2.828 0L6 21',
  ic_play_circle:
    'stroke 20 20,0 0 24 24;,S,1.75,M9 9.003a1 1 0 0 1 1.517-.859l4.997 2.997a1 1 0 0 1 0 1.718l-4.997 2.997A1 1 0 0 1 9 14.996zM2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0z',
  ic_adjustments_horizontal:
    'stroke 24 24,0 0 24 24;,S,1.75,M10 5H3M12 19H3M14 3v4M16 17v4M21 12h-9M21 19h-5M21 5h-7M8 10v4M8 12H3',
  ic_arrow_right_on_rectangle:
    'stroke 24 24,0 0 24 24;,S,1.75,M16 17l5-5-5-5M21 12H9M9 21H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h4',
  ic_arrow_top_right_on_square:
    'stroke 24 24,0 0 24 24;,S,1.75,M15 3h6v6M10 14 21 3M18 13v6a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h6',
  ic_bars_arrow_down: 'stroke 24 24,0 0 24 24;,S,1.75,M3 16l4 4 4-4M7 20V4M11 4h10M11 8h7M11 12h4',
  ic_chat:
    'stroke 24 24,0 0 24 24;,S,1.75,M22 17a2 2 0 0 1-2 2H6.828a2 2 0 0 0-1.414.586l-2.202 2.202A.71.71 0 0 1 2 21.286V5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2zM7 11h10M7 15h6M7 7h8',
  ic_checkbox_unchecked_1:
    'stroke 24 24,0 0 24 24;,S#B3B3B3,1.75,M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4v-10a4 4 0 0 1 4-4z',
  ic_clock: 'stroke 24 24,0 0 24 24;,S,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM12 6v6l4 2',
  ic_hand_thumb_down:
    'stroke 24 24,0 0 24 24;,S,1.75,M9 18.12 10 14H4.17a2 2 0 0 1-1.92-2.56l2.33-8A2 2 0 0 1 6.5 2H20a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-2.76a2 2 0 0 0-1.79 1.11L12 22a3.13 3.13 0 0 1-3-3.88M17 14V2',
  ic_hand_thumb_up:
    'stroke 24 24,0 0 24 24;,S,1.75,M15 5.88 14 10h5.83a2 2 0 0 1 1.92 2.56l-2.33 8A2 2 0 0 1 17.5 22H4a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h2.76a2 2 0 0 0 1.79-1.11L12 2a3.13 3.13 0 0 1 3 3.88M7 10v12',
  ic_pencil_short_2:
    'stroke 24 24,0 0 24 24;,S,1.75,M21.174 6.812a1 1 0 0 0-3.986-3.987L3.842 16.174a2 2 0 0 0-.5.83l-1.321 4.352a.5.5 0 0 0 .623.622l4.353-1.32a2 2 0 0 0 .83-.497zM15 5l4 4',
  ic_power: 'stroke 24 24,0 0 24 24;,S,1.75,M12 2v10M18.4 6.6a9 9 0 1 1-12.77.04',
  ic_question_mark_circle:
    'stroke 24 24,0 0 24 24;,S,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5M12 17h.01',
  ic_share:
    'stroke 24 24,0 0 24 24;,S,1.75,M15 5a3 3 0 1 1 6 0a3 3 0 1 1-6 0zM3 12a3 3 0 1 1 6 0a3 3 0 1 1-6 0zM15 19a3 3 0 1 1 6 0a3 3 0 1 1-6 0zM8.59 13.51L15.42 17.49M15.41 6.51L8.59 10.49',
  ic_square_2_stack:
    'stroke 24 24,0 0 24 24;,S,1.75,M10 8h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2zM4 16c-1.1 0-2-.9-2-2V4c0-1.1.9-2 2-2h10c1.1 0 2 .9 2 2',
  ic_arrow_long_up: 'stroke 21 20,-0.6 0 25.2 24;,S,1.75,M8 6l4-4 4 4M12 2v20',
  ic_arrow_trending_up: 'stroke 21 20,-0.6 0 25.2 24;,S,1.75,M16 7h6v6M22 7l-8.5 8.5-5-5L2 17',
  ic_arrow_up_on_square:
    'stroke 21 20,-0.6 0 25.2 24;,S,1.75,M16 8h2a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2h2M12 15V2.5M8.5 6l3.5-3.5L15.5 6',
  ic_stop_circle:
    'stroke 21 20,-0.6 0 25.2 24;,S,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM10 9h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1z',
  ic_trash:
    'stroke 21 20,-0.6 0 25.2 24;,S,1.75,M10 11v6M14 11v6M19 6v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V6M3 6h18M8 6V4a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2',
  ic_x_circle:
    'stroke 21 20,-0.6 0 25.2 24;,S,1.75,M2 12a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM15 9l-6 6M9 9l6 6',
  ic_strategy_action_not_copiable:
    'stroke 32 32,0 0 24 24;,S#B3B3B3,1.75,M12 18L18 12M10 8h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2zM4 16c-1.1 0-2-.9-2-2V4c0-1.1.9-2 2-2h10c1.1 0 2 .9 2 2',
  ic_strategy_action_not_favorite:
    'stroke 32 32,0 0 24 24;,S#B3B3B3,1.75,M11.525 2.295a.53.53 0 0 1 .95 0l2.31 4.679a2.12 2.12 0 0 0 1.595 1.16l5.166.756a.53.53 0 0 1 .294.904l-3.736 3.638a2.12 2.12 0 0 0-.611 1.878l.882 5.14a.53.53 0 0 1-.771.56l-4.618-2.428a2.12 2.12 0 0 0-1.973 0L6.396 21.01a.53.53 0 0 1-.77-.56l.881-5.139a2.12 2.12 0 0 0-.611-1.879L2.16 9.795a.53.53 0 0 1 .294-.906l5.165-.755a2.12 2.12 0 0 0 1.597-1.16z',
  ic_checkbox_unchecked:
    'stroke 36 36,0 0 24 24;,S#B3B3B3,1.75,M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4v-10a4 4 0 0 1 4-4z',
  ic_ram_2:
    'stroke 36 36,0 0 24 24;,S#DBB454,1.5,M18 5h4M20 3v4M20.985 12.486a9 9 0 1 1-9.473-9.472c.405-.022.617.46.402.803a6 6 0 0 0 8.268 8.268c.344-.215.825-.004.803.401',
  ic_history:
    'stroke 22 22,0 0 24 24;,S,1.75,M3 12a9 9 0 1 0 9-9 9.75 9.75 0 0 0-6.74 2.74L3 8M3 3v5h5M12 7v5l4 2',
  ic_arrow_right2: 'stroke 25 24,-0.5 0 25 24;,S,1.75,M5 12h14M12 5l7 7-7 7',
  ic_arrow_down_tray:
    'stroke 25 25,0 0 24 24;,S,1.75,M12 15V3M21 15v4a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-4M7 10l5 5 5-5',
  ic_ram:
    'stroke 36 20,-9.6 0 43.2 24;,S#DBB454,1.75,M20.985 12.486a9 9 0 1 1-9.473-9.472c.405-.022.617.46.402.803a6 6 0 0 0 8.268 8.268c.344-.215.825-.004.803.401M-8 12h6M26 12h6',
  ic_gift:
    'stroke 65 65,0 0 24 24;,S#DBB454,1.25,M12 7v14M20 11v8a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-8M7.5 7a1 1 0 0 1 0-5A4.8 8 0 0 1 12 7a4.8 8 0 0 1 4.5-5 1 1 0 0 1 0 5M4 7h16a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-16a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1z',
  birth_task_1:
    'both 40 40,-10 -10 44 44;#F8F0DD,,,M-10 12a22 22 0 1 1 44 0a22 22 0 1 1-44 0z;#FFFFFF,,,M8 1h8a2.5 2.5 0 0 1 2.5 2.5v17a2.5 2.5 0 0 1-2.5 2.5h-8a2.5 2.5 0 0 1-2.5-2.5v-17a2.5 2.5 0 0 1 2.5-2.5z;,S#AF9043,2,M8 1h8a2.5 2.5 0 0 1 2.5 2.5v17a2.5 2.5 0 0 1-2.5 2.5h-8a2.5 2.5 0 0 1-2.5-2.5v-17a2.5 2.5 0 0 1 2.5-2.5zM8.7 12l2.3 2.3 4.3-4.6',
  ic_android_fingerprint:
    'both 40 40,0 0 24 24;,S,1.5,M12 10a2 2 0 0 0-2 2c0 1.02-.1 2.51-.26 4M14 13.12c0 2.38 0 6.38-1 8.88M17.29 21.02c.12-.6.43-2.3.5-3.02M2 12a10 10 0 0 1 18-6M2 16h.01M21.8 16c.2-2 .131-5.354 0-6M5 19.5C5.5 18 6 15 6 12a6 6 0 0 1 .34-2M8.65 22c.21-.66.45-1.32.57-2M9 6.8a6 6 0 0 1 9 5.2v2',
  ic_error_toast:
    'both 40 40,0 0 24 24;F#F15A54,,,M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z;,#FFFFFF,2,M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4',
  ic_make_deposit:
    'both 54 54,-10 -10 44 44;#F8F0DD,,,M-10 12a22 22 0 1 1 44 0a22 22 0 1 1-44 0z;f#AF9043,,,M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1V8a1 1 0 0 0-1-1H5a2 2 0 0 1-2-2z;,S#AF9043,1.75,M19 7V4a1 1 0 0 0-1-1H5a2 2 0 0 0 0 4h15a1 1 0 0 1 1 1v4h-3a2 2 0 0 0 0 4h3a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1v-4',
  ic_make_order_easy:
    'both 54 54,-10 -10 44 44;#F8F0DD,,,M-10 12a22 22 0 1 1 44 0a22 22 0 1 1-44 0z;f#AF9043,,,M5.5 7h3a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1zM15.5 8h3a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1z;,S#AF9043,1.75,M7 3.5v3.5M7 16v3.5M17 4.5V8M17 14v5.5M5.5 7h3a1 1 0 0 1 1 1v7a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1zM15.5 8h3a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1z',
  ic_open_trading_platform:
    'both 54 54,-10 -10 44 44;#F8F0DD,,,M-10 12a22 22 0 1 1 44 0a22 22 0 1 1-44 0z;f#AF9043,,,M4 3h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2z;,S#AF9043,1.75,M4 3h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2zM8 21h8M12 17v4M6.5 12l3-3 2.5 2.5 5-5',
  ic_ramadan_check: 'both 25 24,-0.5 0 25 24;,S#B3B3B3,1.75,M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z',
  ic_ramadan_check_2:
    'both 25 24,-0.5 0 25 24;F#DBB454,,,M3 12a9 9 0 1 1 18 0a9 9 0 1 1-18 0z;,#FFFFFF,2,M8.2 12.3l2.6 2.6 5-5.6',
  ic_strategy_action_copiable:
    'both 32 32,0 0 24 24;f#AF9043,,,M10 8h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2z;,S#AF9043,1.75,M12 15l2 2 4-4M10 8h10a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2h-10a2 2 0 0 1-2-2v-10a2 2 0 0 1 2-2zM4 16c-1.1 0-2-.9-2-2V4c0-1.1.9-2 2-2h10c1.1 0 2 .9 2 2',
  ic_target:
    'both 32 32,0 0 24 24;#FFFFFF,,,M0 12a12 12 0 1 1 24 0a12 12 0 1 1-24 0z;,S#AF9043,1.75,M3.5 12a8.5 8.5 0 1 1 17 0a8.5 8.5 0 1 1-17 0zM7.5 12a4.5 4.5 0 1 1 9 0a4.5 4.5 0 1 1-9 0z;F#AF9043,,,M10.5 12a1.5 1.5 0 1 1 3 0a1.5 1.5 0 1 1-3 0z',
  icver_check: 'both 20 20,0 0 24 24;,S#FFFFFF,3,M20 6 9 17l-5-5',
  ic_checkbox_checked_1:
    'both 24 24,0 0 24 24;#FFFFFF,,,M7.5 4.5h9a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3h-9a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3z;F#DBB454,,,M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4v-10a4 4 0 0 1 4-4zM6.9 13.12L10 16.12A1 1 0 0 0 11.45 16.07L17.15 9.67A1 1 0 0 0 15.65 8.33L10.65 13.96L8.3 11.68A1 1 0 0 0 6.9 13.12z;,S#DBB454,1.75,M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4v-10a4 4 0 0 1 4-4z',
  ic_checkbox_checked:
    'both 36 36,0 0 24 24;#FFFFFF,,,M7.5 4.5h9a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3h-9a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3z;F#DBB454,,,M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4v-10a4 4 0 0 1 4-4zM6.9 13.12L10 16.12A1 1 0 0 0 11.45 16.07L17.15 9.67A1 1 0 0 0 15.65 8.33L10.65 13.96L8.3 11.68A1 1 0 0 0 6.9 13.12z;,S#DBB454,1.75,M7 3h10a4 4 0 0 1 4 4v10a4 4 0 0 1-4 4h-10a4 4 0 0 1-4-4v-10a4 4 0 0 1 4-4z',
  ic_upload_document:
    'both 49 49,0 0 24 24;f#DBB454,,,M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2z;,S#DBB454,1.25,M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.704.706l3.588 3.588A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2zM14 2v5a1 1 0 0 0 1 1h5M12 12v6M15 15l-3-3-3 3',
};

/** Pictures by their size in pixels. */
export const pictureSizes =
  '324x300 _b_g__prizes _p_a_p_t__i_m_a_c__p_r_o__s_m_a_l_l _p_a_p_t__u_s_d_10000__s_m_a_l_l golden_may_bg_prizes;363x327 _p_a_p_t__a_i_r__p_o_d_s__b_i_g birthday_pods golden_may_pods;180x180 _p_a_p_t__a_i_r__p_o_d_s__s_m_a_l_l _p_a_p_t__a_p_p_l_e__w_a_t_c_h__s_m_a_l_l _p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__s_m_a_l_l _p_a_p_t__i_p_h_o_n_e_17__s_m_a_l_l _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__s_m_a_l_l _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__s_m_a_l_l _p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__s_m_a_l_l _p_a_p_t__s_m_a_r_t_p_h_o_n_e__s_m_a_l_l _p_a_p_t__u_s_d_5__s_m_a_l_l _prizes__cards _prizes__cards_10 _prizes__cards_11 _prizes__cards_2 _prizes__cards_3 _prizes__cards_4 _prizes__cards_5 _prizes__cards_6 _prizes__cards_7 _prizes__cards_8 _prizes__cards_9 golden_may_prizes_cards golden_may_prizes_cards_10 golden_may_prizes_cards_11 golden_may_prizes_cards_2 golden_may_prizes_cards_3 golden_may_prizes_cards_4 golden_may_prizes_cards_5 golden_may_prizes_cards_6 golden_may_prizes_cards_7 golden_may_prizes_cards_8 golden_may_prizes_cards_9;354x270 _p_a_p_t__a_p_p_l_e__w_a_t_c_h__b_i_g;293x420 _p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__b_i_g;234x300 _p_a_p_t__c_h_r_i_s_t_m_a_s__t_r_e_e__s_m_a_l_l;255x282 _p_a_p_t__g_o_l_d_e_n__b_a_r_1_g__b_i_g;309x384 _p_a_p_t__i_m_a_c__p_r_o__b_i_g birthday_super_price golden_may_super_price;417x360 _p_a_p_t__i_p_h_o_n_e_17__b_i_g;234x291 _p_a_p_t__m_a_c_b_o_o_k__p_r_o__b_i_g birthday_mac_book golden_may_mac_book;180x167 _p_a_p_t__m_a_c_b_o_o_k__p_r_o__s_m_a_l_l;276x204 _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o__b_i_g birthday_galaxy_book golden_may_galaxy_book;504x270 _p_a_p_t__s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h__b_i_g birthday_watch golden_may_watch;360x360 _p_a_p_t__s_a_m_s_u_n_g__s25__u_l_t_r_a__b_i_g birthday_5_usd golden_may_5_usd ic_env_sad illustration_docs;270x294 _p_a_p_t__s_m_a_r_t_p_h_o_n_e__b_i_g;636x420 _p_a_p_t__u_s_d_10000__b_i_g;288x300 _p_a_p_t__u_s_d_5__b_i_g;241x240 birthday_complete birthday_join_contest birthday_trade_lots birthday_win golden_may_complete golden_may_join_contest golden_may_trade_lots golden_may_win;360x270 birthday_complete_tasks birthday_trade_and_get_tickets golden_may_complete_tasks golden_may_trade_and_get_tickets;1029x585 birthday_content golden_may_content;345x288 birthday_crown golden_may_crown;342x270 birthday_gift_box golden_may_gift_box;273x282 birthday_golder_10g golden_may_golder_10g;60x60 birthday_link golden_may_link;225x228 birthday_phone golden_may_phone;228x225 birthday_s25 golden_may_s25;96x96 birthday_task_1 birthday_task_2 birthday_task_3 birthday_task_4 birthday_task_5 birthday_task_6 golden_may_task_1 golden_may_task_2 golden_may_task_3 golden_may_task_4 golden_may_task_5 golden_may_task_6 meta_trader_logo;120x120 birthday_task_11 birthday_task_12 birthday_task_13 birthday_task_14 birthday_task_15 golden_may_task_11 golden_may_task_12 golden_may_task_13 golden_may_task_14 golden_may_task_15 kanker new_year_task_fb_share_tree nour_fe post_instagram ya_ya;174x276 birthday_watch_2 golden_may_watch_2;1029x1029 checked_mark email enable_notification face_id permission safety time trading transaction velmora;361x360 contest_over contest_over_regular ic_contst_winner_regular;762x660 currency empty_strategies ic_twofa_verify initial_fund leverage shield shield_bump;541x540 deposit_fail;544x540 deposite_pending;600x600 empty_search filter_noresult gear_update questionmark ramadan_sheet_ill success_brand success_green;601x600 empty_tickets new_year_finished;606x210 ended;349x370 finish;128x128 first;1029x210 home_widget home_widget_bg;318x210 home_widget_raffle;421x273 ic_cards_back ic_cards_front;391x390 ic_closed_account ic_metatrader_prepare;97x96 ic_coin;205x186 ic_contest_trade ic_contest_trade_event;205x205 ic_contest_win_prize ic_contest_win_prize_event;283x282 ic_disqualified;282x282 ic_disqualified_2;384x384 ic_empty_archive_accounts;205x204 ic_join_contest ic_join_contest_event;144x143 ic_medal;193x190 ic_medal_regular;519x519 ic_twofa_alert;414x459 illustration_all_contests_widget;433x348 illustration_blurry illustration_cropped illustration_light_leak;432x476 illustration_bonus_111;763x660 illustration_bonus_sheet illustration_fix_rate;433x349 illustration_clean;343x245 illustration_contest_congrats_back;1029x252 illustration_contest_deposit_banner;686x320 illustration_contest_header;686x600 illustration_contest_join_header;686x140 illustration_contest_money_banner;320x210 illustration_contest_prize_1 illustration_contest_prize_2 illustration_contest_prize_3 illustration_contest_prize_4 illustration_contest_prize_5;343x142 illustration_contest_prize_6 illustration_contest_prize_banner;686x292 illustration_contest_widget_1;686x260 illustration_contest_widget_2 illustration_contest_widget_3;480x282 illustration_deposit_bonus;806x395 illustration_deposit_bonus_75;762x762 illustration_error;570x510 illustration_gift_widget;601x601 illustration_post_deposit;385x384 illustration_verification;1029x600 illustration_zuziziro_banner;144x144 investor_board_top_tip_1 investor_board_top_tip_2 investor_board_top_tip_3;240x240 join_contest_tree;112x111 medal_1 medal_2 medal_3 medal_4 medal_5;120x119 medal_10 medal_6 medal_7 medal_8 medal_9;1029x543 new_contest_card;536x526 new_year_final;1584x1515 new_year_gold new_year_green new_year_platinum new_year_silver;873x1236 onboarding_1 onboarding_2 onboarding_3 onboarding_4;420x360 partner_contest_banner;28x27 point;415x371 prize;489x210 results;508x273 widget_new_year;450x450 winner_cup;1029x555 winner_stars;838x390 you_pic';

/** Local pictures, by the names that screens give them. */
export const localPictureSizes =
  '168x168 ai_tab_icon;1028x414 background_prizes;1029x1326 base_tree;360x360 birthday_prizes_2_bg golden_may_prizes_2_bg golden_may_waiting;645x360 birthday_prizes_bg golden_may_prizes_bg;1029x420 birthday_super_prize_bg ramadan_opportunity_1 ramadan_opportunity_2 ramadan_opportunity_3;1029x870 bonus_150_banner_bg;144x144 bonus_150_bg_steps;540x540 bonus_150_claim_funds bonus_150_sheet_cup bonus_150_sheet_fireworks bonus_150_sheet_gift bonus_150_sheet_thumbs_up;981x240 bonus_150_coin_image_final bonus_150_coins bonus_150_final;60x60 bonus_150_day_completed bonus_150_day_not_completed ic_minus ic_plus ic_widget_lock;300x300 bonus_150_disqualified;70x114 bonus_150_flash;1005x480 bonus_150_instruments;360x621 bonus_150_learn;1029x540 bonus_150_lesson_day_forex_1 investor_area_top ramanad_widget_3;1029x444 bonus_150_lesson_day_forex_2;1029x165 bonus_150_lesson_day_forex_3;1029x885 bonus_150_lesson_day_forex_4 bonus_150_lesson_metals_crypto_day_one_1 bonus_150_lesson_metals_oils_day_one_2 bonus_150_lesson_metals_oils_day_two_2;1125x540 bonus_150_lesson_day_one_1 bonus_150_lesson_day_one_4 bonus_disqualified;1029x975 bonus_150_lesson_day_one_2_android;1029x978 bonus_150_lesson_day_one_2_ios;1029x2193 bonus_150_lesson_day_one_3_android bonus_150_lesson_day_one_5_android bonus_150_lesson_day_one_5_ios bonus_150_lesson_day_one_6_android;1029x2142 bonus_150_lesson_day_one_3_ios;1029x2115 bonus_150_lesson_day_one_6_ios;1029x2286 bonus_150_lesson_day_one_7_ios;1029x2298 bonus_150_lesson_day_one_8_ios;1029x321 bonus_150_lesson_day_stocks_1;1029x735 bonus_150_lesson_day_two_forex_2;1029x696 bonus_150_lesson_day_two_forex_3;1029x792 bonus_150_lesson_metals_crypto_day_two_1;1029x348 bonus_150_lesson_metals_oils_day_one_1;1029x240 bonus_150_lesson_metals_oils_day_two_1;1023x645 bonus_150_lesson_stocks_day_two_1;1029x573 bonus_150_lesson_stocks_day_two_2;1026x675 bonus_150_lesson_stocks_indices_pullback;1053x660 bonus_150_main_image;1125x390 bonus_150_solid_image;72x72 bonus_150_type_crypto bonus_150_type_forex bonus_150_type_metals bonus_150_type_stocks my_toys_icon;360x600 bonuse_150_boosters;180x180 boost_img golden_apple_watch_small golden_crowns_5_small golden_may_gold_100_small golden_may_iphone_17_small golden_may_s26_small golden_may_yamaha_small golden_samsung_a55_small golden_usd_333_small golden_usd_33_small golden_usd_5_small;84x84 boosters_coin;120x120 bottom_bar_info bottom_bar_my_tree bottom_bar_top ic_ornaments;210x185 bottom_bar_store;1020x690 c_1 sa_1 ta_1;570x690 c_2 c_5 c_6 sa_2;1035x690 c_3 c_4 c_7 c_8 sa_3 sa_4 sa_5 sa_6 sa_7 ta_2 ta_3 ta_4 ta_5 ta_6 ta_7 ta_8;73x72 check_circle;2647x1296 counter_frame;600x360 golden_apple_watch golden_may_gold_100 golden_may_yamaha_big;360x300 golden_crowns_5 golden_may_iphone_17 golden_may_s26 golden_samsung_a55 golden_samsung_watch golden_usd_5;600x600 golden_empty_ticket;240x240 golden_how_it_1 golden_how_it_2 golden_how_it_4 lvl_1_1 lvl_1_10 lvl_1_11 lvl_1_12 lvl_1_2 lvl_1_3 lvl_1_4 lvl_1_5 lvl_1_6 lvl_1_7 lvl_1_8 lvl_1_9 lvl_2_1 lvl_2_2 lvl_2_3 lvl_2_4 lvl_2_5 lvl_2_6 lvl_2_7 lvl_2_8 lvl_2_9 lvl_3_1 lvl_3_2 lvl_3_3 lvl_3_4 lvl_3_5 lvl_3_6 lvl_3_7;213x213 golden_how_it_3;1372x280 golden_may_active golden_may_raffle golden_may_result;1029x210 golden_may_banner golden_may_banner_anniversary2026Active golden_may_banner_anniversary2026Ended golden_may_banner_anniversary2026Results new_year_banner;420x210 golden_may_complete golden_may_trade;1029x585 golden_may_contest_card ramadan_item;163x163 golden_may_galaxy_watch_small;1029x480 golden_may_toyota_big;342x300 golden_may_toyota_small;600x300 golden_usd_33 golden_usd_333;366x65 header_logo;63x63 ic_coin;294x144 ic_slot_machine_counter;243x120 ic_slot_machine_small;78x78 ic_widget_lock_active;456x198 level_1_can_upgrade_to_2 level_2_can_upgrade_to_3 levels_1 levels_2 levels_3;1200x800 linesBg;840x1080 PACTT_CACTUS_lvl_1 PACTT_CACTUS_lvl_2 PACTT_CACTUS_lvl_3 PACTT_MANGO_lvl_1 PACTT_MANGO_lvl_2 PACTT_MANGO_lvl_3 PACTT_MODERN_lvl_1 PACTT_MODERN_lvl_2 PACTT_MODERN_lvl_3 PACTT_PALM_lvl_1 PACTT_PALM_lvl_2 PACTT_PALM_lvl_3 PACTT_PINE_lvl_1 PACTT_PINE_lvl_2 PACTT_PINE_lvl_3 trees_frame;1030x2133 ram_pattern;1029x744 ramadan_2025_p;1029x990 ramadan_final_main;1003x324 ramadan_widget_5;1029x324 ramadan_widget_5_2;444x210 ramanad_widget_1;579x210 ramanad_widget_2;686x440 ramanad_widget_4';
