import type { Transaction } from '@/core/api/types';
import { ms } from '@/theme';

export const transactionHeight = ms(86);
const captionHeight = ms(30);
const dayMs = 24 * 60 * 60 * 1000;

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
    const isSameDay =
      time.getDate() === last.getDate() && Math.abs(time.getTime() - last.getTime()) < dayMs;
    top += isSameDay ? transactionHeight : transactionHeight + captionHeight;
    beginsDay.push(!isSameDay);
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
