import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, type ComponentType, type ReactElement } from 'react';
import { createRoot } from 'react-dom/client';
import { onTestFinished } from 'vitest';

const Stack = createNativeStackNavigator();

/** Draws the element over the whole page until the test ends. Find it again with `page`. */
export function render(element: ReactElement) {
  const place = document.createElement('div');
  place.style.cssText = 'display: flex; flex-direction: column; position: fixed; inset: 0';
  document.body.append(place);
  const root = createRoot(place);
  // With its effects: whoever sees the element can count on what it listens to.
  act(() => root.render(element));
  onTestFinished(() => {
    root.unmount();
    place.remove();
  });
}

/** Draws a screen as the only one of its navigator. */
export function renderScreen(Screen: ComponentType, params?: object) {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Screen" component={Screen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
