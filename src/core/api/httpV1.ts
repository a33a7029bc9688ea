import type { AxiosRequestConfig } from 'axios';
import { noteChange } from '../loading/changes';
import { bindToEndpoint } from './endpoints';
import { requestInterceptor } from './headers';
import { createHttpClient, mayArriveTwice } from './httpClient';
import { setupErrorInterceptor } from './sessionRecovery';

/** Sends every call to the backend. Hand its calls to `request`. */
export const httpV1 = bindToEndpoint(createHttpClient());

// What may be done once only moves money, opens accounts and joins programmes.
function noteOrder(config?: AxiosRequestConfig) {
  if (config && !mayArriveTwice(config)) noteChange();
}

httpV1.interceptors.response.use(
  (response) => {
    noteOrder(response.config);
    return response;
  },
  (error) => {
    noteOrder(error.config);
    throw error;
  },
);
requestInterceptor(httpV1);
setupErrorInterceptor(httpV1);
