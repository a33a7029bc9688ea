import axios, {
  AxiosError,
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
} from 'axios';
import { httpAdapter } from '@/platform/httpAdapter';
import { connection } from './network';
import { HTTP_TIME_OUT_ERROR_KEY, logHttpResponse } from './requestLog';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** A 401 is the answer: sent again after a session recovery, or with a token of its own. */
    __sessionRecoveryReplay?: boolean;
    /** The sign-in that the call belongs to. */
    signInEra?: number;
    /** Texts that stand nowhere in the body or the query by a telling name, and must not be logged. */
    secrets?: string[];
    /** The call may arrive twice. Reads may, unless they say no; any other call has to say yes. */
    mayRepeat?: boolean;
    /** The call only reads, although its method says otherwise. */
    onlyReads?: boolean;
    sentAt?: number;
    /** Goes out without waiting for a usable network. */
    isImmediate?: boolean;
    /** The answer is a record of the backend, and not the page of somebody's network. */
    expectsRecord?: boolean;
  }
}

/** Beside the path of a call that sets what it would set again. */
export const mayRepeat = { mayRepeat: true } as const;

/** Beside the path of a call that changes nothing, where its method says otherwise. */
export const onlyReads = { mayRepeat: true, onlyReads: true } as const;

export const isRead = ({ method = 'get', onlyReads }: AxiosRequestConfig) =>
  onlyReads ?? ['get', 'head'].includes(method.toLowerCase());

/** Whether a call does no harm when it arrives twice: reads, and what says so beside its path. */
export const mayArriveTwice = (config: AxiosRequestConfig) => config.mayRepeat ?? isRead(config);

/** An array is written once, its elements joined by commas. */
function encodeQuery(params: Record<string, unknown>) {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

const isRecord = (data: unknown) => typeof data === 'object' && data !== null;

const lengths = new WeakMap<object, number>();

/** With the empty entries, which have been left out: a page is full with them. */
export const sentLength = (list: unknown[]) => lengths.get(list) ?? list.length;

/** In these lists the place of an entry is its number. */
const numbered = ['days', 'levels'];

/**
 * Services send null for what they don't have, or leave it out. Only a wait of null says something.
 * A list goes without entries that tell nothing: null, and a number among records.
 */
function leaveOutNull(name: string, value: unknown) {
  if (!Array.isArray(value)) return value === null && name !== 'resendAfterSec' ? undefined : value;
  if (numbered.includes(name)) return Array.from(value, (entry) => entry ?? {});
  const hasRecords = value.some(isRecord);
  // What was null is a hole by now, which a filter passes over.
  const list = value.filter((entry) => !hasRecords || typeof entry !== 'number');
  lengths.set(list, value.length);
  return list;
}

/** A network that wants a sign-in of its own answers everything with its page, and with success. */
function refusePages(response: AxiosResponse) {
  const { config, data, request, status } = response;
  if (!config.expectsRecord || isRecord(data)) return response;
  const isPage = /^\s*</.test(String(data));
  // A success needs no record where nothing was asked for.
  if (status !== 204 && (config.method === 'get' || isPage)) {
    throw new AxiosError('unexpectedAnswer', AxiosError.ERR_BAD_RESPONSE, config, request);
  }
  response.data ??= '';
  return response;
}

/**
 * A gateway answers when it hears nothing from the backend behind it. The call may have been done all
 * the same.
 */
export const isOfGateway = ({ status }: AxiosResponse) => [502, 503, 504].includes(status);

function dropGatewayAnswers(error: AxiosError) {
  const { config, response } = error;
  if (config?.expectsRecord && response && isOfGateway(response)) {
    if (!isRecord(response.data)) error.response = undefined;
  }
  throw error;
}

/** Android calls a time-out a network error: only the clock tells. */
function isTimeOut({ message, config }: AxiosError) {
  const { sentAt = 0, timeout = 0 } = config ?? {};
  const isLate = timeout > 0 && Date.now() - sentAt >= timeout;
  return message === HTTP_TIME_OUT_ERROR_KEY || (message === 'Network Error' && isLate);
}

/** Notes whether the last call timed out: the next ones of a series can then be left out. */
function noteSilence(instance: AxiosInstance) {
  instance.interceptors.request.use((config) => {
    config.sentAt = Date.now();
    return config;
  });
  instance.interceptors.response.use(
    (response) => {
      connection.isBackendSilent = false;
      connection.heardAt = performance.now();
      return response;
    },
    (error: AxiosError) => {
      connection.isBackendSilent = isTimeOut(error);
      throw error;
    },
  );
  return instance;
}

function prepared<Instance extends AxiosInstance>(instance: Instance) {
  logHttpResponse(instance);
  instance.interceptors.response.use(refusePages, dropGatewayAnswers);
  return instance;
}

/** A client with the settings of every backend call. */
export const createHttpClient = () =>
  noteSilence(
    prepared(
      axios.create({
        adapter: httpAdapter,
        headers: { Accept: 'application/json' },
        timeout: 15_000,
        timeoutErrorMessage: HTTP_TIME_OUT_ERROR_KEY,
        paramsSerializer: { serialize: encodeQuery },
        expectsRecord: true,
        parseReviver: leaveOutNull,
      }),
    ),
  );

/** A client without settings, application headers or token. */
export const plainHttp = prepared(axios.create());
