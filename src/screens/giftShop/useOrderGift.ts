import { useRef, useState } from 'react';
import { type ApiFieldErrors, apiErrors, isResponseError } from '@/core/api/apiErrors';
import type { Load } from '@/core/loading/Load';
import { whileSignedIn } from '@/core/session/signOut';
import { giftStore } from './giftStore';
import { type Gift, type GiftOrderRequest, giftsApi } from './giftsApi';

const crownsLeft = () => Number.parseFloat(giftStore.giftData?.balance ?? '');

/** Sends orders of one gift, one at a time. `refresh` loads what an order changes. */
export function useOrderGift(load: Load<Gift>, refresh: () => Promise<unknown>) {
  const [isOrdering, setOrdering] = useState(false);
  const isRunning = useRef(false);

  async function send(order: GiftOrderRequest): Promise<true | ApiFieldErrors | undefined> {
    const { orderKey } = giftStore;
    // What another tab has spent would pass for the trace of this order.
    const isSignedIn = await whileSignedIn(giftStore.fetchWidgetData().then(() => true));
    if (!isSignedIn) return undefined;
    const before = { crowns: crownsLeft(), review: load.data?.bonusReview?.status };
    // Pressed once more after a lost answer, the same order goes out under the same key.
    const answer = await whileSignedIn(giftsApi.orderGift(order, orderKey.headersFor(order)));
    if (!answer) return undefined;
    if (isResponseError(answer)) {
      if (answer.response) {
        orderKey.forget();
        // The Crowns may have been spent in another tab.
        await refresh();
        return apiErrors(answer);
      }
      // After a lost answer only its traces tell whether the order was taken.
      await refresh();
      const cost = Number(order.crownsAmount ?? load.data?.price);
      const isPaid = cost > 0 && Math.abs(before.crowns - crownsLeft() - cost) < 0.005;
      const isInReview = load.data?.bonusReview?.status !== before.review;
      if (!isPaid && !isInReview) return apiErrors(answer);
      orderKey.forget();
      return true;
    }
    orderKey.forget();
    await refresh();
    return true;
  }

  /** True once it is ordered, else why not; nothing for a press while another order runs. */
  async function orderGift(order: GiftOrderRequest) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setOrdering(true);
    try {
      // The outcome is for the customer who ordered.
      return await whileSignedIn(send(order));
    } finally {
      isRunning.current = false;
      setOrdering(false);
    }
  }

  return { isOrdering, orderGift };
}
