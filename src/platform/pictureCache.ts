import { Image } from 'expo-image';

export const pictureCache = {
  /** Forgets all pictures that have been shown, small ones of documents among them. */
  clear() {
    Image.clearMemoryCache().catch(() => {});
    Image.clearDiskCache().catch(() => {});
  },
};
