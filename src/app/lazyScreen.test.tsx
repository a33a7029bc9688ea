import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef } from '@/core/navigation/navigation';
import { resetForSignOut } from '@/core/session/signOut';
import { errorReporting } from '@/platform/errorReporting';
import { render, renderScreen } from '@/testing/render';
import { delay } from '@/utils/delay';
import { fetchScreen, holdScreens, lazyScreen } from './lazyScreen';

const Screen = () => <Text>Here it is</Text>;

it('a screen that could not be fetched is tried again', async () => {
  const report = vi.spyOn(errorReporting, 'captureException').mockReturnValue();
  const load = vi.fn(async () => Screen).mockRejectedValueOnce(new Error('offline'));
  renderScreen(lazyScreen('Lost', load)());
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect.element(page.getByText('Here it is')).toBeVisible();
  expect(report).toHaveBeenCalledOnce();
});

it('a screen that was fetched ahead is there at once', async () => {
  const load = vi.fn(async () => Screen);
  const LazyScreen = lazyScreen('Ahead', load)();
  fetchScreen('Ahead');
  await vi.waitFor(() => expect(load).toHaveBeenCalledOnce());
  renderScreen(LazyScreen);
  await expect.element(page.getByText('Here it is')).toBeVisible();
  expect(load).toHaveBeenCalledOnce();
});

it('what follows a transfer is there before it is made; a slow screen says that it comes', async () => {
  const result = vi.fn(async () => Screen);
  let arrive = (_: typeof Screen) => {};
  const form = new Promise<typeof Screen>((resolve) => {
    arrive = resolve;
  });
  lazyScreen('InternalTransferTransactionStatusScreen', result);
  renderScreen(lazyScreen('InternalTransferScreen', () => form)());
  await expect.element(page.getByRole('progressbar')).toBeVisible();
  expect(result).not.toHaveBeenCalled();
  arrive(Screen);
  await expect.element(page.getByText('Here it is')).toBeVisible();
  await expect.poll(() => result).toHaveBeenCalledOnce();
});

async function openSlowScreen(before = () => {}) {
  let arrive = (_: typeof Screen) => {};
  const slow = new Promise<typeof Screen>((resolve) => {
    arrive = resolve;
  });
  const Stack = createNativeStackNavigator();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator layout={holdScreens} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Before">{() => <Text>Before it</Text>}</Stack.Screen>
        <Stack.Screen name="Slow" getComponent={lazyScreen('Slow', () => slow)} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await expect.element(page.getByText('Before it')).toBeVisible();
  before();
  navigationRef.navigate('Slow');
  await delay(300);
  return () => arrive(Screen);
}

it('the screen before stays while a new one comes, and on a slow line gives way to a header', async () => {
  const arrive = await openSlowScreen();
  await expect.element(page.getByText('Before it')).toBeVisible();
  await expect.element(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await expect.element(page.getByText('Before it')).not.toBeVisible();
  arrive();
  await expect.element(page.getByText('Here it is')).toBeVisible();
});

it('a sign-out leaves no screen of the last customer while the next one comes', async () => {
  await openSlowScreen(resetForSignOut);
  expect(page.getByText('Before it').query()).not.toBeVisible();
  await expect.element(page.getByRole('progressbar')).toBeVisible();
});
