/*
 * Drives the strategy page in a browser as the demo customer, and checks both what is shown and
 * what was sent to the sandbox. Each test begins with a new sign-in and a newly rendered app, then
 * opens a strategy by its ID. Scripted answers stand in for the sandbox's usual ones; a held
 * answer waits until it is released by name, which leaves time to look at the page between press
 * and response. One test needs no page and checks the pending counters against a mocked clock.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { isResponseError } from '@/core/api/apiErrors';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { button, heading, tab } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { vuzeduvozApi } from '../vuzeduvozApi';
import { PendingStrategyCounters } from './pendingStrategyCounters';

/**
 * The beginning of the request paths that the tests script and count.
 */
const path = '/vuzeduvoz/v1/strategy';
/** The demo customer copies the first two; the traders of the second and the last keep their lists for investors. */
const strategies = {
  'Silk Road Gold': '3100',
  'Steady Harbour': '3107',
  'Kestrel Scalper': '3135',
};

/**
 * Matched by its beginning, since what follows the colon may change. The locator looks for the
 * element anew at each use, so it can be shared by tests that render the app again.
 */
const likes = page.getByRole('checkbox', { name: /^Likes: / });

// The old session ends first, so that no test goes on with the customer of the one before; the app
// is rendered once the new one is signed in.
beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
});

/**
 * Waits for the heading, so that the steps after it find a loaded page.
 */
async function open(name: keyof typeof strategies) {
  rootNavigation.navigate('StrategyDetailScreen', { item: { strategyID: strategies[name] } });
  await expect.element(heading(name)).toBeVisible();
}

/**
 * Asks the API directly, past the page. A failure comes back as a value, and is thrown here so
 * that a test stops at the cause and not at a missing field.
 */
async function answerFor(name: keyof typeof strategies) {
  const answer = await vuzeduvozApi.fetchInvestorStrategy(strategies[name]);
  if (isResponseError(answer)) throw answer;
  return answer.data;
}

test('a like turns at once, and stays as it was turned last; the count stays with it', async () => {
  await open('Silk Road Gold');
  await expect.element(likes).toBeChecked();
  // Read before the first press, as the base for both later counts: one less after the first
  // press, the same again after the second.
  const count = Number(likes.element().textContent);
  // Holds the first request alone, so the second press comes while the first is still unanswered.
  await sandbox.script({ path: `${path}/like`, held: 'like', times: 1 });
  await likes.click();
  await expect.element(likes).not.toBeChecked();
  await expect.element(likes).toHaveTextContent(String(count - 1));
  await likes.click();
  await expect.element(likes).toBeChecked();
  await sandbox.release('like');
  // The bodies in the order they were sent. The match also fixes their number: exactly two
  // requests, the last one with the state that was pressed last.
  const sent = async () => (await sandbox.requests(`${path}/like`)).map(({ body }) => body);
  await expect.poll(sent).toMatchObject([{ isLiked: false }, { isLiked: true }]);
  await expect.element(likes).toHaveTextContent(String(count));
  // The backend must have ended up with the last press too, not just the page.
  expect(await answerFor('Silk Road Gold')).toMatchObject({ isLiked: true });
});

test('a like that is refused is taken back', async () => {
  await open('Silk Road Gold');
  // The body is empty, so the sentence expected below cannot come from the answer.
  await sandbox.script({ path: `${path}/like`, status: 403, body: {}, times: 1 });
  await likes.click();
  await expect.element(page.getByText('Start copying the strategy to like it.')).toBeVisible();
  // The strategy was liked to begin with, so taking the press back means checked again.
  await expect.element(likes).toBeChecked();
});

test('others are told to copy the strategy first', async () => {
  await open('Kestrel Scalper');
  await likes.click();
  await expect.element(page.getByText('Start copying the strategy to like it.')).toBeVisible();
  // The demo customer does not copy this strategy, and the press must be stopped before any
  // request goes out.
  expect(await sandbox.requests(`${path}/like`)).toHaveLength(0);
  // Marking a favourite, unlike a like, needs no copy.
  const favorites = page.getByRole('checkbox', { name: /^Favorites: / });
  await favorites.click();
  await expect.element(favorites).toBeChecked();
  await tab('Strategy history').click();
  await expect.element(page.getByText('The history is available only to investors.')).toBeVisible();
  // The notice takes the place of the list, so the trades must not be asked for either.
  expect(await sandbox.requests(`${path}/trading-operations`)).toHaveLength(0);
  await button('Start copying').click();
  await expect.poll(routeName).toBe('StartCopyingStepOneScreen');
});

test('a count that the backend has yet to learn is shown for a minute', () => {
  // An instance of its own, apart from the shared one that the app uses.
  const counters = new PendingStrategyCounters();
  const resolve = (isOn: boolean, count: number) => counters.resolve('1', 'likes', { isOn, count });
  const now = vi.spyOn(Date, 'now').mockReturnValue(0);
  counters.remember('1', 'likes', { isOn: true, count: 6 });
  // The kind is part of the key, so a remembered like leaves the favourites at the backend's
  // count.
  expect(counters.resolve('1', 'favorites', { isOn: true, count: 5 })).toBe(5);
  // Exactly 60,000 ms later still counts as fresh, and the remembered 6 wins over the answered 5.
  now.mockReturnValue(60_000);
  expect(resolve(true, 5)).toBe(6);
  // An answer with the other state drops what was remembered. That is why the next line gives 5,
  // although the state matches again.
  expect(resolve(false, 5)).toBe(5);
  expect(resolve(true, 5)).toBe(5);
  counters.remember('1', 'likes', { isOn: true, count: 6 });
  // Remembered anew at 60,000, the count is now 60,001 ms old, one past the limit.
  now.mockReturnValue(120_001);
  expect(resolve(true, 5)).toBe(5);
});

test('the chart shows the chosen period, and the lines that are wanted', async () => {
  await open('Silk Road Gold');
  const chart = page.getByRole('slider');
  await expect.element(chart).toHaveAccessibleName(/^Closed trades: .*With open: /);
  // Holds the answer for the first period pressed, so that the second is chosen while the first is
  // still on its way.
  await sandbox.script({ path: `${path}/performance`, held: 'old', times: 1 });
  await tab('Overall').click();
  await tab('1M').click();
  await expect.element(page.getByText(/Dec 2026|Jan 2027/)).not.toBeInTheDocument();
  await sandbox.release('old');
  const closed = page.getByRole('checkbox', { name: 'Closed trades' });
  await closed.click();
  await expect.element(chart).toHaveAccessibleName(/^With open: /);
  // With the other line off, this is the last one, and pressing it must leave it on.
  const last = page.getByRole('checkbox', { name: 'With open' });
  await last.click();
  await expect.element(last).toBeChecked();
  await tab('Gain').click();
  await expect.element(chart).toHaveAccessibleName(/^Gain: /);
  await tab('USD').click();
  // Going to Gain and back brings the closed trades back, though they were switched off before.
  await expect.element(closed).toBeChecked();
});

test('an own copy gets another proportion, and is stopped', async () => {
  await open('Silk Road Gold');
  const menu = button('More: Main MT5 Pro');
  await menu.click();
  await button('Edit proportion').click();
  await page.getByRole('radio', { name: '2.0' }).click();
  await button('Confirm').click();
  await expect.element(page.getByText('2', { exact: true }).first()).toBeVisible();
  await expect.poll(() => sandbox.requests(`${path}/subscription`)).toHaveLength(1);
  const [change] = await sandbox.requests(`${path}/subscription`);
  // The option reads "2.0", but the proportion is sent as the number 2.
  expect(change?.body).toMatchObject({ proportion: 2 });

  await menu.click();
  await button('Stop copying').click();
  // This is the button that passes false to the store, for orders that stay open.
  await button('Stop and leave orders open').click();
  await expect.element(page.getByText('Copying is stopped successfully.')).toBeVisible();
  // The section goes away with its last copy, and a like is refused again as for anybody who does
  // not copy.
  await expect.element(heading('Investor information')).not.toBeInTheDocument();
  await likes.click();
  await expect.element(page.getByText('Start copying the strategy to like it.')).toBeVisible();
});

test('a trade tells its details, and money movements their kind', async () => {
  await open('Silk Road Gold');
  await tab('Strategy history').click();
  await page.getByText('XAUUSD').first().click();
  const details = page.getByRole('dialog', { name: 'Details instrument' });
  // Fits prices such as $2345.67, and leaves room for one mark of text direction on either side.
  await expect.element(details.getByText(/^\W?\$2\d{3}\.\d+\W?$/).first()).toBeVisible();
  await button('Close').click();
  await expect.element(details).not.toBeInTheDocument();
  await tab('Balance operations').click();
  await expect.element(page.getByText('Withdrawal')).toBeVisible();
});

test('a period that names no awards hides no strategy', async () => {
  // The item has a title and nothing else, so the page must manage without a list of awards.
  const achievements = { activeItems: [{ intervalTitle: 'This week' }] };
  const body = { ...(await answerFor('Silk Road Gold')), achievements };
  await sandbox.script({ method: 'GET', path, status: 200, body });
  await open('Silk Road Gold');
  await expect.element(page.getByText('This week')).toBeVisible();
});

test('a name of one long word is broken, not cut', async () => {
  const strategyTitle = 'Gold_and_silver_for_patient_investors';
  // The rest of the real answer is kept; only the awards are left out and the title replaced.
  const { achievements: _, ...body } = await answerFor('Silk Road Gold');
  await sandbox.script({ method: 'GET', path, status: 200, body: { ...body, strategyTitle } });
  // Navigates by itself because open would wait for the usual title.
  rootNavigation.navigate('StrategyDetailScreen', { item: { strategyID: '3100' } });
  await expect.element(heading(strategyTitle)).toBeVisible();
  const name = heading(strategyTitle).element();
  // The heading may be no wider than its parent. Without a parent the limit is 0, and a visible
  // heading fails.
  expect(name.clientWidth).toBeLessThanOrEqual(name.parentElement?.clientWidth ?? 0);
});

test('a strategy that is gone leads back', async () => {
  // No heading will appear for this ID, so the test waits for the alert instead, whose cancel
  // button leads away from the page.
  rootNavigation.navigate('StrategyDetailScreen', { item: { strategyID: 'gone' } });
  await pressAlert('cancel');
  await expect.poll(routeName).toBe('HomeTab');
});
