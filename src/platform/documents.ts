import { getDocumentAsync } from 'expo-document-picker';
import { taps } from './taps';

export const documents = {
  /** One PDF; nothing when the customer leaves without one. */
  async pickPdf() {
    taps.turn();
    const { assets } = await getDocumentAsync({ type: 'application/pdf' });
    return assets?.[0];
  },
};
