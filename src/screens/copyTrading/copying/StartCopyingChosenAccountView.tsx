/*
 * Draws one account as a card: the balance with the platform and tariff labels on the top row, the
 * account's name beneath, and a heading above when a title key is given. It keeps no state and
 * loads nothing, so the card is only as fresh as the item passed in.
 */
import { StyleSheet, View } from 'react-native';
import { AccountListItemBackground } from '@/components/accounts/AccountListItemBackground';
import { AccountPlatformLabel, AccountTypeLabel } from '@/components/accounts/AccountTypeLabel';
import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { FittingText } from '@/components/text/FittingText';
import { ltrIsolate } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { fixTariffName, formatCurrency, platformToUI } from '@/utils/money';

interface ChosenAccountProps {
  item: SelectionAccount;
  /**
   * A translation key, not ready text; without it no heading is drawn.
   */
  title?: TranslationKey;
}

/** The account that is going to copy. */
export function StartCopyingChosenAccountView({ item, title }: ChosenAccountProps) {
  const t = useAppTranslation();
  // Platform and tariff name may be missing, so both label helpers get an empty string instead of
  // undefined.
  const { balance, currency, platform = '', tariffName = '', accountName } = item;
  return (
    <View style={styles.block}>
      {title && (
        <AppText accessibilityRole="header" fontFamily="f20w500">
          {t(title)}
        </AppText>
      )}
      <InfoContentView style={styles.card}>
        <AccountListItemBackground />
        <View style={styles.top}>
          <FittingText fontFamily="f22w500" style={styles.balance}>
            {ltrIsolate(formatCurrency(balance, currency))}
          </FittingText>
          <AccountPlatformLabel type={platformToUI(platform)} />
          <AccountTypeLabel type={fixTariffName(tariffName)} />
        </View>
        <AppText color="gray600">{accountName}</AppText>
      </InfoContentView>
    </View>
  );
}

/**
 * The balance takes the free width and so pushes both labels to the end of the row.
 */
const styles = StyleSheet.create({
  block: { gap: ms(12) },
  card: { gap: ms(4), borderRadius: ms(12), overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', gap: ms(6) },
  balance: { flex: 1 },
});
