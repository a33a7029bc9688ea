import { expect, test } from 'vitest';
import type { Transaction } from '@/core/api/types';
import { inTimeZones } from '@/testing/functions';
import { layOutByDays, transactionHeight } from './layOutByDays';

inTimeZones(() => {
  test('a caption stands over the first transaction of each day of the phone', () => {
    const times = [
      new Date(2026, 4, 5, 23, 59),
      new Date(2026, 4, 5),
      new Date(2026, 4, 4, 23, 59),
      new Date(2026, 4, 5, 12),
      new Date(2026, 3, 5, 12),
      // The last minute and the first of a day that had 25 hours in São Paulo.
      new Date(new Date(2018, 1, 18).getTime() - 60_000),
      new Date(2018, 1, 17),
    ];
    const { beginsDay, getItemLayout } = layOutByDays(
      times.map((time) => ({ createdTs: String(time.getTime() / 1000) }) as Transaction),
    );
    expect(beginsDay).toEqual([true, false, true, true, true, true, false]);
    const [first, second, third] = [0, 1, 2].map((index) => getItemLayout(undefined, index));
    expect(second?.length).toBeCloseTo(transactionHeight);
    expect(second?.offset).toBe(first?.length);
    expect(third?.offset).toBeCloseTo((first?.length ?? 0) + transactionHeight);
  });
});
