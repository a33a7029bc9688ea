import { expect, test } from 'vitest';
import { isRelatedFieldMatch, validateH2pFormField } from './formFields';
import type { FormField, FormValidator } from './types';

const required: FormValidator = {
  type: 'VALIDATOR_TYPE_REQUIRED',
  validationErrorMessage: 'Please fill in',
};
const length: FormValidator = {
  type: 'VALIDATOR_TYPE_MIN_MAX_LENGTH',
  validationErrorMessage: '3 to 5 letters',
  minMaxLengthValidatorParams: { min: '3', max: 5 },
};
const size: FormValidator = {
  type: 'VALIDATOR_TYPE_MIN_MAX_VALUE',
  validationErrorMessage: '1.5 to 20',
  minMaxValueValidatorParams: { min: '1.5', max: '20' },
};
const matching = (pattern: string): FormValidator => ({
  type: 'VALIDATOR_TYPE_JS_REGEXP',
  validationErrorMessage: 'Digits, please',
  jsRegexpValidatorParams: { pattern },
});

const field = (value?: string, ...validators: FormValidator[]): FormField => ({
  name: 'account',
  title: 'Account',
  type: 'FIELD_TYPE_TEXT',
  value,
  validators,
});

test.each<[value: string | undefined, validators: FormValidator[], message: string | undefined]>([
  [undefined, [required, length], 'Please fill in'],
  [' ', [required], undefined],
  ['', [length, size, matching('\\d')], undefined],
  ['ab', [required, length], '3 to 5 letters'],
  ['abcde', [length], undefined],
  ['abcdef', [length], '3 to 5 letters'],
  ['1.4', [size], '1.5 to 20'],
  ['20', [size], undefined],
  ['twelve', [size], '1.5 to 20'],
  ['a1', [matching('\\d')], undefined],
  ['ab', [matching('^\\d+$')], 'Digits, please'],
  ['ab', [matching('(')], undefined],
  ['', [{ ...required, validationErrorMessage: '' }, required], 'Please fill in'],
  ['ab', [{ ...length, validationErrorMessage: '' }, matching('\\d')], undefined],
])('"%s" under its checks', (value, validators, message) => {
  expect(validateH2pFormField(field(value, ...validators))).toBe(message);
});

test.each([
  ['5', 'minimumAmount'],
  ['10', undefined],
  ['1000.01', 'maximumAmount'],
  ['', 'Please fill in'],
])('an amount of "%s" within 10 to 1000', (value, message) => {
  const amount: FormField = { ...field(value, required), type: 'FIELD_TYPE_AMOUNT' };
  expect(validateH2pFormField(amount, { minLimit: '10', maxLimit: '1000' })).toBe(message);
});

test('an amount without an upper limit may be as high as it likes', () => {
  const amount: FormField = { ...field('5000'), type: 'FIELD_TYPE_AMOUNT' };
  expect(validateH2pFormField(amount, { minLimit: '10', maxLimit: '' })).toBeUndefined();
});

test('a field is found with and without the ending of a reference', () => {
  expect(isRelatedFieldMatch('card', 'card_ref')).toBe(true);
  expect(isRelatedFieldMatch('card_ref', 'card')).toBe(true);
  expect(isRelatedFieldMatch('card', 'cardholder')).toBe(false);
});
