import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { composeText, composeWord } from '@/testing/composeText';
import { render, renderScreen } from '@/testing/render';
import { NumberInput } from './NumberInput';

const field = page.getByRole('textbox');

function Input({ decimals, maxLength }: { decimals?: number; maxLength?: number }) {
  const [value, setValue] = useState('');
  return (
    <>
      <NumberInput
        decimals={decimals}
        maxLength={maxLength}
        onChange={setValue}
        placeholder="Amount"
        value={value}
      />
      <output>{value}</output>
    </>
  );
}

test.each([
  ['0.5', undefined, '0.5', '0.5'],
  ['.05', undefined, '0.05', '0.05'],
  ['0,50', undefined, '0.50', '0.50'],
  ['12.', undefined, '12.', '12'],
  ['1.2.3', undefined, '1.23', '1.23'],
  ['-1abc $', undefined, '1', '1'],
  ['12.345', 2, '12.34', '12.34'],
  ['12.5', 0, '12.', '12'],
  ['12.5{Backspace}5', 0, '125', '125'],
  ['10,000', 2, '10.00', '10.00'],
  ['1,234.567', 2, '1234.56', '1234.56'],
  ['1.234.567,89', undefined, '1234567.89', '1234567.89'],
  ['1,234.5.6', 2, '1234.56', '1234.56'],
  ['1,234{Backspace}5', 2, '1.25', '1.25'],
  ['250,000', 0, '250000', '250000'],
  ['10.0000', 0, '100000', '100000'],
  ['1500,50', 0, '1500.', '1500'],
  ['12,500{ArrowLeft>3}{/ArrowLeft}{Backspace}', 0, '1500', '1500'],
  ['1.500.000', -3, '1500000', '1500000'],
  ['٣٫٥', undefined, '3.5', '3.5'],
  ['١٠،٥', undefined, '10.5', '10.5'],
  ['۲٬۵۰۰', undefined, '2500', '2500'],
])('"%s", key by key with %s decimals', async (keys, decimals, shown, meant) => {
  render(<Input decimals={decimals} />);
  await userEvent.type(field, keys);
  await expect.element(field).toHaveValue(shown);
  await expect.element(page.getByRole('status')).toHaveTextContent(meant);
  await userEvent.tab();
  await expect.element(field).toHaveValue(meant);
});

test.each([
  ['$2,150', '2150'],
  ['1,234,567.89', '1234567.89'],
  ['1.234,50 €', '1234.50'],
  ['1.234.567', '1234567'],
  ['١٬٢٣٤٫٥', '1234.5'],
  ['25,509', '25.509'],
  ['0,125', '0.125'],
  ['1.000', '1.000'],
])('"%s", pasted', async (copied, meant) => {
  render(<Input />);
  await field.fill(copied);
  await expect.element(field).toHaveValue(meant);
});

test('a limited field takes a copied amount without the marks of its thousands', async () => {
  render(<Input decimals={0} maxLength={6} />);
  await field.click();
  document.execCommand('insertText', false, '100,000');
  await expect.element(field).toHaveValue('100000');
  await userEvent.type(field, '7');
  await expect.element(field).toHaveValue('100000');
});

test.each([
  ['\uff11\uff10\uff0e\uff15', '10.5'],
  ['\u0665\u0660', '50'],
  ['10,5', '10.5'],
  ['1.500.000', '1500000'],
  ['1,234.567,8', '1234.5678'],
])('"%s", as an input method writes it, is one number', async (typed, meant) => {
  render(<Input />);
  await field.click();
  await composeText(typed);
  await expect.element(page.getByRole('status')).toHaveTextContent(RegExp(`^${meant}$`));
  await expect.element(field).toHaveValue(meant);
});

function WithChip() {
  const [value, setValue] = useState('');
  return (
    <FormScreen title="Form">
      <NumberInput onChange={setValue} placeholder="Amount" value={value} />
      <PrimaryButton onPress={() => setValue('100')} title="100 USD" />
    </FormScreen>
  );
}

test('an amount that a button puts into the field shows over an open word', async () => {
  renderScreen(WithChip);
  await field.click();
  await composeWord('33');
  await page.getByRole('button', { name: '100 USD' }).click();
  await expect.element(field).toHaveValue('100');
});
