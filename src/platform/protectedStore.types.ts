/** Texts encrypted at rest. Reads and writes are immediate once the store is open. */
export interface ProtectedStore {
  getString(key: string): string | undefined;
  has(key: string): boolean;
  set(key: string, value: string): void;
  delete(key: string): void;
}
