import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { ProtectedStore } from './protectedStore.types';

const keyName = 'protected-store-key';

// The cipher key lives in the system's key store. Without one the secrets stay in memory only.
let file: MMKV | undefined;
const memory = new Map<string, string>();

export async function openProtectedStore() {
  try {
    let key = SecureStore.getItem(keyName);
    if (!key) {
      key = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
      SecureStore.setItem(keyName, key);
    }
    file = createMMKV({ id: 'protected', encryptionKey: key, encryptionType: 'AES-256' });
  } catch {
    file = undefined;
  }
}

export const protectedStore: ProtectedStore = {
  getString: (key) => (file ? file.getString(key) : memory.get(key)),
  has: (key) => (file ? file.contains(key) : memory.has(key)),
  set(key, value) {
    if (file) file.set(key, value);
    else memory.set(key, value);
  },
  delete(key) {
    file?.remove(key);
    memory.delete(key);
  },
  // There is one app on a phone.
  onOutsideChange() {},
  inTurn: (operation) => operation(),
};
