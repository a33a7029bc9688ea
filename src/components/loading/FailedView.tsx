import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

/** In place of what could not be loaded. */
export function FailedView({ onRetry }: { onRetry: () => void }) {
  const t = useAppTranslation();
  return (
    <View style={styles.place}>
      <AppText accessibilityRole="alert" textAlign="center">
        {t('errorToast')}
      </AppText>
      <PrimaryButton title={t('tryAgainButton')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, justifyContent: 'center', padding: ms(16), gap: ms(24) },
});
