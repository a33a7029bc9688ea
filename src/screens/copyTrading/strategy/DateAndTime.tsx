/*
 * Formats one timestamp twice, as a day and as a time to the second, and stacks the two small
 * lines to save width.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppText } from '@/theme';
import { formatSeconds } from '@/utils/dates';

/** The day, and the time below it. */
export const DateAndTime = ({
  timestamp,
  style,
}: {
  timestamp?: string;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={style}>
    <AppText fontFamily="f10w400">{formatSeconds(timestamp, 'dd/MM/yyyy')}</AppText>
    <AppText color="gray600" fontFamily="f10w400">
      {formatSeconds(timestamp, 'HH:mm:ss')}
    </AppText>
  </View>
);
