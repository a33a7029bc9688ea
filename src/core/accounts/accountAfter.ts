import { api } from '../api/Api';
import { type HttpError, isResponseError, isUnanswered } from '../api/apiErrors';
import { whileSignedIn } from '../session/signOut';
import type { BackendId } from './types';

/** The account after a change whose answer got lost: it tells what became of it. */
export async function accountAfter(failure: HttpError, accountID: BackendId) {
  if (!isUnanswered(failure)) return undefined;
  const answer = await whileSignedIn(api.fetchAccountDetails(accountID));
  return answer && !isResponseError(answer) ? answer.data.accountInfo : undefined;
}
