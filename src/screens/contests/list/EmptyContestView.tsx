import { ScrollView, StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

interface EmptyContestViewProps {
  description: TranslationKey;
  /** Set when the list could not be loaded. */
  onRetry?: () => void;
}

export function EmptyContestView({ description, onRetry }: EmptyContestViewProps) {
  const t = useAppTranslation();
  return (
    <ScrollView
      contentContainerStyle={styles.column}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <IconView icon="empty_strategies" scale={3} />
      <AppText fontFamily="f22w500" textAlign="center" style={styles.title}>
        {t('emptyContestsTitle')}
      </AppText>
      <AppText color="gray600" fontFamily="f16w400" textAlign="center">
        {t(description)}
      </AppText>
      {onRetry && (
        <PrimaryButton
          onPress={onRetry}
          size="small"
          style={styles.button}
          title={t('tryAgainButton')}
          type="secondary"
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: ms(32) },
  title: { marginTop: ms(24), marginBottom: ms(8) },
  button: { marginTop: ms(24), paddingHorizontal: ms(24) },
});
