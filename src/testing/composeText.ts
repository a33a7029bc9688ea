import { cdp } from 'vitest/browser';

/** Types into the focused field as an input method does: into a word that stays open until its end. */
export async function composeText(text: string) {
  for (let end = 1; end <= text.length; end += 1) {
    const selection = { selectionStart: end, selectionEnd: end };
    await cdp().send('Input.imeSetComposition', { text: text.slice(0, end), ...selection });
  }
  await cdp().send('Input.insertText', { text });
}
