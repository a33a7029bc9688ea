import { accountAfter } from '../accounts/accountAfter';
import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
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
  const hasFailed = isResponseError(answer);
  const account = hasFailed ? await accountAfter(answer, accountID) : answer.data.accountInfo;
  if (hasFailed && account?.password !== password) {
    (answer.unknownOutcome ? httpError : showFailure)(answer);
    return undefined;
  }
  if (account) accountsWalletsStore.updateAccount(accountID, { password: account.password });
  return account;
}
