import { expect, vi } from 'vitest';
import { AppView } from '@/app/AppView';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { type LoginState, localAuthStore } from '@/core/session/localAuthStore';
import { setDefaultLanguage } from '@/localization/i18n';
import { links } from '@/platform/links';
import { render } from './render';

/** Draws the app as it stands in a login state, past the onboarding and without a start-up. */
export async function renderApp(loginState: LoginState) {
  appState.set('didOnboardingShow', true);
  appState.setLanguage('en');
  await setDefaultLanguage();
  localAuthStore.setLoginState(loginState);
  // The page of a test was opened by no link.
  vi.spyOn(links, 'getInitial').mockResolvedValue(null);
  render(<AppView />);
  await expect.poll(() => navigationRef.isReady()).toBe(true);
}

/** Name of the route on screen. */
export const routeName = () => navigationRef.getCurrentRoute()?.name;
