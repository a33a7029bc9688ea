import { httpV1 } from '../api/httpV1';
import { request } from '../api/request';

export type PushReminderStatus = 'STATUS_NOT_NOW' | 'STATUS_DONT_ASK';

export const pushDeliveryApi = {
  /** Keeps the customer's answer to the invitation to switch pushes on. */
  setPushReminder: (status: PushReminderStatus) =>
    request(httpV1.post('/push-delivery/v1/vl/set-push-reminder', { status })),
};
