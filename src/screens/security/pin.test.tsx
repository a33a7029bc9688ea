import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { biometrics } from '@/platform/biometrics';
import { notifications } from '@/platform/notifications';
import { renderApp, routeName } from '@/testing/renderApp';
import { signInDemo } from '@/testing/session';
import { delay } from '@/utils/delay';

const heading = (name: string) => expect.element(page.getByRole('heading', { name })).toBeVisible();
const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

/** Types into the field that has the focus, as a customer who looks at the keyboard. */
async function type(title: string, text: string) {
  await heading(title);
  await expect.element(page.getByRole('textbox', { name: title })).toHaveFocus();
  await userEvent.keyboard(text);
}

beforeEach(async () => {
  await signInDemo();
  return () => appState.logout();
});

describe('after the sign-in', () => {
  beforeEach(() => {
    vi.spyOn(notifications, 'status').mockResolvedValue('denied');
    vi.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true });
    return renderApp('createPin');
  });

  test('a new PIN is typed twice, then the questions follow, each once', async () => {
    await type('Create a PIN', '7x39 1');
    await type('Confirm the PIN', '7392');
    await expect.element(page.getByText('PIN codes do not match.')).toBeVisible();
    expect(appState.hasAppPin).toBe(false);
    await type('Confirm the PIN', '7');
    await expect.element(page.getByText('PIN codes do not match.')).not.toBeInTheDocument();
    await type('Confirm the PIN', '391');
    await heading('Enable notifications');
    expect(appState.appPin).toBe('7391');
    expect(navigationRef.canGoBack()).toBe(false);

    // Refused: the customer may think again.
    vi.spyOn(notifications, 'request').mockResolvedValue('denied');
    await press('Enable push notifications');
    await vi.waitFor(() =>
      expect(appState.getBoolean('didRequestNotificationsSystemPermission')).toBe(true),
    );
    await heading('Enable notifications');
    await press('Not now');

    vi.spyOn(biometrics, 'prompt').mockResolvedValue(true);
    await heading('Logging in can be faster');
    await press('Set up');
    await vi.waitFor(() => expect(localAuthStore.loginState).toBe('authorized'));
    expect(localAuthStore.isUseBiometric).toBe(true);

    // The tab bar asks for the PIN lock, but not for the PIN that was just made.
    const lock = vi.fn();
    onTestFinished(emitter.on('showAuthPinIfNeed', lock));
    await vi.waitFor(() => expect(routeName()).toBe('HomeTab'));
    expect(lock).not.toHaveBeenCalled();
    localAuthStore.setLoginState('askPermissions');
    await vi.waitFor(() => expect(lock).toHaveBeenCalledOnce());
    expect(localAuthStore.loginState).toBe('authorized');
  });

  test('the Enter key sends no form off, which would load the app anew', async () => {
    const submit = vi.fn((event: Event) => event.preventDefault());
    addEventListener('submit', submit);
    onTestFinished(() => removeEventListener('submit', submit));
    await type('Create a PIN', '73{Enter}');
    expect(submit).not.toHaveBeenCalled();
    // The field keeps the focus for the other digits.
    await delay(50);
    await userEvent.keyboard('91');
    await heading('Confirm the PIN');
  });

  test('a session that ends during a question stays ended', async () => {
    appState.setAppPin('7391');
    navigationRef.navigate('EnableFaceIdPermissionsScreen');
    let answer = (_isOn: boolean) => {};
    const prompt = vi.spyOn(biometrics, 'prompt').mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await press('Set up');
    await vi.waitFor(() => expect(prompt).toHaveBeenCalled());
    appState.logout();
    answer(true);
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(localAuthStore.loginState).toBe('unauthorized');
    expect(localAuthStore.isUseBiometric).toBe(false);
  });

  test('without a PIN nobody asks for biometrics', async () => {
    await type('Create a PIN', '7391');
    await heading('Confirm the PIN');
    await press('Set up a PIN later');
    vi.spyOn(notifications, 'request').mockResolvedValue('limited');
    await press('Enable push notifications');
    await vi.waitFor(() => expect(localAuthStore.loginState).toBe('authorized'));
    expect(appState.hasAppPin).toBe(false);
  });
});

describe('from the profile', () => {
  async function enter(digits: string) {
    for (const digit of digits) await press(digit);
  }
  async function open(route: string) {
    await renderApp('authorized');
    await enter(appState.appPin ?? '');
    navigationRef.navigate('ProfileScreen');
    navigationRef.navigate(route);
  }

  test.each([
    { before: '7391', toast: 'PIN changed' },
    { before: undefined, toast: 'PIN set up' },
  ])('"$toast" over $before', async ({ before, toast }) => {
    if (before) appState.setAppPin(before);
    await open(before ? 'EnterCurrentPinScreen' : 'ChangePinScreen');
    if (before) await enter(`0000111122223333${before}`);
    await type('Create PIN', '2468');
    await type('Confirm the PIN', '2468');
    await expect.element(page.getByText(toast)).toBeVisible();
    expect(appState.appPin).toBe('2468');
    await vi.waitFor(() => expect(routeName()).toBe('_ProfileTabScreen'));
  });

  test('the fifth wrong PIN leads back to the profile and locks the app, however often it was left', async () => {
    appState.setAppPin('7391');
    await open('EnterCurrentPinScreen');
    await enter('000011112222');
    navigationRef.goBack();
    navigationRef.navigate('EnterCurrentPinScreen');
    await enter('3333444');
    expect(routeName()).toBe('EnterCurrentPinScreen');
    await enter('4');
    await vi.waitFor(() => expect(routeName()).toBe('_ProfileTabScreen'));
    await heading('Enter your PIN code');
    expect(appState.isLoggedIn).toBe(true);
  });
});
