import { actionBound, makeObservable, observableRef, runInAction } from 'mobx';
import { loadAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import type { BackendId, TransferModel } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { isResponseError, isUnanswered } from '@/core/api/apiErrors';
import { patienceMs } from '@/core/api/lookAfter';
import type { Transaction, TransactionsAnswer } from '@/core/api/types';
import { PagedLoad } from '@/core/loading/PagedLoad';
import { soon } from '@/core/loading/soon';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import {
  getDefaultTransactionsFilter,
  type TransactionsFilter,
  toTransactionsQuery,
} from './transactionsFilter';

function isLast({ totalPages }: TransactionsAnswer, page: number) {
  const count = Number(totalPages);
  return count > 0 ? page >= count : undefined;
}

/** The money history of one wallet, one account or all. Each screen has a store of its own. */
export class TransactionsStore extends PagedLoad<Transaction, TransactionsAnswer> {
  filter = getDefaultTransactionsFilter();
  /** Withdrawals whose cancel has not been answered yet. */
  cancelling: readonly BackendId[] = [];
  /** The screen comes back from the filters, whose list is on its way already. */
  private skipNextFocusFetch = false;

  constructor(account?: TransferModel) {
    super(
      (page, perPage) => {
        if (page === 1) this.renewYear();
        return api.fetchTransactions({ page, perPage, filter: toTransactionsQuery(this.filter) });
      },
      { perPage: 100, isLast, keyOf: ({ id }) => id },
    );
    if (account) {
      const ids = account.type === 'account' ? this.filter.accountIDs : this.filter.walletIDs;
      ids.push(account.id);
    }
    makeObservable<this, 'reload'>(this, {
      fetchTransactionsOnFocus: actionBound,
      filter: observableRef,
      cancelling: observableRef,
      reload: actionBound,
      refresh: actionBound,
      setFilter: actionBound,
      resetFilters: actionBound,
      showLatest: actionBound,
      cancelTransaction: actionBound,
    });
  }

  /** The entry as it was last loaded. */
  find(id: BackendId) {
    return this.items.find((transaction) => transaction.id === id);
  }

  /** For each time that the list comes on screen: payments change without the customer. */
  fetchTransactionsOnFocus() {
    if (this.skipNextFocusFetch) this.skipNextFocusFetch = false;
    else if (!this.isFetching) this.renew();
  }

  /** For a pull. */
  refresh() {
    if (!this.isRefreshing) this.reload();
  }

  setFilter(filter: TransactionsFilter) {
    this.filter = filter;
    this.skipNextFocusFetch = true;
    this.startOver();
  }

  resetFilters() {
    this.filter = getDefaultTransactionsFilter();
    this.startOver();
  }

  /** Whatever the customer has looked for before. */
  showLatest() {
    if (this.filter.isChanged) this.resetFilters();
  }

  /** True once the backend has confirmed it. The history and the balances follow. */
  async cancelTransaction(id: BackendId) {
    if (this.cancelling.includes(id)) return false;
    this.cancelling = [...this.cancelling, id];
    const answer = await whileSignedIn(api.cancelTransaction(id));
    runInAction(() => {
      this.cancelling = this.cancelling.filter((item) => item !== id);
    });
    if (!answer) return false;
    const refreshed = Promise.all([this.reload(), loadAccountsAndWallets()]);
    if (!isResponseError(answer)) return true;
    // It may have been cancelled before, or done all the same when the answer got lost.
    await soon(refreshed, patienceMs);
    const isCancelled = this.find(id)?.status?.level === 'LEVEL_NONE';
    return (isUnanswered(answer) && isCancelled) || httpError(answer);
  }

  /** A tab may live on into the next one. */
  private renewYear() {
    if (this.filter.isChanged) return;
    this.filter = { ...this.filter, timeframe: getDefaultTransactionsFilter().timeframe };
  }

  private reload() {
    this.isRefreshing = true;
    return this.fetchInitial();
  }
}
