import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import type { Env } from './families.ts';
import { forgetWorld, type Script } from './world.ts';

/** What a test or a developer can set and read. */
export const control = new Hono<Env>();

control.get('/mail', (context) => context.json(context.get('world').mails));
control.get('/requests', (context) => context.json(context.get('world').requests));
control.delete('/requests', (context) => {
  context.get('world').requests = [];
  return context.json({});
});
control.post('/script', async (context) => {
  context.get('world').script(await context.req.json<Script>());
  return context.json({});
});
control.delete('/script', (context) => {
  context.get('world').clearScripts();
  return context.json({});
});
control.post('/release/:name', (context) => {
  context.get('world').release(context.req.param('name'));
  return context.json({});
});
control.post('/maintenance', async (context) => {
  context.get('world').isMaintenance = (await context.req.json<{ on: boolean }>()).on;
  return context.json({});
});
control.delete('/world', (context) => {
  const name = getCookie(context, 'sandbox-world');
  if (name) forgetWorld(name);
  return context.json({});
});
