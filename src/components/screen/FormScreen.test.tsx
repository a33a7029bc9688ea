import { useState } from 'react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { type Locator, page, userEvent } from 'vitest/browser';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { openKeyboard } from '@/testing/openKeyboard';
import { renderScreen } from '@/testing/render';
import { Spacer } from '@/theme';
import { FormScreen } from './FormScreen';

const continueButton = <PrimaryButton title="Continue" onPress={() => {}} />;

beforeEach(async () => {
  const { innerWidth, innerHeight } = window;
  await page.viewport(844, 342);
  onTestFinished(() => page.viewport(innerWidth, innerHeight));
});

test('on a phone that lies on its side the keyboard leaves room for the field and its message', async () => {
  renderScreen(() => (
    <FormScreen title="Transfer" footer={continueButton}>
      <Spacer vertical={300} />
      <PrimaryInput errorText="Too much" placeholder="Amount" value="99" onChange={() => {}} />
      <Spacer vertical={300} />
    </FormScreen>
  ));
  await page.getByRole('textbox').click();
  openKeyboard(200);
  await vi.waitFor(() => {
    for (const target of [page.getByRole('textbox'), page.getByText('Too much')]) {
      const { left, top, bottom, height } = target.element().getBoundingClientRect();
      expect(height).toBeGreaterThan(10);
      expect(top).toBeGreaterThanOrEqual(0);
      expect(bottom).toBeLessThanOrEqual(142);
      const shown = document.elementFromPoint(left + 5, (top + bottom) / 2);
      expect(target.element().contains(shown)).toBe(true);
    }
  });
  const button = page.getByRole('button', { name: 'Continue' });
  await expect.element(button).not.toBeInTheDocument();
  await page.viewport(390, 844);
  openKeyboard(300);
  await expect.element(button).toBeVisible();
  await page.viewport(844, 342);
  openKeyboard(200);
  await expect.element(button).not.toBeInTheDocument();
  openKeyboard(0);
  await expect.element(button).toBeVisible();
});

test('a form whose footer takes most of the room keeps still over the keyboard', async () => {
  await page.viewport(390, 844);
  renderScreen(() => (
    <FormScreen title="Transfer" footer={<Spacer vertical={320} />}>
      <PrimaryInput placeholder="Amount" value="99" onChange={() => {}} />
    </FormScreen>
  ));
  await page.getByRole('textbox').click();
  openKeyboard(444);
  const heading = page.getByRole('heading', { name: 'Transfer' });
  await expect.element(heading).not.toBeInTheDocument();
  const changes = vi.fn();
  const observer = new MutationObserver(changes);
  observer.observe(document.body, { attributes: true, subtree: true });
  await new Promise((resolve) => setTimeout(resolve, 500));
  observer.disconnect();
  expect(changes.mock.calls.length).toBeLessThan(3);
});

function Transfer() {
  const [amount, setAmount] = useState('');
  const errorText = amount === '99' ? 'Too much' : undefined;
  return (
    <FormScreen title="Transfer" footer={continueButton}>
      <Spacer vertical={300} />
      <PrimaryInput
        errorText={errorText}
        placeholder="Amount"
        value={amount}
        onChange={setAmount}
      />
    </FormScreen>
  );
}

test('a message that comes under the last field comes into view', async () => {
  renderScreen(Transfer);
  await page.getByRole('textbox').click();
  await userEvent.keyboard('99');
  const frame = (target: Locator) => target.element().getBoundingClientRect();
  const { top } = frame(page.getByRole('button', { name: 'Continue' }));
  await expect.poll(() => frame(page.getByText('Too much')).bottom).toBeLessThanOrEqual(top);
});
