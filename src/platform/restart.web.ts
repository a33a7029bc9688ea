import { defaultStore } from './keyValueStore';

const entry = 'layoutRtl';

// The browser's toolkit always answers left to right, so the switch is kept here.
const atStart = defaultStore.getBoolean(entry);

let isChangedElsewhere = false;
addEventListener('storage', ({ key }) => {
  if (key?.endsWith(`\\${entry}`)) isChangedElsewhere = true;
});

export const layout = {
  /** The direction this run is laid out in. */
  isRtl: () => atStart ?? /^(ar|he|fa|ur)\b/.test(navigator.language),
  isChangedElsewhere: () => isChangedElsewhere,
  /** Takes effect from the next start of the app. */
  setRtl(isRtl: boolean) {
    defaultStore.set(entry, isRtl);
  },
  /** Screen readers choose their voice by it. */
  setLanguage(code: string) {
    document.documentElement.lang = code;
  },
};

export function restartApp() {
  location.reload();
}
