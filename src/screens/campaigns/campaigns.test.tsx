import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { chooseFile, picture } from '@/testing/chooseFile';
import { button, heading, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn, signInDemo } from '@/testing/session';
import { delay } from '@/utils/delay';

type Standing = Parameters<typeof sandbox.setRaffle>[0];
const screens = { newYear: 'BirthdayContestScreen', anniversary: 'GoldenMayScreen' } as const;
const titles = { newYear: 'New Year 2026', anniversary: 'Zoroda Zov 2026' };

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

async function open(
  campaign: Standing['campaign'],
  stage: Standing['stage'],
  participant: Standing['participant'],
) {
  await sandbox.setRaffle({ campaign, stage, participant });
  if (!navigationRef.isReady()) await renderApp('authorized');
  rootNavigation.navigate(screens[campaign]);
  await expect.element(heading(titles[campaign])).toBeVisible();
}

test('from joining over a proof and its ticket to the prize', async () => {
  await open('newYear', 'Running', 'Stranger');
  const join = '/newyear2026/v1/join';
  await sandbox.script({ path: join, status: 500, times: 1 });
  await button('Join now').last().click();
  await pressAlert('cancel');
  expect(heading('Welcome to New Year 2026').query()).toBeNull();
  await sandbox.script({ path: join, drop: 'after', times: 1 });
  await button('Join now').last().click();
  await expect.element(heading('Welcome to New Year 2026')).toBeVisible();
  await button("Let's go").click();
  await expect.element(text('2/8 tasks')).toBeInTheDocument();
  expect(button('Join now').query()).toBeNull();

  await button('See all tasks').click();
  const send = button('Send for verification: Post on your Facebook');
  const link = page.getByRole('textbox', { name: 'Link to post' }).nth(1);
  await link.fill('my post');
  await send.click();
  await expect.element(text('This is not a link to a post.')).toBeVisible();
  await expect.element(send).not.toHaveAttribute('aria-busy', 'true');
  await expect.element(link).toHaveValue('my post');
  await link.fill('https://posts.test/1');
  const verify = '/newyear2026/v1/task/verify';
  const demand = { status: 403, body: { msg: '2FA required' }, times: 1 };
  await sandbox.script({ path: verify, ...demand });
  await send.click();
  await expect.element(heading("We need to verify it's you")).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await sandbox.script({ path: verify, drop: 'after', times: 1 });
  await send.click();
  await expect.element(text('Verification of your post is in process')).toBeVisible();

  await sandbox.moveClock(60_000);
  rootNavigation.goBack();
  await expect.element(text('3/8 tasks')).toBeInTheDocument();

  await sandbox.setRaffle({ campaign: 'newYear', stage: 'Results', participant: 'Winner' });
  rootNavigation.goBack();
  rootNavigation.navigate('BirthdayContestScreen');
  await expect.element(heading('Congratulations, Maya!')).toBeInTheDocument();
  await button('See all tickets: MacBook Pro').click();
  await expect.element(text('Winning tickets of this prize draw.')).toBeVisible();
  await expect.element(text('1237')).toBeVisible();
});

test('the link that goes to review is the one that shows', async () => {
  await open('newYear', 'Running', 'Participant');
  await button('See all tasks').click();
  const link = page.getByRole('textbox', { name: 'Link to post' }).nth(1);
  await link.fill('https://posts.test/1');
  const verify = '/newyear2026/v1/task/verify';
  await sandbox.script({ path: verify, held: 'line', times: 1 });
  await button('Send for verification: Post on your Facebook').click();
  await expect.poll(() => sandbox.requests(verify)).toHaveLength(1);
  (link.element() as HTMLElement).focus();
  await userEvent.keyboard('{End}2');
  await expect.element(link).toHaveValue('https://posts.test/1');
  await sandbox.release('line');
  await expect.element(text('Verification of your post is in process')).toBeVisible();
});

const sendReview = button('Send for verification: Leave a review in Google Play or AppStore');

async function chooseReview() {
  await open('anniversary', 'Running', 'Participant');
  await button('See all tasks').click();
  await expect.element(sendReview).toBeDisabled();
  await button('Upload a screenshot').click();
  await button('Photo gallery').click();
  await chooseFile(await picture('review.jpg'));
  await expect.element(button('review.jpg')).toBeVisible();
}

test('a screenshot on its way at a sign-out proves nothing for the next customer', async () => {
  await chooseReview();
  const path = '/anniversary2026-files/v1/task';
  await sandbox.script({ path, held: 'line', times: 1 });
  await sendReview.click();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  appState.logout();
  await signIn('amira@velmora.test');
  await sandbox.release('line');
  await expect.poll(async () => (await sandbox.requests(path))[0]?.status).toBe(200);
  await delay(200);
  expect(await sandbox.requests('/anniversary2026/v1/task/verify')).toHaveLength(0);
});

test('a screenshot proves a review once it is stored', async () => {
  await chooseReview();
  await sandbox.script({ path: '/anniversary2026-files/v1/task', status: 500, times: 1 });
  await sendReview.click();
  await pressAlert('cancel');
  expect(await sandbox.requests('/anniversary2026/v1/task/verify')).toHaveLength(0);
  await sendReview.click();
  await expect.element(text('Verification of your post is in process')).toBeVisible();
});

test('once the campaign is over, an open list of tasks takes no more proofs', async () => {
  await open('newYear', 'Running', 'Participant');
  await button('See all tasks').click();
  const send = button('Send for verification: Post on your Facebook');
  await page.getByRole('textbox', { name: 'Link to post' }).nth(1).fill('https://posts.test/1');
  await sandbox.setRaffle({ campaign: 'newYear', stage: 'Results', participant: 'Participant' });
  await send.click();
  await pressAlert('cancel');
  await expect.element(send).not.toBeInTheDocument();
});

test('tickets that could not be loaded are not called none', async () => {
  await open('newYear', 'Running', 'Participant');
  await sandbox.script({ path: '/newyear2026/v1/tickets/user', status: 500, times: 1 });
  await button('View my ticket numbers').click();
  await pressAlert('cancel');
  expect(button('Go to Trade').query()).toBeNull();
  await button('Try again').click();
  await page.getByRole('searchbox').fill('12 ');
  await expect.element(text('1237')).toBeVisible();
  expect(text('1311').query()).toBeNull();
  await page.getByRole('searchbox').fill('9');
  await expect.element(text('1237')).not.toBeInTheDocument();
  expect(button('Go to Trade').query()).toBeNull();
  expect(routeName()).toBe('BirthdayContestScreen');
});

const prizes = { newYear: 'Prize pool: $100,000+', anniversary: 'Prize pool: $250,000+' };
const wait = 'Wait for the online raffle';
const watch = 'See results in the online raffle';
const out = 'You are disqualified';

test.each([
  ['newYear', 'Announced', 'Stranger', [prizes.newYear, 'Terms'], ['How it works', 'Trade']],
  ['newYear', 'Running', 'Stranger', ['Trade', 'How it works', 'Terms'], ['Your tickets']],
  ['newYear', 'Running', 'Partner', ['Your tasks', 'Your coins', 'How it works'], [wait]],
  ['newYear', 'Running', 'Disqualified', [out, prizes.newYear], ['Terms', 'Trade', 'Your coins']],
  ['newYear', 'Before the raffle', 'Participant', [wait, 'Your tickets'], ['Trade', watch]],
  ['newYear', 'Raffle', 'Stranger', [watch, prizes.newYear], [wait, 'Winners']],
  ['newYear', 'Raffle', 'Disqualified', [out], [watch]],
  ['newYear', 'Results', 'Stranger', ['Winners', 'Terms'], [prizes.newYear, 'Contest is over']],
  ['newYear', 'Results', 'Partner', ['Contest is over', 'Winners'], ['Congratulations, Maya!']],
  ['anniversary', 'Running', 'Participant', ['Your tasks', 'For partners'], ['How it works']],
  ['anniversary', 'Raffle', 'Disqualified', [watch, out], ['Terms']],
  ['anniversary', 'Results', 'Winner', ['Congratulations, Maya!', 'Winners'], [watch]],
] as const)('%s: %s for a customer who is %s', async (campaign, stage, who, shown, hidden) => {
  await open(campaign, stage, who);
  for (const name of shown) await expect.element(heading(name)).toBeInTheDocument();
  for (const name of hidden) expect(heading(name).query()).toBeNull();
});

const part = { tickets: {}, tasks: {} };
const won = { prizes: [{ prizeType: 'PAPT_USD_5' }] };

test.each([
  ['STATUS_ENDED', { statistics: part }, '0/0 tasks', 'Your tickets'],
  ['STATUS_RESULTS', { results: won }, '0 / 0', 'Winners'],
])('%s: a count that the backend leaves out is 0', async (status, standing, count, title) => {
  const body = {
    promo: { status, prizes: {} },
    participant: { status: 'STATUS_ACTIVE', ...standing },
  };
  await sandbox.script({ path: '/anniversary2026/v1/info', status: 200, body });
  await open('anniversary', 'Running', 'Participant');
  await expect.element(heading(title)).toBeInTheDocument();
  await expect.element(page.getByText(count)).toBeInTheDocument();
  expect(page.getByText(/undefined|NaN|{{/).query()).toBeNull();
});
