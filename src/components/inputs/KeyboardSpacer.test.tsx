import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { ScrollView, TextInput, View } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { openKeyboard } from '@/testing/openKeyboard';
import { render } from '@/testing/render';
import { observeBottomTabBarHeight } from './bottomTabBarHeight';
import { KeyboardSpacer, keyboardState } from './KeyboardSpacer';

const onToggle = vi.fn();
const toggleVisible = vi.fn();

function Form(props: ComponentProps<typeof KeyboardSpacer>) {
  return (
    <View testID="form" style={{ alignSelf: 'flex-start' }}>
      <KeyboardSpacer
        defaultBottomSpacing={24}
        onToggle={onToggle}
        openedSpacing={16}
        toggleVisible={toggleVisible}
        {...props}
      />
    </View>
  );
}

const height = () => page.getByTestId('form').element().getBoundingClientRect().height;

beforeEach(() => {
  vi.clearAllMocks();
  observeBottomTabBarHeight(60);
});

it('takes the height of the keyboard while it shows', async () => {
  render(<Form />);
  await vi.waitFor(() => expect(height()).toBe(24));
  openKeyboard(300);
  await vi.waitFor(() => expect(height()).toBe(316));
  expect(onToggle).toHaveBeenLastCalledWith(300);
  expect(toggleVisible).toHaveBeenLastCalledWith(true);
  expect(keyboardState.value).toEqual({ isPresent: true, height: 300 });
  openKeyboard(0);
  await vi.waitFor(() => expect(height()).toBe(24));
  expect(onToggle).toHaveBeenLastCalledWith(0);
  expect(toggleVisible).toHaveBeenLastCalledWith(false);
  expect(keyboardState.value).toEqual({ isPresent: false, height: 0 });
});

it('keeps the field in sight that is typed in', async () => {
  render(
    <View style={{ height: innerHeight }}>
      <ScrollView>
        <View style={{ height: innerHeight - 100 }} />
        <TextInput aria-label="Amount" />
      </ScrollView>
      <KeyboardSpacer />
    </View>,
  );
  await page.getByRole('textbox').click();
  openKeyboard(300);
  const bottom = () => page.getByRole('textbox').element().getBoundingClientRect().bottom;
  await vi.waitFor(() => expect(bottom()).toBeLessThanOrEqual(innerHeight - 300));
});

it.each([
  ['above the tab bar', { isBottomTabBarPresent: true }, 240, 256],
  ['that leaves the keyboard to the phone', { handleAndroid: false }, 0, 24],
  ['with room above it', { topSpacing: 10 }, 310, 326],
  ['that only reports', { isEnabledView: false }, 300, 0],
])('a spacer %s', async (_, props, reported, drawn) => {
  render(<Form {...props} />);
  await expect.element(page.getByTestId('form')).toBeInTheDocument();
  openKeyboard(300);
  await vi.waitFor(() => expect(onToggle).toHaveBeenLastCalledWith(reported));
  expect(toggleVisible).toHaveBeenLastCalledWith(true);
  await vi.waitFor(() => expect(height()).toBe(drawn));
});

it('finds the keyboard open when its screen takes the focus over from another', async () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Email">{() => <TextInput autoFocus />}</Stack.Screen>
        <Stack.Screen name="Code">
          {() => (
            <>
              <TextInput autoFocus />
              <Form />
            </>
          )}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await expect.element(page.getByRole('textbox')).toHaveFocus();
  openKeyboard(300);
  navigation.navigate('Code' as never);
  await expect.element(page.getByTestId('form')).toBeInTheDocument();
  await vi.waitFor(() => expect(height()).toBe(316));
});

it('ignores the keyboard of a screen in front of its own', async () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen component={Form} name="Form" />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await expect.element(page.getByTestId('form')).toBeInTheDocument();
  openKeyboard(300);
  await vi.waitFor(() => expect(height()).toBe(316));
  toggleVisible.mockClear();
  navigation.navigate('Other' as never);
  await vi.waitFor(() => expect(onToggle).toHaveBeenLastCalledWith(0));
  openKeyboard(0);
  openKeyboard(320);
  expect(toggleVisible).not.toHaveBeenCalled();
  navigation.goBack();
  await vi.waitFor(() => expect(height()).toBe(24));
  openKeyboard(0);
  openKeyboard(300);
  await vi.waitFor(() => expect(height()).toBe(316));
});
