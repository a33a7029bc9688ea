import { useReducer } from 'react';

/** For a view that reads what nobody observes: draws it again. */
export function useForceUpdate() {
  const [, update] = useReducer((count: number) => count + 1, 0);
  return update as () => void;
}
