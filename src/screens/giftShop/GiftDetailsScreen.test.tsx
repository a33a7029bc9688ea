/*
 * Drives the gift page in a browser against the sandbox, with several orders whose answer comes
 * late or gets lost. Each test starts from a new demo session with user and shop data loaded, then
 * presses through the page and checks what is shown, and in places the balance or the number of
 * requests. Scripts that hold a request let a test act while it is under way, so they are set
 * before the press that sends it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { toastHost } from '@/platform/toast';
import { pressAlert } from '@/testing/alerts';
import { chooseFile, picture } from '@/testing/chooseFile';
import { button } from '@/testing/finders';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { delay } from '@/utils/delay';
import { giftStore } from './giftStore';

const path = '/gift-shop/v1/order-gift';
const address = page.getByRole('textbox', { name: 'Address' });

// The order matters: the form copies name, phone and country from the fetched user when the page
// mounts, and it appears only if the fetched balance reaches the price.
beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
  await giftStore.fetchWidgetData();
});

/**
 * The app is rendered only while no navigation is ready; a later call moves within the running
 * app.
 */
async function openGift(giftId: string) {
  if (!navigationRef.isReady()) await renderApp('authorized');
  rootNavigation.navigate('GiftDetailsScreen', { giftId });
}

/**
 * Two fields are enough because the others are filled from the demo user. 'Order now' stands both
 * above and below the form, hence first().
 */
async function orderMug() {
  await page.getByRole('textbox', { name: 'Postal code' }).fill('40111');
  await address.fill('Jl. Sunda 14');
  await button('Order now').first().click();
  await button('Confirm').click();
}

test('an order whose answer got lost is found in the order history', async () => {
  await openGift('mug');
  await sandbox.script({ method: 'POST', path, drop: 'after', times: 1 });
  await orderMug();
  await expect.element(button('Order history')).toBeVisible();
  expect(giftStore.giftData?.balance).toBe('16.50');
  // A single request shows that the order was looked up and not sent again.
  expect(await sandbox.requests(path)).toHaveLength(1);
});

/** Its answer gets lost, and the order history fails as often as it is looked at. */
async function loseMug() {
  await openGift('mug');
  // Holding the answer keeps the order under way until the history is set to fail. Released any
  // earlier, the lookup could still succeed.
  await sandbox.script({ method: 'POST', path, drop: 'after', times: 1, held: 'order' });
  await orderMug();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  await sandbox.script({ path: '/gift-shop/v1/history-operations', status: 500 });
  await sandbox.release('order');
  await expect.element(page.getByText("We don't know yet whether")).toBeVisible();
  await pressAlert('cancel');
}

test('an order of unknown outcome is the same one when the gift is opened again', async () => {
  await loseMug();
  await expect.element(address).toHaveValue('Jl. Sunda 14');

  rootNavigation.goBack();
  // The old page has to be gone, or the next text could land in its fields.
  await expect.element(address).not.toBeInTheDocument();
  await sandbox.clearScripts();
  await openGift('mug');
  await orderMug();
  await pressAlert('leave');
  await expect.element(button('Order history')).toBeVisible();
  // One mug has been paid for, although Confirm was pressed twice.
  expect(giftStore.giftData?.balance).toBe('16.50');
});

test('who wants a second gift after an order of unknown outcome gets it', async () => {
  await loseMug();
  await sandbox.clearScripts();
  await orderMug();
  await pressAlert('again');
  await expect.element(button('Order history')).toBeVisible();
  // The mug costs 8: the balance is 16.50 after the first order and 8.50 after the second.
  expect(giftStore.giftData?.balance).toBe('8.50');
});

test('the target claimed on the page of another gift brings its own form into view', async () => {
  await giftStore.setAsTarget({ id: 'mug' });
  await openGift('shirt');
  await button('Claim your gift').click();
  await expect.element(page.getByRole('heading', { name: 'Morning session mug' })).toBeVisible();
  // Postal code and address are still empty, so this press scrolls to the form instead of asking
  // for confirmation.
  await button('Order now').first().click();
  await expect.element(page.getByRole('heading', { name: 'Order your gift' })).toBeInViewport();
});

test('a target that is sold out says so when it is claimed', async () => {
  await giftStore.setAsTarget({ id: 'mug' });
  // With this availability and no giftType, the gift has neither a form nor an order without one,
  // so pressOrder ends in the toast.
  const mug = { id: 'mug', title: 'Mug', price: 8, orderAvailability: 'NOT_AVAILABLE' };
  await sandbox.script({ path: '/gift-shop/v1/gift', status: 200, body: mug });
  await openGift('mug');
  await button('Claim your gift').click();
  await expect.element(page.getByText('This gift isn’t available right now')).toBeVisible();
});

test('two taps send one screenshot of a review, and a lost answer is read back', async () => {
  await sandbox.script({ method: 'POST', path, drop: 'after', times: 1 });
  await openGift('review');
  const screenshot = await picture('review.jpg');
  // The chooser opens within the press.
  await Promise.all([chooseFile(screenshot), button('Upload screenshot').click()]);
  const remove = button('Delete: review.jpg');
  await expect.element(remove).toBeVisible();
  await sandbox.script({ path: '/gift-shop-files/v1/review', held: 'upload', times: 1 });
  // The upload is held, so the second click falls while the first is still at work.
  await button('Send').dblClick();
  // What is on its way can't be taken back.
  await remove.click({ force: true });
  await expect.element(remove).toBeVisible();
  await sandbox.release('upload');
  await expect.element(button('Order history')).toBeVisible();
  expect(await sandbox.requests('/gift-shop-files/v1/review')).toHaveLength(1);
});

test('a template is called downloaded only when a place for it was chosen', async () => {
  const save = vi.spyOn(AppModuleManager, 'saveDownloadedFile').mockResolvedValueOnce('dismissed');
  await openGift('wallpaper');
  await button('Download').click();
  await expect.poll(() => save).toHaveBeenCalledOnce();
  await save.mock.results[0]?.value;
  // All that follows the answer has run then.
  await delay(0);
  // A toast that must not come can't be waited for, so the host is read directly.
  expect(toastHost.shown?.props.title).not.toBe('File downloaded');

  save.mockResolvedValueOnce('saved');
  await button('Download').click();
  await expect.element(page.getByText('File downloaded')).toBeVisible();
});

test('whoever left the gift before it was ordered finds the history, and the way home', async () => {
  await openGift('mug');
  await sandbox.script({ method: 'POST', path, held: 'order', times: 1 });
  await orderMug();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  rootNavigation.goBack();
  await expect.element(address).not.toBeInTheDocument();
  await sandbox.release('order');
  await button('Order history').click();
  // The history stands right above the tabs, so going back from it leads home and not to the gift.
  await expect
    .poll(() => rootNavigation.getState().routes.map(({ name }) => name))
    .toEqual(['AppTabs', 'ZuziziroScreen']);
});

test('what has become of an order is not told to the next customer', async () => {
  await openGift('mug');
  const gifts = '/gift-shop/v1/gifts';
  const before = (await sandbox.requests(gifts)).length;
  // Holds the refresh that follows the order, so that the customer changes in the middle of it.
  await sandbox.script({ path: gifts, held: 'gifts', times: 1 });
  await orderMug();
  await expect.poll(() => sandbox.requests(gifts)).toHaveLength(before + 1);
  appState.logout();
  await signInDemo();
  await sandbox.release('gifts');
  await expect.poll(async () => (await sandbox.requests(gifts)).at(-1)?.status).toBe(200);
  // Leaves time for a late sheet to open before its absence is checked.
  await delay(200);
  expect(button('Order history').query()).toBeNull();
});
