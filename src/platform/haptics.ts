import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';

// The system plays these itself, so a customer who switched touch feedback off feels nothing.
const effects = {
  selection: AndroidHaptics.Segment_Tick,
  impactLight: AndroidHaptics.Context_Click,
  notificationSuccess: AndroidHaptics.Confirm,
  notificationError: AndroidHaptics.Reject,
};

export type HapticTypes = keyof typeof effects;

/** A tick under the finger, where the device has one. */
export function haptic(kind: HapticTypes = 'impactLight') {
  performAndroidHapticsAsync(effects[kind]).catch(() => {});
}
