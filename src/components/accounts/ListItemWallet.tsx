import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { Wallet } from '@/core/accounts/types';
import { IconView } from '@/icons/IconView';
import type { useAppTranslation } from '@/localization/i18n';
import { commonStyles } from '@/theme';
import { walletBalance } from '@/utils/money';
import { HolderCard } from './HolderCard';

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
    <HolderCard
      title={walletBalance(item)}
      isAmount
      subtitle={t('walletName', { currency: item.currency })}
      marks={<IconView icon="ic_wallet" />}
      style={style}
    >
      <PrimaryButton
        size="small"
        startIcon="ic_arrow_down_on_square"
        title={t('deposit')}
        onPress={() => onDepositPress(item)}
        style={commonStyles.flexOne}
      />
      <PrimaryButton
        size="small"
        type="white"
        endIcon="ic_right"
        title={t('more')}
        onPress={() => onMorePress(item)}
        style={commonStyles.flexOne}
      />
    </HolderCard>
  );
});
