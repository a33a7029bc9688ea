import { StyleSheet, View } from 'react-native';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

/** A number that matters to a campaign, beside what it counts. */
export function Figure({ caption, value }: { caption: TranslationKey; value: string | number }) {
  const t = useAppTranslation();
  return (
    <View style={styles.figure}>
      <AppText color="gray600">{t(caption)}</AppText>
      <AppText color="eucalyptus600" fontFamily="f14w500">
        {value}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: ms(6) },
});
