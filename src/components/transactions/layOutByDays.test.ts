import { expect, test } from 'vitest';
import type { Transaction } from '@/core/api/types';
import { inTimeZones } from '@/testing/functions';
import { layOutByDays, transactionHeight } from './layOutByDays';

inTimeZones(() => {
  test('a caption stands over the first transaction of each day of the phone', () => {
    const at = (day: number, hours: number, minutes = 0) =>
      ({
        createdTs: String(new Date(2026, 4, day, hours, minutes).getTime() / 1000),
      }) as Transaction;
    const { beginsDay, getItemLayout } = layOutByDays([
      at(5, 23, 59),
      at(5, 0),
      at(4, 23, 59),
      at(5, 12),
      { ...at(5, 12), createdTs: String(new Date(2026, 3, 5, 12).getTime() / 1000) },
    ]);
    expect(beginsDay).toEqual([true, false, true, true, true]);
    const [first, second, third] = [0, 1, 2].map((index) => getItemLayout(undefined, index));
    expect(second?.length).toBeCloseTo(transactionHeight);
    expect(second?.offset).toBe(first?.length);
    expect(third?.offset).toBeCloseTo((first?.length ?? 0) + transactionHeight);
  });
});
