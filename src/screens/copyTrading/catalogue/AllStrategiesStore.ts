/*
 * Holds the sort order, the search text and the filter of the catalogue and turns them into paged
 * requests. Changing one of them ends in startOver, at once for order and filter and after a pause
 * for typing; fetchStrategies then reads the current values. Stars are shown before they are
 * saved, so answers are patched with those kept in stars before they go into the list.
 */
import { actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { PagedLoad } from '@/core/loading/PagedLoad';
import { Toggles } from '@/core/loading/Toggles';
import type { StrategyItem } from '../types';
import { reshaped, vuzeduvozApi } from '../vuzeduvozApi';
import type { StrategiesFilterModel } from './strategiesFilter';

/** What the catalogue can be sorted by; the codes are translation keys. */
const sortFields = [
  'FIELD_AI_ASSESSMENT',
  'FIELD_GROSS_PROFIT',
  'FIELD_WIN_RATE',
  'FIELD_ACTIVE_DAYS',
  'FIELD_POPULARITY',
  'FIELD_AWARD',
] as const;

const typingPause = 500;

/** The strategies of all traders. What the customer looks for stays as long as the tab. */
export class AllStrategiesStore extends PagedLoad<StrategyItem> {
  selectedSorting: (typeof sortFields)[number] = 'FIELD_AI_ASSESSMENT';
  queryStrategyName = '';
  /**
   * Observed by reference, so a change is noticed when the whole object is replaced, not when a
   * key in it is set.
   */
  filter?: StrategiesFilterModel = undefined;
  private searchTimer?: ReturnType<typeof setTimeout>;
  private readonly favorites = new Toggles(vuzeduvozApi.toggleFavoriteStrategy);
  /** Stars that the list under way may not know yet. */
  private readonly stars = new Map<string, boolean>();

  constructor() {
    super((page, perPage) => this.fetchStrategies(page, perPage), {
      keyOf: ({ strategyID }) => strategyID,
    });
    makeObservable(this, {
      selectedSorting: observable,
      queryStrategyName: observable,
      filter: observableRef,
      sortItems: computed,
      shouldShowFilterRedCircle: computed,
      setSelectedSorting: actionBound,
      setQueryStrategyName: actionBound,
      applyFilter: actionBound,
      resetFilter: actionBound,
      toggleFavorite: actionBound,
    });
  }

  get sortItems() {
    return sortFields.map((id) => ({ id, title: id, selected: id === this.selectedSorting }));
  }

  get shouldShowFilterRedCircle() {
    // Looks at the filter alone, not at the search text; isFavorites of 0 counts as unset.
    return Object.values(this.filter ?? {}).some(Boolean);
  }

  setSelectedSorting(index: number) {
    // Index 4 picks 'FIELD_POPULARITY'; one outside the list keeps the present order.
    this.selectedSorting = sortFields[index] ?? this.selectedSorting;
    this.startOver();
  }

  /** Searches once the customer pauses. */
  setQueryStrategyName(text: string) {
    this.queryStrategyName = text;
    // A new letter drops the waiting search, so 'ni' and then 'night' within 500 ms ask once, for
    // 'night'.
    this.cancelSearch();
    this.searchTimer = setTimeout(this.startOver, typingPause);
  }

  cancelSearch() {
    clearTimeout(this.searchTimer);
  }

  applyFilter(filter: StrategiesFilterModel) {
    // Chips take a value out by setting its key to undefined, so an object with keys can still be
    // an empty filter.
    const isEmpty = Object.values(filter).every((value) => value === undefined);
    this.filter = isEmpty ? undefined : filter;
    this.startOver();
  }

  resetFilter() {
    this.filter = undefined;
    // Clearing the text also starts the list over, after the typing pause, so one request covers
    // both.
    this.setQueryStrategyName('');
  }

  toggleFavorite({ strategyID, isFavorites }: StrategyItem) {
    this.change(strategyID, { isFavorites: !isFavorites });
    this.stars.set(strategyID, !isFavorites);
    this.favorites.turn(strategyID, !isFavorites);
  }

  /** Marks a strategy as copied from now on, and gives it if the list holds it. */
  didSubscribeOnStrategy(strategyID: string) {
    const strategy = this.items.find((item) => item.strategyID === strategyID);
    if (!strategy) return undefined;
    this.change(strategyID, { numInvestors: strategy.numInvestors + 1, isCopying: true });
    return strategy;
  }

  private fetchStrategies(page: number, perPage: number) {
    // An entry goes only when a new request begins and favorites no longer holds a value for it: a
    // list asked for earlier may still carry the old star.
    for (const strategyID of this.stars.keys()) {
      if (this.favorites.of(strategyID) === undefined) this.stars.delete(strategyID);
    }
    const query = {
      perPage,
      page,
      'sorting.field': this.selectedSorting,
      'filter.strategyName': this.queryStrategyName || undefined,
    };
    return reshaped(vuzeduvozApi.fetchInvestorStrategies(query, this.filter), (answer) => {
      for (const item of answer.items ?? []) {
        item.isFavorites = this.stars.get(item.strategyID) ?? item.isFavorites;
      }
      return answer;
    });
  }

  private change(strategyID: string, changes: Partial<StrategyItem>) {
    this.update((item) => (item.strategyID === strategyID ? { ...item, ...changes } : item));
  }
}
