/*
 * Serves the Ramadan campaign over HTTP by handing each request's customer and world to
 * ramadan.ts, which holds the rules and the state.
 */
import type { RamadanInfo } from '../../src/screens/ramadan/ramadanApi.ts';
import { refuse } from '../answers.ts';
import { family } from '../families.ts';
import { originOf } from '../payments/depositPaths.ts';
import { joinRamadan, ramadanInfo, ticketsOf } from './ramadan.ts';

export const ramadan = family('/ramadan2026/v1');

ramadan.get('/info', (context) => {
  const { customer, world } = context.var;
  return context.json<RamadanInfo>(ramadanInfo(world, customer, originOf(context.req.url)));
});

ramadan.post('/register', (context) => {
  const { customer, world } = context.var;
  const refusal = joinRamadan(world, customer);
  // joinRamadan gives a text only when it refuses, so undefined means success and is answered with
  // an empty object.
  return refusal ? refuse(400, refusal) : context.json({});
});

ramadan.get('/tickets', (context) => {
  const { customer, world } = context.var;
  return context.json({
    ticketIDs: ticketsOf(world, customer, Number(context.req.query('dayID'))),
  });
});
