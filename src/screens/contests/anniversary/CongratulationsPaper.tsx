import { StyleSheet, View } from 'react-native';
import { IconView } from '@/icons/IconView';
import { sizes } from '@/theme';

const ratio = 245 / 343;

/** Coloured paper over the top of a block. */
export function CongratulationsPaper() {
  const width = sizes.screenWidth;
  return (
    <View style={styles.top}>
      <IconView height={width * ratio} icon="illustration_contest_congrats_back" width={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, start: 0, end: 0, alignItems: 'center' },
});
