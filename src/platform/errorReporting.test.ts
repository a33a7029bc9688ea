import * as Sentry from '@sentry/react-native';
import { expect, it, onTestFinished, vi } from 'vitest';
import { settings } from '@/settings';
import { errorReporting } from './errorReporting';
import { log } from './log';

interface Report {
  type: string;
  payload: unknown;
}

const readReports = async (): Promise<Report[]> => (await fetch('/api/sandbox/reports')).json();
const readErrors = async () => (await readReports()).filter(({ type }) => type === 'event');

it('reports with the first error what happened before the kit was there', async () => {
  const past = Date.now() - 60_000;
  const clock = vi.spyOn(Date, 'now').mockReturnValue(past);
  errorReporting.init({
    dsn: settings.sentryDsn,
    beforeSend: (event, { originalException }) =>
      (originalException as Error).message === 'Expected' ? null : event,
  });
  errorReporting.setTag('stage', 'first');
  errorReporting.setContext('start', { elapsedMs: 7 });
  errorReporting.addBreadcrumb({ category: 'app', message: 'Began' });
  log('[Social.signIn]', { provider: 'google' });
  clock.mockRestore();
  expect(Sentry.getClient()).toBeUndefined();

  errorReporting.captureException(new Error('Expected'));
  errorReporting.captureException(new Error('Early'));
  errorReporting.setTag('stage', 'second');

  await vi.waitFor(async () => expect(await readErrors()).toHaveLength(1));
  const [error] = await readErrors();
  expect(error?.payload).toMatchObject({
    exception: { values: [{ value: 'Early' }] },
    tags: { stage: 'first' },
    contexts: { start: { elapsedMs: 7 } },
    breadcrumbs: [
      { category: 'app', message: 'Began', timestamp: past / 1000 },
      { category: 'console', data: { arguments: ['[Social.signIn]', { provider: 'google' }] } },
    ],
  });
});

it('reports addresses without the codes and tokens in their queries', async () => {
  const { href } = location;
  onTestFinished(() => history.replaceState(null, '', href));

  history.replaceState(null, '', '?token=s3cr3t-link');
  await Sentry.startSpan({ name: 'calls' }, async () => {
    await fetch('/api/auth/v1/version?code=s3cr3t-code#s3cr3t-end');
    const request = new XMLHttpRequest();
    request.open('GET', '/api/auth/v1/version?code=s3cr3t-code');
    await new Promise((resolve) => {
      request.onloadend = resolve;
      request.send();
    });
  });
  errorReporting.captureException(new Error('Broken'));
  await Sentry.flush();

  const reports = await readReports();
  const types = reports.map(({ type }) => type);
  expect(types).toEqual(expect.arrayContaining(['event', 'transaction']));
  expect(JSON.stringify(reports)).toContain('/api/auth/v1/version');
  expect(JSON.stringify(reports)).not.toContain('s3cr3t');
});
