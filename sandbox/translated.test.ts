import { expect, test } from 'vitest';
import { translated } from './translated.ts';

test.each([
  ['en', 'Deposit', 'Deposit'],
  ['ja', 'Deposit', '入金'],
  ['uz', 'Please fill in this field', 'Bu maydonni to‘ldiring'],
  ['ja', 'Wallet EUR', 'EURウォレット'],
  ['ar', 'Wallet EUR', 'محفظة EUR'],
  ['es', 'Bank card •• 4821', 'Tarjeta bancaria •• 4821'],
  ['ja', 'For equity up to $5,000', '有効証拠金5,000ドルまで'],
  ['pt', 'Enter an amount from 10 to 1,000 USD', 'Introduza um valor entre 10 e 1,000 USD'],
  ['th', 'Harbour Savings Bank', 'Harbour Savings Bank'],
])('in %s "%s" reads "%s"', async (language, text, shown) => {
  const answer = await translated(Response.json({ items: [text] }), language);
  expect(await answer.json()).toEqual({ items: [shown] });
});
