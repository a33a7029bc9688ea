import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { iconLabel } from '@/components/headers/iconLabel';
import { type IconName, IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { AppText, appTheme, ms } from '@/theme';

interface PromoCardProps {
  title: string;
  message: string;
  button: string;
  onPress: () => void;
  illustration: IconName;
  onClosePress?: () => void;
}

/** An offer with its picture in the corner. */
export function PromoCard({
  title,
  message,
  button,
  onPress,
  illustration,
  onClosePress,
}: PromoCardProps) {
  return (
    <View style={[styles.card, { backgroundColor: appTheme.color('primary100') }]}>
      <IconView
        icon={illustration}
        scale={3}
        style={[styles.picture, isRtlLayout() && styles.mirrored]}
      />
      <AppText fontFamily="f20w500" numberOfLines={1} style={onClosePress && styles.besideClose}>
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
        <AppTouchable
          accessibilityLabel={iconLabel('ic_alert_close')}
          hitSlop={ms(10)}
          onPress={onClosePress}
          style={[styles.close, { backgroundColor: appTheme.color('backgroundPrimary') }]}
        >
          <IconView icon="ic_alert_close" size={ms(10)} color={appTheme.colors.gray600} />
        </AppTouchable>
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
  mirrored: { transform: [{ scaleX: -1 }] },
  besideClose: { marginEnd: ms(32) },
  message: { marginTop: ms(4), maxWidth: '60%' },
  button: { alignSelf: 'flex-start', marginTop: ms(16), paddingHorizontal: ms(16) },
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
