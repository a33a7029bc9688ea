import { useState } from 'react';
import { AccountPlatformLabel, AccountTypeLabel } from '@/components/accounts/AccountTypeLabel';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { ListItemAccount } from '@/components/accounts/ListItemAccount';
import { ListItemAccountAdd } from '@/components/accounts/ListItemAccountAdd';
import { ListItemWallet } from '@/components/accounts/ListItemWallet';
import { SelectionWalletsHeader } from '@/components/accounts/SelectionWalletsHeader';
import type { BackendId, TradingAccount, TransferModel } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { Sample, Samples } from './Samples';

const wallets = [
  { walletID: '1', currency: 'USD', balance: '2150.00', isFixRate: false },
  { walletID: '2', currency: 'EUR', balance: '0', isFixRate: false },
  { walletID: '3', currency: 'IDR', balance: '5250000.00', isFixRate: false },
];

const account = (accountID: string, rest: Partial<TradingAccount>): TradingAccount => ({
  accountID,
  login: `8021446${accountID}`,
  name: 'Main',
  type: 'PAAT_REAL',
  platform: 'PAAP_MT5',
  tariffName: 'pro',
  currency: 'USD',
  balance: '12480.55',
  leverage: '1000',
  isSwapFree: false,
  status: 'PAAS_ACTIVE',
  ...rest,
});

const accounts = [
  account('1', {}),
  account('2', { name: 'Night scalping', type: 'PAAT_DEMO', tariffName: 'demoStandard' }),
  account('3', {
    name: 'A long name for an account that holds a great deal of money',
    currency: 'IDR',
    balance: '118450000.50',
    isFixRate: true,
    fixRateValue: '10000',
    tariffName: 'standard',
    platform: 'PAAP_MT4',
  }),
];

const nothing = () => {};

function Field({ type, first }: { type: 'from' | 'to'; first?: TransferModel }) {
  const [selected, setSelected] = useState(first);
  return (
    <InternalTransferAccountSelection
      wallets={wallets}
      accounts={accounts.map((item) => ({ ...item, accountName: item.name }))}
      selected={selected}
      type={type}
      title={type === 'from' ? 'From' : 'To'}
      onSelect={setSelected}
      onCreateNewAccount={nothing}
    />
  );
}

export function AccountsSection() {
  const t = useAppTranslation();
  const [ids, setIds] = useState<BackendId[]>(['1']);
  return (
    <Samples>
      <Sample title="Choice of a wallet or an account">
        <Field
          type="from"
          first={{ id: '2', type: 'wallet', currency: 'EUR', hasDepositBonus: false }}
        />
        <Field type="to" />
      </Sample>
      <Sample title="Several wallets">
        <SelectionWalletsHeader
          wallets={wallets}
          selectedIds={ids}
          isMultiselect
          isHasAccounts={false}
          onSelect={({ id }) =>
            setIds(ids.includes(id) ? ids.filter((item) => item !== id) : [...ids, id])
          }
          onSelectAll={(_, all) => setIds(all)}
        />
      </Sample>
      <Sample title="Cards">
        {accounts.map((item) => (
          <ListItemAccount
            key={item.login}
            item={item}
            t={t}
            onDepositPress={nothing}
            onDetailPress={nothing}
            onAddBalancePress={nothing}
          />
        ))}
        {wallets.slice(0, 1).map((item) => (
          <ListItemWallet
            key={item.walletID}
            item={item}
            t={t}
            onDepositPress={nothing}
            onMorePress={nothing}
          />
        ))}
        <ListItemAccountAdd type="wallet" t={t} onPress={nothing} />
      </Sample>
      <Sample title="Labels">
        <AccountPlatformLabel type="mt5" />
        <AccountTypeLabel type="standard" />
        <AccountTypeLabel type="standard" uppercase />
      </Sample>
    </Samples>
  );
}
