import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountPlatformLabel, AccountTypeLabel } from '@/components/accounts/AccountTypeLabel';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { FormScreen } from '@/components/screen/FormScreen';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { TabsView } from '@/components/tabs/TabsView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { type Frequency, frequencies, StatementsStore } from './StatementsStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StatementsScreen: undefined;
  }
}

/** How often the customer wants statements of their accounts. */
export const StatementsScreen = observer(function StatementsScreen() {
  const translate = useAppTranslation();
  const [store] = useState(() => new StatementsStore());
  return (
    <FormScreen title={translate('profileNotificationsStatements')}>
      <View style={styles.column}>
        <AppText color="gray600">{translate('settingsStatementsScreenDescription')}</AppText>
        <TabsView store={store} style={styles.tabs} />
        {store.activeTab === 0 && (
          <InfoContentView style={styles.card}>
            <AppText color="gray600">{translate('settingsStatementsApplyForAllAccounts')}</AppText>
            <FrequencyChoice
              isChosen={store.isChosenForAll}
              onPress={store.onNotificationChangeAllPress}
            />
          </InfoContentView>
        )}
        {store.shown.map((entry) => {
          const { accountID, name, platform, tariffName } = entry.item;
          return (
            <InfoContentView key={accountID} style={styles.card}>
              <AppText color="gray600">{translate('account')}</AppText>
              <View style={styles.account}>
                <AppText fontFamily="f16w500" numberOfLines={1} style={styles.name}>
                  {name}
                </AppText>
                <AccountPlatformLabel type={platform.replace('PAAP_', '')} />
                <AccountTypeLabel type={tariffName.replace('demo', '')} />
              </View>
              <AppText color="gray600">{translate('profileNotificationsSectionTitle')}</AppText>
              <FrequencyChoice
                isChosen={(frequency) => entry.notificationType === frequency}
                onPress={(frequency) => store.onNotificationChangePress(entry, frequency)}
              />
            </InfoContentView>
          );
        })}
      </View>
    </FormScreen>
  );
});

interface FrequencyChoiceProps {
  isChosen: (frequency: Frequency) => boolean;
  onPress: (frequency: Frequency) => void;
}

const FrequencyChoice = observer(function FrequencyChoice({
  isChosen,
  onPress,
}: FrequencyChoiceProps) {
  const translate = useAppTranslation();
  return (
    <View style={styles.choice}>
      {(Object.keys(frequencies) as Frequency[]).map((frequency) => (
        <AppCheckBox
          key={frequency}
          isChecked={isChosen(frequency)}
          onChange={() => onPress(frequency)}
          title={translate(frequencies[frequency])}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { gap: ms(8) },
  tabs: { marginVertical: ms(8) },
  card: { gap: ms(8) },
  account: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  name: { flexShrink: 1 },
  choice: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(16) },
});
