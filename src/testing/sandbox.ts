import type { Bonus111Status } from '@sandbox/bonuses/bonus111';
import type { Bonus150Stage } from '@sandbox/bonuses/bonus150';
import type { RaffleStanding } from '@sandbox/campaigns/raffles';
import type { RamadanStanding } from '@sandbox/campaigns/ramadan';
import type { AnniversaryStanding } from '@sandbox/contests/anniversaryContest';
import type { ContestStanding } from '@sandbox/contests/contests';
import type { Verdict } from '@sandbox/customers/identity';
import type { Mail, RecordedRequest, Script, Switches } from '@sandbox/world';

let count = 0;

async function call<T = unknown>(method: string, path: string, body?: unknown): Promise<T> {
  const response = await fetch(`/api/sandbox${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return response.json();
}

/** Gives the test a backend of its own; runs before every test. */
export async function useFreshWorld() {
  if (count > 0) await call('DELETE', '/world');
  count += 1;
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store needs a secure page
  document.cookie = `sandbox-world=${crypto.randomUUID()}; path=/`;
}

/** Reads and steers the backend of the running test. */
export const sandbox = {
  /** Answers the next requests of a path in another way, or holds them back, or drops the line. */
  script: (script: Omit<Script, 'hold'>) => call('POST', '/script', script),
  clearScripts: () => call('DELETE', '/script'),
  release: (held: string) => call('POST', `/release/${held}`),
  releaseAll: () => call('POST', '/release'),
  /** Sets what only a backend decides: the newest version, forbidden countries, campaigns… */
  set: (
    switches: Partial<Omit<Switches, 'campaigns'>> & { campaigns?: Partial<Switches['campaigns']> },
  ) => call('PATCH', '/switches', switches),
  maintenance: (on: boolean) => call('PATCH', '/switches', { isMaintenance: on }),
  /** Makes every access token stale; refresh tokens still work. */
  expireTokens: () => call('POST', '/expire-tokens'),
  /** Ends every session: refresh tokens are refused too. */
  endSessions: () => call('POST', '/end-sessions'),
  /** Moves the backend's clock ahead. The page's own clock is the test's affair. */
  moveClock: (ms: number) => call('POST', '/clock', { ms }),
  /** Decides about a customer's verification, as an employee does. */
  verify: (email: string, verdict: Verdict) => call('POST', '/verification', { email, ...verdict }),
  /** Brings the demo customer to a place of the bonus of $111. */
  setBonus111: (status: Bonus111Status) =>
    call('POST', '/bonus111', { email: 'demo@velmora.test', status }),
  /** The same for the bonus of $150. */
  setBonus150: (stage: Bonus150Stage) =>
    call('POST', '/bonus150', { email: 'demo@velmora.test', stage }),
  /** Brings a demo contest, and the demo customer in it, to any state. */
  setContest: (contest: string, standing: Partial<Omit<ContestStanding, 'contest'>>) =>
    call('POST', '/contest', {
      email: 'demo@velmora.test',
      contest,
      status: 'PACS_ACTIVE',
      participant: 'PAPS_ACTIVE',
      account: 'ACCOUNT_INFO_STATUS_ACTIVE',
      place: 3,
      ...standing,
    }),
  /** The same for the anniversary contest, which the home tab then announces. */
  setAnniversaryContest: (standing: Partial<AnniversaryStanding>) =>
    call('POST', '/anniversary-contest', {
      email: 'demo@velmora.test',
      status: 'STATUS_ACTIVE',
      participant: 'STATUS_UNREGISTERED',
      place: 0,
      hasDeposited: false,
      ...standing,
    }),
  /** Brings a raffle campaign, and the demo customer in it, to any state. */
  setRaffle: (standing: RaffleStanding & { hasTree?: boolean }) =>
    call('POST', '/raffle', { email: 'demo@velmora.test', ...standing }),
  /** Brings the Ramadan campaign, and the demo customer in it, to any state. */
  setRamadan: (stage: RamadanStanding['stage'], participant: RamadanStanding['participant']) =>
    call('POST', '/ramadan', { email: 'demo@velmora.test', stage, participant }),
  mails: () => call<Mail[]>('GET', '/mail'),
  /** What the error-reporting kit delivered. */
  errorReports: () => call<{ type: string; payload: unknown }[]>('GET', '/reports'),
  /** Calls that the backend isn't built for: a path is misspelt, or not answered yet. */
  missing: () => call<string[]>('GET', '/missing'),
  /** The requests that arrived, oldest first; with a path only those. */
  async requests(path?: string) {
    const all = await call<RecordedRequest[]>('GET', '/requests');
    return path ? all.filter((request) => request.path === path) : all;
  },
};
