import { makeAutoObservable, observableRef } from 'mobx';
import { deletePrefilledData } from './prefillApi';
import type { PaymentForm, PrefillDataSet } from './types';

const newTab = 0;
const savedTab = 1;

/** What earlier payments have left for this form, on a tab beside that of the empty fields. */
export class SavedData {
  prefillData: PrefillDataSet[];
  /** The set that fills the form. */
  selected?: PrefillDataSet = undefined;
  /** The customer lets the backend keep what is entered now. */
  prefillDataConsent = true;
  activeTab = savedTab;
  /** Only the amount is asked for, or the gateway keeps nothing. */
  private readonly isOff: boolean;

  constructor({ prefillData = [], disable_prefill_ui, fields }: PaymentForm) {
    this.prefillData = prefillData;
    this.isOff =
      disable_prefill_ui === true || fields.every(({ type }) => type === 'FIELD_TYPE_AMOUNT');
    // The form opens filled as it was last time.
    if (!this.isOff) this.selected = prefillData[0];
    if (!this.selected) this.activeTab = newTab;
    makeAutoObservable(
      this,
      { prefillData: observableRef, selected: observableRef },
      { autoBind: true },
    );
  }

  get shouldShowPrefillUi() {
    return !this.isOff;
  }

  get tabs() {
    if (this.isOff) return [];
    return [
      { title: 'new_tab' },
      { title: 'saved_tab', isDisabled: this.prefillData.length === 0 },
    ];
  }

  get isSavedPrefillTabActive() {
    return this.activeTab === savedTab;
  }

  /** What the backend is told about keeping the data. */
  get isKept() {
    return !this.isOff && !this.isSavedPrefillTabActive && this.prefillDataConsent;
  }

  setActiveTab(index: number) {
    this.activeTab = index;
  }

  openFields() {
    this.activeTab = newTab;
  }

  togglePrefillDataConsent(isGiven: boolean) {
    this.prefillDataConsent = isGiven;
  }

  select(set?: PrefillDataSet) {
    this.selected = set;
  }

  delete(set: PrefillDataSet) {
    this.prefillData = this.prefillData.filter((other) => other !== set);
    if (this.prefillData.length === 0) this.openFields();
    deletePrefilledData(set.instanceID);
  }
}
