import * as Sentry from '@sentry/react-native';
import type { ErrorReporting } from './errorReporting.types';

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

export const errorReportingKit: Omit<ErrorReporting, 'wrap'> = {
  init({ dsn, beforeSend }) {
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
  setTag: (name, value) => {
    Sentry.setTag(name, value);
  },
  setContext: (name, context) => {
    Sentry.setContext(name, context);
  },
  addBreadcrumb: (breadcrumb) => {
    Sentry.addBreadcrumb(breadcrumb);
  },
  captureException: (error) => {
    Sentry.captureException(error);
  },
};
