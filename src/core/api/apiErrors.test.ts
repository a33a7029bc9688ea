import { AxiosError } from 'axios';
import { expect, it } from 'vitest';
import {
  apiErrors,
  apiErrorText,
  getApiErrorCode,
  getApiErrorMessage,
  getApiFieldErrorTKey,
  type HttpError,
} from './apiErrors';

const refused = (data?: unknown) =>
  new AxiosError('', '', undefined, undefined, { data } as never) as HttpError;

const items = [
  { field: 'email', msg: 'Taken', tKey: 'error.email-is-busy' },
  { field: 'email', msg: 'Really taken' },
];
const withItems = { details: { validationErrors: { items } } };

it.each([
  [
    'no answer',
    undefined,
    { field: 'default', msg: undefined },
    { field: 'default', msg: undefined },
    'Something went wrong',
  ],
  [
    'a page in place of JSON',
    '<html>',
    { field: 'default', msg: undefined },
    { field: 'default', msg: undefined },
    'Something went wrong',
  ],
  [
    'a message',
    { msg: 'No' },
    { field: 'default', msg: 'No' },
    { field: 'default', msg: 'No' },
    'No',
  ],
  [
    'details',
    { msg: 'No', details: { msg: 'Because' } },
    { field: 'default', msg: 'Because' },
    { email: 'Because' },
    'Because',
  ],
  [
    'records in place of texts',
    { msg: { en: 'No' }, details: { msg: ['Because'] } },
    { field: 'default', msg: undefined },
    { field: 'default', msg: undefined },
    'Something went wrong',
  ],
  [
    'fields by name, one with a record',
    { details: { validationErrors: { items: { email: ['Taken'], phone: 'Too short' } } } },
    { email: undefined, phone: 'Too short' },
    { email: undefined },
    'Something went wrong',
  ],
  ['fields', withItems, { email: 'Really taken' }, { email: undefined }, 'Something went wrong'],
])('reads %s', (_, body, errors, emailErrors, text) => {
  const error = refused(body);
  expect(apiErrors(error)).toEqual(errors);
  expect(apiErrors(error, true)).toEqual(emailErrors);
  expect(apiErrorText(error)).toBe(text);
});

it('reads code, message and translation key', () => {
  expect(
    [{ code: 7 }, { code: '7' }, undefined].map((body) => getApiErrorCode(refused(body))),
  ).toEqual([7, undefined, undefined]);
  expect(
    [{ msg: 'a' }, { details: {} }, { details: { msg: 'b' } }].map((body) =>
      getApiErrorMessage(refused(body)),
    ),
  ).toEqual(['UnknownError', undefined, 'b']);
  expect(getApiFieldErrorTKey(refused(withItems), 'email')).toBe('error.email-is-busy');
  expect(
    getApiFieldErrorTKey(refused({ details: { validationErrors: { items: {} } } }), 'email'),
  ).toBeUndefined();
});
