import * as Haptics from 'expo-haptics';

export type HapticKind = 'selection' | 'impactLight' | 'notificationSuccess' | 'notificationError';

const kinds: Record<HapticKind, () => Promise<void>> = {
  selection: () => Haptics.selectionAsync(),
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

/** A tick under the finger, as far as the device and its settings allow. */
export function haptic(kind: HapticKind) {
  kinds[kind]().catch(() => {});
}
