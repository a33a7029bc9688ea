/*
 * Runs the signed-in app in a browser against a sandbox backend and checks the home tab through
 * what a customer sees and presses. A test scripts the replies it needs before the requests that
 * use them, opens the tab, acts, then polls the screen, the route or the request counts. Held
 * replies let a test choose when an answer arrives, and replies limited by a count let a retry
 * succeed. The session, the stores and the widget places are module-wide, so a logout comes before
 * each test.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { bannerStore } from '@/core/banners/bannerStore';
import { BONUS_150_HOME_ANCHOR, HOME_SCROLL_VIEW_ANCHOR } from '@/core/home/homeAnchors';
import { places } from '@/core/home/places';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { button, tab, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { AppText } from '@/theme';
import { delay } from '@/utils/delay';
// Fills the places before a test takes one.
import '@/app/places';

const accountsPath = '/account/v1/accounts';
const bannersPath = '/contentkit/v1/banners';

beforeEach(() => appState.logout());

/**
 * Signs in and fetches the customer before rendering, then waits for the greeting, so the tab is
 * on screen when a test goes on. The accounts, wallets and banners may still be loading, which is
 * why tests wait for the money themselves.
 */
async function openHome(email = 'demo@velmora.test') {
  await signIn(email);
  await currentUserStore.fetchUser();
  await renderApp('authorized');
  await expect.element(page.getByRole('heading', { name: /^Hello/ })).toBeVisible();
}

/**
 * Throws while React renders it, which is the kind of failure an error boundary can catch.
 */
function BrokenCard(): never {
  throw new Error('an odd record');
}

/**
 * A function and not a constant, because the element exists only once the app has been rendered.
 */
const column = () => document.querySelector(`#${HOME_SCROLL_VIEW_ANCHOR}`) as HTMLElement;

/** Pulls the column down as far as it takes. */
function pullDown() {
  // The events are sent to the scroll view and bubble, so handlers on its ancestors get them too.
  const at = (type: string, clientY: number) =>
    column().dispatchEvent(new MouseEvent(type, { clientX: 200, clientY, bubbles: true }));
  // The pointer goes from 300 to 500, a pull of 200 pixels in two moves.
  at('mousedown', 300);
  at('mousemove', 400);
  at('mousemove', 500);
  at('mouseup', 500);
}

test('shows what the customer has, and leads a deposit to the shown account', async () => {
  await openHome();
  await expect.element(text('$12,480.55')).toBeInViewport();
  await expect.element(text('$10,000')).toBeVisible();
  await tab('Wallets').click();
  await expect.element(text('$2,150')).toBeInViewport();
  await tab('Accounts').click();
  await button('Deposit: Main').click();
  await expect.poll(routeName).toBe('DepositScreen');
  // The deposit screen gets the short transfer model and not the whole account, so one more
  // defined field would fail this match.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    account: {
      id: '580214467',
      type: 'account',
      currency: 'USD',
      isFixRate: false,
      hasDepositBonus: false,
    },
  });
});

test('a customer without anything is offered an account, and no deposit', async () => {
  await sandbox.script({ path: '/wallet/v1/wallets', status: 200, body: { items: [] } });
  await openHome('new@velmora.test');
  await expect.element(text('Open new account').first()).toBeVisible();
  // The deposit must be pressed after the wallets have settled as empty; a press during loading
  // would test another case.
  await expect.poll(() => accountsWalletsStore.isLoadingWallets).toBe(false);
  await button('Deposit').click();
  await text('Make a deposit').click();
  expect(routeName()).toBe('HomeTab');
  await tab('Wallets').click();
  // The accounts sections, which have this button too, have left with their tab, and the wallets
  // section draws nothing for a loaded empty list.
  await expect.element(text('See all')).not.toBeInTheDocument();
  await tab('Accounts').click();
  // The demo section is drawn after the real one, so the last button is its own and the screen
  // gets the demo type.
  await button('Open').last().click();
  await expect.poll(routeName).toBe('CreateAccountScreen');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ type: 'PAAT_DEMO' });
});

test('a deposit opens though the wallets are still on their way', async () => {
  // The wallets reply waits until it is released, so the press below happens with the accounts
  // alone.
  await sandbox.script({ path: '/wallet/v1/wallets', held: 'wallets' });
  await openHome();
  await button('Deposit').click();
  await expect.poll(routeName).toBe('DepositScreen');
  await sandbox.release('wallets');
  await expect.element(page.getByRole('button', { name: /^Deposit to Wallet USD/ })).toBeVisible();
});

test('a demo account is topped up within the limits', async () => {
  await openHome();
  await button('Add balance: Practice').click();
  const amount = page.getByRole('textbox', { name: 'Amount' });
  const limit = text('Limit from 1 to 100,000');
  const confirm = button('Confirm');
  // Each value is one step outside the limits: 100001 is above 100,000 and 0 is below 1.
  for (const refused of ['100001', '0']) {
    await amount.fill(refused);
    await expect.element(limit).toBeVisible();
    await expect.element(confirm).toBeDisabled();
  }
  await amount.fill('255');
  await expect.element(limit).not.toBeInTheDocument();
  await confirm.click();
  // The practice account starts at $10,000, as the first test shows, and 10,000 + 255 = 10,255.
  await expect.element(text('$10,255')).toBeVisible();
  await expect.element(amount).not.toBeInTheDocument();
});

test('a top-up that ends late leaves the next form open', async () => {
  await openHome();
  await sandbox.script({ path: '/account/v1/account/demo-deposit', held: 'top-up', times: 1 });
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await button('Add balance: Practice').click();
  await amount.fill('255');
  await button('Confirm').click();
  // Closes the form while its request is still held; the form opened next must not be taken for
  // the one that sent it.
  await userEvent.keyboard('{Escape}');
  await expect.element(amount).not.toBeInTheDocument();
  await button('Add balance: Practice').click();
  await amount.fill('7');
  await sandbox.release('top-up');
  await expect.element(text('$10,255')).toBeInTheDocument();
  // The new balance shows that the first top-up has ended. The pause gives a late close or reset
  // time to happen, so that the check of the typed 7 means something.
  await delay(400);
  await expect.element(amount).toHaveValue('7');
});

test('a failed load says so, and the next try brings the money', async () => {
  await sandbox.script({ path: accountsPath, status: 500, times: 1 });
  await openHome();
  await pressAlert('cancel');
  await expect.element(text('Something went wrong').first()).toBeVisible();
  // A failed load must not look like an empty list, which would offer a new account to a customer
  // who may have one.
  expect(text('Open new account').query()).toBeNull();
  // The real and the demo section both draw the failed card, as they share one failure flag, so
  // there is more than one such button.
  await button('Try again').first().click();
  await expect.element(text('$12,480.55')).toBeVisible();
});

test('loads the customer first when the sign-in could not', async () => {
  await signIn('demo@velmora.test');
  await sandbox.script({ path: '/user/v1/user', status: 500, times: 2 });
  await renderApp('authorized');
  await button('Try again').first().click();
  await expect.element(text('Hello, Maya')).toBeVisible();
  await expect.element(text('$12,480.55')).toBeVisible();

  // Emptying both stores puts the app back to having neither customer nor money, so the pull has
  // to bring both.
  currentUserStore.clear();
  accountsWalletsStore.clear();
  pullDown();
  await expect.element(text('Hello, Maya')).toBeVisible();
  await expect.element(text('$12,480.55')).toBeVisible();
});

test('a pull brings the money again, a return to the tab the promotions', async () => {
  await openHome();
  await expect.element(text('$12,480.55')).toBeVisible();
  // The pair is accounts requests, then banners requests. It goes from [1, 1] to [2, 1] on a pull,
  // which does not ask for banners, and to [2, 2] on the return, which does ask for them but loads
  // no accounts again.
  const counts = async () => [
    (await sandbox.requests(accountsPath)).length,
    (await sandbox.requests(bannersPath)).length,
  ];
  await expect.poll(counts).toEqual([1, 1]);
  pullDown();
  await expect.poll(counts).toEqual([2, 1]);
  await tab('Payments').click();
  await tab('Home').click();
  await expect.poll(counts).toEqual([2, 2]);
});

test('promotions follow the backend, and what is closed stays closed until the sign-out', async () => {
  await openHome();
  await expect.element(text('Velmora Partner Contest')).toBeVisible();
  await expect.element(text('Get up to 50% extra')).toBeVisible();
  for (const name of ['Close', 'Close: Make a deposit', 'Close: Open a trading platform']) {
    await button(name).click();
  }
  expect(text('Deposit bonus').query()).toBeNull();
  expect(page.getByRole('heading', { name: 'Trade' }).query()).toBeNull();
  await tab('Wallets').click();
  await button('Close').click();
  expect(text(/^A wallet is/).query()).toBeNull();

  // From here the banners request fails, and the contest card must go with the promotions instead
  // of staying from the earlier reply.
  await sandbox.script({ path: bannersPath, status: 500 });
  await bannerStore.fetchBanners();
  await tab('Accounts').click();
  expect(text('Velmora Partner Contest').query()).toBeNull();

  const cards = ['makeDeposit', 'openTradingPlatform', 'walletsInfoBanner'] as const;
  // These three flags mean "shown" and default to true, so closing stores false. The deposit bonus
  // flag below means "closed" and is stored as true.
  expect(cards.map((key) => appState.getBoolean(key, true))).toEqual([false, false, false]);
  expect(appState.getBoolean('didCloseDepositBonusWidget')).toBe(true);
});

test('a card that can not be drawn is left out, and the tab stays', async () => {
  const { gift } = places.homeWidgets;
  // The places object is shared by the tests in this file, so the real gift loader is put back
  // even when the test fails.
  onTestFinished(() => {
    places.homeWidgets.gift = gift;
  });
  // Returns an element instead of throwing itself: HomeTab calls render during its own drawing,
  // outside the boundary, while BrokenCard throws inside it.
  const render = vi.fn(() => <BrokenCard />);
  places.homeWidgets.gift = async () => () => ({ render });
  await openHome();
  // Makes sure the broken card was really tried before the rest of the tab is checked.
  await expect.poll(() => render).toHaveBeenCalled();
  await expect.element(text('$12,480.55')).toBeVisible();
  await tab('Payments').click();
  await expect.poll(routeName).toBe('PaymentsTab');
});

test('an odd account keeps its card, with what can be read of it', async () => {
  const odd = { type: 'PAAT_REAL', status: 'PAAS_ACTIVE', balance: '70', tariffName: 'pro' };
  // One record is null and the other has a number for its platform and an object for its name; the
  // balance "70" and the tariff "pro" must still reach the card.
  const items = [null, { ...odd, platform: 5, name: { en: 'Main' } }];
  await sandbox.script({ path: accountsPath, status: 200, body: { items } });
  await sandbox.script({ path: bannersPath, status: 200, body: { items: [null] } });
  await openHome();
  await expect.element(text('$70')).toBeVisible();
  await expect.element(text('Pro')).toBeVisible();
});

test('a tab that can not be drawn asks anew when the customer tries again', async () => {
  // An object where a list belongs stops the whole tab from being drawn. The odd reply comes once,
  // so the retry gets a good one.
  await sandbox.script({ path: bannersPath, status: 200, body: { items: {} }, times: 1 });
  await signIn('demo@velmora.test');
  await renderApp('authorized');
  await button('Try again').click();
  await expect.element(text('Velmora Partner Contest')).toBeVisible();
  await expect.element(text('$12,480.55')).toBeVisible();
});

test('other screens scroll to a bonus card that another feature has put in its place', async () => {
  const refresh = vi.fn();
  // A place holds an async loader that gives a function, and that function gives the render and
  // refresh that HomeTab uses.
  places.homeWidgets.bonus150 = async () => () => ({
    render: () => (
      <AppText nativeID={BONUS_150_HOME_ANCHOR} style={{ height: 900 }}>
        Day 3 of 5
      </AppText>
    ),
    refresh,
  });
  await openHome();
  await expect.poll(() => refresh).toHaveBeenCalledTimes(1);
  // The event names the bonus that was closed, and the tab refreshes the other one: bonus111
  // brings the second refresh here, while bonus150 below leaves the count at 2.
  emitter.emit('bonus111Closed', { source: 'bonus111' });
  await expect.poll(() => refresh).toHaveBeenCalledTimes(2);
  emitter.emit('bonus111Closed', { source: 'bonus150' });
  expect(refresh).toHaveBeenCalledTimes(2);

  await expect.element(text('$12,480.55')).toBeVisible();
  await tab('Wallets').click();
  await expect.element(text('Day 3 of 5')).not.toBeInTheDocument();
  // This tariff leads to no switch of tab, so the card stays undrawn. The next one has to change
  // to the accounts tab before it can scroll.
  emitter.emit('scrollToBonusOnHomePage', { tariffName: 'standard' });
  expect(text('Day 3 of 5').query()).toBeNull();
  emitter.emit('scrollToBonusOnHomePage', { tariffName: 'Bonus 150' });
  const card = text('Day 3 of 5');
  await expect.element(card).toBeInViewport();
  // With 0 digits the tops may differ by less than half a pixel, which leaves room for rounding in
  // the scroll position.
  await expect
    .poll(() => card.element().getBoundingClientRect().top - column().getBoundingClientRect().top)
    .toBeCloseTo(0, 0);
});
