import { StyleSheet } from 'react-native';
import { type IconName, IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';

/** Fills its card. What it shows stays at the end, away from the words. */
export const WidePicture = ({ icon }: { icon: IconName }) => (
  <IconView
    contentStyle={styles.picture}
    icon={icon}
    resizeMode="cover"
    style={[StyleSheet.absoluteFill, isRtlLayout() && styles.mirrored]}
  />
);

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
