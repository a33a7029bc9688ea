import { customersOf } from '@sandbox/customers';
import type { Env } from '@sandbox/families';
import { onceByKey } from '@sandbox/onceByKey';
import { accounts } from '@sandbox/paths/accounts';
import { auth } from '@sandbox/paths/auth';
import { money } from '@sandbox/paths/money';
import { twofa } from '@sandbox/paths/twofa';
import { user } from '@sandbox/paths/user';
import { wallets } from '@sandbox/paths/wallets';
import { payoutPages } from '@sandbox/payoutPages';
import { seedSecret } from '@sandbox/seed';
import { sessionsOf } from '@sandbox/sessions';
import { worldNamed } from '@sandbox/world';
import { Hono } from 'hono';
import { demo } from '@/testing/session';

/** The sandbox within the page: as fast as it gets, and with its books open. */
export function openBackend(name: string) {
  const world = worldNamed(name);
  world.switches.resendSeconds = 30;
  const customer = customersOf(world).byEmail(demo.email);
  if (!customer) throw new Error('The demo customer is missing');
  customer.twoFA = { isActive: true, secret: seedSecret, recoveryCodes: [] };

  const app = new Hono<Env>();
  app.use('*', async (context, next) => {
    context.set('world', world);
    await next();
  });
  app.use('*', onceByKey);
  app.route('/api/sandbox/outside/payout', payoutPages);
  app.route('/api', auth).route('/api', user).route('/api', twofa);
  app.route('/api', accounts).route('/api', wallets).route('/api', money);
  const sessions = sessionsOf(world);
  return {
    world,
    customer,
    answer: (request: Request) => app.fetch(request),
    expireTokens: () => sessions.expireAccessTokens(),
    endSessions: () => sessions.end(),
  };
}
