import { settings } from '@/settings';
import { googleAdapter } from './storeAdapter.google';
import { huaweiAdapter } from './storeAdapter.huawei';

/** What depends on the services of the store that this build is published in. */
export const { storeAdvertising, storeAttribution, storeAnalytics, googleAuth, storeLinks } =
  settings.storeTarget === 'huawei' ? huaweiAdapter : googleAdapter;
