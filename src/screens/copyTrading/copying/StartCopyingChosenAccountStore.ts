import { makeAutoObservable } from 'mobx';
import type { BackendId } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import type { AccountAnswer } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { whileSignedIn } from '@/core/session/signOut';
import { saveMtPassword } from '@/core/trading/saveMtPassword';
import { validateProportion } from '../views/proportion';
import { investorBoardApi } from '../vuzeduvozApi';
import type { CopyTerms } from './CopyTerms';

/** How the account is going to copy. */
export class StartCopyingChosenAccountStore {
  readonly account: Load<AccountAnswer>;
  isAgree = false;

  constructor(
    private readonly accountID: BackendId,
    private readonly strategyID: string,
    readonly terms: CopyTerms,
  ) {
    this.account = new Load(() => api.fetchAccountDetails(accountID));
    makeAutoObservable(this, { terms: false }, { autoBind: true });
  }

  get fullAccountModel() {
    return this.account.data?.accountInfo;
  }

  get isReplenishButtonEnabled() {
    return this.isAgree && !validateProportion(String(this.terms.proportion));
  }

  setAgree(isAgree: boolean) {
    this.isAgree = isAgree;
  }

  async updateMtPassword(password: string) {
    const accountInfo = await saveMtPassword(this.accountID, password);
    if (accountInfo) this.account.set({ accountInfo });
    return accountInfo !== undefined;
  }

  /** Should it fail, the customer goes on all the same. */
  saveDraft() {
    const { proportion, copyingMode } = this.terms;
    return whileSignedIn(
      investorBoardApi.createSubscriptionDraft({
        strategyID: this.strategyID,
        investorAccountID: this.accountID,
        proportion: String(proportion),
        isCopyOpenedPos: copyingMode === 'allOrders',
      }),
    );
  }
}
