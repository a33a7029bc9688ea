import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { askPermissionsIfNeed } from './askPermissionsIfNeed';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StartAskPermissionsScreen: undefined;
  }
}

/** Begins the permission questions, once a sign-in. Draws nothing itself. */
export function StartAskPermissionsScreen() {
  const navigation = useAppNavigation();

  const start = useEffectEvent(() => {
    if (appState.getBoolean('didShowPermissions')) {
      localAuthStore.setLoginState('authorized');
      return;
    }
    appState.setShowPermissions();
    askPermissionsIfNeed(navigation);
  });
  useEffect(() => start(), []);

  return null;
}
