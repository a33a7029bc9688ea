/** Numbers that look like chance and are the same each time. */
export function chance(seed: number) {
  let state = Math.imul(seed, 0x9e37_79b1);
  const next = () => {
    state = (state + 0x6d2b_79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
  return {
    between: (from: number, to: number) => from + next() * (to - from),
    pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)] as Item,
    /** Around 0, mostly between -1 and 1. */
    normal: () => next() + next() + next() + next() + next() + next() - 3,
  };
}

export type Chance = ReturnType<typeof chance>;
