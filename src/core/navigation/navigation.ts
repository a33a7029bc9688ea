import {
  createNavigationContainerRef,
  type NavigationProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export type RouteParams = Record<string, unknown>;
type Routes = Record<string, object | undefined>;

/** One route of a table. Its screen is loaded when it is first shown. */
export interface RouteEntry {
  name: string;
  component: () => ComponentType;
  options?: NativeStackNavigationOptions;
}

/** The container's handle, for what runs outside a screen. */
export const navigationRef = createNavigationContainerRef<Routes>();

/** What the app uses of a navigation handle. Routes go by name and are dropped when unknown. */
export interface AppNavigation {
  /** `pop` goes back to the route when it lies below, in place of opening it once more. */
  navigate(name: string, params?: object, options?: { pop?: boolean }): void;
  push(name: string, params?: object): void;
  replace(name: string, params?: object): void;
  goBack(): void;
  canGoBack(): boolean;
  /** Whether the calling screen is the one on top. */
  isFocused(): boolean;
  popTo(name: string, params?: object): void;
  popToTop(): void;
  dispatch: NavigationProp<Routes>['dispatch'];
  getState: NavigationProp<Routes>['getState'];
  setParams(params: object): void;
  setOptions(options: object): void;
  addListener(event: 'focus' | 'blur', handler: () => void): () => void;
}

/** The handle of the navigator that shows the calling component. */
export function useAppNavigation() {
  return useNavigation() as unknown as AppNavigation;
}

/** The parameters of the route that shows the calling screen; none when opened without. */
export function useRouteParams<Params extends object = RouteParams>() {
  return useRoute().params as Partial<Params> | undefined;
}

export type TabName = 'HomeTab' | 'PaymentsTab' | 'PaymentsTab2' | 'TradeTab' | 'VuzeduvozTab';

/** Opens a tab of the signed-in app, which receives the parameters. */
export function navigateToTab(
  navigation: Pick<AppNavigation, 'navigate'>,
  tab: TabName,
  params?: object,
) {
  navigation.navigate('AppTabs', { screen: tab, params }, { pop: true });
}
