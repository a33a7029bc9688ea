import type { LocalImageName } from '@/icons/names';
import { textOf } from '@/utils/textOf';
import type { ChristmasTreeType } from '../records';

type TreeType = Exclude<ChristmasTreeType, 'PACTT_INVALID'>;
type TreeLevel = 1 | 2 | 3;

/** How many ornaments each level of the store has. */
const toysOfLevel = [12, 9, 7];

const toys = toysOfLevel.flatMap((count, level) =>
  Array.from({ length: count }, (_, index) => `lvl_${level + 1}_${index + 1}` as LocalImageName),
);

/** The picture of each ornament. */
export const ToysImages: Partial<Record<string, LocalImageName>> = {
  PACTTT_INVALID: toys[0],
  ...Object.fromEntries(toys.map((picture, index) => [`PACTTT_TOY_${index + 1}`, picture])),
};

const treeTypes: TreeType[] = [
  'PACTT_PINE',
  'PACTT_MANGO',
  'PACTT_PALM',
  'PACTT_MODERN',
  'PACTT_CACTUS',
];

const levels: TreeLevel[] = [1, 2, 3];

/** The picture of each tree on each of its levels: "PACTT_PINE_lvl_2". */
export const TreeImages: Partial<Record<string, LocalImageName>> = Object.fromEntries(
  levels.flatMap((level) => [
    [`PACTT_INVALID_lvl_${level}`, 'PACTT_PINE_lvl_1'],
    ...treeTypes.map((type) => [`${type}_lvl_${level}`, `${type}_lvl_${level}`]),
  ]),
);

/** What a new player chooses from, in the order shown. */
export const CarouselTreeImages = treeTypes.map((type) => ({
  type,
  picture: `${type}_lvl_1` as const,
}));

/** The number of an ornament, by which a screen reader tells it from others. */
export const ornamentNumber = (type: string) => textOf(type)?.replace(/\D+/g, '') ?? '';
