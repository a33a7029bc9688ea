import { actionBound, computed, makeObservable, observable } from 'mobx';
import { Load } from '@/core/loading/Load';
import { PagedLoad } from '@/core/loading/PagedLoad';
import type { FinancialOperation } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

/** What investors paid: for one strategy, or for all that the customer publishes. */
export class FinancialOperationsStore extends PagedLoad<FinancialOperation> {
  private readonly strategies = new Load(() =>
    vuzeduvozApi.fetchStrategiesForFilter('KIND_FINANCIAL_OPERATIONS'),
  );

  constructor(public strategyId?: string) {
    super((page, perPage) =>
      vuzeduvozApi.fetchFinancialOperations({
        'filter.strategyID': this.strategyId,
        page,
        perPage,
      }),
    );
    makeObservable(this, {
      strategyId: observable,
      filterStrategies: computed,
      fetchFilterStrategies: actionBound,
      setFilterStrategy: actionBound,
      clearFilter: actionBound,
    });
  }

  /** The customer's strategies, with the one that is filtered by marked. */
  get filterStrategies() {
    return (this.strategies.data?.items ?? []).map(({ strategyID, title }) => ({
      id: strategyID,
      title,
      selected: strategyID === this.strategyId,
    }));
  }

  fetchFilterStrategies() {
    return this.strategies.load();
  }

  /** The same strategy once more ends the filter. */
  setFilterStrategy(strategyID: string) {
    this.strategyId = strategyID === this.strategyId ? undefined : strategyID;
    this.startOver();
  }

  clearFilter() {
    if (!this.strategyId) return;
    this.strategyId = undefined;
    this.startOver();
  }
}
