import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { haptic } from '@/platform/haptics';
import { taps } from '@/platform/taps';
import { render } from '@/testing/render';
import { AppTouchable } from './AppTouchable';
import { PrimaryButton, type PrimaryButtonProps } from './PrimaryButton';

vi.mock('@/platform/haptics', { spy: true });

test.each<[string, PrimaryButtonProps, number]>([
  ['enabled', {}, 1],
  ['loading', { isLoading: true }, 0],
  ['disabled', { disabled: true }, 0],
])('a button that is %s ticks and calls its handler %o', async (_, props, times) => {
  vi.mocked(haptic).mockClear();
  const onPress = vi.fn();
  render(<PrimaryButton title="Pay" onPress={onPress} {...props} />);
  const button = page.getByRole('button', { name: 'Pay' });
  await expect.element(button).toBeInTheDocument();
  (button.element() as HTMLElement).click();
  expect(onPress).toHaveBeenCalledTimes(times);
  expect(haptic).toHaveBeenCalledTimes(times);
});

test.each<[string, PrimaryButtonProps, string, string]>([
  ['primary', {}, 'rgb(219, 180, 84)', 'rgb(38, 33, 25)'],
  ['disabled', { disabled: true }, 'rgb(233, 210, 152)', 'rgb(102, 102, 102)'],
  [
    'destructive whatever else is asked',
    { type: 'destructive', disabled: true, titleColor: 'azure500' },
    'rgb(252, 231, 231)',
    'rgb(215, 80, 75)',
  ],
  ['text, disabled', { type: 'text', disabled: true }, 'rgba(0, 0, 0, 0)', 'rgb(141, 141, 141)'],
])('the colours of a button that is %s', async (_, props, fill, title) => {
  render(<PrimaryButton title="Pay" {...props} />);
  const button = page.getByRole('button', { name: 'Pay' });
  await expect.element(button).toHaveStyle({ backgroundColor: fill });
  await expect.element(page.getByText('Pay')).toHaveStyle({ color: title });
});

test('a link opens by the return key, once', async () => {
  const onPress = vi.fn();
  render(
    <AppTouchable accessibilityRole="link" onPress={onPress}>
      <Text>Log in</Text>
    </AppTouchable>,
  );
  await expect.element(page.getByRole('link', { name: 'Log in' })).toBeVisible();
  await userEvent.keyboard('{Tab}{Enter}');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each(['button', 'checkbox', 'option', 'radio', 'switch', 'tab'] as const)(
  'a %s is pressed by the space bar, once',
  async (role) => {
    const onPress = vi.fn();
    render(
      <AppTouchable onPress={onPress} role={role}>
        <Text>Gold</Text>
      </AppTouchable>,
    );
    await expect.element(page.getByRole(role, { name: 'Gold' })).toBeVisible();
    await userEvent.keyboard('{Tab} ');
    expect(onPress).toHaveBeenCalledTimes(1);
  },
);

test('a touchable answers in its margin, by keyboard, and only when it has a handler', async () => {
  const onPress = vi.fn();
  render(
    <>
      <AppTouchable hitSlop={24} onPress={onPress} style={{ margin: 60, width: 20, height: 20 }}>
        <Text>Icon</Text>
      </AppTouchable>
      <AppTouchable>
        <Text>Plain</Text>
      </AppTouchable>
    </>,
  );
  await expect.element(page.getByText('Icon')).toBeInTheDocument();
  await userEvent.click(document.body, { position: { x: 40, y: 40 } });
  expect(onPress).toHaveBeenCalledTimes(1);
  await userEvent.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(page.getByRole('button').elements()).toHaveLength(1);
});

test.each([
  { taps: 'a quick series', firstY: 700, ignored: [1200, 1500, 1900, 2300], heeded: 2800 },
  { taps: 'a second tap', firstY: 700, ignored: [1400], heeded: 1900 },
  { taps: 'a tap after a pause', firstY: 700, ignored: [], heeded: 1500 },
  { taps: 'a tap elsewhere', firstY: 100, ignored: [], heeded: 1300 },
  { taps: 'a series', firstY: 700, ignored: [1900, 2700, 3500], heeded: 4500, isWeighty: true },
])('$taps presses only what could be read', async ({ firstY, ignored, heeded, isWeighty }) => {
  const onPress = vi.fn();
  const clock = vi.spyOn(Date, 'now').mockReturnValue(1000);
  const touch = (pageY: number) =>
    taps.note({ nativeEvent: { changedTouches: [{ pageY }] } } as never);
  const tapAt = (ms: number) => {
    clock.mockReturnValue(ms);
    touch(710);
    (button.element() as HTMLElement).click();
  };
  // Nothing is left of the taps before.
  taps.turn();
  touch(0);
  touch(firstY);
  clock.mockReturnValue(1100);
  render(<PrimaryButton isWeighty={isWeighty} title="Submit" onPress={onPress} />);
  const button = page.getByRole('button', { name: 'Submit' });
  await expect.element(button).toBeInTheDocument();
  for (const ms of ignored) tapAt(ms);
  expect(onPress).not.toHaveBeenCalled();
  tapAt(heeded);
  expect(onPress).toHaveBeenCalledOnce();
  clock.mockRestore();
});
