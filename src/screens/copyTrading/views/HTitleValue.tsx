import { StyleSheet, View } from 'react-native';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

interface HTitleValueProps {
  title: TranslationKey;
  value: string;
  /** The value comes first. */
  reversed?: boolean;
}

/** A caption and its value in one line. */
export function HTitleValue({ title, value, reversed = false }: HTitleValueProps) {
  const t = useAppTranslation();
  const caption = (
    <AppText color="gray600" fontFamily="f12w500">
      {t(title)}
    </AppText>
  );
  return (
    <View style={styles.row}>
      {!reversed && caption}
      <AppText fontFamily="f12w500" style={styles.value}>
        {value}
      </AppText>
      {reversed && caption}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, gap: ms(4) },
  value: { flexShrink: 1 },
});
