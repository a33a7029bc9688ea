import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { navigateToTab, navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';

const swapFree = page.getByRole('switch', { name: 'Swap free' });

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
  await accountsWalletsStore.fetchAccounts();
  await renderApp('authorized');
});

function open(name: string) {
  const account = accountsWalletsStore.accounts.find((item) => item.name === name);
  if (!account) throw new Error(`There is no account ${name}`);
  rootNavigation.navigate('AccountDetailsScreen', { account });
}

test('a real account shows all that it is and can', async () => {
  open('Main');
  await expect.element(text('Withdrawable bonus')).toBeVisible();
  for (const shown of ['80214467', 'Velmora-Real', 'Publish']) {
    await expect.element(text(shown)).toBeInTheDocument();
  }
  expect(text('Up to $1.5 each side per lot').query()).toBeNull();
  await button('View more').click();
  await expect.element(text('Up to $1.5 each side per lot')).toBeInTheDocument();

  await page.getByRole('tab', { name: 'Transactions' }).click();
  await expect.element(text('USDT TRC-20')).toBeInTheDocument();
  await button('Withdraw').click();
  await expect.poll(routeName).toBe('WithdrawScreen');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ account: { id: '580214467' } });
});

test('a demo account is topped up in place', async () => {
  open('Practice');
  await button('Add balance').last().click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('500');
  await button('Confirm').click();
  await expect.element(text('$10,500').last()).toBeVisible();
  for (const missing of ['Withdraw', 'Archive account', 'Publish', 'View more']) {
    expect(text(missing).query()).toBeNull();
  }
});

test('the leverage changes at once, and back when the backend refuses', async () => {
  const path = '/account/v1/account/leverage';
  open('Gold & oil');
  const choose = async (leverage: string) => {
    await button('Edit: Leverage').click();
    await page.getByRole('radio', { name: leverage, exact: true }).click();
    await button('Select').click();
  };
  await sandbox.script({ path, held: 'change', times: 1 });
  await choose('1:200');
  await expect.element(text('1:200')).toBeInTheDocument();
  await sandbox.release('change');
  await expect.element(text('leverage change request was successfully created')).toBeVisible();

  await choose('1:500');
  await expect.element(text('You can change the leverage once every 6 hours.')).toBeVisible();
  await expect.element(text('1:200')).toBeInTheDocument();
  await button('Edit: Leverage').click();
  await expect.element(page.getByRole('radio', { name: /^1:UNLIMITED For equity/ })).toBeDisabled();
  expect(await sandbox.requests('/account/v1/account/available-leverages')).toHaveLength(1);
});

test('swap-free turns over, or says why not', async () => {
  const path = '/account/v1/account/swap-free';
  open('Main');
  await swapFree.click();
  await expect.element(swapFree).toBeChecked();
  const body = { code: 1, details: { msg: 'Close your orders first.' } };
  await sandbox.script({ path, status: 400, body });
  await swapFree.click();
  await expect.element(text('Close your orders first.')).toBeVisible();
  await button('Close').last().click();
  await expect.element(swapFree).toBeChecked();
});

test('swap-free turned on and off on a slow line ends off', async () => {
  const path = '/account/v1/account/swap-free';
  await sandbox.script({ path, held: 'on', times: 1 });
  open('Main');
  await swapFree.click();
  await expect.element(swapFree).toBeChecked();
  await swapFree.click();
  await expect.element(swapFree).not.toBeChecked();
  await sandbox.release('on');
  await expect.poll(() => sandbox.requests(path)).toHaveLength(2);
  await expect.element(swapFree).not.toBeChecked();
});

test('an empty account is put away, and its screen closes', async () => {
  open('First steps');
  await button('Archive account').click();
  await button('Archive account').last().click();
  await expect.element(text('Account 20460352 archived successfully')).toBeVisible();
  await expect.poll(routeName).toBe('HomeTab');
});

test('an archive that ends late closes no other screen', async () => {
  const path = '/account/v1/account/archive';
  open('First steps');
  await sandbox.script({ path, held: 'archive' });
  await button('Archive account').click();
  await button('Archive account').last().click();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  rootNavigation.navigate('DepositScreen', {});
  await expect.poll(routeName).toBe('DepositScreen');
  await sandbox.release('archive');
  await expect.element(text('Account 20460352 archived successfully')).toBeVisible();
  expect(routeName()).toBe('DepositScreen');
});

test.each(['new', 'known'])('"Trade" picks the account in a trade tab that is %s', async (tab) => {
  if (tab === 'known') {
    navigateToTab(rootNavigation, 'TradeTab');
    await expect.element(page.getByRole('radio').first()).toBeVisible();
  }
  open('Rupiah');
  await button('Trade').last().click();
  await expect.element(page.getByRole('radio', { name: /Rupiah/ })).toBeChecked();
});

test('an account that could not be loaded can be asked for again', async () => {
  await sandbox.script({ path: '/account/v1/account', status: 500, times: 1 });
  open('Main');
  await pressAlert('cancel');
  await button('Try again').last().click();
  await expect.element(text('Velmora-Real')).toBeInTheDocument();
});
