import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { WidePicture } from '@/components/pictures/WidePicture';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface ContestHomeCardProps {
  title: string;
  message?: string;
  button: string;
  onPress: () => void;
  /** In the lower corner, or all over the card. */
  picture: IconName;
  isPictureWide?: boolean;
  color: ColorName;
}

/** Leads from the home tab to contests. */
export const ContestHomeCard = ({
  title,
  message,
  button,
  onPress,
  picture,
  isPictureWide,
  color,
}: ContestHomeCardProps) => (
  <View style={[styles.card, { backgroundColor: appTheme.color(color) }]}>
    {isPictureWide ? (
      <WidePicture icon={picture} />
    ) : (
      <IconView icon={picture} scale={3} style={styles.picture} />
    )}
    <View style={styles.texts}>
      <AppText fontFamily="f20w500">{title}</AppText>
      {!!message && (
        <AppText color="gray700" fontFamily="f12w400">
          {message}
        </AppText>
      )}
      <PrimaryButton
        accessibilityLabel={`${button}: ${title}`}
        onPress={onPress}
        size="small"
        style={styles.button}
        title={button}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: ms(16), padding: ms(16), borderRadius: ms(12), overflow: 'hidden' },
  picture: { position: 'absolute', bottom: 0, end: 0 },
  texts: { width: '70%', gap: ms(4) },
  button: { alignSelf: 'flex-start', marginTop: ms(12), paddingHorizontal: ms(16) },
});
