/*
 * Checks the assistant's markdown in a browser: how callout markers are rewritten, which links and
 * pictures survive, how signs and tables are drawn, what becomes of extreme nesting and which way
 * the text runs. Some tests measure rendered boxes, because line breaks and direction can't be
 * told from the text alone.
 */
import { View, type ViewProps } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { links } from '@/platform/links';
import { render } from '@/testing/render';
import { ChatMarkdown, rewriteCallouts } from './ChatMarkdown';

// The rows cover a marker in small letters and in mid-line, blank lines after a marker, a line
// break between `>` and the marker, and two that must stay: a marker without `>` and an unknown
// one.
test.each([
  ['> [!TIP]\n> Save', '> **Tip:** 💡\n> Save'],
  ['so > [!note]', 'so > **Note:**\n'],
  ['> [!WARNING]\n\n   Mind', '> **Warning:** ⚠️\nMind'],
  ['>\n[!CAUTION] Stop', '> **Caution:** 🛑\nStop'],
  ['[!TIP] > [!OTHER]', '[!TIP] > [!OTHER]'],
])('%j becomes %j', (text, rewritten) => {
  expect(rewriteCallouts(text)).toBe(rewritten);
});

const answer = `# Rates

- [site](https://velmora.test/x)
- [trap](javascript:alert(1))

![chart](https://spy.test/p.png)

<b>5 < 6</b>

| a | b |
|---|---|
| 1 | **2** |`;

test('an answer leads to web pages and mail only, and loads no pictures', async () => {
  // Replaced, so that the click is recorded and the test page is not left.
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  render(<ChatMarkdown>{answer}</ChatMarkdown>);
  await page.getByRole('link', { name: 'site' }).click();
  expect(open).toHaveBeenCalledWith('https://velmora.test/x');
  expect(page.getByRole('link', { name: 'trap' }).query()).toBeNull();
  await expect.element(page.getByText('trap')).toBeVisible();
  expect(document.querySelector('img')).toBeNull();
  await expect.element(page.getByRole('heading', { name: 'Rates' })).toBeVisible();
  await expect.element(page.getByRole('cell', { name: '2' })).toBeVisible();
});

const list = `Pairs&nbsp;today:
<br>
**Gold** first

- [ ] Look

- [x] Wait

| Pair | Name | Done |
|---|---|---|
| XAU/USD | GBPAUD<br>WMMWMM | [ ] |`;

test('signs of a page are drawn, and names in a table stay whole', async () => {
  render(<ChatMarkdown>{list}</ChatMarkdown>);
  await expect.element(page.getByText('Gold', { exact: true })).toBeVisible();
  const shown = document.body.textContent;
  expect(shown).not.toMatch(/<br>|&nbsp;|\[|\*/);
  // The third box comes from a table cell, where `[ ]` is ordinary text and no task.
  expect(shown.match(/[☐☑]/g)).toEqual(['☐', '☑', '☐']);
  // Counts the lines of a cell by the distinct tops of its text's rectangles, rounded so that
  // fractions of a pixel do not make two lines of one.
  const linesOf = (name: string) => {
    const range = document.createRange();
    range.selectNodeContents(page.getByRole('cell', { name }).element());
    return new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size;
  };
  expect([linesOf('XAU/USD'), linesOf('GBPAUD')]).toEqual([1, 2]);
});

// These go far beyond the parser's depth limit of 20 and must come back as raw text.
test.each([
  ['quotes', `${'> '.repeat(3000)}Buy low`],
  ['stars', `${'*'.repeat(10_000)}Buy low${'*'.repeat(10_000)}`],
  ['lists', Array.from({ length: 300 }, (_, depth) => `${'  '.repeat(depth)}- Buy low`).join('\n')],
])('an answer of endless %s within each other is shown as it came', async (_, answer) => {
  render(<ChatMarkdown>{answer}</ChatMarkdown>);
  await expect.element(page.getByText(answer)).toBeVisible();
});

test.each([
  { app: 'rtl', answer: 'Leverage:\n\n1. First\n\n2. ابدأ', isRtl: false },
  { app: 'ltr', answer: 'الرافعة:\n\n1. ابدأ\n\n2. MetaTrader', isRtl: true },
])('in an app that runs $app, "$answer" runs its own way', async ({ app, answer, isRtl }) => {
  const directed = { dir: app } as ViewProps;
  render(
    <View {...directed}>
      <ChatMarkdown>{answer}</ChatMarkdown>
    </View>,
  );
  await expect.element(page.getByRole('list')).toBeVisible();
  for (const item of document.querySelectorAll('[role=listitem]')) {
    // The first two elements with `dir` in an item are its mark and its text. A range around their
    // contents measures the letters, not the full width of the box.
    const [mark, text] = [...item.querySelectorAll('[dir]')].map((element) => {
      const range = document.createRange();
      range.selectNodeContents(element);
      return range.getBoundingClientRect();
    });
    if (!mark || !text) throw new Error('An item has a number and a text');
    // Measured on the side where the text should begin; a wrong direction makes it negative or far
    // too wide.
    const gap = isRtl ? mark.left - text.right : text.left - mark.right;
    expect(gap).toBeGreaterThan(0);
    expect(gap).toBeLessThan(20);
  }
});
