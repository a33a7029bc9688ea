import { AccessibilityInfo, type HostInstance } from 'react-native';

export const screenReader = {
  /** Names what is on screen, where the system shows such a name. */
  nameScreen(_title?: string) {},
  /** Nothing: the phone's screen reader finds its place by itself. */
  leaveScreen: (): HostInstance | undefined => undefined,
  /** Goes on reading at a layer, or at the heading of a screen, that has just opened. */
  enterScreen(start: HostInstance | null, _left?: HostInstance) {
    if (start) AccessibilityInfo.sendAccessibilityEvent(start, 'focus');
  },
};
