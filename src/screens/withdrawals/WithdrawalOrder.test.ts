import { expect, test, vi } from 'vitest';
import type { ApiResult } from '@/core/api/apiErrors';
import type { WithdrawalAnswer } from '@/core/api/types';
import { WithdrawalOrder } from './WithdrawalOrder';

test('a withdrawal that is there is not created again before it is confirmed again', async () => {
  const send = vi.fn(async (_: object, otp?: string) => {
    return { data: { needOTP: !otp } } as ApiResult<WithdrawalAnswer>;
  });
  const order = { sourceID: '1', sourceType: 'wallet' };
  const withdrawal = new WithdrawalOrder<typeof order>(
    send,
    () => {},
    () => ({}),
  );
  withdrawal.confirm(order);
  const first = withdrawal.create();
  withdrawal.confirm(order);
  expect(await withdrawal.create()).toEqual({ type: 'error' });
  expect(await first).toEqual({ type: 'otp' });
  expect(await withdrawal.create('123456')).toEqual({ type: 'success' });
  expect(await withdrawal.create()).toEqual({ type: 'success' });
  expect(send).toHaveBeenCalledTimes(2);
  withdrawal.confirm(order);
  expect(await withdrawal.create()).toEqual({ type: 'otp' });
});
