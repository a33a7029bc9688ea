/*
 * Draws a small pill with a plus sign and a number, behind an icon or a plain yellow coin. A
 * missing count reads "+0".
 */
import { StyleSheet, View } from 'react-native';
import { type IconName, IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { AppText, appTheme, ms } from '@/theme';

/**
 * Half the size as radius makes a circle: 16 gives 8. A size that is passed in is used as it is,
 * so the caller scales it.
 */
export const CoinDot = ({ size = ms(16) }: { size?: number }) => (
  <View style={[styles.coin, { width: size, height: size, borderRadius: size / 2 }]} />
);

/** So many tickets, or coins when there is no icon. */
export const Reward = ({ count, icon }: { count?: number; icon?: IconName }) => (
  <View style={styles.reward}>
    {icon ? <IconView icon={icon} size={ms(20)} /> : <CoinDot />}
    <AppText fontFamily="f14w500">{ltrIsolate(`+${count ?? 0}`)}</AppText>
  </View>
);

const styles = StyleSheet.create({
  coin: { backgroundColor: '#F3D420' },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(4),
    minHeight: ms(28),
    paddingHorizontal: ms(8),
    borderRadius: ms(14),
    backgroundColor: appTheme.colors.gray300,
  },
});
