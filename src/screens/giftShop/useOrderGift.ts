import { useRef, useState } from 'react';
import { type ApiFieldErrors, apiErrors, isResponseError } from '@/core/api/apiErrors';
import { Orders } from '@/core/orders/Orders';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { type Gift, type GiftHistoryOperation, type GiftOrderRequest, giftsApi } from './giftsApi';

/** Whoever corrects the address means the same gift. */
interface GiftOrder extends Pick<GiftOrderRequest, 'giftID' | 'crownsAmount'> {
  /** What the history of orders calls it. */
  title: string;
}

const giftOrders = new Orders('gift', {
  title: ({ title, crownsAmount }: GiftOrder) =>
    crownsAmount ? `${title}: ${crownsAmount}` : title,
  async find({ title, crownsAmount }) {
    const answer = await giftsApi.fetchHistoryOperations({
      filter: 'DEBITED',
      page: 1,
      perPage: 100,
    });
    if (isResponseError(answer)) return undefined;
    const isAlike = ({ gift, crowns }: GiftHistoryOperation) =>
      gift?.title === title && (!crownsAmount || Math.abs(Number(crowns)) === Number(crownsAmount));
    const orders = (answer.data.items ?? []).filter(isAlike);
    // They have no ids: the newest comes first, and the oldest keeps its number.
    return orders.map((order, index) => ({ ...order, id: orders.length - index }));
  },
  describe: ({ date }) => date,
  hasFailed: ({ status }) => status === 'CANCELED',
});

/** A gift for a review, which costs nothing: the gift itself tells how the review stands. */
const reviewOrders = new Orders('giftReview', {
  title: ({ title }: GiftOrder) => title,
  async find({ giftID }) {
    const answer = await giftsApi.fetchGiftDetails(giftID);
    return isResponseError(answer) ? undefined : [{ id: answer.data.bonusReview?.status ?? '' }];
  },
  read: () => ({ id: 'STATUS_IN_REVIEW' }),
});

/** Sends orders of one gift, one at a time. `refresh` loads what an order changes. */
export function useOrderGift(gift: Gift, refresh: () => Promise<unknown>) {
  const [isOrdering, setOrdering] = useState(false);
  const isRunning = useRef(false);

  async function send(request: GiftOrderRequest): Promise<true | ApiFieldErrors | undefined> {
    const { title, bonusReview } = gift;
    const { giftID, crownsAmount } = request;
    const orders = bonusReview ? reviewOrders : giftOrders;
    const outcome = await orders.send({ giftID, crownsAmount, title }, (headers) =>
      giftsApi.orderGift(request, headers),
    );
    if (!outcome) return undefined;
    // Also after a refusal: the Crowns may have been spent in another tab.
    const refreshed = refresh();
    if (isResponseError(outcome) && outcome.unknownOutcome) {
      httpError(outcome);
      return undefined;
    }
    await refreshed;
    return isResponseError(outcome) ? apiErrors(outcome) : true;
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
