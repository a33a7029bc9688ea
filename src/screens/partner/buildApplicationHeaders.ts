import { provideAuthorizationHeaders } from '@/core/api/headers';
import { storeAnalytics } from '@/core/build/storeAdapter';
import { errorReporting } from '@/platform/errorReporting';

/** Names under which the web cabinet sends the app's headers on. The session's never go along. */
const passedOn: [header: string, name: string][] = [
  ['X-Application-ID', 'X-Application-ID'],
  ['X-Application-Platform', 'X-Application-Platform'],
  ['X-Application-Product', 'X-Application-Product'],
  ['X-User-Language', 'X-User-Language'],
  ['X-Application-Mobile-Version', 'X-Application-Web-Version'],
];

export async function buildApplicationHeaders() {
  const own = provideAuthorizationHeaders().headers;
  const headers: Record<string, string> = {};
  for (const [header, name] of passedOn) {
    const value = own[header];
    if (value) headers[name] = String(value);
  }
  try {
    const id = await storeAnalytics.getAppInstanceId();
    if (id) headers['X-Analytics-Firebase-ID'] = id;
  } catch (error) {
    errorReporting.captureException(error);
  }
  return headers;
}
