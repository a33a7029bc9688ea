import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useModal } from '@/components/system/useModal';
import { useAppTranslation } from '@/localization/i18n';
import type { PictureToCrop } from '@/platform/cropper';
import { log } from '@/platform/log';
import { photoEditor } from '@/platform/photo';
import { screenReader } from '@/platform/screenReader';
import { appTheme, ms, sizes } from '@/theme';
import { between } from '@/utils/numbers';

const OUTPUT_SIDE = 1000;
const MAX_ZOOM = 6;
const keyStep = ms(16);

/** How far a key moves the picture, in steps. */
const moves: Partial<Record<string, [x: number, y: number]>> = {
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
};

/** Moves and zooms a picture under a round window and cuts out what the window shows. */
export function CropperView({ uri, close }: PictureToCrop) {
  const t = useAppTranslation();
  const screen = useRef<View>(null);
  const [picture, setPicture] = useState<{ width: number; height: number }>();
  const [isCutting, setCutting] = useState(false);
  useModal(screen, true, () => close());
  useEffect(() => screenReader.enterScreen(screen.current), []);

  useEffect(() => {
    Image.getSize(
      uri,
      (width, height) => setPicture({ width, height }),
      (error) => {
        log('[CropperView]', error);
        close();
      },
    );
  }, [uri, close]);

  const window = Math.min(sizes.screenWidth, sizes.screenHeight * 0.6) - ms(32);
  // At zoom 1 the shorter side fills the window.
  const { width = 1, height = 1 } = picture ?? {};
  const scale = window / Math.min(width, height);
  const shown = { width: width * scale, height: height * scale };

  const zoom = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const place = (toX: number, toY: number) => {
    'worklet';
    const spareX = (shown.width * zoom.value - window) / 2;
    const spareY = (shown.height * zoom.value - window) / 2;
    x.value = between(toX, -spareX, spareX);
    y.value = between(toY, -spareY, spareY);
  };
  const zoomBy = (factor: number) => {
    'worklet';
    const next = between(zoom.value * factor, 1, MAX_ZOOM);
    const grown = next / zoom.value;
    zoom.value = next;
    place(x.value * grown, y.value * grown);
  };

  const pan = Gesture.Pan().onChange((event) => {
    place(x.value + event.changeX, y.value + event.changeY);
  });
  const pinch = Gesture.Pinch().onChange((event) => {
    zoomBy(event.scaleChange);
  });

  const onKeyDown = ({ key }: KeyboardEvent) => {
    const [right, down] = moves[key] ?? [0, 0];
    place(x.value + right * keyStep, y.value + down * keyStep);
    if (key === '+') zoomBy(1.1);
    if (key === '-') zoomBy(1 / 1.1);
  };

  const turnWheel = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    zoomBy(1.002 ** -event.deltaY);
  });
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const element = screen.current as unknown as HTMLElement;
    const listener = (event: WheelEvent) => turnWheel(event);
    element.addEventListener('wheel', listener, { passive: false });
    return () => element.removeEventListener('wheel', listener);
  }, []);

  const moved = useAnimatedStyle(
    () => ({
      transform: [{ translateX: x.value }, { translateY: y.value }, { scale: zoom.value }],
    }),
    [x, y, zoom],
  );

  const cut = async () => {
    setCutting(true);
    const pixels = scale * zoom.value;
    const size = Math.floor(window / pixels);
    const crop = {
      originX: between(Math.round(width / 2 - size / 2 - x.value / pixels), 0, width - size),
      originY: between(Math.round(height / 2 - size / 2 - y.value / pixels), 0, height - size),
      width: size,
      height: size,
    };
    try {
      const resize = { width: OUTPUT_SIDE, height: OUTPUT_SIDE };
      close((await photoEditor.toJpeg(uri, [{ crop }, { resize }])).uri);
    } catch (error) {
      log('[CropperView]', error);
      close();
    }
  };

  return (
    <View
      ref={screen}
      {...({ onKeyDown } as object)}
      role="dialog"
      aria-label={t('photo')}
      aria-modal
      tabIndex={-1}
      style={styles.screen}
    >
      <GestureDetector gesture={Gesture.Simultaneous(pan, pinch)}>
        <View style={styles.stage}>
          <Animated.Image source={{ uri }} style={[shown, moved]} />
          <View
            pointerEvents="none"
            style={[styles.window, { width: window, height: window, borderRadius: window / 2 }]}
          />
        </View>
      </GestureDetector>
      <View style={styles.buttons}>
        <PrimaryButton
          onPress={() => close()}
          style={styles.button}
          title={t('cancel')}
          titleColor="white"
          type="text"
        />
        <PrimaryButton
          disabled={!picture}
          isLoading={isCutting}
          onPress={cut}
          style={[styles.button, styles.confirm]}
          title={t('choose')}
          titleColor="white"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: appTheme.colors.black },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // The shadow darkens what stays outside.
  window: {
    position: 'absolute',
    borderWidth: ms(2),
    borderColor: appTheme.colors.white,
    boxShadow: '0 0 0 2000px rgba(0, 0, 0, 0.6)',
  },
  buttons: {
    flexDirection: 'row',
    gap: ms(12),
    paddingHorizontal: ms(16),
    paddingTop: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
    backgroundColor: appTheme.colors.black,
  },
  button: { flex: 1 },
  confirm: { backgroundColor: appTheme.colors.primary800 },
});
