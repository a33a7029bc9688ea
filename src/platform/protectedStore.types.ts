/** Texts encrypted at rest. Reads and writes are immediate once the store is open. */
export interface ProtectedStore {
  getString(key: string): string | undefined;
  has(key: string): boolean;
  set(key: string, value: string): void;
  delete(key: string): void;
  /** Hears of what another tab has written. */
  onOutsideChange(handler: (key: string) => void): void;
  /** Runs the operation while no other tab runs one, on the texts as they are by then. */
  inTurn<Outcome>(operation: () => Promise<Outcome>): Promise<Outcome>;
}
