import { type ReactNode, useEffect, useRef } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { useModal } from '@/components/system/useModal';
import { translate } from '@/localization/i18n';
import { onKeyboard } from '@/platform/keyboard';
import { screenReader } from '@/platform/screenReader';
import { taps } from '@/platform/taps';
import { viewUtility } from '@/platform/viewUtility';
import { appTheme, clipped, ms, sizes, useScreenHeight } from '@/theme';
import { SheetDrag } from './SheetDrag';
import { SheetTitle } from './SheetTitle';
import { settlingTime, useSheetMotion } from './useSheetMotion';

export interface SheetParams {
  /** Whether a drag down, a tap beside the sheet or the back button closes it. */
  dismissable?: boolean;
  topLeftRightCornerRadius?: number;
  maxHeight?: number;
  minHeight?: number;
  backgroundColor?: string;
}

interface SheetPanelProps {
  params?: SheetParams;
  /** Name for screen readers. */
  title?: string;
  /** Closes the sheet when it turns true. */
  isClosing: boolean;
  /** The sheet begins to close. */
  onClosing: () => void;
  /** The sheet has closed. */
  onClosed: () => void;
  /** Drawn above the sheet; touches go through it. */
  overlay?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The sheet as it is drawn: it slides up when it is mounted. */
export function SheetPanel({
  params = {},
  title,
  isClosing,
  onClosing,
  onClosed,
  overlay,
  style,
  children,
}: SheetPanelProps) {
  const screenHeight = useScreenHeight();
  const layer = useRef<View>(null);
  const panel = useRef<View>(null);
  const { motion, panelStyle, backdropStyle } = useSheetMotion(onClosing, onClosed);
  const {
    dismissable = true,
    topLeftRightCornerRadius = ms(16),
    maxHeight = sizes.bottomSheetMaxHeight,
    minHeight,
    backgroundColor = appTheme.color('backgroundBottomSheet'),
  } = params;

  const close = () => {
    if (dismissable) motion.leave();
  };
  useModal(layer, !isClosing, close);
  useEffect(() => screenReader.enterScreen(layer.current), []);
  useEffect(() => {
    if (isClosing) motion.leave();
  }, [isClosing, motion]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = onKeyboard({
      shown() {
        clearTimeout(timer);
        timer = setTimeout(viewUtility.revealFocus, settlingTime);
      },
      hidden: () => clearTimeout(timer),
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, []);

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={title || undefined}
      tabIndex={-1}
      style={[styles.layer, style]}
    >
      <Animated.View style={[styles.backdrop, backdropStyle]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={dismissable ? translate('close') : undefined}
          aria-hidden={!dismissable}
          // A phone's screen reader could not press it then.
          tabIndex={Platform.OS === 'web' ? -1 : undefined}
          onPress={taps.meant(close, layer)}
          style={styles.fill}
        />
      </Animated.View>
      <SheetDrag panel={panel} isEnabled={dismissable && !isClosing} motion={motion}>
        <Animated.View
          ref={panel}
          collapsable={false}
          style={[styles.panel, { pointerEvents: isClosing ? 'none' : 'auto' }, panelStyle]}
        >
          <View
            onLayout={(event) => motion.resize(event.nativeEvent.layout.height)}
            style={{
              maxHeight: Math.min(maxHeight, screenHeight),
              minHeight,
              backgroundColor,
              borderTopStartRadius: topLeftRightCornerRadius,
              borderTopEndRadius: topLeftRightCornerRadius,
              overflow: 'hidden',
            }}
          >
            <SheetTitle value={title}>{children}</SheetTitle>
          </View>
          {/* Shows while the content has shrunk and the panel is still on its way down. */}
          <View style={[styles.below, { height: screenHeight, backgroundColor }]} />
        </Animated.View>
      </SheetDrag>
      {overlay && <View style={styles.overlay}>{overlay}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...clipped },
  fill: StyleSheet.absoluteFill,
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: { position: 'absolute', top: '100%', start: 0, end: 0 },
  below: { position: 'absolute', top: '100%', start: 0, end: 0 },
});
