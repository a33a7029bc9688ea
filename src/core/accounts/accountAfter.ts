import { api } from '../api/Api';
import type { HttpError } from '../api/apiErrors';
import { lookAfter } from '../api/lookAfter';
import type { BackendId } from './types';

/** The account after a change whose answer got lost: it tells what became of it. */
export async function accountAfter(failure: HttpError, accountID: BackendId) {
  const answer = await lookAfter(failure, () => api.fetchAccountDetails(accountID));
  return answer?.accountInfo;
}
