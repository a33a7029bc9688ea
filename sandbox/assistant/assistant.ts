/*
 * Answers a chat question from fixed texts. The question's script picks the language, then keyword
 * patterns are tried in a fixed order and the first match decides the reply; without a match, a
 * fallback quotes the question. Only the balance reply reads the customer: rowsOf gathers the
 * figures and tableOf renders them as Markdown rows. Nothing is stored here, so showing an answer
 * late or as failed is left to the caller.
 */
import type { Customer } from '../customers/customers.ts';

export const suggestedQuestions = [
  'What is leverage?',
  'How is my balance doing?',
  'How do I withdraw money?',
];

type Row = [name: string, balance: string, currency: string];

/**
 * Turns '10100.00' in USD into $10,100.00, with en-US grouping in Arabic replies too. A malformed
 * currency code makes toLocaleString throw a RangeError.
 */
const money = (amount: string, currency: string) =>
  Number(amount).toLocaleString('en-US', { style: 'currency', currency });

/**
 * Gives body rows only; each language supplies its own heading, so an empty list leaves a table
 * with just its head.
 */
const tableOf = (rows: Row[]) =>
  rows.map(([name, balance, currency]) => `| ${name} | ${money(balance, currency)} |`).join('\n');

const english = {
  leverage: `**Leverage** lets you open a larger trade than your own money would allow.

> [!WARNING]
> It makes losses larger too. Never risk more than you can afford to lose.

| Leverage | Your money | Largest trade |
|---|---|---|
| 1:100 | $100 | $10,000 |
| 1:500 | $100 | $50,000 |
| 1:1000 | $100 | $100,000 |

To change it:

1. Open the account on the **Home** tab.
2. Press *Leverage* and choose a value.
3. Close open trades first, if you lower it.

More in our [trading documents](https://velmora.test/trading-instruments/).`,

  withdrawal: `You can withdraw from a wallet or an account:

- Open **Payments** and press *Withdraw*.
- Choose where the money leaves, and how it travels.
- Confirm with the code that we send you.

Most withdrawals arrive within \`15 minutes\`.`,

  wallet: 'Wallet',
  balances: (rows: Row[]) => `Here is what you have right now:

| Where | Balance |
|---|---|
${tableOf(rows)}

> [!TIP]
> Money in a wallet can be moved to any account at once.`,

  photos: (count: number) => `I see ${count} photo(s). `,
  anythingElse: (message: string) =>
    `You asked: *${message}*\n\nI am the sandbox’s assistant and know little beyond your **balance**, **leverage** and how to **withdraw**.`,
};

/**
 * Typed by the English texts, so a key added there and forgotten here fails to compile.
 */
const arabic: typeof english = {
  leverage: `تتيح لك **الرافعة المالية** فتح صفقة أكبر مما يسمح به مالك وحده.

> **تنبيه:** ⚠️
> هي تزيد الخسائر أيضًا. لا تخاطر أبدًا بأكثر مما يمكنك تحمّل خسارته.

| الرافعة المالية | مالك | أكبر صفقة |
|---|---|---|
| 1:100 | $100 | $10,000 |
| 1:500 | $100 | $50,000 |
| 1:1000 | $100 | $100,000 |

لتغييرها:

1. افتح الحساب من تبويب **الرئيسية**.
2. اضغط على *الرافعة المالية* واختر قيمة.
3. إذا أردت خفضها، فأغلق الصفقات المفتوحة أولًا.

المزيد في [وثائق التداول](https://velmora.test/trading-instruments/).`,

  withdrawal: `يمكنك السحب من محفظة أو من حساب:

- افتح **المدفوعات** واضغط على *سحب*.
- اختر من أين يخرج المال وبأي طريقة يصل.
- أكّد بالرمز الذي نرسله إليك.

تصل معظم عمليات السحب خلال \`15 دقيقة\`.`,

  wallet: 'محفظة',
  balances: (rows: Row[]) => `هذا ما لديك الآن:

| المكان | الرصيد |
|---|---|
${tableOf(rows)}

> **نصيحة:** 💡
> يمكن نقل المال من المحفظة إلى أي حساب فورًا.`,

  photos: (count: number) => `عدد الصور التي أراها: ${count}. `,
  anythingElse: (message: string) =>
    `سؤالك: *${message}*\n\nأنا مساعد بيئة التجربة، ولا أعرف الكثير غير **رصيدك** و**الرافعة المالية** وطريقة **السحب**.`,
};

/**
 * Lists real, active accounts first, then every wallet. Wallets get their name from the translated
 * label and the currency, such as "Wallet USD".
 */
const rowsOf = ({ accounts, wallets }: Customer, wallet: string): Row[] => [
  ...accounts
    .filter(({ type, status }) => type === 'PAAT_REAL' && status === 'PAAS_ACTIVE')
    .map(({ name, balance, currency }): Row => [name, balance, currency]),
  ...wallets.map(({ balance, currency }): Row => [`${wallet} ${currency}`, balance, currency]),
];

/**
 * What the assistant says to a question, in the language of the question. One that holds the word
 * "fail" fails at first.
 */
export function answerTo(message: string, fileNames: string[], customer: Customer) {
  const isAbout = (pattern: RegExp) => pattern.test(message);
  // One Arabic letter anywhere is enough to get the Arabic texts.
  const texts = isAbout(/\p{Script=Arabic}/u) ? arabic : english;
  const photos = fileNames.length > 0 ? texts.photos(fileNames.length) : '';
  const response = isAbout(/leverage|رافعة/i)
    ? texts.leverage
    : isAbout(/balance|money do i|my account|رصيد|حسابي|حساباتي/i)
      ? texts.balances(rowsOf(customer, texts.wallet))
      : isAbout(/withdraw|سحب/i)
        ? texts.withdrawal
        : photos + texts.anythingElse(message);
  // Whole word only: "fail" counts, "failed" does not.
  return { response, isFailed: isAbout(/\bfail\b/i) };
}
