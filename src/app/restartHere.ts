import type { NavigationState, PartialState } from '@react-navigation/native';
import { waitInternetAtStartup } from '@/core/api/network';
import { shareRunning } from '@/core/loading/shareRunning';
import {
  navigateToTab,
  navigationRef,
  rootNavigation,
  type TabName,
} from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { protectedStore } from '@/platform/protectedStore';
import { restartApp } from '@/platform/restart';

type State = NavigationState | PartialState<NavigationState>;

interface Place {
  /** The first screen, which is there by itself once the customer is as far as before. */
  first?: string;
  tab?: TabName;
  /** What lies over it. */
  routes: PartialState<NavigationState>['routes'];
}

/** Neither a store nor a function can be written down. */
function isPlain(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return typeof value !== 'function';
  const isRecord = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  return isRecord && Object.values(value).every(isPlain);
}

/** The screens up to the first that can't be opened by what is written down. */
function describe({ routes }: State): Place['routes'] {
  const end = routes.findIndex(({ params }) => !isPlain(params));
  return routes.slice(0, end < 0 ? undefined : end).map(({ name, params, state }) => ({
    name,
    params,
    state: state && { routes: describe(state) },
  }));
}

/** Starts the app anew, with the same screens open. */
export const restartHere = shareRunning(async () => {
  // Without a line the page itself would be gone.
  await waitInternetAtStartup();
  const state = navigationRef.getRootState();
  const [first] = state?.routes ?? [];
  const place: Place = {
    first: first?.name,
    tab: first?.state?.routes[first.state.index ?? 0]?.name as TabName | undefined,
    routes: state ? describe(state).slice(1) : [],
  };
  // Parameters may hold secrets.
  await protectedStore.inTurn(async () => appState.set('openScreens', JSON.stringify(place)));
  appState.set('restartsItself', true);
  restartApp();
});

/** For each new route: opens what was open before such a start. */
export function reopenScreens() {
  const stored = appState.getString('openScreens');
  if (!stored) return;
  const { first, tab, routes }: Place = JSON.parse(stored);
  const [current] = navigationRef.getRootState()?.routes ?? [];
  if (current?.name !== first) return;
  appState.delete('openScreens');
  if (tab) navigateToTab(rootNavigation, tab);
  // Not by dispatch: once the tabs are drawn, that speaks to them.
  navigationRef.resetRoot({
    index: routes.length,
    routes: [
      ...(navigationRef.getRootState()?.routes.slice(0, 1) ?? []),
      ...routes,
    ] as Place['routes'],
  });
}
