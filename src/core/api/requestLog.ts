/*
 * Writes the calls of an axios instance to the device log, as curl commands followed by their
 * outcome. The request interceptor notes the start time under the call's address, and the response
 * interceptor takes it out again to work out the duration. Failures of both kinds go through
 * `logFailure`, which throws again so that the call stays rejected. Addresses and answer bodies
 * pass through the masking helpers before they are written.
 */
import axios, { type AxiosError, type AxiosInstance, type AxiosRequestConfig } from 'axios';
import { log } from '@/platform/log';
import { toLogText, toLogUrl } from './secrets';

/** Message of a call that got no answer in time. */
export const HTTP_TIME_OUT_ERROR_KEY = 'HTTP_TIME_OUT_ERROR_KEY';

/** What a call resolves with after its caller cancelled it. */
const canceledCall = { response: { status: -1, code: 'canceled' } };

const startTimes = new Map<string, number>();

/**
 * Keys under which axios groups default headers; any other key is taken for a header itself.
 */
const groups = ['common', 'delete', 'get', 'head', 'post', 'put', 'patch'];

/** Renders a request for a developer's terminal, without its body and its credentials. */
export class CurlHelper {
  constructor(private readonly request: AxiosRequestConfig) {}

  getMethod() {
    return `-X ${this.request.method?.toUpperCase() ?? 'UNKNOWN'}`;
  }

  getHeaders() {
    return Object.entries(this.flatHeaders())
      .filter(([name]) => name.toLowerCase() !== 'authorization')
      .map(([name, value]) => `-H "${name}:${value}"`)
      .join(' ');
  }

  /** Headers may come in groups: one for all methods and one for each. */
  private flatHeaders(): Record<string, unknown> {
    const { headers = {}, method = '' } = this.request;
    if (!headers.common) return headers;
    const ungrouped = Object.entries(headers).filter(([name]) => !groups.includes(name));
    // Ungrouped headers come last and win over the same name in the method's group. For "get", `{
    // common: { Z }, get: { A }, C }` gives A and C.
    return { ...headers[method.toLowerCase()], ...Object.fromEntries(ungrouped) };
  }

  getUrl() {
    const { baseURL, url = '' } = this.request;
    if (!baseURL) return url;
    return `${baseURL}/${url}`
      .replace(/\/{2,}/g, '/')
      .replace('http:/', 'http://')
      .replace('https:/', 'https://');
  }

  getBuiltURL() {
    return toLogUrl(this.getUrl().trim()) || 'UNKNOWN_URL';
  }

  /**
   * The trim removes the space that is left at the end when there are no headers.
   */
  generateCommand() {
    return `curl ${this.getMethod()} "${this.getBuiltURL()}" ${this.getHeaders()}`
      .trim()
      .replace(/\s{2,}/g, ' ');
  }
}

export const generateCurlCommand = (request: AxiosRequestConfig) =>
  new CurlHelper(request).generateCommand();

const keyOf = ({ url, baseURL }: AxiosRequestConfig) => url || baseURL || '';

/**
 * Ends by throwing in every case. An error without `config` did not come from a request, so only
 * its message is written.
 */
function logFailure(failure: unknown) {
  // A cancelled call is no error worth a command: it gets one line and goes on as `canceledCall`
  // instead of the axios error.
  if (axios.isCancel(failure)) {
    log('[ERROR.REQUEST] Cancelled');
    throw canceledCall;
  }
  const error = typeof failure === 'string' ? new Error(failure) : (failure as Error);
  const { config, response } = error as Partial<AxiosError>;
  if (config) {
    log(`[ERROR.REQUEST] ${generateCurlCommand(config)}`);
    const url = new CurlHelper(config).getBuiltURL();
    if (error.message === HTTP_TIME_OUT_ERROR_KEY) {
      log(`[ERROR.RESPONSE] TIMEOUT_ERROR: [${url}]`);
    } else if (response) {
      const { status, statusText, data } = response;
      // The request's config goes along so that values it carried are masked even where the answer
      // repeats them in free text.
      log(`[ERROR.RESPONSE] ${toLogText({ code: status, statusText, data, url }, config)}`);
    }
  }
  log('[ERROR.RESPONSE.CATCH_ERROR]', error.message);
  throw error;
}

/** Writes each request of the instance and its outcome to the device log. */
export function logHttpResponse(instance: AxiosInstance) {
  instance.interceptors.request.use((config) => {
    startTimes.set(keyOf(config), Date.now());
    return config;
  }, logFailure);
  instance.interceptors.response.use((response) => {
    const { config, status } = response;
    const startedAt = startTimes.get(keyOf(config));
    startTimes.delete(keyOf(config));
    // In seconds: 1500 ms become 1.5. Without a noted start it is undefined, and `JSON.stringify`
    // leaves the field out.
    const tookTime = startedAt === undefined ? undefined : (Date.now() - startedAt) / 1000;
    const url = new CurlHelper(config).getBuiltURL();
    log(`[REQUEST] ${generateCurlCommand(config)}`);
    log(`[RESPONSE] ${JSON.stringify({ url, method: config.method, status, tookTime })}\n`);
    return response;
  }, logFailure);
}
