/*
 * Shows a heading and below it the numbered questions with their answers. Both translation keys of
 * a row are built from its number, so a new question needs two new texts and the next number here.
 */
import { StyleSheet, View } from 'react-native';
import { InvestorBoardFaqItem } from '@/components/faq/InvestorBoardFaqItem';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

/**
 * Must count up from 1 without gaps, because the row whose number equals the length is drawn as
 * the last one: here 5 of 5.
 */
const questions = [1, 2, 3, 4, 5] as const;

/** What investors ask. */
export function TopStrategiesBlockFooterFaqView() {
  const t = useAppTranslation();
  return (
    <View style={styles.block}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('faq')}
      </AppText>
      {questions.map((number) => (
        <InvestorBoardFaqItem
          key={number}
          title={t(`investor_board_faq_${number}_title`)}
          description={t(`investor_board_faq_${number}_description`)}
          isLast={number === questions.length}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginTop: ms(24) } });
