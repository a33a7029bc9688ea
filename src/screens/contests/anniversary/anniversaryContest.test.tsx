/*
 * Runs the contest through the rendered app against a sandbox whose answers the tests set
 * beforehand. Some tests press their way in from the home card; others build a ContestStore and
 * pass it as a route param, which lets them watch its state or load it first. The last one uses
 * the store without any screen.
 */
import { beforeEach, expect, test } from 'vitest';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { ContestStore } from './ContestStore';

const registerPath = '/anniversary-contests/v1/trader/register';
const infoPath = '/anniversary-contests/v1/trader/info';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

test('without its banner the contest is not asked for', async () => {
  await renderApp('authorized');
  // Waiting for another card shows that the home tab is drawn; without that, counting no requests
  // would prove little.
  await expect.element(button('See more: Demo contests are here!')).toBeInTheDocument();
  expect(await sandbox.requests('/widgets/v1/anniversary-contests/trader')).toHaveLength(0);
});

test('from the home card into the contest, and back to the home tab', async () => {
  await sandbox.setAnniversaryContest({});
  await renderApp('authorized');
  await button('See details: Only in May').click();
  await expect.poll(routeName).toBe('JoinContestScreen');
  await sandbox.script({ path: registerPath, status: 500, times: 1 });
  await button('Join now').click();
  await pressAlert('Ok');
  expect(routeName()).toBe('JoinContestScreen');

  // The second attempt is scripted to drop and still has to end on the leaderboard, as
  // registerInContest goes on when the info says the customer has joined.
  await sandbox.script({ path: registerPath, drop: 'after', times: 1 });
  await button('Join now').dblClick();
  await expect.poll(routeName).toBe('ContestLeaderboardScreen');
  expect(text('The Contest is over').query()).toBeNull();
  await expect.element(text('Welcome aboard, Maya')).toBeVisible();
  await expect.element(button('Deposit now')).toBeVisible();
  // One request comes from the failed press and one from the double click, as nothing new is sent
  // while a registration is running.
  expect(await sandbox.requests(registerPath)).toHaveLength(2);
  rootNavigation.goBack();
  await expect.poll(routeName).toBe('HomeTab');
  await expect.element(button('Go to win: It’s Zoroda Zov')).toBeInTheDocument();
});

test('whoever goes back while joining stays on the home tab', async () => {
  await sandbox.setAnniversaryContest({});
  const store = new ContestStore();
  await renderApp('authorized');
  rootNavigation.navigate('JoinContestScreen', { store });
  // The answer is held until release, so that going back happens while the registration is still
  // running. The callback then finds the join screen out of focus and does not navigate.
  await sandbox.script({ path: registerPath, times: 1, held: 'joining' });
  await button('Join now').click();
  rootNavigation.goBack();
  await sandbox.release('joining');
  await expect.poll(() => store.isRegistering).toBe(false);
  expect(routeName()).toBe('HomeTab');
});

test('whoever has joined in another tab is led on', async () => {
  await sandbox.setAnniversaryContest({});
  await renderApp('authorized');
  await button('See details: Only in May').click();
  await expect.poll(routeName).toBe('JoinContestScreen');
  // Changed only after the join screen is open, so the app still takes the customer for
  // unregistered when the button is pressed.
  await sandbox.setAnniversaryContest({ participant: 'STATUS_ACTIVE' });
  await button('Join now').click();
  await pressAlert('Ok');
  await expect.poll(routeName).toBe('ContestLeaderboardScreen');
});

test('the banned can look, but not join', async () => {
  await sandbox.setAnniversaryContest({ participant: 'STATUS_BANNED' });
  await renderApp('authorized');
  await button('Go to win: It’s Zoroda Zov').click();
  await expect.element(text('Oh, you are banned')).toBeVisible();
  await expect.element(button('Join now')).toBeDisabled();
});

// Place 4 is among the ten winning places, 14 is not. During the raffle a banned participant gets
// the waiting words even at place 4.
test.each([
  ['STATUS_SUMMARIZING', 'STATUS_ACTIVE', 4, 'Stay tuned!'],
  ['STATUS_RAFFLE', 'STATUS_BANNED', 4, 'Stay tuned!'],
  ['STATUS_RAFFLE', 'STATUS_ACTIVE', 14, 'Watch live stream'],
  ['STATUS_FINISHED', 'STATUS_ACTIVE', 4, 'Congratulations, Maya!'],
] as const)('after the end: %s, %s, place %i', async (status, participant, place, words) => {
  await sandbox.setAnniversaryContest({ status, participant, place, hasDeposited: true });
  const store = new ContestStore();
  await renderApp('authorized');
  await store.fetchContestInfo();
  rootNavigation.navigate('ContestLeaderboardScreen', { store });
  await expect.element(text(words)).toBeVisible();
});

test('a failed load leaves the way back and another try', async () => {
  // No times is given, so the failure lasts until clearScripts; Try again is pressed only after
  // that.
  await sandbox.script({ path: infoPath, status: 500 });
  const store = new ContestStore();
  await renderApp('authorized');
  rootNavigation.navigate('ContestLeaderboardScreen', { store });
  await pressAlert('Ok');
  await expect.element(button('Back')).toBeVisible();
  await expect.element(button('Try again')).toBeVisible();
  await sandbox.clearScripts();
  await sandbox.setAnniversaryContest({ participant: 'STATUS_ACTIVE', place: 14 });
  await button('Try again').click();
  await expect.element(text('Welcome aboard, Maya')).toBeVisible();
});

test('a rating without anybody gives way to the leaderboard, another keeps the chosen tab', async () => {
  const store = new ContestStore();
  const row = { place: 1, name: 'Linh', isYou: false, country: 'VNM', points: 1 };
  const answer = async (lists: object) => {
    const body = { contest: {}, participant: {}, ...lists };
    await sandbox.script({ path: infoPath, status: 200, body, times: 1 });
    await store.refresh();
    return [store.selectedContestTabs, ...store.contestTabs];
  };
  expect(await answer({})).toEqual(['RATING']);
  // An empty rating still counts as a tab, since contestTabs asks for the object and not its
  // items, but its length of 0 moves the choice to LEADERBOARD.
  expect(await answer({ rating: { items: [] }, leaderboard: { items: [row] } })).toEqual([
    'LEADERBOARD',
    'RATING',
    'LEADERBOARD',
  ]);
  // With one row in the rating, loadInfo leaves the choice alone, so LEADERBOARD stays selected
  // although only the RATING tab is left.
  expect(await answer({ rating: { items: [row] } })).toEqual(['LEADERBOARD', 'RATING']);
});
