/*
 * Holds the filter while it is edited and derives from it what the form shows. Every setter goes
 * through one method that replaces the filter object, and the getters follow from that. The
 * setters for risk, platform and account take an index into the lists that the getters return, so
 * both must keep the same order. The finished filter is read from filterModel, which also tidies
 * the ranges.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { Load } from '@/core/loading/Load';
import type { StrategyRisk } from '../types';
import { upTo99 } from '../views/strategyTexts';
import { vuzeduvozApi } from '../vuzeduvozApi';
import type { PlatformChoice, StrategiesFilterModel } from './strategiesFilter';

/**
 * The position in this list and the next is what the setters receive, so a new order here moves
 * the choices on the screen too.
 */
const risks: StrategyRisk[] = ['PASR_LOW', 'PASR_MEDIUM', 'PASR_HIGH'];
const platforms: PlatformChoice[] = ['PAAP_INVALID', 'PAAP_MT4', 'PAAP_MT5'];

/**
 * With no code chosen, none of the entries is selected.
 */
const choices = <Code extends string>(codes: Code[], chosen?: Code) =>
  codes.map((code) => ({ id: code, title: code, selected: code === chosen }));

/** Both bounds of a range, whichever of them was typed first. */
const inOrder = (from?: string, to?: string) =>
  from && to && Number(from) > Number(to) ? [to, from] : [from, to];

/** A draft of the catalogue's filter. The catalogue learns of it only when it is handed over. */
export class AllStrategiesFilterStore {
  /** The accounts with which the customer copies strategies. */
  readonly accounts = new Load(vuzeduvozApi.fetchCopyingAccountsForFilter);
  private filter: StrategiesFilterModel;

  constructor(initialFilter: StrategiesFilterModel = {}) {
    this.filter = initialFilter;
    // The filter is observed by reference, so a change inside the object would go unnoticed and it
    // has to be replaced. Binding lets the screen pass methods such as setFrom as bare callbacks.
    makeAutoObservable<this, 'filter'>(this, { filter: observableRef }, { autoBind: true });
  }

  get fromValue() {
    return this.filter['filter.commission.from'];
  }

  get toValue() {
    return this.filter['filter.commission.to'];
  }

  get percentFromValue() {
    return this.filter['filter.percentCommission.from'];
  }

  get percentToValue() {
    return this.filter['filter.percentCommission.to'];
  }

  get isFavorites() {
    return this.filter['filter.isFavorites'] === 1;
  }

  get risks() {
    return choices(risks, this.filter['filter.risk']);
  }

  get platforms() {
    return choices(platforms, this.filter['filter.platform']);
  }

  /**
   * Empty until the accounts have arrived. An account counts as chosen when its ID and name both
   * match the stored entry.
   */
  get filterAccounts() {
    const chosen = this.filter['filter.copyingAccountIDs'] ?? [];
    return (this.accounts.data?.items ?? []).map(({ accountID, accountName }) => ({
      id: accountID,
      title: accountName,
      selected: chosen.includes(`${accountID}:${accountName}`),
    }));
  }

  /**
   * A cleared field stays in the object with the value undefined, so the values are checked and
   * not the keys.
   */
  get isResetButtonEnabled() {
    return Object.values(this.filter).some((value) => value !== undefined);
  }

  /**
   * Bounds are compared as numbers, since as text "9" would come after "10". From 50 and to 10
   * become 10 and 50, while a single bound stays where it was typed. A percentage range with just
   * an upper bound gets 1 as its lower one: up to 20 becomes 1 to 20.
   */
  get filterModel(): StrategiesFilterModel {
    const [from, to] = inOrder(this.fromValue, this.toValue);
    const [percentFrom, percentTo] = inOrder(this.percentFromValue, this.percentToValue);
    return {
      ...this.filter,
      'filter.commission.from': from,
      'filter.commission.to': to,
      'filter.isFavorites': this.isFavorites ? 1 : 0,
      'filter.percentCommission.from': percentFrom ?? (percentTo && '1'),
      'filter.percentCommission.to': percentTo,
    };
  }

  /**
   * Emptied text is stored as undefined, which means no bound; an empty string would count as a
   * value and keep the reset button enabled.
   */
  setFrom(dollars: string) {
    this.change({ 'filter.commission.from': dollars || undefined });
  }

  setTo(dollars: string) {
    this.change({ 'filter.commission.to': dollars || undefined });
  }

  setPercentFrom(percents: string) {
    this.change({ 'filter.percentCommission.from': upTo99(percents) || undefined });
  }

  setPercentTo(percents: string) {
    this.change({ 'filter.percentCommission.to': upTo99(percents) || undefined });
  }

  setRisk(index: number) {
    this.change({ 'filter.risk': risks[index] });
  }

  setPlatform(index: number) {
    this.change({ 'filter.platform': platforms[index] });
  }

  setFavorites(isOn: boolean) {
    this.change({ 'filter.isFavorites': isOn ? 1 : 0 });
  }

  /**
   * A second press on the same account takes it out again. An index without an account is ignored.
   */
  setSelectedFilterAccount(index: number) {
    const account = this.filterAccounts[index];
    if (!account) return;
    const entry = `${account.id}:${account.title}`;
    const chosen = this.filter['filter.copyingAccountIDs'] ?? [];
    this.change({
      'filter.copyingAccountIDs': chosen.includes(entry)
        ? chosen.filter((item) => item !== entry)
        : [...chosen, entry],
    });
  }

  resetFilter() {
    this.filter = {};
  }

  /**
   * Copies instead of changing in place. That is what observers notice, and it leaves the filter
   * passed to the constructor as it was.
   */
  private change(changes: StrategiesFilterModel) {
    this.filter = { ...this.filter, ...changes };
  }
}
