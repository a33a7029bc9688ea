import { randomUUID } from 'expo-crypto';
import { openStore } from './keyValueStore';
import { log } from './log';

const store = openStore('app-analytics');

/** The store's counting of what happens in the app. Its events go to the device log. */
export const appAnalytics = {
  /** Names this installation. */
  async getAppInstanceId(): Promise<string | undefined> {
    const id = store.getString('instanceId') ?? randomUUID().replaceAll('-', '');
    store.set('instanceId', id);
    return id;
  },
  async logEvent(name: string) {
    log('[AppAnalytics.logEvent]', name);
  },
  async logScreenView(screen: { screen_name: string; screen_class: string }) {
    log('[AppAnalytics.logScreenView]', screen.screen_name);
  },
  async setUserId(userId?: string) {
    log('[AppAnalytics.setUserId]', userId);
  },
};
