import { type BiometryType, biometrics } from '@/platform/biometrics';
import { defaultStore } from '@/platform/keyValueStore';
import { notifications } from '@/platform/notifications';
import { localAuthStore } from './localAuthStore';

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
