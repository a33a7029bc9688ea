import { StyleSheet, View } from 'react-native';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

type Feature = [icon: IconName, text: TranslationKey];

/** What speaks for a payment, in few words. */
export function FeatureBadges({ features }: { features: Feature[] }) {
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
