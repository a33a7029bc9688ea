import type { Page } from 'playwright';

/** Returns once a wallet holds that; the home tab is pulled down for it. */
export async function waitForBalance(page: Page, balance: string) {
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  await page.getByText(balance, { exact: true }).waitFor();
}
