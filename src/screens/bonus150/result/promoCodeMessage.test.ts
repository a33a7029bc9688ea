/*
 * Checks how a sentence is split around the code, with and without a link or direction marks.
 */
import { expect, it } from 'vitest';
import { formatPromoCodeMessage } from './promoCodeMessage';

/**
 * Must equal the marker in the module under test, or no sentence would split.
 */
const code = '%bonus150_promocode%';

it.each([
  [
    'styled',
    `Use _(fw:600)[${code}] now. [Copy](https://velmora.test)`,
    ['Use ', ' now. ', 'Copy'],
  ],
  ['isolated', `استخدم _(fw:600)[\u2066${code}\u2069] الآن`, ['استخدم ', ' الآن', undefined]],
  ['without a code', 'Use it', ['Use it', '', undefined]],
])('%s', (_, sentence, expected) => {
  const { beforePromoCode, afterPromoCode, linkText } = formatPromoCodeMessage(sentence);
  expect([beforePromoCode, afterPromoCode, linkText]).toEqual(expected);
});
