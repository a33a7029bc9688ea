import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { Linking } from 'react-native';

export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

const toStatus = (answer: { granted: boolean; canAskAgain: boolean }): PermissionStatus =>
  answer.granted ? 'granted' : answer.canAskAgain ? 'denied' : 'blocked';

export const notifications = {
  status: async () => toStatus(await getPermissionsAsync()),
  request: async () => toStatus(await requestPermissionsAsync({ ios: { allowAlert: true } })),
  /** Opens the system's page with the app's permissions. */
  async openSettings(_page: 'notifications' | 'application') {
    await Linking.openSettings();
  },
};
