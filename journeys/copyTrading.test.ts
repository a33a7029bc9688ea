import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('a strategy is found, studied with the finger, and kept', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await page.getByRole('tab', { name: 'Vuzeduvoz' }).click();
  await page.getByRole('tab', { name: 'All strategies' }).click();
  await page.getByRole('button', { name: 'Index Rider', exact: true }).waitFor();

  await press('Filters');
  await press('Risk');
  await page.getByRole('option', { name: 'Low risk' }).click();
  await press('Submit');
  await page.getByRole('button', { name: 'Close: Low risk' }).waitFor();
  await page.getByRole('searchbox').fill('owl');
  await page
    .getByRole('button', { name: 'Steady Harbour', exact: true })
    .waitFor({ state: 'detached' });
  await press('Night Owl FX');

  const chart = page.getByRole('slider', { name: /^Closed trades: / });
  await chart.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await chart.boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };
  const read = () => chart.getAttribute('aria-valuetext');
  await page.mouse.move(x + width * 0.3, y + height * 0.4);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.4, y + height * 0.4, { steps: 5 });
  const first = await read();
  await page.mouse.move(x + width * 0.95, y + height * 0.4, { steps: 5 });
  await page.mouse.up();
  expect(first).toMatch(/^-?\$[\d,.]+, \d+ \w{3} \d{4}$/);
  expect(await read()).not.toBe(first);

  const star = page.getByRole('checkbox', { name: /^Favorites: \d+$/ });
  const count = Number(await star.textContent());
  await star.click();
  await page.getByRole('checkbox', { name: `Favorites: ${count + 1}`, checked: true }).waitFor();
  await press('Back');
  await page.getByRole('checkbox', { name: 'Favorites: Night Owl FX', checked: true }).waitFor();
});
