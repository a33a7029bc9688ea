/*
 * Makes the routers to which the path files add their handlers. An open one knows only the world;
 * a signed-in one first turns the bearer token into a session and its customer. The world must
 * already be in the context, because nothing here sets it.
 */
import { Hono, type MiddlewareHandler } from 'hono';
import { refuse } from './answers.ts';
import { type Session, sessionsOf } from './auth/sessions.ts';
import type { Customer } from './customers/customers.ts';
import { settleDue } from './payments/books.ts';
import type { World } from './world.ts';

export type Env = { Variables: { world: World } };
export type SignedInEnv = { Variables: { world: World; session: Session; customer: Customer } };

export const bearerToken = (headers: Headers) =>
  /^Bearer (.+)$/.exec(headers.get('authorization') ?? '')?.[1];

const signedIn: MiddlewareHandler<SignedInEnv> = async (context, next) => {
  const token = bearerToken(context.req.raw.headers);
  const session = token ? sessionsOf(context.get('world')).find(token) : undefined;
  if (!session) return refuse(401, 'Unauthorized');
  context.set('session', session);
  context.set('customer', session.customer);
  // What has fallen due is booked before the handler runs, so it doesn't read old balances.
  settleDue(session.customer, context.get('world').now());
  await next();
};

/** A family of paths that anybody may call, for example "/dictionary/v1". */
export const openFamily = (base: string) => new Hono<Env>().basePath(base);

/** A family that answers 401 unless the call carries a living access token. */
export function family(base: string) {
  const app = new Hono<SignedInEnv>().basePath(base);
  // Hono runs handlers in the order they were added, so this has to come before any route.
  app.use('*', signedIn);
  return app;
}
