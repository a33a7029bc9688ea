/*
 * Works out which tariffs a customer can open on which platform, and what stands in the way where
 * none is left. A fixed table holds the currencies and leverages of each offer, and tariffsFor
 * joins it with the customer's accounts, movements, verification and country. Nothing is stored:
 * each call counts anew, so an account that openAccount has just added takes its slot at the next
 * call. openAccount relies on this result for its checks, which keeps the offer and the refusals
 * in step.
 */
import type { AccountKind, AccountPlatform } from '../../src/core/accounts/types.ts';
import type {
  DisableReasonType,
  Tariff,
  TariffCurrency,
  TariffPlatform,
} from '../../src/core/api/types.ts';
import { countriesIn } from '../customers/countries.ts';
import type { Customer } from '../customers/customers.ts';

const platforms: AccountPlatform[] = ['PAAP_MT5', 'PAAP_MT4'];

const unlimited = '210000000';
/**
 * Keep the lists in ascending order: openAccount falls back to the last item as the highest. The
 * arrays are handed out as they are, not copied, so a caller must not change them.
 */
const leverages = ['50', '100', '200', '500', '1000', '2000', unlimited];
const lowLeverages = ['50', '100', '200', '500', '1000'];

/**
 * The order matters, because the offers below cut this list by position: "pro" takes the first two
 * and "cent" only USD.
 */
const currencies: TariffCurrency[] = [
  { currency: 'USD' },
  { currency: 'EUR' },
  {
    currency: 'IDR',
    fixRate: { values: ['10000', '15000'], default: false, defaultValue: '10000' },
  },
];

/** What is on offer, whoever asks. A cent account is kept in dollars. */
const offers: Record<
  string,
  Pick<TariffPlatform['accountSettings'], 'currencies' | 'leverages'>
> = {
  standard: {
    currencies: { items: currencies, default: 'USD' },
    leverages: { items: leverages, default: '500' },
  },
  pro: {
    currencies: { items: currencies.slice(0, 2), default: 'USD' },
    leverages: { items: leverages, default: '500' },
  },
  cent: {
    currencies: { items: currencies.slice(0, 1), default: 'USD' },
    leverages: { items: lowLeverages, default: '100' },
  },
};

/** "demoPro" and "pro" have the same ones; a tariff that is no longer on offer has none. */
export const leveragesOfTariff = (tariffName: string) =>
  offers[tariffName.replace('demo', '').toLowerCase()]?.leverages.items;

/**
 * The most accounts per tariff and platform until the customer is verified and has deposited.
 */
const newcomersLimit = 3;

/**
 * A deposit that is pending or was rejected does not count.
 */
const hasDeposited = ({ movements }: Customer) =>
  movements.some(({ kind, state }) => kind === 'in' && state === 'success');

/** How many accounts of a tariff and platform the customer may still open. */
export function freeSlots(
  customer: Customer,
  tariffName: string,
  platform: AccountPlatform,
  limit: number,
) {
  const isTrusted = customer.user.isVerified && hasDeposited(customer);
  // Accounts in another status take no slot. Demo accounts have tariff names of their own, so
  // "demoPro" takes nothing from "pro".
  const open = customer.accounts.filter(
    (account) =>
      account.status === 'PAAS_ACTIVE' &&
      account.tariffName === tariffName &&
      account.platform === platform,
  );
  // With a limit of 10 and two open accounts, a verified customer with a deposit has 8 left, and
  // others have min(10, 3) - 2 = 1. More open accounts than allowed must give 0, not a negative
  // number, because tariffsFor tests for exactly 0.
  return Math.max((isTrusted ? limit : Math.min(limit, newcomersLimit)) - open.length, 0);
}

/** What would bring the customer further accounts. */
function limitReason(customer: Customer): DisableReasonType {
  // Names the steps that are still to be taken. Once both are done, the full limit applies already
  // and no step would raise it.
  const { isVerified } = customer.user;
  if (hasDeposited(customer)) {
    return isVerified ? 'DISABLE_REASON_TYPE_LIMIT_EXCEEDED' : 'DISABLE_REASON_TYPE_NOT_VERIFIED';
  }
  return isVerified
    ? 'DISABLE_REASON_TYPE_NO_DEPOSIT'
    : 'DISABLE_REASON_TYPE_NOT_VERIFIED_AND_NO_DEPOSIT';
}

/**
 * The user's country is compared with three-letter codes; a country that is not in the list gives
 * false.
 */
const isMuslim = ({ user }: Customer) =>
  countriesIn('en').some(({ A3, isMuslim }) => A3 === user.country && isMuslim);

/** The tariffs of a kind as they stand for one customer. */
export function tariffsFor(customer: Customer, kind: AccountKind, limit: number): Tariff[] {
  const isDemo = kind === 'PAAT_DEMO';
  // Demo tariffs carry no swapFree, and by that openAccount knows to open the account without it.
  const swapFree = isDemo ? undefined : { default: isMuslim(customer) };
  const initialBalance = isDemo ? { default: 10_000 } : undefined;
  return Object.entries(offers).map(([offer, settings]) => {
    // "pro" becomes "demoPro". The account keeps this name as its tariffName, so freeSlots finds
    // it again and leveragesOfTariff can lead it back to its offer.
    const name = isDemo ? `demo${offer.charAt(0).toUpperCase()}${offer.slice(1)}` : offer;
    const offered = platforms.map((accountPlatform): TariffPlatform => {
      const isDisabled = freeSlots(customer, name, accountPlatform, limit) === 0;
      return {
        accountPlatform,
        isDisabled,
        disableReasonType: isDisabled ? limitReason(customer) : undefined,
        accountSettings: { ...settings, swapFree, initialBalance },
      };
    });
    // One platform with a free slot is enough to keep the tariff open.
    return {
      name,
      accountType: name,
      defaultPlatform: 'PAAP_MT5',
      isDisabled: offered.every(({ isDisabled }) => isDisabled),
      platforms: offered,
    };
  });
}
