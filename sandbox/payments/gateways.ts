/*
 * Holds the list of deposit gateways with their forms and works out which amounts each will take.
 * Forms are put together from shared field builders and validators, which the app receives as
 * plain data. A gateway states its limits once, in its own currency; limitsIn converts and rounds
 * them for the purse in which the customer types, and isWithinLimits tests a sum against that
 * result. The precisions table serves both the amount field and this rounding, so the form and the
 * check agree on the smallest step.
 */
import type {
  FormField,
  FormValidator,
  PaymentForm,
  PaymentGateway,
} from '../../src/core/payments/types.ts';
import type { LogoName } from './logos.ts';
import { currencyOf, exchangeRate, isLess, type Purse } from './money.ts';

/** How the money of a deposit arrives. */
export type DepositRoad =
  /** On a page of the provider, opened by its address or sent as a text. */
  | 'page'
  | 'frame'
  | 'posted'
  | 'emptyPost'
  /** At once, without a page. */
  | 'instant'
  | 'crypto'
  /** In a shop, by a number. */
  | 'shop';

/**
 * One entry describes a payment method for the list, the form and createDeposit alike. form and
 * road are independent: the exchanger has a form but no road, because its button leads to another
 * page instead of sending the form.
 */
export interface Gateway
  extends Pick<PaymentGateway, 'name' | 'paymentMethodType' | 'verificationRequired'> {
  /**
   * Text, even though it looks like a number; findGateway converts what it is given before
   * comparing.
   */
  id: string;
  logo: LogoName;
  /** What the provider collects. */
  currency: string;
  /**
   * Decimal strings in the gateway's own currency, both ends included.
   */
  limits: [min: string, max: string];
  /** Absent: the provider's own page asks for everything. */
  form?: Partial<PaymentForm>;
  /**
   * Picks the branch of createDeposit. A gateway without a road would fall into its default branch
   * and be treated as a page.
   */
  road?: DepositRoad;
  /** Coins arrive only with the customer's number beside the address. */
  hasTag?: boolean;
  isExchanger?: boolean;
}

export const required = (message = 'Please fill in this field'): FormValidator => ({
  type: 'VALIDATOR_TYPE_REQUIRED',
  validationErrorMessage: message,
});
/**
 * The pattern travels as text, so backslashes are doubled in the source, and it needs ^ and $ to
 * cover the whole entry.
 */
export const matches = (pattern: string, message: string): FormValidator => ({
  type: 'VALIDATOR_TYPE_JS_REGEXP',
  validationErrorMessage: message,
  jsRegexpValidatorParams: { pattern },
});
const hasLength = (min: number, max: number, message: string): FormValidator => ({
  type: 'VALIDATOR_TYPE_MIN_MAX_LENGTH',
  validationErrorMessage: message,
  minMaxLengthValidatorParams: { min, max },
});

/**
 * Digits after the decimal point; a negative number counts the zeros before it. With -3, rupiahs
 * and dong move in whole thousands, so 51000 can be typed and 50400 cannot. limitsIn falls back to
 * 2 for a currency that is not listed.
 */
const precisions: Record<string, number> = {
  USD: 2,
  EUR: 2,
  AED: 2,
  USDT: 2,
  BTC: 8,
  IDR: -3,
  JPY: 0,
  VND: -3,
};

/**
 * Sends the precision of every listed currency, as the customer may type in the gateway's currency
 * or in that of the destination. The preset is only a first value and may be left out.
 */
export const amount = (preset?: string): FormField => ({
  name: 'amount',
  title: 'Amount',
  type: 'FIELD_TYPE_AMOUNT',
  defaultValue: preset,
  params: {
    FIELD_TYPE_AMOUNT: {
      byCurrencies: Object.entries(precisions).map(([currency, precision]) => ({
        currency,
        precision,
      })),
    },
  },
  validators: [required('Please enter an amount')],
});

/**
 * In seconds, with the quarter day that leap years add on average.
 */
const year = 365.25 * 24 * 3600;
/**
 * Gives Unix time in seconds, as text. bankAccount calls it while the module loads, so its dates
 * stay fixed until the sandbox starts again.
 */
const yearsAgo = (years: number) => String(Math.floor(Date.now() / 1000 - years * year));

/**
 * The selector has no options here; formFor adds the customer's cards and the choice of a new one
 * for each request.
 */
const cards: FormField[] = [
  // The customer's own cards are filled in.
  { name: 'card', title: 'Card', type: 'FIELD_TYPE_SAVED_CARD_SELECTOR' },
  {
    name: 'save_card',
    title: 'Save this card',
    type: 'FIELD_TYPE_CHECKBOX',
    params: {
      FIELD_TYPE_CHECKBOX: {
        checkedByDefault: true,
        relatedFieldName: 'card_ref',
        visibleWhenFieldEquals: 'new',
      },
    },
  },
  { name: 'channel', title: '', type: 'FIELD_TYPE_UNKNOWN', defaultValue: 'mobile' },
];

/**
 * remember stores the bank by its key together with its label. The holder nobody passes these
 * validators and is refused only on submission, by refusal. The date picker allows ages from 18 to
 * 100 and starts at 30.
 */
export const bankAccount: FormField[] = [
  {
    name: 'bank',
    title: 'Your bank',
    type: 'FIELD_TYPE_DROP_DOWN_LIST',
    params: {
      FIELD_TYPE_DROP_DOWN_LIST: {
        choices: [
          ['north', 'Bank of the North'],
          ['harbour', 'Harbour Savings Bank'],
          ['island', 'Island Trust'],
          ['merchant', 'Merchant & Sons'],
          ['sunrise', 'Sunrise Digital Bank'],
          ['union', 'Union Farmers Bank'],
        ].map(([key = '', value = '']) => ({ key, value })),
      },
    },
    validators: [required('Please choose your bank')],
  },
  {
    name: 'holder',
    title: 'Account holder',
    type: 'FIELD_TYPE_TEXT',
    validators: [required(), hasLength(3, 60, 'Enter the name as your bank writes it')],
  },
  {
    name: 'account_number',
    title: 'Account number',
    type: 'FIELD_TYPE_NUMBER',
    validators: [required(), matches('^\\d{8,16}$', 'An account number has 8 to 16 digits')],
  },
  {
    name: 'birth_date',
    title: 'Date of birth',
    type: 'FIELD_TYPE_DATE_PICKER',
    defaultValue: yearsAgo(30),
    params: {
      FIELD_TYPE_DATE_PICKER: { minTimestamp: yearsAgo(100), maxTimestamp: yearsAgo(18) },
    },
  },
];

/**
 * Shared by the gateways that are paid by phone. It takes 8 to 15 digits with an optional plus;
 * refusal adds a test of its own for the ending.
 */
export const phone: FormField = {
  name: 'phone',
  title: 'Phone number',
  type: 'FIELD_TYPE_NUMBER',
  validators: [required(), matches('^\\+?\\d{8,15}$', 'Enter the number with its country code')],
};

const soon = '5 minutes';

/** Every way to pay in, in the order in which customers see them. */
export const gateways: Gateway[] = [
  {
    id: '101',
    name: 'Bank card',
    logo: 'card',
    paymentMethodType: 'PMT_CREDIT_CARD',
    currency: 'USD',
    limits: ['10', '10000'],
  },
  {
    id: '102',
    name: 'Saved bank card',
    logo: 'cards',
    paymentMethodType: 'PMT_CREDIT_CARD',
    currency: 'USD',
    limits: ['10', '5000'],
    road: 'posted',
    form: { fields: [amount('100'), ...cards], disable_prefill_ui: true, processingTime: soon },
  },
  {
    id: '103',
    name: 'Local bank transfer',
    logo: 'bank',
    paymentMethodType: 'PMT_ONLINE_BANK',
    currency: 'IDR',
    limits: ['150000', '150000000'],
    road: 'page',
    form: {
      fields: [amount(), ...bankAccount],
      additionalClientInfo: 'Transfer from an account in your own name.',
      processingTime: '15 minutes',
    },
  },
  {
    id: '104',
    name: 'QR payment',
    logo: 'qr',
    paymentMethodType: 'PMT_ONLINE_BANK',
    currency: 'IDR',
    limits: ['50000', '20000000'],
    road: 'frame',
    form: { fields: [amount()], processingTime: soon },
  },
  {
    id: '105',
    name: 'Phone wallet',
    logo: 'phone',
    paymentMethodType: 'PMT_E_WALLET',
    currency: 'IDR',
    limits: ['20000', '10000000'],
    road: 'instant',
    form: { fields: [amount(), phone], processingTime: soon },
  },
  {
    id: '106',
    name: 'Voucher',
    logo: 'voucher',
    paymentMethodType: 'PMT_E_WALLET',
    currency: 'USD',
    limits: ['5', '500'],
    road: 'emptyPost',
    form: {
      fields: [
        amount(),
        { name: 'code', title: 'Voucher code', type: 'FIELD_TYPE_TEXT', validators: [required()] },
      ],
      additionalClientInfo: 'Vouchers of this sandbox begin with VELMORA.',
      disable_prefill_ui: true,
      processingTime: soon,
    },
  },
  {
    id: '107',
    name: 'USDT TON',
    logo: 'dollar',
    paymentMethodType: 'PMT_CRYPTO',
    currency: 'USDT',
    limits: ['10', '100000'],
    road: 'crypto',
    hasTag: true,
    form: { fields: [amount()], processingTime: '10 minutes' },
  },
  {
    id: '108',
    name: 'Bitcoin',
    logo: 'bitcoin',
    paymentMethodType: 'PMT_CRYPTO',
    currency: 'BTC',
    limits: ['0.0002', '2'],
    road: 'crypto',
    form: { fields: [amount()], processingTime: '30 minutes' },
  },
  {
    id: '109',
    name: 'Cash at a partner shop',
    logo: 'shop',
    paymentMethodType: 'PMT_ONLINE_BANK',
    currency: 'IDR',
    limits: ['50000', '5000000'],
    road: 'shop',
    form: { fields: [amount()], processingTime: '1 hour' },
  },
  {
    id: '110',
    name: 'Trusted exchanger',
    logo: 'people',
    paymentMethodType: 'PMT_EXCHANGER',
    currency: 'USD',
    limits: ['20', '3000'],
    isExchanger: true,
    form: {
      limits: '$20 - $3,000',
      description:
        'The exchanger takes your cash or a local transfer and sends the same sum to your wallet.',
      additionalClientInfo: 'Have your Velmora email address at hand.',
      warningMessage: 'Pay only on the page that this button opens.',
    },
  },
  {
    id: '111',
    name: 'Wire transfer',
    logo: 'globe',
    paymentMethodType: 'PMT_ONLINE_BANK',
    verificationRequired: true,
    currency: 'EUR',
    limits: ['500', '200000'],
    road: 'shop',
    form: { fields: [amount()], processingTime: '2 business days' },
  },
  {
    id: '112',
    name: 'Prepaid card',
    logo: 'wallet',
    paymentMethodType: 'PMT_E_WALLET',
    currency: 'USD',
    limits: ['10', '1000'],
    road: 'instant',
    form: {
      fields: [amount(), phone],
      maintenanceInfo: {
        isMaintenance: true,
        maintenanceMessage: 'This method is being serviced. Please use another one today.',
      },
      processingTime: soon,
    },
  },
];

/**
 * Ids arrive as text from queries and perhaps as numbers from request bodies, so both 104 and
 * '104' find the same gateway. A missing id becomes the text undefined and matches none.
 */
export const findGateway = (id: string | number | undefined) =>
  gateways.find((gateway) => gateway.id === String(id));

/** The backend has codes of its own for the dollars of wallets and accounts with a fixed rate. */
export const plain = (currency: string) => currency.replace(/^USF(15)?$/, 'USD');

/** What an amount is in: the customer's wallet or account, or the gateway's currency. */
export const purseOf = (place: Purse, currency = 'USD') =>
  currencyOf(place) === plain(currency) ? place : plain(currency);

/** The limits as amounts that can be typed: whole thousands of rupiahs, and none beyond them. */
export function limitsIn({ limits: [min, max], currency }: Gateway, purse: Purse) {
  // Looked up by the purse's currency, not the gateway's, because the customer types in the purse.
  const precision = precisions[currencyOf(purse)] ?? 2;
  const round = (limit: string, towards: (value: number) => number) => {
    // Counts the limit in the smallest steps that can be typed: 50400 rupiahs at precision -3 are
    // 50.4 steps.
    const steps = Number(limit) * exchangeRate(currency, purse) * 10 ** precision;
    // Cutting to 12 digits removes floating-point noise before rounding. 0.07 * 100 gives
    // 7.000000000000001, which Math.ceil would raise to 8.
    const kept = towards(Number(steps.toPrecision(12))) / 10 ** precision;
    // toFixed throws on a negative number of digits, hence the floor of 0. Only an all-zero
    // fraction is dropped: 10.00 becomes 10, while 10.50 stays.
    return kept.toFixed(Math.max(precision, 0)).replace(/\.0+$/, '');
  };
  // The minimum goes up and the maximum down, so that rounding never leaves the provider's range.
  // A limit of 50400 rupiahs becomes 51000 as a minimum and 50000 as a maximum.
  return { minLimit: round(min, Math.ceil), maxLimit: round(max, Math.floor) };
}

export function isWithinLimits(gateway: Gateway, sum: string, purse: Purse) {
  // The sum must be in the purse's currency, like the limits it is compared with. Both ends are
  // allowed: only a sum below the minimum or above the maximum fails.
  const { minLimit, maxLimit } = limitsIn(gateway, purse);
  return !isLess(sum, minLimit) && !isLess(maxLimit, sum);
}
