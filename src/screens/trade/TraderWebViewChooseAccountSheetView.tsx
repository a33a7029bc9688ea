import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { openTraderAccountOpenBottomSheet } from '@/components/trading/openTraderAccountOpenBottomSheet';
import { useAppNavigation } from '@/core/navigation/navigation';
import type { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { FloatingButton } from './FloatingButton';
import { TraderChooseAccountsView } from './TraderChooseAccountsView';
import { tradeAccountActions } from './tradeAccountActions';

interface TraderWebViewChooseAccountSheetViewProps {
  store: TraderChooseAccountStore;
  /** Closes the sheet, then goes on. */
  leave: (next: () => void) => void;
}

/** Another account for the open terminal. */
export const TraderWebViewChooseAccountSheetView = observer(
  function TraderWebViewChooseAccountSheetView({
    store,
    leave,
  }: TraderWebViewChooseAccountSheetViewProps) {
    const t = useAppTranslation();
    const navigation = useAppNavigation();

    useFocusEffect(
      useCallback(() => {
        store.fetchAccounts();
      }, [store]),
    );

    function choose() {
      const account = store.selectedAccount;
      if (!account) return;
      leave(() => {
        if (account.platform === 'PAAP_MT4') {
          openTraderAccountOpenBottomSheet(account, navigation, store);
        } else {
          store.selectActualAccount(account.accountID);
        }
      });
    }

    return (
      <>
        <TraderChooseAccountsView
          {...tradeAccountActions(navigation, leave)}
          store={store}
          onOpenAccountPress={() =>
            leave(() => navigation.navigate('CreateAccountScreen', { type: 'PAAT_REAL' }))
          }
          header={
            <AppText color="textSecondary" style={styles.description} textAlign="center">
              {t('selectMetaTraderAccountDescription')}
            </AppText>
          }
          style={styles.list}
        />
        <FloatingButton
          disabled={store.isContinueButtonDisabled}
          gap={sizes.safeAreaBottom || ms(16)}
          onPress={choose}
          title={t('continue')}
        />
      </>
    );
  },
);

const styles = StyleSheet.create({
  description: { paddingHorizontal: ms(16) },
  // As high as its rows, up to the height of the sheet.
  list: { flexGrow: 0, flexShrink: 1 },
});
