/*
 * Shows contests in two tabs, ongoing and finished, the latter with filters. The screen creates
 * one store and shares it with the tabs, filters and lists; both kinds are requested on mount, so
 * switching tabs needs no first load.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { TabsView } from '@/components/tabs/TabsView';
import { emitter } from '@/core/navigation/emitter';
import { useArrival } from '@/core/navigation/useArrival';
import { appTheme, ms } from '@/theme';
import { AllContestsStore } from './AllContestsStore';
import { ContestsFinishedList, ContestsOngoingList } from './ContestsList';
import { FinishedContestsFilters } from './FinishedContestsFilters';

/**
 * Adds the route to the shared map; undefined means that navigate takes no parameters for it.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    AllContestsScreen: undefined;
  }
}

export const AllContestsScreen = observer(function AllContestsScreen() {
  // The initialiser runs once per mount, so the store survives renders.
  const [store] = useState(() => new AllContestsStore());
  useEffect(() => {
    store.fetchActiveContests();
    store.fetchFinishedContests();
    // The returned function unsubscribes on unmount. Both markJoined and lookAgain are passed
    // detached and must work without their store as this.
    return emitter.on('contestJoined', store.markJoined);
  }, [store]);
  useArrival(store.lookAgain);
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title="Contests" />
      <TabsView store={store} paddingHorizontal={ms(16)} />
      {store.activeTab === 0 ? (
        <ContestsOngoingList store={store} />
      ) : (
        <>
          <FinishedContestsFilters store={store} />
          <ContestsFinishedList store={store} />
          <KeyboardSpacer />
        </>
      )}
    </View>
  );
});
