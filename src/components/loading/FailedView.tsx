import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, useScreenWidth } from '@/theme';

/** In place of what could not be loaded. */
export function FailedView({ onRetry }: { onRetry: () => void }) {
  const t = useAppTranslation();
  const width = useScreenWidth() - ms(32);
  return (
    <View style={[styles.place, { width }]}>
      <AppText accessibilityRole="alert" textAlign="center">
        {t('errorToast')}
      </AppText>
      <PrimaryButton title={t('tryAgainButton')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Some places keep their own distance from the edges, others don't.
  place: {
    flexGrow: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingVertical: ms(16),
    gap: ms(24),
  },
});
