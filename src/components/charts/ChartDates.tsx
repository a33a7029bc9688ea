import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ltrIsolate } from '@/localization/direction';
import { AppText, ms, sizes } from '@/theme';
import { dateLabels } from './dateLabels';
import type { Plot } from './plotSeries';

/** The dates below the plot, each under its point. */
export const ChartDates = memo(function ChartDates({
  plot,
  isByMonth,
}: {
  plot: Plot;
  isByMonth: boolean;
}) {
  return dateLabels(plot.points, isByMonth, sizes.screenWidth).map(({ text, x }) => (
    <View key={x} style={[styles.place, { left: x - width / 2 }]}>
      <AppText color="gray600" fontFamily="f10w400" numberOfLines={1} textAlign="center">
        {ltrIsolate(text)}
      </AppText>
    </View>
  ));
});

const width = ms(64);

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: ms(4), width, pointerEvents: 'none' },
});
