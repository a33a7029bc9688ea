/*
 * Gives the signed-in customer a signed JWT that carries their ID, name and email as claims for
 * Zendesk.
 */
import { sign } from 'hono/jwt';
import type { ZendeskTokenAnswer } from '../../src/core/api/types.ts';
import { family } from '../families.ts';

export const zendesk = family('/zendesk/v1');

zendesk.get('/jwt-token', async (context) => {
  const { userID, email, firstName, lastName } = context.var.customer.user;
  // Trimming drops the stray space when either name is empty.
  const name = `${firstName} ${lastName}`.trim();
  const claims = { scope: 'user', external_id: userID, name, email, email_verified: true };
  return context.json<ZendeskTokenAnswer>({ jwtToken: await sign(claims, 'sandbox') });
});
