import { bonus150, lessons, misc } from './bonus150.mjs';
import { contest, partnerContest } from './contest.mjs';
import { general } from './general.mjs';
import { gifts } from './gifts.mjs';
import { launcher } from './launcher.mjs';
import { profile } from './profile.mjs';
import { birthday, goldenMay, goldenMayLocal, prizesBig } from './raffles.mjs';
import { ramadan, ramadanLocal } from './ramadan.mjs';
import { newYear, treeGame } from './treeGame.mjs';

/** Every raster picture by its folder, seen from `src/icons`, and its name: width, height, drawing. */
export const folders = {
  '../../sandbox/giftShop/pictures': gifts,
  all: general,
  launcher,
  contest,
  partnerContest,
  profile,
  ramadan,
  birthday,
  goldenMay,
  new_year: newYear,
  'new_year/prizes_big': prizesBig,
  local_images_generated: {
    ...treeGame,
    ...goldenMayLocal,
    ...ramadanLocal,
    ...bonus150,
    ...lessons,
    ...misc,
  },
};
