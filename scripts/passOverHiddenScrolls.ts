import type { Plugin } from 'vite';

const always = 'if (onScroll) {';
const ifShown = 'if (onScroll && e.target.checkVisibility()) {';

/**
 * A scroll view tells once more where it stands when it has come to rest. Behind another screen it
 * has no size and stands at its beginning, and what is drawn by that is gone on the way back.
 */
export function passOverHiddenScrolls(): Plugin {
  return {
    name: 'pass-over-hidden-scrolls',
    transform: {
      filter: { id: /react-native-web\/dist\/exports\/ScrollView\/ScrollViewBase\.js/ },
      handler(code) {
        if (!code.includes(always)) throw new Error(`react-native-web has changed: no "${always}"`);
        return { code: code.replaceAll(always, ifShown), map: null };
      },
    },
  };
}
