import * as Clipboard from 'expo-clipboard';

export const clipboard = {
  async set(text: string) {
    await Clipboard.setStringAsync(text);
  },
  get: () => Clipboard.getStringAsync(),
};
