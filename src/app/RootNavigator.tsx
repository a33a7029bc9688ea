/*
 * Picks the table of routes for the current step of localAuthStore and mounts just those screens
 * in one native stack. No code navigates between the tables: a change of the step swaps the group,
 * and the old screens go with it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import type { RouteEntry } from '@/core/navigation/navigation';
import { type LoginState, localAuthStore } from '@/core/session/localAuthStore';
import { holdScreens } from './lazyScreen';
import {
  askPermissionsStack,
  authorizedStack,
  createPinStack,
  emailCodeStack,
  expiredStack,
  initialStack,
  maintenanceRoute,
} from './routes';

const Stack = createNativeStackNavigator();

/**
 * States with the same key keep their screens when one follows the other: from init to
 * unauthorized the key stays 'initial', so nothing is mounted anew. A state with other routes
 * needs a key of its own. The Record type makes the compiler ask for an entry for each LoginState.
 */
export const tables: Record<LoginState, { key: string; routes: RouteEntry[] }> = {
  init: { key: 'initial', routes: initialStack },
  unauthorized: { key: 'initial', routes: initialStack },
  emailCode: { key: 'emailCode', routes: emailCodeStack },
  createPin: { key: 'createPin', routes: createPinStack },
  expiredLink: { key: 'expired', routes: expiredStack },
  askPermissions: { key: 'askPermissions', routes: askPermissionsStack },
  authorized: { key: 'authorized', routes: authorizedStack },
  maintenance: { key: 'maintenance', routes: [maintenanceRoute] },
  serverUnavailable: { key: 'maintenance', routes: [maintenanceRoute] },
};

/** Holds the screens of the customer's step and no others. */
export const RootNavigator = observer(function RootNavigator() {
  const { key, routes } = tables[localAuthStore.step];
  return (
    <Stack.Navigator layout={holdScreens} screenOptions={{ headerShown: false }}>
      {/* The key closes every screen of the old table, also one that the new table holds too. */}
      <Stack.Group
        navigationKey={key}
        screenOptions={key === 'emailCode' ? { presentation: 'transparentModal' } : undefined}
      >
        {routes.map(({ name, component, options }) => (
          <Stack.Screen key={name} name={name} getComponent={component} options={options} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
});
