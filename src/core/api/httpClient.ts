import axios from 'axios';
import { HTTP_TIME_OUT_ERROR_KEY, logHttpResponse } from './requestLog';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Sent again after a session recovery: a 401 now is the answer. */
    __sessionRecoveryReplay?: boolean;
    /** The sign-in that the call belongs to. */
    signInEra?: number;
    /** Texts that stand nowhere in the body or the query by a telling name, and must not be logged. */
    secrets?: string[];
  }
}

/** An array is written once, its elements joined by commas. */
function encodeQuery(params: Record<string, unknown>) {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

function logged<Instance extends Parameters<typeof logHttpResponse>[0]>(instance: Instance) {
  logHttpResponse(instance);
  return instance;
}

/** A client with the settings of every backend call. */
export const createHttpClient = () =>
  logged(
    axios.create({
      headers: { Accept: 'application/json' },
      timeout: 15_000,
      timeoutErrorMessage: HTTP_TIME_OUT_ERROR_KEY,
      paramsSerializer: { serialize: encodeQuery },
    }),
  );

/** A client without settings, application headers or token. */
export const plainHttp = logged(axios.create());
