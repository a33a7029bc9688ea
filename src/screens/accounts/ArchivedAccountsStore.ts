import { makeAutoObservable, runInAction } from 'mobx';
import { accountAfter } from '@/core/accounts/accountAfter';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { BackendId } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import type { ArchivedAccount } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { emitter } from '@/core/navigation/emitter';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';

/** Accounts that were put away, and the way back for them. */
export class ArchivedAccountsStore {
  isRefreshing = false;
  /** One account is restored at a time. */
  restoringAccountID?: BackendId = undefined;
  private readonly restoreKey = new OrderKey();
  private readonly list = new Load(() => api.fetchArchivedAccounts());
  /** What is on offer for real accounts decides whether there is room for one more. */
  private readonly tariffs = new Load(() => api.fetchCreateAccountData('PAAT_REAL'));

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get items(): ArchivedAccount[] {
    return this.list.data?.items ?? [];
  }

  get isInitialLoading() {
    return this.list.isInitialLoading;
  }

  get hasFailed() {
    return this.list.data === undefined && this.list.failure !== undefined;
  }

  async fetchArchivedAccounts() {
    await Promise.all([this.list.load(), this.tariffs.load()]);
    runInAction(() => {
      this.isRefreshing = false;
    });
  }

  lookAgain() {
    if (this.list.isOld()) this.fetchArchivedAccounts();
  }

  onRefresh() {
    this.isRefreshing = true;
    this.fetchArchivedAccounts();
  }

  /** While the tariffs are not known, the backend decides. */
  isRestoreBlocked({ tariffName, platform }: ArchivedAccount) {
    const tariff = this.tariffs.data?.items.find(({ name }) => name === tariffName);
    if (!tariff) return false;
    const wanted = tariff.platforms.find(({ accountPlatform }) => accountPlatform === platform);
    return tariff.isDisabled || wanted?.isDisabled === true;
  }

  async restoreAccount(account: ArchivedAccount) {
    if (this.restoringAccountID !== undefined) return;
    if (this.isRestoreBlocked(account)) {
      emitter.emit('showBottomSheetAlertData', {
        title: translate('accountLimitTitle'),
        message: translate('accountLimitRestoreMessage'),
        buttons: [{ title: translate('profileGotIt') }],
      });
      return;
    }
    const { accountID, login } = account;
    this.restoringAccountID = accountID;
    if (await this.restore(accountID)) {
      this.list.set({ items: this.items.filter((item) => item.accountID !== accountID) });
      toastPresenter({ props: { title: translate('archivedAccountRestoredSuccess', { login }) } });
      await Promise.all([accountsWalletsStore.fetchAccounts(), this.tariffs.load()]);
    }
    runInAction(() => {
      this.restoringAccountID = undefined;
    });
  }

  private async restore(accountID: BackendId) {
    const answer = await whileSignedIn(
      this.restoreKey.send({ accountID }, (headers) => api.restoreAccount(accountID, headers)),
    );
    if (!answer) return false;
    if (!isResponseError(answer)) return true;
    const account = await accountAfter(answer, accountID);
    if (account?.status === 'PAAS_ACTIVE') return true;
    httpError(answer);
    // Perhaps it was restored elsewhere: what is shown must not offer it again.
    await Promise.all([accountsWalletsStore.fetchAccounts(), this.fetchArchivedAccounts()]);
    return false;
  }
}
