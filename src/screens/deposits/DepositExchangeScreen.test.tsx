/*
 * Runs the exchanger's page in a browser against the sandbox backend and checks that the bonus
 * switch goes back when a change is refused and stays changed when it is accepted.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rootNavigation } from '@/core/navigation/navigation';
import { pressAlert } from '@/testing/alerts';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
// Fetched before the clock of a test runs.
import './DepositExchangeScreen';
import './DepositScreen';

test('the bonus with an exchanger is what the backend says in the end', async () => {
  await signInDemo();
  await renderApp('authorized');
  rootNavigation.navigate('DepositScreen', {
    account: { id: '580214467', type: 'account', currency: 'USD', hasDepositBonus: true },
  });
  await page.getByRole('radio', { name: /^Trusted exchanger/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  const bonus = page.getByRole('switch', { name: 'Get bonus' });
  await expect.element(bonus).toBeChecked();
  const path = '/exchangers/v1/switch-deposit-bonus';
  // The script answers one request with 500 and holds it until the release, so the switch can be
  // seen off before the refusal arrives.
  await sandbox.script({ path, times: 1, held: 'switch', status: 500 });
  await bonus.click();
  await expect.element(bonus).not.toBeChecked();
  await sandbox.release('switch');
  await pressAlert('cancel');
  await expect.element(bonus).toBeChecked();
  // The script was used up by the first press, so this change is accepted and ends in 200.
  await bonus.click();
  await expect.element(bonus).not.toBeChecked();
  await expect
    .poll(async () => (await sandbox.requests(path)).at(-1))
    .toMatchObject({ status: 200, body: { gatewayID: '110', isActive: false } });
});
