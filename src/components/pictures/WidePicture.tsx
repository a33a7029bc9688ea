import { Image, StyleSheet } from 'react-native';
import type { IconName } from '@/icons/IconView';
import { pictureSource } from '@/icons/pictures';
import { isRtlLayout } from '@/localization/direction';

interface WidePictureProps {
  icon: IconName;
  /** What it shows stands on both sides of the words, not at their end. */
  isSymmetric?: boolean;
}

/** Fills its card. */
export const WidePicture = ({ icon, isSymmetric = false }: WidePictureProps) => (
  <Image
    aria-hidden
    resizeMode="cover"
    source={pictureSource(icon)}
    style={[styles.picture, !isSymmetric && isRtlLayout() && styles.mirrored]}
  />
);

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
