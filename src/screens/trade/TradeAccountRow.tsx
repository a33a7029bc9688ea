import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { accountKind } from '@/components/accounts/accountKind';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { FittingText } from '@/components/text/FittingText';
import { MetaTraderRows } from '@/components/trading/MetaTraderRows';
import { isBonusTariff } from '@/core/accounts/bonusTariffs';
import { isRealServerAccount } from '@/core/trading/metaTrader';
import type { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import type { TradeAccount } from '@/core/trading/types';
import { IconView } from '@/icons/IconView';
import { runByLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { TradeAccountStateLine } from './TradeAccountStateLine';

interface TradeAccountRowProps {
  account: TradeAccount;
  store: TraderChooseAccountStore;
  /** The press of the account's one button, whatever that offers. */
  onActionPress: (account: TradeAccount) => void;
}

/** An account to trade with; the picked one shows what MetaTrader asks for. */
export const TradeAccountRow = observer(function TradeAccountRow({
  account,
  store,
  onActionPress,
}: TradeAccountRowProps) {
  const t = useAppTranslation();
  const { accountID, name, type, tariffName } = account;
  const isSelected = account === store.selectedAccount;

  const description = [
    runByLayout(name),
    t(isRealServerAccount(account) ? 'realAccount' : 'demoAccount'),
    accountKind(account),
  ].join(' ');

  const action = () => {
    if (isBonusTariff(tariffName)) return <PrimaryButton {...small} title={t('more')} />;
    if (type === 'ACCOUNT_TYPE_REAL') {
      return <PrimaryButton {...small} title={t('deposit')} startIcon="ic_arrow_down_on_square" />;
    }
    if (type === 'ACCOUNT_TYPE_DEMO') return <PrimaryButton {...small} title={t('addBalance')} />;
    return type === 'ACCOUNT_TYPE_DEMO_CONTEST' ? (
      <PrimaryButton {...small} title={t('goToContest')} />
    ) : null;
  };
  const small = {
    size: 'small',
    type: 'white',
    onPress: () => onActionPress(account),
  } as const;

  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <AppTouchable
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={() => store.selectAccount(accountID)}
        style={styles.choice}
      >
        <TradeAccountStateLine account={account} />
        <View style={styles.row}>
          <View style={styles.texts}>
            <FittingText fontFamily="f24w500" style={styles.amount}>
              {formatCurrency(account.balance, account.currency)}
            </FittingText>
            <AppText color="textSecondary">{description}</AppText>
          </View>
          <IconView
            icon={isSelected ? 'ic_radio_button_selected' : 'ic_radio_button_unselected'}
            color={appTheme.color(isSelected ? 'primary500' : 'gray600')}
          />
        </View>
      </AppTouchable>
      {isSelected && (
        <View style={styles.details}>
          <AppDivider color="gray400" />
          <MetaTraderRows
            account={account}
            updateMtPassword={(password) => store.generateAccountPassword(accountID, password)}
          />
          {action()}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: ms(16),
    borderRadius: ms(12),
    borderWidth: ms(1),
    borderColor: appTheme.colors.backgroundCard,
    backgroundColor: appTheme.colors.backgroundCard,
  },
  selected: { borderColor: appTheme.colors.primary500 },
  choice: { padding: ms(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  texts: { flex: 1, gap: ms(4) },
  amount: { writingDirection: 'ltr' },
  details: { gap: ms(16), paddingHorizontal: ms(16), paddingBottom: ms(16) },
});
