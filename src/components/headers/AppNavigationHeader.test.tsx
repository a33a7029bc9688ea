import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Concealed } from '@/components/system/Concealed';
import { render } from '@/testing/render';
import { ms } from '@/theme';
import { AppNavigationHeader } from './AppNavigationHeader';

type Props = ComponentProps<typeof AppNavigationHeader>;

const back = page.getByRole('button', { name: 'Back' });
const title = page.getByRole('heading', { name: 'Accounts' });
const navigation = createNavigationContainerRef<Record<string, undefined>>();

const Stack = createNativeStackNavigator();

/** The header on the first screen of a stack, or on a screen above it. */
async function show(props: Props, isPushed = false) {
  render(
    <NavigationContainer ref={navigation} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {isPushed && <Stack.Screen name="First">{() => null}</Stack.Screen>}
        <Stack.Screen name="Screen">{() => <AppNavigationHeader {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await vi.waitFor(() => expect(navigation.isReady()).toBe(true));
  if (isPushed) navigation.navigate('Screen');
}

it('has a way back where there is one', async () => {
  await show({ title: 'Accounts', hideBack: false });
  await expect.element(title).toBeVisible();
  expect(back.query()).toBeNull();
});

it('goes back', async () => {
  await show({ title: 'Accounts' }, true);
  await back.click();
  expect(navigation.getCurrentRoute()?.name).toBe('First');
});

it('a new screen names itself and takes the focus', async () => {
  await show({ title: 'Accounts' }, true);
  await expect.element(title).toHaveFocus();
  expect(document.title).toBe('Accounts – Velmora');
  await back.click();
  await vi.waitFor(() => expect(document.title).toBe('Velmora'));
});

let unlock = () => {};

function LockedScreen() {
  const [isLocked, setLocked] = useState(true);
  unlock = () => setLocked(false);
  return (
    <Concealed isConcealed={isLocked}>
      <AppNavigationHeader title="Accounts" />
    </Concealed>
  );
}

it('takes the focus as soon as the lock above it is gone', async () => {
  render(
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Screen" component={LockedScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => unlock());
  await expect.element(title).toHaveFocus();
});

it('does what the screen wants instead of going back', async () => {
  const onBackPress = vi.fn();
  await show({ title: 'Accounts', onBackPress }, true);
  await back.click();
  expect(onBackPress).toHaveBeenCalledOnce();
  expect(navigation.getCurrentRoute()?.name).toBe('Screen');
});

it.each<[string, Props, boolean, number]>([
  ['on the left without a way back', { titleAlign: 'left' }, false, 16],
  ['on the left beside an icon', { titleAlign: 'left', titleIcon: 'ic_profile' }, false, 72],
  ['of no alignment', {}, false, 0],
  ['beside the way back', {}, true, 44],
])('a title %s', async (_, props, isPushed, start) => {
  await show({ ...props, title: 'Accounts' }, isPushed);
  await expect.element(title).toBeVisible();
  await vi.waitFor(() =>
    expect(title.element().getBoundingClientRect().left).toBeCloseTo(ms(start), 1),
  );
});

it('keeps a long title off the controls at its end', async () => {
  const right = () => <View testID="controls" style={{ width: 100, height: 20 }} />;
  await show({ title: 'Accounts '.repeat(20), titleAlign: 'left', right });
  const heading = page.getByRole('heading');
  await vi.waitFor(() => {
    const controls = page.getByTestId('controls').element().getBoundingClientRect();
    expect(heading.element().getBoundingClientRect().right).toBeCloseTo(controls.left, 1);
  });
});

it('is a short row with a cross in a modal screen', async () => {
  await show({ title: 'Accounts', modal: true, backIcon: 'ic_add' }, true);
  const close = page.getByRole('button', { name: 'Close' });
  await expect.element(close).toBeVisible();
  expect(close.element().getBoundingClientRect().height).toBeCloseTo(ms(40), 1);
});
