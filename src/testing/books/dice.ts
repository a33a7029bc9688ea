/** Chance that falls the same way for the same seed. */
export class Dice {
  constructor(private state: number) {}

  /** From 0 up to 1. */
  throw() {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  happens(chance: number) {
    return this.throw() < chance;
  }

  /** A whole number below the given one. */
  below(count: number) {
    return Math.floor(this.throw() * count);
  }

  pick<Item>(items: readonly Item[]): Item | undefined {
    return items[this.below(items.length)];
  }
}
