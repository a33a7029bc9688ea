import { dismissKeyboard } from '@/components/inputs/KeyboardSpacer';
import { delay } from '@/utils/delay';

const closingMs = 1000;

/** Resolves once no keyboard covers the screen, so that the next one opens in its full height. */
export async function closeKeyboard() {
  if (dismissKeyboard()) await delay(closingMs);
}
