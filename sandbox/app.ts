import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { refuse } from './answers.ts';
import { backend } from './backend.ts';
import { control } from './control/control.ts';
import { errorReportsOf, readEnvelope } from './control/errorReports.ts';
import { bearerToken, type Env } from './families.ts';
import { onceByKey } from './onceByKey.ts';
import { outside } from './outside/outside.ts';
import { translated } from './translated.ts';
import { existingWorld, worldNamed } from './world.ts';

/** The backend on this machine, with the services beside it. */
export const app = new Hono<Env>();

// Pages of another origin come without the cookie; their tokens name the world.
app.use('/api/*', async (context, next) => {
  const cookie = getCookie(context, 'sandbox-world');
  const tokenWorld = bearerToken(context.req.raw.headers)?.split('.')[0] ?? '';
  context.set('world', cookie ? worldNamed(cookie) : (existingWorld(tokenWorld) ?? worldNamed()));
  await next();
  context.header('Date', new Date(context.get('world').now()).toUTCString());
});

app.route('/api/sandbox', control);

app.post('/api/:project/envelope/', async (context) => {
  errorReportsOf(context.get('world')).push(...readEnvelope(await context.req.text()));
  return context.json({});
});

/** Closes the connection without a word. A browser that has used it before repeats the request. */
function closeConnection(context: Context) {
  (context.env as HttpBindings).outgoing.socket?.end();
  return RESPONSE_ALREADY_SENT;
}

/** Ends a call without an answer, by a head that no client accepts: nobody repeats the request. */
function dropLine(context: Context) {
  const { outgoing } = context.env as HttpBindings;
  outgoing.socket?.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');
  return RESPONSE_ALREADY_SENT;
}

// Whatever a test or the control page set for a path comes before the real answer.
app.use('/api/*', async (context, next) => {
  const world = context.get('world');
  const path = context.req.path.replace(/^\/api/, '');
  const recorded = await world.record(context.req.raw.clone(), path);
  const script = world.takeScript(context.req.method, path);
  if (script?.hold) await script.hold;
  if (world.switches.isOffline || script?.drop === 'before') return dropLine(context);
  if (world.switches.isMaintenance && !path.startsWith('/sandbox/')) {
    recorded.status = 555;
    return refuse(555, 'Maintenance', undefined, 9999);
  }
  if (script?.status && !script.drop) {
    recorded.status = script.status;
    return Response.json(script.body ?? {}, { status: script.status });
  }
  await next();
  recorded.status = context.res.status;
  context.res = await translated(context.res, context.req.header('x-user-language'));
  if (script?.drop === 'after') {
    const { status, body } = script;
    context.res = status ? Response.json(body ?? {}, { status }) : dropLine(context);
  }
  if (script?.drop === 'repeat') context.res = closeConnection(context);
});

app.use('/api/*', onceByKey);
app.route('/api/sandbox/outside', outside);
app.route('/api', backend);

app.notFound((context) => {
  const call = `${context.req.method} ${context.req.path}`;
  context.get('world').missing.add(call);
  return refuse(404, `The sandbox has no ${call}`);
});
app.onError((error, context) => {
  console.error(`[sandbox] ${context.req.method} ${context.req.path}`, error);
  return refuse(500, error.message);
});
