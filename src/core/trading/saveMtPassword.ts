import { accountAfter } from '../accounts/accountAfter';
import type { BackendId } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import { httpError } from '../reporting/errors';
import { whileSignedIn } from '../session/signOut';

/** Gives an account its new MetaTrader password. Nothing comes back after a failure, which shows. */
export async function saveMtPassword(accountID: BackendId, password: string) {
  const answer = await whileSignedIn(api.updateAccountMtPassword(accountID, password));
  if (!answer) return undefined;
  if (!isResponseError(answer)) return answer.data.accountInfo;
  const account = await accountAfter(answer, accountID);
  if (account?.password === password) return account;
  httpError(answer);
}
