import { openFirst } from '@/core/links/openFirst';
import { settings } from '@/settings';
import { googleAdapter } from './storeAdapter.google';

/** AppGallery phones have no Google services: nobody signs in with Google there. */
export const huaweiAdapter: typeof googleAdapter = {
  ...googleAdapter,
  googleAuth: { ...googleAdapter.googleAuth, isAvailable: false, apiExceptionClassName: '' },
  storeLinks: {
    openDetails: (packageId) =>
      openFirst(`appmarket://details?id=${packageId}`, `${settings.storeWebHost}/app/${packageId}`),
  },
};
