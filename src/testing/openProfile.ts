// Fetched before the tests run: a busy machine takes longer for it than they wait.
import '@/app/AppTabs';
import '@/app/ProfileTabScreen';
import { navigationRef } from '@/core/navigation/navigation';
import { renderApp } from './renderApp';
import { demo, signIn } from './session';

/** Signs a customer in and opens their profile, or a screen of it. */
export async function openProfile(email = demo.email, params?: object) {
  await signIn(email);
  await renderApp('authorized');
  navigationRef.navigate('ProfileScreen', params);
}
