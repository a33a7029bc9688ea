import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { PasswordRules } from '@/utils/validators';

const order = [
  'passwordLength',
  'passwordLowerCase',
  'passwordUpperCase',
  'passwordNumber',
  'passwordSpecialCharacters',
] as const;

/** What a new password must meet, each rule marked as the customer types. */
export function PasswordRulesView({ validates }: { validates: Partial<PasswordRules> }) {
  const translate = useAppTranslation();
  const { gray400, textNegative, textSuccess } = appTheme.colors;
  return (
    <View style={[styles.box, { borderColor: gray400 }]}>
      {order
        .filter((rule) => validates[rule] !== undefined)
        .map((rule) => (
          <View
            key={rule}
            accessible
            aria-checked={validates[rule]}
            aria-label={translate(rule)}
            focusable={false}
            role="checkbox"
            style={styles.row}
          >
            <View
              style={[
                styles.dot,
                { backgroundColor: validates[rule] ? textSuccess : textNegative },
              ]}
            />
            <AppText color="gray600" style={styles.text}>
              {translate(rule)}
            </AppText>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: ms(8), padding: ms(12), borderWidth: ms(1), borderRadius: ms(4) },
  row: { flexDirection: 'row' },
  dot: { width: ms(6), height: ms(6), marginTop: ms(7), marginEnd: ms(10), borderRadius: ms(3) },
  text: { flex: 1 },
});
