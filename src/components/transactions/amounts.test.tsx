/*
 * Tests how amounts are split, shortened, signed and placed beside names. The splitting and the
 * choice of the side are checked as plain functions; the rest is rendered in a real browser, since
 * it depends on measured widths. The layout tests compare boxes and computed styles, not markup.
 */
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import type { Transaction } from '@/core/api/types';
import { render } from '@/testing/render';
import { splitPaymentAmount } from './splitPaymentAmount';
import { TransactionAmountText } from './TransactionAmountText';
import { signedAmount } from './TransactionDetailBottomSheet';
import { TransactionListItemFromTo } from './TransactionListItemFromTo';

// The point stays with the prefix and the space with the suffix, so the three parts joined give
// the amount again. An amount that can't be split comes back whole as the prefix, as '-12.5 C98'
// and 'N/A' do.
test.each([
  ['+$1,234.56', ['+$1,234.', '56', '']],
  ['-1,234.5\u00a0IDR', ['-1,234.', '5', '\u00a0IDR']],
  ['+$12', ['+$12', '', '']],
  ['+0.00000015 USDT', ['+0.', '00000015', ' USDT']],
  ['-12.5 C98', ['-12.5 C98', '', '']],
  ['N/A', ['N/A', '', '']],
])('%s in parts', (amount, parts) => {
  const { prefix, fraction, suffix } = splitPaymentAmount(amount);
  expect([prefix, fraction, suffix]).toEqual(parts);
});

/**
 * With its currency it has 22 characters, over the 15 up to which an amount is shown without
 * measuring.
 */
const number = '-12,345,678.123456';
const shortest = '-12,345,678.…';

// An amount may take half of its row, here 200, 135 and 90 points. The first holds the whole
// number, the second cuts its decimals, and in the third even the shortest form has to shrink.
test.each([
  { width: 400, shown: number, isCut: false, isSmaller: false },
  { width: 270, shown: number, isCut: true, isSmaller: false },
  { width: 180, shown: shortest, isCut: false, isSmaller: true },
])('in a row of $width points an amount shows as $shown', async ({ width, shown, ...look }) => {
  render(
    <View style={{ flexDirection: 'row', justifyContent: 'flex-end', width }}>
      <TransactionAmountText amount={`${number}\u00a0IDR`} />
    </View>,
  );
  // A shrunk amount has its shortest form twice in the tree, shown and as the ruler. The shown one
  // comes first.
  const find = (text: string) =>
    page.getByText(text, { exact: true }).first().element() as HTMLElement;
  // Waits for the rendering, because the readings below are taken at once and don't retry.
  await expect.element(page.getByText('IDR')).toBeVisible();
  const sizeOf = (text: string) => Number.parseFloat(getComputedStyle(find(text)).fontSize);
  // The full number stays in the tree when the short form covers it and is merely made
  // transparent, so its opacity tells which one is seen.
  expect(getComputedStyle(find(number)).opacity).toBe(shown === number ? '1' : '0');
  expect(find(shown).scrollWidth > find(shown).clientWidth).toBe(look.isCut);
  expect(sizeOf(shown) < sizeOf('IDR')).toBe(look.isSmaller);
  const box = find(shown).getBoundingClientRect();
  // One point is left for rounding.
  expect(box.width + find('IDR').getBoundingClientRect().width).toBeLessThanOrEqual(width / 2 + 1);
});

// The sides are written as value, currency and sign. In the last case the only side has the wrong
// sign for its direction and is still the one shown.
test.each([
  ['DIRECTION_TRANSFER', '300 USD -', '276.45 EUR +', '-$300'],
  ['DIRECTION_IN', '300 USD -', '276.45 EUR +', '+€276.45'],
  ['DIRECTION_OUT', '300 USD -', '276.45 EUR -', '-€276.45'],
  ['DIRECTION_TRANSFER', '', '500 USD +', '-$500'],
])('%s of %s and %s is headed by the side that moved so', (direction, src, dst, shown) => {
  const side = (text: string) => {
    // An empty text gives an empty currency, so signedAmount drops that side as if it had no
    // amount.
    const [value = '0', currency = '', sign] = text.split(' ');
    return { value, currency, isNegative: sign === '-' };
  };
  const transaction = { direction, srcAmount: side(src), dstAmount: side(dst) } as Transaction;
  expect(signedAmount(transaction)).toBe(shown);
});

test('a card keeps its digits beside a long amount', () => {
  // The name has 17 letters. The amount takes at least 11 of the 24 that fit, which leaves 13 at
  // most, so the name is split into 'Bank card ••' and '4821'.
  const deposit = {
    srcName: 'Bank card •• 4821',
    dstName: 'Wallet USD',
    srcAmount: { value: '16250000', currency: 'IDR' },
  } as Transaction;
  render(
    <View style={{ width: 300 }}>
      <TransactionListItemFromTo transaction={deposit} t={String} />
    </View>,
  );
  const boxOf = (text: string | RegExp) => page.getByText(text).element().getBoundingClientRect();
  const digits = boxOf(/4821$/);
  const { scrollWidth, clientWidth } = page.getByText(/4821$/).element();
  // Equal widths mean that the digits are not cut.
  expect(scrollWidth).toBe(clientWidth);
  // From left to right the order is name, digits, amount, and none of them overlaps the next.
  expect(boxOf(/Bank card/).right).toBeLessThanOrEqual(digits.left);
  expect(digits.right).toBeLessThan(boxOf(/16,250,000/).left);
});

test('a transaction that names no place still shows its amount', async () => {
  // Both names are absent and become empty texts; without those defaults, reading their length
  // would throw.
  const transaction = { srcAmount: { value: '300', currency: 'USD', isNegative: true } };
  render(<TransactionListItemFromTo transaction={transaction as Transaction} t={String} />);
  await expect.element(page.getByText('-$300').first()).toBeVisible();
});
