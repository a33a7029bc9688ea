import { notifications, type PermissionStatus } from '@/platform/notifications';
import { recordPushDiagnostic } from './pushDiagnostics';

export interface NotificationPermissionState {
  status: PermissionStatus;
  /** Settings by kind of notification; Android has none. */
  settings: Record<string, unknown>;
  enabled: boolean;
  /** The system's question can still be put. */
  canRequest: boolean;
  /** Only the system's settings can change the answer. */
  shouldOpenSettings: boolean;
  didRequestSystemPermission: boolean;
}

export const allowsNotifications = (status: PermissionStatus) =>
  status === 'granted' || status === 'limited';

export async function areNotificationsEnabled() {
  const status = await notifications.status();
  recordPushDiagnostic('Permission checked', { status });
  return allowsNotifications(status);
}

/** The system holds an answer already, or needs none. */
export const didAskNotifications = async () => (await notifications.status()) !== 'denied';

export const openNotificationSettings = () => notifications.openSettings('notifications');

/** `didRequestSystemPermission`: the app has put the system's question before. */
export async function getNotificationPermissionState(
  didRequestSystemPermission = false,
): Promise<NotificationPermissionState> {
  const status = await notifications.status();
  const isRefused = status === 'denied';
  return {
    status,
    settings: {},
    enabled: allowsNotifications(status),
    canRequest: isRefused && !didRequestSystemPermission,
    shouldOpenSettings: status === 'blocked' || (isRefused && didRequestSystemPermission),
    didRequestSystemPermission,
  };
}
