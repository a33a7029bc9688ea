import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { openAlerts } from '@/platform/alert';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { button, field } from '@/testing/finders';
import { render } from '@/testing/render';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn, signInDemo } from '@/testing/session';
import { worthOf } from './GiftCovertCrownsOrderForm';
import { GistListItem } from './GistListItem';
import { giftStore } from './giftStore';
import { type Gift, giftsApi } from './giftsApi';
import { ZuziziroStore } from './ZuziziroStore';

const orders = async () =>
  (await sandbox.requests('/gift-shop/v1/order-gift')).map(({ headers }) => headers);

async function start(email = 'demo@velmora.test') {
  appState.logout();
  await signIn(email);
  await currentUserStore.fetchUser();
  await giftStore.fetchWidgetData();
  if (!navigationRef.isReady()) await renderApp('authorized');
}

const openGift = (giftId: string) => rootNavigation.navigate('GiftDetailsScreen', { giftId });

test('whoever has not joined is asked to, and joins once', async () => {
  await start('amira@velmora.test');
  rootNavigation.navigate('ZuziziroScreen');
  await button('Velmora T-shirt').click();
  await sandbox.script({ path: '/gift-shop/v1/register', drop: 'after', times: 1 });
  await button('Got it').click();
  await expect.element(page.getByText('2.00').last()).toBeVisible();
  expect(await sandbox.requests('/gift-shop/v1/register')).toHaveLength(1);
  expect(openAlerts.list).toHaveLength(0);
});

test('whoever comes next joins at once, though the last customer’s call goes on', async () => {
  const path = '/gift-shop/v1/register';
  await start('amira@velmora.test');
  await sandbox.script({ path, held: 'joining', times: 1 });
  giftStore.joinNow();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  appState.logout();
  await signIn('new@velmora.test');
  expect(await giftStore.joinNow()).toBe(true);
  expect(giftStore.giftData?.balance).toBe('2.00');
  const keys = (await sandbox.requests(path)).map(({ headers }) => headers['idempotency-key']);
  expect(keys[1]).not.toBe(keys[0]);
  await sandbox.release('joining');
});

test('a target is changed only after a yes', async () => {
  await start();
  rootNavigation.navigate('ZuziziroScreen');
  await button('Velmora T-shirt').click();
  await button('Target').click();
  await button('No').click();
  expect(giftStore.giftData?.targetGift?.giftID).toBe('watch');
  await button('Velmora T-shirt').click();
  await button('Target').click();
  await sandbox.script({ path: '/gift-shop/v1/target-gift', drop: 'after', times: 1 });
  await button('Yes').click();
  await expect.poll(() => giftStore.giftData?.targetGift?.giftID).toBe('shirt');
  expect(openAlerts.list).toHaveLength(0);
});

test('a target chosen before the gifts have come is not taken for an empty shop', async () => {
  await start();
  expect(await giftStore.setAsTarget({ id: 'mug' })).toBe(true);
  expect(giftStore.isGiftsLoading).toBe(true);
});

test('a refused order keeps what was typed, and goes out anew', async () => {
  await start();
  openGift('mug');
  await field('Postal code').fill('10115');
  await field('Address').fill('Nowhere');
  await button('Order now').first().click();
  await button('Confirm').click();
  await expect.element(page.getByText('We can’t deliver to this address.')).toBeVisible();

  await field('Address').fill('Long Street 5');
  await button('Order now').first().click();
  await button('Confirm').click();
  await expect.element(page.getByText('Thank you!')).toBeVisible();
  const [refused, placed] = (await orders()).map((headers) => headers['idempotency-key']);
  expect(placed).not.toBe(refused);
  expect(giftStore.giftData?.balance).toBe('16.50');
});

test('a gift that was ordered unheard is not ordered twice because its address is corrected', async () => {
  await start();
  openGift('mug');
  await field('Postal code').fill('10115');
  await field('Address').fill('Long Street');
  await button('Order now').first().click();
  const path = '/gift-shop/v1/order-gift';
  await sandbox.script({ path, times: 1, drop: 'after', held: 'order' });
  await button('Confirm').click();
  await expect.poll(orders).toHaveLength(1);
  await sandbox.script({ path: '/gift-shop/v1/history-operations', drop: 'before' });
  await sandbox.release('order');
  await pressAlert('cancel');
  await sandbox.clearScripts();
  await field('Address').fill('Long Street 5');
  await button('Order now').first().click();
  await button('Confirm').click();
  expect((await shownAlert()).title).toBe('This has gone through once');
  await pressAlert('leave');
  expect(await orders()).toHaveLength(1);
});

test('Crowns are exchanged from the least amount on', async () => {
  await start();
  openGift('cash');
  await field('52 crowns').fill('3');
  await button('Order now').last().click();
  await expect.element(page.getByText('At least 4 Crowns')).toBeVisible();
  await field('52 crowns').fill('5');
  await expect.element(field('USD')).toHaveValue('2.5');
  await button('Order now').last().click();
  await button('Yes').click();
  await expect.element(page.getByText('Done!')).toBeVisible();
  expect(giftStore.giftData?.balance).toBe('19.50');
  expect(accountsWalletsStore.findWalletByCurrency('USD')?.balance).toBe('2152.50');
});

test.each([
  [5, { crownsAmount: '10', targetAmount: '5.00', minCrownsAmount: 1 }, '2.5'],
  [1, { crownsAmount: 3, targetAmount: 1, minCrownsAmount: 1 }, '0.3'],
  [1, { crownsAmount: 0, targetAmount: 1, minCrownsAmount: 1 }, ''],
])('%s Crowns are worth what the rate says', (crowns, rate, worth) => {
  expect(worthOf(crowns, rate)).toBe(worth);
});

test('an exchange that is refused says why, also when the Crowns were spent elsewhere', async () => {
  await start();
  openGift('cash');
  await field('52 crowns').fill('5');
  await giftsApi.orderGift({ giftID: 'cash', crownsAmount: '22' });
  await button('Order now').last().click();
  await button('Yes').click();
  await expect.element(page.getByText('You don’t have that many Crowns.')).toBeVisible();
});

test('the Crowns on the home tab and their history are asked for once', async () => {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
  await expect.element(page.getByText('24.50').first()).toBeVisible();
  rootNavigation.navigate('ZuziziroScreen', { scrollToHistories: true });
  await expect.element(page.getByText('-8.00')).toBeVisible();
  const paths = (await sandbox.requests()).map(({ path }) => path);
  const before = paths.slice(0, paths.indexOf('/gift-shop/v1/gifts'));
  expect(before.filter((path) => path === '/gift-shop/v1/widget')).toHaveLength(1);
  expect(paths.filter((path) => path === '/gift-shop/v1/history-operations')).toHaveLength(1);
});

test('the newest filter of the history wins', async () => {
  await start();
  const store = new ZuziziroStore();
  const path = '/gift-shop/v1/history-operations';
  await sandbox.script({ path, held: 'slow', times: 1 });
  store.setSelectedZuziziroPresentationType('history');
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  store.toggleSelectedHistoryTabs('DEBITED');
  await expect
    .poll(() => store.historyOperations.map(({ crowns }) => crowns))
    .toEqual(['-8.00', '-3.00']);
  await sandbox.release('slow');
  await giftStore.fetchWidgetData();
  expect(store.historyOperations).toHaveLength(2);
});

test('a gift may cost all the Crowns that the customer has, and no more', async () => {
  await start();
  expect(giftStore.isReachedBalanceForGift('24.50')).toBe(true);
  expect(giftStore.isReachedBalanceForGift('24.51')).toBe(false);
});

test('a digital gift that names no price costs 0 Crowns', async () => {
  const gift = { id: 'wallpaper', title: 'Wallpapers', label: 'Digital' } as Gift;
  render(<GistListItem item={gift} />);
  await expect.element(page.getByText('0', { exact: true })).toBeVisible();
  expect(giftStore.isReachedBalanceForGift(gift.price)).toBe(true);
});
