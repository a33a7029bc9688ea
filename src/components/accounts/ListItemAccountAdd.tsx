import { IconView } from '@/icons/IconView';
import type { useAppTranslation } from '@/localization/i18n';
import { HolderCard, HolderCardButton } from './HolderCard';

interface ListItemAccountAddProps {
  type: 'accounts' | 'wallet';
  t: ReturnType<typeof useAppTranslation>;
  onPress: () => void;
}

/** Ends a row of accounts or wallets. */
export function ListItemAccountAdd({ type, t, onPress }: ListItemAccountAddProps) {
  const isAccount = type === 'accounts';
  return (
    <HolderCard
      title={t(isAccount ? 'openNewAccount' : 'openNewWallet')}
      subtitle={t(isAccount ? 'openNewAccountTypes' : 'openNewWalletCurrencies')}
      marks={<IconView icon="ic_open_account" />}
    >
      <HolderCardButton startIcon="ic_add" title={t('open')} onPress={onPress} />
    </HolderCard>
  );
}
