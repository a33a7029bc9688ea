import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { RouteEntry, RouteName } from '@/core/navigation/navigation';
import { lazyScreen } from '../lazyScreen';

/** One route. Its module, fetched at the latest when the route is opened, exports the screen by its name. */
export const route = <Name extends RouteName>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
  options?: NativeStackNavigationOptions,
): RouteEntry => ({
  name,
  component: lazyScreen(name, async () => (await load())[name]),
  options,
});
