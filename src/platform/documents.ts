import { getDocumentAsync } from 'expo-document-picker';

export const documents = {
  /** One PDF; nothing when the customer leaves without one. */
  async pickPdf() {
    const { assets } = await getDocumentAsync({ type: 'application/pdf' });
    return assets?.[0];
  },
};
