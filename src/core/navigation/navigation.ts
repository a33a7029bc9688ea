import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

/**
 * Every route with its parameters. Each screen adds its own beside itself:
 *
 *     declare module '@/core/navigation/navigation' {
 *       interface AppRoutes {
 *         NewScreen: { id: string };
 *       }
 *     }
 */
export interface AppRoutes {
  AppTabs: { screen: TabName; params?: object } | undefined;
}

export type RouteName = keyof AppRoutes;

/** Parameters may be left out where the route takes none. */
type Arguments<
  Name extends RouteName,
  More extends unknown[] = [],
> = undefined extends AppRoutes[Name]
  ? [params?: AppRoutes[Name], ...more: Partial<More>]
  : [params: AppRoutes[Name], ...more: Partial<More>];

/** A route with its parameters, for an event or a list. */
export type RouteCall = {
  [Name in RouteName]: [name: Name, ...rest: Arguments<Name>];
}[RouteName];

/** One route of a table. Its screen is loaded at the latest when it is opened. */
export interface RouteEntry {
  name: RouteName;
  component: () => ComponentType;
  options?: NativeStackNavigationOptions;
}

/** What the app uses of a navigation handle. A route that the present table lacks is dropped. */
export interface AppNavigation {
  /** `pop` goes back to the route when it lies below, in place of opening it once more. */
  navigate<Name extends RouteName>(
    name: Name,
    ...rest: Arguments<Name, [options: { pop?: boolean }]>
  ): void;
  push<Name extends RouteName>(name: Name, ...rest: Arguments<Name>): void;
  replace<Name extends RouteName>(name: Name, ...rest: Arguments<Name>): void;
  goBack(): void;
  canGoBack(): boolean;
  /** Whether the calling screen is the one on top. */
  isFocused(): boolean;
  popTo<Name extends RouteName>(name: Name, ...rest: Arguments<Name>): void;
  popToTop(): void;
  dispatch: NavigationProp<ParamListBase>['dispatch'];
  getState: NavigationProp<ParamListBase>['getState'];
  setParams(params: object): void;
  setOptions(options: object): void;
  addListener(event: 'focus' | 'blur', handler: () => void): () => void;
}

/** The container's handle, for what runs outside a screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The handle of the topmost navigator. */
export const rootNavigation = navigationRef as unknown as AppNavigation;

/** Whether a name that came from outside is a route that can be opened now. */
export const isOpenRoute = (name: string): name is RouteName =>
  navigationRef.getRootState()?.routeNames.includes(name) === true;

/** Opens a route that a link or the backend names; false when there is none of that name. */
export function openByName(name: string, params?: object) {
  if (!isOpenRoute(name)) return false;
  rootNavigation.navigate(name, params as never);
  return true;
}

/** Leaves nothing to go back to. */
export function resetTo(navigation: Pick<AppNavigation, 'dispatch'>, name: RouteName) {
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
}

/** The handle of the navigator that shows the calling component. */
export function useAppNavigation() {
  return useNavigation() as unknown as AppNavigation;
}

/** The parameters of the calling screen's route. */
export function useRouteParams<Name extends RouteName>() {
  return useRoute().params as AppRoutes[Name];
}

export type TabName = 'HomeTab' | 'PaymentsTab' | 'PaymentsTab2' | 'TradeTab' | 'VuzeduvozTab';

const openTabs = () =>
  navigationRef.current?.getRootState()?.routes.find(({ name }) => name === 'AppTabs')?.state;

/** Whether the tabs are there, and not only on their way. */
export const areTabsOpen = () => openTabs() !== undefined;

/** Whether a tab has been on screen since the sign-in: only then it hears events. */
export const isTabMounted = (tab: TabName) =>
  openTabs()?.routes.find(({ name }) => name === tab)?.state !== undefined;

/** Opens a tab of the signed-in app, which receives the parameters. */
export function navigateToTab<Tab extends TabName & RouteName>(
  navigation: Pick<AppNavigation, 'navigate'>,
  screen: Tab,
  params?: AppRoutes[Tab],
) {
  navigation.navigate('AppTabs', { screen, params: params as object | undefined }, { pop: true });
}
