import { Keyboard } from 'react-native';
import { keyboardState } from '@/components/inputs/KeyboardSpacer';
import { delay } from '@/utils/delay';

const closingMs = 1000;

/** Resolves once no keyboard covers the screen, so that the next one opens in its full height. */
export async function closeKeyboard() {
  if (!keyboardState.value.isPresent) return;
  Keyboard.dismiss();
  await delay(closingMs);
}
