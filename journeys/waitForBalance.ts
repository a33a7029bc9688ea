import type { Page } from 'playwright';

/** Returns once a wallet holds that; the home tab is pulled down for it. */
export async function waitForBalance(page: Page, balance: string) {
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  await page.mouse.move(200, 200);
  await page.mouse.down();
  await page.mouse.move(200, 300, { steps: 4 });
  await page.mouse.move(200, 500, { steps: 4 });
  await page.mouse.up();
  await page.getByText(balance, { exact: true }).waitFor();
}
