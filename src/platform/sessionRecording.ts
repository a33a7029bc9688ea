import { log } from './log';

export const sessionRecording = {
  init(projectId: string) {
    log('[SessionRecording.init]', projectId);
  },
};
