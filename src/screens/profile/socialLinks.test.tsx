import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { button } from '@/testing/finders';
import { openProfile } from '@/testing/openProfile';
import { answerProvider } from '@/testing/provider';
import { sandbox } from '@/testing/sandbox';

const google = page.getByRole('button', { name: /^Google/ });
const facebook = page.getByRole('button', { name: /^Facebook/ });
const link = '/auth/v1/link-social';

/** Whether the app is covered, as it was told. */
let isCovered: boolean[] = [];

beforeEach(() => {
  isCovered = [];
  const end = emitter.on('toggleAlertLoading', (isLoading) => isCovered.push(isLoading));
  return () => {
    end();
    appState.logout();
  };
});

test('a provider is linked, and unlinked after a question', async () => {
  await openProfile();
  answerProvider('Continue as Gina Moreau');
  await google.click();
  await expect.element(google).toHaveTextContent('Linked');
  await expect.poll(() => isCovered).toEqual([true, false]);

  await google.click();
  await button('Cancel').click();
  await expect.element(button('Cancel')).not.toBeInTheDocument();
  await google.click();
  await button('Yes, disable').click();
  await expect.element(google).not.toHaveTextContent('Linked');
  await expect.poll(() => isCovered).toEqual([true, false, true, false]);
});

test('a sign-in that the customer breaks off changes nothing', async () => {
  await openProfile();
  answerProvider('close');
  await facebook.click();
  await expect.poll(() => sandbox.requests('/auth/v1/user-socials')).toHaveLength(1);
  expect(isCovered).toEqual([]);
});

test.each([
  [
    'the backend refuses',
    { path: link, status: 400, body: {} },
    'Already linked to another profile',
  ],
  ['the backend fails', { path: link, status: 500, body: {} }, 'Something went wrong'],
  [
    'nobody knows',
    { path: '/auth/v1/user-socials', status: 500, body: {} },
    'Something went wrong',
  ],
])('when %s, it says so', async (_, script, message) => {
  await openProfile();
  await expect.element(facebook).toBeVisible();
  await sandbox.script(script);
  answerProvider('Continue as Felix Brandt');
  await facebook.click();
  await expect.element(page.getByText(message)).toBeVisible();
  await expect.element(facebook).not.toHaveTextContent('Linked');
});
