import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';

/**
 * A browser lets a read wait for an equal one that is on its way, unless it goes past the store of
 * answers. Of a browser's ways only `fetch` can, without a header that a backend may refuse.
 */
export async function httpAdapter(config: InternalAxiosRequestConfig) {
  const { adapter } = axios.defaults;
  if (config.method !== 'get') return axios.getAdapter(adapter)(config);
  config.fetchOptions = { cache: 'no-store' };
  try {
    return await axios.getAdapter('fetch')(config);
  } catch (error) {
    const { timeoutErrorMessage } = config;
    const isLate = error instanceof AxiosError && error.code === AxiosError.ETIMEDOUT;
    // The other way says it so.
    if (isLate && timeoutErrorMessage) error.message = timeoutErrorMessage;
    throw error;
  }
}
