/*
 * Answers the contest calls of the app: two lists, the details of one contest and the
 * registration. Each route takes the customer and the world from the request context and leaves
 * the contest rules to contests.ts. Only the search, the period filter and the sorting of finished
 * contests happen here, with end times compared in Unix seconds.
 */
import type {
  DemoContest,
  DemoContestDetailsAnswer,
  DemoContestRegistration,
  DemoContestsAnswer,
} from '../../src/screens/contests/contestsApi.ts';
import { refuse } from '../answers.ts';
import { family } from '../families.ts';
import { originOf } from '../payments/depositPaths.ts';
import { contestDetails, joinContest, listContests } from './contests.ts';

export const contests = family('/demo-contests/v1');

/** Unix seconds of midnight of a day such as "31/05/2025". */
function toSeconds(text: string | undefined) {
  // A missing text, a part that is no number and a zero all end in undefined, which isWanted takes
  // as no limit. "31/05/2025" gives 1748649600.
  const [day, month, year] = text?.split('/').map(Number) ?? [];
  return day && month && year ? Date.UTC(year, month - 1, day) / 1000 : undefined;
}

const daySeconds = 86_400;

function isWanted(contest: DemoContest, query: Record<string, string>) {
  const from = toSeconds(query['filter.timeframePeriod.from']) ?? 0;
  const to = toSeconds(query['filter.timeframePeriod.to']) ?? Number.POSITIVE_INFINITY;
  const name = query['filter.name']?.trim().toLowerCase() ?? '';
  const end = Number(contest.endedTs);
  // The last day counts in full, because "to" is the midnight it begins with: a contest that ended
  // at 15:00 that day passes, one that ended at the next midnight does not.
  return (
    contest.title.toLowerCase().includes(name) &&
    (query['filter.isOnlyMine'] !== 'true' || contest.participantStatus !== 'PAPS_UNREGISTERED') &&
    end >= from &&
    end < to + daySeconds
  );
}

contests.get('/active-contests', (context) => {
  const { customer, world } = context.var;
  const items = listContests(world, customer, originOf(context.req.url), false);
  return context.json<DemoContestsAnswer>({ items });
});

contests.get('/finished-contests', (context) => {
  const { customer, world } = context.var;
  const query = context.req.query();
  // Anything but PASD_ASC, a missing direction included, puts the contest that ended last on top.
  const direction = query['sorting.direction'] === 'PASD_ASC' ? 1 : -1;
  const items = listContests(world, customer, originOf(context.req.url), true)
    .filter((contest) => isWanted(contest, query))
    .sort((a, b) => direction * (Number(a.endedTs) - Number(b.endedTs)));
  return context.json<DemoContestsAnswer>({ items });
});

contests.get('/info', (context) => {
  const { customer, world } = context.var;
  const name = context.req.query('contestName') ?? '';
  const language = context.req.header('x-user-language');
  const details = contestDetails(world, customer, originOf(context.req.url), name, language);
  return details
    ? context.json<DemoContestDetailsAnswer>(details)
    : refuse(404, 'This contest does not exist.');
});

contests.post('/contests/register', async (context) => {
  const { customer, world } = context.var;
  // The answer is a reason or undefined, so any text becomes the message of a 400.
  const refusal = joinContest(world, customer, await context.req.json<DemoContestRegistration>());
  return refusal ? refuse(400, refusal) : context.json({});
});
