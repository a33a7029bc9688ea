import { navigationRef } from '@/core/navigation/navigation';
import {
  addSentryDiagnosticBreadcrumb,
  breadcrumb,
  setSentryDiagnosticTag,
} from '@/core/reporting/errors';
import { localAuthStore } from '@/core/session/localAuthStore';
import { log } from '@/platform/log';
import { taps } from '@/platform/taps';

let current: string | undefined;
let currentKey: string | undefined;

/** Name of the route on screen. */
export const currentRouteName = () => current;

/** Records where the customer is; parameters by their names only. */
export function trackRoute() {
  const route = navigationRef.getCurrentRoute();
  const previousRouteName = current;
  current = route?.name;
  log(`[${current}]`);
  // One strategy may follow another on a screen of the same name.
  if (route?.key !== currentKey) taps.turn();
  currentKey = route?.key;
  if (!current || current === previousRouteName) return;
  breadcrumb(current, route?.params);
  setSentryDiagnosticTag('navigation.current_screen', current);
  addSentryDiagnosticBreadcrumb('navigation.state', 'Route changed', {
    previousRouteName,
    currentRouteName: current,
    paramsKeys: route?.params && Object.keys(route.params),
    loginState: localAuthStore.loginState,
  });
}
