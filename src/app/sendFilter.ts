import { googleAuth } from '@/core/build/storeAdapter';
import type { ErrorEvent, EventHint } from '@/platform/errorReporting';

const quietTexts = [
  'AuthorizationError error 1000',
  'AuthorizationError error 1001',
  'request timed out',
  'The Internet connection appears to be offline',
  'network connection was lost',
];

const socialSignInMarks = [
  'auth.social',
  'tryLoginViaSocial',
  'AuthSocialButtons',
  'Social auth failed',
];

function collectTexts(event: ErrorEvent, hint: EventHint) {
  const cause = hint?.originalException;
  const logEntry = (event as { logentry?: { message?: string } }).logentry;
  return [
    typeof cause === 'string' ? cause : (cause as Error | undefined)?.message,
    event.message,
    logEntry?.message,
    ...(event.exception?.values ?? []).flatMap(({ type, value }) => [type, value]),
  ].filter((text): text is string => typeof text === 'string' && text !== '');
}

function hasSocialSignIn({ breadcrumbs }: ErrorEvent) {
  const list = Array.isArray(breadcrumbs)
    ? breadcrumbs
    : ((breadcrumbs as { values?: ErrorEvent['breadcrumbs'] } | undefined)?.values ?? []);
  return list.some(({ category, message, data }) => {
    const text = [category, message, data?.arguments].filter(Boolean).join(' ');
    return socialSignInMarks.some((mark) => text.includes(mark));
  });
}

function isExpected(event: ErrorEvent, hint: EventHint) {
  const texts = collectTexts(event, hint);
  const all = texts.join(' ');
  const { apiExceptionClassName } = googleAuth;
  const isApiException =
    apiExceptionClassName !== '' &&
    all.includes(apiExceptionClassName) &&
    googleAuth.expectedApiExceptionValues.some((value) =>
      texts.some((text) => text === value || text.includes(`ApiException: ${value}`)),
    );
  const isAccountFault = googleAuth.expectedAccountExceptionValues.some((value) =>
    all.includes(value),
  );
  if (isApiException || isAccountFault) return hasSocialSignIn(event);
  return [...quietTexts, ...googleAuth.expectedErrorTextPatterns].some((text) =>
    all.includes(text),
  );
}

/** Keeps ordinary outcomes (cancelled, offline, timed out) out of the error reports. */
export function filterReport(event: ErrorEvent, hint: EventHint) {
  return isExpected(event, hint) ? null : event;
}
