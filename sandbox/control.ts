/*
 * Lets a test steer the world that its request belongs to: read mails and requests, script
 * answers, flip switches, move the clock and end sessions. The handlers expect the world in the
 * request context and change it directly, so the calls that follow in that world see the effect.
 * Only the removal of a world goes by the name in a cookie.
 */
import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import type { Env } from './families.ts';
import { sessionsOf } from './sessions.ts';
import { forgetWorld, type Script, type Switches } from './world.ts';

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
control.get('/switches', (context) => context.json(context.get('world').switches));
control.patch('/switches', async (context) => {
  const { switches } = context.get('world');
  // Campaigns are merged apart, because Object.assign is shallow: a patch with one campaign would
  // otherwise replace the whole set and drop the others.
  const { campaigns, ...others } = await context.req.json<Partial<Switches>>();
  Object.assign(switches, others);
  Object.assign(switches.campaigns, campaigns);
  return context.json(switches);
});
control.post('/clock', async (context) => {
  context.get('world').moveClock((await context.req.json<{ ms: number }>()).ms);
  return context.json({});
});
control.post('/expire-tokens', (context) => {
  sessionsOf(context.get('world')).expireAccessTokens();
  return context.json({});
});
control.post('/end-sessions', (context) => {
  sessionsOf(context.get('world')).end();
  return context.json({});
});
control.delete('/world', (context) => {
  const name = getCookie(context, 'sandbox-world');
  // Without the cookie there is nothing to forget, and the answer is the same.
  if (name) forgetWorld(name);
  return context.json({});
});
