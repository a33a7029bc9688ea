/*
 * Fills the place of a list without transactions and offers a way on. Whether the filter is
 * changed chooses the words and the picture; the place of the list chooses the button. As an
 * observer it follows the filter of the store, so it turns back by itself after a reset.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { FittingPicture } from '@/icons/FittingPicture';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

/** Where a list of transactions stands. */
export type TransactionsPlace = 'transactions' | 'wallet' | 'account' | 'demoAccount';

interface TransactionsEmptyListStateProps {
  placeType: TransactionsPlace;
  store: TransactionsStore;
  /**
   * Without it there is no deposit button.
   */
  onDepositPress?: () => void;
}

export const TransactionsEmptyListState = observer(function TransactionsEmptyListState({
  placeType,
  store,
  onDepositPress,
}: TransactionsEmptyListStateProps) {
  const t = useAppTranslation();
  const { isChanged } = store.filter;
  // The two buttons exclude each other. The history offers a reset, and only with a changed
  // filter; a wallet or an account offers the deposit, whatever the filter. A demo account gets
  // neither, even when a deposit handler is passed.
  const isHistory = placeType === 'transactions';
  // The reset is handed over as a bare function of the store, so it must work without its
  // receiver.
  return (
    <View style={styles.place}>
      <AppText role="heading" fontFamily="f28w500">
        {t(isChanged ? 'emptySearchTransactionsList' : 'noTransactionsThisYear')}
      </AppText>
      <AppText fontFamily="f16w400" color="textSecondary" style={styles.message}>
        {t(isChanged ? 'emptySearchTransactionsListMessage' : 'earlierTransactions')}
      </AppText>
      <FittingPicture icon={isChanged ? 'filter_noresult' : 'empty_search'} />
      {isHistory && isChanged && (
        <PrimaryButton
          type="secondary"
          startIcon="ic_x_circle"
          title={t('resetFilters')}
          onPress={store.resetFilters}
        />
      )}
      {!isHistory && placeType !== 'demoAccount' && onDepositPress && (
        <PrimaryButton title={t('deposit')} onPress={onDepositPress} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { flexGrow: 1, paddingTop: ms(16), paddingBottom: ms(16) },
  message: { marginTop: ms(12) },
});
