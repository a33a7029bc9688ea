/**
 * Settles an icon's box by precedence: a square size first, then width or height, and last the
 * picture's own size divided by scale.
 */
interface IconSizeRequest {
  width?: number;
  height?: number;
  size?: number;
  scale?: number;
  intrinsicWidth?: number;
  intrinsicHeight?: number;
}

/** Sizes asked for stay as they are; a missing side follows from the picture's own proportions. */
export function resolveIconSize({
  width,
  height,
  size,
  scale,
  intrinsicWidth = 0,
  intrinsicHeight = 0,
}: IconSizeRequest): { width?: number; height?: number } {
  const isKnown = intrinsicWidth > 0 && intrinsicHeight > 0;
  if (size !== undefined) return { width: size, height: size };
  if (width !== undefined) {
    // A 30 by 20 picture asked for at width 45 gets height 30; with either intrinsic side missing
    // or zero, the box turns square.
    const follows = isKnown ? Math.round((width * intrinsicHeight) / intrinsicWidth) : width;
    return { width, height: height ?? follows };
  }
  if (height !== undefined) {
    const follows = isKnown ? Math.round((height * intrinsicWidth) / intrinsicHeight) : height;
    return { width: follows, height };
  }
  // IconView sees the undefined width and passes its style on unchanged.
  if (!isKnown) return {};
  // A zero or negative scale counts as 1, which keeps the division finite and the sides from going
  // negative.
  const divisor = scale !== undefined && scale > 0 ? scale : 1;
  return {
    width: Math.round(intrinsicWidth / divisor),
    height: Math.round(intrinsicHeight / divisor),
  };
}
