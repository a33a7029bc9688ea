import { type NavigationState, type PartialState, StackActions } from '@react-navigation/native';
import { when } from 'mobx';
import { tables } from '@/app/RootNavigator';
import { profileTab, tabStack, traderTab } from '@/app/routes';
import {
  isOpenRoute,
  navigationRef,
  openByName,
  type RouteEntry,
  rootNavigation,
} from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { type LoginState, localAuthStore } from '@/core/session/localAuthStore';
import { notePinCreation } from '@/screens/security/shouldSkipEmitter';
import { signIn } from '@/testing/session';
import { delay } from '@/utils/delay';
import { parametersOf } from './parameters';

const namesOf = (routes: RouteEntry[]): string[] => routes.map(({ name }) => name);

/** Routes that lie within another route. */
const nested: Record<string, string[]> = {
  AppTabs: ['HomeTab', ...namesOf(tabStack)],
  TradeTab: namesOf(traderTab),
  ProfileScreen: namesOf(profileTab),
};

const loginStates = Object.keys(tables) as LoginState[];

export const routeNames = [
  ...new Set([
    ...loginStates.flatMap((state) => namesOf(tables[state].routes)),
    ...Object.values(nested).flat(),
  ]),
].sort();

/** The outermost route to open, with the parameters that lead to the wanted one. */
function wayTo(name: string, params?: object): [name: string, params?: object] {
  const outer = Object.keys(nested).find((key) => nested[key]?.includes(name));
  return outer ? wayTo(outer, { screen: name, params, initial: false }) : [name, params];
}

/** Shows one more screen of the open app in place of the last; false where it can't be opened now. */
export async function showScreen(route: string) {
  const [name] = wayTo(route);
  if (!isOpenRoute(name)) return false;
  // Some lead back into the signed-in app, which would ask for the PIN.
  notePinCreation();
  if (rootNavigation.canGoBack()) rootNavigation.dispatch(StackActions.popToTop());
  return openByName(...wayTo(route, await parametersOf(route)));
}

type State = NavigationState | PartialState<NavigationState>;

/** The routes that lie on each other, from the bottom to the one on screen, with those within them. */
export function openRoutes(state: State | undefined = navigationRef.getRootState()): string {
  if (!state) return '';
  const { routes, type, index = routes.length - 1 } = state;
  return routes
    .slice(type === 'tab' ? index : 0, index + 1)
    .map((route) => (route.state ? `${route.name}(${openRoutes(route.state)})` : route.name))
    .join(' ');
}

export interface Wish {
  /** E-mail of a ready customer, or what stands before its "@". */
  customer?: string;
  route?: string;
  /** The route's parameters as JSON. */
  params?: string;
  language?: string;
}

/** Starts the app on a device that has answered all its questions, and opens the route. */
export async function openScreen(wish: Wish) {
  const { route = 'HomeTab', language = 'en' } = wish;
  const [name] = wayTo(route);
  const holds = (state: LoginState) => namesOf(tables[state].routes).includes(name);
  const state = loginStates.find((item) => item !== 'init' && holds(item));
  if (!state) throw new Error(`The app has no route "${route}".`);

  appState.setLanguage(language);
  appState.set('didOnboardingShow', route !== 'Onboarding');
  const first = state === 'unauthorized' ? state : 'authorized';
  if (first === 'authorized') {
    // Whoever has confirmed their address isn't asked to.
    const { customer = state === 'emailCode' ? 'unconfirmed' : 'demo' } = wish;
    const email = customer.includes('@') ? customer : `${customer}@velmora.test`;
    await signIn(email).catch(() => {
      throw new Error(`${email} is no ready customer.`);
    });
    appState.set('emailConfirmed', true);
    appState.set('didShowPermissions', true);
    appState.setAppPin('2580');
    // Nobody is asked for a PIN that was created a moment ago.
    notePinCreation();
  }
  await import('@/app/main');
  await when(() => localAuthStore.loginState === first);
  if (state !== first) {
    // As at the start: maintenance that breaks off a step only covers it.
    localAuthStore.setLoginState('init');
    localAuthStore.setLoginState(state);
  }
  const params = wish.params ? JSON.parse(wish.params) : await parametersOf(route);
  // The table of the login state comes with the next drawing.
  while (!openByName(...wayTo(route, params))) await delay(20);
}
