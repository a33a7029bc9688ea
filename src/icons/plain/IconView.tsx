import { useMemo } from 'react';
import {
  type ImageResizeMode,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ms } from '@/theme';
import { AppIcon } from '../AppIcon';
import { ICON_META, type IconMetaEntry, type IconName } from '../ICON_META';
import { resolveIconSize } from '../resolveIconSize';

export interface IconViewProps {
  icon: IconName;
  /** Width and height of a square icon; wins over `width` and `height`. */
  size?: number;
  width?: number;
  height?: number;
  /** Divides the picture's own size when none is asked for. */
  scale?: number;
  color?: string;
  /** Used when there is no `color`. */
  tint?: string;
  stroke?: string;
  /** Style of the icon's box. */
  style?: StyleProp<ViewStyle>;
  /** Style of the drawing or picture itself. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Wraps the box in one more view. */
  containerStyle?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  testID?: string;
}

const numberOrNone = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** Never mirrored; screens place the view of the same name that follows the layout direction. */
export function IconView({
  icon,
  size,
  width,
  height,
  scale,
  style,
  contentStyle,
  containerStyle,
  ...colors
}: IconViewProps) {
  const styled = StyleSheet.flatten([style, contentStyle]) ?? {};
  const meta: IconMetaEntry | undefined = ICON_META[icon];
  const box = resolveIconSize({
    width: width ?? numberOrNone(styled.width),
    height: height ?? numberOrNone(styled.height),
    size,
    scale,
    // Shrinks with the texts beside it.
    intrinsicWidth: meta && ms(meta.width),
    intrinsicHeight: meta && ms(meta.height),
  });
  // One style for as long as nothing changes, so that the memoised renderer can rest.
  const boxStyle = useMemo(
    () => (box.width === undefined ? style : [style, { width: box.width, height: box.height }]),
    [style, box.width, box.height],
  );
  const view = (
    <AppIcon {...colors} {...box} type={icon} style={contentStyle} containerStyle={boxStyle} />
  );
  return containerStyle ? <View style={containerStyle}>{view}</View> : view;
}
