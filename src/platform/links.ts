import { Linking } from 'react-native';
import { settings } from '@/settings';
import { defaultStore } from './keyValueStore';
import { taps } from './taps';

/** Brings a provider's token back and concerns nobody but the sign-in that waits for it. */
const isSignInReturn = (url: string) => url.startsWith(settings.social.returnPage);

const givenEntry = 'isInitialLinkGiven';

// After `restartApp` the system names the link that started the app once more.
if (!defaultStore.getBoolean('isRestarted')) defaultStore.delete(givenEntry);
defaultStore.delete('isRestarted');
let isRepeated = defaultStore.getBoolean(givenEntry) ?? false;

export const links = {
  /** Hands an address to the system; rejects when nothing opens it. */
  async open(url: string) {
    taps.turn();
    await Linking.openURL(url);
  },
  /** The link that started the app. A restart by the app itself opens nothing anew. */
  async getInitial() {
    if (isRepeated) {
      isRepeated = false;
      return null;
    }
    defaultStore.set(givenEntry, true);
    const url = await Linking.getInitialURL();
    return url && !isSignInReturn(url) ? url : null;
  },
  /** Links that arrive while the app runs. Returns the end of the subscription. */
  onLink(handler: (url: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isSignInReturn(url)) handler(url);
    });
    return () => subscription.remove();
  },
  /** Brings a link into the app's other pages. A phone has none. */
  tellOtherPages(_url: string) {},
};

export const openUrl = (url: string) => links.open(url);
