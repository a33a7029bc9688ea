import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { appTheme, ms, toRgba } from '@/theme';

interface FloatingButtonProps extends PrimaryButtonProps {
  /** Below the button. */
  gap?: number;
}

/** How much room a list leaves at its end. */
export const floatingButtonRoom = ms(100);

/** Stands over the end of a list, which fades out below it. */
export function FloatingButton({ gap = ms(16), ...button }: FloatingButtonProps) {
  const { backgroundPrimary } = appTheme.colors;
  return (
    <View style={styles.place}>
      <LinearGradient
        colors={[toRgba(backgroundPrimary, 0), backgroundPrimary, backgroundPrimary]}
        style={styles.fade}
      />
      <PrimaryButton {...button} style={{ marginBottom: gap }} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    paddingTop: ms(32),
    paddingHorizontal: ms(16),
    pointerEvents: 'box-none',
  },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
