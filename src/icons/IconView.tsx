/*
 * Wraps the plain icon view and mirrors the icons that point somewhere when the layout runs from
 * right to left. It is also where other code gets AppIcon and the name type from; an AppIcon is
 * passed on as it is and does not turn round.
 */
import { isRtlLayout } from '@/localization/direction';
import type { IconName } from './ICON_META';
import { type IconViewProps, IconView as PlainIconView } from './plain/IconView';

export { AppIcon } from './AppIcon';
export type { IconName, IconViewProps };

/**
 * Membership goes by the exact name, so a new icon with a direction turns round only once it is
 * listed here. Icons that point up or down have no place in it.
 */
const pointing = new Set<IconName>([
  'ic_question_mark_circle',
  'ic_help',
  'questionmark',
  'ic_back',
  'ic_right',
  'ic_arrow_left',
  'ic_arrow_right',
  'ic_arrow_right2',
  'ic_arrow_small_right',
  'ic_arrow_long_right',
  'ic_arrow_right_on_rectangle',
  'ic_arrow_top_right_on_square',
  'arrow_top_right_on_square',
]);

/**
 * Made once, so each render passes the same object.
 */
const flip = { transform: [{ scaleX: -1 }] };

/** Draws an icon or picture by name; those that point somewhere turn round with the layout. */
export function IconView(props: IconViewProps) {
  // The direction is asked for at each render, so a change of language shows the next time the
  // icon is drawn.
  if (!pointing.has(props.icon) || !isRtlLayout()) return <PlainIconView {...props} />;
  // The mirroring comes last and replaces any transform in the caller's style: an icon given a
  // rotation loses it while it is mirrored.
  return <PlainIconView {...props} style={props.style ? [props.style, flip] : flip} />;
}
