import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { Linking, Platform } from 'react-native';
import { AppModuleManager } from './AppModuleManager';

export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

const toStatus = (answer: { granted: boolean; canAskAgain: boolean }): PermissionStatus =>
  answer.granted ? 'granted' : answer.canAskAgain ? 'denied' : 'blocked';

export const notifications = {
  status: async () => toStatus(await getPermissionsAsync()),
  request: async () => toStatus(await requestPermissionsAsync({ ios: { allowAlert: true } })),
  /** Opens the system's page with the app's notifications, or with all that it may do. */
  async openSettings(page: 'notifications' | 'application') {
    if (page === 'application' || Platform.OS !== 'android') return Linking.openSettings();
    const app = { key: 'android.provider.extra.APP_PACKAGE', value: AppModuleManager.packageName };
    await Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [app]).catch(() =>
      Linking.openSettings(),
    );
  },
};
