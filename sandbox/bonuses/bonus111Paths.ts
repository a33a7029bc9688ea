/*
 * Opens the $111 bonus to the app. The handlers pass on the customer, and the world's clock where
 * time matters, and turn a false or a reason from the programme's functions into a refusal. They
 * keep no state themselves.
 */
import type {
  Bonus111Answer,
  Bonus111TransferRequest,
  BonusTransferDestinations,
} from '../../src/core/bonuses/bonusApi.ts';
import { refuse, refuseField } from '../answers.ts';
import { family } from '../families.ts';
import { closeBonus111, participantInfo, startBonus111, withdrawBonus111 } from './bonus111.ts';
import { bonusDestinations } from './bonusAccounts.ts';

export const bonus111 = family('/bonus111/v1');

bonus111.get('/info', (context) =>
  context.json<Bonus111Answer>({ participantInfo: participantInfo(context.var.customer) }),
);

bonus111.post('/open-account', (context) => {
  const { customer, world } = context.var;
  if (!startBonus111(customer, world.now())) return refuse(400, 'You have had this bonus already.');
  // Sends the new state along, so the app sees the opened account without asking again.
  return context.json<Bonus111Answer>({ participantInfo: participantInfo(customer) });
});

bonus111.post('/close', (context) => {
  const { customer, world } = context.var;
  if (!closeBonus111(customer, world.now())) return refuse(400, 'There is no bonus to close.');
  return context.json({});
});

bonus111.get('/transfer-destinations', (context) =>
  context.json<BonusTransferDestinations>(bonusDestinations(context.var.customer)),
);

bonus111.post('/transfer', async (context) => {
  const { customer, world } = context.var;
  const order = await context.req.json<Bonus111TransferRequest>();
  const refusal = withdrawBonus111(customer, order, world.now());
  // No text means that the money was paid. A reason is shown at the amount field, even when it
  // concerns the destination.
  return refusal ? refuseField('amount', refusal) : context.json({});
});
