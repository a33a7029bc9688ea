import type { Identification, PasswordChangeAction } from '../../src/core/api/types.ts';
import type { Customer } from '../customers/customers.ts';
import { type World, worldState } from '../world.ts';

export class Session {
  /** A second factor was accepted: the next guarded call passes until then. */
  private provenUntil = 0;

  constructor(
    readonly customer: Customer,
    /** The password change that this session was opened for; it needs no second factor. */
    public passwordGrant?: PasswordChangeAction,
  ) {}

  prove(now: number) {
    this.provenUntil = now + 5 * 60_000;
  }

  /** True when a guarded call may go through; each proof serves one call. */
  passes(now: number) {
    if (!this.customer.twoFA.isActive) return true;
    const proven = now < this.provenUntil;
    this.provenUntil = 0;
    return proven;
  }
}

/** Who is signed in. A refresh token works once and brings the next pair. */
class Sessions {
  private accessTokens = new Map<string, { session: Session; expiresAt: number }>();
  private refreshTokens = new Map<string, Session>();

  constructor(private world: World) {}

  open(customer: Customer, grant?: PasswordChangeAction): Identification {
    const loggedInAt = Math.floor(this.world.now() / 1000);
    customer.logins.unshift({ platform: 'Android app', ip: '127.0.0.1', loggedInAt });
    return this.issue(new Session(customer, grant));
  }

  refresh(refreshToken: string): Identification | undefined {
    const session = this.refreshTokens.get(refreshToken);
    this.refreshTokens.delete(refreshToken);
    return session && !session.customer.blockedFor ? this.issue(session) : undefined;
  }

  find(accessToken: string) {
    const entry = this.accessTokens.get(accessToken);
    return entry && this.world.now() < entry.expiresAt ? entry.session : undefined;
  }

  /** Makes every access token stale, as time does. */
  expireAccessTokens() {
    this.accessTokens.clear();
  }

  /** Ends the sessions of one customer, or all. */
  end(customer?: Customer) {
    const ended = (session: Session) => !customer || session.customer === customer;
    for (const [token, { session }] of this.accessTokens) {
      if (ended(session)) this.accessTokens.delete(token);
    }
    for (const [token, session] of this.refreshTokens) {
      if (ended(session)) this.refreshTokens.delete(token);
    }
  }

  private issue(session: Session): Identification {
    const accessToken = this.newToken();
    const refreshToken = this.newToken();
    const expiresAt = this.world.now() + this.world.switches.accessTokenSeconds * 1000;
    this.accessTokens.set(accessToken, { session, expiresAt });
    this.refreshTokens.set(refreshToken, session);
    return { accessToken, refreshToken };
  }

  /** Tokens name their world, so that pages without its cookie find it. */
  private newToken() {
    return `${this.world.name}.${crypto.randomUUID().replaceAll('-', '')}`;
  }
}

export const sessionsOf = worldState((world) => new Sessions(world));
