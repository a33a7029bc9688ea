import { makeAutoObservable } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { BackendId, TradingAccount } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { showErrorToast } from '@/core/api/refuse';
import { withStepUp } from '@/core/api/stepUp';
import { type Bonus111Answer, bonusApi } from '@/core/bonuses/bonusApi';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { emitter } from '@/core/navigation/emitter';
import { saveMtPassword } from '@/core/trading/saveMtPassword';
import { translate } from '@/localization/i18n';

/** The bonus of $111 on one home tab. */
export class BonusWidgetStore {
  private readonly infoLoad = new Load(bonusApi.fetchInfo);
  private readonly accountLoad = new Load(
    (accountID: BackendId) => api.fetchAccountDetails(accountID),
    { isQuiet: true },
  );
  private readonly opening = new Operation<Bonus111Answer>({
    send: bonusApi.openAccount,
    refresh: async (answer) => {
      await accountsWalletsStore.fetchAccounts();
      if (!answer) return this.fetchBonusInfo();
      this.infoLoad.set(answer);
      return this.fetchAccount();
    },
    isDone: () => this.info !== undefined && this.info.status !== 'NOT_PARTICIPANT',
  });
  private readonly closing = new Operation({
    send: bonusApi.close111,
    refresh: async (answer) => {
      const tell = () => emitter.emit('bonus111Closed', { source: 'bonus111' });
      if (answer !== undefined) tell();
      // Its account goes with it.
      await Promise.all([this.fetchBonusInfo(), accountsWalletsStore.fetchAccounts()]);
      if (answer === undefined && this.isClosed) tell();
    },
    isDone: () => this.isClosed,
  });

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get info() {
    return this.infoLoad.data?.participantInfo;
  }

  /** The bonus account, once its details have come. */
  get account(): TradingAccount | undefined {
    return this.accountLoad.data?.accountInfo;
  }

  private get isClosed() {
    return this.info?.widgetCloseInfo?.isClosed === true;
  }

  get isFetching() {
    return this.infoLoad.isLoading || this.accountLoad.isLoading || this.opening.isRunning;
  }

  get isClosing() {
    return this.closing.isRunning;
  }

  async fetchBonusInfo() {
    if (await this.infoLoad.load()) await this.fetchAccount();
  }

  async fetchAccount() {
    const accountID = this.info?.account?.accountID;
    return accountID !== undefined && this.accountLoad.load(accountID);
  }

  openBonusAccount() {
    return withStepUp(this.opening.run);
  }

  /** True once it is closed. */
  async closeBonus() {
    return (await withStepUp(this.closing.run)) === true;
  }

  async updateMtPassword(password: string) {
    if (!this.account) return false;
    const accountInfo = await saveMtPassword(this.account.accountID, password, () =>
      showErrorToast(translate('errorGenerateMtPassword')),
    );
    if (!accountInfo) return false;
    this.accountLoad.set({ accountInfo });
    return true;
  }
}
