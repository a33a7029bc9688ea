import { beforeEach, expect, test, vi } from 'vitest';
import { storeAnalytics } from '@/core/build/storeAdapter';
import { appState } from '@/core/session/appState';
import { setDefaultLanguage } from '@/localization/i18n';
import { links } from '@/platform/links';
import { signInDemo } from '@/testing/session';
import { normalizeIbAreaPath } from '@/utils/urls';
import { answerIbArea } from './ibAreaMessages';

test.each([
  [undefined, '/user/partner'],
  ['', '/user/partner'],
  ['/user/profile', '/user/partner'],
  ['/user/partnership', '/user/partner'],
  ['/user/partner/stats/?x=1#top', '/user/partner/stats'],
  ['/user/partner-contest-2026', '/user/partner-contest-2026'],
])('the path %s opens %s', (path, opened) => {
  expect(normalizeIbAreaPath(path)).toBe(opened);
});

const actions = { reply: vi.fn(), download: vi.fn(), openPage: vi.fn(), leave: vi.fn() };

beforeEach(async () => {
  vi.clearAllMocks();
  appState.logout();
  await setDefaultLanguage();
});

test('hands the session over, with an empty text for what is not stored', async () => {
  await signInDemo();
  appState.delete('refreshToken');
  await answerIbArea({ type: 'REQUEST_SESSION_TOKENS', requestId: '7' }, actions);
  expect(actions.reply).toHaveBeenCalledWith({
    type: 'SESSION_TOKENS_RESPONSE',
    requestId: '7',
    payload: { accessToken: appState.getString('token'), refreshToken: '' },
  });
});

test('the headers name the app, never the session', async () => {
  await signInDemo();
  vi.spyOn(storeAnalytics, 'getAppInstanceId').mockRejectedValue(new Error('no analytics'));
  await answerIbArea({ type: 'REQUEST_APPLICATION_HEADERS', requestId: '8' }, actions);
  expect(actions.reply.mock.lastCall?.[0].payload.headers).toEqual({
    'X-Application-ID': '3',
    'X-Application-Platform': 'android_app',
    'X-Application-Product': 'velmora',
    'X-Application-Web-Version': 'v3.36.0',
    'X-User-Language': 'en',
  });
});

test('opens web addresses only, and shares nothing without a link', async () => {
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  for (const link of ['mailto:a@b.test', '/user', 'javascript:alert(1)', undefined]) {
    await answerIbArea({ type: 'open_external', link }, actions);
  }
  await answerIbArea({ type: 'REQUEST_FACEBOOK_SHARE', requestId: '9' }, actions);
  expect(actions.reply).toHaveBeenCalledWith({ type: 'FACEBOOK_SHARE_RESPONSE', requestId: '9' });
  expect(open).not.toHaveBeenCalled();
  await answerIbArea({ type: 'open_external', link: 'HTTPS://velmora.test/x' }, actions);
  expect(open).toHaveBeenCalledWith('HTTPS://velmora.test/x');
});
