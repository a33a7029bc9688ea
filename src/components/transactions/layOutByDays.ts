import type { Transaction } from '@/core/api/types';
import { ms } from '@/theme';

export const transactionHeight = ms(86);
const captionHeight = ms(30);

/** Much quicker than the same question to date-fns, for thousands of rows. */
const isSameDay = (a: Date, b: Date) =>
  a.getDate() === b.getDate() &&
  a.getMonth() === b.getMonth() &&
  a.getFullYear() === b.getFullYear();

/**
 * Which transactions begin a day, and where each row begins. A list that had to measure its rows
 * would stop a quick finger at the last one it knows.
 */
export function layOutByDays(transactions: readonly Transaction[]) {
  const beginsDay: boolean[] = [];
  const tops = [0];
  let top = 0;
  let last = new Date(Number.NaN);
  for (const { createdTs } of transactions) {
    const time = new Date(Number(createdTs) * 1000);
    const isFirst = !isSameDay(time, last);
    top += isFirst ? transactionHeight + captionHeight : transactionHeight;
    beginsDay.push(isFirst);
    tops.push(top);
    last = time;
  }
  return {
    beginsDay,
    getItemLayout(_: unknown, index: number) {
      const [offset = 0, end = 0] = tops.slice(index, index + 2);
      return { index, offset, length: end - offset };
    },
  };
}
