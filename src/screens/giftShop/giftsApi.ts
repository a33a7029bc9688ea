import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { request } from '@/core/api/request';
import type { ItemsAnswer } from '@/core/api/types';
import { upload } from '@/core/api/upload';

/** The customer's place in the gift shop. Amounts of Crowns are decimal texts. */
export interface GiftWidgetInfo {
  isRegistered?: boolean;
  balance?: string;
  targetGift?: {
    giftID: string;
    title: string;
    imageURL: string;
    requiredCrowns: { current: string; target: string };
  };
}

export type GiftReviewStatus =
  'STATUS_NOT_SET' | 'STATUS_IN_REVIEW' | 'STATUS_ACCEPTED' | 'STATUS_DECLINED';

/** So many Crowns are worth so many dollars. Numbers, or texts that hold one. */
export interface CrownsConversion {
  crownsAmount: string | number;
  targetAmount: string | number;
  minCrownsAmount: string | number;
}

export interface BonusReview {
  status: GiftReviewStatus;
  rejectReason?: string;
  platformTitle: string;
  platformLink: string;
}

export interface Gift {
  id: string;
  title: string;
  description: string;
  imageURL: string;
  /** Absent for a gift that costs nothing. */
  price?: number;
  /** Marks a digital gift. */
  label?: string;
  status?: GiftReviewStatus;
  isTarget?: boolean;
  /** Only a plain no forbids it. */
  canBeTarget?: boolean;
  giftType: string;
  orderAvailability: string;
  conversion?: CrownsConversion;
  downloadURL?: string;
  formAdditionalFields?: string[];
  bonusReview?: BonusReview;
}

export interface GiftCategory {
  title: string;
  items: Gift[];
}

export interface GiftHistoryOperation {
  date: string;
  crowns: string;
  gift?: { title: string };
  /** Also the key of its text. */
  status: string;
}

export type HistoryFilter = 'ALL' | 'DEBITED' | 'CREDITED';

export interface GiftOrderForm {
  address: string;
  contactNumber?: string;
  country?: string;
  firstName?: string;
  lastName?: string;
  postalCode?: string;
  size?: string;
}

/** What is ordered, with what its kind of gift needs. */
export interface GiftOrderRequest {
  giftID: string;
  orderForm?: GiftOrderForm;
  /** Crowns to exchange. */
  crownsAmount?: string;
  /** Name of the stored screenshot. */
  bonusReviewValue?: string;
}

export const giftsApi = {
  fetchWidgetInfo: () =>
    request(httpV1.get<{ widgetInfo: GiftWidgetInfo }>('/gift-shop/v1/widget')),

  fetchGifts: () => request(httpV1.get<ItemsAnswer<GiftCategory>>('/gift-shop/v1/gifts')),

  joinNow: (headers?: OrderHeaders) =>
    request(httpV1.post('/gift-shop/v1/register', undefined, { headers })),

  setGiftTarget: (giftID: string, headers?: OrderHeaders) =>
    request(httpV1.patch('/gift-shop/v1/target-gift', { giftID }, { headers })),

  fetchGiftDetails: (giftID: string) =>
    request(httpV1.get<Gift>('/gift-shop/v1/gift', { params: { giftID } })),

  orderGift: (order: GiftOrderRequest, headers?: OrderHeaders) =>
    request(httpV1.post('/gift-shop/v1/order-gift', order, { headers })),

  uploadReviewScreenshot: (file: { uri: string; name: string; type: string }) =>
    request(upload<{ fileName: string }>('/gift-shop-files/v1/review', file)),

  fetchHistoryOperations: ({
    filter,
    ...page
  }: {
    filter: HistoryFilter;
    page: number;
    perPage: number;
  }) =>
    request(
      httpV1.get<ItemsAnswer<GiftHistoryOperation>>('/gift-shop/v1/history-operations', {
        params: { 'filter.typeOperation': filter, ...page },
      }),
    ),
};
