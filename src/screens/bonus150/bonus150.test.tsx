import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { isResponseError } from '@/core/api/apiErrors';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { render, renderScreen } from '@/testing/render';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { Bonus150EntryBottomSheet } from './Bonus150EntryBottomSheet';
import { bonus150Store } from './Bonus150Store';
import { bonus150Api } from './bonus150Api';
import { Bonus150ChooseWithdrawalScreen } from './result/Bonus150ChooseWithdrawalScreen';
import { Bonus150SpinReelScreen } from './result/Bonus150SpinReelScreen';
import { Bonus150Screen } from './screen/Bonus150Screen';
import { DayTimer } from './widget/WidgetParts';

const infoPath = '/bonus150/v1/info';

beforeEach(() => appState.logout());

const outcomes = async () => (await sandbox.requests(infoPath)).map(({ status }) => status);

async function openChallenge(email = 'demo@velmora.test') {
  await signIn(email);
  await currentUserStore.fetchUser();
  await renderApp('authorized');
  // The home tab has a look first.
  await expect.poll(outcomes).toEqual([200]);
  rootNavigation.navigate('Bonus150Screen');
  const questions = page.getByRole('heading', { name: 'Questions and answers' });
  await expect.element(questions).toBeInTheDocument();
  await expect.poll(outcomes).toEqual([200, 200]);
}

test('whoever is not verified is led to the verification', async () => {
  await openChallenge('new@velmora.test');
  await expect.element(button('Start the challenge')).toBeDisabled();
  await page.getByRole('link', { name: 'verify your account' }).click();
  await expect.poll(routeName).toBe('ProfileScreen');
});

test('the challenge starts once, also when its answer got lost', async () => {
  await openChallenge();
  await sandbox.script({ path: '/bonus150/v1/join', drop: 'after', times: 1 });
  await button('Start the challenge').dblClick();
  await expect.element(text('The challenge has started!')).toBeVisible();
  await expect.element(text(/^Your bonus account will be ready in a minute/)).toBeVisible();
  await expect.element(text('Your trading day')).toBeInTheDocument();
  expect(await sandbox.requests('/bonus150/v1/join')).toHaveLength(1);
});

test('what another tab has done shows as soon as the customer comes back to this one', async () => {
  await openChallenge();
  await sandbox.setBonus150('Day 2');
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(text('Your trading day')).toBeInTheDocument();
  await expect.element(button('Start the challenge')).not.toBeInTheDocument();
});

test('the next day shows by itself, also on the page of the challenge', async () => {
  await sandbox.setBonus150('Day 1');
  await signIn('demo@velmora.test');
  const answer = await bonus150Api.fetchInfo();
  if (isResponseError(answer)) throw answer;
  const [day] = answer.data.statistics?.days ?? [];
  if (day) day.endsTs = String(Math.floor(Date.now() / 1000) + 4);
  await sandbox.script({ path: infoPath, status: 200, body: answer.data });
  renderScreen(Bonus150Screen);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await expect.element(tab('Day 1')).toHaveAttribute('aria-selected', 'true');
  await sandbox.setBonus150('Day 2');
  await sandbox.clearScripts();
  await expect.element(tab('Day 2')).toHaveAttribute('aria-selected', 'true');
});

test('a day that has no end asks for no next one', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  await signIn('demo@velmora.test');
  render(<DayTimer day={{ endsTs: '0' }} isLastDay={false} />);
  vi.advanceTimersByTime(2000);
  await bonus150Api.fetchInfo();
  expect(await outcomes()).toEqual([200]);
});

test('a start that could not be looked at is not passed over in silence', async () => {
  await openChallenge();
  await sandbox.script({ path: infoPath, status: 500, times: 1 });
  await button('Start the challenge').click();
  await expect.element(text('Something went wrong')).toBeVisible();
  await expect.element(text('The challenge has started!')).toBeVisible();
});

test('without the programme there is a way back, and a way to try again', async () => {
  await sandbox.setBonus150('Day 3');
  await signIn('demo@velmora.test');
  await sandbox.script({ path: infoPath, status: 500 });
  await renderApp('authorized');
  await expect.poll(outcomes).toEqual([500]);
  rootNavigation.navigate('Bonus150Screen');
  await expect.element(button('Back')).toBeVisible();
  await expect.poll(outcomes).toEqual([500, 500]);
  await sandbox.clearScripts();
  await button('Try again').click();
  const today = page.getByRole('tab', { name: 'Day 3' });
  await expect.element(today).toHaveAttribute('aria-selected', 'true');
});

test('a reel that is opened before its results are there waits for them', async () => {
  await openChallenge();
  await sandbox.setBonus150('Ended with profit');
  await sandbox.script({ path: infoPath, status: 500, times: 1 });
  rootNavigation.navigate('Bonus150SpinReelScreen');
  await button('Try again').click();
  await expect.element(button('Spin now')).toBeVisible();
});

test.each([Bonus150SpinReelScreen, Bonus150ChooseWithdrawalScreen])(
  'what is opened before its time gives way to the challenge',
  async (Screen) => {
    await sandbox.setBonus150('Day 3');
    await signIn('demo@velmora.test');
    renderScreen(Screen);
    await expect.element(text('Your trading day')).toBeInTheDocument();
  },
);

test('what is closed for good stays away until the backend says otherwise', async () => {
  await sandbox.setBonus150('Withdrawn');
  await signIn('demo@velmora.test');
  await renderApp('authorized');
  await button('Close: Bonus $150').click();
  await sandbox.script({ path: infoPath, status: 500, times: 1 });
  await button('Close forever').click();
  await expect.element(text('Congratulations!')).not.toBeInTheDocument();
  await expect.poll(() => bonus150Store.isClosing).toBe(false);
  expect(text('Congratulations!').query()).toBeNull();
});

test('what one customer has closed takes nothing from the next one', async () => {
  await sandbox.setBonus150('Withdrawn');
  await signIn('demo@velmora.test');
  await sandbox.script({ path: infoPath, held: 'info', times: 1 });
  const closing = bonus150Store.close();
  await expect.poll(() => sandbox.requests(infoPath)).toHaveLength(1);
  appState.logout();
  await signIn('amira@velmora.test');
  const next = bonus150Store.fetchInfo();
  await sandbox.release('info');
  await Promise.all([closing, next]);
  expect(bonus150Store.model).toBeDefined();
});

test('a new MetaTrader password shows although the account can not be read again', async () => {
  await sandbox.setBonus150('Day 3');
  await signIn('demo@velmora.test');
  await bonus150Store.fetchInfo();
  await sandbox.script({ path: '/account/v1/account', status: 500 });
  expect(await bonus150Store.updateMtPassword('Trader#2026')).toBe(true);
  expect(bonus150Store.accountDetails?.password).toBe('Trader#2026');
});

test('money for a booster is paid also when the claim before it was paid late', async () => {
  await sandbox.setBonus150('Day 3');
  await signIn('demo@velmora.test');
  await bonus150Store.fetchInfo();
  await sandbox.script({ path: '/bonus150/v1/boosters/claim', drop: 'after', times: 1 });
  await sandbox.script({ path: infoPath, status: 200, body: bonus150Store.model, times: 1 });
  const claim = bonus150Store.claimBoosters();
  await pressAlert('cancel');
  expect(await claim).toBe(false);

  await sandbox.setBonus150('Day 5');
  await bonus150Store.fetchInfo();
  expect(await bonus150Store.claimBoosters()).toBe(true);
  expect(bonus150Store.model?.boosters?.statistics?.canGetMoney).toBe(false);
});

test('the accounts follow what becomes of the bonus account', async () => {
  await signIn('demo@velmora.test');
  await currentUserStore.fetchUser();
  await accountsWalletsStore.fetchAccounts();
  const balance = () =>
    accountsWalletsStore.accounts.find(({ tariffName }) => tariffName === 'bonus150')?.balance;
  await sandbox.setBonus150('Day 3');
  await bonus150Store.fetchInfo();
  await expect.poll(balance).toBe('165.00');
  await bonus150Store.claimBoosters();
  expect(balance()).toBe('175.00');
  await sandbox.setBonus150('Withdrawn');
  await bonus150Store.close();
  await expect.poll(balance).toBeUndefined();
});

test('the profit of the other bonus stands in the way until it is given up', async () => {
  await sandbox.setBonus111('CLOSED_HAS_PROFIT');
  await sandbox.setBonus150('Trading on');
  await openChallenge();
  await button('Close Bonus $111').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: 'Close Bonus $111', exact: true })
    .click();
  await button('Close forever').click();
  await expect.element(text(/^Trade on a real account to withdraw/).last()).toBeVisible();
});

test('the whole profit goes where the customer wants, in one transfer', async () => {
  await sandbox.setBonus150('Traded enough');
  await openChallenge();
  await button('Withdraw').click();
  await button(/^To/).click();
  await button(/^Main \$/).click();
  await sandbox.script({ path: '/bonus150/v1/transfer', status: 500, times: 1 });
  await button('Confirm').click();
  await pressAlert('cancel');
  await sandbox.script({ path: '/bonus150/v1/transfer', drop: 'after', times: 1 });
  await button('Confirm').dblClick();
  const withdrawn = text('You have withdrawn all your profit from Bonus $150.').last();
  await expect.element(withdrawn).toBeVisible();
  await expect
    .poll(() => accountsWalletsStore.accounts[0])
    .toMatchObject({ name: 'Main', balance: '12567.35' });
});

test('a reel that got no number turns back, and lands on the next one', async () => {
  await sandbox.setBonus150('Ended with profit');
  await openChallenge();
  await button('Spin the reel').click();
  const path = '/bonus150/v1/withdraw/coefficient/generate';
  await sandbox.script({ path, status: 500, times: 1 });
  await button('Spin now').click();
  await pressAlert('cancel');
  await sandbox.script({ path, status: 200, body: { value: '1.57' }, times: 1 });
  await button('Spin now').click();
  await expect.element(button('Choose how to withdraw')).toBeVisible();
  await expect.element(page.getByRole('img', { name: '1.57' })).toBeVisible();
});

test('a code of 0 is no promo code, and nothing to show', async () => {
  const params = { promoCode: 0 };
  const variant = 'bonus150.bonusEndedWithNoProfit';
  renderScreen(() => (
    <Bonus150EntryBottomSheet {...{ variant, params }} close={() => {}} showConfetti={() => {}} />
  ));
  await expect.element(button('Make a deposit')).toBeVisible();
  expect(document.body.textContent).not.toContain('0');
});
