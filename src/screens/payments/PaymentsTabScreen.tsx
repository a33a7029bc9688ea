/*
 * Shows the payments tab: a header, an area for the money actions and the list of transactions.
 * The screen makes its own transactions store and hands it to the list. A `checkTransaction` event
 * from elsewhere in the app calls into that same store, so the list on show answers to it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { HomeHeaderRightButtons } from '@/components/headers/HomeHeaderRightButtons';
import { TransactionsListView } from '@/components/transactions/TransactionsListView';
import { emitter } from '@/core/navigation/emitter';
import { logEvent } from '@/core/reporting/analytics';
import { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { PaymentsTabHeader } from './PaymentsTabHeader';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    PaymentsTab: undefined;
    /** Stands in the tab bar for the assistant, and is never shown. */
    PaymentsTab2: undefined;
  }
}

export function PaymentsTabScreen() {
  const t = useAppTranslation();
  // The initializer runs on the first render only. The list and the event below therefore share
  // one store for as long as the screen is mounted.
  const [store] = useState(() => new TransactionsStore());
  useEffect(() => logEvent('PaymentsTab'), []);
  // `showLatest` is handed over without its object, so it has to work with no `this` from the
  // caller. What `emitter.on` returns becomes the cleanup of the effect.
  useEffect(() => emitter.on('checkTransaction', store.showLatest), [store]);
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('paymentsTitle')}
        titleAlign="left"
        hideBack
        right={() => <HomeHeaderRightButtons />}
      />
      <View style={styles.actions}>
        <PaymentsTabHeader />
      </View>
      <TransactionsListView store={store} placeType="transactions" isTabScreen />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { paddingHorizontal: ms(16), paddingBottom: ms(16) },
});
