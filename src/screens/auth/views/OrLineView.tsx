import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface OrLineViewProps {
  marginHorizontal?: number;
  marginVertical?: number;
  titleColor?: ColorName;
}

/** The word "or" on a line across the screen. */
export function OrLineView({
  marginHorizontal,
  marginVertical = ms(24),
  titleColor,
}: OrLineViewProps) {
  const t = useAppTranslation();
  return (
    <View style={[styles.block, { marginHorizontal, marginVertical }]}>
      <View style={[styles.line, { backgroundColor: appTheme.color('gray400') }]} />
      <AppText
        color={titleColor}
        style={[styles.word, { backgroundColor: appTheme.color('backgroundPrimary') }]}
      >
        {t('or')}
      </AppText>
    </View>
  );
}

const height = ms(25);

const styles = StyleSheet.create({
  block: { height, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', top: height / 2, width: '100%', height: ms(1) },
  word: { paddingHorizontal: ms(8) },
});
