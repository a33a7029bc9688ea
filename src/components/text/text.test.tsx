import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '@/testing/render';
import { ms } from '@/theme';
import { AppMarkdownText } from './AppMarkdownText';
import { cutToLines, ExpandableText } from './ExpandableText';
import { FittingText } from './FittingText';
import { parseStyledText } from './styledTextMarkup';

const plain = (text: string) => ({ kind: 'plain', text });
const span = (text: string, style: object = {}, target?: string) => ({
  kind: 'span',
  text,
  style,
  target,
});
const bold = { fontWeight: '700' };

test.each([
  ['Bonus **Ended**', [plain('Bonus '), span('Ended', bold)]],
  ['One * and ** stay', [plain('One * and ** stay')]],
  ['[Verify now](verifyNow)', [{ kind: 'link', text: 'Verify now', target: 'verifyNow' }]],
  [
    '_(fw:600 | #B38344)[Site](https://velmora.test/a)',
    [span('Site', { fontWeight: '600', color: '#B38344' }, 'https://velmora.test/a')],
  ],
  ['_[Two\nlines](mail)', [span('Two\nlines'), plain('(mail)')]],
  ['**Site**(http://a.b)', [span('Site', bold, 'http://a.b')]],
  ['[a **b** c](d)', [plain('[a '), span('b', bold), plain(' c](d)')]],
  ['_(italic)[a **b** c]', [span('a _(fw:700)[b', { fontStyle: 'italic' }), plain(' c]')]],
  ['_()[Text]', [span('Text')]],
])('reads %s', (text, runs) => {
  expect(parseStyledText(text)).toEqual(runs);
});

test.each([
  ['italic|underline', { fontStyle: 'italic', textDecorationLine: 'underline' }],
  ['fw', bold],
  ['fw:500|fw:300', { fontWeight: '300' }],
  ['fs:20|lh:24', { fontSize: 20, lineHeight: 24 }],
  ['#abc', { color: '#abc' }],
  ['bold', { color: 'bold' }],
  ['fw:50|fw:050|fw:950|fwx|fs:0|lh:0|#1234567|a1||', {}],
])('gives the style of %s', (list, style) => {
  expect(parseStyledText(`_(${list})[Text]`)).toEqual([span('Text', style)]);
});

test('links are reached and opened by keyboard and finger', async () => {
  const onLinkPress = vi.fn();
  render(
    <AppMarkdownText
      text="Read the [terms](terms) and [verify](verify)"
      onLinkPress={onLinkPress}
    />,
  );
  await page.getByRole('link', { name: 'terms' }).click();
  await userEvent.keyboard('{Tab}{Enter}');
  expect(onLinkPress.mock.calls).toEqual([['terms'], ['verify']]);
});

test('a long paragraph shows its first lines until it is expanded', async () => {
  expect(cutToLines(['One line ', 'and some more words ', 'never'], 2, '...more')).toBe(
    'One line and some',
  );
  const text = 'Some words of a text. '.repeat(20).trim();
  render(<ExpandableText text={text} numberOfLines={2} />);
  await page.getByRole('button', { name: '...more' }).click();
  await expect.element(page.getByText(text)).toBeInTheDocument();
  await page.getByRole('button', { name: 'Less' }).click();
  await expect.element(page.getByText(text)).not.toBeInTheDocument();
});

test('a line is as large as its room allows, also when that changes', async () => {
  const amount = 'IDR 1,234,567,890';
  render(
    <View nativeID="room" style={{ width: 150 }}>
      <FittingText fontFamily="f28w500">{amount}</FittingText>
    </View>,
  );
  const line = page.getByText(amount).element();
  const size = () => Number.parseFloat(getComputedStyle(line).fontSize);
  const text = document.createRange();
  text.selectNodeContents(line);
  for (const width of [150, 163.4, 181.7, 199.8]) {
    document.getElementById('room')?.style.setProperty('width', `${width}px`);
    await vi.waitFor(() => expect(text.getBoundingClientRect().width).toBeGreaterThan(width - 10));
    expect(text.getBoundingClientRect().width).toBeLessThanOrEqual(width);
  }
  document.getElementById('room')?.style.setProperty('width', '400px');
  await vi.waitFor(() => expect(size()).toBeCloseTo(ms(28)));
});
