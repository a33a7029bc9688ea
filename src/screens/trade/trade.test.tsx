/*
 * Plays a trader's way through the trade tab in a real browser: picking an account, opening the
 * web terminal on it, changing it there, and the buttons that lead elsewhere. Each test starts
 * from a new demo sign-in on the trade tab. Steps are taken through accessible roles and names,
 * while the emitter and the navigation helpers stand for other parts of the app that ask for an
 * account. Tests that need particular accounts script the answer of the accounts request, then
 * leave the tab and return to it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { openTraderAccountOpenBottomSheet } from '@/components/trading/openTraderAccountOpenBottomSheet';
import { emitter } from '@/core/navigation/emitter';
import { navigateToTab, navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { openTradeTab } from '@/core/trading/openTradeTab';
import { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import { links } from '@/platform/links';
import { button, heading } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';

const path = '/account/v1/active-accounts';

/**
 * Searches the page by the radio's spoken name. Radios inside the sheet are looked up through
 * `chooser`, so that the two lists aren't mixed up.
 */
const account = (name: RegExp) => page.getByRole('radio', { name });
const chooser = page.getByRole('dialog', { name: 'Select a MetaTrader account' });
/**
 * Without a terminal this gives an empty text, so a check fails on the address and not on a
 * missing element.
 */
const terminal = () => document.querySelector('iframe')?.src ?? '';

/**
 * A login in the addresses below is the id without its first digit: 580214467 signs in as
 * 80214467, and 520457718 as 20457718.
 */
const main = '580214467';
const gold = '580219031';
const rupiah = '520457718';

// Signing out comes first, so that the session of the test before doesn't reach the next one.
beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
  navigateToTab(rootNavigation, 'TradeTab');
});

/**
 * Leaves the terminal open on Main and already listening to the emitter. Tests that emit right
 * afterwards depend on that second part.
 */
async function openTerminal() {
  await account(/^\$12,480.55/).click();
  await button('Continue').click();
  await button('Trade in app').click();
  await expect.element(heading('Main')).toBeVisible();
  // It hears of other accounts a moment after it is drawn.
  const onHandled = vi.fn();
  // An event emitted before anybody listens is lost, so every round of the poll emits again. All
  // rounds share one mock, and a single handled event ends the wait.
  await expect
    .poll(() => {
      emitter.emit('checkActiveTraderSession', { onHandled });
      return onHandled;
    })
    .toHaveBeenCalled();
}

test('an account is traded in the app, and changed there for another', async () => {
  await expect.element(account(/12,480.55.*Main Real account MT5 Pro$/)).toBeVisible();
  await expect.element(account(/Rupiah Real account MT4 Standard, Rate 1:10,000$/)).toBeVisible();
  await expect.element(button('Continue')).toBeDisabled();
  await openTerminal();
  expect(terminal()).toMatch(
    /terminal-real\/terminal\?mode=connect&marketwatch=.*&login=80214467$/,
  );

  // A choice in the sheet counts only after Continue. Escape drops Rupiah, and the reopened sheet
  // has Main checked again.
  await button('Change account').click();
  await chooser.getByRole('radio', { name: /Rupiah/ }).click();
  await userEvent.keyboard('{Escape}');
  await button('Change account').click();
  await expect.element(chooser.getByRole('radio', { name: /Main/ })).toBeChecked();
  // The checked account is a real one, so the demo tab starts with nothing to continue with.
  await chooser.getByRole('tab', { name: 'Demo' }).click();
  await expect.element(chooser.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await chooser.getByRole('radio', { name: /Practice/ }).click();
  await chooser.getByRole('button', { name: 'Continue' }).click();
  await expect.element(heading('Practice')).toBeVisible();
  // The demo address has no `marketwatch` part: the login must follow `mode=connect` directly.
  expect(terminal()).toMatch(/terminal-demo\/terminal\?mode=connect&login=90033120$/);
});

test('MetaTrader 4 is left to its own app, and the terminal keeps its account', async () => {
  // Mocked, so that the browser isn't sent to an address it can't open, and the address can be
  // read from the call.
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  await openTerminal();
  await button('Change account').click();
  await chooser.getByRole('radio', { name: /Rupiah/ }).click();
  await chooser.getByRole('button', { name: 'Continue' }).click();
  await button('Go to MT4').click();
  expect(open).toHaveBeenCalledWith('metatrader4://account?server=Velmora-Real&login=20457718');
  // The MT4 account was handed over by link, so the terminal behind the sheet must still show the
  // account it had.
  await expect.element(heading('Main')).toBeVisible();
});

test('others pick the account: the list shows it, an open terminal offers it', async () => {
  await expect.element(account(/Main/)).toBeVisible();
  // Nothing is pressed here: the event alone must check the account in the list.
  emitter.emit('changeActiveTrader', rupiah);
  await expect.element(account(/Rupiah/)).toBeChecked();
  await expect
    .element(page.getByRole('tab', { name: 'Real' }))
    .toHaveAttribute('aria-selected', 'true');

  await openTerminal();
  // Three events in a row, with no wait between them. The first names the account that is already
  // open. Of the two offers that follow, the earlier one, gold, must stay in the sheet.
  emitter.emit('changeActiveTrader', main);
  emitter.emit('showTraderAccountSelector', { selectedAccountId: gold });
  emitter.emit('showTraderAccountSelector', { selectedAccountId: rupiah });
  await expect.element(chooser.getByRole('radio', { name: /Gold/ })).toBeChecked();
});

test('of many accounts the picked one is on screen, and named before it is traded', async () => {
  // A store of the test's own, used to get one genuine account as a pattern. The thirty copies
  // differ in id and name alone.
  const store = new TraderChooseAccountStore();
  await store.fetchAccounts();
  const items = Array.from({ length: 30 }, (_, index) => ({
    ...store.tradeAccounts[0],
    accountID: String(index),
    name: `Number ${index}`,
  }));
  await sandbox.script({ path, status: 200, body: { items } });
  rootNavigation.navigate('TransactionsScreen');
  await expect.poll(routeName).toBe('TransactionsScreen');
  // Number 28 is the last but one of 30, so it is in the viewport only if the list has scrolled to
  // it.
  openTradeTab(rootNavigation, '28');
  await expect.element(account(/Number 28/)).toBeInViewport();
  await button('Continue').click();
  // The `s` flag lets the dot cross line breaks, since the name and the sentence may stand on
  // separate lines.
  await expect.element(page.getByText(/Number 28.*You can trade/s)).toBeVisible();
  await button('Trade in app').click();
  await button('Change account').click();
  await expect.element(chooser.getByRole('radio', { name: /Number 28/ })).toBeInViewport();
});

test('a page outside the tab opens the terminal, and finds it again', async () => {
  const store = new TraderChooseAccountStore();
  await store.fetchAccounts();
  // Starts from the transactions each time, so that the request comes from outside the tab even
  // when the terminal is already open.
  const tradeInApp = async (id: string) => {
    const found = store.tradeAccounts.find(({ accountID }) => accountID === id);
    // Fails with the id in the message, and narrows the type for the call below.
    if (!found) throw new Error(`There is no account ${id}`);
    rootNavigation.navigate('TransactionsScreen');
    await expect.poll(routeName).toBe('TransactionsScreen');
    openTraderAccountOpenBottomSheet(found, rootNavigation, store, {
      useActiveTraderSession: true,
    });
    await button('Trade in app').click();
    await expect.poll(routeName).toBe('TraderWebViewScreen');
  };
  await tradeInApp(main);
  await expect.element(heading('Main')).toBeVisible();
  // The same account again: the terminal comes back without a question. Another account, as gold
  // below, has to be confirmed in the sheet first.
  await tradeInApp(main);
  expect(chooser.query()).toBeNull();
  await tradeInApp(gold);
  await expect.element(chooser.getByRole('radio', { name: /Gold/ })).toBeChecked();
  await chooser.getByRole('button', { name: 'Continue' }).click();
  await expect.element(heading('Gold & oil')).toBeVisible();
  // Back leads to the account list, not to the transactions from which the terminal was opened.
  await button('Back').click();
  await expect.poll(routeName).toBe('TraderChooseAccountScreen');
});

test('each kind of account has its own button', async () => {
  await account(/Practice/).click();
  await button('Add balance').click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('250');
  await button('Confirm').click();
  // The radio's name begins with the balance, so this waits for the list to show the added 250.
  await expect.element(account(/^\$10,250/)).toBeVisible();

  const active = {
    state: 'ACCOUNT_STATE_ACTIVE',
    platform: 'PAAP_MT5',
    balance: '1',
    currency: 'USD',
  };
  const items = [
    { ...active, accountID: '1', name: 'Bonus', type: 'ACCOUNT_TYPE_REAL', tariffName: 'bonus150' },
    {
      ...active,
      accountID: '2',
      name: 'Cup',
      type: 'ACCOUNT_TYPE_DEMO_CONTEST',
      demoContestInfo: { name: 'spring-cup', startsTs: 0, endsTs: 86_400 },
    },
  ];
  await sandbox.script({ path, status: 200, body: { items } });
  const scrolled = vi.fn();
  // Listens before the button is pressed, as the event is sent once.
  emitter.on('scrollToBonusOnHomePage', scrolled);
  navigateToTab(rootNavigation, 'HomeTab');
  await expect.poll(routeName).toBe('HomeTab');
  navigateToTab(rootNavigation, 'TradeTab');
  await account(/Bonus Real/).click();
  await button('More').click();
  await expect.poll(routeName).toBe('HomeTab');
  // The event follows the change of tab by half a second, so it can't be expected at once.
  await vi.waitFor(() => expect(scrolled).toHaveBeenCalledWith({ tariffName: 'bonus150' }));

  navigateToTab(rootNavigation, 'TradeTab');
  await account(/Cup Demo/).click();
  await button('Go to contest').click();
  await expect.poll(routeName).toBe('ContestDetailsScreen');
  // Only the contest's name travels on; its start and end stay behind.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    contest: { contestName: 'spring-cup' },
  });
});
