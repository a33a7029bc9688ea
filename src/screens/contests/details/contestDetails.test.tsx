/*
 * Drives the contest details page through the whole app in a browser, against a sandbox that plays
 * the server. Tests put a contest into a state, open it by name, press what a customer would
 * press, and check both the page and the registrations that were sent. The first group follows
 * joining and its failures; the table then compares the blocks on the page with those expected for
 * each listed pair of contest and participant status. A fresh sign-in comes before every test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import type { DemoContestParticipantStatus, DemoContestStatus } from '../contestsApi';

const registerPath = '/demo-contests/v1/contests/register';
/**
 * Keeps only the bodies, so a test can compare both how often a registration was sent and what it
 * contained.
 */
const registrations = async () => (await sandbox.requests(registerPath)).map(({ body }) => body);

beforeEach(async () => {
  // The order matters: logging out drops the session of the test before, and the user can be
  // fetched only with the new one. The greeting of a winner takes its name from this fetch.
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

async function openContest(contestName: string) {
  await renderApp('authorized');
  // Only the name is passed, so the page has to load the rest itself, as the sandbox has it at
  // that moment. State set before this call is there from the start; state set after it is a
  // change behind the page's back.
  rootNavigation.navigate('ContestDetailsScreen', { contest: { contestName } });
  await expect.poll(routeName).toBe('ContestDetailsScreen');
}

test('one press joins a regular contest once, and its account is there', async () => {
  await openContest('spring-cup');
  // The second press arrives while the first may still be under way. The list of registrations
  // below must hold exactly one entry, without a team, since the contest is regular.
  await button('Join: Spring Cup').dblClick();
  await expect.element(text('You are in')).toBeVisible();
  await button("Let's go").click();
  expect(await registrations()).toEqual([{ contestName: 'spring-cup' }]);
  await expect.element(text('MetaTrader 5 settings')).toBeInTheDocument();
  await expect.element(text('Velmora-Demo')).toBeInTheDocument();
  // The absence is checked after the account has appeared, so the page has already taken in the
  // new state.
  await expect.element(button('Join: Spring Cup')).not.toBeInTheDocument();
  await expect.element(text('Top traders')).toBeInTheDocument();

  await button('Trade').click();
  await expect.element(button('Trade in app')).toBeVisible();
});

test('a registration whose answer got lost is known to be done', async () => {
  await openContest('spring-cup');
  // The request reaches the sandbox but its answer does not come back. The page must find out that
  // the customer is in, and the single recorded request shows that it did not simply send another.
  await sandbox.script({ path: registerPath, drop: 'after', times: 1 });
  await button('Join: Spring Cup').click();
  await expect.element(text('You are in')).toBeVisible();
  expect(await registrations()).toHaveLength(1);
});

test('whoever has joined in another tab is not asked to join again', async () => {
  await openContest('spring-cup');
  // Waiting for the button makes sure that the page has loaded the old state before the sandbox
  // changes. Without it the page might open as joined, and there would be nothing to press.
  await expect.element(button('Join: Spring Cup')).toBeVisible();
  await sandbox.setContest('spring-cup', { status: 'PACS_ACTIVE', participant: 'PAPS_ACTIVE' });
  await button('Join: Spring Cup').click();
  await pressAlert('Ok');
  await expect.element(text('Joined')).toBeVisible();
  await expect.element(button('Join: Spring Cup')).not.toBeInTheDocument();
});

test('whoever waits for the start of trading sees it begin', async () => {
  // The const assertion keeps the status as a literal; it would widen to string otherwise and no
  // longer fit the parameter.
  const join = { participant: 'PAPS_ACTIVE' } as const;
  await sandbox.setContest('gold-rush', { ...join, status: 'PACS_REGISTRATION' });
  await openContest('gold-rush');
  await expect.element(text('Registration')).toBeVisible();
  // The sandbox changes before the clock does, so whatever the page asks for after the jump
  // already finds trading active.
  await sandbox.setContest('gold-rush', { ...join, status: 'PACS_ACTIVE' });
  // Moves the clock 30 days ahead, or 2,592,000,000 ms. Only Date is faked: timers keep running,
  // and both the page and the polling of expect need them.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 30 * 24 * 3_600_000 });
  await expect.element(text('Active')).toBeVisible();
});

test('the way to trade is not offered over another screen', async () => {
  await sandbox.setContest('spring-cup', {});
  // Holds back the accounts under a name until release is called, which leaves time to walk away
  // from the page while the press on Trade is still waiting.
  await sandbox.script({ path: '/account/v1/active-accounts', held: 'accounts' });
  await openContest('spring-cup');
  await button('Trade').click();
  rootNavigation.goBack();
  await expect.poll(routeName).toBe('HomeTab');
  await sandbox.release('accounts');
  // An absence cannot be awaited. Checking at once would pass even if the sheet were about to
  // open, so it gets 300 ms of real time to show up.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(text('Choose a platform').query()).toBeNull();
});

test('a contest of teams wants one to be chosen; a refusal keeps the choice', async () => {
  await openContest('bulls-and-bears');
  await expect.element(button('Join now')).toBeDisabled();
  // Without a team this press sends nothing yet; it brings the choice into view. The radio button
  // is therefore checked for being in the viewport and not merely in the document.
  await button('Join: Bulls vs Bears').click();
  await expect.element(page.getByRole('radio', { name: 'Bears' })).toBeInViewport();
  // Two picks in a row show that the later one replaces the earlier one.
  await page.getByRole('radio', { name: 'Bulls' }).click();
  await page.getByRole('radio', { name: 'Bears' }).click();

  // Only the first attempt fails. The choice must survive the alert, so the second press on the
  // button works without picking again.
  await sandbox.script({ path: registerPath, status: 500, times: 1 });
  await button('Join now').click();
  await pressAlert('Ok');
  await expect
    .element(page.getByRole('radio', { name: 'Bears' }))
    .toHaveAttribute('aria-checked', 'true');
  await button('Join now').click();
  await expect.element(text('You are in')).toBeVisible();
  // Looks at the last request only, because the refused attempt may be on record too. The second
  // team is the one picked last.
  expect((await registrations()).at(-1)).toEqual({
    contestName: 'bulls-and-bears',
    team: 'PATN_SECOND',
  });
  await expect.element(button('Join now')).not.toBeInTheDocument();
  await expect.element(text('The final score will be revealed soon...')).toBeInTheDocument();
});

test('a contest that nobody knows is left again', async () => {
  await renderApp('authorized');
  // The sandbox has no contest of this name, so loading fails. After the alert the customer must
  // not be left on an empty page.
  rootNavigation.navigate('ContestDetailsScreen', { contest: { contestName: 'nothing' } });
  await shownAlert();
  await pressAlert('Ok');
  await expect.poll(routeName).toBe('HomeTab');
});

/**
 * One text stands for each block. Some are not tied to a single component: the team caption occurs
 * in the standing and in the result card, and the average balance both during trading and in the
 * results.
 */
const blocks = {
  joinCard: 'Join',
  over: 'The contest is over',
  disqualified: 'You are disqualified',
  result: 'You can check the final leaderboard below',
  standing: 'Your team',
  account: 'MetaTrader 5 settings',
  choice: 'Make your choice',
  prizes: 'Prizes for the best',
  conditions: 'Leverage',
  leaderboard: 'Leaderboard',
  steps: 'How it works',
  score: 'Average profitable balance',
};
/**
 * Derived from the keys, so a misspelt block in the table fails to compile.
 */
type Block = keyof typeof blocks;

// A row lists everything that should be found; whatever it leaves out must be absent. With results
// out and place 3, the standing comes from the result card, as the block for the current place
// hides winning places. During registration a participant sees a different caption in the score
// banner, which is why score is missing from that row.
test.each<[DemoContestStatus, DemoContestParticipantStatus, Block[]]>([
  [
    'PACS_REGISTRATION',
    'PAPS_UNREGISTERED',
    ['joinCard', 'choice', 'prizes', 'conditions', 'steps'],
  ],
  ['PACS_REGISTRATION', 'PAPS_ACTIVE', ['standing', 'account', 'prizes', 'conditions', 'steps']],
  [
    'PACS_ACTIVE',
    'PAPS_UNREGISTERED',
    ['joinCard', 'choice', 'prizes', 'conditions', 'leaderboard', 'steps'],
  ],
  ['PACS_ACTIVE', 'PAPS_ACTIVE', ['standing', 'account', 'conditions', 'leaderboard', 'score']],
  ['PACS_ACTIVE', 'PAPS_DISQUALIFIED', ['disqualified', 'account']],
  ['PACS_ENDED', 'PAPS_UNREGISTERED', ['over']],
  ['PACS_ENDED', 'PAPS_ACTIVE', ['over', 'standing', 'account']],
  ['PACS_ENDED', 'PAPS_DISQUALIFIED', ['disqualified', 'account']],
  ['PACS_RESULTS', 'PAPS_UNREGISTERED', ['conditions', 'score']],
  ['PACS_RESULTS', 'PAPS_ACTIVE', ['result', 'standing', 'account', 'leaderboard', 'score']],
])('what a contest of teams in %s shows to %s', async (status, participant, shown) => {
  await sandbox.setContest('bulls-and-bears', { status, participant, place: 3 });
  await openContest('bulls-and-bears');
  // The terms are shown in every state, so their appearance tells that the page has been drawn.
  // The account may follow later and is awaited separately.
  await expect.element(text('Terms and conditions')).toBeInTheDocument();
  if (shown.includes('account')) await expect.element(text(blocks.account)).toBeInTheDocument();
  // Reads the page once, without retrying, and so has to come after the waits above.
  const found = Object.entries(blocks).filter(([, words]) => text(words).elements().length > 0);
  // Both lists follow the key order of blocks, which leaves the order within a table row free.
  expect(found.map(([name]) => name)).toEqual(
    Object.keys(blocks).filter((name) => shown.includes(name as Block)),
  );
});

test('a winner is congratulated', async () => {
  // No participant status is given, so the test relies on the sandbox's default of someone who
  // took part and won.
  await sandbox.setContest('spring-cup', { status: 'PACS_RESULTS', place: 2 });
  await openContest('spring-cup');
  await expect.element(text('Congratulations, Maya!')).toBeVisible();
  await expect.element(button('Check trading history')).toBeInTheDocument();
});

test('whoever has won nothing is told so', async () => {
  // Place 40 lies outside the winning places. The closed account is set as well, to show that its
  // notice appears beside the one about the result.
  await sandbox.setContest('gold-rush', {
    status: 'PACS_RESULTS',
    place: 40,
    account: 'ACCOUNT_INFO_STATUS_CLOSED',
  });
  await openContest('gold-rush');
  await expect.element(text("Unfortunately, you didn't make it to the top.")).toBeVisible();
  await expect.element(text('Your account was closed')).toBeInTheDocument();
});
