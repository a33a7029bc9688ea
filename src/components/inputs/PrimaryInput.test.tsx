import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { expect, it, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '@/testing/render';
import { appTheme } from '@/theme';
import { delay } from '@/utils/delay';
import { PrimaryInput, type PrimaryInputProps } from './PrimaryInput';

const field = page.getByRole('textbox');

function Input({ value: first = '', ...rest }: PrimaryInputProps) {
  const [value, setValue] = useState(first);
  return <PrimaryInput {...rest} onChange={setValue} value={value} />;
}

/** The frame is what carries the border. */
const frameColor = () => {
  let element: HTMLElement | null = field.element() as HTMLElement;
  while (element && getComputedStyle(element).borderTopWidth === '0px') {
    element = element.parentElement;
  }
  return element && getComputedStyle(element).borderTopColor;
};

const rgb = (hex: string) =>
  `rgb(${[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ')})`;

it('shows label and prefix only beside a value', async () => {
  render(<Input placeholder="Amount" startPrefix="$" />);
  await expect.element(page.getByPlaceholder('Amount')).toBeVisible();
  expect(page.getByText('$').query()).toBeNull();
  expect(page.getByText('Amount').query()).toBeNull();
  await userEvent.type(field, '15');
  await expect.element(page.getByText('$')).toBeVisible();
  await expect.element(page.getByText('Amount')).toBeVisible();
  await expect.element(page.getByRole('textbox', { name: 'Amount' })).toHaveValue('15');
});

it('says what is wrong, and leads to the sign-in', async () => {
  const onLoginPress = vi.fn();
  render(
    <Input
      errorText="Already in use"
      hintText="We never share it"
      onLoginPress={onLoginPress}
      placeholder="Email"
      value="a@b.c"
    />,
  );
  await expect.element(field).toHaveAccessibleDescription(/Already in use.*We never share it/);
  await expect.element(field).toHaveAttribute('aria-invalid', 'true');
  const sizeOf = (element: Element) => getComputedStyle(element).fontSize;
  expect(sizeOf(page.getByText('Already in use').element())).toBe(sizeOf(field.element()));
  await page.getByRole('link', { name: 'Log in' }).click();
  expect(onLoginPress).toHaveBeenCalledOnce();
});

test.each([
  ['an error', { errorText: 'Wrong' }, 'textNegative'],
  ['an empty error', { errorText: '' }, 'textNegative'],
  ['a disabled field with an error', { errorText: 'Wrong', disabled: true }, 'textNegative'],
  ['a disabled field', { disabled: true }, 'gray300'],
  ['a field at rest', {}, 'gray400'],
  ['a focused field', { autofocus: true }, 'primary500'],
] as const)('frame of %s', async (_, props, color) => {
  render(<Input {...props} placeholder="Email" value="a" />);
  await vi.waitFor(() => expect(frameColor()).toBe(rgb(appTheme.color(color))));
});

test.each([
  [{ textContentType: 'emailAddress', keyboardType: 'email-address' }, 'email', 'email'],
  [{ textContentType: 'password', secureTextEntry: true }, 'password', 'current-password'],
  [{ textContentType: 'newPassword', secureTextEntry: true }, 'password', 'new-password'],
  [{ textContentType: 'oneTimeCode', keyboardType: 'number-pad' }, 'text', 'one-time-code'],
  [{ textContentType: 'givenName' }, 'text', 'given-name'],
  [{ keyboardType: 'phone-pad' }, 'tel', 'tel'],
  [{ keyboardType: 'decimal-pad' }, 'text', 'off'],
] as const)('%o tells password managers what it is', async (props, type, autoComplete) => {
  render(<Input {...props} placeholder="Field" />);
  const input = page.getByLabelText('Field');
  await expect.element(input).toHaveAttribute('autocomplete', autoComplete);
  expect((input.element() as HTMLInputElement).type).toBe(type);
});

test.each([
  [{ keyboardType: 'decimal-pad' }, '\u0661\u066c\u0662\u0663\u0664\u066b\u0665', '1234.5'],
  [{ keyboardType: 'phone-pad' }, '+\u06f9\u06f8 \u06f1', '+98 1'],
  [{ keyboardType: 'decimal-pad' }, '\uff11\uff10\uff0e\uff15', '10.5'],
  [{ keyboardType: 'phone-pad' }, '\uff0b\uff18\uff11 \u0e53', '+81 3'],
  [{ textContentType: 'oneTimeCode' }, ' \u06f1\u06f2\u06f3 456 ', '123456'],
  [{}, '\u0634\u0627\u0631\u0639 \u0661', '\u0634\u0627\u0631\u0639 \u0661'],
] as const)('%o reads the digits of every keyboard', async (props, typed, value) => {
  render(<Input {...props} placeholder="Field" />);
  await userEvent.fill(page.getByLabelText('Field'), typed);
  await expect.element(page.getByLabelText('Field')).toHaveValue(value);
});

function Form() {
  const password = useRef<TextInput>(null);
  return (
    <>
      <Input
        autofocus
        onSubmitPress={() => password.current?.focus()}
        placeholder="Email"
        returnKeyType="next"
      />
      <Input placeholder="Password" ref={password} />
    </>
  );
}

it('moves on with the return key', async () => {
  render(<Form />);
  await userEvent.type(page.getByLabelText('Email'), 'a{Enter}');
  await expect.element(page.getByLabelText('Password')).toHaveFocus();
});

it('keeps the focus where the Enter key has nothing to send', async () => {
  render(<Input />);
  await userEvent.type(field, '20{Enter}');
  await delay(50);
  await expect.element(field).toHaveFocus();
});

it('moves on though the keyboard has left the word open', async () => {
  const submit = vi.fn();
  render(<Input onSubmitPress={submit} returnKeyType="next" value="Ann" />);
  const press = (keyCode: number) =>
    field.element().dispatchEvent(
      new KeyboardEvent('keydown', {
        key: 'Enter',
        keyCode,
        isComposing: true,
        bubbles: true,
        cancelable: true,
      }),
    );
  // This one only ends the word.
  expect(press(229)).toBe(true);
  expect(submit).not.toHaveBeenCalled();
  expect(press(13)).toBe(false);
  expect(submit).toHaveBeenCalledOnce();
});

it('grows with a text of many lines', async () => {
  render(<Input multiline placeholder="About" value={'line\n'.repeat(20)} />);
  await expect.element(field).toBeVisible();
  const { clientHeight, scrollHeight } = field.element();
  expect(clientHeight).toBe(scrollHeight);
});
