import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '@/testing/render';
import { NameInput } from './NameInput';

function Field() {
  const [name, setName] = useState('');
  return <NameInput onChange={setName} placeholder="First name" value={name} />;
}

const hint = page.getByText('Please use latin characters only.');

test.each([
  ['José María', 'Jos Mara'],
  ['محمد', ''],
])('says why %s loses letters', async (typed, kept) => {
  render(<Field />);
  const field = page.getByLabelText('First name');
  await userEvent.type(field, typed);
  await expect.element(field).toHaveValue(kept);
  await expect.element(hint).toBeVisible();
  await userEvent.clear(field);
  await userEvent.type(field, "Anne-Marie O'Neil");
  await expect.element(field).toHaveValue("Anne-Marie O'Neil");
  await expect.element(hint).not.toBeInTheDocument();
});
