import { StyleSheet, View } from 'react-native';
import { IconView } from '@/icons/IconView';
import { AppText, type FontName } from '@/theme';

interface MedalPlaceProps {
  place?: number;
  isRegular: boolean;
  size: number;
  fontFamily?: FontName;
}

/** A medal with the place on it. */
export const MedalPlace = ({ place = 0, isRegular, size, fontFamily }: MedalPlaceProps) => (
  <View style={[styles.medal, { width: size, height: size }]}>
    <IconView
      icon={isRegular ? 'ic_medal_regular' : 'ic_medal'}
      size={size}
      style={styles.picture}
    />
    <AppText color="white" fontFamily={fontFamily} numberOfLines={1}>
      {place}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  medal: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', top: 0, start: 0 },
});
