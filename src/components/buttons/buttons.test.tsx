import { useState } from 'react';
import { Text, View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { haptic } from '@/platform/haptics';
import { taps } from '@/platform/taps';
import { render } from '@/testing/render';
import { delay } from '@/utils/delay';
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

test.each([
  { group: 'radiogroup', role: 'radio', pressed: ['two', 'three', 'two'] },
  { group: 'tablist', role: 'tab', pressed: [] },
] as const)(
  'arrows lead through a $group, and press $pressed',
  async ({ group, role, pressed }) => {
    const onPress = vi.fn();
    render(
      <View role={group}>
        {['one', 'two', 'three'].map((name) => (
          <AppTouchable key={name} onPress={() => onPress(name)} role={role}>
            <Text>{name}</Text>
          </AppTouchable>
        ))}
      </View>,
    );
    await expect.element(page.getByRole(role, { name: 'one' })).toBeVisible();
    await userEvent.keyboard('{Tab}{ArrowDown}{ArrowRight}{ArrowRight}{ArrowUp}');
    expect(onPress.mock.calls.flat()).toEqual(pressed);
    await expect.element(page.getByRole(role, { name: 'two' })).toHaveFocus();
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

function Order({ onRepeat }: { onRepeat: () => void }) {
  const [isSent, setSent] = useState(false);
  return (
    <PrimaryButton
      title={isSent ? 'Repeat' : 'Submit'}
      onPress={isSent ? onRepeat : () => setSent(true)}
    />
  );
}

function Moving({ onPress }: { onPress: () => void }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {isOpen && (
        <AppTouchable onPress={onPress}>
          <Text>Archive</Text>
        </AppTouchable>
      )}
      <AppTouchable onPress={() => setOpen(true)}>
        <Text>View more</Text>
      </AppTouchable>
    </>
  );
}

test('a double click presses one button, though another takes its place', async () => {
  const onRepeat = vi.fn();
  render(<Order onRepeat={onRepeat} />);
  await page.getByRole('button', { name: 'Submit' }).dblClick();
  const repeat = page.getByRole('button', { name: 'Repeat' });
  await expect.element(repeat).toBeInTheDocument();
  expect(onRepeat).not.toHaveBeenCalled();
  await repeat.click();
  expect(onRepeat).toHaveBeenCalledOnce();
});

test('a quick tap presses no other control that has moved under the finger', async () => {
  const onPress = vi.fn();
  render(<Moving onPress={onPress} />);
  const tap = (name: string, at: number) => {
    taps.touch({ pageX: 40, pageY: 40 }, at);
    const press = { bubbles: true, detail: 1, clientX: 40, clientY: 40 };
    page.getByText(name).element().dispatchEvent(new PointerEvent('click', press));
  };
  const start = performance.now() - 10_000;
  await expect.element(page.getByText('View more')).toBeInTheDocument();
  tap('View more', start);
  await expect.element(page.getByText('Archive')).toBeInTheDocument();
  tap('Archive', start + 300);
  expect(onPress).not.toHaveBeenCalled();
  tap('Archive', start + 1000);
  expect(onPress).toHaveBeenCalledOnce();
});

test('where money goes out, a button waits to be seen, but not by those who press without a finger', async () => {
  taps.touch({ pageX: 9, pageY: 9 }, 0);
  const onPress = vi.fn();
  render(<PrimaryButton isWeighty title="Submit" onPress={onPress} />);
  const button = page.getByRole('button', { name: 'Submit' });
  await expect.element(button).toBeDisabled();
  await button.click();
  expect(onPress).toHaveBeenCalledOnce();
  await userEvent.keyboard('{Tab}');
  render(<PrimaryButton isWeighty title="Order" />);
  expect(page.getByRole('button', { name: 'Order' }).element()).toBeEnabled();
});

test('who taps on and on sends no money: the button waits until they stop', async () => {
  const tap = () => taps.touch({ pageX: 9, pageY: 9 }, performance.now());
  tap();
  render(<PrimaryButton isWeighty title="Submit" />);
  const tapping = setInterval(tap, 500);
  onTestFinished(() => clearInterval(tapping));
  await delay(2200);
  const button = page.getByRole('button', { name: 'Submit' });
  expect(button.element()).toBeDisabled();
  clearInterval(tapping);
  await expect.element(button).toBeEnabled();
});

test('a key that is held down presses once', async () => {
  const onPress = vi.fn();
  render(<PrimaryButton title="Order" onPress={onPress} />);
  await expect.element(page.getByRole('button')).toBeInTheDocument();
  await userEvent.keyboard('{Tab}{Enter>3/}');
  expect(onPress).toHaveBeenCalledOnce();
});
