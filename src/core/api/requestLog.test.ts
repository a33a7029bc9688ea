/*
 * Checks what the device log holds after HTTP calls: the curl command built from a request, the
 * lines of an answer, of a refusal and of a timeout, and the absence of everything secret. The
 * table of commands needs no backend. The other tests call `readDeviceLog` before the first
 * request, run their calls against scripted sandbox answers, and read the text at the end through
 * the function they got.
 */
import axios from 'axios';
import { expect, it } from 'vitest';
import { readDeviceLog } from '@/testing/deviceLog';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { appState } from '../session/appState';
import { localAuthStore } from '../session/localAuthStore';
import { api } from './Api';
import { isResponseError } from './apiErrors';
import { plainHttp } from './httpClient';
import { generateCurlCommand, HTTP_TIME_OUT_ERROR_KEY } from './requestLog';
import { recoverSession } from './sessionRecovery';

it.each([
  [{ baseURL: 'https://a.test/api/', url: '/x//y' }, 'curl -X UNKNOWN "https://a.test/api/x/y"'],
  [{ url: '/x', method: 'get', params: { code: '1' } }, 'curl -X GET "/x"'],
  [
    { baseURL: 'http://a.test', url: '/x?token=abc&id=1', method: 'post', data: { a: 1 } },
    'curl -X POST "http://a.test/x?token=***&id=1"',
  ],
  [
    { url: '/x', method: 'put', headers: { A: 'b', authorization: 'Bearer t', C: 'd' } },
    'curl -X PUT "/x" -H "A:b" -H "C:d"',
  ],
  [
    {
      url: '/x',
      method: 'get',
      headers: { common: { Z: 'z' }, get: { A: 'b' }, post: {}, C: 'd' },
    },
    'curl -X GET "/x" -H "A:b" -H "C:d"',
  ],
  [{}, 'curl -X UNKNOWN "UNKNOWN_URL"'],
])('renders %j', (request, command) => {
  expect(generateCurlCommand(request as never)).toBe(command);
});

it('writes a call with its status and time, and a refusal with its body', async () => {
  const deviceLog = readDeviceLog();
  await signInDemo();
  await sandbox.script({
    method: 'GET',
    path: '/wallet/v1/wallets',
    status: 400,
    body: { code: 7, msg: 'Not today' },
  });
  await api.fetchWallets();
  const log = deviceLog();
  expect(log).toMatch(
    /\[REQUEST\] curl -X GET "http:\S+login-by-email" -H "Accept:application\/json"/,
  );
  // One of the two line breaks belongs to the logged text itself, the other separates it from the
  // next entry.
  expect(log).toMatch(
    /\[RESPONSE\] {"url":"\S+","method":"get","status":200,"tookTime":[\d.]+}\n\n/,
  );
  expect(log).toContain('"data":{"code":7,"msg":"Not today"}');
});

it('writes a call that got no answer in time', async () => {
  const deviceLog = readDeviceLog();
  // The answer is held back and not released here, so the 50 ms run out first. Axios then uses
  // `timeoutErrorMessage` as the error's message, which is how the log recognises a timeout.
  await sandbox.script({ method: 'GET', path: '/slow', held: 'slow' });
  const call = plainHttp.get('/api/slow', {
    timeout: 50,
    timeoutErrorMessage: HTTP_TIME_OUT_ERROR_KEY,
  });
  await expect(call).rejects.toSatisfy(axios.isAxiosError);
  expect(deviceLog().split('\n')).toEqual([
    expect.stringContaining('[ERROR.REQUEST] curl -X GET "/api/slow"'),
    '[ERROR.RESPONSE] TIMEOUT_ERROR: [/api/slow]',
    `[ERROR.RESPONSE.CATCH_ERROR] ${HTTP_TIME_OUT_ERROR_KEY}`,
  ]);
});

it('holds no password, PIN, token or code after a registration, sign-ins and refusals', async () => {
  const deviceLog = readDeviceLog();
  const secrets = ['Velmora2026', 'Brand-new"2026', 'Wr0ng-one', '4821', '713905', 'linktoken42'];
  // Stores the new tokens as the session, so that later calls carry them, and adds them to the
  // texts that must not show up.
  const keep = (answer: Awaited<ReturnType<typeof api.login>>) => {
    if (isResponseError(answer)) return;
    const { accessToken, refreshToken, generatedPassword } = answer.data.identificationResult;
    secrets.push(accessToken, refreshToken, ...(generatedPassword ? [generatedPassword] : []));
    appState.set('token', accessToken);
    appState.set('refreshToken', refreshToken);
  };
  // Makes the backend repeat a secret inside `msg`. That name is not a secret one, so only a
  // comparison with the values the request carried can hide it; `token` in the details is hidden
  // by its name.
  const echo = async (method: string, path: string, text: string) =>
    sandbox.script({
      method,
      path,
      status: 400,
      body: { code: 3, msg: `${text} is refused`, details: { params: { token: 'linktoken42' } } },
    });

  keep(await api.createUser({ firstName: 'Ada', lastName: 'Lee', email: 'ada@mail.test' }));
  await api.changeUserPassword('Velmora2026', 'REGISTRATION');
  await echo('POST', '/auth/v1/change-password', 'Brand-new"2026');
  await api.changeUserPassword('Brand-new"2026', 'PROFILE');
  await echo('PUT', '/user/v1/check-email-confirmation', '713905');
  await api.checkEmailConfirmation('ada@mail.test', '713905');
  await api.checkResetPassword({ code: '713905', email: 'a@b.test', isRecoveryCodeUsed: false });
  appState.setAppPin('4821');
  localAuthStore.restore();
  await signInDemo();
  keep(await api.login('demo@velmora.test', 'Velmora2026'));
  await echo('GET', '/auth/v1/login-by-email', 'Wr0ng-one');
  // With the sessions ended the refresh is refused, so the recovery signs in by e-mail with the
  // wrong password, which the scripted refusal repeats.
  await sandbox.endSessions();
  appState.setPassword('Wr0ng-one');
  await recoverSession();

  const log = deviceLog();
  // Shows that the refusals were written at all; otherwise the missing secrets would prove
  // nothing.
  expect(log).toContain('is refused');
  // Six texts are listed and each kept answer adds two or three. With one answer kept there are 9
  // at most, with both at least 10.
  expect(secrets.length).toBeGreaterThan(9);
  for (const secret of secrets) expect(log).not.toContain(secret);
  // In JSON text the quote inside this password is escaped, so the escaped form is looked for as
  // well, without its outer quotes.
  expect(log).not.toContain(JSON.stringify('Brand-new"2026').slice(1, -1));
});
