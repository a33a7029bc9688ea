import { reloadAppAsync } from 'expo';
import { I18nManager } from 'react-native';
import { defaultStore } from './keyValueStore';

export const layout = {
  /** The direction the system lays this run out in. */
  isRtl: () => I18nManager.isRTL,
  /** Whether another tab has chosen another direction: this one keeps its own until it starts anew. */
  isChangedElsewhere: () => false,
  /** Takes effect from the next start of the app. */
  setRtl(isRtl: boolean) {
    I18nManager.allowRTL(isRtl);
    I18nManager.forceRTL(isRtl);
  },
  /** Screen readers of a phone go by the system's language. */
  setLanguage(_code: string) {},
};

export function restartApp() {
  // For `links`, which would open the link of this start again.
  defaultStore.set('isRestarted', true);
  reloadAppAsync();
}
