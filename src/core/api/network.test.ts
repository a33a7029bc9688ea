/*
 * Checks what the app believes about the line: the system's report, the probe of the reference
 * page, the hold at start-up and the callback when the internet returns. Spies on `fetch` and on
 * the platform's `network` let a test decide what the outside says. `connection` is one object
 * shared by the tests, so the last group ends its subscription after each of them.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { openAlerts } from '@/platform/alert';
import { type NetworkState, network } from '@/platform/network';
import { settings } from '@/settings';
import { pressAlert, shownAlert } from '@/testing/alerts';
import {
  connection,
  hasInternetAccess,
  isNetworkReachable,
  isNetworkUsable,
  waitInternetAtStartup,
} from './network';

// Usable is false only when the system says "not connected". Reachable takes `isInternetReachable`
// first and falls back on `isConnected` when that is null, so true with false is usable yet not
// reachable.
it.each([
  [null, null, true, false],
  [true, null, true, true],
  [true, false, true, false],
  [false, null, false, false],
  [null, true, true, true],
])('connected %s and reachable %s', (isConnected, isInternetReachable, isUsable, isReachable) => {
  const state = { isConnected, isInternetReachable };
  expect([isNetworkUsable(state), isNetworkReachable(state)]).toEqual([isUsable, isReachable]);
});

describe('the reference page', () => {
  const answer = (body: string, status = 200) => Promise.resolve(new Response(body, { status }));

  it.each([
    ['the word', () => answer('<b>Success</b>'), true],
    ['the word with an error status', () => answer('Success', 500), true],
    ["a hotel's page", () => answer('Please sign in'), false],
    ['nothing', () => Promise.reject(new TypeError()), false],
  ])('answers with %s', async (_, respond, hasAccess) => {
    const load = vi.spyOn(globalThis, 'fetch').mockImplementation(respond);
    // The second call joins the probe that is still running, hence a single `fetch` for two
    // answers.
    expect(await Promise.all([hasInternetAccess(), hasInternetAccess()])).toEqual([
      hasAccess,
      hasAccess,
    ]);
    expect(load).toHaveBeenCalledOnce();
    expect(load.mock.lastCall?.[0]).toMatch(
      new RegExp(`^${settings.referencePage}\\?t=\\d+-\\d+$`),
    );
  });

  it('is given 3 seconds, its body included', async () => {
    vi.useFakeTimers();
    // The response comes at once and its body ends only by the abort, so the timer must still run
    // while the text is read.
    vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, init) => {
      const body = new ReadableStream({
        start: (stream) => init?.signal?.addEventListener('abort', () => stream.error(new Error())),
      });
      return new Response(body);
    });
    const ended = vi.fn();
    const probe = hasInternetAccess().then(ended);
    await vi.advanceTimersByTimeAsync(2999);
    expect(ended).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    await probe;
    expect(ended).toHaveBeenCalledWith(false);
  });

  it('holds nobody up whom the backend answers', async () => {
    const isPage = (url: unknown) => String(url).startsWith(settings.referencePage);
    vi.spyOn(globalThis, 'fetch').mockImplementation((url) =>
      isPage(url) ? Promise.reject() : answer('{"version":"3.36"}'),
    );
    await waitInternetAtStartup();
    expect(openAlerts.list).toHaveLength(0);
  });

  it('holds the start-up until it answers', async () => {
    const load = vi.spyOn(globalThis, 'fetch').mockImplementation(() => answer('Please sign in'));
    const wait = waitInternetAtStartup();
    // This press meets the same wrong page, which is neither "Success" nor JSON for the backend
    // probe, so a second alert follows.
    await pressAlert('try');
    const alert = await shownAlert();
    // Must change before the press, because the press starts the next probe.
    load.mockImplementation(() => answer('Success'));
    alert.close('try');
    await wait;
    expect(openAlerts.list).toHaveLength(0);
  });
});

describe('listening', () => {
  let tell = (_: NetworkState) => {};
  const end = vi.fn();
  const online = { isConnected: true, isInternetReachable: true };
  const offline = { isConnected: false, isInternetReachable: false };

  beforeEach(() => {
    vi.spyOn(network, 'configure').mockReturnValue();
    vi.spyOn(network, 'onChange').mockImplementation((handler) => {
      tell = handler;
      return end;
    });
  });

  afterEach(connection.stopListenNetwork);

  it('calls back once for each return of the internet', async () => {
    vi.spyOn(network, 'fetch').mockResolvedValue(online);
    const onReachable = vi.fn();
    await connection.startListenNetwork(onReachable);
    // Starting from online, only the fourth and the seventh state follow an offline one, which
    // makes two calls.
    for (const state of [online, offline, offline, online, online, offline, online]) tell(state);
    expect(onReachable).toHaveBeenCalledTimes(2);
    tell(offline);
    expect(connection.isNetworkAvailable).toBe(false);
    // Asks the system anew: the mock still says online and overrides the offline state told
    // before.
    expect(await connection.refreshNetwork()).toBe(true);
  });

  it('counts a silent service as a usable network', async () => {
    vi.spyOn(network, 'fetch').mockRejectedValue(new Error());
    await connection.startListenNetwork();
    expect(await connection.refreshNetwork()).toBe(true);
  });
});
