import { StyleSheet, View } from 'react-native';
import { ms } from '@/theme';
import { AppIcon, type IconName } from './IconView';

/** A picture amid the room that is left on a screen, smaller where that is little. */
export function FittingPicture({ icon }: { icon: IconName }) {
  return (
    <View style={styles.room}>
      <AppIcon type={icon} scale={3} containerStyle={styles.shrinks} style={styles.shrinks} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    flexGrow: 1,
    flexShrink: 1,
    // A browser takes the zero of `flex: 1` for the height of the picture.
    flexBasis: 0,
    minHeight: ms(120),
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: ms(16),
  },
  shrinks: { flexShrink: 1 },
});
