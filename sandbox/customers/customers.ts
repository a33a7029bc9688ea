import type { TradingAccount, Wallet } from '../../src/core/accounts/types.ts';
import type { User } from '../../src/core/api/types.ts';
import type { LoginHistoryItem } from '../../src/screens/profile/profileApi.ts';
import { openBooks, type Posting } from '../payments/books.ts';
import type { Movement } from '../payments/history.ts';
import { type World, worldState } from '../world.ts';
import type { Identity } from './identity.ts';
import { person, seedCustomers, wallet } from './seed.ts';

export interface TwoFactor {
  isActive: boolean;
  /** Base32 key, once the set-up has begun. */
  secret?: string;
  recoveryCodes: string[];
}

/** All that the backend keeps of one customer. */
export interface Customer {
  user: User;
  permissions: string[];
  password: string;
  identity: Identity;
  /** Newest first. */
  logins: LoginHistoryItem[];
  /** The language in which the broker writes to the customer. */
  language?: string;
  /** Kinds of letters that the customer has ended. */
  endedLetters: string[];
  /** Why the customer may not sign in; absent for everybody who may. */
  blockedFor?: string;
  twoFA: TwoFactor;
  accounts: TradingAccount[];
  wallets: Wallet[];
  /** Money movements, newest first. */
  movements: Movement[];
  /** Every change of a balance, oldest first, and what the balances were before. */
  postings: Posting[];
  opening: Record<string, string>;
  /** MetaTrader passwords by account, and until when they can be read. */
  mtPasswords: Record<string, { password: string; shownUntil: number }>;
  /** When the leverage of an account was changed last. */
  leverageChangedAt: Record<string, number>;
  /** When accounts were archived, for the daily limit. */
  archivedAt: number[];
  /** Until when an archived account can be restored; none for those that can't. */
  restorableUntil: Record<string, number>;
  hiddenBanners: string[];
  /** What the customer answered when asked for push notifications. */
  pushReminder?: string;
  /** The content-kit popup that waits for the customer. */
  popup?: { name: string; params: Record<string, string | number> };
}

type NewCustomer = Pick<User, 'email' | 'firstName' | 'lastName'> &
  Pick<Customer, 'language'> & { isEmailConfirmed?: boolean };

const lettersAndDigits = 'abcdefghijkmnpqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** A password that meets the rules of the app. */
export function generatePassword() {
  const random = crypto.getRandomValues(new Uint8Array(11));
  const tail = [...random].map((byte) => lettersAndDigits[byte % lettersAndDigits.length]);
  return `v${tail.join('')}A7`;
}

export class Customers {
  readonly all: Customer[];
  private lastId = 1_000_000;

  constructor(private world: World) {
    this.all = seedCustomers(world.now()).map((customer) => this.admit(customer));
  }

  byEmail(email: string) {
    const wanted = email.trim().toLowerCase();
    return this.all.find((customer) => customer.user.email.toLowerCase() === wanted);
  }

  create({ isEmailConfirmed = false, language, ...names }: NewCustomer): Customer {
    const country = this.world.switches.callerCountry;
    const customer = this.admit(
      person(
        { ...names, country, isVerified: false, isEmailConfirmed },
        { password: generatePassword(), language },
      ),
    );
    this.all.push(customer);
    return customer;
  }

  /** Gives a new customer an id and, with it, a first wallet. */
  private admit(customer: Customer): Customer {
    this.lastId += 1;
    const userID = String(this.lastId);
    const { user, wallets } = customer;
    const admitted = {
      ...customer,
      user: { ...user, userID },
      wallets: wallets.length ? wallets : [wallet(`7${userID}`, 'USD', '0.00')],
    };
    return { ...admitted, ...openBooks(admitted) };
  }
}

export const customersOf = worldState((world) => new Customers(world));
