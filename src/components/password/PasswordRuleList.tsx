import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, appTheme, ms } from '@/theme';

interface PasswordRuleListProps {
  /** Finished texts. */
  rules: { title: string; isMet: boolean }[];
}

/** What a new password must meet, each rule marked as the customer types. */
export function PasswordRuleList({ rules }: PasswordRuleListProps) {
  const { textNegative, textSuccess } = appTheme.colors;
  return rules.map(({ title, isMet }) => (
    <View
      key={title}
      accessible
      aria-checked={isMet}
      aria-label={title}
      focusable={false}
      role="checkbox"
      style={styles.row}
    >
      <View style={[styles.dot, { backgroundColor: isMet ? textSuccess : textNegative }]} />
      <AppText color="gray600" style={styles.text}>
        {title}
      </AppText>
    </View>
  ));
}

/** The frame around the rules, or around what stands in for them. */
export const PasswordRuleBox = ({ children }: PropsWithChildren) => (
  <View style={styles.box}>{children}</View>
);

const styles = StyleSheet.create({
  box: {
    gap: ms(8),
    padding: ms(12),
    borderWidth: ms(1),
    borderRadius: ms(4),
    borderColor: appTheme.colors.gray400,
  },
  row: { flexDirection: 'row' },
  dot: { width: ms(6), height: ms(6), marginTop: ms(7), marginEnd: ms(10), borderRadius: ms(3) },
  text: { flex: 1 },
});
