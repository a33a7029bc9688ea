import type { AxiosRequestConfig } from 'axios';
import { noteChange } from '../loading/changes';
import { bindToEndpoint } from './endpoints';
import { requestInterceptor } from './headers';
import { createHttpClient, isRead } from './httpClient';
import { setupErrorInterceptor } from './sessionRecovery';

/** Sends every call to the backend. Hand its calls to `request`. */
export const httpV1 = bindToEndpoint(createHttpClient());

/** What has changed something makes every load old. */
function noteWrite(config?: AxiosRequestConfig) {
  if (config && !isRead(config)) noteChange();
}

httpV1.interceptors.response.use(
  (response) => {
    noteWrite(response.config);
    return response;
  },
  (error) => {
    noteWrite(error.config);
    throw error;
  },
);
requestInterceptor(httpV1);
setupErrorInterceptor(httpV1);
