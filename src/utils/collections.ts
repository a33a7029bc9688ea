/** The position of the first element that matches; 0, the first choice, when none does. */
export const findIndex = <T>(items: readonly T[], matches: (item: T) => boolean) =>
  Math.max(items.findIndex(matches), 0);

export const keys = <T extends object>(record: T) => Object.keys(record) as (keyof T & string)[];

export const values = <T extends object>(record: T) => Object.values(record) as T[keyof T][];

/** The elements at the positions that are accepted. */
export const filterIndexed = <T>(items: readonly T[], accepts: (index: number) => boolean) =>
  items.filter((_, index) => accepts(index));

/** Without the elements whose key an earlier one has. */
export function uniqueBy<T>(items: readonly T[], keyOf: (item: T) => unknown) {
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const key = keyOf(item);
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}
