/*
 * Builds the ready customers of a world, each in a different state: one with a full set of
 * accounts and wallets, one whose document soon expires, one not verified, one with an unconfirmed
 * email, one with two-factor sign-in, one blocked and one with very long lists. The small builders
 * fill in defaults and let given fields win, so an entry shows only what sets it apart. Customers
 * are built anew on each call, which matters because the paths change them in place. Times are
 * counted from the given now. Some values are relied on elsewhere: the gift shop knows the demo
 * customer by email, and the deposit test counts on the USD wallet and its balance.
 */
import type { TradingAccount, Wallet } from '../../src/core/accounts/types.ts';
import type { User } from '../../src/core/api/types.ts';
import type { Customer } from './customers.ts';
import { demoHistory } from './demoHistory.ts';
import { dayAfter } from './identity.ts';

/** The password of every ready customer. */
export const seedPassword = 'Velmora2026';

/** Key of the ready two-factor customer, for an authenticator app. */
export const seedSecret = 'JBSWY3DPEHPK3PXPJBSWY3DPEHPK3PXP';

/**
 * These four fields have no default in person and must be given. Any other user field may be given
 * too and then replaces the default.
 */
type Person = Pick<User, 'email' | 'firstName' | 'lastName' | 'country'> & Partial<User>;

/** A customer with nothing but what is given. */
export function person(user: Person, more: Partial<Omit<Customer, 'user'>> = {}): Customer {
  // The order of the spreads decides who wins. Fields of user override the defaults above them,
  // and more comes last and replaces whole top-level fields without merging: an entry that gives
  // identity must bring its own status, and one that gives twoFA its own recoveryCodes. Leaving
  // isVerified out counts as verified both in user and in identity, so the two agree unless more
  // says otherwise. The lists and objects are created inside the call, so no two customers share
  // one.
  return {
    user: {
      userID: '',
      phone: '',
      alpha3: user.country,
      isVerified: true,
      isEmailConfirmed: true,
      ...user,
    },
    permissions: ['UP_CHAT'],
    password: seedPassword,
    identity: { status: user.isVerified === false ? 'NOT_VERIFIED' : 'VERIFIED' },
    logins: [],
    endedLetters: [],
    twoFA: { isActive: false, recoveryCodes: [] },
    accounts: [],
    wallets: [],
    movements: [],
    postings: [],
    opening: {},
    mtPasswords: {},
    leverageChangedAt: {},
    archivedAt: [],
    restorableUntil: {},
    hiddenBanners: [],
    ...more,
  };
}

/**
 * An account needs at least these four; account derives or defaults the rest, and whatever else is
 * given overrides that.
 */
type AccountSeed = Pick<TradingAccount, 'login' | 'tariffName' | 'currency' | 'balance'> &
  Partial<TradingAccount>;

/**
 * The accountID is a 5 before the login: 80187402 becomes 580187402, the very key under which the
 * demo customer's restorableUntil names that archived account, so changing the prefix would part
 * the two. The type follows from the tariff: demoPro gives PAAT_DEMO, pro gives PAAT_REAL. Without
 * a name the login is shown, as in the fifty accounts of the busy customer. The seed is spread
 * last, so a given platform, leverage or status beats the default.
 */
const account = (seed: AccountSeed): TradingAccount => ({
  accountID: `5${seed.login}`,
  name: seed.login,
  type: seed.tariffName.startsWith('demo') ? 'PAAT_DEMO' : 'PAAT_REAL',
  platform: 'PAAP_MT5',
  leverage: '1000',
  isSwapFree: false,
  isFixRate: false,
  status: 'PAAS_ACTIVE',
  ...seed,
});

/**
 * The balance is a decimal string, as are the amounts booked elsewhere. The walletID is what a
 * booked credit names as its place, so it has to be unique within a customer.
 */
export const wallet = (walletID: string, currency: string, balance: string): Wallet => ({
  walletID,
  currency,
  balance,
  isFixRate: false,
});

/**
 * now is in milliseconds but loggedInAt is in whole seconds, hence the division before the hours
 * are taken off. With now at 1,000,000,000 and 2 hours ago the result is 1,000,000 - 7,200 =
 * 992,800.
 */
const login = (now: number, hoursAgo: number, platform: string, ip: string) => ({
  platform,
  ip,
  loggedInAt: Math.floor(now / 1000) - hoursAgo * 3600,
});

/**
 * The busy customer gets one wallet for each of these 30. The position gives both ID and balance:
 * USD at 0 becomes wallet 7004100 with 3 * 91 = 273.50, EUR at 1 becomes 7004101 with 364.50.
 * Reordering the list therefore gives currencies other IDs and balances; new ones are best added
 * at the end. That customer's accounts are derived from their index in the same way: index 1 gives
 * login 80500037, tariff standard and a balance of 346.07.
 */
const currencies =
  'USD EUR GBP IDR MYR THB VND JPY BRL MXN NGN KES ZAR UZS INR PHP SGD AUD NZD CHF SEK NOK DKK PLN CZK HUF TRY AED SAR EGP'.split(
    ' ',
  );

/** The customers that every world begins with. */
export const seedCustomers = (now: number): Customer[] => [
  person(
    {
      email: 'demo@velmora.test',
      firstName: 'Maya',
      lastName: 'Santoso',
      country: 'IDN',
      phone: '+6281234567890',
    },
    {
      accounts: [
        account({
          login: '80214467',
          name: 'Main',
          tariffName: 'pro',
          currency: 'USD',
          balance: '12480.55',
          depositBonusInfo: {
            bonusAmount: '750.00',
            profitAmount: '46.80',
            profitPayoutTs: String(Math.floor(now / 1000) + 19 * 86_400),
          },
        }),
        account({
          login: '80219031',
          name: 'Gold & oil',
          tariffName: 'standard',
          currency: 'EUR',
          balance: '3265.10',
          leverage: '500',
        }),
        account({
          login: '20457718',
          name: 'Rupiah',
          tariffName: 'standard',
          currency: 'IDR',
          balance: '18450000.00',
          platform: 'PAAP_MT4',
          isFixRate: true,
          fixRateValue: '10000',
          leverage: '210000000',
          isSwapFree: true,
        }),
        account({
          login: '20460352',
          name: 'First steps',
          tariffName: 'cent',
          currency: 'USD',
          balance: '0.00',
          platform: 'PAAP_MT4',
        }),
        account({
          login: '90033120',
          name: 'Practice',
          tariffName: 'demoPro',
          currency: 'USD',
          balance: '10000.00',
        }),
        account({
          login: '30071845',
          name: 'Night scalping',
          tariffName: 'demoStandard',
          currency: 'EUR',
          balance: '4873.26',
          platform: 'PAAP_MT4',
          leverage: '200',
        }),
        account({
          login: '80187402',
          name: 'Euro savings',
          tariffName: 'standard',
          currency: 'EUR',
          balance: '48.20',
          status: 'PAAS_ARCHIVED',
        }),
        account({
          login: '20391177',
          name: 'Old times',
          tariffName: 'cent',
          currency: 'USD',
          balance: '0.00',
          platform: 'PAAP_MT4',
          isSwapFree: true,
          status: 'PAAS_ARCHIVED',
        }),
      ],
      restorableUntil: { '580187402': now + 41 * 24 * 3_600_000 },
      wallets: [
        wallet('7001201', 'USD', '2150.00'),
        wallet('7001202', 'EUR', '640.75'),
        wallet('7001203', 'IDR', '5250000.00'),
      ],
      movements: demoHistory(now),
      identity: {
        status: 'VERIFIED',
        expiresOn: dayAfter(now, 1200),
        dateOfBirth: '1991-08-17',
        address: 'Jl. Sunda 14, Bandung',
      },
      logins: [
        login(now, 2, 'Android app', '36.68.12.204'),
        login(now, 9, 'Chrome, Windows', '36.68.12.204'),
        login(now, 26, 'Android app', '114.122.70.31'),
        login(now, 71, 'MetaTrader 5', '103.47.132.58'),
        login(now, 190, 'Safari, iPhone', '182.253.116.8'),
      ],
    },
  ),
  person(
    { email: 'amira@velmora.test', firstName: 'Amira', lastName: 'Haddad', country: 'ARE' },
    {
      accounts: [
        account({
          login: '80330918',
          name: 'Savings',
          tariffName: 'standard',
          currency: 'USD',
          balance: '731.48',
          isSwapFree: true,
        }),
      ],
      wallets: [wallet('7002101', 'AED', '1200.00')],
      identity: {
        status: 'EXPIRATION_DATE_COMING_UP',
        expiresOn: dayAfter(now, 20),
        dateOfBirth: '1988-03-02',
      },
    },
  ),
  person({
    email: 'new@velmora.test',
    firstName: 'Noah',
    lastName: 'Lee',
    country: 'MYS',
    isVerified: false,
  }),
  person({
    email: 'unconfirmed@velmora.test',
    firstName: 'Uma',
    lastName: 'Diaz',
    country: 'MEX',
    isVerified: false,
    isEmailConfirmed: false,
  }),
  person(
    { email: 'secured@velmora.test', firstName: 'Sam', lastName: 'Okafor', country: 'NGA' },
    {
      twoFA: {
        isActive: true,
        secret: seedSecret,
        recoveryCodes: ['111122223333', '444455556666', '777788889999'],
      },
      wallets: [wallet('7003101', 'NGN', '350000.00')],
    },
  ),
  person(
    { email: 'blocked@velmora.test', firstName: 'Blake', lastName: 'Ross', country: 'AUS' },
    { blockedFor: 'Your account is blocked. Our support team will help you to restore it.' },
  ),
  person(
    { email: 'busy@velmora.test', firstName: 'Bea', lastName: 'Nguyen', country: 'VNM' },
    {
      accounts: Array.from({ length: 50 }, (_, index) =>
        account({
          login: String(80500000 + index * 37),
          tariffName: ['pro', 'standard', 'demoStandard'][index % 3] ?? 'pro',
          currency: index % 4 ? 'USD' : 'EUR',
          balance: `${(index + 1) * 173}.${String((index * 7) % 100).padStart(2, '0')}`,
          platform: index % 2 ? 'PAAP_MT4' : 'PAAP_MT5',
        }),
      ),
      wallets: currencies.map((currency, index) =>
        wallet(String(7004100 + index), currency, `${(index + 3) * 91}.50`),
      ),
    },
  ),
];
