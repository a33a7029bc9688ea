import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { AlertHost } from '@/components/system/AlertHost';
import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { alert } from '@/platform/alert';
import { setDefaultBack } from '@/platform/backButton';
import { biometrics } from '@/platform/biometrics';
import { richMedia } from '@/platform/richMedia';
import { notePinCreation, shouldSkipEmitter } from '@/screens/security/shouldSkipEmitter';
import { button } from '@/testing/finders';
import { render } from '@/testing/render';
import { renderApp, routeName } from '@/testing/renderApp';
import { signInDemo } from '@/testing/session';
import { AppText } from '@/theme';
import { BehindPinLock } from './BehindPinLock';
import { LocalLoginPinScreen } from './LocalLoginPinScreen';
import { pinLock } from './pinLock';

const pin = '7391';
const minutes = 60_000;

const title = page.getByRole('heading', { name: 'Enter your PIN code' });
const dots = page.getByRole('progressbar');

async function enter(digits: string) {
  for (const digit of digits) await button(digit).click();
}

function turn(visibility: DocumentVisibilityState) {
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibility);
  document.dispatchEvent(new Event('visibilitychange'));
}

/** Whether the signed-in app shows, or something that lies over it. */
function isAppReadable() {
  const { x, y, width, height } = page.getByText('Balance').element().getBoundingClientRect();
  const top = document.elementFromPoint(x + width / 2, y + height / 2);
  return top?.textContent === 'Balance';
}

function leaveFor(time: number) {
  const leftAt = Date.now();
  turn('hidden');
  vi.setSystemTime(leftAt + time);
}

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await signInDemo();
  appState.setAppPin(pin);
  notePinCreation();
  localAuthStore.setLoginState('authorized');
  shouldSkipEmitter();
  render(
    <>
      <BehindPinLock>
        <SheetProvider addGlobalSheetView>
          <AppText>Balance</AppText>
          <BaseBottomSheetViewer />
        </SheetProvider>
      </BehindPinLock>
      <LocalLoginPinScreen />
      <AlertHost />
    </>,
  );
  await expect.element(page.getByText('Balance')).toBeVisible();
  return () => appState.logout();
});

test.each([
  { away: 5 * minutes, isLocked: false },
  { away: 5 * minutes + 1, isLocked: true },
])('after $away ms in the background the lock shows: $isLocked', async ({ away, isLocked }) => {
  leaveFor(away);
  // Covered before the way back: not even the first frame shows the app.
  await expect.poll(isAppReadable).toBe(false);
  turn('visible');
  await expect.poll(isAppReadable).toBe(!isLocked);
  expect(title.query() !== null).toBe(isLocked);
});

test('a clock that was set back shortens no absence', async () => {
  leaveFor(minutes);
  const { now } = performance;
  vi.spyOn(performance, 'now').mockImplementation(() => now.call(performance) + 180 * minutes);
  turn('visible');
  await expect.element(title).toBeVisible();
});

test('an absence counts on until the customer is back in the signed-in app', async () => {
  leaveFor(4 * minutes);
  localAuthStore.setLoginState('maintenance');
  turn('visible');
  await expect.poll(isAppReadable).toBe(true);
  notePinCreation();
  localAuthStore.setLoginState('authorized');
  vi.setSystemTime(Date.now() + 2 * minutes);
  turn('visible');
  await expect.element(title).toBeVisible();
});

test('wrong PINs add up until the right one; the fifth signs out', async () => {
  const presented: boolean[] = [];
  const popup = vi.fn();
  const ends = [
    emitter.on('localAuthPinPresentationChanged', (is) => presented.push(is)),
    emitter.on('presentContentKitPopup', popup),
  ];
  emitter.emit('showAuthPinIfNeed');
  await enter('73');
  await expect.element(dots).toHaveAttribute('aria-valuenow', '2');
  await enter('92');
  await expect.element(dots).toHaveAttribute('aria-valuenow', '0');
  await enter('000011112222');
  expect(popup).not.toHaveBeenCalled();
  await enter(pin);
  await expect.element(title).not.toBeInTheDocument();
  expect(popup).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(presented).toEqual([true, false]));

  emitter.emit('showAuthPinIfNeed');
  await enter('00001111222233331937');
  await vi.waitFor(() => expect(localAuthStore.loginState).toBe('unauthorized'));
  expect(appState.isLoggedIn).toBe(false);
  await expect.element(title).not.toBeInTheDocument();
  await vi.waitFor(() => expect(presented).toEqual([true, false, true, false]));
  for (const end of ends) end();
});

test('a keyboard opens the lock; a wrong PIN is told in words until the next digit', async () => {
  emitter.emit('showAuthPinIfNeed');
  await expect.element(title).toBeVisible();
  await userEvent.keyboard('73');
  await expect.element(dots).toHaveAttribute('aria-valuenow', '2');
  await userEvent.keyboard('00');
  const refusal = page.getByText('Wrong PIN. Try again.');
  await expect.element(refusal).toBeVisible();
  await userEvent.keyboard('74{Backspace}3');
  await expect.element(refusal).not.toBeInTheDocument();
  await userEvent.keyboard('91');
  await expect.element(title).not.toBeInTheDocument();
});

test('a forgotten PIN costs the session, if the customer wants it so, and nothing typed stays', async () => {
  emitter.emit('showAuthPinIfNeed');
  await enter('73');
  await button('Forget PIN').click();
  await button('Cancel').click();
  await expect.element(title).toBeVisible();
  await button('Forget PIN').click();
  await button('Log Out').click();
  await expect.element(title).not.toBeInTheDocument();
  expect(localAuthStore.loginState).toBe('unauthorized');
  expect(pinLock.entry.digits).toBe('');
});

test('neither back nor keyboard, alert or push page gets past the lock', async () => {
  const goBack = vi.fn(() => true);
  setDefaultBack(goBack);
  const pressBack = () => dispatchEvent(new PopStateEvent('popstate'));
  emitter.emit('showAuthPinIfNeed');
  await expect.element(title).toBeVisible();
  // An answer arrives under the lock.
  alert.alert({ title: 'Balance: $12,480.55' });
  emitter.emit('showBottomSheet', { view: <AppText>Offer</AppText>, enablePanDownToClose: true });
  richMedia.show('<p>Offer</p>');
  await expect.element(page.getByText('Offer')).toBeInTheDocument();
  pressBack();
  await userEvent.keyboard('{Escape}');
  expect(goBack).not.toHaveBeenCalled();
  expect(richMedia.shown).toBeUndefined();
  expect(isAppReadable()).toBe(false);
  const alertTitle = page.getByText('Balance: $12,480.55');
  expect(alertTitle.query()).toBeNull();

  await enter(pin);
  await expect.element(alertTitle).toBeVisible();
  await button('Ok').click();
  pressBack();
  await expect.element(page.getByText('Offer')).not.toBeInTheDocument();
  expect(goBack).not.toHaveBeenCalled();

  // A sign-out from elsewhere takes the lock along, and what was to be told.
  emitter.emit('showAuthPinIfNeed');
  await expect.element(title).toBeVisible();
  const question = alert.alert({ title: 'Archive the account?' });
  appState.logout();
  expect(await question).toBeUndefined();
  await expect.element(title).not.toBeInTheDocument();
  pressBack();
  expect(goBack).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(richMedia.locked).toBe(false));
  richMedia.pending = [];
});

test('the lock comes with the signed-in screens, and is asked for once', async () => {
  localAuthStore.setLoginState('askPermissions');
  localAuthStore.setLoginState('authorized');
  await expect.element(title).toBeVisible();
  await enter(pin);
  await expect.element(title).not.toBeInTheDocument();
  // The tab bar was slow to load: it hears that the lock has been opened.
  const presented = vi.fn();
  const end = emitter.on('localAuthPinPresentationChanged', presented);
  emitter.emit('showAuthPinIfNeed');
  await vi.waitFor(() => expect(presented).toHaveBeenCalledWith(false));
  expect(title.query()).toBeNull();
  emitter.emit('showAuthPinIfNeed');
  await expect.element(title).toBeVisible();
  end();
});

test('after maintenance the lock still comes when it is asked for', async () => {
  const unlock = () => {
    for (const digit of pin) pinLock.press(Number(digit));
    expect(pinLock.isPresented).toBe(false);
  };
  await renderApp('authorized');
  await expect.poll(routeName).toBe('HomeTab');
  unlock();
  localAuthStore.setLoginState('maintenance');
  localAuthStore.setLoginState('authorized');
  unlock();
  // As after five wrong PINs in the profile.
  emitter.emit('showAuthPinIfNeed');
  expect(pinLock.isPresented).toBe(true);
});

test('a biometric opens the lock where the customer has allowed it', async () => {
  vi.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true });
  const prompt = vi.spyOn(biometrics, 'prompt').mockRejectedValueOnce(new Error('cancelled'));
  prompt.mockResolvedValueOnce(true);
  emitter.emit('showAuthPinIfNeed');
  await expect.element(title).toBeVisible();
  expect(button('Biometrics').query()).toBeNull();
  localAuthStore.setUseBiometric(true);
  await enter('0000111122223333');
  await button('Biometrics').click();
  await vi.waitFor(() => expect(prompt).toHaveBeenCalledOnce());
  await expect.element(title).toBeVisible();
  await button('Biometrics').click();
  await expect.element(title).not.toBeInTheDocument();

  // As the right PIN, it ends the count of the wrong ones.
  emitter.emit('showAuthPinIfNeed');
  await enter(`4444${pin}`);
  await expect.element(title).not.toBeInTheDocument();
  expect(appState.isLoggedIn).toBe(true);
});
