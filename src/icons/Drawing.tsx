/*
 * Draws a named vector drawing with react-native-svg. The drawing's text is turned into a view box
 * and layers with their colours settled, and each layer becomes one path, the first at the bottom.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { type DrawingProps, readLayers } from './layers';

/**
 * The outline of a layer serves as its key, so the layers of one drawing need different outlines.
 * The view box scales the paths to the asked width and height.
 */
export function Drawing({ style, ...drawing }: DrawingProps & { style?: StyleProp<ViewStyle> }) {
  const { viewBox, layers } = readLayers(drawing);
  return (
    <Svg
      width={drawing.width}
      height={drawing.height}
      viewBox={viewBox}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={style as ComponentProps<typeof Svg>['style']}
    >
      {layers.map((layer) => (
        <Path key={layer.d} {...layer} />
      ))}
    </Svg>
  );
}
