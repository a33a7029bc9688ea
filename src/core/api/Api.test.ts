import { afterEach, describe, expect, it } from 'vitest';
import { environment } from '@/settings';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { keepAdjLabel } from '../links/campaignLabels';
import { appState } from '../session/appState';
import { api } from './Api';
import { isResponseError } from './apiErrors';
import { provideAuthorizationHeaders } from './headers';
import { httpV1 } from './httpV1';
import { request } from './request';

const lastOf = async (path: string) => (await sandbox.requests(path)).at(-1);

const ok = (method: string, path: string, body: unknown = {}) =>
  sandbox.script({ method, path, status: 200, body });

describe('headers', () => {
  afterEach(() => {
    environment.environment = 'production';
  });

  it('go with every call', async () => {
    await signInDemo();
    await api.fetchWallets();
    expect((await lastOf('/wallet/v1/wallets'))?.headers).toMatchObject({
      accept: 'application/json',
      authorization: `Bearer ${appState.getString('token')}`,
      'x-application-id': '3',
      'x-application-platform': 'android_app',
      'x-application-mobile-version': 'v3.36.0',
      'x-user-language': 'en',
      'x-application-product': 'velmora',
    });
  });

  it("keep the caller's own credentials and type", () => {
    appState.set('token', 'secret');
    const { headers } = provideAuthorizationHeaders({
      headers: { authorization: 'Basic x', Accept: 'image/png', 'X-Application-ID': '9' },
    });
    expect(headers).toMatchObject({
      authorization: 'Basic x',
      Accept: 'image/png',
      'X-Application-ID': '3',
    });
    expect(headers).not.toHaveProperty('Authorization');
    expect(headers).not.toHaveProperty('X-Debug-Country');
  });

  it('name a country outside production', () => {
    environment.environment = 'development';
    expect(provideAuthorizationHeaders().headers['X-Debug-Country']).toBe('IDN');
  });
});

it('signs in with letters outside Latin', async () => {
  await api.login('søren@velmora.test', 'пароль€');
  const [, credential = ''] =
    (await lastOf('/auth/v1/login-by-email'))?.headers.authorization?.split(' ') ?? [];
  const bytes = Uint8Array.from(atob(credential), (letter) => letter.charCodeAt(0));
  expect(new TextDecoder().decode(bytes)).toBe('søren@velmora.test:пароль€');
});

it('writes an array once, its elements joined by commas', async () => {
  await ok('GET', '/list');
  await request(httpV1.get('/list', { params: { ids: [1, 2, 3], name: 'a&b', none: undefined } }));
  expect((await lastOf('/list'))?.query).toEqual({ ids: '1,2,3', name: 'a&b' });
});

it('sends the partner label of a link until the backend has taken it', async () => {
  const path = '/auth/v1/register-by-email';
  const user = { firstName: 'Ada', lastName: 'Lee', email: 'ada@mail.test' };
  keepAdjLabel('friend');
  await sandbox.script({ path, status: 504, body: { message: 'Timed out' }, times: 1 });
  await api.createUser(user);
  await api.createUser(user);
  await api.createUser(user);
  const bodies = (await sandbox.requests(path)).map(({ body }) => body);
  const labelled = { ...user, partnerKey: 'friend' };
  expect(bodies).toEqual([labelled, labelled, user]);
});

it('leaves out accounts that are not active', async () => {
  await ok('GET', '/account/v1/accounts', {
    items: [
      { accountID: 1, status: 'PAAS_ACTIVE' },
      { accountID: 2, status: 'PAAS_ARCHIVED' },
    ],
  });
  expect(await api.fetchAccounts()).toMatchObject({ data: { items: [{ accountID: 1 }] } });
});

describe('uploads', () => {
  const file = { uri: 'data:image/png;base64,iVBORw0KGgo=', type: 'image/png', name: 'me.png' };

  it('carry the file', async () => {
    await signInDemo();
    const answer = await api.uploadAvatar(file);
    expect(isResponseError(answer)).toBe(false);
    expect((await lastOf('/user-files/v1/avatar'))?.headers['content-type']).toMatch(
      /^multipart\/form-data; boundary=/,
    );
  });

  it('come back as an error when the session has ended or the file is gone', async () => {
    expect(await api.uploadAvatar(file)).toMatchObject({ message: 'unknownError' });
    expect(isResponseError(await api.uploadCardPhoto({ ...file, uri: 'blob:gone' }))).toBe(true);
  });
});
