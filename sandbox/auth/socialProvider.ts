import type { Customer } from '../customers/customers.ts';
import { worldState } from '../world.ts';

export type ProviderName = 'google' | 'facebook' | 'apple';

/** The backend's numbers of the providers. */
const socialTypes: Record<number, ProviderName | undefined> = {
  1: 'google',
  2: 'facebook',
  3: 'apple',
};

export interface SocialAccount {
  id: string;
  provider: ProviderName;
  firstName: string;
  lastName: string;
  /** Some accounts have none. */
  email?: string;
}

const account = (
  provider: ProviderName,
  email: string | undefined,
  firstName: string,
  lastName: string,
) => ({
  id: `${provider}-${firstName.toLowerCase()}`,
  provider,
  firstName,
  lastName,
  email,
});

const accounts: SocialAccount[] = [
  account('google', 'gina.moreau@mail.test', 'Gina', 'Moreau'),
  account('google', 'demo@velmora.test', 'Maya', 'Santoso'),
  account('facebook', 'felix.brandt@mail.test', 'Felix', 'Brandt'),
  account('facebook', undefined, 'Fatima', 'Noor'),
  account('apple', 'ada.kimura@mail.test', 'Ada', 'Kimura'),
  account('apple', 'x7k2p9@relay.mail.test', 'Alex', 'Silva'),
];

/** The three sign-in providers as one: their accounts, what they gave out, and who it belongs to. */
class SocialProvider {
  private tokens = new Map<string, SocialAccount>();
  private codes = new Map<string, { token: string; challenge: string }>();
  private offers = new Map<string, SocialAccount>();
  private customers = new Map<string, Customer>();
  private known = new Set<string>();
  private remembered = new Map<ProviderName, SocialAccount>();

  accountsOf = (provider: ProviderName) => accounts.filter((item) => item.provider === provider);

  find = (id: string) => accounts.find((item) => item.id === id);

  /** The account that said yes here before, for a renewal without asking. */
  lastOf = (provider: ProviderName) => this.remembered.get(provider);

  /** Gives out an access token, or an authorization code in Apple's case. */
  accept(item: SocialAccount) {
    const token = `${item.provider}.${crypto.randomUUID()}`;
    const isFirst = !this.known.has(item.id);
    this.tokens.set(token, item);
    this.known.add(item.id);
    this.remembered.set(item.provider, item);
    return { token, isFirst };
  }

  /** A code for a token. */
  keepForCode(token: string, challenge: string) {
    const code = crypto.randomUUID();
    this.codes.set(code, { token, challenge });
    return code;
  }

  /** The token of a code, once, for whoever asked for it. */
  exchange(code: string, challenge: string) {
    const kept = this.codes.get(code);
    this.codes.delete(code);
    return kept?.challenge === challenge ? kept.token : undefined;
  }

  ownerOf = (token: string) => this.tokens.get(token);

  /** Whose token it is; a code works once, an access token until the provider forgets it. */
  redeem(socialType: number | undefined, token = '') {
    const item = this.tokens.get(token);
    if (!item || item.provider !== socialTypes[socialType ?? 0]) return undefined;
    if (item.provider === 'apple') this.tokens.delete(token);
    return item;
  }

  offerRegistration(item: SocialAccount) {
    const token = crypto.randomUUID();
    this.offers.set(token, item);
    return token;
  }

  offered = (token: string) => this.offers.get(token);

  customerOf = (item: SocialAccount) => this.customers.get(item.id);

  link(item: SocialAccount, customer: Customer) {
    this.customers.set(item.id, customer);
  }

  unlink(socialType: number | undefined, customer: Customer) {
    for (const { id } of accounts.filter(
      ({ provider }) => provider === socialTypes[socialType ?? 0],
    )) {
      if (this.customers.get(id) === customer) this.customers.delete(id);
    }
  }

  /** Each provider, with whether the customer can sign in by it. */
  linksOf = (customer: Customer) =>
    (['google', 'facebook', 'apple'] as const).map((name) => ({
      name,
      isLinked: this.accountsOf(name).some((item) => this.customerOf(item) === customer),
    }));
}

export const socialProviderOf = worldState(() => new SocialProvider());
