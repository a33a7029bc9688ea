import { openProtectedStore } from '@/platform/protectedStore';
import { joinTabs } from '@/platform/tabs';

/** Starts the app in place of its own entry: at any screen, as a ready customer. */
async function start() {
  const { href, search } = location;
  // The app would take this address for a link.
  history.replaceState(null, '', '/');
  localStorage.clear();
  await openProtectedStore();
  const { openScreen, showScreen, openRoutes, routeNames } = await import('./openScreen');
  await openScreen(Object.fromEntries(new URLSearchParams(search)));
  // For those who want to see many screens without as many starts.
  Object.assign(window, { showScreen, openRoutes, routeNames });
  // A reload, by hand or after a change of the code, comes back to the same screen.
  history.replaceState(history.state, '', href);
}

const report = (outcome: string) => {
  document.documentElement.dataset.opened = outcome;
};

/** Names the routes to the sandbox's page, which holds this one in a frame. */
async function listRoutes() {
  // Else it would take the customer of an open app for another one, and load anew without end.
  joinTabs();
  parent.postMessage((await import('./openScreen')).routeNames, location.origin);
}

if (parent !== window) listRoutes();
else {
  start().then(
    () => report('yes'),
    (error) => {
      document.body.textContent = error.message;
      report('no');
    },
  );
}
