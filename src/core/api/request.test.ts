/*
 * Sends calls of `api` to a scripted sandbox and checks two things: what the caller gets back, and
 * how many requests were made. The outcome depends on whether a call may arrive twice and on
 * whether the line or only the backend fails. Reads and repeatable calls go out again after a
 * failure, while calls that may be sent once only wait for a working line first. Connection, token
 * and login state are shared between the tests, so they are set anew before each one.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { openAlerts } from '@/platform/alert';
import { network } from '@/platform/network';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { appState } from '../session/appState';
import { localAuthStore } from '../session/localAuthStore';
import { api } from './Api';
import { isResponseError } from './apiErrors';
import { connection } from './network';

async function cutLine() {
  // The sandbox also lists calls made while the line is cut, so the counts below include attempts
  // that failed this way.
  await sandbox.set({ isOffline: true });
  return () => sandbox.set({ isOffline: false });
}

const lost = { message: 'Network Error', code: 'ERR_NETWORK' };

beforeEach(async () => {
  // A test may leave this false, and `waitInternet` would then stop the next one at an alert.
  connection.isNetworkAvailable = true;
  await signInDemo();
  localAuthStore.setLoginState('authorized');
});

describe('without internet', () => {
  it.each([
    ['valid', () => {}],
    ['expired meanwhile', sandbox.expireTokens],
  ])('asks once and sends every read again, its token %s', async (_, meanwhile) => {
    const mendLine = await cutLine();
    const calls = Promise.all([api.fetchUserDetails(), api.fetchWallets(), api.fetchAccounts()]);
    const alert = await shownAlert();
    expect(alert.title).toBe('You are offline');
    // Long enough for the other calls to fail too.
    await new Promise((resolve) => setTimeout(resolve, 100));
    // The three failures share one running `awaitOfflineRetry`, so one press releases them all.
    expect(openAlerts.list).toHaveLength(1);

    await mendLine();
    // Runs between the failure and the second attempt. In the second row the repeated reads
    // therefore carry an expired token and have to pass a session recovery without ending the
    // login.
    await meanwhile();
    alert.close('try');

    for (const answer of await calls) expect(isResponseError(answer)).toBe(false);
    expect(openAlerts.list).toHaveLength(0);
    expect(localAuthStore.loginState).toBe('authorized');
  });

  it('asks again while the line stays cut', async () => {
    const mendLine = await cutLine();
    const call = api.fetchWallets();
    await pressAlert('try');
    // The second alert has to be up before the line is mended; otherwise the first retry could
    // succeed and leave nothing for the last press.
    await shownAlert();
    await mendLine();
    await pressAlert('try');
    expect(isResponseError(await call)).toBe(false);
  });

  it('sends nothing of a customer who signed out before "Try again"', async () => {
    const mendLine = await cutLine();
    const call = api.updateCountry('IDN');
    await shownAlert();
    appState.logout();
    await mendLine();
    // A new session exists when the retry is pressed, so a missing token can't be what stops the
    // call. It belongs to the earlier sign-in, and its first failure is handed back.
    await signInDemo();
    await pressAlert('try');
    expect(await call).toMatchObject(lost);
    // The one request is the attempt made before the alert.
    expect(await sandbox.requests('/user/v1/country')).toHaveLength(1);
  });
});

it('hands a failure of the backend on when the internet works', async () => {
  await sandbox.script({ method: 'GET', path: '/wallet/v1/wallets', drop: 'before' });
  expect(await api.fetchWallets()).toMatchObject(lost);
  expect(openAlerts.list).toHaveLength(0);
});

it.each([
  ['was lost', {}],
  ['is that of a gateway', { status: 504, body: { message: 'Endpoint request timed out' } }],
])('sends what may repeat once more when its answer %s', async (_, answer) => {
  const path = '/user/v1/country';
  await sandbox.script({ path, drop: 'after', times: 1, ...answer });
  expect(isResponseError(await api.updateCountry('GHA'))).toBe(false);
  // Without `times` the script applies to the repeat as well, so this call fails for good after
  // two attempts. With the two of the call before, that makes four.
  await sandbox.script({ path, drop: 'after', ...answer });
  expect(isResponseError(await api.updateCountry('IDN'))).toBe(true);
  expect(await sandbox.requests(path)).toHaveLength(4);
});

it('repeats no choice that the customer has changed since', async () => {
  const path = '/user/v1/change-language';
  await sandbox.script({ path, drop: 'before', held: 'first', times: 1 });
  const first = api.changeLanguage('es');
  // The held script counts for one call only, so the first must have arrived before the second is
  // made, or 'pt' could be the one held.
  await vi.waitFor(async () => expect(await sandbox.requests(path)).toHaveLength(1));
  await api.changeLanguage('pt');
  await sandbox.release('first');
  expect(await first).toMatchObject(lost);
  // One request for 'es' and one for 'pt'. A repeat of 'es' would come last and undo the newer
  // choice.
  expect(await sandbox.requests(path)).toHaveLength(2);
});

describe('on a phone without network', () => {
  // Sets the flag as well as the system's answer, because `waitInternet` reads the flag before it
  // asks the system.
  const setNetwork = (isConnected: boolean) => {
    connection.isNetworkAvailable = isConnected;
    vi.spyOn(network, 'fetch').mockResolvedValue({ isConnected, isInternetReachable: null });
  };

  it('looks at an outcome once the network is back, and repeats a failure without asking again', async () => {
    const path = '/wallet/v1/wallets';
    await sandbox.script({ method: 'GET', path, drop: 'before', times: 1 });
    setNetwork(false);
    const call = api.fetchWallets();
    const alert = await shownAlert();
    await vi.waitFor(async () => expect(await sandbox.requests(path)).toHaveLength(1));
    // Placed after the first attempt has arrived, so that it counts only what follows the press. A
    // probe would show up here too, since it uses `fetch`.
    const fetch = vi.spyOn(globalThis, 'fetch');
    setNetwork(true);
    alert.close('try');
    expect(isResponseError(await call)).toBe(false);
    // The call alone, and nothing that asks for the network.
    expect(fetch).toHaveBeenCalledOnce();
    expect(await sandbox.requests(path)).toHaveLength(2);
  });

  it('holds back what may be sent once only', async () => {
    setNetwork(false);
    const call = api.createWallet('EUR');
    await shownAlert();
    expect(await sandbox.requests('/wallet/v1/wallet')).toHaveLength(0);
    setNetwork(true);
    await pressAlert('try');
    await call;
    expect(await sandbox.requests('/wallet/v1/wallet')).toHaveLength(1);
  });

  it('holds it back too where the phone takes a dead line for a network', async () => {
    await sandbox.set({ isOffline: true });
    // An answer heard within the last 500 ms would pass as proof of a working line, and the call
    // would go out without a probe.
    connection.heardAt = Number.NEGATIVE_INFINITY;
    const call = api.createWallet('EUR');
    await shownAlert();
    expect(await sandbox.requests('/wallet/v1/wallet')).toHaveLength(0);
    await sandbox.set({ isOffline: false });
    await pressAlert('try');
    await call;
    expect(await sandbox.requests('/wallet/v1/wallet')).toHaveLength(1);
  });

  it('sends nothing for a customer who has signed out while it waited', async () => {
    setNetwork(false);
    const call = api.createWallet('EUR');
    await shownAlert();
    appState.logout();
    setNetwork(true);
    // Signing in again does not free the call: after the wait `waitForNetwork` compares the
    // sign-in noted on the call with the present one, and cancels it when they differ.
    await signInDemo();
    await pressAlert('try');
    expect(isResponseError(await call)).toBe(true);
    expect(await sandbox.requests('/wallet/v1/wallet')).toHaveLength(0);
  });
});

it('a page in place of an answer is no success', async () => {
  const page = '<html>Welcome to our hotel</html>';
  await sandbox.script({ path: '/wallet/v1/wallets', status: 200, body: page });
  expect(await api.fetchWallets()).toMatchObject({ message: 'unexpectedAnswer' });
});

it('the page of a gateway in front of the backend is no refusal', async () => {
  const page = '<html>502 Bad Gateway</html>';
  await sandbox.script({ path: '/wallet/v1/wallet', status: 502, body: page });
  const answer = await api.createWallet('EUR');
  // A success would give false here and a kept response an object, so only a failure without a
  // response passes.
  expect(isResponseError(answer) && answer.response).toBe(undefined);
});

it('a field without a value is absent, and so is an entry that tells nothing', async () => {
  // The reviver drops the null entry, the null `balance`, and 7 because it stands among records.
  // The empty `name` is a value and stays.
  const body = { items: [null, { currency: 'USD', balance: null, name: '' }, 7] };
  await sandbox.script({ path: '/wallet/v1/wallets', status: 200, body });
  const answer = await api.fetchWallets();
  // The strict comparison also fails on a `balance` that is present but undefined.
  expect(!isResponseError(answer) && answer.data.items).toStrictEqual([
    { currency: 'USD', name: '' },
  ]);
});

it('a success needs no words', async () => {
  // `refusePages` turns down an empty success only for a GET; elsewhere it refuses just what looks
  // like a page.
  await sandbox.script({ path: '/wallet/v1/wallet', status: 200, body: '' });
  expect(isResponseError(await api.createWallet('EUR'))).toBe(false);
});

describe('a call that may be sent once only', () => {
  const path = '/internal-transfers/v1/internal-transfer';
  const transfer = { amount: '5', srcID: '1', srcIDType: 'w', dstID: '2', dstIDType: 'w' };

  it('arrives once when its answer is lost', async () => {
    // The request has arrived and only its answer is lost, so a repeat could move the money twice.
    await sandbox.script({ method: 'POST', path, drop: 'after' });
    expect(await api.makeInternalTransfer(transfer)).toMatchObject(lost);
    expect(openAlerts.list).toHaveLength(0);
    expect(await sandbox.requests(path)).toHaveLength(1);
  });

  it('comes back as an error when the line is cut', async () => {
    const mendLine = await cutLine();
    // Unlike the wallet call held back above, this one does go out, and its failure reaches the
    // caller without an alert.
    expect(await api.makeInternalTransfer(transfer)).toMatchObject(lost);
    await mendLine();
    expect(openAlerts.list).toHaveLength(0);
    expect(await sandbox.requests(path)).toHaveLength(1);
  });

  it('keeps its key through a session recovery, and gets another for each press', async () => {
    await sandbox.expireTokens();
    const deposit = { accountID: '580214468', amount: '10' };
    await api.demoDeposit(deposit);
    await api.demoDeposit(deposit);
    const requests = await sandbox.requests('/account/v1/account/demo-deposit');
    const keys = requests.map(({ headers }) => headers['idempotency-key']);
    // The first deposit is sent twice, before and after the recovery, with one key, as the
    // interceptor sets a key only where none is present. The second deposit is the third request.
    expect(keys).toEqual([expect.any(String), keys[0], expect.any(String)]);
    // Needed beside the pattern above, which would accept the first key here as well.
    expect(keys[2]).not.toBe(keys[0]);
  });
});

it('passes a cancelled call as cancelled', async () => {
  const controller = new AbortController();
  const amounts = { srcAmount: '1', scrCurrency: 'USD', dstAmount: '0', dstCurrency: 'USD' };
  const call = api.calculateWithdraw(amounts, controller);
  controller.abort();
  // A cancelled call gets a response of its own with status -1, so callers can tell it from a lost
  // one.
  expect(await call).toEqual({ response: { status: -1, code: 'canceled' } });
});
