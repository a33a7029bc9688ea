/*
 * Answers the year results request for the current customer, with a card colour and a status
 * chosen by the world's yearResults switch; the rank and the crown count are fixed.
 */
import type { YearResultsInfo } from '../../src/core/api/types.ts';
import { family } from '../families.ts';
import type { Campaigns } from './campaigns.ts';

const colors: Record<Campaigns['yearResults'], string> = {
  off: 'COLOR_GOLD',
  active: 'COLOR_GOLD',
  platinum: 'COLOR_RED',
  silver: 'COLOR_BLUE',
  newcomer: 'COLOR_GREEN',
  over: 'COLOR_GOLD',
};

export const yearResults = family('/promo/your2025/v1');

yearResults.get('/info', (context) => {
  const { customer, world } = context.var;
  // Only over makes the status final; off is still answered as active.
  const phase = world.switches.campaigns.yearResults;
  return context.json<YearResultsInfo>({
    status: phase === 'over' ? 'STATUS_FINAL' : 'STATUS_ACTIVE',
    card: { color: colors[phase], rank: 7, categoryID: 7 },
    refLink: `https://velmora.test/?friend=${encodeURIComponent(customer.user.firstName ?? '')}`,
    crownCount: 3,
  });
});
