import type { MiddlewareHandler } from 'hono';
import { sessionsOf } from './auth/sessions.ts';
import { bearerToken, type Env } from './families.ts';
import { worldState } from './world.ts';

const answersOf = worldState(() => new Map<string, Promise<Response>>());

/**
 * A call that may be done once only carries a key. However often it arrives, also while the first
 * is still at work, it is done once and has one answer.
 */
export const onceByKey: MiddlewareHandler<Env> = async (context, next) => {
  const key = context.req.header('Idempotency-Key');
  if (!key) return next();
  const world = context.get('world');
  const answers = answersOf(world);
  const token = bearerToken(context.req.raw.headers);
  const caller = token && sessionsOf(world).find(token)?.customer.user.userID;
  const name = `${caller} ${key}`;
  const first = answers.get(name);
  if (first) return (await first).clone();
  const answer = next().then(() => context.res.clone());
  answers.set(name, answer);
  await answer;
};
