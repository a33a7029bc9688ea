import * as Sentry from '@sentry/react-native';

export type ErrorEvent = Sentry.ErrorEvent;
export type EventHint = Parameters<NonNullable<Sentry.ReactNativeOptions['beforeSend']>>[1];

interface Options {
  dsn: string;
  /** Answers null for an event that is not worth a report. */
  beforeSend: (event: ErrorEvent, hint: EventHint) => ErrorEvent | null;
}

export const errorReporting = {
  init({ dsn, beforeSend }: Options) {
    Sentry.init({
      dsn,
      beforeSend,
      tracesSampleRate: 1,
      profilesSampleRate: 1,
      maxBreadcrumbs: 200,
      attachThreads: true,
    });
  },
  wrap: Sentry.wrap,
  setTag: (name: string, value: string) => {
    Sentry.setTag(name, value);
  },
  setContext: (name: string, context: Record<string, unknown>) => {
    Sentry.setContext(name, context);
  },
  addBreadcrumb: (breadcrumb: Sentry.Breadcrumb) => {
    Sentry.addBreadcrumb(breadcrumb);
  },
  captureException: (error: unknown) => {
    Sentry.captureException(error);
  },
};
