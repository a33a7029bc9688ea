import type { ProtectedStore } from './protectedStore.types';
import { joinTabs, tabs } from './tabs';

const prefix = 'protected\\';
/** A tab that waits for its customer or its line keeps the others no longer. */
const longestTurnMs = 20_000;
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

/** By key, what is still being encrypted. */
const writes = new Map<string, Promise<void>>();

/** Takes over what is stored under a name by now. */
async function load(name: string) {
  const key = name.slice(prefix.length);
  const stored = localStorage.getItem(name);
  // Whatever changes while the cipher runs is newer.
  const isNewest = () => localStorage.getItem(name) === stored && !writes.has(key);
  if (!cipherKey || !isNewest()) return;
  if (stored === null) {
    values.delete(key);
    return;
  }
  try {
    const value = await decrypt(cipherKey, stored);
    if (isNewest()) values.set(key, value);
  } catch {
    localStorage.removeItem(name);
  }
}

const loadAll = () =>
  Promise.all(
    Object.keys(localStorage)
      .filter((name) => name.startsWith(prefix))
      .map(load),
  );

export async function openProtectedStore() {
  values.clear();
  joinTabs();
  try {
    cipherKey = await loadCipherKey();
  } catch {
    // Without a key store (private windows of some browsers) the secrets stay in memory only.
    cipherKey = undefined;
    return;
  }
  await loadAll();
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
  if (values.get(key) === value && !tabs.isOvertaken())
    localStorage.setItem(prefix + key, toText(new Uint8Array([...iv, ...secret])));
}

export const protectedStore: ProtectedStore = {
  getString: (key) => values.get(key),
  has: (key) => values.has(key),
  set(key, value) {
    values.set(key, value);
    const write = persist(key, value).finally(() => {
      if (writes.get(key) === write) writes.delete(key);
    });
    writes.set(key, write);
  },
  delete(key) {
    values.delete(key);
    localStorage.removeItem(prefix + key);
  },
  onOutsideChange(handler) {
    addEventListener('storage', async ({ key }) => {
      if (!key?.startsWith(prefix)) return;
      await load(key);
      handler(key.slice(prefix.length));
    });
  },
  async inTurn(operation) {
    const run = async () => {
      await loadAll();
      const outcome = await operation();
      await Promise.all(writes.values());
      return outcome;
    };
    if (!navigator.locks) return run();
    const signal = AbortSignal.timeout(longestTurnMs);
    return navigator.locks.request('protected', { signal }, run).catch((failure) => {
      if (signal.aborted && failure === signal.reason) return run();
      throw failure;
    });
  },
};
