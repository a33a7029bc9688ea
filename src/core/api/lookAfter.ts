import { delay } from '@/utils/delay';
import { soon } from '../loading/soon';
import { whileSignedIn } from '../session/signOut';
import {
  type ApiResult,
  asUnknown,
  type HttpError,
  isResponseError,
  isTurnedAway,
  isUnanswered,
} from './apiErrors';

/** When the app looks for what a lost call has done: the backend may still be at work. */
export const looksAfterMs = [0, 2000];
/** An answer that takes longer is not waited for. */
export const patienceMs = 3000;

/**
 * After a call whose answer got lost: what the backend shows now, which tells whether it was done. Where
 * that can't be read either, the failure shows as an unknown outcome. Nothing after a refusal.
 */
export async function lookAfter<Answer>(
  failure: HttpError,
  read: () => Promise<ApiResult<Answer>>,
): Promise<Answer | undefined> {
  if (!isUnanswered(failure) || isTurnedAway(failure)) return undefined;
  for (const wait of looksAfterMs) {
    await delay(wait);
    const answer = await soon(whileSignedIn(read()), patienceMs);
    if (answer && !isResponseError(answer)) return answer.data;
  }
  asUnknown(failure);
  return undefined;
}
