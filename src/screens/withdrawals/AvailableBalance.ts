import { makeAutoObservable } from 'mobx';
import type { TransferModel } from '@/core/accounts/types';
import { Load } from '@/core/loading/Load';
import { fixRateCurrency } from '@/core/payments/amounts';
import { placeType } from '@/core/payments/PlaceChoice';
import { translate } from '@/localization/i18n';
import { isGreater } from '@/utils/decimals';
import { type AvailableWithdrawalBalance, withdrawApi } from './withdrawApi';

interface Wish {
  from?: TransferModel;
  amount: string;
  currency?: string;
  /** The answer to just that got lost: it may have been paid already. */
  isUnanswered: boolean;
}

/** What a wallet or account may still give, against what the customer wants of it. */
export class AvailableBalance {
  private readonly balance: Load<AvailableWithdrawalBalance>;

  constructor(private readonly read: () => Wish) {
    this.balance = new Load(
      async () => {
        const { from, currency = '' } = read();
        if (!from) return undefined;
        return withdrawApi.fetchAvailableBalance({
          sourceType: placeType(from),
          sourceID: from.id,
          currency: fixRateCurrency(from, currency),
        });
      },
      { isQuiet: true },
    );
    makeAutoObservable<this, 'read'>(this, { read: false }, { autoBind: true });
  }

  /** What was known belongs to another wallet, account, currency or hour. */
  fetch() {
    this.balance.clear();
    return this.balance.load();
  }

  /** For each time that it comes on screen. */
  lookAgain() {
    return this.balance.lookAgain();
  }

  get hasFailed() {
    return this.balance.failure !== undefined;
  }

  /** Nobody knows what may be withdrawn: not yet, or not at all. */
  get isUnavailable() {
    return this.balance.data === undefined;
  }

  get isExceeded() {
    const { amount, isUnanswered } = this.read();
    return !isUnanswered && isGreater(amount, this.balance.data?.availableBalance);
  }

  get error() {
    if (!this.isExceeded) return undefined;
    const { availableBalance, hasPendingTransactions } = this.balance.data ?? {};
    if (!hasPendingTransactions) return translate('insufficientFundsInTheAccount');
    const amount = `${availableBalance} ${this.read().currency ?? ''}`.trim();
    return translate('withdrawalAvailableBalanceExceeded', { amount });
  }
}
