/*
 * Shows a titled list of three translated questions, each handed to an expandable row together
 * with its answer.
 */
import { View } from 'react-native';
import { InvestorBoardFaqItem } from '@/components/faq/InvestorBoardFaqItem';
import { useAppTranslation } from '@/localization/i18n';
import { AppText } from '@/theme';

/**
 * Each pair is the question key, then the answer key. The question key doubles as the React key,
 * so it must not repeat.
 */
const questions = [
  ['bonus150_faq_q1', 'bonus150_faq_a1'],
  ['bonus150_faq_q2', 'bonus150_faq_a2'],
  ['bonus150_faq_q3', 'bonus150_faq_a3'],
] as const;

/**
 * isFirstOpen affects index 0 alone, and it is passed as the initial state of that row.
 */
export function Bonus150FAQ({ isFirstOpen }: { isFirstOpen: boolean }) {
  const t = useAppTranslation();
  return (
    <View>
      <AppText accessibilityRole="header" fontFamily="f24w500">
        {t('bonus150_faq_title')}
      </AppText>
      {questions.map(([question, answer], index) => (
        <InvestorBoardFaqItem
          description={t(answer)}
          initiallyExpanded={isFirstOpen && index === 0}
          isLast={index === questions.length - 1}
          key={question}
          title={t(question)}
        />
      ))}
    </View>
  );
}
