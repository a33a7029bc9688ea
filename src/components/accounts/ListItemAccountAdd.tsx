import { IconView } from '@/icons/IconView';
import type { useAppTranslation } from '@/localization/i18n';
import { AccountOrWalletCard, AccountOrWalletCardButton } from './AccountOrWalletCard';

interface ListItemAccountAddProps {
  type: 'accounts' | 'wallet';
  t: ReturnType<typeof useAppTranslation>;
  onPress: () => void;
}

/** Ends a row of accounts or wallets. */
export function ListItemAccountAdd({ type, t, onPress }: ListItemAccountAddProps) {
  const isAccount = type === 'accounts';
  return (
    <AccountOrWalletCard
      title={t(isAccount ? 'openNewAccount' : 'openNewWallet')}
      subtitle={t(isAccount ? 'openNewAccountTypes' : 'openNewWalletCurrencies')}
      marks={<IconView icon="ic_open_account" />}
    >
      <AccountOrWalletCardButton startIcon="ic_add" title={t('open')} onPress={onPress} />
    </AccountOrWalletCard>
  );
}
