import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AccountListItemBackground } from '@/components/accounts/AccountListItemBackground';
import { AccountPlatformLabel, AccountTypeLabel } from '@/components/accounts/AccountTypeLabel';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { FittingText } from '@/components/text/FittingText';
import type { ArchivedAccount } from '@/core/api/types';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { fixRateLabel, fixTariffName, formatCurrency, platformToUI } from '@/utils/money';
import type { ArchivedAccountsStore } from './ArchivedAccountsStore';

interface ArchivedAccountListItemProps {
  item: ArchivedAccount;
  store: ArchivedAccountsStore;
}

/** An account that was put away, and its way back while there is one. */
export const ArchivedAccountListItem = observer(function ArchivedAccountListItem({
  item,
  store,
}: ArchivedAccountListItemProps) {
  const t = useAppTranslation();
  const { accountID, login, name, isRestoreDisabled } = item;
  const { restoringAccountID } = store;
  const features = [
    item.isSwapFree && t('swapFree'),
    item.isFixRate && fixRateLabel(item.fixRateValue),
  ].filter(Boolean);
  const deadline = item.restoreAvailableUntilTs;

  return (
    <InfoContentView style={styles.card}>
      <AccountListItemBackground />
      <View style={styles.top}>
        <FittingText fontFamily="f28w500" style={styles.amount}>
          {formatCurrency(item.balance, item.currency)}
        </FittingText>
        <AccountPlatformLabel type={platformToUI(item.platform)} />
        <AccountTypeLabel type={fixTariffName(item.tariffName)} />
      </View>
      <View style={styles.line}>
        {!!name && name !== login && (
          <AppText color="textSecondary" numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
        )}
        <AppText color="textSecondary">{login}</AppText>
        {features.length > 0 && (
          <AppText color="textSecondary">{features.join(t('comma'))}</AppText>
        )}
      </View>
      {!isRestoreDisabled && Number(deadline) * 1000 > Date.now() && (
        <AppText color="textSecondary">
          {t('archivedAccountRestoreUntil', { date: formatSeconds(deadline, 'MMMM dd, yyyy') })}
        </AppText>
      )}
      {!isRestoreDisabled && (
        <PrimaryButton
          accessibilityLabel={`${t('archivedAccountsRestore')}: ${name || login}`}
          disabled={restoringAccountID !== undefined && restoringAccountID !== accountID}
          isLoading={restoringAccountID === accountID}
          onPress={() => store.restoreAccount(item)}
          size="tiny"
          style={styles.restore}
          title={t('archivedAccountsRestore')}
        />
      )}
    </InfoContentView>
  );
});

const styles = StyleSheet.create({
  card: { gap: ms(8), borderRadius: ms(12), overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', gap: ms(6), height: ms(34) },
  amount: { flex: 1, writingDirection: 'ltr' },
  line: { flexDirection: 'row', gap: ms(8) },
  name: { flexShrink: 1 },
  restore: { alignSelf: 'flex-start', minWidth: ms(120), marginTop: ms(4) },
});
