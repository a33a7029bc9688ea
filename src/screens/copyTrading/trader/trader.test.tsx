import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigateToTab, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { clipboard } from '@/platform/clipboard';
import { pressAlert } from '@/testing/alerts';
import { button, tab } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';

const actions = button('Strategy actions: Golden Hour');
const trader = '/vuzeduvoz/v1/trader';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
  navigateToTab(rootNavigation, 'VuzeduvozTab', { tab: 1 });
  await expect.element(actions).toBeVisible();
});

test('a strategy is shared by the address of its page in the cabinet', async () => {
  const copy = vi.spyOn(clipboard, 'set').mockResolvedValue();
  await actions.click();
  await button('Share').click();
  await vi.waitFor(() =>
    expect(copy).toHaveBeenCalledExactlyOnceWith(
      'https://velmora.test/user/social-trading/vuzeduvoz/all-strategies/strategy/9001',
    ),
  );
});

test('a strategy is taken off once the backend agrees, although its answer is lost', async () => {
  const stop = async () => {
    await actions.click();
    await button('Stop publishing').click();
    await button('Stop').click();
  };
  await sandbox.script({ path: `${trader}/strategy`, times: 1, status: 500, body: {} });
  await stop();
  await pressAlert('cancel');
  await expect.element(actions).toBeVisible();
  await sandbox.script({ path: `${trader}/strategy`, times: 1, drop: 'after' });
  await stop();
  await expect
    .element(page.getByText('Your strategy “Golden Hour” has been unpublished'))
    .toBeVisible();
  await expect.element(page.getByText('No strategies yet')).toBeVisible();
  await tab('Financial history').click();
  await expect.element(page.getByText('Golden Hour', { exact: true }).first()).toBeVisible();
});

test('one choice filters the income and the chart, and is forgotten on return', async () => {
  const lastOf = async (path: string) => (await sandbox.requests(path)).at(-1)?.query;
  const income = () => lastOf(`${trader}/financial-operations`);
  const statistics = () => lastOf('/vuzeduvoz/v2/trader/statistics');
  await tab('Financial history').click();
  await expect.element(page.getByText('Golden Hour').first()).toBeVisible();
  await button('Filters').click();
  await page.getByRole('option', { name: 'Golden Hour' }).click();
  await expect.poll(income).toHaveProperty('filter.strategyID', '9001');
  await expect.poll(statistics).toEqual({
    strategyID: '9001',
    chartTimeRange: 'TIME_RANGE_WEEK',
  });
  await tab('Statistics').click();
  await expect.element(page.getByText('Investors')).toBeVisible();
  await button('Filters').click();
  await tab('3M').click();
  await expect.poll(statistics).toEqual({
    strategyID: '9001',
    chartTimeRange: 'TIME_RANGE_THREE_MONTH',
  });

  await tab('Investor Area').click();
  await tab('Trader Area').click();
  await expect.poll(statistics).toEqual({ chartTimeRange: 'TIME_RANGE_WEEK' });
  await expect.poll(income).not.toHaveProperty('filter.strategyID');
});

test('what was published and earned meanwhile is there on return', async () => {
  await tab('Financial history').click();
  await expect.element(page.getByText('Golden Hour').first()).toBeVisible();
  const items = [{ strategyID: '5', title: 'Night Shift', strategyName: 'Night Shift' }];
  for (const path of ['strategies', 'financial-operations']) {
    await sandbox.script({ path: `${trader}/${path}`, status: 200, body: { items } });
  }
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(page.getByText('Night Shift')).toBeVisible();
  await tab('Info').click();
  await expect.element(button('Night Shift')).toBeVisible();
});

test('a strategy opens by its card, and a new one by the plus', async () => {
  await button('Golden Hour').click();
  await expect.poll(routeName).toBe('StrategyPreviewView');
  rootNavigation.goBack();
  await button('Add: My strategies').click();
  await expect.poll(routeName).toBe('CreateStrategyScreen');
});
