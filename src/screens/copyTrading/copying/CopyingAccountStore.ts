import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { isSameId } from '@/core/accounts/isSameId';
import { accountTransferModel } from '@/core/accounts/transferModels';
import type { BackendId, TradingAccount, TransferModel } from '@/core/accounts/types';
import { Load } from '@/core/loading/Load';
import { whileSignedIn } from '@/core/session/signOut';
import { openAccount } from '@/core/trading/openAccount';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import type { SubscriptionDraft } from '../types';
import { investorBoardApi, vuzeduvozApi } from '../vuzeduvozApi';
import { CopyTerms } from './CopyTerms';
import { type CopyingType, termsOf, toCopyingItem } from './copyingTypes';

function tellAboutNewAccount() {
  toastPresenter({ props: { title: translate('newAccountCreatedSuccess') } });
}

/** With which account a strategy is going to be copied. */
export class CopyingAccountStore {
  private readonly limitsLoad = new Load(vuzeduvozApi.fetchAccountTariffLimits);
  private readonly strategyLoad = new Load(() =>
    vuzeduvozApi.fetchStrategyAccount(this.strategyID),
  );
  private readonly offeredLoad = new Load(() =>
    vuzeduvozApi.fetchAvailableCopyingAccounts(this.strategyID),
  );
  isInitialLoading = true;
  copyingType: 'account' | 'duplicate' = 'account';
  selectedAccount?: TransferModel = undefined;
  /** Opened here, and only once: whoever comes back goes on with it. */
  duplicatedAccount?: TradingAccount = undefined;
  private readonly openedHere = new Map<BackendId, CopyingType>();
  readonly terms: CopyTerms;

  constructor(
    readonly strategyID: string,
    readonly draft?: SubscriptionDraft,
  ) {
    this.terms = new CopyTerms(draft);
    makeAutoObservable<this, 'openedHere'>(
      this,
      {
        openedHere: false,
        selectedAccount: observableRef,
        duplicatedAccount: observableRef,
        draft: false,
        terms: false,
      },
      { autoBind: true },
    );
  }

  /** Undefined while there is nothing to go on with. */
  get strategyAccount() {
    return this.limitsLoad.data && this.strategyLoad.data;
  }

  /** Without the duplicate, which has its own place beside them. */
  get availableAccounts() {
    return (this.offeredLoad.data?.items ?? [])
      .map(toCopyingItem)
      .filter(({ accountID }) => !isSameId(accountID, this.duplicatedAccount?.accountID));
  }

  get canOpenAccount() {
    return this.limitsLoad.data?.isPossibleCreateAccount === true;
  }

  /** The customer has as many accounts of the strategy's kind as they may. */
  get isDuplicateDisabled() {
    const { platform, tariffName } = this.strategyAccount ?? {};
    const left = this.limitsLoad.data?.availableByTariffs?.find(
      ({ accountPlatform, name }) => accountPlatform === platform && name === tariffName,
    );
    return !this.canOpenAccount || !((left?.numAvailable ?? 0) > 0);
  }

  /** None once the selected account copies the strategy already, or is gone. */
  private get chosenAccount() {
    return this.availableAccounts.find(({ accountID }) =>
      isSameId(accountID, this.selectedAccount?.id),
    );
  }

  get isSetDetailsEnabled() {
    return this.copyingType === 'duplicate' || this.chosenAccount !== undefined;
  }

  selectAccount(account: TransferModel) {
    this.selectedAccount = account;
    this.copyingType = 'account';
  }

  selectCopyingType(type: 'account' | 'duplicate') {
    this.copyingType = type;
  }

  copyingTypeFor(accountID: BackendId): CopyingType {
    return this.openedHere.get(accountID) ?? 'account';
  }

  /** Preselects an account, else the one of the draft. */
  async fetchInitial(accountID = this.draft?.copyingAccount?.accountID) {
    await Promise.all([this.limitsLoad.load(), this.strategyLoad.load(), this.offeredLoad.load()]);
    runInAction(() => {
      const account = this.availableAccounts.find((item) => isSameId(item.accountID, accountID));
      if (account) this.selectAccount(accountTransferModel(account));
      this.isInitialLoading = false;
    });
  }

  /** For whoever comes back from the later steps, where money can be moved to an account. */
  async refreshAccounts() {
    if (!this.isInitialLoading) await this.offeredLoad.load();
  }

  /** The account to go on with, kept in a draft; nothing when there is none. */
  async settleAccount() {
    const account =
      this.copyingType === 'duplicate' ? await this.duplicateAccount() : this.chosenAccount;
    if (account) await this.createSubscriptionDraft(account.accountID);
    return account;
  }

  /** Goes on with an account that was just opened for this. */
  async registerCreatedAccount(account: TradingAccount) {
    this.openedHere.set(account.accountID, 'newAccount');
    const isStillHere = await whileSignedIn(this.fetchInitial(account.accountID).then(() => true));
    if (!isStillHere) return undefined;
    await this.createSubscriptionDraft(account.accountID);
    tellAboutNewAccount();
    return toCopyingItem(account);
  }

  private async duplicateAccount() {
    if (!this.duplicatedAccount && this.strategyAccount) {
      const { platform, currency, isSwapFree, leverage, tariffName } = this.strategyAccount;
      const account = await openAccount({
        currency,
        isSwapFree,
        leverage,
        tariffName,
        accountPlatform: platform,
        accountType: 'PAAT_REAL',
        isIgnoreOptions: true,
      });
      if (!account) return undefined;
      this.openedHere.set(account.accountID, 'duplicate');
      this.keepDuplicate(account);
      tellAboutNewAccount();
    }
    return this.duplicatedAccount && toCopyingItem(this.duplicatedAccount);
  }

  private keepDuplicate(account: TradingAccount) {
    this.duplicatedAccount = account;
  }

  /** Should it fail, the customer goes on all the same. */
  private createSubscriptionDraft(investorAccountID: BackendId) {
    const terms = this.draft && termsOf(this.draft);
    return whileSignedIn(
      investorBoardApi.createSubscriptionDraft({
        strategyID: this.strategyID,
        investorAccountID,
        ...terms,
      }),
    );
  }
}
