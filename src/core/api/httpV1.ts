import { bindToEndpoint } from './endpoints';
import { requestInterceptor } from './headers';
import { createHttpClient } from './httpClient';
import { setupErrorInterceptor } from './sessionRecovery';

/** Sends every call to the backend. Hand its calls to `request`. */
export const httpV1 = bindToEndpoint(createHttpClient());

requestInterceptor(httpV1);
setupErrorInterceptor(httpV1);
