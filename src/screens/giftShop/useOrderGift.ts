import { useRef, useState } from 'react';
import { type ApiFieldErrors, apiErrors, isResponseError } from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import { whileSignedIn } from '@/core/session/signOut';
import { type GiftOrderRequest, giftsApi } from './giftsApi';

/** Sends orders, one at a time. `refresh` loads what an order changes. */
export function useOrderGift(refresh: () => Promise<unknown>) {
  const [isOrdering, setOrdering] = useState(false);
  const isRunning = useRef(false);
  const [orderKey] = useState(() => new OrderKey());

  async function send(order: GiftOrderRequest): Promise<true | ApiFieldErrors | undefined> {
    // Pressed once more after a lost answer, the same order goes out under the same key.
    const answer = await whileSignedIn(giftsApi.orderGift(order, orderKey.headersFor(order)));
    if (!answer) return undefined;
    if (!isResponseError(answer) || answer.response) orderKey.forget();
    if (isResponseError(answer)) return apiErrors(answer);
    await refresh();
    return true;
  }

  /** True once it is ordered, else why not; nothing for a press while another order runs. */
  async function orderGift(order: GiftOrderRequest) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setOrdering(true);
    try {
      return await send(order);
    } finally {
      isRunning.current = false;
      setOrdering(false);
    }
  }

  return { isOrdering, orderGift };
}
