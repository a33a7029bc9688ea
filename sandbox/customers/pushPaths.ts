/*
 * Remembers how a signed-in customer answered the push reminder, taking two known statuses and
 * refusing anything else, a missing one included.
 */
import { refuse } from '../answers.ts';
import { family } from '../families.ts';

export const push = family('/push-delivery/v1');

push.post('/vl/set-push-reminder', async (context) => {
  const { status = '' } = await context.req.json<{ status?: string }>();
  if (!['STATUS_NOT_NOW', 'STATUS_DONT_ASK'].includes(status)) {
    return refuse(400, 'This status is unknown.');
  }
  context.var.customer.pushReminder = status;
  return context.json({});
});
