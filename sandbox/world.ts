import { type Campaigns, initialCampaigns } from './campaigns/campaigns.ts';

export interface RecordedRequest {
  method: string;
  /** Path after "/api", without the query. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** Status of the answer, once there is one. */
  status?: number;
}

export interface Script {
  /** Absent: any. */
  method?: string;
  /** Path after "/api"; "*" stands for all. */
  path: string;
  /** How many requests it answers; absent: all. */
  times?: number;
  status?: number;
  body?: unknown;
  /**
   * "before": the request never reaches the backend; "after": it does, the answer is lost, or with a
   * `status` a gateway answers in its place; "repeat": it is lost, and the browser sends the request
   * once more by itself.
   */
  drop?: 'before' | 'after' | 'repeat';
  /** Held back until `release` is called for it. */
  held?: string;
  hold?: Promise<void>;
}

export interface Mail {
  to: string;
  subject: string;
  text: string;
  code?: string;
  link?: string;
  at: number;
}

/** What only a backend decides; the control page and tests set it. */
export interface Switches {
  /** Every call is answered with the maintenance refusal. */
  isMaintenance: boolean;
  /** The line is cut: neither the backend nor the services beside it answer. */
  isOffline: boolean;
  /** The newest version of the app: a higher major number forces the update. */
  appVersion: string;
  accessTokenSeconds: number;
  /** How long a customer waits before another code may be asked for. */
  resendSeconds: number;
  /** How long the assistant thinks. */
  assistantMs: number;
  /** Where calls seem to come from (alpha-3 code); the debug header wins over it. */
  callerCountry: string;
  /** Alpha-3 codes of countries whose residents may not register. */
  forbiddenCountries: string[];
  /** Accounts of one tariff and platform that a customer may have. */
  accountLimit: number;
  /** Withdrawals want the code of an e-mail. */
  withdrawalCode: boolean;
  /** Transfers wait until an employee has approved them. */
  transferApproval: boolean;
  campaigns: Campaigns;
}

const initialSwitches = (): Switches => ({
  isMaintenance: false,
  isOffline: false,
  appVersion: '3.36.0',
  accessTokenSeconds: 900,
  resendSeconds: 60,
  assistantMs: 3000,
  callerCountry: 'IDN',
  forbiddenCountries: ['AFG', 'CAN', 'CUB', 'IRN', 'PRK', 'SYR'],
  accountLimit: 10,
  withdrawalCode: true,
  transferApproval: false,
  campaigns: { ...initialCampaigns },
});

/** One backend with its customers, as one developer or one test sees it. */
export class World {
  requests: RecordedRequest[] = [];
  /** What was asked for and isn't built here. */
  missing = new Set<string>();
  mails: Mail[] = [];
  switches = initialSwitches();
  private aheadMs = 0;
  private scripts: Script[] = [];
  private releases = new Map<string, () => void>();

  constructor(readonly name: string) {}

  /** The backend's clock, which can be moved ahead. */
  now() {
    return Date.now() + this.aheadMs;
  }

  moveClock(ms: number) {
    this.aheadMs += ms;
  }

  async record(request: Request, path: string) {
    const type = request.headers.get('content-type') ?? '';
    const text = type.startsWith('multipart/') ? '' : await request.text();
    let body: unknown = text;
    try {
      body = text ? JSON.parse(text) : undefined;
    } catch {}
    const recorded: RecordedRequest = {
      method: request.method,
      path,
      query: Object.fromEntries(new URL(request.url).searchParams),
      headers: Object.fromEntries(request.headers),
      body,
    };
    this.requests.push(recorded);
    if (this.requests.length > 1000) this.requests.shift();
    return recorded;
  }

  script(script: Script) {
    if (script.held) {
      const name = script.held;
      script.hold = new Promise((resolve) => this.releases.set(name, resolve));
    }
    this.scripts.push(script);
  }

  release(name: string) {
    this.releases.get(name)?.();
    this.releases.delete(name);
  }

  releaseAll() {
    for (const name of this.releases.keys()) this.release(name);
  }

  /** The newest script for a request; it is used up after its number of times. */
  takeScript(method: string, path: string) {
    const script = this.scripts.findLast(
      (item) => [method, undefined].includes(item.method) && [path, '*'].includes(item.path),
    );
    if (script?.times !== undefined) {
      script.times -= 1;
      if (script.times <= 0) this.scripts = this.scripts.filter((item) => item !== script);
    }
    return script;
  }

  clearScripts() {
    this.scripts = [];
  }

  send(mail: Omit<Mail, 'at'>) {
    this.mails.push({ ...mail, at: this.now() });
    if (this.name === 'main') {
      console.log(
        `[sandbox mail] to ${mail.to}: ${mail.subject}${mail.code ? ` - code ${mail.code}` : ''}${mail.link ? ` - ${mail.link}` : ''}`,
      );
    }
  }
}

const worlds = new Map<string, World>();

/** The world of `npm start` is "main"; a test names one of its own. */
export function worldNamed(name = 'main') {
  let world = worlds.get(name);
  if (!world) {
    world = new World(name);
    worlds.set(name, world);
  }
  return world;
}

/** The named world if it is there. */
export const existingWorld = (name: string) => worlds.get(name);

export function forgetWorld(name: string) {
  worlds.get(name)?.releaseAll();
  worlds.delete(name);
}

/** State that one part of the backend keeps in each world, made on first use. */
export function worldState<State>(create: (world: World) => State) {
  const states = new WeakMap<World, State>();
  return (world: World) => {
    let state = states.get(world);
    if (!state) {
      state = create(world);
      states.set(world, state);
    }
    return state;
  };
}
