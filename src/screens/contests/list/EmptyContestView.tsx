/*
 * Stands in for a contest list that has nothing to show: an icon, a title, a description and, if
 * the caller hands over a handler, a reset button. Texts come in as translation keys and are
 * translated here, and a caller without a title gets the general one.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

interface EmptyContestViewProps {
  title?: TranslationKey;
  description: TranslationKey;
  /** Set where a search or a filter leaves nothing. */
  onReset?: () => void;
}

export function EmptyContestView({
  title = 'emptyContestsTitle',
  description,
  onReset,
}: EmptyContestViewProps) {
  const t = useAppTranslation();
  return (
    <ScrollView
      contentContainerStyle={styles.column}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <IconView icon="empty_strategies" scale={3} />
      <AppText fontFamily="f22w500" textAlign="center" style={styles.title}>
        {t(title)}
      </AppText>
      <AppText color="gray600" fontFamily="f16w400" textAlign="center">
        {t(description)}
      </AppText>
      {onReset && (
        <PrimaryButton
          onPress={onReset}
          size="small"
          style={styles.button}
          title={t('resetFilters')}
          type="secondary"
        />
      )}
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the content to the height of the scroll view, so that it can be centred,
 * and still lets it grow and scroll when large text needs more room.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: ms(32) },
  title: { marginTop: ms(24), marginBottom: ms(8) },
  button: { marginTop: ms(24), paddingHorizontal: ms(24) },
});
