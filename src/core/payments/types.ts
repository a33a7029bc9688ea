/** What the payment calls send and the backend answers, for deposits and withdrawals alike. */
import type { AccountPlatform, BackendId } from '@/core/accounts/types';
import type { PaymentMethodType } from '@/core/api/apiEnums';

/** A wallet or account as the payment calls name its kind. */
export type PlaceType = 'OT_WALLET' | 'OT_ACCOUNT';

/** One wallet or account that money can go to or come from. Fields from `name` on: accounts only. */
export interface PaymentTarget {
  id: BackendId;
  type: PlaceType;
  currency: string;
  balance: string;
  isFixRate?: boolean;
  name?: string;
  accountPlatform?: AccountPlatform;
  /** The account's tariff. */
  accountType?: string;
  fixRateValue?: string | number;
  hasDepositBonus?: boolean;
}

export interface TargetsAnswer {
  targets?: PaymentTarget[];
}

/**
 * How a payment goes on once its gateway is chosen: on the provider's page, with an exchanger, or, by
 * any other code, with a form that the backend describes.
 */
export type ProcessingProvider = 'PPP_PRAXIS' | 'PPP_MANUAL' | 'PPP_UNKNOWN' | (string & {});

export interface PaymentGateway {
  gatewayID: BackendId;
  name: string;
  /** Address of the picture; may be empty. */
  logo?: string;
  limits?: GatewayLimits & { currency: string };
  /** Only for customers whose profile is verified. */
  verificationRequired?: boolean;
  /** A gateway of no kind shows among all. */
  paymentMethodType?: PaymentMethodType;
  processingProvider: ProcessingProvider;
}

export interface GatewaysAnswer {
  gateways?: PaymentGateway[];
}

export interface GatewayLimits {
  minLimit: string;
  /** Missing or empty where there is none. */
  maxLimit?: string;
}

export interface LimitsQuery {
  gatewayID: BackendId;
  currency: string;
  destinationType: PlaceType;
  destinationID: BackendId;
}

export interface CalculationQuery {
  /** Spelled so here. */
  gatewayId: BackendId;
  destinationType: PlaceType;
  destinationID: BackendId;
  amount: string;
  currency: string;
}

export interface PaymentCalculation {
  /** The amount in the other currency of the payment. */
  convertedAmount: string;
  limits?: { violated?: boolean; violationMessage?: string };
}

export type FormFieldType =
  | 'FIELD_TYPE_AMOUNT'
  | 'FIELD_TYPE_TEXT'
  | 'FIELD_TYPE_NUMBER'
  | 'FIELD_TYPE_DATE_PICKER'
  | 'FIELD_TYPE_DROP_DOWN_LIST'
  | 'FIELD_TYPE_SAVED_CARD_SELECTOR'
  | 'FIELD_TYPE_CHECKBOX'
  | 'FIELD_TYPE_UNKNOWN';

export interface SavedCardOption {
  key: string;
  title?: string;
  /** Stands for paying with a card that is not saved yet. */
  isNewCard?: boolean;
  logoUrl?: string;
}

/** The parameters of a field stand under its own type. */
export interface FormFieldParams {
  /** A negative precision -n rounds to multiples of ten to the power n. */
  FIELD_TYPE_AMOUNT?: { byCurrencies?: { currency: string; precision?: number | string }[] };
  /** Unix seconds. */
  FIELD_TYPE_DATE_PICKER?: { minTimestamp?: string; maxTimestamp?: string };
  FIELD_TYPE_DROP_DOWN_LIST?: { choices?: { key: string; value: string }[] };
  FIELD_TYPE_SAVED_CARD_SELECTOR?: { options?: SavedCardOption[] };
  /** With both names set, the box shows only while the other field has that value. */
  FIELD_TYPE_CHECKBOX?: {
    checkedByDefault?: boolean;
    relatedFieldName?: string;
    visibleWhenFieldEquals?: string;
  };
}

interface Bounds {
  min: number | string;
  max: number | string;
}

export interface FormValidator {
  type:
    | 'VALIDATOR_TYPE_REQUIRED'
    | 'VALIDATOR_TYPE_MIN_MAX_LENGTH'
    | 'VALIDATOR_TYPE_MIN_MAX_VALUE'
    | 'VALIDATOR_TYPE_JS_REGEXP'
    | 'VALIDATOR_TYPE_UNKNOWN';
  validationErrorMessage?: string;
  minMaxLengthValidatorParams?: Bounds;
  minMaxValueValidatorParams?: Bounds;
  jsRegexpValidatorParams?: { pattern?: string };
}

export interface FormField {
  name: string;
  title: string;
  type: FormFieldType;
  /** Sent while the value is empty. */
  defaultValue?: string;
  /** What the customer has entered. The backend sends none. */
  value?: string;
  params?: FormFieldParams;
  validators?: FormValidator[];
}

/** What an earlier payment of this customer has left for the next. */
export interface PrefillDataSet {
  instanceID: string;
  /** `key` is that of a choice or a card; `value` is what the customer reads. */
  prefillValues: { fieldName: string; key?: string; value?: string }[];
}

/** A gateway's form, as the backend describes it. */
export interface PaymentForm {
  fields: FormField[];
  /** The first is the currency in which the gateway collects or pays. */
  currencies: { currencyCode: string }[];
  maintenanceInfo?: { isMaintenance?: boolean; maintenanceMessage?: string };
  prefillData?: PrefillDataSet[];
  disable_prefill_ui?: boolean;
  gatewayName?: string;
  gatewayLogo?: string;
  gatewayNameLink?: string;
  additionalClientInfo?: string;
  commissionString?: string;
  processingTime?: string;
  warningMessage?: string;
  /** These come with exchangers only. */
  submitButton?: { text: string; url: string };
  limits?: string;
  description?: string;
}

/** How a payment ended; none yet counts as failed. */
export type PaymentResultStatus = 'success' | 'inProgress' | 'pending' | 'fail';
