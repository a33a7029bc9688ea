/*
 * Explains the contest under one header with a set of texts picked by isJoinScreen, followed by
 * the terms as markdown with coloured links.
 */
import { StyleSheet, View } from 'react-native';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

export function HowItWorks({ isJoinScreen }: { isJoinScreen: boolean }) {
  const t = useAppTranslation();
  // The join screen gets two paragraphs, any other place one. Each entry doubles as the React key
  // below, so a text may stand in the list only once.
  const texts: TranslationKey[] = isJoinScreen
    ? ['collectPoints', 'toParticipateContestd']
    : ['attractNewClients'];
  return (
    <View style={styles.column}>
      <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
        {t('zuziziroHowItWorks')}
      </AppText>
      {texts.map((text) => (
        <AppText key={text} color="gray600" fontFamily="f16w400" textAlign="center">
          {t(text)}
        </AppText>
      ))}
      <AppMarkdownText
        fontFamily="f14w500"
        linkColor="brandDark"
        text={t('termsAndConditionsContest')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: ms(16), paddingVertical: ms(16) } });
