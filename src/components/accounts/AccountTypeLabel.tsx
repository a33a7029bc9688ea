import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText, appTheme, ms } from '@/theme';
import { toTitleCase } from '@/utils/toTitleCase';

interface LabelProps {
  type?: string;
  style?: StyleProp<ViewStyle>;
}

function Chip({ type, style }: LabelProps) {
  if (!type) return null;
  return (
    <View style={[styles.chip, { backgroundColor: appTheme.color('gray400') }, style]}>
      <AppText color="gray700" fontFamily="f14w500" numberOfLines={1}>
        {type}
      </AppText>
    </View>
  );
}

/** An account's platform: "MT5". */
export const AccountPlatformLabel = ({ type, style }: LabelProps) => (
  <Chip type={type?.toUpperCase()} style={style} />
);

/** An account's tariff: "Standard", or in capitals. */
export const AccountTypeLabel = ({
  type,
  uppercase,
  style,
}: LabelProps & { uppercase?: boolean }) => (
  <Chip type={type && (uppercase ? type.toUpperCase() : toTitleCase(type))} style={style} />
);

const styles = StyleSheet.create({
  chip: {
    height: ms(24),
    justifyContent: 'center',
    paddingHorizontal: ms(8),
    borderRadius: ms(4),
  },
});
