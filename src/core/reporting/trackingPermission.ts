import { tracking } from '@/platform/tracking';

export const requestAppTransparencyPermission = async () =>
  (await tracking.request()) === 'granted';

/** Android has no such question. */
export const shouldShowAppTransparency = async () => false;
