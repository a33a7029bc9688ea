import {
  AxiosError,
  AxiosHeaders,
  type AxiosInstance,
  type AxiosRequestConfig,
  type InternalAxiosRequestConfig,
} from 'axios';
import { randomUUID } from 'expo-crypto';
import { currentLanguage } from '@/localization/i18n';
import { appVersion, isProduction } from '@/settings';
import { appState } from '../session/appState';
import { signInEra } from '../session/signOut';
import { mayArriveTwice } from './httpClient';
import { waitForLine } from './network';

/**
 * The settings with the headers of the app in place of theirs. Pictures of the backend take the
 * same headers.
 */
export function provideAuthorizationHeaders<Settings extends Pick<AxiosRequestConfig, 'headers'>>(
  settings?: Settings,
) {
  const headers = new AxiosHeaders({ Accept: 'application/json' });
  headers.set(settings?.headers as AxiosHeaders | undefined);
  const token = appState.getString('token');
  if (token && !headers.has('Authorization')) headers.set('Authorization', `Bearer ${token}`);
  headers.set({
    'X-Application-ID': '3',
    'X-Application-Platform': 'android_app',
    'X-Application-Mobile-Version': `v${appVersion.version}`,
    'X-User-Language': currentLanguage(),
    'X-Application-Product': 'velmora',
  });
  if (!isProduction()) headers.set('X-Debug-Country', 'IDN');
  return { ...(settings as Settings), headers: headers.toJSON() as Record<string, string> };
}

/** What may be done once only waits here for a usable network, while its customer is signed in. */
async function waitForNetwork(config: InternalAxiosRequestConfig) {
  if (!config.isImmediate) await waitForLine();
  if (config.signInEra !== signInEra()) {
    throw new AxiosError('signedOutMeanwhile', AxiosError.ERR_CANCELED, config);
  }
}

export function requestInterceptor(instance: AxiosInstance) {
  instance.interceptors.request.use(async (config) => {
    config.signInEra ??= signInEra();
    const isOnce = !mayArriveTwice(config);
    if (isOnce) await waitForNetwork(config);
    // Browsers repeat a call by themselves when its connection closes, and the app may do so too.
    const needsKey = isOnce || config.method !== 'get';
    if (needsKey && !config.headers.has('Idempotency-Key')) {
      config.headers.set('Idempotency-Key', randomUUID());
    }
    config.headers = new AxiosHeaders(provideAuthorizationHeaders(config).headers);
    return config;
  });
}

/** The call without its token, so that it goes out with the one stored then. */
export function withoutBearer(config: AxiosRequestConfig): AxiosRequestConfig {
  const headers = new AxiosHeaders(config.headers as AxiosHeaders);
  if (String(headers.get('Authorization')).startsWith('Bearer ')) headers.delete('Authorization');
  return { ...config, headers };
}
