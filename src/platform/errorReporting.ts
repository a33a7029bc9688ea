import * as Sentry from '@sentry/react-native';

export type ErrorEvent = Sentry.ErrorEvent;
export type EventHint = Parameters<NonNullable<Sentry.ReactNativeOptions['beforeSend']>>[1];

interface Options {
  dsn: string;
  /** Answers null for an event that is not worth a report. */
  beforeSend: (event: ErrorEvent, hint: EventHint) => ErrorEvent | null;
}

const addressFields = ['url', 'to', 'from', 'Referer', 'http.url', 'http.query', 'http.fragment'];

/** One-time codes and tokens travel in queries, so reports name addresses without them. */
function cutQueries(...records: (object | undefined)[]) {
  for (const record of records as (Record<string, unknown> | undefined)[]) {
    for (const field of addressFields) {
      const address = record?.[field];
      if (record && typeof address === 'string') record[field] = address.replace(/[?#].*/s, '');
    }
  }
}

export const errorReporting = {
  init({ dsn, beforeSend }: Options) {
    Sentry.init({
      dsn,
      beforeSend(event, hint) {
        cutQueries(event.request, event.request?.headers);
        return beforeSend(event, hint);
      },
      beforeSendTransaction(event) {
        const spans = event.spans?.map(({ data }) => data) ?? [];
        cutQueries(event.request, event.request?.headers, ...spans);
        return event;
      },
      beforeBreadcrumb(breadcrumb) {
        cutQueries(breadcrumb.data);
        return breadcrumb;
      },
      tracesSampleRate: 1,
      // Nobody we call takes part in our traces: no call gets a header for them.
      tracePropagationTargets: [],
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
