import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import { InformationView } from '@/components/rows/InformationView';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme } from '@/theme';
import { ArchivedAccountsList } from './ArchivedAccountsList';
import { ArchivedAccountsStore } from './ArchivedAccountsStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ArchivedAccountsScreen: undefined;
  }
}

/** The archived accounts as a screen of the profile, for whoever opens it by its name. */
export const ArchivedAccountsScreen = observer(function ArchivedAccountsScreen() {
  const t = useAppTranslation();
  const [store] = useState(() => new ArchivedAccountsStore());
  useArrival(store.lookAgain);

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('archivedAccountsTitle')} titleAlign="left" />
      <AppDivider />
      <ArchivedAccountsList
        store={store}
        hint={
          <InformationView
            type="info"
            icon="ic_question_mark_circle"
            text={t('archivedAccountsHint')}
          />
        }
        empty={
          <AppText color="textSecondary" textAlign="center">
            {t('archivedAccountsEmpty')}
          </AppText>
        }
        refreshControl={
          <AppRefreshControl refreshing={store.isRefreshing} onRefresh={store.onRefresh} />
        }
      />
    </View>
  );
});
