import { beforeEach, expect, test } from 'vitest';
import type { AccountKind } from '@/core/accounts/types';
import type { Tariff, TariffPlatform } from '@/core/api/types';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { CreateAccountStore } from './CreateAccountStore';

const path = '/account/v1/tariffs';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
});

const platform = (more: Partial<TariffPlatform> = {}): TariffPlatform => ({
  accountPlatform: 'PAAP_MT5',
  isDisabled: false,
  accountSettings: {
    currencies: {
      items: [
        { currency: 'USD' },
        {
          currency: 'IDR',
          fixRate: { values: [10000, '15000'], default: true, defaultValue: 15000 },
        },
      ],
      default: 'USD',
    },
    leverages: { items: ['100', '500'], default: '500' },
    swapFree: { default: false },
  },
  ...more,
});

const tariff = (name: string, ...platforms: TariffPlatform[]): Tariff => ({
  name,
  accountType: name,
  defaultPlatform: 'PAAP_MT5',
  isDisabled: true,
  platforms,
});

async function load(items: Tariff[], kind: AccountKind = 'PAAT_REAL', isKindLocked = false) {
  await sandbox.script({ path, status: 200, body: { items, defaultTariff: 'pro' } });
  const store = new CreateAccountStore(kind, isKindLocked);
  return { store, isAvailable: await store.fetchInitial() };
}

const off = (more: Partial<TariffPlatform> = {}) => platform({ isDisabled: true, ...more });

test('begins with the default tariff, or with the first one that can be opened', async () => {
  const pro = await load([tariff('standard', platform()), tariff('pro', platform())]);
  expect([pro.isAvailable, pro.store.selectedTariffName]).toEqual([true, 'pro']);
  expect(pro.store.hasSomeUnavailable).toBe(false);

  const mt4 = { accountPlatform: 'PAAP_MT4' } as const;
  const first = await load([
    tariff('none'),
    tariff('pro', off()),
    tariff('demoCent', off(), platform(mt4)),
  ]);
  expect(first.store.accountTypesList).toEqual([
    { id: 'none', title: 'None', disabled: true },
    { id: 'pro', title: 'Pro', disabled: true },
    { id: 'demoCent', title: 'Cent', disabled: false },
  ]);
  expect(first.store.selectedTariffName).toBe('demoCent');
  expect(first.store.hasSomeUnavailable).toBe(true);
  expect(first.store.getSelectedTradingPlatform).toBe('PAAP_MT4');
});

test('a tariff without platforms keeps no other from being opened', async () => {
  const bare = { ...tariff('standard'), platforms: undefined } as never;
  const { store, isAvailable } = await load([bare, tariff('pro', platform())]);
  expect([isAvailable, store.selectedTariffName]).toEqual([true, 'pro']);
});

test('a currency brings its own rate and swap-free default, a platform keeps the positions', async () => {
  const { store } = await load([
    tariff('pro', platform(), platform({ accountPlatform: 'PAAP_MT4' })),
  ]);
  store.toggleSwapFree();
  store.setLeverage(0);
  store.setSelectedCurrency(1);
  expect([store.isSwapFree, store.isFixRate, store.fixRateValue]).toEqual([false, true, 15000]);
  expect(store.fixRateTitles).toEqual(['1:10,000', '1:15,000']);
  store.setSelectedTradingPlatform(1);
  expect([store.selectedCurrency, store.selectedLeverage]).toEqual([1, 0]);
  store.setInitialFundsAmount('5');
  store.setSelectedAccountType(0);
  expect([store.selectedCurrency, store.selectedLeverage, store.initialFundsAmount]).toEqual([
    0,
    1,
    '5',
  ]);
});

test('a locked kind stays, and without a tariff nothing is ordered', async () => {
  const { store, isAvailable } = await load([tariff('pro', off())], 'PAAT_REAL', true);
  expect(isAvailable).toBe(true);
  expect(store.tabs.map(({ isDisabled }) => isDisabled)).toEqual([false, true]);
  store.setActiveTab(1);
  expect(store.type).toBe('PAAT_REAL');
  expect(store.isCreateAccountButtonEnabled).toBe(false);
  expect(await store.createAccount()).toBeUndefined();
  expect(await sandbox.requests('/account/v1/account')).toEqual([]);
});

test('tariffs that could not be loaded are no limit', async () => {
  await sandbox.script({ path, status: 500 });
  const store = new CreateAccountStore('PAAT_REAL');
  expect(await store.fetchInitial()).toBe(false);
  expect(store.hasFailed).toBe(true);
  await pressAlert('cancel');
});

const because = (disableReasonType: TariffPlatform['disableReasonType']) =>
  off({ disableReasonType });
const limit = 'DISABLE_REASON_TYPE_LIMIT_EXCEEDED';
const unverified = 'DISABLE_REASON_TYPE_NOT_VERIFIED';
const unpaid = 'DISABLE_REASON_TYPE_NO_DEPOSIT';
const invalid = 'DISABLE_REASON_TYPE_INVALID';

test.each([
  [tariff('a', because(unpaid), because(unpaid)), { reasonType: unpaid }],
  [tariff('a', because(unpaid), because(unverified)), { reasonType: limit }],
  [
    { ...tariff('a', because(unpaid), because(unverified)), disableReasonType: unverified },
    { reasonType: unverified },
  ],
  [tariff('a', because(invalid), off({ disableReason: 'Soon' })), { reason: 'Soon' }],
  [{ ...tariff('a', off({ disableReason: 'Soon' })), disableReason: '' }, undefined],
] as const)('a tariff says why it can not be opened: %#', async (closed, reason) => {
  const { store } = await load([closed]);
  expect(store.getAccountTypeUnavailableReason(0)).toEqual(reason);
});

test('a kind and a platform say it too', async () => {
  const { store } = await load([
    { ...tariff('a', because(unpaid)), disableReasonType: unpaid },
    { ...tariff('b', off({ disableReason: 'Soon' })), disableReasonType: unverified },
  ]);
  expect(store.getAccountKindUnavailableReason(1)).toEqual({ reasonType: limit });
  expect(store.getTradingPlatformUnavailableReason(0)).toEqual({ reasonType: unpaid });
  expect(store.getTradingPlatformUnavailableReason(3)).toBeUndefined();
});
