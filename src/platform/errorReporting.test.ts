import * as Sentry from '@sentry/react-native';
import { expect, it, onTestFinished } from 'vitest';
import { settings } from '@/settings';
import { errorReporting } from './errorReporting';

it('reports addresses without the codes and tokens in their queries', async () => {
  const { href } = location;
  onTestFinished(() => history.replaceState(null, '', href));
  errorReporting.init({ dsn: settings.sentryDsn, beforeSend: (event) => event });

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

  const reports = await (await fetch('/api/sandbox/reports')).json();
  const types = reports.map(({ type }: { type: string }) => type);
  expect(types).toEqual(expect.arrayContaining(['event', 'transaction']));
  expect(JSON.stringify(reports)).toContain('/api/auth/v1/version');
  expect(JSON.stringify(reports)).not.toContain('s3cr3t');
});
