/*
 * Exposes the anniversary contest: its info and registration, a small widget with the two
 * statuses, and the prize pictures. The first three work on the request's customer and world,
 * while the pictures are files read from disk without either.
 */
import { readFile } from 'node:fs/promises';
import type {
  AnniversaryContestInfo,
  AnniversaryWidgetStatus,
} from '../../src/screens/contests/anniversary/contestApi.ts';
import { refuse } from '../answers.ts';
import { family, openFamily } from '../families.ts';
import { originOf } from '../payments/depositPaths.ts';
import {
  anniversaryInfo,
  anniversaryWidget,
  joinAnniversaryContest,
} from './anniversaryContest.ts';

export const anniversaryContest = family('/anniversary-contests/v1');

anniversaryContest.get('/trader/info', (context) => {
  const { customer, world } = context.var;
  const info = anniversaryInfo(world, customer, originOf(context.req.url));
  return context.json<AnniversaryContestInfo>(info);
});

anniversaryContest.post('/trader/register', (context) => {
  const { customer, world } = context.var;
  const refusal = joinAnniversaryContest(world, customer);
  return refusal ? refuse(400, refusal) : context.json({});
});

export const anniversaryWidgets = family('/widgets/v1/anniversary-contests');

anniversaryWidgets.get('/trader', (context) => {
  const { customer, world } = context.var;
  return context.json<AnniversaryWidgetStatus>(anniversaryWidget(world, customer));
});

/** Pictures of the prizes, which their address alone opens. */
export const anniversaryPrizes = openFamily('/anniversary-prizes');

anniversaryPrizes.get('/:name', async (context) => {
  const name = context.req.param('name');
  const file = new URL(`../../src/icons/birthday/${name}.webp`, import.meta.url);
  // The name is tested before the read, so only birthday_ followed by word characters reaches the
  // disk; slashes and dots fail. A failed read gives undefined, so a missing picture and a name of
  // another form end in the same 404.
  const picture = /^birthday_\w+$/.test(name) && (await readFile(file).catch(() => undefined));
  if (!picture) return refuse(404, 'This picture does not exist.');
  return new Response(picture, { headers: { 'Content-Type': 'image/webp' } });
});
