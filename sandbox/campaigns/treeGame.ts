/*
 * Runs a tree-decorating game on top of the newYear raffle, which supplies membership, coins and
 * the traded volume. Each world keeps a map from customer to player. A member of the raffle picks
 * a tree with joinGame, buys ornaments, hangs them with saveTree and moves up a level as trading
 * allows; these actions return a text when refused and undefined when done. gameInfo, storeLevels
 * and topTrees build their answers from the players and the price table.
 */
import type {
  ChristmasTree,
  ChristmasTreeType,
  GameInfo,
  OrnamentStoreLevel,
  TopTree,
  Toy,
  TreeToy,
} from '../../src/screens/campaigns/records.ts';
import { chance } from '../chance.ts';
import { rivals } from '../contests/contestSeeds.ts';
import { countryName } from '../customers/countries.ts';
import type { Customer } from '../customers/customers.ts';
import { type World, worldState } from '../world.ts';
import { raffleGains, raffleMember } from './raffles.ts';

interface Player {
  type: ChristmasTreeType;
  level: number;
  owned: Toy[];
  hung: TreeToy[];
  spent: number;
}

const treeTypes: ChristmasTreeType[] = [
  'PACTT_PINE',
  'PACTT_MANGO',
  'PACTT_PALM',
  'PACTT_MODERN',
  'PACTT_CACTUS',
];

/** Prices of the ornaments on each level of the store. */
const prices = [
  [50, 50, 60, 60, 70, 70, 80, 80, 90, 100, 110, 120],
  [150, 160, 170, 180, 190, 200, 220, 240, 250],
  [300, 320, 350, 380, 400, 450, 500],
];

/** Tenths of a lot that open each level. */
const levelsOpenAt = [0, 50, 200];

const playersOf = worldState(() => new Map<Customer, Player>());

/**
 * Flattens the price table so that an ornament's number is its position plus one: 12 + 9 + 7 give
 * 28 goods, with number 13 costing 150 on level 2 and number 22 costing 300 on level 3.
 * Lengthening a list renumbers the ornaments after it.
 */
const goods = prices.flatMap((list, index) => list.map((price) => ({ price, level: index + 1 })));
const toyNumber = (type: string) => Number(/^PACTTT_TOY_(\d+)$/.exec(type)?.[1]);
/**
 * A type that does not match the pattern gives NaN, and NaN, 0 or a number past the end finds
 * nothing, so callers must handle undefined.
 */
const goodOf = (type: string) => goods[toyNumber(type) - 1];

/**
 * Only spending is stored; the balance is worked out on each call, so new gains in the raffle
 * count at once.
 */
export const coinsOf = (world: World, customer: Customer) =>
  raffleGains(world, 'newYear', customer).coins - (playersOf(world).get(customer)?.spent ?? 0);

export function treeOf(world: World, customer: Customer): ChristmasTree | undefined {
  const player = playersOf(world).get(customer);
  return player && { type: player.type, level: player.level, toys: player.hung };
}

const traded = (world: World, customer: Customer) =>
  raffleMember(world, 'newYear', customer).traded;

/**
 * A level outside the table needs infinite trading, so level 3 is the last.
 */
const isOpen = (world: World, customer: Customer, level: number) =>
  traded(world, customer) >= (levelsOpenAt[level - 1] ?? Number.POSITIVE_INFINITY);

/**
 * Answers in lots, while the table is in tenths: with 30 tenths traded, level 2 is (50 - 30) / 10
 * = 2 lots away. Past the last level it gives 0.
 */
const lotsTo = (world: World, customer: Customer, level: number) =>
  Math.max(0, (levelsOpenAt[level - 1] ?? 0) - traded(world, customer)) / 10;

export function gameInfo(world: World, customer: Customer): GameInfo {
  const player = playersOf(world).get(customer);
  const next = (player?.level ?? 1) + 1;
  const hung = new Set(player?.hung.map(({ participantToyID }) => participantToyID));
  const levels = prices.map((_, index) => ({
    value: index + 1,
    toys: (player?.owned ?? [])
      .filter(({ level }) => level === index + 1)
      .map((toy) => ({ ...toy, isHanged: hung.has(toy.participantToyID) })),
  }));
  return {
    isJoined: player !== undefined,
    christmasTree: {
      type: player?.type ?? 'PACTT_INVALID',
      level: {
        current: next - 1,
        lotsToUpgrade: lotsTo(world, customer, next),
        canBeUpgraded: isOpen(world, customer, next),
      },
      toys: player?.hung ?? [],
    },
    myOrnaments: { levels: levels.filter(({ toys }) => toys.length > 0) },
  };
}

/** Why it is refused, if it is. */
export function joinGame(world: World, customer: Customer, type: ChristmasTreeType) {
  if (!raffleMember(world, 'newYear', customer).isJoined) return 'Join the contest first.';
  if (!treeTypes.includes(type)) return 'There is no such tree.';
  // The tree is chosen once, because setting the player again would wipe the ornaments and the
  // spending.
  if (playersOf(world).has(customer)) return 'You have chosen your tree already.';
  playersOf(world).set(customer, { type, level: 1, owned: [], hung: [], spent: 0 });
  return undefined;
}

export function buyToy(world: World, customer: Customer, type: string) {
  const player = playersOf(world).get(customer);
  const good = goodOf(type);
  if (!player || !good || good.level > player.level) return 'This ornament is not for sale.';
  if (good.price > coinsOf(world, customer)) return 'Not enough coins.';
  player.spent += good.price;
  player.owned.push({ type, level: good.level, participantToyID: crypto.randomUUID() });
  return undefined;
}

export function upgradeTree(world: World, customer: Customer) {
  const player = playersOf(world).get(customer);
  if (!player || !isOpen(world, customer, player.level + 1)) {
    return 'This level is not open yet.';
  }
  // One level per call, and no coins are taken: trading alone opens it. With 200 tenths traded, a
  // level 1 tree needs two calls to reach level 3.
  player.level += 1;
  return undefined;
}

export function saveTree(world: World, customer: Customer, toys: TreeToy[]) {
  const player = playersOf(world).get(customer);
  const owned = new Set(player?.owned.map(({ participantToyID }) => participantToyID));
  const ids = toys.map(({ participantToyID }) => participantToyID);
  // Comparing sizes catches an ornament hung twice. The list replaces the whole decoration, so an
  // empty one clears the tree.
  if (!player || new Set(ids).size < ids.length || ids.some((id) => !owned.has(id))) {
    return 'These ornaments are not yours.';
  }
  player.hung = toys;
  return undefined;
}

export const storeLevels = (world: World, customer: Customer): OrnamentStoreLevel[] => {
  // Counts from 1 while index counts from 0, so index === current picks the next level.
  const current = playersOf(world).get(customer)?.level ?? 1;
  let number = 0;
  return prices.map((list, index) => ({
    toys: list.map((price) => {
      // Runs on across the levels, so the names match the numbering in goods.
      number += 1;
      return { type: `PACTTT_TOY_${number}`, price };
    }),
    canBeUpgraded: index === current && isOpen(world, customer, index + 1),
    lotsAmount: lotsTo(world, customer, index + 1),
  }));
};

const worthOf = ({ toys }: ChristmasTree) =>
  toys.reduce((worth, { type }) => worth + (goodOf(type)?.price ?? 0), 0);

/** Ornaments in loose rows, wider towards the ground. */
function rivalTree(index: number, language?: string): TopTree {
  const [name = '', code = ''] = rivals[index % rivals.length] ?? [];
  const luck = chance(index + 11);
  const count = 14 - index;
  const toys = Array.from({ length: count }, (_, place): TreeToy => {
    // Heights spread evenly between 0.24 and 0.76, and the width grows from about 0.16 at the top
    // to 0.55 at the bottom. Steps of 0.618 scatter neighbours sideways. The seeded luck keeps a
    // rival's ornaments the same between requests.
    const y = 0.24 + (0.52 * (place + 0.5)) / count;
    const x = 0.5 + (((place * 0.618) % 1) - 0.5) * (0.16 + (y - 0.24) * 0.75);
    const number = 1 + Math.floor(luck.between(0, goods.length));
    return {
      type: `PACTTT_TOY_${number}`,
      participantToyID: `${index}-${place}`,
      level: goods[number - 1]?.level ?? 1,
      coordinates: { x: x.toFixed(3), y: y.toFixed(3), modifiedTs: '0' },
    };
  });
  const type = treeTypes[index % treeTypes.length] ?? 'PACTT_PINE';
  return {
    name,
    country: countryName(code, language),
    type,
    level: 3 - Math.floor(index / 4),
    toys,
  };
}

/** The nine best of the others and the customer, by what their ornaments cost. */
export function topTrees(world: World, customer: Customer, language?: string): TopTree[] {
  const tree = treeOf(world, customer);
  const { firstName: name = '', country: code } = customer.user;
  const country = countryName(code, language);
  // A customer with nothing hung is left out. Being added last, the customer's tree comes after a
  // rival's of equal worth, as the sort is stable.
  const own = tree?.toys.length ? [{ ...tree, name, country }] : [];
  return [...Array.from({ length: 9 }, (_, index) => rivalTree(index, language)), ...own].sort(
    (one, other) => worthOf(other) - worthOf(one),
  );
}

/** Of a young fir. */
const branches = [
  ['0.5', '0.37'],
  ['0.42', '0.49'],
  ['0.58', '0.51'],
  ['0.35', '0.63'],
  ['0.51', '0.64'],
  ['0.67', '0.65'],
  ['0.42', '0.77'],
  ['0.6', '0.77'],
] as const;

/** A tree that is worth looking at, for a customer who has none. */
export function plantTree(world: World, customer: Customer) {
  if (playersOf(world).has(customer)) return;
  // All eleven fit level 1, which has twelve goods. Eight go on the branches and three stay
  // unhung, and spent starts at 0, so the planted ones cost no coins.
  const owned = Array.from({ length: 11 }, (_, index) => ({
    type: `PACTTT_TOY_${index + 1}`,
    participantToyID: `planted-${index}`,
    level: 1,
  }));
  const hung = branches.flatMap(([x, y], index) => {
    const toy = owned[index];
    return toy ? [{ ...toy, coordinates: { x, y, modifiedTs: '0' } }] : [];
  });
  playersOf(world).set(customer, { type: 'PACTT_PINE', level: 1, owned, hung, spent: 0 });
}
