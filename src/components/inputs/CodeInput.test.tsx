import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { composeText } from '@/testing/composeText';
import { render } from '@/testing/render';
import { CodeInput } from './CodeInput';

const onChange = vi.fn();

function Field() {
  const [value, setValue] = useState('');
  onChange.mockImplementation(setValue);
  return <CodeInput onChange={onChange} placeholder="Code" value={value} />;
}

it('keeps six digits and shows them in halves', async () => {
  render(<Field />);
  const field = page.getByRole('textbox', { name: 'Code' });
  await userEvent.type(field, '١٢a3 4567');
  await expect.element(field).toHaveValue('123\u00a0456');
  expect(onChange).toHaveBeenLastCalledWith('123456');
  await userEvent.type(field, '{Backspace}{Backspace}{Backspace}');
  await expect.element(field).toHaveValue('123');
});

it('corrects a digit where it stands', async () => {
  render(<Field />);
  const field = page.getByRole('textbox', { name: 'Code' });
  await userEvent.type(field, '123456{ArrowLeft}{ArrowLeft}{ArrowLeft}{ArrowLeft}{ArrowLeft}');
  await userEvent.keyboard('{Backspace}9');
  await expect.element(field).toHaveValue('193\u00a0456');
  await userEvent.keyboard('{ArrowRight}{ArrowRight}78');
  expect(onChange).toHaveBeenLastCalledWith('193784');
});

it('takes a code from an input method', async () => {
  render(<Field />);
  await page.getByRole('textbox', { name: 'Code' }).click();
  await composeText('123456');
  expect(onChange).toHaveBeenLastCalledWith('123456');
});
