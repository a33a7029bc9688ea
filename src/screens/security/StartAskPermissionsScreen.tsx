import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/core/appState';
import { localAuthStore } from '@/core/localAuthStore';
import { useAppNavigation } from '@/core/navigation';
import { askPermissionsIfNeed } from './askPermissionsIfNeed';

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
