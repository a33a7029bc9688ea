/*
 * Opens the copy trading tab and a strategy's details while the backend answers with almost empty
 * objects, and checks that each view visited still draws. The answers are scripted by path before
 * any of these screens is opened. The test then moves from tab to tab, and read both waits for a
 * view and searches the page for traces of missing values.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { navigateToTab, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { button } from '@/testing/finders';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';

/** The least that the backend may answer. */
const answers = {
  '/vuzeduvoz/v1/investor/info': {
    activeSubscriptions: [{ subscriptionID: '1' }, { subscriptionID: '2', copyingAccount: {} }],
    closedSubscriptions: [{ subscriptionID: '3' }],
    subscriptionDrafts: [{ draftID: '4' }],
  },
  '/vuzeduvoz/v1/investor/performance-filters': {},
  '/vuzeduvoz/v1/investor/performance': {},
  '/vuzeduvoz/v1/trader/strategies': { items: [{ strategyID: '5', title: 'Bare' }] },
  '/vuzeduvoz/v2/trader/statistics': {},
  '/vuzeduvoz/v1/trader/financial-operations': { items: [{ strategyName: 'Bare' }] },
  '/vuzeduvoz/v1/strategies': { items: [{ strategyID: '5', strategyTitle: 'Bare' }] },
  '/vuzeduvoz/v1/strategy': {
    strategyID: '5',
    strategyTitle: 'Bare',
    subscriptions: [{ subscriptionID: '1' }],
  },
  '/vuzeduvoz/v1/strategy/performance': {},
  '/vuzeduvoz/v1/strategy/trading-operations': { items: [{ symbol: 'EURUSD' }] },
  '/vuzeduvoz/v1/strategy/balance-operations': { items: [{}] },
};

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
  // The app is rendered first but stays off the copy trading tab, so its requests meet these
  // answers.
  for (const [path, body] of Object.entries(answers)) {
    await sandbox.script({ path, status: 200, body });
  }
});

/**
 * Waiting for the text comes first, or the search could run on the view before. The last match is
 * taken because a text such as "Bare" may stand in several places.
 */
async function read(sight: string | RegExp) {
  await expect.element(page.getByText(sight).last()).toBeVisible();
  // Takes up to 40 characters on either side of the find, so a failure shows where the value
  // leaked. Without a find, exec gives null and the optional access turns that into the expected
  // undefined.
  expect(/.{0,40}(undefined|NaN|null).{0,40}/.exec(document.body.textContent)?.[0]).toBeUndefined();
}

test('every part stands, whatever the backend leaves out', async () => {
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  navigateToTab(rootNavigation, 'VuzeduvozTab');
  await read('Closed copies');
  // They lead to a strategy that is gone.
  for (const name of ['Finish draft', 'Strategy details']) {
    await expect.element(button(name).first()).toBeDisabled();
  }
  await tab('Trader Area');
  await read('Bare');
  await tab('Financial history');
  await read('Bare');
  await tab('Statistics');
  await read('20');
  await tab('All strategies');
  await read('Bare');
  rootNavigation.navigate('StrategyDetailScreen', { item: { strategyID: '5' } });
  await read('Performance');
  await tab('Strategy history');
  await read('EURUSD');
  // Pressing the operation opens its details, which have to be closed before the next tab is
  // pressed.
  await page.getByText('EURUSD').click();
  await read('Swap');
  await page.getByRole('button', { name: 'Close' }).click();
  await tab('Balance operations');
  // The only balance operation is an empty object, so its row has to fall back to this text.
  await read('N/A');
});
