import { makeAutoObservable, observable, observableRef } from 'mobx';
import { textOf } from '@/utils/textOf';
import type { TransferModel } from '../accounts/types';
import {
  type ApiFieldErrors,
  type ApiResult,
  apiErrors,
  type HttpError,
  isResponseError,
} from '../api/apiErrors';
import { showErrorToast } from '../api/refuse';
import {
  formFieldErrorKeys,
  formFieldTitle,
  getRelatedFieldCandidateNames,
  isRelatedFieldMatch,
  validateH2pFormField,
} from './formFields';
import { type AmountCalls, PaymentAmount } from './PaymentAmount';
import { SavedData } from './SavedData';
import type {
  FormField,
  FormFieldType,
  PaymentCalculation,
  PaymentForm,
  PrefillDataSet,
} from './types';

/** What tells a deposit's form from a withdrawal's. */
export interface PaymentFlow extends AmountCalls {
  /** After each calculation, and when the amount was emptied. */
  onCalculated?: () => void;
  /** What the screen draws below the amount. Messages about anything else come as a toast. */
  drawnTypes: readonly FormFieldType[];
  /** Sends hidden fields too, and no spaces around a value. */
  sendsEverything?: boolean;
}

/** The key of messages about the amount as a whole. */
export const amountKey = 'Amount';

const hiddenInMaintenance: readonly FormFieldType[] = [
  'FIELD_TYPE_TEXT',
  'FIELD_TYPE_NUMBER',
  'FIELD_TYPE_DATE_PICKER',
];

/** Saved data never touches these. */
const isAmount = ({ type, name }: FormField) =>
  type === 'FIELD_TYPE_AMOUNT' || textOf(name)?.toLowerCase() === 'amount';

/** A gateway's form on screen: what the customer has entered, and what is wrong with it. */
export class PaymentFormModel {
  /** As the backend describes it, with the values of its fields. */
  readonly record: PaymentForm;
  readonly saved: SavedData;
  readonly amount: PaymentAmount;
  /** Messages by field. */
  error: ApiFieldErrors = {};

  constructor(
    form: PaymentForm,
    place: TransferModel,
    private readonly flow: PaymentFlow,
  ) {
    this.record = observable(form);
    this.saved = new SavedData(form);
    for (const field of this.record.fields) field.value = this.getInitialFieldValue(field);
    this.fill();
    this.amount = new PaymentAmount(
      place,
      form.currencies[0]?.currencyCode ?? '',
      this.amountInputField[0],
      flow,
      { onChange: () => this.clearErrors(), onCalculated: (answer) => this.read(answer) },
    );
    makeAutoObservable<this, 'flow'>(
      this,
      { record: false, error: observableRef, flow: false },
      { autoBind: true },
    );
  }

  get isMaintenance() {
    return this.record.maintenanceInfo?.isMaintenance === true;
  }

  get amountInputField() {
    return this.record.fields.filter(({ type }) => type === 'FIELD_TYPE_AMOUNT');
  }

  /** What stands below the amount now. */
  get drawnFields() {
    return this.record.fields.filter(
      (field) =>
        this.flow.drawnTypes.includes(field.type) &&
        this.isFieldVisible(field) &&
        !(this.isMaintenance && hiddenInMaintenance.includes(field.type)),
    );
  }

  getInitialFieldValue({ type, params, defaultValue }: FormField) {
    if (type === 'FIELD_TYPE_CHECKBOX') return params?.[type]?.checkedByDefault ? 'true' : '';
    if (type === 'FIELD_TYPE_SAVED_CARD_SELECTOR') {
      const options = params?.[type]?.options ?? [];
      const savedCard = options.find(({ isNewCard }) => !isNewCard);
      if (savedCard && this.saved.prefillData.length === 0) return savedCard.key;
      if (options.length === 1 && !savedCard) return options[0]?.key;
    }
    return defaultValue;
  }

  getFieldValue(name: string) {
    const filled = this.record.fields.filter(({ value }) => value !== undefined);
    const [first, second] = getRelatedFieldCandidateNames(name).map((candidate) =>
      filled.find((field) => field.name === candidate),
    );
    return (first ?? second)?.value;
  }

  /** A box may depend on what another field says. */
  isFieldVisible({ type, params }: FormField) {
    if (type !== 'FIELD_TYPE_CHECKBOX') return true;
    const { relatedFieldName, visibleWhenFieldEquals } = params?.[type] ?? {};
    if (relatedFieldName === undefined || visibleWhenFieldEquals === undefined) return true;
    return this.getFieldValue(relatedFieldName) === visibleWhenFieldEquals;
  }

  onValueChange(field: FormField, value: string) {
    this.clearErrors();
    // The form is no longer what the chosen card of saved data says.
    this.saved.select();
    field.value = value;
    if (field.type === 'FIELD_TYPE_SAVED_CARD_SELECTOR') this.resetRelatedBoxes(field);
  }

  /** Boxes that ask about a card start anew with another one. */
  private resetRelatedBoxes(selector: FormField) {
    for (const box of this.record.fields) {
      const { relatedFieldName, visibleWhenFieldEquals } = box.params?.FIELD_TYPE_CHECKBOX ?? {};
      if (!relatedFieldName || !isRelatedFieldMatch(selector.name, relatedFieldName)) continue;
      const isWanted = selector.value === visibleWhenFieldEquals;
      box.value = isWanted ? this.getInitialFieldValue(box) : '';
    }
  }

  /** A date that nobody picked is sent as it was shown, and is not missing any more. */
  keepShownValue(field: FormField, value: string) {
    field.value = value;
    const own = formFieldErrorKeys(field);
    this.error = Object.fromEntries(
      Object.entries(this.error).filter(([key]) => !own.includes(key)),
    );
  }

  /** Without a set the fields start anew. The amount stays. */
  prefillFormWithValues(set?: PrefillDataSet) {
    this.clearErrors();
    this.saved.select(set);
    this.fill();
  }

  deletePrefillData(set: PrefillDataSet) {
    this.saved.delete(set);
    if (this.saved.selected === set) this.prefillFormWithValues();
  }

  private fill() {
    const { selected } = this.saved;
    for (const field of this.record.fields) {
      if (isAmount(field)) continue;
      const entry = selected?.prefillValues.find(({ fieldName }) => fieldName === field.name);
      // What was not saved is sent as it is preset, and shows that.
      if (selected) field.value = entry ? entry.key || entry.value : field.defaultValue;
      else field.value = this.getInitialFieldValue(field);
    }
  }

  /** For each time that the form comes on screen. What is said about its fields stays. */
  lookAgain() {
    if (!this.hasErrors) this.amount.lookAgain();
  }

  get hasErrors() {
    return Object.values(this.error).some(Boolean);
  }

  clearErrors() {
    this.error = {};
  }

  /** What the form's own checks find. */
  private findErrors(): ApiFieldErrors {
    return Object.fromEntries(
      this.record.fields.map((field) => [
        formFieldTitle(field),
        validateH2pFormField({ ...field, value: this.entered(field) }, this.amount.gatewayLimits),
      ]),
    );
  }

  /**
   * For the press that would send the form. True when something is wrong or out of sight, which the
   * customer then sees.
   */
  validateForm() {
    const [amountField] = this.amountInputField;
    if (amountField) this.amount.syncNormalizedAmount(amountField);
    const isWrong = this.showErrors(this.hasErrors ? this.error : this.findErrors());
    // Nothing is sent that the customer doesn't see.
    const { isSavedPrefillTabActive, selected } = this.saved;
    const isUnseen = isSavedPrefillTabActive && !selected;
    if (isUnseen) this.saved.openFields();
    return isWrong || isUnseen;
  }

  /**
   * Puts each message where the customer reads it, if need be by opening the tab of its field. What no
   * field shows comes as a toast, and is in the way of no further press. True when there was any.
   */
  showErrors(errors: ApiFieldErrors) {
    const messages = Object.entries(errors).filter(([, message]) => message);
    const isShownBy = (fields: FormField[], key: string) =>
      fields.some((field) => formFieldErrorKeys(field).includes(key));
    const isAtField = ([key]: [string, unknown]) => isShownBy(this.drawnFields, key);
    const isAtAmount = ([key]: [string, unknown]) =>
      isShownBy(this.amountInputField, key) ||
      (key === amountKey && this.amountInputField.length > 0);

    const seen = messages.filter((entry) => isAtField(entry) || isAtAmount(entry));
    this.error = Object.fromEntries(seen);
    if (messages.some(isAtField)) this.saved.openFields();
    const unseen = messages.find((entry) => !seen.includes(entry));
    if (unseen) showErrorToast(unseen[1]);
    return messages.length > 0;
  }

  showRefusal(refusal: HttpError) {
    const errors = apiErrors(refusal);
    const isGeneral = errors.field === 'default' || !Object.values(errors).some(Boolean);
    if (isGeneral) showErrorToast(refusal);
    else this.showErrors(errors);
  }

  private read(answer?: ApiResult<PaymentCalculation>) {
    if (answer && isResponseError(answer)) this.showRefusal(answer);
    else {
      const { violated, violationMessage } = answer?.data.limits ?? {};
      if (violated) this.showErrors({ ...this.error, [amountKey]: violationMessage });
    }
    this.flow.onCalculated?.();
  }

  /** What of the fields goes out with the payment. */
  get formData() {
    const { sendsEverything } = this.flow;
    const data: Record<string, string> = {};
    for (const field of this.record.fields) {
      if (!sendsEverything && !this.isFieldVisible(field)) continue;
      const value = this.sentValue(field);
      if (value) data[field.name] = value;
    }
    return data;
  }

  private entered({ value = '' }: FormField) {
    return this.flow.sendsEverything ? value.trim() : value;
  }

  private sentValue(field: FormField) {
    const { type, defaultValue } = field;
    if (type === 'FIELD_TYPE_AMOUNT') return this.amount.receiveAmount;
    const entered = this.entered(field);
    const isBox = type === 'FIELD_TYPE_CHECKBOX' && this.flow.drawnTypes.includes(type);
    // The customer sees the box without that tick.
    if (isBox && defaultValue === 'true') return entered;
    return entered || defaultValue;
  }
}
