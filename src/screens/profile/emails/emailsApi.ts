import { mayRepeat } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import { isLastChoice, request } from '@/core/api/request';
import type { ItemsAnswer } from '@/core/api/types';

/** One kind of letters that the broker writes. */
export interface EmailSubscription {
  category: string;
  title: string;
  description?: string;
  isActive: boolean;
  /** Some letters come to every customer. */
  canBeSwitched: boolean;
}

export interface SubscriptionsAnswer {
  subscriptions: EmailSubscription[];
}

export interface UnsubscribeReason {
  /** "other" is the one in the customer's own words. */
  name: string;
  title: string;
  isActive: boolean;
}

export interface SubscriptionsUpdate extends SubscriptionsAnswer {
  /** Names of the reasons. */
  reasons: string[];
  reasonOther?: string;
}

export const emailsApi = {
  fetchSubscription: () => request(httpV1.get<SubscriptionsAnswer>('/user/v1/subscriptions')),
  unsubscribeReasons: () =>
    request(httpV1.get<ItemsAnswer<UnsubscribeReason>>('/user/v1/unsubscribe-reasons')),
  updateSubscriptions: (update: SubscriptionsUpdate) =>
    request(httpV1.put('/user/v1/subscriptions', update, mayRepeat), isLastChoice('subscriptions')),
};
