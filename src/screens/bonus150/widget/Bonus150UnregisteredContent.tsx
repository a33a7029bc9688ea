/*
 * Shows a banner with a title, a description and a button that leads to the challenge's screen. It
 * reads no store and takes no props, so the caller decides when it is due.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

/** Invites to the challenge. */
export function Bonus150UnregisteredContent() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <View style={styles.banner}>
      <AppLocalImage icon="bonus_150_banner_bg" scale={4} style={styles.picture} />
      <AppText accessibilityRole="header" fontFamily="f24w500">
        {t('bonus150_banner_title')}
      </AppText>
      <AppText color="textSecondary" fontFamily="f16w400">
        {t('bonus150_banner_description')}
      </AppText>
      <PrimaryButton
        onPress={() => navigation.navigate('Bonus150Screen')}
        size="small"
        style={styles.button}
        title={t('bonus150_learn_more')}
      />
    </View>
  );
}

/**
 * The picture is taken out of the layout and pinned to the bottom corner at the end side, so it
 * adds no height: minHeight and the large bottom padding keep its place free. Using end instead of
 * right lets it follow the reading direction, and overflow hidden cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: ms(290),
    marginHorizontal: ms(16),
    padding: ms(16),
    // The picture stays below the words, however many lines they take.
    paddingBottom: ms(130),
    gap: ms(8),
    borderRadius: ms(16),
    overflow: 'hidden',
    backgroundColor: appTheme.color('gray300'),
  },
  picture: { position: 'absolute', bottom: 0, end: 0 },
  button: { alignSelf: 'flex-start', marginTop: ms(8), paddingHorizontal: ms(16) },
});
