import { makeAutoObservable } from 'mobx';
import type { TransferModel } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import type { DepositBonusWidget } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';

export const canHaveBonus = ({ type, hasDepositBonus }: TransferModel) =>
  type === 'account' && hasDepositBonus;

/** The bonus that the broker adds to a deposit. */
export class BonusOffer {
  private readonly load: Load<DepositBonusWidget>;

  /** `read`: to which account the deposit goes, and how much it is in that account's currency. */
  constructor(private readonly read: () => { place: TransferModel; amount: string }) {
    this.load = new Load(
      () => {
        const { place, amount } = read();
        return api.depositBonusCalculation({ accountID: place.id, receiveAmount: amount });
      },
      { isQuiet: true },
    );
    makeAutoObservable<this, 'read'>(this, { read: false }, { autoBind: true });
  }

  get data() {
    return this.load.data;
  }

  /** True once there is an offer. A failure leaves the last one. */
  async calculate() {
    if (canHaveBonus(this.read().place)) return this.load.load();
    this.clear();
    return false;
  }

  clear() {
    this.load.clear();
  }

  async deletePromoCode() {
    const answer = await api.deletePromoCode();
    if (isResponseError(answer)) httpError(answer);
    if (this.data) this.load.set({ ...this.data, promoCode: undefined });
    this.calculate();
  }
}
