/*
 * Looks up a hint by name, translates its texts and shows them in the shared help sheet with one
 * close button. The table holds translation keys, not finished text, so the language is settled at
 * the moment of showing. Its keys are also the type of the names that callers may pass, so a new
 * entry can be used at once.
 */
import { showHelp } from '@/components/sheets/showHelp';
import type { IconName } from '@/icons/IconView';
import { type TranslationKey, translate } from '@/localization/i18n';

interface Hint {
  /**
   * Not unique: both login hints share one, and so do both leverage hints.
   */
  eventName: string;
  title: TranslationKey;
  message: TranslationKey;
  illustration?: IconName;
}

/**
 * Checked against Hint without being widened to it, so the exact keys remain for TradingHint. The
 * two leverage entries differ only in their message.
 */
const hints = {
  login: {
    eventName: 'bottomsheet_hint_login',
    title: 'MTLogin',
    message: 'MTLoginDescription',
  },
  bonusLogin: {
    eventName: 'bottomsheet_hint_login',
    title: 'login',
    message: 'MTLoginDescription',
  },
  password: {
    eventName: 'bottomsheet_hint_password',
    title: 'MTPassword',
    message: 'MTPasswordDescription',
  },
  accountType: {
    eventName: 'bottomsheet_hint_account_type',
    title: 'accountType',
    message: 'accountTypeDescription',
  },
  platform: {
    eventName: 'bottomsheet_hint_trading_platform',
    title: 'tradingPlatform',
    message: 'tradingPlatformDescription',
    illustration: 'checked_mark',
  },
  currency: {
    eventName: 'bottomsheet_hint_account_currency',
    title: 'accountCurrency',
    message: 'accountCurrencyDescription',
    illustration: 'currency',
  },
  newLeverage: {
    eventName: 'bottomsheet_hint_account_leverage',
    title: 'accountLeverage',
    message: 'accountLeverageDescription',
    illustration: 'leverage',
  },
  leverage: {
    eventName: 'bottomsheet_hint_account_leverage',
    title: 'accountLeverage',
    message: 'accountLeverageHint',
    illustration: 'leverage',
  },
  initialFunds: {
    eventName: 'bottomsheet_hint_initial_amount',
    title: 'initialFundsAmount',
    message: 'initialFundsAmountDescription',
    illustration: 'initial_fund',
  },
  fixRate: {
    eventName: 'bottomsheet_hint_fixrate',
    title: 'fixRate',
    message: 'fixRateDescription',
    illustration: 'illustration_fix_rate',
  },
  swapFree: {
    eventName: 'bottomsheet_hint_swap_free',
    title: 'swapFree',
    message: 'swapFreeDescription',
  },
} satisfies Record<string, Hint>;

export type TradingHint = keyof typeof hints;

/** Explains a term of trading accounts; a finished message takes the place of the usual one. */
export function showTradingHint(name: TradingHint, message?: string) {
  // Widened here, so that entries with and without an illustration are handled alike.
  const hint: Hint = hints[name];
  // The spread comes first, so the translated title and message replace the keys of the same name.
  // A given message is used as it stands, even an empty one; only a missing one falls back to the
  // table.
  showHelp({
    ...hint,
    scale: 3,
    title: translate(hint.title),
    message: message ?? translate(hint.message),
    buttons: [{ title: translate('close') }],
  });
}
