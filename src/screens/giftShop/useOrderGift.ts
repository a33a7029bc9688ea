import { useRef, useState } from 'react';
import type { BackendId } from '@/core/accounts/types';
import { type ApiFieldErrors, apiErrors, isResponseError } from '@/core/api/apiErrors';
import { Orders } from '@/core/orders/Orders';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { type Gift, type GiftOrderRequest, giftsApi } from './giftsApi';

interface GiftOrder {
  request: GiftOrderRequest;
  /** What the order history calls it. */
  title: string;
  /** Of a gift for a review, which costs nothing: its status shows that it was sent. */
  isReview: boolean;
}

interface Trace {
  id: BackendId;
  title: string;
}

const giftOrders = new Orders('gift', {
  async find({ request, title, isReview }: GiftOrder): Promise<Trace[] | undefined> {
    if (isReview) {
      const answer = await giftsApi.fetchGiftDetails(request.giftID);
      return isResponseError(answer)
        ? undefined
        : [{ id: answer.data.bonusReview?.status ?? '', title }];
    }
    const answer = await giftsApi.fetchHistoryOperations({
      filter: 'DEBITED',
      page: 1,
      perPage: 100,
    });
    if (isResponseError(answer)) return undefined;
    const orders = (answer.data.items ?? []).filter(({ gift }) => gift?.title === title);
    // They have no ids: the newest comes first, and the oldest keeps its number.
    return orders.map((_, index) => ({ id: orders.length - index, title }));
  },
});

/** Tells what has become, meanwhile, of orders whose answer got lost: the next one is another. */
export async function followUpGifts() {
  for (const { title } of await giftOrders.followUp()) {
    const done = translate('exchange_success_title');
    toastPresenter({ props: { title: `${title}${translate('colon')}${done}`, type: 'success' } });
  }
}

/** Sends orders of one gift, one at a time. `refresh` loads what an order changes. */
export function useOrderGift(gift: Gift, refresh: () => Promise<unknown>) {
  const [isOrdering, setOrdering] = useState(false);
  const isRunning = useRef(false);

  async function send(request: GiftOrderRequest): Promise<true | ApiFieldErrors | undefined> {
    const { title, bonusReview } = gift;
    const outcome = await giftOrders.send(
      { request, title, isReview: bonusReview !== undefined },
      (headers) => giftsApi.orderGift(request, headers),
    );
    if (!outcome) return undefined;
    // Also after a refusal: the Crowns may have been spent in another tab.
    await refresh();
    if (!isResponseError(outcome)) return true;
    if (!outcome.unknownOutcome) return apiErrors(outcome);
    httpError(outcome);
    return undefined;
  }

  /** True once it is ordered, else why not; nothing where that has been told, or for a press too many. */
  async function orderGift(request: GiftOrderRequest) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setOrdering(true);
    try {
      // The outcome is for the customer who ordered.
      return await whileSignedIn(send(request));
    } finally {
      isRunning.current = false;
      setOrdering(false);
    }
  }

  return { isOrdering, orderGift };
}
