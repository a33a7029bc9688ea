/*
 * Shows the transaction history as a screen of its own, for one account or wallet or for all of
 * them. The screen makes one store from the route's account and shares it between the filters
 * button in the header and the list, so that a filter set by the one governs the rows of the
 * other.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { TransactionsFiltersButton } from '@/components/transactions/TransactionsFiltersButton';
import { TransactionsListView } from '@/components/transactions/TransactionsListView';
import type { TransferModel } from '@/core/accounts/types';
import { useRouteParams } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme } from '@/theme';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    /** Without an account: the history of all accounts and wallets. */
    TransactionsScreen: { account?: TransferModel } | undefined;
  }
}

export function TransactionsScreen() {
  const t = useAppTranslation();
  // The route can be opened with no params at all, hence the optional access below.
  const params = useRouteParams<'TransactionsScreen'>();
  // The account counts only when the screen mounts; a later change of the params does not reach
  // this store.
  const [store] = useState(() => new TransactionsStore(params?.account));
  useEffect(() => logEvent('TransactionsScreen'), []);
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('transactions')}
        titleAlign="left"
        right={() => <TransactionsFiltersButton store={store} />}
      />
      <TransactionsListView store={store} placeType="transactions" headerHidden />
    </View>
  );
}
