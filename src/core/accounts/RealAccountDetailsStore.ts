import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { api } from '../api/Api';
import {
  type ApiFieldErrors,
  apiErrorText,
  getApiErrorCode,
  type HttpError,
  isResponseError,
  isUnanswered,
} from '../api/apiErrors';
import { lookAfter } from '../api/lookAfter';
import { OrderKey } from '../api/OrderKey';
import { refuse, showErrorToast } from '../api/refuse';
import { Load } from '../loading/Load';
import { emitter } from '../navigation/emitter';
import { httpError } from '../reporting/errors';
import { whileSignedIn } from '../session/signOut';
import { saveMtPassword } from '../trading/saveMtPassword';
import { accountAfter } from './accountAfter';
import { accountsWalletsStore } from './accountsWalletsStore';
import { isSameId } from './isSameId';
import type { TradingAccount } from './types';

const archiveLimitCode = 7;

/** An account as its opener knows it: the trade tab's records have little more. */
export type AccountReference = Pick<TradingAccount, 'accountID' | 'login' | 'balance' | 'currency'>;

/** One trading account with its operations. What they change shows in the shared lists too. */
export class RealAccountDetailsStore {
  readonly tabs = [{ title: 'realAccountTabDetails' }, { title: 'realAccountTabTransactions' }];
  activeTab = 0;
  isAddingBalance = false;
  isArchiving = false;
  /** Messages of the top-up form. */
  error?: ApiFieldErrors = undefined;
  private readonly topUpKey = new OrderKey();
  private readonly archiveKey = new OrderKey();
  private readonly details = new Load(() => api.fetchAccountDetails(this.shortModel.accountID));

  constructor(public shortModel: AccountReference) {
    makeAutoObservable(
      this,
      { tabs: false, shortModel: false, error: observableRef },
      { autoBind: true },
    );
  }

  /** All of the account, once it has loaded. */
  get fullAccountModel(): TradingAccount | undefined {
    return this.details.data?.accountInfo;
  }

  get isInitialLoading() {
    return this.details.isInitialLoading;
  }

  /** There is no account to show, since it could not be loaded. */
  get hasFailed() {
    return !this.fullAccountModel && this.details.failure !== undefined;
  }

  get isSwapFreeAvailable() {
    const account = this.fullAccountModel;
    if (!account) return false;
    return account.isSwapFree || this.isAllowed('ACTION_CHANGE_SWAP_FREE');
  }

  get isArchiveAvailable() {
    const account = this.fullAccountModel;
    return (
      account?.type === 'PAAT_REAL' &&
      account.status === 'PAAS_ACTIVE' &&
      this.isAllowed('ACTION_MANUAL_ARCHIVING')
    );
  }

  get isArchiveLimitReached() {
    return this.fullAccountModel?.archivationLimit?.isLimitReached === true;
  }

  get archiveLimitAmount() {
    return this.fullAccountModel?.archivationLimit?.maxAmount ?? 0;
  }

  setActiveTab(index: number) {
    this.activeTab = index;
  }

  clearError() {
    this.error = undefined;
  }

  /** Overlays the known record with an operation's answer. */
  applyAccountInfo(info: TradingAccount) {
    const known = this.fullAccountModel;
    this.details.set({
      accountInfo: {
        ...known,
        ...info,
        availableActions: known?.availableActions ?? info.availableActions,
        archivationLimit: info.archivationLimit ?? known?.archivationLimit,
      },
    });
  }

  async fetchAccountDetails() {
    await this.details.load();
  }

  /** False when the backend refused: the caller puts its picker back. */
  async updateLeverage(leverage: string) {
    const { accountID } = this.shortModel;
    const answer = await whileSignedIn(api.updateAccountLeverage({ leverage, accountID }));
    if (!answer) return false;
    if (isResponseError(answer)) {
      const account = await accountAfter(answer, accountID);
      if (account?.leverage !== leverage) {
        showErrorToast(answer);
        // Perhaps it was changed elsewhere, or by an earlier try.
        this.fetchAccountDetails();
        return false;
      }
    }
    const known = this.fullAccountModel;
    if (known) this.details.set({ accountInfo: { ...known, leverage } });
    toastPresenter({ props: { title: translate('leverageChanged') } });
    return true;
  }

  async updateMtPassword(password: string) {
    const accountInfo = await saveMtPassword(this.shortModel.accountID, password);
    if (!accountInfo) return false;
    runInAction(() => {
      this.shortModel = { ...this.shortModel, ...accountInfo };
      this.applyAccountInfo(accountInfo);
    });
    return true;
  }

  /** Gives the message of a refusal. */
  async updateSwapFree(isSwapFree: boolean) {
    const { accountID } = this.shortModel;
    const answer = await whileSignedIn(api.updateSwapFree({ accountID, isSwapFree }));
    if (!answer) return undefined;
    if (!isResponseError(answer)) {
      this.applyAccountInfo(answer.data.accountInfo);
      return undefined;
    }
    const account = await accountAfter(answer, accountID);
    if (account) this.applyAccountInfo(account);
    return account?.isSwapFree === isSwapFree ? undefined : apiErrorText(answer);
  }

  /** Asks the customer first, or says why it can't be done. */
  requestArchive(onArchived: () => void) {
    if (this.isArchiving || this.isArchiveLimitReached) return;
    if (!this.isArchiveAvailable) {
      emitter.emit('showBottomSheetAlertData', {
        title: translate('accountArchiveUnavailableTitle'),
        message: translate('accountArchiveUnavailableMessage'),
        buttons: [{ title: translate('sharedOk') }],
      });
      return;
    }
    const archive = async () => {
      if (await this.archiveAccount()) onArchived();
    };
    emitter.emit('showBottomSheetAlertData', {
      title: translate('accountArchiveConfirmTitle'),
      message: translate('accountArchiveConfirmMessage'),
      buttons: [
        { title: translate('cancel'), type: 'secondary' },
        {
          title: translate('accountArchiveConfirmAction'),
          type: 'destructive',
          onPress: archive,
        },
      ],
    });
  }

  async archiveAccount() {
    this.isArchiving = true;
    const { accountID, login } = this.shortModel;
    const answer = await whileSignedIn(
      this.archiveKey.send({ accountID }, (headers) => api.archiveAccount(accountID, headers)),
    );
    if (!answer) return false;
    const refusal = isResponseError(answer) ? answer : undefined;
    const isDone = !refusal || (await this.hasLeftList(refusal));
    if (refusal && !isDone) {
      this.refuseArchive(refusal);
      // Perhaps it was archived elsewhere: what is shown must not offer it again.
      await Promise.all([this.fetchAccountDetails(), accountsWalletsStore.fetchAccounts()]);
    }
    runInAction(() => {
      this.isArchiving = false;
      if (isDone) accountsWalletsStore.removeAccount(accountID);
    });
    if (!isDone) return false;
    toastPresenter({ props: { title: translate('accountArchivedSuccess', { login }) } });
    return true;
  }

  /** Adds play money. A refusal is in `error` afterwards. */
  async demoDeposit(amount: string) {
    if (this.isAddingBalance) return;
    this.isAddingBalance = true;
    const { accountID } = this.shortModel;
    const deposit = { amount, accountID };
    const answer = await whileSignedIn(api.demoDeposit(deposit, this.topUpKey.headersFor(deposit)));
    if (!answer) return;
    const refusal = isResponseError(answer) ? answer : undefined;
    const accountInfo = isResponseError(answer)
      ? await this.accountWithMore(amount, answer)
      : answer.data.accountInfo;
    const isRefused = refusal !== undefined && !isUnanswered(refusal);
    if (accountInfo) this.topUpKey.forget();
    else if (refusal) this.topUpKey.hearRefusal(refusal);
    runInAction(() => {
      this.isAddingBalance = false;
      if (!accountInfo) {
        if (refusal) refuse(this, refusal, 'amount');
        return;
      }
      this.applyAccountInfo(accountInfo);
      // The record belongs to whoever opened the form, and shows the new balance there.
      Object.assign(this.shortModel, {
        balance: accountInfo.balance,
        currency: accountInfo.currency,
      });
      accountsWalletsStore.updateAccount(accountID, this.fullAccountModel ?? {});
    });
    // The money may still be on its way.
    if (!accountInfo && !isRefused) accountsWalletsStore.fetchAccounts();
  }

  /** Whether the account was archived although the answer did not come. */
  private async hasLeftList(failure: HttpError) {
    const list = await lookAfter(failure, api.fetchAccounts);
    return list?.items?.every(({ accountID }) => !isSameId(accountID, this.shortModel.accountID));
  }

  /** The account, when the money has arrived although the answer did not. */
  private async accountWithMore(amount: string, failure: HttpError) {
    const { balance } = this.fullAccountModel ?? this.shortModel;
    const account = await accountAfter(failure, this.shortModel.accountID);
    const added = Number(account?.balance) - Number(balance);
    return Math.abs(added - Number(amount)) < 0.01 ? account : undefined;
  }

  private isAllowed(action: string) {
    return this.fullAccountModel?.availableActions?.includes(action) === true;
  }

  private refuseArchive(refusal: HttpError) {
    if (getApiErrorCode(refusal) === archiveLimitCode) {
      const maxAmount = this.archiveLimitAmount;
      showErrorToast(translate('accountArchiveLimitReached', { maxAmount }));
    } else {
      httpError(refusal);
    }
  }
}
