import { appState } from '@/core/session/appState';
import { chatsApi } from './chatsApi';

export interface ImageSource {
  uri: string;
  headers?: Record<string, string>;
}

const isOnDevice = (reference: string) => /^(file|content|ph|blob|data):/.test(reference);

/** How a photo is loaded: as it lies on the device, or from the backend with the session's token. */
export function getImageSource(reference: string): ImageSource {
  if (isOnDevice(reference)) return { uri: reference };
  const token = appState.getString('token');
  const uri = chatsApi.getFileUrl(reference);
  return token ? { uri, headers: { Authorization: `Bearer ${token}` } } : { uri };
}
