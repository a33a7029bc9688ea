import { createMMKV } from 'react-native-mmkv';

export type Value = string | number | boolean;

/** Synchronous and kept between runs. A missing entry reads as undefined. */
export function openStore(id = 'mmkv.default') {
  const store = createMMKV({ id });
  return {
    getString: (key: string) => store.getString(key),
    getNumber: (key: string) => store.getNumber(key),
    getBoolean: (key: string) => store.getBoolean(key),
    has: (key: string) => store.contains(key),
    set: (key: string, value: Value) => store.set(key, value),
    delete: (key: string) => {
      store.remove(key);
    },
    clear: () => store.clearAll(),
  };
}

export const defaultStore = openStore();
