import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ICON_META } from '@/icons/ICON_META';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, ms } from '@/theme';

interface PromoCardProps {
  title: string;
  message: string;
  button: string;
  onPress: () => void;
  /** In the lower corner, a third of its pixels large. */
  illustration: IconName;
  illustrationStyle?: StyleProp<ViewStyle>;
  onClosePress?: () => void;
}

/** An offer with its picture in the corner. */
export function PromoCard({
  title,
  message,
  button,
  onPress,
  illustration,
  illustrationStyle,
  onClosePress,
}: PromoCardProps) {
  return (
    <View
      style={[
        styles.card,
        {
          backgroundColor: appTheme.color('primary100'),
          // The picture stays below the title.
          minHeight: ms(ICON_META[illustration].height / 3 + 48),
        },
      ]}
    >
      <IconView icon={illustration} scale={3} style={[styles.picture, illustrationStyle]} />
      <AppText fontFamily="f20w500" numberOfLines={2} style={onClosePress && styles.besideClose}>
        {title}
      </AppText>
      <AppText color="textSecondary" style={styles.message}>
        {message}
      </AppText>
      <PrimaryButton
        size="small"
        type="secondary"
        title={button}
        onPress={onPress}
        style={styles.button}
      />
      {onClosePress && (
        <CloseButton
          iconSize={ms(10)}
          hitSlop={ms(10)}
          onPress={onClosePress}
          style={[styles.close, { backgroundColor: appTheme.color('backgroundPrimary') }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: ms(16),
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
  },
  picture: { position: 'absolute', bottom: 0, end: 0 },
  besideClose: { marginEnd: ms(32) },
  message: { marginTop: ms(4), marginBottom: ms(16), maxWidth: '46%' },
  button: { alignSelf: 'flex-start', marginTop: 'auto', paddingHorizontal: ms(16) },
  close: {
    position: 'absolute',
    top: ms(12),
    end: ms(12),
    width: ms(24),
    height: ms(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
  },
});
