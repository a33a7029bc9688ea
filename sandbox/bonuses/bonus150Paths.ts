/*
 * Answers the app's calls about one bonus by handing the customer, and the world's time where it
 * matters, to functions that hold the rules, then turning their results into HTTP answers. No
 * state is kept here: a route reads the request, calls one function and translates what comes
 * back.
 */
import type { BonusTransferDestinations } from '../../src/core/bonuses/bonusApi.ts';
import type {
  Bonus150Info,
  Bonus150SpinOutcome,
  Bonus150TransferRequest,
} from '../../src/screens/bonus150/bonus150Api.ts';
import { refuse } from '../answers.ts';
import { family } from '../families.ts';
import {
  bonus150Info,
  chooseTrade,
  claimBoosters,
  closeBonus150,
  drawCoefficient,
  joinBonus150,
  withdrawBonus150,
} from './bonus150.ts';
import { bonusDestinations } from './bonusAccounts.ts';

export const bonus150 = family('/bonus150/v1');

/**
 * A false result becomes a 400 with the same words whichever rule said no.
 */
const done = (isDone: boolean) =>
  isDone ? Response.json({}) : refuse(400, 'This can’t be done now.');

bonus150.get('/info', (context) => {
  const { customer, world } = context.var;
  return context.json<Bonus150Info>(bonus150Info(customer, world.now()));
});
bonus150.post('/join', ({ var: { customer, world } }) => done(joinBonus150(customer, world.now())));
bonus150.post('/close', ({ var: { customer } }) => done(closeBonus150(customer)));
bonus150.post('/boosters/claim', ({ var: { customer } }) => done(claimBoosters(customer)));
bonus150.post('/withdraw/choose', ({ var: { customer } }) => done(chooseTrade(customer)));

bonus150.post('/withdraw/coefficient/generate', (context) => {
  const value = drawCoefficient(context.var.customer);
  // The test is for truth, so a zero would be refused just like a missing value.
  return value ? context.json<Bonus150SpinOutcome>({ value }) : done(false);
});

bonus150.get('/transfer-destinations', (context) =>
  context.json<BonusTransferDestinations>(bonusDestinations(context.var.customer)),
);

bonus150.post('/transfer', async (context) => {
  const { customer, world } = context.var;
  const order = await context.req.json<Bonus150TransferRequest>();
  // Unlike with done, a truthy result here means failure: it is the text of the refusal.
  const refusal = withdrawBonus150(customer, order, world.now());
  return refusal ? refuse(400, refusal) : context.json({});
});
