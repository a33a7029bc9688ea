import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { alert } from '@/platform/alert';
import { appleSignIn } from '@/platform/appleSignIn';
import { errorReporting } from '@/platform/errorReporting';
import { facebook } from '@/platform/facebook';
import { answerProvider } from '@/testing/provider';
import { sandbox } from '@/testing/sandbox';
import { googleAuth } from '../build/storeAdapter';
import {
  appleNewToken,
  fbNewToken,
  googleInteractiveSignIn,
  googleNewToken,
  onAppleButtonPress,
  onFbPress,
  onGooglePress,
  reportSocialAuthFailure,
  socialsLogout,
} from './socials';

const handler = vi.fn();

beforeEach(() => {
  handler.mockReset();
  socialsLogout();
});

test('Google: a sign-in is renewed without asking, once for all who want it', async () => {
  expect(await googleNewToken()).toBeUndefined();
  answerProvider('Continue as Gina Moreau');
  await onGooglePress(handler)();
  expect(handler).toHaveBeenCalledWith(
    1,
    expect.any(String),
    'Gina',
    'Moreau',
    'gina.moreau@mail.test',
  );

  const renew = vi.spyOn(googleAuth, 'signInSilently');
  const [first, second] = await Promise.all([googleNewToken(), googleNewToken()]);
  expect(first).toMatch(/^google\./);
  expect(first).toBe(second);
  expect(first).not.toBe(handler.mock.calls[0]?.[1]);
  expect(renew).toHaveBeenCalledTimes(1);
  // Whoever signs in says as whom, though the browser may know somebody already.
  const asked = await sandbox.requests('/sandbox/outside/social/google/authorize');
  expect(asked[0]?.query.prompt).toBe('select_account');
  expect(asked.at(-1)?.query.prompt).toBe('none');
});

test.each([
  ['google', 'Gina Moreau', onGooglePress],
  ['facebook', 'Felix Brandt', onFbPress],
])('%s: what the page returns is worth nothing to another app', async (provider, name, press) => {
  const returned: string[] = [];
  const hear = ({ data }: MessageEvent) => returned.push(String(data));
  addEventListener('message', hear);
  onTestFinished(() => removeEventListener('message', hear));
  answerProvider(`Continue as ${name}`);
  await press(handler)();

  const address = returned.find((text) => text.includes('social/return')) ?? '';
  expect(address).not.toContain(handler.mock.lastCall?.[1]);
  const [exchange] = await sandbox.requests(`/sandbox/outside/social/${provider}/token`);
  const sent = new URLSearchParams(String(exchange?.body));
  expect(address).toContain(sent.get('code') ?? 'a code');
  // Without the verifier, which has never left the app, the code is refused.
  answerProvider(`Continue as ${name}`);
  vi.spyOn(window, 'fetch').mockRejectedValueOnce(new TypeError('offline'));
  await press(handler)();
  expect(handler).toHaveBeenCalledOnce();
  sent.set('code', new URL(returned.at(-1) ?? '').searchParams.get('code') ?? '');
  const thief = await fetch(`/api/sandbox/outside/social/${provider}/token`, {
    method: 'POST',
    body: sent,
  });
  expect(thief.status).toBe(400);
});

test('a sign-in window that the browser blocks opens by one more press', async () => {
  vi.spyOn(window, 'open').mockReturnValueOnce(null);
  answerProvider('Continue as Felix Brandt');
  const ask = vi.spyOn(alert, 'alert').mockResolvedValue('ok');
  await onFbPress(handler)();
  expect(ask).toHaveBeenCalledWith({ title: location.host });
  expect(handler).toHaveBeenCalledOnce();
});

test('Google: a sign-out ends what runs, and a second sign-in waits for no first', async () => {
  let finish = (_: Awaited<ReturnType<typeof googleAuth.signIn>>) => {};
  vi.spyOn(googleAuth, 'signIn').mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const pressed = onGooglePress(handler)();
  await vi.waitFor(() => expect(googleAuth.signIn).toHaveBeenCalled());
  expect(await googleInteractiveSignIn()).toBeUndefined();
  socialsLogout();
  finish({ type: 'success', user: { email: 'gina.moreau@mail.test' } });
  await pressed;
  expect(handler).not.toHaveBeenCalled();
});

test('Facebook: an address that the profile lacks is looked up once', async () => {
  answerProvider('Continue as Felix Brandt');
  vi.spyOn(facebook, 'currentProfile').mockResolvedValue({ firstName: 'Felix' });
  await onFbPress(handler)();
  expect(handler).toHaveBeenCalledWith(
    2,
    expect.any(String),
    'Felix',
    undefined,
    'felix.brandt@mail.test',
  );
  expect(await sandbox.requests('/sandbox/outside/graph/v18.0/me/')).toHaveLength(1);
  expect(await fbNewToken()).toBe(handler.mock.calls[0]?.[1]);
});

test('Apple: the name told once belongs to that customer alone', async () => {
  const signInAs = async (name: string) => {
    answerProvider(`Continue as ${name}`);
    await onAppleButtonPress(handler)();
    return handler.mock.lastCall?.slice(2);
  };
  const ada = ['Ada', 'Kimura', 'ada.kimura@mail.test'];
  expect(await signInAs('Ada Kimura')).toEqual(ada);
  expect(await signInAs('Ada Kimura')).toEqual(ada);
  expect(await signInAs('Alex Silva')).toEqual(['Alex', 'Silva', 'x7k2p9@relay.mail.test']);
  // Told before, and only Alex is remembered: nobody else's name takes its place.
  expect(await signInAs('Ada Kimura')).toEqual([undefined, undefined, undefined]);
  expect(await appleNewToken()).toMatch(/^apple\./);
});

test.each([
  [{ code: 1001 }, 'info', '1001'],
  [new Error('AuthorizationError error 1000'), 'info', undefined],
  [new Error('The network is down'), 'error', undefined],
])('%o is recorded as %s', (error, level, code) => {
  const record = vi.spyOn(errorReporting, 'addBreadcrumb').mockReturnValue();
  const report = vi.spyOn(errorReporting, 'captureException').mockReturnValue();
  reportSocialAuthFailure('apple', 'interactive_login', error);
  expect(record.mock.calls[0]?.[0]).toMatchObject({ level, data: { code } });
  expect(report).toHaveBeenCalledTimes(level === 'error' ? 1 : 0);
});

test('a kit that fails gives no token', async () => {
  vi.spyOn(appleSignIn, 'refresh').mockRejectedValue(new Error('1000'));
  vi.spyOn(googleAuth, 'hasPreviousSignIn').mockImplementation(() => {
    throw new Error('NETWORK_ERROR');
  });
  expect([await appleNewToken(), await googleNewToken()]).toEqual([undefined, undefined]);
});
