/*
 * Checks in a real browser what the signed-in app shows around its PIN lock, and who gets the
 * assistant's button. Before each test the demo customer is signed in anew; the test then sets the
 * PIN or the permissions, draws the app and polls for what shows. Requests for the PIN and the
 * popup are caught on the emitter, so their order can be compared.
 */
import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { notePinCreation } from '@/screens/security/shouldSkipEmitter';
import { button } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { signInDemo } from '@/testing/session';

const tabs = page.getByRole('tablist').filter({ hasText: 'Vuzeduvoz' }).getByRole('tab');
const assistant = page.getByRole('button', { name: 'AI assistant' });

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

/** Which of the two the tabs ask for: the PIN, or what the broker has to say. */
function watchRequests() {
  // Listens before renderApp, as the tabs send their request on mounting.
  const asked: string[] = [];
  emitter.on('showAuthPinIfNeed', () => asked.push('pin'));
  emitter.on('presentContentKitPopup', () => asked.push('popup'));
  return asked;
}

/** What a finger on the middle of the screen would meet. */
const isHomeReadable = () =>
  document.querySelector('#HomeScrollView')?.contains(document.elementFromPoint(195, 400));

test('after the creation of a PIN the tabs are there at once, and a popup may follow', async () => {
  // A PIN exists here as well; only the note that it is new keeps the lock away.
  appState.setAppPin('7391');
  notePinCreation();
  const asked = watchRequests();
  await renderApp('authorized');
  await expect.element(tabs.first()).toBeVisible();
  await expect.poll(() => asked).toEqual(['popup']);
});

test('a customer with a PIN sees nothing of the app before the lock is open', async () => {
  appState.setAppPin('7391');
  const asked = watchRequests();
  await renderApp('authorized');
  await expect.poll(() => asked).toEqual(['pin']);
  await expect.poll(() => document.querySelector('#HomeScrollView')).not.toBeNull();
  // Home is already drawn, but something else lies over it.
  expect(isHomeReadable()).toBe(false);
  expect(tabs.query()).toBeNull();

  for (const digit of '7391') await button(digit).click();
  await expect.element(tabs.first()).toBeVisible();
  expect(isHomeReadable()).toBe(true);

  // Later the lock covers the app by itself.
  emitter.emit('localAuthPinPresentationChanged', true);
  await expect.poll(() => tabs.query()).toBeNull();
  // Home stays uncovered, for the tabs' own cover is only for the start.
  expect(isHomeReadable()).toBe(true);
});

test('the assistant shows to those who may ask it, and is no tab', async () => {
  const { userPermissions, ...user } = currentUserStore.currentUser ?? {};
  // Taken away while signed in, and given back below without a new drawing by hand: the tabs must
  // follow the store.
  currentUserStore.setUser({ ...user, userPermissions: [] } as never);
  await renderApp('authorized');
  await expect
    .poll(() => tabs.elements().map((tab) => tab.textContent))
    .toEqual(['Home', 'Payments', 'Trade', 'Vuzeduvoz']);
  expect(assistant.query()).toBeNull();
  // Leaves Home first, so that going back from the chat proves that the open tab stayed.
  await tabs.nth(1).click();

  currentUserStore.setUser({ ...user, userPermissions } as never);
  await assistant.click();
  await expect.poll(routeName).toBe('ChatScreen');
  navigationRef.goBack();
  await expect.poll(routeName).toBe('PaymentsTab');
});
