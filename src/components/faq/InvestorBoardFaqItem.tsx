import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { openAppLink } from '@/core/links/openAppLink';
import { IconView } from '@/icons/IconView';
import { AppText, appTheme, ms } from '@/theme';

interface InvestorBoardFaqItemProps {
  title: string;
  /** In the markup of styled texts. */
  description: string;
  /** No line follows. */
  isLast?: boolean;
  initiallyExpanded?: boolean;
}

/** A question that a press answers. */
export function InvestorBoardFaqItem({
  title,
  description,
  isLast = false,
  initiallyExpanded = false,
}: InvestorBoardFaqItemProps) {
  const [choice, setChoice] = useState({ isExpanded: initiallyExpanded, from: initiallyExpanded });
  // Another wish of the caller's counts for more than the last press.
  const isExpanded = choice.from === initiallyExpanded ? choice.isExpanded : initiallyExpanded;

  return (
    <View>
      <AppTouchable
        aria-expanded={isExpanded}
        onPress={() => setChoice({ isExpanded: !isExpanded, from: initiallyExpanded })}
        style={styles.question}
      >
        <AppText fontFamily="f16w500" style={styles.title}>
          {title}
        </AppText>
        <IconView
          icon="ic_arrow_down"
          size={ms(24)}
          color={appTheme.colors.gray600}
          style={isExpanded && styles.turned}
        />
      </AppTouchable>
      {isExpanded && (
        <AppMarkdownText
          onLinkPress={openAppLink}
          style={styles.answer}
          text={description}
          textAlign="auto"
          textColor="gray600"
        />
      )}
      {!isLast && <AppDivider />}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', gap: ms(12), paddingVertical: ms(16) },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  answer: { alignSelf: 'stretch', marginBottom: ms(16) },
});
