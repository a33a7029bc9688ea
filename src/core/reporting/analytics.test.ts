/*
 * Checks what leaves the app for the analytics, advertising and attribution services. Platform
 * wrappers are spied on where the call itself matters, while the product analytics events and the
 * collector's records are read back from the sandbox as request bodies. `setAnalyticsUserId`
 * usually comes first, because later events carry the customer it names. Sending runs on after the
 * calls return, hence the repeated polling.
 */
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import type { User } from '@/core/api/types';
import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { appAnalytics } from '@/platform/appAnalytics';
import { attribution } from '@/platform/attribution';
import { facebook } from '@/platform/facebook';
import { environment } from '@/settings';
import { sandbox } from '@/testing/sandbox';
import {
  enableAnalytics,
  logCompleteRegistration,
  logEvent,
  processAdjustDeeplink,
  setAnalyticsUserId,
  startAttribution,
} from './analytics';

const user: User = {
  userID: '1000001',
  email: 'maya@velmora.test',
  firstName: 'Maya',
  lastName: 'Santoso',
  phone: '+62',
  country: 'IDN',
  isVerified: true,
  isEmailConfirmed: true,
};

const collected = async () =>
  (await sandbox.requests('/sandbox/outside/collector/app')).map(({ body }) => body);

/** What the product analytics service has received. */
async function counted() {
  // One request can carry several events, so the batches are flattened into a single list before
  // counting.
  const requests = await sandbox.requests('/sandbox/outside/amplitude');
  return requests.flatMap(({ body }) => (body as { events: Record<string, string>[] }).events);
}

test('a screen is counted by its name in every service', async () => {
  const screens = vi.spyOn(appAnalytics, 'logScreenView');
  const events = vi.spyOn(facebook, 'logEvent');
  // Awaited before the first event, so that `user_id` is already known when the screen is counted.
  await setAnalyticsUserId(user);
  logEvent('HomeTab');
  logEvent('HomeTab');
  const names = { screen_name: 'HomeTab', screen_class: 'HomeTab' };
  // Counting the same screen twice gives two entries; repeats are not merged.
  expect(screens.mock.calls).toEqual([[names], [names]]);
  expect(events.mock.lastCall).toEqual(['screen_view', names]);
  const event = expect.objectContaining({ event_type: 'HomeTab', user_id: '1000001' });
  await vi.waitFor(async () => expect(await counted()).toEqual([event, event]));
});

test('a sign-out ends what is counted under the customer, in every service', async () => {
  const names = [vi.spyOn(appAnalytics, 'setUserId'), vi.spyOn(facebook, 'setUserId')];
  await setAnalyticsUserId(user);
  logEvent('HomeTab');
  // `logout` runs the sign-out handler at once, which is why the spies can be checked on the next
  // line without waiting.
  appState.logout();
  for (const name of names) expect(name.mock.lastCall).toEqual([undefined]);
  logCompleteRegistration('Email');
  // Allows five seconds instead of the one second that `vi.waitFor` gives by default.
  await vi.waitFor(async () => expect(await counted()).toHaveLength(2), 5000);
  const [last, next] = await counted();
  expect(last).toMatchObject({ event_type: 'HomeTab', user_id: '1000001' });
  expect(next).toMatchObject({ event_type: 'userRegistered' });
  expect(next?.user_id).toBeUndefined();
  // Dropping the user id is not enough: with the same device id, the next events could still be
  // joined to the customer who left.
  expect(next?.device_id).not.toBe(last?.device_id);
});

test('a registration is counted with its way', () => {
  const events = vi.spyOn(facebook, 'logEvent');
  logCompleteRegistration('Google');
  expect(events.mock.lastCall).toEqual([
    'fb_mobile_complete_registration',
    { fb_registration_method: 'Google' },
  ]);
});

describe('the collector', () => {
  test('gets what is known of device and customer', async () => {
    await setAnalyticsUserId(user);
    await vi.waitFor(async () => expect(await collected()).toHaveLength(1));
    // The first record went out before this id existed. Fields that are `undefined` vanish in
    // JSON, so `adjust_id` is absent from the first body and, with the mock below, `cid` from the
    // second.
    appState.setAdjustId('adjust-1');
    vi.spyOn(appAnalytics, 'getAppInstanceId').mockResolvedValue(undefined);
    await setAnalyticsUserId(user);
    // The post is not awaited by `setAnalyticsUserId`, so its arrival has to be polled for.
    await vi.waitFor(async () => expect(await collected()).toHaveLength(2));
    const [first, second] = await collected();
    const known = {
      os: 'android',
      os_version: expect.any(String),
      uid: '1000001',
      storeid: 'com.larkstone',
    };
    expect(first).toEqual({ ...known, cid: expect.stringMatching(/^\w{32}$/) });
    expect(second).toEqual({ ...known, adjust_id: 'adjust-1' });
  });

  test('gets nothing when the installation can not be named', async () => {
    // The rejection jumps to the `catch` before the record is built. The call still resolves, and
    // with no post started there is nothing to wait for.
    vi.spyOn(appAnalytics, 'getAppInstanceId').mockRejectedValue(new Error('No service'));
    await setAnalyticsUserId(user);
    expect(await collected()).toEqual([]);
  });
});

describe('switched off', () => {
  beforeEach(() => {
    // `environment` is one object shared by all the tests here, so the returned cleanup has to
    // switch it on again.
    environment.isAnalyticsEnabled = false;
    return () => {
      environment.isAnalyticsEnabled = true;
    };
  });

  test('nothing is counted', async () => {
    // The spies are in place before the calls, and all four entry points run, since each makes its
    // own check of the switch.
    const sinks = [
      vi.spyOn(appAnalytics, 'logScreenView'),
      vi.spyOn(appAnalytics, 'logEvent'),
      vi.spyOn(appAnalytics, 'setUserId'),
      vi.spyOn(facebook, 'logEvent'),
      vi.spyOn(facebook, 'setUserId'),
      vi.spyOn(facebook, 'setAdvertiserTrackingEnabled'),
    ];
    logEvent('HomeTab');
    logCompleteRegistration('Email');
    await enableAnalytics();
    await setAnalyticsUserId(user);
    for (const sink of sinks) expect(sink).not.toHaveBeenCalled();
    expect(await collected()).toEqual([]);
  });
});

describe('attribution', () => {
  test('names the installation and passes links on', async () => {
    const links: string[] = [];
    onTestFinished(emitter.on('adjustDeferredDeeplink', ({ url }) => links.push(url)));
    const start = vi.spyOn(attribution, 'start');
    // `startAttribution` returns its own end, which is handed over to run when the test finishes.
    onTestFinished(startAttribution());
    // The id arrives through the `onSession` callback, some time after the start.
    await vi.waitFor(() => expect(appState.getAdjustId()).toMatch(/^\w{32}$/));
    // Takes the callback that was really passed to the service and calls it as the service would.
    start.mock.lastCall?.[0].onDeferredLink('https://velmora.test/user/deposit');
    expect(links).toEqual(['https://velmora.test/user/deposit']);
  });

  // A value is cut from `=` up to the next `&` or the end, so in the second link `123456#x` goes
  // as a whole, fragment included. The name must follow `?` or `&`: `promocode` only ends in
  // `code`, and in `b=token=` the word follows `=`, so the third link stays as it is.
  test.each([
    ['https://v.test/a?token=t%201&b=2', 'https://v.test/a?token=&b=2'],
    ['https://v.test/a?b=2&code=123456#x', 'https://v.test/a?b=2&code='],
    ['https://v.test/a?promocode=SPRING&b=token=', 'https://v.test/a?promocode=SPRING&b=token='],
  ])('%s goes out as %s', (link, sent) => {
    const openLink = vi.spyOn(attribution, 'openLink');
    processAdjustDeeplink(link);
    expect(openLink).toHaveBeenCalledWith(sent);
  });
});
