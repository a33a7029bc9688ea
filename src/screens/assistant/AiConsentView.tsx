/*
 * Shows the consent question with its two buttons and reports the choice through the callbacks it
 * is given. Both buttons go through `answerWith`, which hides the presented sheet and then runs
 * the matching callback. Nothing is stored here, so keeping the answer is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { NotNowButton } from '@/components/buttons/NotNowButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { emitter } from '@/core/navigation/emitter';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

interface AiConsentViewProps {
  onAccept: () => void;
  onDecline: () => void;
}

/** Asks, in a sheet, whether questions may be processed by the assistant's provider. */
export function AiConsentView({ onAccept, onDecline }: AiConsentViewProps) {
  const t = useAppTranslation();
  // Returns a handler, so nothing runs while rendering. Hiding comes first: an answer that
  // presents another sheet could otherwise have that one hidden.
  const answerWith = (answer: () => void) => () => {
    emitter.emit('hidePresentedBottomSheet');
    answer();
  };
  return (
    <View style={styles.column}>
      <AppText role="heading" fontFamily="f18w500" textAlign="center">
        {t('ai_consent_title')}
      </AppText>
      <AppMarkdownText text={t('ai_consent_description')} textColor="gray700" />
      <View style={styles.buttons}>
        <PrimaryButton title={t('ai_consent_accept')} onPress={answerWith(onAccept)} />
        <NotNowButton onPress={answerWith(onDecline)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: ms(16), paddingHorizontal: ms(16), paddingBottom: ms(16) },
  buttons: { gap: ms(8) },
});
