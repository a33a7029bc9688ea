import type { StyleProp, ViewStyle } from 'react-native';
import { iconLabel } from '@/components/headers/iconLabel';
import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';
import { AppTouchable } from './AppTouchable';

interface CloseButtonProps {
  /** What it puts away, for screen readers. */
  of?: string;
  /** What it puts away is gone for good. */
  isDeleting?: boolean;
  onPress: () => void;
  iconSize?: number;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
}

/** The small grey cross that puts a card or a line away. */
export const CloseButton = ({ of, isDeleting, iconSize = ms(12), ...rest }: CloseButtonProps) => (
  <AppTouchable
    accessibilityLabel={iconLabel(isDeleting ? 'ic_trash' : 'ic_alert_close', of)}
    kind={isDeleting ? undefined : 'close'}
    {...rest}
  >
    <IconView icon="ic_alert_close" size={iconSize} color={appTheme.colors.gray600} />
  </AppTouchable>
);
