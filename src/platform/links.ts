import { Linking } from 'react-native';

export const links = {
  /** Hands an address to the system; rejects when nothing opens it. */
  async open(url: string) {
    await Linking.openURL(url);
  },
  /** The link that started the app. */
  getInitial: () => Linking.getInitialURL(),
  /** Links that arrive while the app runs. Returns the end of the subscription. */
  onLink(handler: (url: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
    return () => subscription.remove();
  },
};

export const openUrl = (url: string) => links.open(url);
