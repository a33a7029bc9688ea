/*
 * Drives the contest screens in a browser against a sandbox backend. Each test begins with a new
 * demo sign-in, then presses and reads the app or calls the API directly, and compares the
 * recorded queries where the request itself matters. Answers can be scripted to fail or be held
 * back, which fixes the order in which they arrive.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { allContestApi, initialContestFilters } from '../contestsApi';

const finishedPath = '/demo-contests/v1/finished-contests';
/**
 * Queries come in the order of the recorded requests, which the period test relies on when it
 * takes the last one.
 */
const questions = async () => (await sandbox.requests(finishedPath)).map(({ query }) => query);

beforeEach(async () => {
  // The logout comes first so that a session left by the test before does not reach into the new
  // one.
  appState.logout();
  await signInDemo();
});

async function openContests() {
  await renderApp('authorized');
  rootNavigation.navigate('AllContestsScreen');
  await expect.poll(routeName).toBe('AllContestsScreen');
}

test('the home card leads to the contests, and each card to its contest', async () => {
  await renderApp('authorized');
  await button('See more: Demo contests are here!').click();
  await expect.element(button('Join: Spring Cup')).toBeVisible();
  await expect.element(button('See details: Gold Rush')).toBeInTheDocument();
  await text('Five days, one demo account, ten winners. Everybody starts with $10,000.').click();
  await expect.poll(routeName).toBe('ContestDetailsScreen');
});

test('a contest that was joined is not offered again on the way back', async () => {
  await openContests();
  await button('Join: Spring Cup').click();
  await expect.poll(routeName).toBe('ContestDetailsScreen');
  await expect.element(text('Prizes for the best')).toBeInTheDocument();
  // The list below may still hold a button with the same label, so `last()` takes the later one,
  // on the contest's page.
  await button('Join: Spring Cup').last().click();
  await button("Let's go").click();
  rootNavigation.goBack();
  await expect.element(button('See details: Spring Cup')).toBeVisible();
});

test('finished contests are searched, narrowed down and sorted', async () => {
  await openContests();
  await page.getByText('Finished', { exact: true }).click();
  await expect.element(text('Winter League')).toBeVisible();
  // Comparing the whole array also proves that opening the tab asked just once, with the initial
  // filters.
  expect(await questions()).toEqual([
    {
      'filter.isOnlyMine': 'false',
      'sorting.direction': 'PASD_DESC',
      'sorting.field': 'FIELD_END_DATE',
      perPage: '100',
    },
  ]);

  // The answer to the first letter comes last, and counts no more.
  await sandbox.script({ path: finishedPath, times: 1, held: 'first' });
  const search = page.getByRole('searchbox');
  await search.fill('w');
  await search.fill('winter');
  await expect.element(text('Oil Sprint')).not.toBeInTheDocument();
  await sandbox.release('first');
  await search.fill('nobody');
  await expect.element(text('No results found')).toBeVisible();
  // Holding the answer keeps the moment between reset and result in view. The filters are clear by
  // then and the list is empty, so the store has to drop the old empty answer; otherwise "No
  // contests yet" would show before the backend has said so.
  await sandbox.script({ path: finishedPath, times: 1, held: 'all' });
  await button('Reset filters').click();
  await expect.element(text('No results found')).not.toBeInTheDocument();
  expect(text('No contests yet').query()).toBeNull();
  await sandbox.release('all');
  await expect.element(text('Oil Sprint')).toBeInTheDocument();
  await expect.element(search).toHaveValue('');

  await page.getByRole('checkbox', { name: 'My contests' }).click();
  await expect.element(text('Oil Sprint')).not.toBeInTheDocument();

  // This reset changes the draft of the filter screen alone, so the checkbox is cleared only by
  // "Submit".
  await button('Filters').click();
  await button('Reset filters').click();
  await button('Submit').click();
  await expect.poll(routeName).toBe('AllContestsScreen');
  await expect.element(text('Oil Sprint')).toBeInTheDocument();
  await expect
    .element(page.getByRole('checkbox', { name: 'My contests' }))
    .toHaveAttribute('aria-checked', 'false');
});

test('a period is asked for by its days', async () => {
  // Month 4 is May, as months count from 0. Both times lie near midnight: two hours ahead of UTC,
  // 0:30 on 31 May is still 30 May in UTC, and two hours behind, 23:30 on 1 May is already 2 May.
  // The query has to name the local days, not those in the ISO text.
  await allContestApi.finishedContests({
    ...initialContestFilters(),
    'filter.timeframePeriod.from': new Date(2025, 4, 1, 23, 30).toISOString(),
    'filter.timeframePeriod.to': new Date(2025, 4, 31, 0, 30).toISOString(),
  });
  expect((await questions()).at(-1)).toMatchObject({
    'filter.timeframePeriod.from': '01/05/2025',
    'filter.timeframePeriod.to': '31/05/2025',
  });
});

test('a list that could not be loaded can be asked for again', async () => {
  // Only one answer fails, so "Try again" meets a working backend. The failure also raises an
  // alert, which is closed before the list is looked at.
  await sandbox.script({ path: '/demo-contests/v1/active-contests', status: 500, times: 1 });
  await openContests();
  await pressAlert('Ok');
  await expect.element(text('Something went wrong')).toBeVisible();
  await button('Try again').click();
  await expect.element(button('Join: Spring Cup')).toBeVisible();
});
