import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

export interface AccountsEmptyState {
  title: TranslationKey;
  description?: TranslationKey;
  action?: TranslationKey;
}

interface AccountsEmptyViewProps {
  state: AccountsEmptyState;
  onActionPress: () => void;
}

/** In place of accounts, wallets or cards that the customer does not have yet. */
export function AccountsEmptyView({ state, onActionPress }: AccountsEmptyViewProps) {
  const t = useAppTranslation();
  const { title, description, action } = state;
  return (
    <View style={styles.place}>
      <IconView icon="ic_empty_archive_accounts" size={ms(128)} />
      <AppText fontFamily="f20w500" textAlign="center">
        {t(title)}
      </AppText>
      {description && (
        <AppText color="textSecondary" textAlign="center">
          {t(description)}
        </AppText>
      )}
      {action && <PrimaryButton title={t(action)} onPress={onActionPress} style={styles.action} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(12),
    padding: ms(16),
  },
  action: { alignSelf: 'stretch', marginTop: ms(12) },
});
