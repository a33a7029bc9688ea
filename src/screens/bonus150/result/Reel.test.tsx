/*
 * Renders the reel inside a right-to-left parent in a browser and checks by position on screen,
 * not by order in the markup, that the number still reads from left to right.
 */
import { View, type ViewProps } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { appDirection } from '@/localization/direction';
import { defaultStore } from '@/platform/keyValueStore';
import { render } from '@/testing/render';
import { Reel } from './Reel';

test('an Arabic reader sees the number in its order', async () => {
  defaultStore.set('language', 'ar');
  const directed = { dir: appDirection() } as ViewProps;
  // Makes sure the surroundings really are right-to-left; otherwise the test would prove nothing.
  expect(directed).toEqual({ dir: 'rtl' });
  render(
    <View {...directed}>
      <Reel isRolling={false} onStopped={() => {}} start="4.25" />
    </View>,
  );
  const reel = page.getByRole('img', { name: '4.25' });
  await expect.element(reel).toBeVisible();
  const { top, height } = reel.element().getBoundingClientRect();
  // Keeps the digits whose boxes cross the reel's middle line, then orders them by left edge.
  const drawn = [...reel.element().querySelectorAll('[dir=auto]')]
    .map((digit) => ({ digit, box: digit.getBoundingClientRect() }))
    .filter(({ box }) => box.top < top + height / 2 && box.bottom > top + height / 2)
    .sort((one, other) => one.box.left - other.box.left);
  expect(drawn.map(({ digit }) => digit.textContent).join(' ')).toBe('04 2 5');
});
