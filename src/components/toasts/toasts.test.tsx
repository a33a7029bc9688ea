/*
 * Draws a toast host in a real browser, raises toasts from outside React through the presenter or
 * the copy helper, and reads the outcome from the page. Each test renders its host before it
 * raises a toast. The visible time is part of each case where it is given: a minute where the
 * toast must outlast the checks, two seconds or less where its going is the point.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Concealed } from '@/components/system/Concealed';
import { clipboard } from '@/platform/clipboard';
import { toastPresenter } from '@/platform/toast';
import { render } from '@/testing/render';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { delay } from '@/utils/delay';
import { ToastHost } from './ToastHost';

test('the newest toast takes the place of the old, shows its title and can be pressed', async () => {
  const onPress = vi.fn();
  render(<ToastHost />);
  toastPresenter({ props: { title: 'Old' } });
  // Raised without waiting for the first toast, so the checks below prove that 'Old' is replaced.
  // The message is passed on only to show that the host does not draw it.
  toastPresenter({
    props: { title: 'Saved', message: 'Hidden' },
    onPress,
    duration: { visible: 60_000 },
  });
  await page.getByRole('button', { name: 'Saved' }).click();
  expect(onPress).toHaveBeenCalledTimes(1);
  await expect.element(page.getByText('Old')).not.toBeInTheDocument();
  await expect.element(page.getByText('Hidden')).not.toBeInTheDocument();
});

test('a toast with nothing to press leaves free what it covers', async () => {
  const onPress = vi.fn();
  render(
    <>
      <PrimaryButton title="Back" onPress={onPress} />
      <ToastHost />
    </>,
  );
  toastPresenter({ props: { title: 'Copied' }, duration: { visible: 60_000 } });
  await expect.element(page.getByText('Copied')).toBeVisible();
  // The toast is still up for this click. Were it to catch the press, onPress would not reach its
  // one call.
  await page.getByRole('button', { name: 'Back' }).click();
  expect(onPress).toHaveBeenCalledOnce();
});

test('a text of any length stays within its toast, and that leaves room for the screen', async () => {
  render(<ToastHost />);
  // No blank among the 4000 letters, so wrapping between words cannot keep the text inside the
  // toast.
  toastPresenter({ props: { title: 'W'.repeat(4000) } });
  const title = page.getByText(/^W+$/);
  await expect.element(title).toBeVisible();
  const { right, height } = title.element().getBoundingClientRect();
  expect(right).toBeLessThan(window.innerWidth);
  expect(height).toBeLessThan(window.innerHeight / 2);
});

test('a toast goes by itself', async () => {
  render(<ToastHost />);
  toastPresenter({ props: { title: 'Brief' }, duration: { visible: 2000 } });
  await expect.element(page.getByText('Brief')).toBeInTheDocument();
  await expect.element(page.getByText('Brief')).not.toBeInTheDocument();
});

// Each row pairs the expected title with the clipboard's answer: a write that resolves gives
// 'Copied', one that rejects gives the error text.
test.each([
  ['Copied', () => Promise.resolve()],
  ['Something went wrong', () => Promise.reject(new Error('No permission'))],
])('copying answers "%s"', async (title, set) => {
  vi.spyOn(clipboard, 'set').mockImplementation(set);
  render(<ToastHost />);
  copyToClipboard('text');
  await expect.element(page.getByText(title)).toBeInTheDocument();
});

/**
 * The button stands outside the concealed part, so it can still be pressed while the host is
 * locked.
 */
function LockedToasts() {
  const [isLocked, setLocked] = useState(true);
  return (
    <>
      <Concealed isConcealed={isLocked}>
        <ToastHost />
      </Concealed>
      <PrimaryButton title="Unlock" onPress={() => setLocked(false)} />
    </>
  );
}

test('a toast below the PIN lock waits until it can be read', async () => {
  render(<LockedToasts />);
  toastPresenter({ props: { title: 'The link has expired' }, duration: { visible: 500 } });
  // Longer than the 500 ms of visible time: a clock that ran behind the lock would have removed
  // the toast about 300 ms before the unlocking.
  await delay(800);
  // Within the page: the toast may be gone before a click from outside is answered.
  (page.getByRole('button', { name: 'Unlock' }).element() as HTMLElement).click();
  await expect.element(page.getByText('The link has expired')).toBeVisible();
  await expect.element(page.getByText('The link has expired')).not.toBeInTheDocument();
});
