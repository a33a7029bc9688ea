import { type World, worldState } from '../world.ts';

const validFor = 30 * 60_000;

/** Accepted wherever a one-time code is asked for. */
export const masterCode = '123456';

interface SentCode {
  code: string;
  /** Stands in the mail's link. */
  token: string;
  sentAt: number;
}

export const sixDigits = () =>
  String(crypto.getRandomValues(new Uint32Array(1))[0])
    .slice(-6)
    .padStart(6, '0');

/** The one-time codes on their way, by purpose and address. */
class Codes {
  private sent = new Map<string, SentCode>();

  constructor(private world: World) {}

  /** Unix seconds from which another code may be asked for; 0 when none is on its way. */
  resendAfter(key: string) {
    const sent = this.sent.get(key);
    return sent ? Math.ceil(sent.sentAt / 1000) + this.world.switches.resendSeconds : 0;
  }

  mustWait(key: string) {
    return this.resendAfter(key) * 1000 > this.world.now();
  }

  create(key: string) {
    const sent = { code: sixDigits(), token: crypto.randomUUID(), sentAt: this.world.now() };
    this.sent.set(key, sent);
    return sent;
  }

  accepts(key: string, code: string) {
    const sent = this.living(key);
    return sent !== undefined && (code === sent.code || code === masterCode);
  }

  /** The key of the mail that a link came from. */
  keyOfToken(token: string) {
    for (const [key, sent] of this.sent) {
      if (sent.token === token) return this.living(key) && key;
    }
    return undefined;
  }

  delete(key: string) {
    this.sent.delete(key);
  }

  private living(key: string) {
    const sent = this.sent.get(key);
    return sent && this.world.now() < sent.sentAt + validFor ? sent : undefined;
  }
}

export const codesOf = worldState((world) => new Codes(world));
