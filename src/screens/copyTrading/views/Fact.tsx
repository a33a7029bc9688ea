import { StyleSheet, View } from 'react-native';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface FactProps {
  title: TranslationKey;
  value?: string | number;
  icon?: IconName;
  color?: ColorName;
}

/** A small label over what it names. */
export function Fact({ title, value, icon, color }: FactProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.fact}>
      <AppText color="gray600" fontFamily="f12w400" numberOfLines={1}>
        {t(title)}
      </AppText>
      <View style={styles.value}>
        {icon && <IconView icon={icon} size={ms(16)} color={appTheme.colors.gray600} />}
        <AppText color={color} fontFamily="f14w500" numberOfLines={2} style={styles.text}>
          {value}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Facts in a row share its width.
  fact: { width: '100%', flexShrink: 1, gap: ms(4) },
  value: { flexDirection: 'row', alignItems: 'center', gap: ms(4) },
  text: { flexShrink: 1 },
});
