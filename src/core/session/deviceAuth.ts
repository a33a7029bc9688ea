import { recordPushDiagnostic } from '@/core/push/pushDiagnostics';
import { registerPushwoosh } from '@/core/push/pushRegistration';
import { type BiometryType, biometrics } from '@/platform/biometrics';
import { defaultStore } from '@/platform/keyValueStore';
import { notifications, type PermissionStatus } from '@/platform/notifications';
import { tracking } from '@/platform/tracking';
import { localAuthStore } from './localAuthStore';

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

const isEnabled = (status: PermissionStatus) => status === 'granted' || status === 'limited';

// Notifications

export async function areNotificationsEnabled() {
  const status = await notifications.status();
  recordPushDiagnostic('Permission checked', { status });
  return isEnabled(status);
}

/** The system holds an answer already, or needs none. */
export const didAskNotifications = async () => (await notifications.status()) !== 'denied';

export const openNotificationSettings = () => notifications.openSettings('notifications');

/** Puts the system's question. A customer who once refused for good is led to the settings. */
export async function askNotifications() {
  const status = await notifications.request();
  if (isEnabled(status)) {
    registerPushwoosh('permission');
    return true;
  }
  // The answer stands, settings or not: a browser has none to open.
  if (status === 'blocked') await openNotificationSettings().catch(() => {});
  return false;
}

/** `didRequestSystemPermission`: the app has put the system's question before. */
export async function getNotificationPermissionState(
  didRequestSystemPermission = false,
): Promise<NotificationPermissionState> {
  const status = await notifications.status();
  const isRefused = status === 'denied';
  return {
    status,
    settings: {},
    enabled: isEnabled(status),
    canRequest: isRefused && !didRequestSystemPermission,
    shouldOpenSettings: status === 'blocked' || (isRefused && didRequestSystemPermission),
    didRequestSystemPermission,
  };
}

// Biometrics

export const biometricIcons = {
  TouchID: 'ic_android_fingerprint',
  FaceID: 'ic_android_fingerprint',
  Biometrics: 'ic_android_fingerprint',
} as const satisfies Record<BiometryType, string>;

export const isFaceIDAvailable = async () => (await biometrics.sensor()).available;

export async function fetchBiometricIcon() {
  const { available, biometryType = 'Biometrics' } = await biometrics.sensor();
  return available ? biometricIcons[biometryType] : undefined;
}

/** The system's biometric prompt; a cancelled or failed one gives false. */
export async function showFaceId() {
  try {
    return await biometrics.prompt({
      message: 'Confirm fingerprint',
      fallbackText: 'fallback message',
    });
  } catch {
    return false;
  }
}

/** Android can't take a sensor away from one app. */
export const isFaceIdBlocked = async () => false;

export async function dropRevokedFaceId() {
  if (localAuthStore.isUseBiometric && (await isFaceIdBlocked())) {
    localAuthStore.setUseBiometric(false);
  }
}

/** Set while the customer is in the system's settings to allow biometrics. */
const pendingKey = 'faceIdPending';

export async function openFaceIdSettings() {
  defaultStore.set(pendingKey, 'true');
  await notifications.openSettings('application');
}

/** Switches biometric unlock on when the customer comes back from the settings for it. */
export async function resumeFaceId() {
  if (defaultStore.getString(pendingKey) !== 'true') return false;
  defaultStore.delete(pendingKey);
  if (!localAuthStore.hasPasscode || (await isFaceIdBlocked())) return false;
  localAuthStore.setUseBiometric(true);
  return true;
}

/** The PIN lock prompts for biometrics only when its key is pressed. */
export async function runIfBiometricSetup(_unlock: () => void) {}

// Tracking across apps

export const requestAppTransparencyPermission = async () =>
  (await tracking.request()) === 'granted';

/** Android has no such question. */
export const shouldShowAppTransparency = async () => false;
