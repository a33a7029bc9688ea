import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line, Path, Svg } from 'react-native-svg';
import { appTheme, ms } from '@/theme';
import { circlesPath, linePath, type Plot, type PlottedPoint } from './plotSeries';

interface ChartLinesProps {
  plot: Plot;
  width: number;
  height: number;
  isMarked: boolean;
}

const markerRadius = ms(4);

/** Markers that would lie on each other hide the line. A point without neighbours has no line. */
function needsMarkers(points: PlottedPoint[], isMarked: boolean) {
  const [first] = points;
  const last = points.at(-1);
  if (!first || !last || first === last) return true;
  return isMarked && last.x - first.x >= (points.length - 1) * markerRadius * 2;
}

/** The grid and the lines. However many points there are, each line is one drawing. */
export const ChartLines = memo(function ChartLines({
  plot: { ticks, lines },
  width,
  height,
  isMarked,
}: ChartLinesProps) {
  return (
    <Svg width={width} height={height}>
      {ticks.map(({ value, y }) => (
        <Line
          key={value}
          x1={0}
          x2={width}
          y1={y}
          y2={y}
          stroke={appTheme.colors.gray400}
          strokeOpacity={0.5}
          strokeWidth={value === 0 ? 1.5 : 1}
          strokeDasharray={value === 0 ? undefined : '3 3'}
        />
      ))}
      {lines.map(({ color, points }, index) => (
        <Path key={index} d={linePath(points)} fill="none" stroke={color} strokeLinejoin="round" />
      ))}
      {lines
        .filter(({ points }) => needsMarkers(points, isMarked))
        .map(({ color, points }, index) => (
          <Path
            key={index}
            d={circlesPath(points, markerRadius)}
            fill={appTheme.colors.white}
            stroke={color}
            strokeWidth={1.5}
          />
        ))}
    </Svg>
  );
});

/** The touched point. */
export const Marker = ({ at: { x, y, point } }: { at: PlottedPoint }) => (
  <View
    style={[
      styles.marker,
      { left: x - markerRadius, top: y - markerRadius, backgroundColor: point.color },
    ]}
  />
);

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    width: markerRadius * 2,
    height: markerRadius * 2,
    borderRadius: markerRadius,
    pointerEvents: 'none',
  },
});
