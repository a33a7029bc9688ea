import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountPlatformLabel, AccountTypeLabel } from '@/components/accounts/AccountTypeLabel';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { TabsView } from '@/components/tabs/TabsView';
import { lookAtAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { fixTariffName, platformToUI } from '@/utils/money';
import { FrequencyChoice } from './FrequencyChoice';
import { type StatementAccountEntry, StatementsStore } from './StatementsStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StatementsScreen: undefined;
  }
}

interface StatementProps {
  store: StatementsStore;
}

/** How often the customer wants statements of their accounts. */
export const StatementsScreen = observer(function StatementsScreen() {
  const t = useAppTranslation();
  const [store] = useState(() => new StatementsStore());
  useArrival(lookAtAccountsAndWallets);
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('profileNotificationsStatements')} titleAlign="left" />
      <AppDivider />
      <AppFlatList
        contentContainerStyle={styles.list}
        data={store.shown}
        keyExtractor={({ item }) => String(item.accountID)}
        ListHeaderComponent={
          <View style={styles.header}>
            <AppText color="gray600">{t('settingsStatementsScreenDescription')}</AppText>
            <TabsView store={store} />
            {store.activeTab === 0 && <StatementApplyForAll store={store} />}
          </View>
        }
        renderItem={({ item }) => <StatementAccountListItem entry={item} store={store} />}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
});

const StatementApplyForAll = observer(function StatementApplyForAll({ store }: StatementProps) {
  const title = useAppTranslation()('settingsStatementsApplyForAllAccounts');
  return (
    <InfoContentView style={styles.card}>
      <AppText color="gray600">{title}</AppText>
      <FrequencyChoice
        isChosen={store.isChosenForAll}
        onPress={store.onNotificationChangeAllPress}
        title={title}
      />
    </InfoContentView>
  );
});

const StatementAccountListItem = observer(function StatementAccountListItem({
  store,
  entry,
}: StatementProps & { entry: StatementAccountEntry }) {
  const t = useAppTranslation();
  const { name, platform, tariffName } = entry.item;
  return (
    <InfoContentView style={styles.card}>
      <AppText color="gray600">{t('account')}</AppText>
      <View style={styles.account}>
        <AppText fontFamily="f16w500" numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        <AccountPlatformLabel type={platformToUI(platform)} />
        <AccountTypeLabel type={fixTariffName(tariffName)} />
      </View>
      <AppText color="gray600">{t('profileNotificationsSectionTitle')}</AppText>
      <FrequencyChoice
        isChosen={(frequency) => entry.notificationType === frequency}
        onPress={(frequency) => store.onNotificationChangePress(entry, frequency)}
        title={name}
      />
    </InfoContentView>
  );
});

const styles = StyleSheet.create({
  list: {
    paddingHorizontal: ms(16),
    paddingTop: ms(20),
    paddingBottom: sizes.safeAreaBottom + ms(16),
    gap: ms(8),
  },
  header: { gap: ms(16), marginBottom: ms(8) },
  card: { gap: ms(8) },
  account: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  name: { flexShrink: 1 },
});
