import { PagedLoad } from '@/core/loading/PagedLoad';
import type { StrategyBalanceOperation, StrategyTradeOperation } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

/** The closed trades of a strategy. */
export const historyOf = (strategyID: string) =>
  new PagedLoad<StrategyTradeOperation>((page, perPage) =>
    vuzeduvozApi.fetchStrategyHistories({ perPage, page, strategyID }),
  );

/** What was paid into and taken out of a strategy's account. */
export const balanceOperationsOf = (strategyID: string) =>
  new PagedLoad<StrategyBalanceOperation>((page, perPage) =>
    vuzeduvozApi.fetchStrategyBalanceOperations({ strategyID, page, perPage }),
  );
