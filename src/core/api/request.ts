import { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { log } from '@/platform/log';
import { createNewest } from '../loading/newest';
import {
  type ApiResult,
  asUnknown,
  type HttpError,
  isResponseError,
  isTurnedAway,
} from './apiErrors';
import { provideAuthorizationHeaders, withoutBearer } from './headers';
import { isOfGateway, isRead, mayArriveTwice, plainHttp } from './httpClient';
import { shouldReplayWhenOffline, waitInternet } from './network';
import { continueAfterRecovery, isOfPresentSignIn, mayRecover } from './sessionRecovery';

type Call<Answer> = Promise<AxiosResponse<Answer> | undefined>;

/** It was to change something of a customer who is signed in, and went out, but nothing came back. */
function mayBeDone(failure: HttpError) {
  const { code, config, response } = failure;
  if (response || !config?.sentAt || isRead(config) || !config.headers.has('Authorization')) {
    return false;
  }
  return code !== AxiosError.ERR_CANCELED && !isTurnedAway(failure);
}

function toResult(outcome: unknown) {
  if (outcome === undefined || outcome === null) return new AxiosError('unknownError', '500');
  if (isResponseError(outcome)) return mayBeDone(outcome) ? asUnknown(outcome) : outcome;
  return outcome instanceof Error ? AxiosError.from(outcome) : outcome;
}

/** The call's answer or its `HttpError`, whatever happened to it. */
export function outcomeOf<Answer>(call: Call<Answer>) {
  return call.then(toResult, toResult) as Promise<ApiResult<Answer>>;
}

/** Sends a call again as it was, with the token of now. */
async function resend(config: AxiosRequestConfig): Call<never> {
  const send = () => plainHttp.request<never>(provideAuthorizationHeaders(withoutBearer(config)));
  try {
    return await send();
  } catch (failure) {
    if (!isResponseError(failure) || !mayRecover(failure)) throw failure;
    return continueAfterRecovery(failure, send) as Call<never>;
  }
}

const choices = createNewest();

/**
 * Marks a choice that the customer may change while it is on its way. Tells whether it is still the
 * last one of its kind: sent again, an earlier one would undo that.
 */
export const isLastChoice = (kind: string) => choices.begin(kind);

/**
 * Every backend call ends here, as an answer or an `HttpError`. Without internet a read is sent again
 * when the customer wants. What else may repeat is sent once more by itself, since it may have been
 * done without an answer; what may not comes back as the `HttpError`. `isStillWanted` can end that.
 */
export async function request<Answer>(
  call: Call<Answer>,
  isStillWanted = () => true,
): Promise<ApiResult<Answer>> {
  let running = outcomeOf(call);
  for (let isFirst = true; ; isFirst = false) {
    const hadToWait = await waitInternet();
    const outcome = await running;
    if (!isResponseError(outcome)) return outcome;
    const { config, response, message } = outcome;
    log('---[Api.request.respo]', response?.status, message);
    if (!config || !mayArriveTwice(config)) return outcome;
    const isLost = isFirst && config.mayRepeat && (!response || isOfGateway(response));
    // Whoever has just pressed "Try again" is not asked a second time.
    const isWanted =
      (hadToWait && !response?.status) || (await shouldReplayWhenOffline(outcome)) || isLost;
    if (!isWanted || !isOfPresentSignIn(outcome) || !isStillWanted()) return outcome;
    running = outcomeOf(resend(config));
  }
}
