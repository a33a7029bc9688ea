/*
 * Serves two raffles through one set of routes, and adds the tree game and the sharing of tree
 * pictures to the New Year one. Handlers take the customer and the world from the context, leave
 * the rules to raffles.ts and treeGame.ts, and turn a returned refusal into a 400. Uploads tie the
 * calls together: a screenshot has to be uploaded before its file name can prove a store review,
 * and a tree picture before its public page can be opened.
 */
import { html } from 'hono/html';
import type { TaskProof, TreeToy } from '../../src/screens/campaigns/records.ts';
import { refuse, refuseField } from '../answers.ts';
import { family, openFamily } from '../families.ts';
import { page } from '../pages.ts';
import { originOf } from '../payments/depositPaths.ts';
import { worldState } from '../world.ts';
import {
  isRaffleRunning,
  joinRaffle,
  ownTickets,
  type RaffleName,
  raffleInfo,
  raffleMember,
  rafflePlans,
  raffleTasks,
  winningTickets,
} from './raffles.ts';
import {
  buyToy,
  coinsOf,
  gameInfo,
  joinGame,
  saveTree,
  storeLevels,
  topTrees,
  treeOf,
  upgradeTree,
} from './treeGame.ts';

/**
 * Only the names of uploaded screenshots are kept, since a proof is checked by name; the pictures
 * themselves are dropped. Shared trees keep the whole file, because it is served again later.
 */
const screenshotsOf = worldState(() => new Set<string>());
const sharedTreesOf = worldState(() => new Map<string, File>());

/** A refusal in words, or the empty answer of a call that was carried out. */
const answer = (refusal?: string) => (refusal ? refuse(400, refusal) : Response.json({}));

/**
 * Builds the two families of a raffle, one for calls and one for uploads. Both are returned so
 * that further routes can be added to them.
 */
function campaign(path: string, name: RaffleName) {
  const paths = family(`/${path}/v1`);

  paths.get('/info', (context) => {
    const { customer, world } = context.var;
    const info = raffleInfo(world, name, customer, originOf(context.req.url));
    if (name === 'newYear' && info.participant) {
      info.christmasTree = treeOf(world, customer);
      const { statistics } = info.participant;
      // Points exist only in the statistics of a New Year participant while results are not out.
      // There the raffle's own count gives way to the game's coins; elsewhere the field stays
      // absent.
      if (statistics?.points !== undefined) statistics.points = coinsOf(world, customer);
    }
    return context.json(info);
  });

  paths.post('/join', ({ var: { world, customer } }) => answer(joinRaffle(world, name, customer)));

  paths.get('/tasks', (context) => {
    const { customer, world } = context.var;
    return context.json({ tasks: raffleTasks(world, name, customer) });
  });

  paths.post('/task/verify', async (context) => {
    const { customer, world } = context.var;
    const { taskType, value } = await context.req.json<TaskProof>();
    if (!isRaffleRunning(world, name)) return refuse(400, 'The contest is over.');
    const task = raffleTasks(world, name, customer).find((each) => each.taskType === taskType);
    // Open and declined tasks pass; those under review or accepted don't. This also turns away
    // task types that the raffle lacks.
    if (!task || /CHECK|ACCEPTED/.test(task.status)) return refuse(400, 'This task is not open.');
    // A store review is proved by the file name that the upload route returned in this world.
    // Other tasks need something shaped like a web link; spaces around it are ignored for the
    // check, but the value is stored as sent.
    const isKnown =
      taskType === 'PATT_STORE_REVIEW'
        ? screenshotsOf(world).has(value)
        : /^https?:\/\/\S+\.\S+/.test(value.trim());
    if (!isKnown) return refuseField('value', 'This is not a link to a post.');
    // The new proof replaces the old one whole, so an earlier decline reason goes and the review
    // time starts afresh.
    raffleMember(world, name, customer).proofs.set(taskType, { value, sentAt: world.now() });
    return context.json({});
  });

  paths.get('/tickets/user', (context) => {
    const { customer, world } = context.var;
    return context.json({ ticketIDs: ownTickets(world, name, customer) });
  });

  paths.get('/tickets/winning', (context) => {
    const { customer, world } = context.var;
    const prize = context.req.query('prizeType') ?? '';
    // A call without prizeType looks for an empty name, which no plan lists, and so gets the 404.
    if (!(prize in rafflePlans[name].prizes)) return refuse(404, 'There is no such prize.');
    return context.json({ ticketIDs: winningTickets(world, name, customer, prize) });
  });

  const files = family(`/${path}-files/v1`);

  files.post('/task', async (context) => {
    const { file } = await context.req.parseBody();
    // A form field can also be plain text or missing, so the class is tested before the type is
    // read.
    if (!(file instanceof File) || !file.type.startsWith('image/')) {
      return refuseField('file', 'Please choose a picture.');
    }
    // The random part keeps two uploads of equally named files apart.
    const fileName = `${crypto.randomUUID()}-${file.name}`;
    screenshotsOf(context.var.world).add(fileName);
    return context.json({ fileName });
  });

  return { paths, files };
}

export const anniversaryRaffle = campaign('anniversary2026', 'anniversary');
export const newYearRaffle = campaign('newyear2026', 'newYear');

/**
 * These are the same families that were built above, so the game's routes share the New Year
 * prefixes.
 */
const { paths: game, files } = newYearRaffle;

game.get('/game/info', (context) => {
  const { customer, world } = context.var;
  return context.json(gameInfo(world, customer));
});

game.post('/game/join', async (context) => {
  const { customer, world } = context.var;
  const { christmasTreeType } = await context.req.json();
  return answer(joinGame(world, customer, christmasTreeType));
});

game.get('/game/store', (context) => {
  const { customer, world } = context.var;
  return context.json({ levels: storeLevels(world, customer) });
});

game.post('/game/toy/buy', async (context) => {
  const { customer, world } = context.var;
  const { toyType } = await context.req.json<{ toyType: string }>();
  return answer(buyToy(world, customer, toyType));
});

game.post('/game/level/upgrade', ({ var: { world, customer } }) =>
  answer(upgradeTree(world, customer)),
);

game.get('/game/christmas-trees/top', (context) => {
  const { customer, world } = context.var;
  return context.json({
    christmasTrees: topTrees(world, customer, context.req.header('x-user-language')),
  });
});

game.post('/game/christmas-tree', async (context) => {
  const { customer, world } = context.var;
  const { toys } = await context.req.json<{ toys: TreeToy[] }>();
  return answer(saveTree(world, customer, toys));
});

files.post('/game/christmas-tree/share', async (context) => {
  const { file } = await context.req.parseBody();
  if (!(file instanceof File) || !file.type.startsWith('image/')) {
    return refuseField('file', 'Please choose a picture.');
  }
  const id = crypto.randomUUID();
  sharedTreesOf(context.var.world).set(id, file);
  return context.json({ shareURL: `${originOf(context.req.url)}/api/shared-trees/${id}` });
});

/** Public pages, each with the picture of a tree. */
export const sharedTrees = openFamily('/shared-trees');

sharedTrees.get('/:id', (context) => {
  const id = context.req.param('id');
  if (!sharedTreesOf(context.get('world')).has(id)) return refuse(404, 'There is no such tree.');
  // The picture's path is relative: from /shared-trees/ID the browser resolves ID/tree.jpg against
  // /shared-trees/, so the id has to be repeated in it.
  const body = html`<h1>My Christmas tree</h1><img src="${id}/tree.jpg" alt="A decorated tree" style="max-width:100%">`;
  return context.html(page('My Christmas tree', body, { kind: 'narrow' }));
});

sharedTrees.get('/:id/tree.jpg', (context) => {
  const file = sharedTreesOf(context.get('world')).get(context.req.param('id'));
  if (!file) return refuse(404, 'There is no such tree.');
  // The type comes from the upload, whatever the path's ending says: a PNG is served as image/png.
  return new Response(file, { headers: { 'Content-Type': file.type } });
});
