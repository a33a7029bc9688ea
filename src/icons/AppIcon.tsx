/*
 * Turns a name from the icon registry into a box with a drawing or a picture in it. AppIcon looks
 * the name up, settles the colour and the size, and hands both to Content, which chooses between
 * vector drawing and image by the kind of the entry. Drawings get separate colours for fill and
 * outline, while a picture is tinted as a whole. An unknown name leaves an empty box, and an
 * invisible icon leaves nothing at all.
 */
import { memo, type Ref } from 'react';
import {
  Image,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { ms } from '@/theme';
import { Drawing } from './Drawing';
import { ICON_META, type IconMetaEntry, type IconName } from './ICON_META';
import { pictureSource } from './pictures';

interface AppIconProps {
  ref?: Ref<View>;
  type: IconName;
  /**
   * Goes before size and scale for its own side; the same holds for height.
   */
  width?: number;
  height?: number;
  /**
   * Serves each side that has no length of its own. Zero counts as not given.
   */
  size?: number;
  /**
   * Divides the registry size before it is fitted to the screen, and is used only for a side that
   * has neither its own length nor a size. An entry 90 wide at scale 3 gives ms(30).
   */
  scale?: number;
  /**
   * An empty string counts as none, so the tint takes over.
   */
  color?: string;
  /** Used when there is no `color`. */
  tint?: string;
  /**
   * Paints the outline of a drawing in place of `color`. Pictures ignore it.
   */
  stroke?: string;
  /** Style of the drawing or picture. */
  style?: StyleProp<ViewStyle>;
  /** Style of the box around it. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Matters for pictures only, which are shown whole in their proportions by default.
   */
  resizeMode?: ImageResizeMode;
  /**
   * When false, the box goes too, so the icon takes up no room.
   */
  isVisible?: boolean;
  /**
   * Becomes the accessibility label of the box.
   */
  testID?: string;
  nativeID?: string;
}

/** Which colours a drawing gets: its type says what the caller's colour paints. */
function drawingColors(
  svgType: IconMetaEntry['svgType'],
  color: string | undefined,
  stroke: string | undefined,
) {
  // For a 'stroke' drawing `color` goes to the outline, for a 'fill' drawing to the inside, and
  // otherwise to both. An own `stroke` wins for the outline: blue with stroke red on a 'stroke'
  // drawing gives no fill and a red outline. Empty strings become undefined, so that the drawing
  // falls back on its own colours.
  return {
    fill: svgType === 'stroke' ? undefined : color || undefined,
    stroke: stroke || (svgType === 'fill' ? undefined : color) || undefined,
  };
}

/**
 * Draws what goes inside the box. The caller's style applies here, the container style does not.
 */
function Content({
  type,
  meta,
  width,
  height,
  color,
  stroke,
  style,
  resizeMode = 'contain',
}: AppIconProps & { meta: IconMetaEntry }) {
  if (meta.kind === 'svg') {
    return (
      <Drawing
        name={type}
        width={width || meta.width}
        height={height || meta.height}
        style={style}
        {...drawingColors(meta.svgType, color, stroke)}
      />
    );
  }
  // The source may be undefined for a name that has no picture; then nothing is drawn.
  const source = pictureSource(type);
  return (
    source && (
      <Image
        source={source}
        tintColor={color || undefined}
        resizeMode={resizeMode}
        style={[{ width, height }, style as StyleProp<ImageStyle>]}
      />
    )
  );
}

/** Draws one name of the icon registry in a box that lets touches through. */
export const AppIcon = memo(function AppIcon({
  ref,
  size,
  scale = 1,
  containerStyle,
  isVisible = true,
  testID,
  nativeID,
  ...icon
}: AppIconProps) {
  // Comes before the lookup and the box, so a hidden icon leaves no empty view in the layout.
  if (!isVisible) return null;
  // The registry's type promises an entry for each name. The wider type here makes room for a name
  // that is not in it at run time.
  const meta: IconMetaEntry | undefined = ICON_META[icon.type];
  // pointerEvents stands after the caller's container style, which therefore cannot switch touches
  // back on.
  return (
    <View
      ref={ref}
      accessibilityLabel={testID}
      nativeID={nativeID}
      style={[containerStyle, { pointerEvents: 'none' }]}
    >
      {meta && (
        <Content
          {...icon}
          meta={meta}
          color={icon.color || icon.tint}
          width={icon.width ?? (size || ms(meta.width / scale))}
          height={icon.height ?? (size || ms(meta.height / scale))}
        />
      )}
    </View>
  );
});
