/*
 * Steers a sandbox world from outside, for its page of controls and for tests. Some routes act on
 * the world as a whole, such as its scripts, clock and switches; others find a customer, mostly by
 * email, and hand the rest of the body to the module that owns that state. An unknown customer is
 * generally answered with a 404 before anything changes. Handlers expect the world in the request
 * context.
 */
import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { refuse } from '../answers.ts';
import { sessionsOf } from '../auth/sessions.ts';
import { type Bonus111Status, setBonus111 } from '../bonuses/bonus111.ts';
import { type Bonus150Stage, setBonus150 } from '../bonuses/bonus150.ts';
import {
  declineProofs,
  type RaffleName,
  type RaffleStanding,
  setRaffle,
} from '../campaigns/raffles.ts';
import { type RamadanStanding, setRamadan } from '../campaigns/ramadan.ts';
import { plantTree } from '../campaigns/treeGame.ts';
import { type AnniversaryStanding, setAnniversaryContest } from '../contests/anniversaryContest.ts';
import { type ContestStanding, setContest } from '../contests/contests.ts';
import { customersOf } from '../customers/customers.ts';
import { longHistory } from '../customers/demoHistory.ts';
import { decide, type Verdict } from '../customers/identity.ts';
import type { Env } from '../families.ts';
import { forgetWorld, type Script, type Switches } from '../world.ts';
import { controlPage, popupParams } from './controlPage.ts';
import { errorReportsOf } from './errorReports.ts';

/** What a test or a developer can set and read. */
export const control = new Hono<Env>();

control.get('/', (context) => context.html(controlPage(context.get('world'))));

control.get('/mail', (context) => context.json(context.get('world').mails));
control.get('/requests', (context) => context.json(context.get('world').requests));
control.delete('/requests', (context) => {
  context.get('world').requests = [];
  return context.json({});
});
// Spread into an array, so that JSON carries the entries themselves.
control.get('/missing', (context) => context.json([...context.get('world').missing]));
control.get('/reports', (context) => context.json(errorReportsOf(context.get('world'))));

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
// Lets go of everything that is held, where the route above needs a name.
control.post('/release', (context) => {
  context.get('world').releaseAll();
  return context.json({});
});

control.get('/switches', (context) => context.json(context.get('world').switches));
control.patch('/switches', async (context) => {
  const { switches } = context.get('world');
  // Campaigns are taken out first, since the shallow assign below would put a partial set in place
  // of the whole one. A patch without campaigns is fine: assigning undefined changes nothing.
  const { campaigns, ...others } = await context.req.json<Partial<Switches>>();
  Object.assign(switches, others);
  Object.assign(switches.campaigns, campaigns);
  return context.json(switches);
});
control.post('/clock', async (context) => {
  // Moves the world's clock by or to what the body gives in ms; code that asks world.now() goes by
  // that clock.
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

/** Refuses the next call of a path, whatever its method. */
control.post('/refuse', async (context) => {
  const { path, status, code, msg } = await context.req.json<{
    path: string;
    status: number;
    code: number;
    msg: string;
  }>();
  // One use and no method, so the script is spent on the first call of that path. The message
  // stands twice in the body, at the top and under details.
  context.get('world').script({ path, times: 1, status, body: { code, msg, details: { msg } } });
  return context.json({});
});

control.post('/popup', async (context) => {
  const { email, name } = await context.req.json<{ email: string; name: string }>();
  const customer = customersOf(context.get('world')).byEmail(email);
  const params = popupParams(name);
  // Both are checked together before the popup is set, so one message has to cover either case.
  if (!customer || !params) return refuse(404, 'There is no such customer or popup.');
  // Eight hours from now in Unix seconds, as text: the world counts in milliseconds, hence the
  // division.
  const newBonusTs = String(Math.floor(context.get('world').now() / 1000) + 8 * 3600);
  // The popup's own params come last, so a newBonusTs among them wins over the one computed here.
  customer.popup = { name, params: { newBonusTs, ...params } };
  return context.json({});
});

control.post('/long-history', (context) => {
  const world = context.get('world');
  const customer = customersOf(world).byEmail('demo@velmora.test');
  // Works on the demo customer alone and passes on the movements there are. If the world has no
  // such customer, nothing happens and the call still succeeds.
  if (customer) customer.movements = longHistory(world.now(), customer.movements, 10_000);
  return context.json({});
});

control.post('/verification', async (context) => {
  const world = context.get('world');
  // The email only finds the customer; what is left of the body is the verdict itself. The routes
  // for raffles, Ramadan and contests split their bodies in the same way.
  const { email, ...verdict } = await context.req.json<Verdict & { email: string }>();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuse(404, 'There is no such customer.');
  decide(customer, verdict, world.now());
  return context.json({});
});

control.post('/bonus111', async (context) => {
  const world = context.get('world');
  const { email, status } = await context.req.json<{ email: string; status: Bonus111Status }>();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuse(404, 'There is no such customer.');
  // The time comes from the world and not from the machine, so a moved clock counts here as well.
  setBonus111(customer, status, world.now());
  return context.json({});
});

control.post('/bonus150', async (context) => {
  const world = context.get('world');
  const { email, stage } = await context.req.json<{ email: string; stage: Bonus150Stage }>();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuse(404, 'There is no such customer.');
  setBonus150(customer, stage, world.now());
  return context.json({});
});

control.post('/raffle', async (context) => {
  const world = context.get('world');
  // hasTree is split off with the email, so that only the standing reaches setRaffle.
  const { email, hasTree, ...standing } = await context.req.json<
    RaffleStanding & { email: string; hasTree?: boolean }
  >();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuse(404, 'There is no such customer.');
  setRaffle(world, customer, standing);
  // Runs after the standing is set, and only on request: a missing or false hasTree just skips
  // this step.
  if (hasTree) plantTree(world, customer);
  return context.json({});
});

control.post('/raffle-review', async (context) => {
  const world = context.get('world');
  const { email, ...verdict } = await context.req.json<{
    email: string;
    campaign: RaffleName;
    reason: string;
  }>();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuse(404, 'There is no such customer.');
  // The verdict names the campaign and the reason; the customer is passed apart from it.
  declineProofs(world, verdict, customer);
  return context.json({});
});

control.post('/ramadan', async (context) => {
  const world = context.get('world');
  const { email, ...standing } = await context.req.json<RamadanStanding & { email: string }>();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuse(404, 'There is no such customer.');
  setRamadan(world, customer, standing);
  return context.json({});
});

control.post('/contest', async (context) => {
  const world = context.get('world');
  const { email, ...standing } = await context.req.json<ContestStanding & { email: string }>();
  const customer = customersOf(world).byEmail(email);
  // The order matters: an unknown customer stops the test before setContest is called. setContest
  // returns false for a contest it cannot find, and both cases share one refusal.
  return customer && setContest(world, customer, standing)
    ? context.json({})
    : refuse(404, 'There is no such customer or contest.');
});

control.post('/anniversary-contest', async (context) => {
  const world = context.get('world');
  const { email, ...standing } = await context.req.json<AnniversaryStanding & { email: string }>();
  const customer = customersOf(world).byEmail(email);
  if (!customer) return refuse(404, 'There is no such customer.');
  setAnniversaryContest(world, customer, standing);
  // Turns the campaign on along with the standing, so a caller need not patch the switches too. An
  // unknown customer has left by now, and the switch stays as it was.
  world.switches.campaigns.anniversaryContest = 'active';
  return context.json({});
});

control.post('/customers/:id/block', (context) => {
  const world = context.get('world');
  const customer = customersOf(world).all.find(
    ({ user }) => user.userID === context.req.param('id'),
  );
  if (!customer) return refuse(404, 'There is no such customer.');
  // A toggle: the first call blocks with this text as the reason, the next one lifts the block. A
  // caller that wants a certain state has to know the present one.
  customer.blockedFor = customer.blockedFor ? undefined : 'Your account is blocked.';
  // Only blocking ends sessions, and only those of this customer; /end-sessions calls the same
  // method without one.
  if (customer.blockedFor) sessionsOf(world).end(customer);
  return context.json({});
});

control.delete('/world', (context) => {
  // The world is found by the cookie here, because forgetWorld wants a name. Without a cookie the
  // call does nothing and still answers with an empty object.
  const name = getCookie(context, 'sandbox-world');
  if (name) forgetWorld(name);
  return context.json({});
});
