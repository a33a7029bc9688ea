/*
 * Checks what the field tells a screen reader, how it counts several values and that a disabled
 * one stays silent. The names are compared whole, so they also fix the order of the texts.
 */
import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '@/testing/render';
import { SelectButton } from './SelectButton';

/**
 * A locator searches anew at each use, so one serves every case.
 */
const field = page.getByRole('button');

it('names the field, its value and what is wrong', async () => {
  render(
    <SelectButton errorText="Too high" onPress={vi.fn()} placeholder="Leverage" value="1:500" />,
  );
  // The blank after the placeholder is what keeps "Leverage" and "1:500" two words here.
  await expect.element(field).toHaveAccessibleName('Leverage 1:500 Too high');
  await expect.element(page.getByText('Leverage')).toBeVisible();
});

it('counts several values', async () => {
  render(
    <SelectButton
      onPress={vi.fn()}
      placeholder="Filter"
      values={['a', 'b', 'c']}
      valuesTitle="Accounts"
    />,
  );
  await expect.element(field).toHaveAccessibleName('Filter Accounts 3');
  await expect.element(page.getByText('3', { exact: true })).toBeVisible();
});

it('takes no press while it is disabled', async () => {
  const onPress = vi.fn();
  render(<SelectButton disabled onPress={onPress} placeholder="Leverage" />);
  await page.getByText('Leverage').click({ force: true });
  expect(onPress).not.toHaveBeenCalled();
});
