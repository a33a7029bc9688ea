import { accounts } from '@sandbox/accounts/accountPaths';
import { wallets } from '@sandbox/accounts/walletPaths';
import { auth } from '@sandbox/auth/authPaths';
import { sessionsOf } from '@sandbox/auth/sessions';
import { twofa } from '@sandbox/auth/twoFactorPaths';
import { customersOf } from '@sandbox/customers/customers';
import { seedSecret } from '@sandbox/customers/seed';
import { user } from '@sandbox/customers/userPaths';
import type { Env } from '@sandbox/families';
import { onceByKey } from '@sandbox/onceByKey';
import { money } from '@sandbox/payments/moneyPaths';
import { payoutPages } from '@sandbox/payments/payoutPages';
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
