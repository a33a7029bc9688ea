import { log } from './log';

export const amplitude = {
  init(key: string) {
    log('[Amplitude.init]', key.length);
  },
  setUserId(id: string) {
    log('[Amplitude.setUserId]', id);
  },
  track(name: string) {
    log('[Amplitude.track]', name);
  },
};
