import { makeAutoObservable } from 'mobx';
import type { BackendId } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import type { AccountAnswer } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { whileSignedIn } from '@/core/session/signOut';
import { saveMtPassword } from '@/core/trading/saveMtPassword';
import type { SubscriptionDraft } from '../types';
import { readProportion, validateProportion } from '../views/proportion';
import { investorBoardApi } from '../vuzeduvozApi';
import type { CopyingMode } from './copyingTypes';

/** How the account is going to copy. It begins with what the draft says. */
export class StartCopyingChosenAccountStore {
  readonly account: Load<AccountAnswer>;
  isAgree = false;
  /** Not a number while the typed one can't be used. */
  proportion: number;
  copyingMode: CopyingMode;

  constructor(
    private readonly accountID: BackendId,
    private readonly strategyID: string,
    draft?: SubscriptionDraft,
  ) {
    this.account = new Load(() => api.fetchAccountDetails(accountID));
    this.proportion = readProportion(draft?.proportion ?? '') || 1;
    this.copyingMode = draft?.isCopyOpenedPos ? 'allOrders' : 'newOrders';
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get fullAccountModel() {
    return this.account.data?.accountInfo;
  }

  get isReplenishButtonEnabled() {
    return this.isAgree && !validateProportion(String(this.proportion));
  }

  setAgree(isAgree: boolean) {
    this.isAgree = isAgree;
  }

  setProportion(proportion: number) {
    this.proportion = proportion;
  }

  setCopyingMode(mode: CopyingMode) {
    this.copyingMode = mode;
  }

  async updateMtPassword(password: string) {
    const accountInfo = await saveMtPassword(this.accountID, password);
    if (accountInfo) this.account.set({ accountInfo });
    return accountInfo !== undefined;
  }

  /** Should it fail, the customer goes on all the same. */
  saveDraft() {
    return whileSignedIn(
      investorBoardApi.createSubscriptionDraft({
        strategyID: this.strategyID,
        investorAccountID: this.accountID,
        proportion: String(this.proportion),
        isCopyOpenedPos: this.copyingMode === 'allOrders',
      }),
    );
  }
}
