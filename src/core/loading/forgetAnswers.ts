import { customerStores } from '../session/signOut';
import { Load } from './Load';

/**
 * Empties the loads that screens share. A screen that could not be drawn then asks anew, where it would
 * draw the same record once more.
 */
export function forgetAnswers() {
  for (const part of customerStores.flatMap((store) => Object.values(store))) {
    if (part instanceof Load) part.clear();
  }
}
