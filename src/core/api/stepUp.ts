import { emitter } from '../navigation/emitter';
import { isResponseError } from './apiErrors';
import { showErrorToast } from './refuse';

/** The backend wants a second factor before it does what was asked. */
export const isStepUpDemand = (outcome: unknown) =>
  isResponseError(outcome) &&
  outcome.response?.status === 403 &&
  outcome.response.data?.msg === '2FA required';

/** Operations may name the refusal: as the word "2fa" or as a record of that type. */
const asksForStepUp = (outcome: unknown) =>
  outcome === '2fa' ||
  (outcome as { type?: unknown } | undefined)?.type === '2fa' ||
  isStepUpDemand(outcome);

/**
 * Runs an operation and, when it is refused for want of a second factor, asks for the code and runs
 * it again after a valid one. The operation deals with its outcome itself: by its second run this call
 * has long resolved.
 *
 * `isInFront` is for what needs its screen: whoever has left that is asked for no code, and hears that
 * nothing has come of it.
 */
export async function withStepUp<Outcome>(
  operation: () => Promise<Outcome>,
  isInFront = () => true,
): Promise<Outcome> {
  const outcome = await operation();
  if (!asksForStepUp(outcome)) return outcome;
  if (isInFront()) {
    emitter.emit('showTwoFAVerifySheet', {
      onSuccess: () => void withStepUp(operation, isInFront),
      isDisable: false,
    });
  } else {
    showErrorToast();
  }
  return outcome;
}
