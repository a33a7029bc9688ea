import { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { log } from '@/platform/log';
import { type ApiResult, isResponseError } from './apiErrors';
import { provideAuthorizationHeaders, withoutBearer } from './headers';
import { mayArriveTwice, plainHttp } from './httpClient';
import { shouldReplayWhenOffline, waitInternet } from './network';
import { continueAfterRecovery, isOfPresentSignIn, mayRecover } from './sessionRecovery';

type Call<Answer> = Promise<AxiosResponse<Answer> | undefined>;

function toResult(outcome: unknown) {
  if (outcome === undefined || outcome === null) return new AxiosError('unknownError', '500');
  if (outcome instanceof Error && !isResponseError(outcome)) return AxiosError.from(outcome);
  return outcome;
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

/**
 * Every backend call ends here, as an answer or an `HttpError`. Without internet a read is sent again
 * when the customer wants; whatever else got no answer comes back as the `HttpError`, since it may
 * have been done.
 */
export async function request<Answer>(call: Call<Answer>): Promise<ApiResult<Answer>> {
  let running = outcomeOf(call);
  for (;;) {
    const hadToWait = await waitInternet();
    const outcome = await running;
    if (!isResponseError(outcome)) return outcome;
    const { config, response, message } = outcome;
    log('---[Api.request.respo]', response?.status, message);
    if (!config || !mayArriveTwice(config)) return outcome;
    // Whoever has just pressed "Try again" is not asked a second time.
    const isWanted = (hadToWait && !response?.status) || (await shouldReplayWhenOffline(outcome));
    if (!isWanted || !isOfPresentSignIn(outcome)) return outcome;
    running = outcomeOf(resend(config));
  }
}

/**
 * For a call that sets what it would set again, where nothing tells afterwards whether it did: after a
 * lost answer it is sent once more.
 */
export async function untilAnswered<Answer>(call: () => Promise<ApiResult<Answer>>) {
  const outcome = await call();
  const isLost = isResponseError(outcome) && !outcome.response;
  return isLost && isOfPresentSignIn(outcome) ? call() : outcome;
}
