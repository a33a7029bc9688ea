import {
  actionBound,
  computed,
  makeObservable,
  observable,
  observableRef,
  runInAction,
} from 'mobx';
import { uniqueBy } from '@/utils/collections';
import { type ApiResult, type HttpError, isResponseError } from '../api/apiErrors';
import { sentLength } from '../api/httpClient';
import { httpError } from '../reporting/errors';
import { Age } from './changes';
import { createNewest } from './newest';

interface Options<Item, Answer> {
  perPage?: number;
  /** Where the answer itself tells; else a page with fewer rows than asked for is the last. */
  isLast?: (answer: Answer, page: number) => boolean | undefined;
  /** Tells rows apart when a page repeats some of the one before. */
  keyOf?: (item: Item) => unknown;
}

/**
 * A list that the backend gives page by page. Whatever starts it anew makes the answers under way
 * worthless. `PagedList` draws it. A store may hold one or extend it.
 */
export class PagedLoad<Item, Answer extends { items?: Item[] } = { items?: Item[] }> {
  items: Item[] = [];
  /** Nothing has been answered yet, neither well nor badly. */
  isInitialLoading = true;
  isRefreshing = false;
  isLoadingMore = false;
  isEndReached = false;
  /** Why the newest request brought nothing. The list asks for no more until somebody wants it to. */
  failure?: HttpError = undefined;
  /** The page that was asked for last. */
  page = 1;
  readonly perPage: number;
  /** A request is under way whose answer will count. */
  isFetching = false;
  private readonly requests = createNewest();
  private readonly age = new Age();
  private loadedPages = 0;
  /** So many rows at the front are of the newest load. Older ones stay behind until their page has come. */
  private renewed = 0;
  /** The rows answer an earlier question. */
  private isOutdated = false;
  /** The list on screen reached its end while its rows came anew, and won't say so again. */
  private isMoreWanted = false;

  constructor(
    private readonly fetchPage: (
      page: number,
      perPage: number,
    ) => Promise<ApiResult<Answer & { items?: Item[] }>>,
    private readonly options: Options<Item, Answer> = {},
  ) {
    this.perPage = options.perPage ?? 20;
    makeObservable(this, {
      items: observableRef,
      isInitialLoading: observable,
      isRefreshing: observable,
      isLoadingMore: observable,
      isEndReached: observable,
      failure: observableRef,
      isEmpty: computed,
      fetchInitial: actionBound,
      lookAgain: actionBound,
      renew: actionBound,
      startOver: actionBound,
      onRefresh: actionBound,
      fetchMore: actionBound,
      retry: actionBound,
      update: actionBound,
      clear: actionBound,
    });
  }

  /** Answered, and there is nothing. */
  get isEmpty() {
    return !this.isInitialLoading && !this.failure && this.items.length === 0;
  }

  /** Loads the first page, whatever else is under way. */
  fetchInitial() {
    this.isLoadingMore = false;
    return this.fetch(1);
  }

  /** For each time that it comes on screen: asks the first time, and again only where it may be old. */
  lookAgain() {
    if (this.age.isOld() || this.failure) this.renew();
  }

  /** Asks again. The rows that the customer has read on to stay. */
  renew() {
    this.isMoreWanted = this.isLoadingMore;
    this.isLoadingMore = false;
    this.fetch(1, true);
  }

  /** As `fetchInitial`, for another question: the rows stay until its answer, but not in place of it. */
  startOver() {
    this.isOutdated = true;
    if (this.items.length > 0) this.isRefreshing = true;
    else this.isInitialLoading = true;
    return this.fetchInitial();
  }

  onRefresh() {
    if (this.isRefreshing || this.isLoadingMore) return;
    this.isRefreshing = true;
    this.fetch(1);
  }

  /** For the end of the list on screen. */
  fetchMore() {
    this.isMoreWanted = this.isFetching && !this.isLoadingMore && this.items.length > 0;
    if (!this.isFetching && !this.isEndReached && !this.failure) this.append();
  }

  /** Asks once more for the page that failed. */
  retry() {
    if (this.isFetching || !this.failure) return;
    if (this.page > 1) {
      this.append();
      return;
    }
    this.isRefreshing = this.items.length > 0;
    this.fetch(1);
  }

  /** For what another call has changed of the rows. */
  update(change: (item: Item) => Item) {
    this.items = this.items.map(change);
  }

  /** Back to the state before the first load; what is under way changes nothing. */
  clear() {
    this.requests.begin();
    this.age.clear();
    this.isFetching = false;
    this.isOutdated = false;
    this.isMoreWanted = false;
    this.items = [];
    this.renewed = 0;
    this.page = 1;
    this.isInitialLoading = true;
    this.isRefreshing = false;
    this.isLoadingMore = false;
    this.isEndReached = false;
    this.failure = undefined;
  }

  private append() {
    this.isLoadingMore = true;
    this.fetch(this.loadedPages + 1);
  }

  private async fetch(page: number, isRestKept = false) {
    const isNewest = this.requests.begin();
    this.isFetching = true;
    if (page === 1) this.age.begin();
    this.page = page;
    // The list is not known to be empty before the answer.
    if (this.failure && this.items.length === 0) this.isInitialLoading = true;
    this.failure = undefined;
    const answer = await this.fetchPage(page, this.perPage);
    if (!isNewest()) return;
    this.isFetching = false;
    runInAction(() => {
      if (isResponseError(answer)) this.fail(answer);
      else this.take(answer.data, page, isRestKept);
      this.isInitialLoading = false;
      this.isRefreshing = false;
      this.isLoadingMore = false;
    });
    if (isResponseError(answer)) httpError(answer);
    else if (this.renewed < this.items.length) this.fetch(this.loadedPages + 1);
    else if (this.isMoreWanted) this.fetchMore();
  }

  private fail(failure: HttpError) {
    this.failure = failure;
    if (this.isOutdated) this.items = [];
  }

  private take(answer: Answer, page: number, isRestKept: boolean) {
    const { isLast, keyOf } = this.options;
    const unique = (items: Item[]) => (keyOf ? uniqueBy(items, keyOf) : items);
    const rows = answer.items ?? [];
    const isEndReached = isLast?.(answer, page) ?? sentLength(rows) < this.perPage;
    const isRestThere = (page > 1 || isRestKept) && !this.isOutdated && !isEndReached;
    const newest = unique([...(page === 1 ? [] : this.items.slice(0, this.renewed)), ...rows]);
    this.items = isRestThere ? unique([...newest, ...this.items.slice(newest.length)]) : newest;
    this.renewed = newest.length;
    this.loadedPages = page;
    this.isOutdated = false;
    this.isEndReached = isEndReached;
  }
}
