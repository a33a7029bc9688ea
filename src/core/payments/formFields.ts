import { textOf } from '@/utils/textOf';
import type { ApiFieldErrors } from '../api/apiErrors';
import type { FormField, FormValidator, GatewayLimits } from './types';

/** What the customer reads; the name is for machines. */
export const formFieldLabel = ({ title, name }: FormField) => title || name;

/** The key under which messages about the field stand. */
export const formFieldTitle = (field: Pick<FormField, 'name' | 'title'>) =>
  textOf(field.name) || textOf(field.title) || '';

/** The backend writes some of them in lower case. */
export const formFieldErrorKeys = (field: FormField) => [
  formFieldTitle(field),
  formFieldTitle(field).toLowerCase(),
];

export function formFieldError({ error }: { error: ApiFieldErrors }, field: FormField) {
  return formFieldErrorKeys(field)
    .map((key) => error[key])
    .find(Boolean);
}

/** A field may be referred to with or without "_ref" at its end. */
export const getRelatedFieldCandidateNames = (name: string) => [
  name,
  name.endsWith('_ref') ? name.slice(0, -4) : `${name}_ref`,
];

export const isRelatedFieldMatch = (name: string, related: string) =>
  getRelatedFieldCandidateNames(name).includes(related);

/** A pattern of the backend that is no regular expression is left out. */
function fits(value: string, pattern: string) {
  try {
    return new RegExp(pattern).test(value);
  } catch {
    return true;
  }
}

function passes(validator: FormValidator, value: string) {
  const isWithin = (size: number, bounds?: { min: number | string; max: number | string }) =>
    !bounds || (Number(bounds.min) <= size && size <= Number(bounds.max));

  if (validator.type === 'VALIDATOR_TYPE_REQUIRED') return value !== '';
  if (value === '') return true;
  switch (validator.type) {
    case 'VALIDATOR_TYPE_MIN_MAX_LENGTH':
      return isWithin(value.length, validator.minMaxLengthValidatorParams);
    case 'VALIDATOR_TYPE_MIN_MAX_VALUE':
      return isWithin(Number(value), validator.minMaxValueValidatorParams);
    case 'VALIDATOR_TYPE_JS_REGEXP':
      return fits(value, validator.jsRegexpValidatorParams?.pattern ?? '');
    default:
      return true;
  }
}

/**
 * What is wrong with a field, in the words of the first check that fails. An amount beyond the limits
 * gives "minimumAmount" or "maximumAmount": the field shows the limits for them.
 */
export function validateH2pFormField(field: FormField, limits?: GatewayLimits) {
  const value = field.value ?? '';
  if (field.type === 'FIELD_TYPE_AMOUNT' && limits && value !== '') {
    // An empty limit is none, not zero.
    if (Number(value) < Number.parseFloat(limits.minLimit)) return 'minimumAmount';
    if (Number(value) > Number.parseFloat(limits.maxLimit ?? '')) return 'maximumAmount';
  }
  for (const validator of field.validators ?? []) {
    if (passes(validator, value)) continue;
    if (validator.validationErrorMessage) return validator.validationErrorMessage;
    // Without a message only the missing value leaves the word to the next check.
    if (validator.type !== 'VALIDATOR_TYPE_REQUIRED') return undefined;
  }
  return undefined;
}
