/*
 * Draws a local picture by its short name and splits one style between the box and the picture
 * inside. Keys that place the element in its surroundings go to the box, and the others go to the
 * picture together with the asked size. The name gets its registry form on the way. It uses the
 * plain icon view, so these pictures do not turn round in right-to-left layouts.
 */
import { type ImageResizeMode, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { registryName } from './localImages';
import type { LocalImageName } from './names';
import { IconView } from './plain/IconView';

export { LocalImageSizes } from './localImages';
export type { LocalImageName };

interface AppLocalImageProps {
  icon: LocalImageName;
  /** Placing goes to the box, the rest to the picture. */
  style?: StyleProp<ViewStyle>;
  /**
   * Stands in for whichever of width and height is not given: size 100 with width 50 gives 50 by
   * 100.
   */
  size?: number;
  width?: number;
  height?: number;
  /** Divides the size in pixels when no size is asked for. */
  scale?: number;
  /**
   * Stretches by default, so a width and height that do not match the picture's proportions
   * distort it.
   */
  resizeMode?: ImageResizeMode;
}

/**
 * The dividing line between box and picture. Keys are matched exactly, and a key that is not
 * listed, such as opacity, width or padding, goes to the picture.
 */
const placing = new Set([
  'position',
  'top',
  'bottom',
  'left',
  'right',
  'start',
  'end',
  'margin',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginStart',
  'marginEnd',
  'marginHorizontal',
  'marginVertical',
  'alignSelf',
  'zIndex',
  'display',
  'overflow',
  'flex',
  'flexBasis',
  'flexGrow',
  'flexShrink',
]);

/**
 * The defaults of width and height read size, so size has to stand before them in the list.
 */
export function AppLocalImage({
  icon,
  style,
  size,
  width = size,
  height = size,
  scale = 1,
  resizeMode = 'stretch',
}: AppLocalImageProps) {
  // Flattening merges nested style arrays into one object, in which later entries win. No style at
  // all gives no entries.
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  // Builds a new object at each call, so the sizes written below do not reach the caller's style.
  const pick = (isPlacing: boolean) =>
    Object.fromEntries(entries.filter(([key]) => placing.has(key) === isPlacing)) as ViewStyle;
  const contentStyle = pick(false);
  // Written after the split, so a size given as a prop beats one in the style. When it is
  // undefined, the style's own width stays.
  if (width !== undefined) contentStyle.width = width;
  if (height !== undefined) contentStyle.height = height;
  return (
    <IconView
      icon={registryName(icon)}
      style={pick(true)}
      contentStyle={contentStyle}
      scale={scale}
      resizeMode={resizeMode}
    />
  );
}
