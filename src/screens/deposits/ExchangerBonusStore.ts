import { makeAutoObservable, runInAction } from 'mobx';
import type { BackendId, TransferModel } from '@/core/accounts/types';
import { isResponseError } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { createNewest } from '@/core/loading/newest';
import { httpError } from '@/core/reporting/errors';
import { BonusOffer, canHaveBonus } from './BonusOffer';
import { type DepositBonusActivity, exchangersApi } from './exchangersApi';

/** The bonus on deposits by one exchanger: it is switched for all that follow. */
export class ExchangerBonusStore {
  readonly offer: BonusOffer;
  /** Well or badly. */
  private isOfferAnswered = false;
  private readonly activity: Load<DepositBonusActivity>;
  private readonly switches = createNewest();

  constructor(
    private readonly gatewayID: BackendId,
    private readonly to: TransferModel,
  ) {
    this.offer = new BonusOffer(() => ({ place: to, amount: '0' }));
    this.activity = new Load(() => exchangersApi.getDepositBonusActivity(gatewayID), {
      isQuiet: true,
    });
    makeAutoObservable<this, 'switches' | 'to'>(
      this,
      { switches: false, to: false },
      { autoBind: true },
    );
  }

  /** Both answers are there. */
  get isAllowed() {
    return this.activity.data?.isAllowed === true && this.isOfferAnswered;
  }

  get isEnabled() {
    return this.activity.data?.isActive === true;
  }

  async init() {
    if (!canHaveBonus(this.to)) return;
    this.activity.load();
    await this.offer.calculate();
    runInAction(() => {
      this.isOfferAnswered = true;
    });
  }

  /** Shows at once what was wished, and in the end what the backend says. */
  async setEnabled(isActive: boolean) {
    const { isEnabled } = this;
    this.showEnabled(isActive);
    const answer = await this.switches.run('', () =>
      exchangersApi.switchDepositBonus({ gatewayID: this.gatewayID, isActive }),
    );
    if (!answer) return;
    this.showEnabled(isResponseError(answer) ? isEnabled : answer.data.isActive);
    if (isResponseError(answer)) httpError(answer);
  }

  private showEnabled(isActive: boolean) {
    if (this.activity.data) this.activity.set({ ...this.activity.data, isActive });
  }
}
