import { makeAutoObservable, runInAction } from 'mobx';
import type { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { api } from '@/core/api/Api';
import { Load } from '@/core/loading/Load';

/** The leverage of an account: what it is, what it could be, and the change between them. */
export class AccountLeverageStore {
  /** Chosen, and on its way to the backend. */
  private pending?: string = undefined;
  readonly available = new Load(
    () => api.fetchAccountLeverage(this.account.shortModel.accountID),
    // The sheet says it.
    { isQuiet: true },
  );

  constructor(private readonly account: RealAccountDetailsStore) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get leverage() {
    return this.pending ?? this.account.fullAccountModel?.leverage;
  }

  get isChanging() {
    return this.pending !== undefined;
  }

  /** Once for each visit. */
  fetchAccountLeverages() {
    if (!this.available.data?.list.length) this.available.load();
  }

  /** Shows at once; a refusal takes it back. */
  async setLeverage(leverage: string) {
    this.pending = leverage;
    await this.account.updateLeverage(leverage);
    runInAction(() => {
      this.pending = undefined;
    });
  }
}
