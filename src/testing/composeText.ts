import { cdp } from 'vitest/browser';

/** Types into the focused field as an input method does: into a word that stays open. */
export async function composeWord(text: string) {
  for (let end = 1; end <= text.length; end += 1) {
    const selection = { selectionStart: end, selectionEnd: end };
    await cdp().send('Input.imeSetComposition', { text: text.slice(0, end), ...selection });
  }
}

/** The same, to the word's end. */
export async function composeText(text: string) {
  await composeWord(text);
  await cdp().send('Input.insertText', { text });
}
