import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TradingAccount } from '@/core/accounts/types';
import type { useAppTranslation } from '@/localization/i18n';
import { fixTariffName, formatCurrency, platformToUI } from '@/utils/money';
import { AccountOrWalletCard, AccountOrWalletCardButton } from './AccountOrWalletCard';
import { AccountPlatformLabel, AccountTypeLabel } from './AccountTypeLabel';

interface ListItemAccountProps {
  item: TradingAccount;
  t: ReturnType<typeof useAppTranslation>;
  onDepositPress: (account: TradingAccount) => void;
  onDetailPress: (account: TradingAccount) => void;
  onAddBalancePress: (account: TradingAccount) => void;
  style?: StyleProp<ViewStyle>;
}

export const ListItemAccount = observer(function ListItemAccount({
  item,
  t,
  onDepositPress,
  onDetailPress,
  onAddBalancePress,
  style,
}: ListItemAccountProps) {
  const isReal = item.type === 'PAAT_REAL';
  return (
    <AccountOrWalletCard
      title={formatCurrency(item.balance, item.currency)}
      isAmount
      subtitle={item.name}
      marks={
        <>
          <AccountPlatformLabel type={platformToUI(item.platform)} />
          <AccountTypeLabel type={fixTariffName(item.tariffName)} />
        </>
      }
      style={style}
    >
      {(isReal || item.type === 'PAAT_DEMO') && (
        <>
          {isReal ? (
            <AccountOrWalletCardButton
              owner={item.name}
              startIcon="ic_arrow_down_on_square"
              title={t('deposit')}
              onPress={() => onDepositPress(item)}
            />
          ) : (
            <AccountOrWalletCardButton
              owner={item.name}
              title={t('addBalance')}
              onPress={() => onAddBalancePress(item)}
            />
          )}
          <AccountOrWalletCardButton
            owner={item.name}
            type="white"
            endIcon="ic_right"
            title={t('more')}
            onPress={() => onDetailPress(item)}
          />
        </>
      )}
    </AccountOrWalletCard>
  );
});
