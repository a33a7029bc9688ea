import { StyleSheet, View } from 'react-native';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

const features: [IconName, TranslationKey][] = [
  ['ic_check_circle', 'zeroCommission'],
  ['ic_currency_dollar', 'bonusDepositUpTo75'],
  ['ic_clock_filled', 'fastProcessingTime'],
];

export function DepositFeatures() {
  const t = useAppTranslation();
  return (
    <View style={styles.badges}>
      {features.map(([icon, text]) => (
        <View key={icon} style={styles.badge}>
          <IconView icon={icon} size={ms(16)} color={appTheme.colors.orange500} />
          <AppText color="textSecondary" fontFamily="f12w400">
            {t(text)}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ms(16), rowGap: ms(8) },
  badge: { flexDirection: 'row', alignItems: 'center', gap: ms(4) },
});
