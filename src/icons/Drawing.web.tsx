import type { StyleProp, ViewStyle } from 'react-native';
// @ts-expect-error The browser's own part of the toolkit has no types.
import { unstable_createElement as createElement } from 'react-native';
import { type DrawingProps, readLayers } from './layers';

/** The browser draws these itself, so the drawing library stays out of the first download. */
export function Drawing({ style, ...drawing }: DrawingProps & { style?: StyleProp<ViewStyle> }) {
  const { viewBox, layers } = readLayers(drawing);
  return createElement('svg', {
    width: drawing.width,
    height: drawing.height,
    viewBox,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    style: [{ display: 'block' }, style],
    children: layers.map((layer) => <path key={layer.d} {...layer} />),
  });
}
