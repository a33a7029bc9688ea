import { accountAfter } from '../accounts/accountAfter';
import type { BackendId } from '../accounts/types';
import { api } from '../api/Api';
import { type HttpError, isResponseError } from '../api/apiErrors';
import { httpError } from '../reporting/errors';
import { whileSignedIn } from '../session/signOut';

/** Gives an account its new MetaTrader password. Nothing comes back after a failure, which shows. */
export async function saveMtPassword(
  accountID: BackendId,
  password: string,
  showFailure: (failure: HttpError) => void = httpError,
) {
  const answer = await whileSignedIn(api.updateAccountMtPassword(accountID, password));
  if (!answer) return undefined;
  if (!isResponseError(answer)) return answer.data.accountInfo;
  const account = await accountAfter(answer, accountID);
  if (account?.password === password) return account;
  showFailure(answer);
}
