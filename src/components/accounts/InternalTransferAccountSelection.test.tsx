import { useState } from 'react';
import { View } from 'react-native';
import { beforeAll, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import type { TransferModel } from '@/core/accounts/types';
import { setDefaultLanguage } from '@/localization/i18n';
import { text } from '@/testing/finders';
import { render } from '@/testing/render';
import { colors } from '@/theme';
import { InternalTransferAccountSelection } from './InternalTransferAccountSelection';
import { SelectionWalletsHeader } from './SelectionWalletsHeader';

const wallets = [
  { walletID: '71', currency: 'USD', balance: '0', isFixRate: false },
  { walletID: '72', currency: 'IDR', balance: '5250000.00' },
];
const accounts = [
  {
    accountID: 81,
    accountName: 'Rupiah',
    platform: 'PAAP_MT4',
    tariffName: 'standard',
    currency: 'IDR',
    balance: '18450000.00',
    isFixRate: true,
    fixRateValue: '10000',
    hasDepositBonus: true,
  },
];

const field = page.getByRole('button', { name: /^Where from/ });

beforeAll(setDefaultLanguage);

type Props = Partial<Parameters<typeof InternalTransferAccountSelection>[0]>;

/** As a money screen holds the field. */
function Form({ selected: first, onSelect, ...props }: Props) {
  const [selected, setSelected] = useState(first);
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <InternalTransferAccountSelection
        wallets={wallets}
        accounts={accounts}
        type="from"
        title="Where from"
        {...props}
        selected={selected}
        onSelect={(place) => {
          onSelect?.(place);
          setSelected(place);
        }}
      />
    </View>
  );
}

function show(props: Props = {}) {
  const onSelect = vi.fn();
  render(
    <SheetProvider>
      <Form {...props} onSelect={onSelect} />
    </SheetProvider>,
  );
  return onSelect;
}

test('reports the choice once the sheet has closed, and shows what is there', async () => {
  const onSelect = show();
  await field.click();
  await expect.element(text('MT4 Standard, Rate 1:10,000')).toBeVisible();
  await text('Rupiah').click();
  await expect
    .poll(() => onSelect.mock.calls)
    .toEqual([
      [{ id: 81, type: 'account', currency: 'IDR', isFixRate: true, hasDepositBonus: true }],
    ]);
  await expect.element(text('Rupiah MT4 Standard Rate 1:10,000')).toBeVisible();
  await expect.element(text('IDR 18,450,000')).toBeVisible();

  await field.click();
  await text('Wallet USD').click();
  await expect.element(text('Available balance')).toHaveStyle({ color: colors.light.textNegative });
  expect(onSelect.mock.lastCall?.[0]).toEqual({
    id: '71',
    type: 'wallet',
    currency: 'USD',
    isFixRate: false,
    hasDepositBonus: false,
  });
});

test('a sheet closed without a choice changes nothing', async () => {
  const selected: TransferModel = {
    id: '71',
    type: 'wallet',
    currency: 'USD',
    hasDepositBonus: false,
  };
  const onSelect = show({ selected, type: 'to' });
  await expect.element(text('Available balance')).toHaveStyle({
    color: colors.light.textSecondary,
  });
  await field.click();
  await expect.element(text('Rupiah')).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(text('Rupiah')).not.toBeInTheDocument();
  expect(onSelect).not.toHaveBeenCalled();
  await expect.element(text('Wallet USD')).toBeVisible();
});

test('what is chosen is shown, whether its number came as one or as a text', async () => {
  const selected = { currency: 'USD', hasDepositBonus: false };
  show({ selected: { ...selected, id: 71, type: 'wallet' } });
  await expect.element(text('Wallet USD')).toBeVisible();
  show({ selected: { ...selected, id: '81', type: 'account' } });
  await expect.element(text('Rupiah MT4 Standard Rate 1:10,000')).toBeVisible();
});

test('what is not offered leaves the field empty, and a disabled field closed', async () => {
  const selected: TransferModel = {
    id: 99,
    type: 'account',
    currency: 'USD',
    hasDepositBonus: false,
  };
  show({ selected, disabled: true });
  await expect.element(text('Where from')).toBeVisible();
  expect(text('Current balance').query()).toBeNull();
  await expect.element(field).toBeDisabled();
});

test('a list of several choices can take all wallets or none', async () => {
  const onSelectAll = vi.fn();
  const header = (selectedIds: string[]) => (
    <View>
      <SelectionWalletsHeader
        wallets={wallets}
        selectedIds={selectedIds}
        isMultiselect
        isHasAccounts={false}
        onSelect={() => {}}
        onSelectAll={onSelectAll}
      />
    </View>
  );
  render(
    <View style={{ flex: 1 }}>
      {header(['72', '71'])}
      {header(['71'])}
    </View>,
  );
  const all = page.getByRole('checkbox', { name: 'All Wallets' });
  await expect.element(all.first()).toBeChecked();
  await expect.element(all.last()).not.toBeChecked();
  await all.first().click();
  await all.last().click();
  expect(onSelectAll.mock.calls).toEqual([
    ['wallet', []],
    ['wallet', ['71', '72']],
  ]);
});
