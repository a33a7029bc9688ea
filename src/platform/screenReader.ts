import { AccessibilityInfo, type Text } from 'react-native';

export const screenReader = {
  /** Names what is on screen, where the system shows such a name. */
  nameScreen(_title?: string) {},
  /** Goes on reading at the heading of a screen that has just opened. */
  enterScreen(heading: Text | null) {
    if (heading) AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  },
};
