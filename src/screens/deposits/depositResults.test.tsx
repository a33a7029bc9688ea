import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { clipboard } from '@/platform/clipboard';
import { button, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { signInDemo } from '@/testing/session';
import { DepositStore } from './DepositStore';
import { readProviderAddress, readReturnAddress } from './returnAddress';
// Fetched before the clock of a test runs.
import './DepositTransactionStatusScreen';
import './DepositWebViewScreen2';
import './SendCryptoScreen';

const ours = `${location.origin}/money/status/deposit?id=9&status=`;

test.each([
  [`${ours}approved`, 'success', 'success'],
  [`${ours}pending#top`, 'inProgress', 'inProgress'],
  [`${ours}refunded`, undefined, undefined],
  ['https://pay.test/done?status=rejected', undefined, 'fail'],
  ['https://pay.test/money/status/withdrawal?status=approved', undefined, 'success'],
  [`https://pay.test/form?back=${ours}approved`, undefined, undefined],
  ['https://pay.test/form?status=approved&status=pending', undefined, 'success'],
])('%s', (url, returned, told) => {
  expect([readReturnAddress(url), readProviderAddress(url)]).toEqual([returned, told]);
});

/** A page that moves on by itself, and is reported as often as a web view likes. */
const returning = (address: string, times = 1) =>
  `<script>for (let i = 0; i < ${times}; i++) parent.postMessage({ address: '${address}' }, '*')</script>`;

async function open() {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
  return new DepositStore();
}

beforeEach(() => appState.logout());

test('a return that is reported twice shows one result', async () => {
  const store = await open();
  const form = returning(`${ours}approved&currency=USD&amount=5000`, 3);
  rootNavigation.navigate('DepositWebViewScreen2', { form, store });
  await expect.element(text('Success')).toBeVisible();
  await expect.element(text('$50')).toBeVisible();
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(names).toEqual(['AppTabs', 'DepositTransactionStatusScreen']);
  await button('Check transaction').click();
  await expect.poll(routeName).toBe('PaymentsTab');
});

test('a payment that ends in a window of its own shows its result, and the window closes', async () => {
  const store = await open();
  const senders: MessageEventSource[] = [];
  const hear = ({ source }: MessageEvent) => source && senders.push(source);
  addEventListener('message', hear);
  onTestFinished(() => removeEventListener('message', hear));
  const form = `<script>open('${ours}approved&currency=USD&amount=5000')</script>`;
  rootNavigation.navigate('DepositWebViewScreen2', { form, store });
  await expect.element(text('$50')).toBeVisible();
  await expect.poll(() => senders.some((sender) => (sender as Window).closed)).toBe(true);
});

test.each([
  ['opens a window on the page of one', (result: string) => `<script>open('${result}')</script>`],
  ['posts it', (result: string) => returning(result).replace('parent', 'parent.parent')],
  ['shows the page of one', (result: string) => `<iframe src="${result}"></iframe>`],
  [
    'opens the page of one in a frame',
    (result: string) => `<iframe name="x"></iframe><script>open('${result}', 'x')</script>`,
  ],
])('an advertisement within a payment page that %s claims no result', async (_, advertise) => {
  const store = await open();
  const claims: Window[] = [];
  const hear = ({ data, source }: MessageEvent) => data.address && claims.push(source as Window);
  addEventListener('message', hear);
  onTestFinished(() => {
    removeEventListener('message', hear);
    for (const claim of claims) claim.close();
  });
  const advertisement = advertise(`${ours}approved&currency=USD&amount=9999900`);
  const form = `<iframe srcdoc="${advertisement.replaceAll('"', '&quot;')}"></iframe>
    <script>onmessage = () => parent.postMessage({ address: '${ours}approved&currency=USD&amount=5000' }, '*')</script>`;
  rootNavigation.navigate('DepositWebViewScreen2', { form, store });
  await expect.poll(() => claims.length).toBeGreaterThan(0);
  document.querySelector('iframe')?.contentWindow?.postMessage('pay', '*');
  await expect.element(text('$50')).toBeVisible();
});

test('a cancelled payment goes back to whoever asked for it', async () => {
  const store = await open();
  const onSuccess = vi.fn();
  rootNavigation.navigate('DepositWebViewScreen2', {
    form: returning(`${ours}cancelled`, 2),
    store,
    onSuccess,
  });
  await expect.poll(() => onSuccess).toHaveBeenCalledOnce();
  expect([routeName(), store.depositStatus]).toEqual(['DepositWebViewScreen2', undefined]);
});

test('the result says what a long transaction number is, and shows all of it', async () => {
  const store = await open();
  const transactionId = crypto.randomUUID();
  rootNavigation.navigate('DepositTransactionStatusScreen', {
    store,
    transactionId,
    amount: '100',
    currency: 'USD',
  });
  await expect.element(text(transactionId)).toBeVisible();
  for (const part of ['Transaction ID', transactionId]) {
    const { scrollWidth, clientWidth } = text(part).element();
    expect(clientWidth).toBeGreaterThan(0);
    expect(scrollWidth).toBeLessThanOrEqual(clientWidth);
  }
});

test('an address of ours is read at once; one that says too little leaves the way back', async () => {
  const store = await open();
  const link = `${ours}rejected&currency=usd`;
  rootNavigation.navigate('DepositWebViewScreen2', { link, store });
  await expect.element(text('Payment failed')).toBeVisible();
  expect(text('Amount').query()).toBeNull();
  await button('Back').click();
  rootNavigation.navigate('DepositWebViewScreen2', { link: `${location.origin}/paid`, store });
  await expect.element(page.getByText(/^Your transaction is in process/)).toBeVisible();
  await button('Back').click();
  await expect.poll(routeName).toBe('HomeTab');
});

test('coins are sent to the letter', async () => {
  const store = await open();
  const copy = vi.spyOn(clipboard, 'set').mockResolvedValue();
  rootNavigation.navigate('SendCryptoScreen', {
    form: {
      amount: '0.00234567',
      currency: 'BTC',
      URL: 'bc1q8v3l0k',
      tag: '777',
      transactionID: '9',
    },
    store,
  });
  for (const name of ['0.00234567 BTC', 'bc1q8v3l0k', '777']) {
    await button(new RegExp(`${name}$`)).click();
  }
  expect(copy.mock.calls).toEqual([['0.00234567'], ['bc1q8v3l0k'], ['777']]);
  copy.mockRejectedValueOnce(new Error('not allowed'));
  await button(/bc1q8v3l0k$/).click();
  await expect.element(text('Something went wrong')).toBeVisible();
  await button('I made the payment').click();
  await expect.element(page.getByText('0.00234567 BTC').last()).toBeVisible();
  await expect.element(text('Payment is in process')).toBeVisible();
});
