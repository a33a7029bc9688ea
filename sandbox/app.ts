import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { control } from './control.ts';
import { outside } from './outside.ts';
import { type Env, families } from './families.ts';
import { delay, worldNamed } from './world.ts';

/** The backend on this machine. Families of paths are listed in families.ts. */
export const app = new Hono<Env>();

app.use('/api/*', async (context, next) => {
  context.set('world', worldNamed(getCookie(context, 'sandbox-world')));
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
  if (world.isMaintenance) return context.json({ code: 9999, msg: 'Maintenance' }, 555 as never);
  if (script?.status) {
    recorded.status = script.status;
    return context.json(script.body ?? {}, script.status as never);
  }
  await next();
  recorded.status = context.res.status;
  if (script?.drop === 'after') context.res = world.dropLine(context);
});

for (const family of families) app.route('/api', family);

app.notFound((context) =>
  context.json({ code: 404, msg: `The sandbox has no ${context.req.method} ${context.req.path}` }, 404),
);
app.onError((error, context) => {
  console.error(`[sandbox] ${context.req.method} ${context.req.path}`, error);
  return context.json({ code: 500, msg: error.message }, 500);
});
