import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';

const path = '/promo/your2025/v1/info';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
  if (!navigationRef.isReady()) await renderApp('authorized');
});

test.each([
  ['active', ['TOP 7%', 'who traded gold the most', 'Share'], ['Happy holidays!']],
  ['newcomer', ['Happy holidays!', 'Share'], ['TOP 7%', 'who traded gold the most']],
  ['over', ['Thank you for being with us this year!'], ['Share', 'Congratulations, Maya']],
] as const)('the year of a customer: %s', async (yearResults, shown, hidden) => {
  await sandbox.set({ campaigns: { yearResults } });
  rootNavigation.navigate('NewYearScreen');
  for (const text of shown) await expect.element(page.getByText(text).first()).toBeVisible();
  for (const text of hidden) expect(page.getByText(text, { exact: true }).query()).toBeNull();
});

test('what the backend leaves out is left out, and without an answer the screen closes', async () => {
  await sandbox.script({
    path,
    status: 200,
    body: { status: 'STATUS_ACTIVE', card: {} },
    times: 1,
  });
  rootNavigation.navigate('NewYearScreen');
  await expect.element(page.getByText('Congratulations, Maya')).toBeVisible();
  expect(page.getByText(/TOP|undefined/).query()).toBeNull();
  rootNavigation.goBack();

  await sandbox.script({ path, status: 500, times: 1 });
  rootNavigation.navigate('NewYearScreen');
  await pressAlert('cancel');
  await expect.poll(routeName).toBe('HomeTab');
});
