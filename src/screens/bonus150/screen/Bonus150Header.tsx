/*
 * Draws the picture at the top of the challenge screen and, for customers who have not joined, a
 * title and description below it. The variant picks the picture, and the picture's own proportions
 * give its height on the current screen width. The exported radius is shared with the screen,
 * whose panel slides up over the bottom of this header by that amount.
 */
import { StyleSheet, View } from 'react-native';
import { AppLocalImage, LocalImageSizes } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, useScreenWidth } from '@/theme';

/** The panel with the content covers as much of the header. */
export const BONUS_150_CONTENT_TOP_RADIUS = ms(32);

export type Bonus150HeaderVariant = 'unregistered' | 'disqualified' | 'default';

const pictures = {
  unregistered: 'bonus_150_main_image',
  disqualified: 'bonus_disqualified',
  default: 'bonus_150_solid_image',
} as const;

/** The picture above the programme. */
export function Bonus150Header({ variant }: { variant: Bonus150HeaderVariant }) {
  const t = useAppTranslation();
  const screenWidth = useScreenWidth();
  const isUnregistered = variant === 'unregistered';
  const icon = pictures[variant];
  // A picture without a known size counts as 1 by 1 and is drawn as a square, which avoids
  // dividing by undefined.
  const { width: pixels = 1, height: pixelsHigh = 1 } = LocalImageSizes[icon] ?? {};
  // The inset leaves ms(12) free on both sides, as the header centres its content. With a width of
  // 366, a picture of 732 by 400 becomes 366 * 400 / 732 = 200 high.
  const width = screenWidth - (isUnregistered ? ms(24) : 0);
  return (
    <View style={[styles.header, isUnregistered && styles.tall]}>
      <AppLocalImage
        icon={icon}
        resizeMode="cover"
        style={isUnregistered && styles.rounded}
        width={width}
        height={(width * pixelsHigh) / pixels}
      />
      {isUnregistered && (
        <View style={styles.texts}>
          <AppText accessibilityRole="header" color="white" fontFamily="f28w500">
            {t('bonus150_title')}
          </AppText>
          <AppText color="white" fontFamily="f16w400">
            {t('bonus150_description')}
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The bottom padding is the part the panel covers. For the unregistered variant tall comes later
 * in the style array and wins: of its ms(64), ms(32) stay visible between the texts and the panel.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    paddingBottom: BONUS_150_CONTENT_TOP_RADIUS,
    backgroundColor: appTheme.color('textPrimary'),
  },
  tall: { paddingBottom: ms(64) },
  rounded: { borderRadius: ms(16), overflow: 'hidden' },
  texts: { alignSelf: 'stretch', marginTop: ms(20), paddingHorizontal: ms(16), gap: ms(8) },
});
