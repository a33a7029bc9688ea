import { notifications } from '@/platform/notifications';
import { allowsNotifications, openNotificationSettings } from './notificationPermission';
import { registerPushwoosh } from './pushRegistration';

/** Puts the system's question. A customer who once refused for good is led to the settings. */
export async function askNotifications() {
  const status = await notifications.request();
  if (allowsNotifications(status)) {
    registerPushwoosh('permission');
    return true;
  }
  // The answer stands, settings or not: a browser has none to open.
  if (status === 'blocked') await openNotificationSettings().catch(() => {});
  return false;
}
