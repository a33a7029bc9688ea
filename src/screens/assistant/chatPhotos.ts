import { chatsApi } from './chatsApi';

const isOnDevice = (reference: string) => /^(file|content|ph|blob|data):/.test(reference);

/** Where a photo lies: on the device, or with the backend. */
export const photoAddress = (reference: string) =>
  isOnDevice(reference) ? reference : chatsApi.getFileUrl(reference);
