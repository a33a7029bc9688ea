import { onSignOut } from '@/core/session/signOut';

let wasPinCreationShown = false;

/** The screen that creates the PIN is on: nobody asks for that PIN again in the same breath. */
export function notePinCreation() {
  wasPinCreationShown = true;
}

export const isPinJustCreated = () => wasPinCreationShown;

/** True once after a PIN creation, for the tab bar, which else asks for the PIN lock. */
export function shouldSkipEmitter() {
  const answer = wasPinCreationShown;
  wasPinCreationShown = false;
  return answer;
}

onSignOut(() => {
  wasPinCreationShown = false;
});
