import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('a strategy is found, studied with the finger, and kept', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await page.getByRole('tab', { name: 'Vuzeduvoz' }).click();
  await page.getByRole('tab', { name: 'All strategies' }).click();
  await page.getByRole('button', { name: 'Index Rider' }).waitFor();

  await press('Filters');
  await press('Risk');
  await page.getByRole('option', { name: 'Low risk' }).click();
  await press('Submit');
  await page.getByRole('button', { name: 'Close: Low risk' }).waitFor();
  await page.getByRole('searchbox').fill('owl');
  await page.getByRole('button', { name: 'Steady Harbour' }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Night Owl FX' }).click();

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
  await expect.poll(read).toMatch(/^Closed trades, -?\$[\d,.]+, \d+ \w{3} \d{4}$/);
  const first = await read();
  await page.mouse.move(x + width * 0.95, y + height * 0.4, { steps: 5 });
  await page.mouse.up();
  await expect.poll(read).not.toBe(first);

  const star = page.getByRole('checkbox', { name: /^Favorites: \d+$/ });
  const count = Number(await star.textContent());
  await star.click();
  await page.getByRole('checkbox', { name: `Favorites: ${count + 1}`, checked: true }).waitFor();
  await press('Back');
  await page.getByRole('checkbox', { name: 'Favorites: Night Owl FX', checked: true }).waitFor();
});

test('a strategy is copied by a new account that is paid into on the way', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await page.getByRole('tab', { name: 'Vuzeduvoz' }).click();
  await page.getByRole('tab', { name: 'All strategies' }).click();
  await page.getByRole('button', { name: 'Index Rider' }).click();
  await page.getByRole('button', { name: 'Start copying' }).first().click();

  await press('Select an account');
  await press('Create new account');
  await press('Generate password');
  await press('Create an account');
  await page.getByText('New account created successfully').waitFor();
  await page.getByRole('heading', { name: 'Your new account' }).waitFor();
  await page.getByRole('checkbox', { name: /^I agree/ }).click();
  await press('Deposit');

  const start = page.getByRole('button', { name: 'Start copying', exact: true });
  await page.getByText(/^Insufficient funds/).waitFor();
  expect(await start.isDisabled()).toBe(true);
  await press('Deposit');
  await page.getByRole('radio', { name: /^Bank card/ }).click();
  await press('Continue');
  const provider = page.frameLocator('iframe');
  await provider.getByLabel('Amount, USD').fill('300');
  await provider.getByRole('button', { name: 'Pay', exact: true }).click();
  await press('Check transaction');
  // Nor a trade of $300.61 on the page below.
  await page.getByText(/^\W*\$300\W*$/).waitFor();
  await start.click();

  await page.getByText('Copying started successfully!').waitFor();
  await press('Back');
  await page.getByRole('tab', { name: 'Investor Area' }).click();
  await press('Stop copying: Index Rider');
});

test('a copy that was left after its first step goes on from its draft', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await page.getByRole('tab', { name: 'Vuzeduvoz' }).click();
  await press('Finish draft: Kestrel Scalper');
  await press('Set details');
  await page.getByRole('heading', { name: 'Chosen account' }).waitFor();
  await page.reload();
  for (const digit of '2580') await press(digit);

  await page.getByRole('tab', { name: 'Vuzeduvoz' }).click();
  await press('Finish draft: Kestrel Scalper');
  await press('Set details');
  await page.getByRole('textbox', { name: 'or Add custom value' }).waitFor();
  expect(await page.getByRole('textbox', { name: 'or Add custom value' }).inputValue()).toBe('1.5');
  await page.getByRole('checkbox', { name: /^I agree/ }).click();
  await press('Deposit');
  await press('Start copying');
  await page.getByRole('button', { name: 'Stop copying: Kestrel Scalper' }).waitFor();
  await page
    .getByRole('button', { name: 'Finish draft: Kestrel Scalper' })
    .waitFor({ state: 'detached' });
});

test('a strategy is published with a picture, changed twice and stopped', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await page.getByRole('tab', { name: 'Vuzeduvoz' }).click();
  await page.getByRole('tab', { name: 'Trader Area' }).click();
  await press('Add: My strategies');
  await press('Select an account');
  await page.getByRole('dialog').getByRole('button', { name: /^Main/ }).click();
  await page.getByRole('checkbox', { name: '% of profit' }).click();
  await page.getByRole('textbox', { name: 'From 1% to 99%' }).fill('15');
  const chooser = page.waitForEvent('filechooser');
  await press('Upload image');
  const buffer = await page.screenshot();
  await (await chooser).setFiles({ name: 'ox.png', mimeType: 'image/png', buffer });
  await page.getByRole('button', { name: 'Delete: Strategy appearance' }).waitFor();
  await page.getByRole('textbox', { name: 'Strategy name' }).fill('Quiet Ox');
  await page.getByRole('checkbox', { name: /^I agree/ }).click();
  await press('Create strategy');
  await page.getByText('Your strategy has been successfully created.').waitFor();

  await press('Quiet Ox');
  for (const title of ['Patient Ox', 'Calm Ox']) {
    await press('Edit');
    await page.getByRole('button', { name: 'Delete: Strategy appearance' }).waitFor();
    await page.getByRole('textbox', { name: 'Strategy name' }).fill(title);
    await press('Save');
    await page.getByText(title, { exact: true }).last().waitFor();
  }
  await press('Stop publishing');
  await press('Stop');
  await page.getByText('Your strategy “Calm Ox” has been unpublished').waitFor();
  await page.getByRole('button', { name: 'Golden Hour', exact: true }).waitFor();
  await page.getByRole('button', { name: 'Calm Ox', exact: true }).waitFor({ state: 'detached' });
});
