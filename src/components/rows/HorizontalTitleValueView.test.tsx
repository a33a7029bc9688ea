import { View } from 'react-native';
import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '@/testing/render';
import { ms } from '@/theme';
import { HorizontalTitleValueView } from './HorizontalTitleValueView';

const selectable = (text: string) =>
  getComputedStyle(page.getByText(text).element()).userSelect !== 'none';

it('a known password can be selected, copied and edited', async () => {
  const onPress = vi.fn();
  const onCopyPress = vi.fn();
  render(
    <HorizontalTitleValueView
      editable
      onCopyPress={onCopyPress}
      onPress={onPress}
      title="Password"
      value="aB3$efgh"
    />,
  );
  await page.getByText('Password').click();
  expect(onPress).not.toHaveBeenCalled();
  expect(selectable('aB3$efgh')).toBe(true);
  await page.getByRole('button', { name: /^Copy.*Password/ }).click();
  expect(onCopyPress).toHaveBeenCalledOnce();
  await page.getByRole('button', { name: /^Edit.*Password/ }).click();
  expect(onPress).toHaveBeenCalledOnce();
});

it('a long password leaves its buttons on the screen', async () => {
  const value = 'aB3$'.repeat(12);
  render(<HorizontalTitleValueView editable onPress={() => {}} title="Password" value={value} />);
  const edit = page.getByRole('button', { name: /^Edit.*Password/ });
  await expect.element(edit).toBeVisible();
  expect(edit.element().getBoundingClientRect().right).toBeLessThanOrEqual(innerWidth);
});

it('a long caption gives way to its value', async () => {
  const title = 'What this row is about '.repeat(5);
  render(<HorizontalTitleValueView title={title} value="25%" />);
  const value = page.getByText('25%');
  await expect.element(value).toBeInTheDocument();
  expect(value.element().getBoundingClientRect().height).toBeLessThan(ms(24));
});

it('the whole row makes a password while there is none', async () => {
  const onPress = vi.fn();
  render(
    <HorizontalTitleValueView
      editable
      generate
      onPress={onPress}
      title="Password"
      value="Change"
    />,
  );
  await page.getByText('Password').click();
  expect(onPress).toHaveBeenCalledOnce();
  expect(selectable('Change')).toBe(false);
});

it('each of two close rows explains itself', async () => {
  const asked = vi.fn();
  const titles = ['Login', 'Password'];
  render(
    <View style={{ gap: 12 }}>
      {titles.map((title) => (
        <HorizontalTitleValueView key={title} onInfoPress={() => asked(title)} title={title} />
      ))}
    </View>,
  );
  for (const title of titles) await page.getByRole('button', { name: `Info: ${title}` }).click();
  expect(asked.mock.calls.flat()).toEqual(titles);
});

it('a switch shows for any given state and reports a press', async () => {
  const onPress = vi.fn();
  render(<HorizontalTitleValueView onPress={onPress} switchEnabled={false} title="Notify me" />);
  const control = page.getByRole('switch', { name: 'Notify me' });
  await expect.element(control).not.toBeChecked();
  await control.click();
  expect(onPress).toHaveBeenCalledOnce();
});
