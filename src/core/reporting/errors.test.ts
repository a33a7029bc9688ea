/*
 * Pins down when a failed call raises an alert, what the alert says and what is copied from it,
 * and that breadcrumbs keep parameter values out of the traces. Failures come either from the
 * sandbox through the real `api` or as hand-made `AxiosError` objects passed to `httpError`. Open
 * alerts sit in the shared `openAlerts.list`, so tests close those they raise; one left open would
 * upset the next count.
 */
import { AxiosError } from 'axios';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { api } from '@/core/api/Api';
import { asUnknown, type HttpError, isResponseError } from '@/core/api/apiErrors';
import { localAuthStore } from '@/core/session/localAuthStore';
import { openAlerts } from '@/platform/alert';
import { clipboard } from '@/platform/clipboard';
import { errorReporting } from '@/platform/errorReporting';
import { environment } from '@/settings';
import { shownAlert } from '@/testing/alerts';
import { readDeviceLog } from '@/testing/deviceLog';
import { sandbox } from '@/testing/sandbox';
import { addSentryDiagnosticBreadcrumb, breadcrumb, httpError, showError } from './errors';

// Some tests switch the environment, and the alert rules depend on it.
afterEach(() => {
  environment.environment = 'production';
});

/**
 * Has the backend refuse the call and returns the error value. The throw narrows the type and
 * stops a test whose call went through by mistake.
 */
async function refusedCall(body?: unknown) {
  await sandbox.script({ method: 'GET', path: '/wallet/v1/wallets', status: 400, body });
  const answer = await api.fetchWallets();
  if (!isResponseError(answer)) throw new Error('The call was not refused');
  return answer;
}

// The third case has both messages, and the one in `details` wins over the outer `no`. The first
// has none, so the call itself is shown.
it.each([
  ['{"code":7}', undefined],
  ['{"code":7,"msg":"No more than three"}', 'No more than three'],
  ['{"msg":"no","details":{"msg":"Not today"}}', 'Not today'],
])('shows the message of %s, else the call as JSON, and copies that', async (body, message) => {
  const copy = vi.spyOn(clipboard, 'set').mockResolvedValue();
  expect(httpError(await refusedCall(JSON.parse(body)))).toBe(false);
  const alert = await shownAlert();
  // This JSON is what gets copied in every case, even when the alert shows only the short message.
  const text = `{"url":"/wallet/v1/wallets","code":400,"statusText":"Bad Request","message":"Request failed with status code 400","body":${body}}`;
  expect([alert.title, alert.message]).toEqual(['Error', message ?? text]);
  alert.close('copy');
  await vi.waitFor(() => expect(copy).toHaveBeenCalledWith(text));
});

// Silence counts in production only; in development a silent failure still raises its alert.
it.each([
  ['production', true, 0],
  ['production', false, 1],
  ['development', true, 1],
])('in %s with silent %s shows %i alerts', async (name, silent, count) => {
  environment.environment = name;
  // The error has no response, so there is no HTTP status and the text shows `-1` as the code.
  httpError(new AxiosError('lost', 'ERR_NETWORK', { url: '/x' } as never) as HttpError, silent);
  expect(openAlerts.list).toHaveLength(count);
  if (count) {
    const alert = await shownAlert();
    expect(alert.message).toBe('{"url":"/x","code":-1,"message":"lost"}');
    alert.close('cancel');
  }
});

it('shows one alert for all calls that the same trouble of the line has struck', async () => {
  const strike = (url: string, message = 'unexpectedAnswer') =>
    httpError(new AxiosError(message, 'ERR_BAD_RESPONSE', { url } as never) as HttpError);
  // Two addresses with the same message make one alert: the address does not tell troubles apart.
  for (const url of ['/accounts', '/wallets']) strike(url);
  expect(openAlerts.list).toHaveLength(1);
  (await shownAlert()).close('cancel');
  // The first alert must be gone before the next strike, or the same message would be held back
  // again.
  await vi.waitFor(() => expect(openAlerts.list).toHaveLength(0));
  strike('/accounts');
  strike('/wallets', 'Network Error');
  // One alert is the earlier message, shown anew since its alert was closed; the other has a
  // different message and so stands beside it.
  expect(openAlerts.list).toHaveLength(2);
  openAlerts.closeAll();
});

it('is silent over an order whose outcome is unknown', async () => {
  const lost = new AxiosError('lost', 'ERR_NETWORK', { url: '/order' } as never) as HttpError;
  httpError(asUnknown(lost));
  // An ordinary failure follows to show that the silence belongs to the marked error and does not
  // spread: the one alert counted is this one.
  httpError(new AxiosError('down', 'ERR_NETWORK', { url: '/list' } as never) as HttpError);
  expect(openAlerts.list).toHaveLength(1);
  openAlerts.closeAll();
});

it('is silent during maintenance, and not a moment longer', async () => {
  await sandbox.maintenance(true);
  httpError((await api.fetchWallets()) as HttpError);
  expect(openAlerts.list).toHaveLength(0);
  // The maintenance screen looks again, and has no alert to show.
  await api.fetchWallets();
  localAuthStore.setLoginState('unauthorized');
  // An alert raised right after the maintenance must appear, which shows that the silence has
  // ended.
  showError('Next', 'Title');
  (await shownAlert()).close('cancel');
});

it('shows nothing for a call that ended with its session', () => {
  // Here the message `unknownError` with code `500` is the mark of a call cut off by the end of
  // its session.
  httpError(new AxiosError('unknownError', '500') as HttpError);
  expect(openAlerts.list).toHaveLength(0);
});

describe('a route change', () => {
  const params = { pin: '4821', account: { password: 'Velmora2026' } };

  it.each(['production', 'development'])('leaves no parameter value behind in %s', (name) => {
    environment.environment = name;
    const deviceLog = readDeviceLog();
    const add = vi.spyOn(errorReporting, 'addBreadcrumb');
    breadcrumb('ChangePinScreen', params);
    breadcrumb('HomeTab');
    // Joins the device log and the breadcrumbs, so a value that leaks into either is found.
    const trace = deviceLog() + JSON.stringify(add.mock.calls);
    // The screen and the parameter name must be there; otherwise an empty trace would pass the
    // last check.
    expect(trace).toContain('ChangePinScreen');
    expect(trace).toContain('"account"');
    expect(trace).not.toMatch(/4821|Velmora2026/);
  });
});

it('never lets a fault of the reporting reach its caller', () => {
  // The fault is thrown synchronously, so `addSentryDiagnosticBreadcrumb` has to catch it itself.
  vi.spyOn(errorReporting, 'addBreadcrumb').mockImplementation(() => {
    throw new Error('broken');
  });
  expect(() => addSentryDiagnosticBreadcrumb('a', 'b')).not.toThrow();
});
