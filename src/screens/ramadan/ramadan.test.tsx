import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { bannerStore } from '@/core/banners/bannerStore';
import { getRamadanLabel, keepRamadanLabel } from '@/core/links/campaignLabels';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { button, heading } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { ramadanStore } from './ramadanStore';

const info = '/ramadan2026/v1/info';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

async function open(
  stage: Parameters<typeof sandbox.setRamadan>[0],
  participant: Parameters<typeof sandbox.setRamadan>[1],
  screen: 'RamadanJoinScreen' | 'RamadanHallOfFrameScreen' = 'RamadanJoinScreen',
) {
  await sandbox.setRamadan(stage, participant);
  await ramadanStore.fetchInitial();
  if (!navigationRef.isReady()) await renderApp('authorized');
  rootNavigation.navigate(screen);
  await expect.element(heading('Ramadan Kareem 2026')).toBeVisible();
}

test.each([
  ['Announcement', 'Stranger', ['How to join', 'Ramadan 2025', 'Terms'], ['Ramadan Challenge']],
  ['Trading day', 'Participant', ['Ramadan Challenge', 'Leaderboard'], ['How to join', 'Terms']],
  [
    'Weekend',
    'Participant',
    ['Ramadan Kareem 2026: Come back on Monday', 'See previous winners'],
    ['Ramadan Challenge', 'Leaderboard'],
  ],
  ['Super Friday', 'Stranger', ['Today is Super Friday!', 'How to join'], ['Ramadan Challenge']],
  ['Trading day', 'Disqualified', ['You are disqualified', 'Terms'], ['How to join']],
  ['Ended', 'Participant', ['Ramadan Kareem 2026'], ['Velmora Charity', 'Leaderboard']],
] as const)('%s for a customer who is %s', async (stage, participant, shown, hidden) => {
  await open(stage, participant);
  for (const name of shown) await expect.element(heading(name).first()).toBeInTheDocument();
  for (const name of hidden) expect(heading(name).query()).toBeNull();
});

test('only a registration that went through is greeted; a lost answer registers once', async () => {
  await open('Trading day', 'Stranger');
  const path = '/ramadan2026/v1/register';
  await sandbox.script({ path, status: 500, times: 1 });
  await button('Join now').last().click();
  await pressAlert('cancel');
  expect(heading('Welcome to Ramadan Kareem 2026!').query()).toBeNull();

  const demand = { status: 403, body: { msg: '2FA required' }, times: 1 };
  await sandbox.script({ path, ...demand });
  await button('Join now').last().click();
  await expect.element(heading("We need to verify it's you")).toBeVisible();
  await userEvent.keyboard('{Escape}');

  await sandbox.script({ path, drop: 'after', times: 1 });
  await button('Join now').last().click();
  await expect.element(heading('Welcome to Ramadan Kareem 2026!')).toBeVisible();
  await button('Deposit to join').last().click();
  await expect.poll(routeName).toBe('DepositScreen');
});

test('a deposit leads back to the campaign at once, and moves nobody who has gone on', async () => {
  await open('Trading day', 'Joined');
  await button('Deposit to join').last().click();
  await expect.poll(routeName).toBe('DepositScreen');
  const { params } = navigationRef.getCurrentRoute() ?? {};
  const { onSuccess } = params as { onSuccess: () => void };
  await sandbox.setRamadan('Trading day', 'Participant');
  await sandbox.script({ path: info, held: 'line' });
  onSuccess();
  expect(routeName()).toBe('RamadanJoinScreen');
  rootNavigation.navigate('DepositScreen');
  await sandbox.release('line');
  await expect.poll(() => ramadanStore.model?.participant.status).toBe('ACTIVE');
  expect(routeName()).toBe('DepositScreen');
  expect(heading('Welcome to Ramadan Kareem 2026!').query()).toBeNull();

  onSuccess();
  await expect.element(heading('Welcome to Ramadan Kareem 2026!')).toBeVisible();
});

test('the hall of fame keeps its own winners after a registration', async () => {
  await open('Trading day', 'Stranger', 'RamadanHallOfFrameScreen');
  const fromHall = async () =>
    (await sandbox.requests(info)).find(({ query }) => query.isHallOfFame === 'true');
  await expect.poll(async () => (await fromHall())?.status).toBe(200);
  const { model } = ramadanStore;
  const participant = { ...model?.participant, isJoined: true };
  // A late look from the home tab must not take the button away before the press.
  await sandbox.script({ path: '/ramadan2026/v1/register', held: 'joining', times: 1 });
  await button('Join now').click();
  await sandbox.script({ path: info, status: 200, body: { ...model, participant, winners: [] } });
  await sandbox.release('joining');
  await expect.element(button('Join now')).not.toBeInTheDocument();
  await expect.element(heading('Day 1')).toBeInTheDocument();
});

test('a week that begins while the hall of fame is open gets its tab', async () => {
  await open('Trading day', 'Participant', 'RamadanHallOfFrameScreen');
  const week = (number: number) => page.getByRole('tab', { name: `Week ${number}` });
  await expect.element(week(2)).toBeInTheDocument();
  await sandbox.setRamadan('Ended', 'Participant');
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(week(4)).toBeInTheDocument();
});

test('the numbers of a day are found by how they begin, and a failure shows no other day', async () => {
  await open('Weekend', 'Participant', 'RamadanHallOfFrameScreen');
  await button('My tickets').nth(4).click();
  await expect.element(page.getByText('500020', { exact: true })).toBeVisible();
  await page.getByRole('searchbox').fill(' 56');
  await expect.element(page.getByText('560003', { exact: true })).toBeVisible();
  expect(page.getByText('500020', { exact: true }).query()).toBeNull();

  await sandbox.script({ path: '/ramadan2026/v1/tickets', status: 500, times: 1 });
  expect(await ramadanStore.fetchTickets(2)).toBe(false);
  await pressAlert('cancel');
});

test('a link that came before the campaign opens it once', async () => {
  await sandbox.setRamadan('Report', 'Participant');
  keepRamadanLabel();
  if (!navigationRef.isReady()) await renderApp('authorized');
  await bannerStore.fetchBanners();
  await expect.poll(routeName).toBe('RamadanFinalStageScreen');
  rootNavigation.goBack();
  await ramadanStore.fetchInitial();
  expect(routeName()).not.toBe('RamadanFinalStageScreen');
  expect(getRamadanLabel()).toBe(false);
});

test.each(['RamadanJoinScreen', 'RamadanHallOfFrameScreen', 'RamadanFinalStageScreen'] as const)(
  '%s offers another try when the campaign could not be loaded',
  async (screen) => {
    // The home tab may ask for it, too.
    await sandbox.script({ path: info, status: 500 });
    if (!navigationRef.isReady()) await renderApp('authorized');
    rootNavigation.navigate(screen);
    await expect.element(button('Try again')).toBeVisible();
    await sandbox.clearScripts();
    // A look on arrival may come as late as this, and leaves nothing to press.
    (button('Try again').query() as HTMLElement | null)?.click();
    await expect.element(heading('Ramadan Kareem 2026').first()).toBeVisible();
  },
);
