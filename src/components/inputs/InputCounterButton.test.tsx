import { useState } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { setDefaultLanguage } from '@/localization/i18n';
import { render } from '@/testing/render';
import { InputCounterButton } from './InputCounterButton';

const onPress = vi.fn();
const onFinished = vi.fn();
let change: (props: { counter?: { counter: number }; isLoading?: boolean }) => void;

function Resend({ seconds }: { seconds: number }) {
  const [props, setProps] = useState({ counter: { counter: seconds }, isLoading: false });
  change = (next) => setProps({ ...props, ...next });
  return <InputCounterButton {...props} onFinished={onFinished} onPress={onPress} text="Send" />;
}

const shows = (text: string) => expect.element(page.getByText(text, { exact: true })).toBeVisible();

beforeEach(async () => {
  vi.clearAllMocks();
  await setDefaultLanguage();
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
});

it('counts down, then sends', async () => {
  render(<Resend seconds={60} />);
  await shows('Resend in 60');
  vi.advanceTimersByTime(1000);
  await shows('Resend in 59');
  const waiting = page.getByRole('button', { name: 'Resend in 59' });
  await expect.element(waiting).toHaveAttribute('aria-disabled', 'true');
  await waiting.click({ force: true });
  expect(onPress).not.toHaveBeenCalled();
  vi.advanceTimersByTime(59_000);
  await shows('Send');
  vi.advanceTimersByTime(5000);
  expect(onFinished).toHaveBeenCalledOnce();
  await page.getByRole('button', { name: 'Send' }).click();
  expect(onPress).toHaveBeenCalledOnce();
});

it('goes on while the app sleeps in the background', async () => {
  render(<Resend seconds={60} />);
  await shows('Resend in 60');
  vi.setSystemTime(Date.now() + 40_000);
  vi.advanceTimersByTime(1000);
  await shows('Resend in 19');
});

it('starts anew with every record, also one of the same number', async () => {
  render(<Resend seconds={30} />);
  await shows('Resend in 30');
  vi.advanceTimersByTime(10_000);
  await shows('Resend in 20');
  change({ isLoading: true });
  await expect.element(page.getByRole('progressbar')).toBeVisible();
  vi.advanceTimersByTime(1000);
  change({ isLoading: false });
  await shows('Resend in 19');
  change({ counter: { counter: 30 } });
  await shows('Resend in 30');
});

it('can be pressed at once when there is nothing to wait for', async () => {
  render(<Resend seconds={0} />);
  await page.getByRole('button', { name: 'Send' }).click();
  expect(onPress).toHaveBeenCalledOnce();
});
