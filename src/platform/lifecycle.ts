import { AppState } from 'react-native';

/** Calls the handler with each of the given states that the app enters. */
export function subscribeOnAppLifecycle(
  states: readonly ('active' | 'background')[],
  handler: (state: 'active' | 'background') => void,
) {
  return AppState.addEventListener('change', (next) => {
    const state = states.find((item) => item === next);
    if (state) handler(state);
  });
}
