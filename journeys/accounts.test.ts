import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

async function openSignedIn(email?: string) {
  const app = await openApp();
  const { page } = app;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(app, { email });
  const last = (role: 'button' | 'radio' | 'tab', name: string | RegExp) =>
    page.getByRole(role, { name, exact: true }).filter({ visible: true }).last();
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText());
  return { ...app, last, clipboard };
}

test('an account is opened, made one’s own, put away and brought back', async () => {
  const { page, press, last, clipboard } = await openSignedIn('amira@velmora.test');
  const password = page.getByRole('textbox', { name: 'Your password' });

  await page.getByText('See all').first().click();
  await press('Add');
  await press('Generate password');
  await press('Create an account');
  await press('Edit: MT Password');
  await password.fill('quiet river');
  await page.getByText('Use Latin letters, numbers and signs, without spaces').waitFor();
  expect(await last('button', 'Save').isDisabled()).toBe(true);
  await password.fill('QuietRiver#7');
  await press('Save');
  await page.getByText('QuietRiver#7', { exact: true }).waitFor();
  await expect.poll(clipboard).toBe('QuietRiver#7');
  await press('Copy text: MT Login');
  await expect.poll(clipboard).toMatch(/^\d{8}$/);
  const login = await clipboard();

  await press('Edit: Leverage');
  await last('radio', '1:2000').click();
  // A toast is looked for from the press on: it stays for seconds only.
  await Promise.all([
    page.getByText('leverage change request was successfully created').waitFor(),
    press('Select'),
  ]);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByText('1:2000', { exact: true }).waitFor();

  await press('Archive account');
  await page.getByRole('dialog').getByRole('button', { name: 'Archive account' }).click();
  await page.getByText(`Account ${login} archived successfully`).waitFor();
  await last('tab', 'Archived').click();
  await press(`Restore: ${login}`);
  await page.getByText(`Account ${login} restored`).waitFor();
  await press('Back');
  await page.getByText('Hello, Amira').waitFor();
  await page.getByRole('button', { name: `More: ${login}` }).waitFor({ state: 'attached' });
});

test('a wallet is opened in a free currency, and the terminal changes its account', async () => {
  const { page, press, last } = await openSignedIn();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  await page.getByText('Wallet USD').waitFor();
  await page.getByText('See all').click();
  await press('Add');
  await press('Choose currency');
  await page.getByRole('option', { name: 'GBP' }).click();
  await press('Create wallet');
  await page.getByRole('heading', { name: 'Wallet GBP' }).waitFor();
  await press('Back');
  await press('More: GBP');
  await press('Back');
  await press('Back');

  await page.getByRole('tab', { name: 'Trade' }).click();
  const terminal = page.frameLocator('iframe');
  await last('radio', /Practice/).click();
  await press('Continue');
  await press('Trade in app');
  await terminal.getByText('Account 90033120 · Velmora-Demo').waitFor();
  await press('Change account');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio', { name: /Gold & oil/ }).click();
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await terminal.getByText('Account 80219031 · Velmora-Real').waitFor();
});
