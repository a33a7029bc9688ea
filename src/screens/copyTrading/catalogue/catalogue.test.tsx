/*
 * Drives the catalogue in a browser against the sandbox backend, from the search field to the
 * stars. Each test starts from a fresh demo sign-in with the catalogue open, acts on it and then
 * checks the screen, the recorded requests or both. Scripted answers that are held and released
 * later bring about orders of arrival that would otherwise be down to chance.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { isResponseError } from '@/core/api/apiErrors';
import { noteChange } from '@/core/loading/changes';
import { emitter } from '@/core/navigation/emitter';
import { navigateToTab, navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { button } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { vuzeduvozApi } from '../vuzeduvozApi';

const path = '/vuzeduvoz/v1/strategies';

const card = (name: string) => page.getByRole('button', { name });
/**
 * The star has a role of its own, so that it can be pressed apart from its card.
 */
const star = (name: string) => page.getByRole('checkbox', { name: `Favorites: ${name}` });
const search = page.getByRole('searchbox', { name: 'Search strategy' });
/**
 * Undefined until the path has been asked for once.
 */
const lastQuery = async () => (await sandbox.requests(path)).at(-1)?.query;

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
  navigateToTab(rootNavigation, 'VuzeduvozTab', { tab: 2 });
  // Waits for the first list, so that its request isn't taken for one that a test causes.
  await expect.element(card('Silk Road Gold')).toBeVisible();
});

test('a search waits for the last letter, and may find nothing', async () => {
  // Requests made during the set-up are left out of the count.
  const before = (await sandbox.requests(path)).length;
  // Just these two are faked, since the typing pause runs on them; the rest of the clock goes on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await search.fill('ni');
  await search.fill('night');
  // Exactly the typing pause, counted from the second fill, which has cancelled the timer of the
  // first.
  vi.advanceTimersByTime(500);
  vi.useRealTimers();
  await expect.element(card('Night Owl FX')).toBeVisible();
  await expect.element(card('Silk Road Gold')).not.toBeInTheDocument();
  const asked = (await sandbox.requests(path)).slice(before);
  expect(asked.map(({ query }) => query['filter.strategyName'])).toEqual(['night']);

  await search.fill('nobody');
  await expect.element(page.getByText('No results found')).toBeVisible();
  await button('Reset filters').click();
  await expect.element(search).toHaveValue('');
  await expect.element(card('Silk Road Gold')).toBeVisible();
  expect(await lastQuery()).not.toHaveProperty('filter.strategyName');
});

test('the newest question is answered, however late the others come', async () => {
  // Holds back one answer, that of the first search; later ones come at once.
  await sandbox.script({ path, held: 'old', times: 1 });
  await search.fill('silk');
  // The first search must be on its way before the next is typed, or the typing pause would
  // swallow it.
  await expect.poll(async () => (await lastQuery())?.['filter.strategyName']).toBe('silk');
  await search.fill('night');
  await expect.element(card('Night Owl FX')).toBeVisible();
  await sandbox.release('old');
  // Every request having a status means the late answer has come in too; before that, the missing
  // card would prove nothing.
  await expect
    .poll(async () => (await sandbox.requests(path)).every(({ status }) => status))
    .toBe(true);
  await expect.element(card('Silk Road Gold')).not.toBeInTheDocument();
});

test('the filter narrows the list, and each of its values can be taken out', async () => {
  await button('Filters').click();
  await expect.element(button('Reset')).toBeDisabled();
  await button('My copies').click();
  await page.getByRole('option', { name: 'Main' }).click();
  await button('Risk').click();
  await page.getByRole('option', { name: 'Medium risk' }).click();
  // Ends up as '12.34' in the query: the comma is read as the decimal point and the third decimal
  // is cut.
  await page.getByRole('textbox', { name: 'From' }).fill('12,345');
  // Beyond the limit, so 99 is sent; the lower end, never typed, goes out as 1.
  await page.getByRole('textbox', { name: 'Max 99%' }).fill('150');
  await page.getByRole('radio', { name: 'Any' }).click();
  await page.getByRole('switch', { name: 'Favorites' }).click();
  await button('Submit').click();

  await expect.element(button('Close: Main')).toBeVisible();
  await expect.element(card('Index Rider')).not.toBeInTheDocument();
  await expect.element(card('Silk Road Gold')).toBeVisible();
  expect(await lastQuery()).toEqual({
    perPage: '20',
    page: '1',
    'sorting.field': 'FIELD_AI_ASSESSMENT',
    'filter.copyingAccountIDs[0]': '580214467',
    'filter.risk': 'PASR_MEDIUM',
    'filter.commission.from': '12.34',
    'filter.percentCommission.from': '1',
    'filter.percentCommission.to': '99',
    'filter.platform': 'PAAP_INVALID',
    'filter.isFavorites': '1',
  });
  const chips = page.getByRole('button', { name: /^Close: / });
  // The isolate marks that steer text direction are invisible but would break the comparison.
  const texts = chips.elements().map((chip) => chip.textContent?.replace(/[\u2066\u2069]/g, ''));
  // Six choices give five chips, as 'Any' for the platform has none.
  expect(texts).toEqual(['Main', 'Medium risk', '$12.34 - $∞', '1% - 99%', 'Favorites']);

  // Each press removes a chip and the next one moves up, so the first is pressed five times.
  for (const _ of texts) await chips.first().click();
  await expect.element(card('Index Rider')).toBeVisible();
});

test('a range may be typed from its end', async () => {
  await button('Filters').click();
  await page.getByRole('textbox', { name: 'From' }).fill('30');
  await page.getByRole('textbox', { name: 'To' }).fill('5');
  await button('Submit').click();
  // The ends are put in order: 30 and 5 come out as $5 - $30.
  await expect.element(page.getByRole('button', { name: /\$5 - \$30/ })).toBeVisible();
  await expect.element(card('Index Rider')).toBeVisible();
});

test('the order is chosen, and longer lists come as they are scrolled', async () => {
  await button('Sorting').click();
  await page.getByRole('option', { name: 'Popularity' }).click();
  await expect.poll(async () => (await lastQuery())?.['sorting.field']).toBe('FIELD_POPULARITY');
  await expect.element(page.getByRole('option', { name: 'Popularity' })).not.toBeInTheDocument();
  // Scrolls to the last card again on each try, until the second page has been asked for.
  await vi.waitFor(async () => {
    const cards = page.getByRole('checkbox', { name: /^Favorites: / }).elements();
    cards.at(-1)?.scrollIntoView();
    expect(await lastQuery()).toMatchObject({ page: '2', 'sorting.field': 'FIELD_POPULARITY' });
  });
});

test('a star shows at once, and is kept', async () => {
  await star('Index Rider').click();
  await expect.element(star('Index Rider')).toBeChecked();
  const saved = async () => (await sandbox.requests('/vuzeduvoz/v1/strategy/favorites'))[0]?.status;
  await expect.poll(saved).toBeDefined();
  // A press on the star must not count as a press on its card.
  expect(routeName()).toBe('VuzeduvozTab');
  await card('Index Rider').click();
  await expect.element(page.getByRole('checkbox', { name: /^Favorites: \d+$/ })).toBeChecked();
  await page.getByRole('checkbox', { name: /^Favorites: \d+$/ }).click();
  await expect.element(page.getByRole('checkbox', { name: /^Favorites: \d+$/ })).not.toBeChecked();
  await button('Back').click();
  await expect.element(star('Index Rider')).not.toBeChecked();
});

test('a star that is taken back at once is not kept', async () => {
  const saving = '/vuzeduvoz/v1/strategy/favorites';
  // With the first save held, the second press comes while it is still under way.
  await sandbox.script({ path: saving, times: 1, held: 'star' });
  await star('Index Rider').click();
  await star('Index Rider').click();
  await sandbox.release('star');
  const sent = async () => (await sandbox.requests(saving)).map(({ body }) => body);
  await expect.poll(sent).toMatchObject([{ isFavorites: true }, { isFavorites: false }]);
  await expect.element(star('Index Rider')).not.toBeChecked();
});

test('a star stays although the list on its way is older', async () => {
  const answer = await vuzeduvozApi.fetchInvestorStrategies({
    page: 1,
    perPage: 20,
    'sorting.field': 'FIELD_AI_ASSESSMENT',
  });
  const known = isResponseError(answer) ? [] : answer.data.items;
  // The new title marks the held list, so its arrival can be seen; a check of the star before that
  // would pass even if the list overwrote it.
  const items = known.map((item) =>
    item.strategyTitle === 'Silk Road Gold' ? { ...item, strategyTitle: 'Silk Road Silver' } : item,
  );
  await sandbox.script({ path, times: 1, held: 'old', status: 200, body: { items } });
  noteChange();
  await page.getByRole('tab', { name: 'Trader Area' }).click();
  await page.getByRole('tab', { name: 'All strategies' }).click();
  await star('Index Rider').click();
  await expect.element(star('Index Rider')).toBeChecked();
  await sandbox.release('old');
  await expect.element(card('Silk Road Silver')).toBeVisible();
  await expect.element(star('Index Rider')).toBeChecked();
});

test('what has been changed elsewhere shows when the list comes back', async () => {
  // Goes past the store, so the star can only come from a newly fetched list.
  await vuzeduvozApi.toggleFavoriteStrategy('3121', true);
  await page.getByRole('tab', { name: 'Trader Area' }).click();
  await page.getByRole('tab', { name: 'All strategies' }).click();
  await expect.element(star('Index Rider')).toBeChecked();
});

test('a copy that has begun leads to its strategy, where that is in view', async () => {
  // No listed strategy has this id, so nothing opens; the second event does the leading.
  emitter.emit('didSubscribeOnStrategy', 'unknown');
  emitter.emit('didSubscribeOnStrategy', '3121');
  await expect.poll(routeName).toBe('StrategyDetailScreen');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    item: { strategyTitle: 'Index Rider' },
  });
});

test('a search that still waits is forgotten at the sign-out', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await search.fill('gold');
  appState.logout();
  await expect.element(search).not.toBeInTheDocument();
  // Twice the typing pause, so a timer left over would have fired by now.
  vi.advanceTimersByTime(1000);
  vi.useRealTimers();
  const asked = (await sandbox.requests(path)).map(({ query }) => query['filter.strategyName']);
  expect(asked).not.toContain('gold');
});
