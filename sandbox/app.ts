import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { refuse } from './answers.ts';
import { control } from './control.ts';
import { bearerToken, type Env } from './families.ts';
import { outside } from './outside.ts';
import { backend } from './paths/index.ts';
import { delay, existingWorld, worldNamed } from './world.ts';

/** The backend on this machine. */
export const app = new Hono<Env>();

// Pages of another origin come without the cookie; their tokens name the world.
app.use('/api/*', async (context, next) => {
  const cookie = getCookie(context, 'sandbox-world');
  const tokenWorld = bearerToken(context.req.raw.headers)?.split('.')[0] ?? '';
  context.set('world', cookie ? worldNamed(cookie) : (existingWorld(tokenWorld) ?? worldNamed()));
  await next();
});

app.route('/api/sandbox/outside', outside);
app.route('/api/sandbox', control);

// Whatever a test or the control page set for a path comes before the real answer.
app.use('/api/*', async (context, next) => {
  const world = context.get('world');
  const path = context.req.path.replace(/^\/api/, '');
  const recorded = await world.record(context.req.raw.clone(), path);
  const script = world.takeScript(context.req.method, path);
  if (script?.hold) await script.hold;
  if (script?.delayMs) await delay(script.delayMs);
  if (script?.drop === 'before') return world.dropLine(context);
  if (world.switches.isMaintenance) {
    recorded.status = 555;
    return refuse(555, 'Maintenance', undefined, 9999);
  }
  if (script?.status) {
    recorded.status = script.status;
    return Response.json(script.body ?? {}, { status: script.status });
  }
  await next();
  recorded.status = context.res.status;
  if (script?.drop === 'after') context.res = world.dropLine(context);
});

app.route('/api', backend);

app.notFound((context) =>
  context.json(
    { code: 404, msg: `The sandbox has no ${context.req.method} ${context.req.path}` },
    404,
  ),
);
app.onError((error, context) => {
  console.error(`[sandbox] ${context.req.method} ${context.req.path}`, error);
  return context.json({ code: 500, msg: error.message }, 500);
});
