/*
 * Turns the phases of the world's campaigns into the banners and the popup that a customer sees,
 * and records what the customer hides. Banners are worked out anew on each request from the
 * campaign switches, so a changed phase shows at the next call. Hidden names and the popup are
 * kept on the customer, which is how the two families of paths work together: one hides a banner,
 * the other leaves it out.
 */
import { family } from '../families.ts';
import type { Campaigns } from './campaigns.ts';

/** What the content kit shows: names that the app knows, with their values. */
interface ContentItem {
  name: string;
  params: Record<string, string | number>;
}

/**
 * There is no entry for 'off', so a phase has to be tested for it before it is looked up here.
 */
const phaseNames = { active: 'Active', ended: 'Ended', results: 'Results' };

function* running(
  campaigns: Campaigns,
  now: number,
): Generator<ContentItem & { canBeClosed?: boolean }> {
  if (campaigns.depositBonus === 'active') {
    yield { name: 'dashboard.depositBonus.regular', params: { extraDepositPercents: 50 } };
  }
  if (campaigns.registrationBonus === 'active') {
    // Whole seconds as a string, 72 hours ahead of the request: at 1,000,000 ms it is 1000 +
    // 259,200 = '260200'. It is counted from now, so the finish moves on with each call.
    const finishTs = String(Math.floor(now / 1000) + 72 * 3600);
    const params = { extraDepositPercents: 75, finishTs };
    yield { name: 'dashboard.depositBonus.regBonus', params };
    yield { name: 'finance.depositBonus.regBonus', params };
  }
  if (campaigns.partnerContest === 'active') {
    yield { name: 'dashboard.partnerContest2026', params: {} };
  }
  if (campaigns.anniversaryContest === 'active') {
    yield { name: 'dashboard.anniversary-contest', params: {} };
    yield { name: 'finance.deposit.anniversary-contest.join', params: {}, canBeClosed: true };
  }
  if (campaigns.yearResults !== 'off') yield { name: 'dashboard.promoYour2025', params: {} };
  // The name is put together from campaign and phase: newYear in 'results' gives
  // dashboard.newYear2026Results.
  for (const name of ['newYear', 'anniversary'] as const) {
    const phase = campaigns[name];
    if (phase !== 'off') yield { name: `dashboard.${name}2026${phaseNames[phase]}`, params: {} };
  }
  if (campaigns.ramadan !== 'off') {
    const phase = campaigns.ramadan === 'active' ? 'Started' : 'Ended';
    yield { name: `dashboard.promoRamadan2026${phase}`, params: {} };
  }
}

export const contentKit = family('/contentkit/v1');

contentKit.get('/banners', (context) => {
  const { customer, world } = context.var;
  // Hiding goes by the full name, so a banner hidden in one phase comes back under the name of the
  // next. Banners that don't say whether they can be closed get false.
  const items = [...running(world.switches.campaigns, world.now())]
    .filter(({ name }) => !customer.hiddenBanners.includes(name))
    .map(({ canBeClosed = false, ...banner }) => ({ ...banner, canBeClosed }));
  return context.json({ items });
});

contentKit.get('/popup', (context) =>
  context.json<ContentItem>(context.var.customer.popup ?? { name: '', params: {} }),
);

contentKit.patch('/popup/hide', async (context) => {
  const { customer } = context.var;
  const { name } = await context.req.json<{ name?: string }>();
  // The name must match the present popup, so a late call about an earlier one doesn't remove its
  // successor.
  if (customer.popup?.name === name) customer.popup = undefined;
  return context.json({});
});

export const banners = family('/banners/v1');

banners.patch('/banner/hide', async (context) => {
  const { name = '' } = await context.req.json<{ name?: string }>();
  context.var.customer.hiddenBanners.push(name);
  return context.json({});
});
