/*
 * Lets the customer pick the account for a copy, with a radio button above a selection field. What
 * can be chosen and what is chosen come from the store, and selections go back to it. Opening a
 * new account is a detour through another screen, whose result reaches the parent by callback
 * instead of the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { AppRadioButton } from '@/components/selection/AppRadioButton';
import type { TradingAccount } from '@/core/accounts/types';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import type { CopyingAccountStore } from './CopyingAccountStore';

interface ChooseAccountViewProps {
  store: CopyingAccountStore;
  onNewAccountCreated: (account: TradingAccount) => void;
}

/** One of the customer's accounts, or a new one. */
export const ChooseAccountView = observer(function ChooseAccountView({
  store,
  onNewAccountCreated,
}: ChooseAccountViewProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { availableAccounts, canOpenAccount, copyingType, selectedAccount } = store;
  // The field is disabled only when there is neither an account to pick nor leave to open one:
  // with no accounts but canOpenAccount true it stays usable, as creating one is then the way on.
  // Without that leave, the callback is undefined.
  return (
    <View style={styles.choice}>
      <AppRadioButton
        isSelected={copyingType === 'account'}
        onPress={() => store.selectCopyingType('account')}
        title="chooseYourAccount"
      />
      <InternalTransferAccountSelection
        accounts={availableAccounts}
        disabled={availableAccounts.length === 0 && !canOpenAccount}
        onCreateNewAccount={
          canOpenAccount
            ? () =>
                navigation.navigate('CreateAccountScreen', {
                  type: 'PAAT_REAL',
                  isKindLocked: true,
                  onNewAccountCreated,
                })
            : undefined
        }
        onSelect={store.selectAccount}
        selected={selectedAccount}
        title={t('selectAccount')}
        type="from"
        wallets={[]}
      />
    </View>
  );
});

const styles = StyleSheet.create({ choice: { gap: ms(12) } });
