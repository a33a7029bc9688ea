import { useState } from 'react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { field } from '@/testing/finders';
import { render } from '@/testing/render';
import { PhoneNumberInput } from './PhoneNumberInput';

function Form() {
  const [phone, setPhone] = useState('+62 813');
  const [isValid, setValid] = useState(false);
  return (
    <>
      <PhoneNumberInput
        onChange={(text, isComplete) => {
          setPhone(text);
          setValid(isComplete);
        }}
        phone={phone}
        placeholder="Phone"
      />
      <output>{isValid ? 'complete' : 'incomplete'}</output>
    </>
  );
}

test.each([
  ['+62 813-0000-1111', '+62 813-0000-1111'],
  ['62 813-0000-1111', '+62 813-0000-1111'],
  ['0062 813-0000-1111', '+62 813-0000-1111'],
  ['(+62) 813-0000-1111', '+62) 813-0000-1111'],
  ['+٦٢٨١٣٠٠٠٠١١١١', '+6281300001111'],
])('a number typed anew as %s is complete', async (typed, shown) => {
  render(<Form />);
  await field('Phone').fill('');
  await expect.element(field('Phone')).toHaveValue('+');
  await userEvent.keyboard(typed);
  await expect.element(field('Phone')).toHaveValue(shown);
  await expect.poll(() => document.querySelector('output')?.textContent).toBe('complete');
});
