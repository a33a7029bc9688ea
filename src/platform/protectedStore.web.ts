import type { ProtectedStore } from './protectedStore.types';

const prefix = 'protected\\';
const values = new Map<string, string>();
let cipherKey: CryptoKey | undefined;

function openKeyDatabase() {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('protected-store', 1);
    request.onupgradeneeded = () => request.result.createObjectStore('keys');
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function inStore<T>(
  database: IDBDatabase,
  mode: IDBTransactionMode,
  act: (keys: IDBObjectStore) => IDBRequest<T>,
) {
  return new Promise<T>((resolve, reject) => {
    const request = act(database.transaction('keys', mode).objectStore('keys'));
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

// The key can't be exported: scripts may use it on this device, nobody can read it out.
async function loadCipherKey() {
  const database = await openKeyDatabase();
  const stored = await inStore<CryptoKey | undefined>(database, 'readonly', (keys) =>
    keys.get('key'),
  );
  if (stored) return stored;
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await inStore(database, 'readwrite', (keys) => keys.put(key, 'key'));
  return key;
}

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

async function decrypt(key: CryptoKey, text: string) {
  const bytes = toBytes(text);
  const plain = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: bytes.slice(0, 12) },
    key,
    bytes.slice(12),
  );
  return new TextDecoder().decode(plain);
}

export async function openProtectedStore() {
  values.clear();
  try {
    cipherKey = await loadCipherKey();
  } catch {
    // Without a key store (private windows of some browsers) the secrets stay in memory only.
    cipherKey = undefined;
    return;
  }
  for (const name of Object.keys(localStorage)) {
    if (!name.startsWith(prefix)) continue;
    try {
      values.set(name.slice(prefix.length), await decrypt(cipherKey, localStorage[name]));
    } catch {
      localStorage.removeItem(name);
    }
  }
}

async function persist(key: string, value: string) {
  if (!cipherKey) return;
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const secret = new Uint8Array(
    await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      cipherKey,
      new TextEncoder().encode(value),
    ),
  );
  // Changed or deleted while the cipher ran: the later call decides what is stored.
  if (values.get(key) === value)
    localStorage.setItem(prefix + key, toText(new Uint8Array([...iv, ...secret])));
}

export const protectedStore: ProtectedStore = {
  getString: (key) => values.get(key),
  has: (key) => values.has(key),
  set(key, value) {
    values.set(key, value);
    persist(key, value);
  },
  delete(key) {
    values.delete(key);
    localStorage.removeItem(prefix + key);
  },
};
