import { makeAutoObservable } from 'mobx';
import type { SubscriptionDraft } from '../types';
import { readProportion } from '../views/proportion';
import { type CopyingMode, termsOf } from './copyingTypes';

/** What the customer has chosen for a copy. It outlives the steps, whichever way they go between them. */
export class CopyTerms {
  /** Not a number while the typed one can't be used. */
  proportion: number;
  copyingMode: CopyingMode;
  /** Undefined while the customer has left it to the app. */
  isPercentCommission?: boolean;

  constructor(draft?: SubscriptionDraft) {
    const commissionType = draft && termsOf(draft).commissionType;
    this.proportion = readProportion(draft?.proportion ?? '') || 1;
    this.copyingMode = draft?.isCopyOpenedPos ? 'allOrders' : 'newOrders';
    this.isPercentCommission = commissionType && commissionType === 'COMMISSION_TYPE_PERCENT';
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setProportion(proportion: number) {
    this.proportion = proportion;
  }

  setCopyingMode(mode: CopyingMode) {
    this.copyingMode = mode;
  }

  setPercentCommission(isPercent: boolean) {
    this.isPercentCommission = isPercent;
  }
}
