import { translate } from '@/localization/i18n';
import { formatNumber, numberFormat } from './numbers';
import { textOf } from './textOf';

const UNLIMITED_LEVERAGE = '210000000';
const NO_BREAK_SPACE = '\u00a0';

type Amount = number | string;

// Stablecoins such as USDT are no codes that a number format takes.
const isCurrencyCode = (currency: string) => /^[a-z]{3}$/i.test(currency);

/** Coins of which a small part is worth money. Number formats would give them two decimals. */
const coins = ['BTC', 'ETH', 'LTC', 'BCH', 'XRP', 'BNB', 'SOL', 'TRX', 'TON', 'XMR'];

/** As many as are worth reading. */
export const coinDecimals = 8;

/** Currencies in which nobody pays a part of one. */
const wholeCurrencies = ['CLP', 'IDR', 'JPY', 'KRW', 'UGX', 'VND', 'XAF', 'XOF'];

/** How many decimals an amount takes; any number where nothing speaks against it. */
export const decimalsOf = (currency = '') =>
  wholeCurrencies.includes(currency.toUpperCase()) ? 0 : undefined;

/** Rounded money text: "$1,234.5", "-$5.00", "CHF 1,500.25", "BTC 0.00078". */
export function toCurrency(value?: Amount, currency?: string, minimumDecimals?: number) {
  const number = value === '' ? Number.NaN : Number(value);
  if (!Number.isFinite(number)) return typeof value === 'string' ? value : 'N/A';
  const code = currency || 'USD';
  if (!isCurrencyCode(code)) return `${value} ${textOf(code) ?? ''}`.trim();
  const minimumFractionDigits = minimumDecimals || (number < 0 ? 2 : 0);
  const format = numberFormat({
    style: 'currency',
    currency: code,
    minimumFractionDigits,
    maximumFractionDigits: coins.includes(code.toUpperCase())
      ? Math.max(coinDecimals, minimumFractionDigits)
      : undefined,
  });
  return format.format(number || 0); // "|| 0": no "-$0" for a text such as "-0"
}

/** As `toCurrency`, but "N/A" for a missing value and the number 0. The text "0" is a value. */
export const formatCurrency = (value?: Amount, currency?: string, minimumDecimals?: number) =>
  value ? toCurrency(value, currency, minimumDecimals) : 'N/A';

export const walletBalance = (wallet: { balance: string; currency: string }) =>
  toCurrency(wallet.balance, wallet.currency);

/** "$" for USD, "IDR" for a currency without a sign. */
export function toSymbol(currency?: string) {
  if (currency?.length === 1 || currency === 'USDT' || currency === 'USDC') return currency;
  return toCurrency(0, currency).replace(/\s?\d+/, '');
}

/** "1.5e-7" as "0.00000015", without arithmetic that could change a digit. */
export function expandExponent(amount: string) {
  const parts = /^(-?)(\d+)(?:\.(\d+))?e([+-]?\d{1,3})$/i.exec(amount);
  if (!parts) return amount;
  const [, minus = '', integer = '', fraction = '', exponent] = parts;
  const digits = integer + fraction;
  const point = integer.length + Number(exponent);
  if (point <= 0) return `${minus}0.${'0'.repeat(-point)}${digits}`;
  if (point >= digits.length) return minus + digits.padEnd(point, '0');
  return `${minus}${digits.slice(0, point)}.${digits.slice(point)}`;
}

/** Exact money text, never rounded: every decimal that the backend sent. */
export function formatPaymentAmount(value: Amount, currency?: string) {
  const amount = expandExponent(String(value));
  const parts = /^(-?)(\d+)(?:\.(\d+))?$/.exec(amount);
  if (!parts) return toCurrency(value, currency);
  const code = currency || 'USD';
  if (!isCurrencyCode(code)) return `${amount} ${code}`;

  const [, minus = '', digits = '', decimals = ''] = parts;
  const integer = digits.replace(/^0+(?=\d)/, '').replace(/\B(?=(\d{3})+$)/g, ',');
  const fraction = decimals.replace(/0+$/, '').padEnd(minus ? 2 : 0, '0');
  const number = fraction ? `${integer}.${fraction}` : integer;
  const one = numberFormat({
    style: 'currency',
    currency: code,
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  }).format(minus ? -1 : 1);
  const sign = /^-?([A-Z]{3})\s/.exec(one)?.[1];
  return sign ? minus + number + NO_BREAK_SPACE + sign : one.replace('1', number);
}

export function leverageTitle(leverage?: string) {
  if (!leverage) return '';
  return leverage === UNLIMITED_LEVERAGE ? '1:UNLIMITED' : `1:${leverage}`;
}

/** "PAAP_MT5" as "MT5". */
export const platformToUI = (platform?: string) =>
  (textOf(platform) ?? '').replace('PAAP_', '').replace('PLATFORM_', '').replace('ACCOUNT_', '');

/** The key of a tariff's title; the name itself for a tariff without one. */
export function tariffToLocale(tariff: string) {
  switch (tariff) {
    case 'standard':
    case 'demoStandard':
      return 'demoAccountStandardTypeTitle';
    case 'cent':
    case 'demoCent':
      return 'demoAccountCentTypeTitle';
    case 'pro':
    case 'demoPro':
      return 'demoAccountProTypeTitle';
    case 'demoContests':
      return 'ACCOUNT_TYPE_DEMO_CONTEST';
    default:
      return textOf(tariff) ?? '';
  }
}

/** "demoStandard" as "Standard". */
export const fixTariffName = (tariff?: string) => (textOf(tariff) ?? '').replace('demo', '');

/** The N of a fixed rate 1:N, if it is one. */
export function fixRateAmount(value?: Amount) {
  const rate = Number(value);
  return Number.isFinite(rate) && rate > 0 ? rate : undefined;
}

export function fixRateTitle(value: Amount) {
  const rate = fixRateAmount(value);
  return `1:${rate ? formatNumber(rate, 3) : value}`;
}

export function fixRateLabel(value?: Amount) {
  const rate = fixRateAmount(value);
  return rate ? translate('fixRateValue', { rate: fixRateTitle(rate) }) : translate('fixedRate');
}
