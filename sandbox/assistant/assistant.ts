import type { Customer } from '../customers/customers.ts';

export const suggestedQuestions = [
  'What is leverage?',
  'How is my balance doing?',
  'How do I withdraw money?',
];

const leverage = `**Leverage** lets you open a larger trade than your own money would allow.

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

More in our [trading documents](https://velmora.test/trading-instruments/).`;

function balances({ accounts, wallets }: Customer) {
  const rows = [
    ...accounts
      .filter(({ type, status }) => type === 'PAAT_REAL' && status === 'PAAS_ACTIVE')
      .map(({ name, balance, currency }) => [name, balance, currency]),
    ...wallets.map(({ balance, currency }) => [`Wallet ${currency}`, balance, currency]),
  ];
  return `Here is what you have right now:

| Where | Balance |
|---|---|
${rows.map(([name, balance, currency]) => `| ${name} | ${balance} ${currency} |`).join('\n')}

> [!TIP]
> Money in a wallet can be moved to any account at once.`;
}

const withdrawal = `You can withdraw from a wallet or an account:

- Open **Payments** and press *Withdraw*.
- Choose where the money leaves, and how it travels.
- Confirm with the code that we send you.

Most withdrawals arrive within \`15 minutes\`.`;

/** What the assistant says to a question. One that holds the word "fail" fails at first. */
export function answerTo(message: string, fileNames: string[], customer: Customer) {
  const isAbout = (pattern: RegExp) => pattern.test(message);
  const photos = fileNames.length > 0 ? `I see ${fileNames.length} photo(s). ` : '';
  const answer = isAbout(/leverage/i)
    ? leverage
    : isAbout(/balance|money do i|account/i)
      ? balances(customer)
      : isAbout(/withdraw/i)
        ? withdrawal
        : `${photos}You asked: *${message}*\n\nI am the sandbox’s assistant and know little beyond your **balance**, **leverage** and how to **withdraw**.`;
  return { response: answer, isFailed: isAbout(/\bfail\b/i) };
}
