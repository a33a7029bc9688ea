import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { button } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { birthApi } from '../birthApi';
import { birthStore } from '../birthStore';
import type { GameInfo } from '../records';

const game = '/newyear2026/v1/game';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
});

async function start(hasTree = true) {
  await sandbox.setRaffle({
    campaign: 'newYear',
    stage: 'Running',
    participant: 'Participant',
    hasTree,
  });
  if (!navigationRef.isReady()) await renderApp('authorized');
  if (hasTree) rootNavigation.navigate('NewYearGameMainScreen');
}

test('a tree is planted once, also when the game could not be loaded after it', async () => {
  await start(false);
  rootNavigation.navigate('NewYearOnboardingScreen', { selectedTree: 'PACTT_PALM' });
  await sandbox.script({ path: `${game}/info`, status: 500, times: 1 });
  await button('Skip').click();
  await pressAlert('cancel');
  await button('Skip').click();
  await expect.poll(routeName).toBe('NewYearGameMainScreen');
  expect(await sandbox.requests(`${game}/join`)).toHaveLength(1);
  expect(birthStore.gameInfo?.christmasTree?.type).toBe('PACTT_PALM');
});

test('a tree that was planted elsewhere meanwhile is the one that is decorated', async () => {
  await start(false);
  rootNavigation.navigate('NewYearGameScreen');
  await birthApi.joinGame('PACTT_CACTUS');
  await button('Continue').click();
  await button('Skip').click();
  await pressAlert('cancel');
  await expect.poll(routeName).toBe('NewYearGameMainScreen');
  expect(birthStore.gameInfo?.christmasTree?.type).toBe('PACTT_CACTUS');
});

test('a pressed tree is the chosen one, also before it has come to the middle', async () => {
  await start(false);
  rootNavigation.navigate('NewYearGameScreen');
  const mango = page.getByRole('radio', { name: 'Mango tree' });
  await expect.element(mango).toBeVisible();
  for (const control of [mango, button('Continue')]) {
    (control.element() as HTMLElement).click();
    // What the press changes is drawn before the next one.
    await Promise.resolve();
  }
  await button('Skip').click();
  await expect.poll(routeName).toBe('NewYearGameMainScreen');
  expect(birthStore.gameInfo?.christmasTree?.type).toBe('PACTT_MANGO');
});

test('the arrow keys lead from tree to tree, and the next control is the way on', async () => {
  await start(false);
  rootNavigation.navigate('NewYearGameScreen');
  const tree = (name: string) => page.getByRole('radio', { name, exact: true });
  await expect.element(tree('Fir tree')).toBeVisible();
  (tree('Fir tree').element() as HTMLElement).focus();
  await userEvent.keyboard('{ArrowRight}');
  await expect.element(tree('Mango tree')).toHaveFocus();
  await expect.element(tree('Mango tree')).toBeChecked();
  await userEvent.keyboard('{Tab}');
  await expect.element(button('Continue')).toHaveFocus();
  await expect.element(tree('Mango tree')).toBeInViewport({ ratio: 0.9 });
});

test('what has been hung or taken off elsewhere shows on the return to the app', async () => {
  await start();
  await expect.element(button('Ornament 8')).toBeVisible();
  await birthApi.saveTree(birthStore.gameInfo?.christmasTree?.toys?.slice(0, 3) ?? []);
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(button('Ornament 8')).not.toBeInTheDocument();
  await expect.element(button('Ornament 3')).toBeVisible();
});

test('an ornament whose answer got lost is paid once, and waits beside the tree', async () => {
  await start();
  await button('Store').click();
  await sandbox.script({ path: `${game}/toy/buy`, drop: 'after', times: 1 });
  await button('Ornament 12, Coins: 120').click();
  await button('Buy').click();
  await expect.poll(routeName).toBe('NewYearGameMainScreen');
  await expect.element(button('My coins: 620')).toBeVisible();
  expect(await sandbox.requests(`${game}/toy/buy`)).toHaveLength(1);
  await page.getByRole('button', { name: /^My ornaments/ }).click();
  await expect.element(button('Ornament 12')).toBeVisible();
});

test('what the backend leaves out of the game is left out', async () => {
  const body = { isJoined: true, myOrnaments: { levels: [{ value: 1 }] } };
  await sandbox.script({ path: `${game}/info`, status: 200, body });
  await start();
  await button('Your level: 1').click();
  await expect
    .element(page.getByText(/^To access Level 2, you need to trade 0 lots/))
    .toBeVisible();
  await button('Cancel').click();
  await page.getByRole('button', { name: /^My ornaments/ }).click();
  await expect.element(page.getByText(/^You have no ornaments/)).toBeVisible();
});

test('a purchase that wants a second factor asks for the code and goes on', async () => {
  await start();
  await button('Store').click();
  const demand = { status: 403, body: { msg: '2FA required' }, times: 1 };
  await sandbox.script({ path: `${game}/toy/buy`, ...demand });
  await button('Ornament 1, Coins: 50').click();
  await button('Buy').click();
  await sandbox.script({ path: '/twofa/v1/validate-otp', status: 200, body: {}, times: 1 });
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await button('Confirm').click();
  await expect.poll(routeName).toBe('NewYearGameMainScreen');
  await expect.element(button('My coins: 690')).toBeVisible();
});

test('only a price above the coins says that these are missing', async () => {
  await start();
  await button('Store').click();
  const refusals = [{ status: 500 }, { status: 400, body: { msg: 'The contest is over.' } }];
  for (const refusal of refusals) {
    await sandbox.script({ path: `${game}/toy/buy`, ...refusal, times: 1 });
    await button('Ornament 1, Coins: 50').click();
    await button('Buy').click();
    if (refusal.body) await expect.element(page.getByText(refusal.body.msg)).toBeVisible();
    await pressAlert('cancel');
    expect(page.getByText('Oops! Not enough coins').query()).toBeNull();
  }

  for (const _ of Array(6)) await birthApi.buyToy('PACTTT_TOY_12');
  await birthStore.fetch();
  await button('Ornament 1, Coins: 50').click();
  await button('Buy').click();
  await expect.element(page.getByText('Oops! Not enough coins')).toBeVisible();
  await button('To tasks').click();
  await expect.poll(routeName).toBe('BirthdayContestScreen');
});

test('an upgrade opens the next level of the store; the one after it wants more lots', async () => {
  await start();
  await button('Store').click();
  expect(button('Ornament 13, Coins: 150').query()).toBeNull();
  await button('Upgrade').click();
  await expect.element(button('Ornament 13, Coins: 150')).toBeVisible();
  await button('Back').click();
  await button('Your level: 2').click();
  await expect
    .element(page.getByText('To access Level 3, you need to trade 13.6 lots.').last())
    .toBeVisible();
  await button('Trade').last().click();
  await expect.poll(routeName).toBe('TraderChooseAccountScreen');
});

test('the ornament that was moved last lies on top of the others, and keeps the focus', async () => {
  await start();
  const ornament = button('Ornament 1');
  await expect.element(ornament).toBeVisible();
  (ornament.element() as HTMLElement).focus();
  const [first, second] = birthStore.gameInfo?.christmasTree?.toys ?? [];
  if (!first || !second) throw new Error('Nothing hangs on the tree');
  birthStore.moveToy(first, Number(second.coordinates.x), Number(second.coordinates.y));
  const onTop = () => {
    const { x, y, width, height } = button('Ornament 2').element().getBoundingClientRect();
    return document.elementFromPoint(x + width / 2, y + height / 2);
  };
  await expect.poll(() => ornament.element().contains(onTop())).toBe(true);
  await expect.element(ornament).toHaveFocus();
  const saved = async () => (await birthApi.fetchGameInfo()) as { data?: GameInfo };
  await expect
    .poll(async () => (await saved()).data?.christmasTree?.toys?.at(-1)?.participantToyID)
    .toBe(first.participantToyID);
});

test('the keyboard moves an ornament and takes it off', async () => {
  await start();
  const ornament = button('Ornament 1');
  await expect.element(ornament).toBeVisible();
  (ornament.element() as HTMLElement).focus();
  await userEvent.keyboard('{ArrowRight}{ArrowDown}');
  const place = () => birthStore.gameInfo?.christmasTree?.toys?.at(-1)?.coordinates;
  await expect.poll(() => Number(place()?.x)).toBeCloseTo(0.52);
  expect(Number(place()?.y)).toBeCloseTo(0.39);
  await userEvent.keyboard('{Enter}');
  await pressAlert('take_off');
  await expect.poll(() => birthStore.gameInfo?.christmasTree?.toys).toHaveLength(7);
});
