import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Wallet } from '@/core/accounts/types';
import { IconView } from '@/icons/IconView';
import type { useAppTranslation } from '@/localization/i18n';
import { walletBalance } from '@/utils/money';
import { AccountOrWalletCard, AccountOrWalletCardButton } from './AccountOrWalletCard';

interface ListItemWalletProps {
  item: Wallet;
  t: ReturnType<typeof useAppTranslation>;
  onDepositPress: (wallet: Wallet) => void;
  onMorePress: (wallet: Wallet) => void;
  style?: StyleProp<ViewStyle>;
}

export const ListItemWallet = observer(function ListItemWallet({
  item,
  t,
  onDepositPress,
  onMorePress,
  style,
}: ListItemWalletProps) {
  return (
    <AccountOrWalletCard
      title={walletBalance(item)}
      isAmount
      subtitle={t('walletName', { currency: item.currency })}
      marks={<IconView icon="ic_wallet" />}
      style={style}
    >
      <AccountOrWalletCardButton
        owner={item.currency}
        startIcon="ic_arrow_down_on_square"
        title={t('deposit')}
        onPress={() => onDepositPress(item)}
      />
      <AccountOrWalletCardButton
        owner={item.currency}
        type="white"
        endIcon="ic_right"
        title={t('more')}
        onPress={() => onMorePress(item)}
      />
    </AccountOrWalletCard>
  );
});
