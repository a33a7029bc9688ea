import { emitter } from '../navigation/emitter';

/** Covers the app while an operation runs that must not be started twice. */
export async function whileCovered<Outcome>(operation: () => Promise<Outcome>) {
  emitter.emit('toggleAlertLoading', true);
  try {
    return await operation();
  } finally {
    emitter.emit('toggleAlertLoading', false);
  }
}
