import { type KeyboardEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PagerDrag } from '@/components/pager/PagerDrag';
import type { PagerMotion } from '@/components/pager/PagerDrag.types';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { isRtlLayout } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { appTheme, clipped, ms, sizes } from '@/theme';
import type { ChristmasTreeType } from '../records';
import { CarouselTreeImages } from './treePictures';

interface ShareCarouselViewProps {
  selected: ChristmasTreeType;
  /** Called when a tree is pressed, and each time one has come to rest in the middle. */
  onSelect: (type: ChristmasTreeType) => void;
}

const card = { width: ms(280), height: (ms(360) * 442) / 343 };
const last = CarouselTreeImages.length - 1;
const settle = { damping: 30, stiffness: 260, mass: 0.8, overshootClamping: true };

const names: Record<(typeof CarouselTreeImages)[number]['type'], TranslationKey> = {
  PACTT_PINE: 'treePine',
  PACTT_MANGO: 'treeMango',
  PACTT_PALM: 'treePalm',
  PACTT_MODERN: 'treeModern',
  PACTT_CACTUS: 'treeCactus',
};

interface TreeCardProps {
  tree: (typeof CarouselTreeImages)[number];
  index: number;
  /** Which card is in the middle; fractions on the way. */
  progress: SharedValue<number>;
  /** From one card to the next, in the layout's direction. */
  step: number;
  isSelected: boolean;
  onPress: () => void;
}

function TreeCard({ tree, index, progress, step, isSelected, onPress }: TreeCardProps) {
  const t = useAppTranslation();
  const moved = useAnimatedStyle(() => {
    const away = index - progress.value;
    const near = Math.max(0, 1 - Math.abs(away));
    return {
      borderColor:
        near < 0.02 ? 'transparent' : interpolateColor(near, [0, 1], ['#417CF203', '#DBB454']),
      transform: [{ translateX: away * step }, { scale: 0.8 + 0.2 * near }],
      // On a narrow screen the cards overlap.
      zIndex: Math.round(near * 10),
    };
  }, [index, progress, step]);
  return (
    <Animated.View style={[styles.card, moved]}>
      <AppTouchable
        activeOpacity={1}
        aria-checked={isSelected}
        aria-label={t(names[tree.type])}
        // The arrow keys lead to the others.
        focusable={isSelected}
        onPress={onPress}
        role="radio"
      >
        <AppLocalImage
          height={card.height - ms(4)}
          icon={tree.picture}
          resizeMode="cover"
          style={styles.picture}
          width={card.width - ms(4)}
        />
      </AppTouchable>
    </Animated.View>
  );
}

/** The trees side by side; the one in the middle is the chosen one. */
export function ShareCarouselView({ selected, onSelect }: ShareCarouselViewProps) {
  const t = useAppTranslation();
  const [room, setRoom] = useState(card.height);
  const progress = useSharedValue(0);
  const startedAt = useSharedValue(0);
  const width = sizes.screenWidth;
  const direction = isRtlLayout() ? -1 : 1;
  const step = direction * (width - 130);

  const { motion, choose } = useMemo(() => {
    const select = (index: number) => {
      const tree = CarouselTreeImages[index];
      if (tree) onSelect(tree.type);
    };
    const turn = (index: number, velocity = 0) => {
      'worklet';
      progress.value = withSpring(index, { ...settle, velocity }, (isAtRest) => {
        'worklet';
        if (isAtRest) scheduleOnRN(select, index);
      });
    };
    const dragging: PagerMotion = {
      hold() {
        'worklet';
        startedAt.value = progress.value;
      },
      drag(distance) {
        'worklet';
        const wanted = startedAt.value - distance / step;
        // Past the ends the row follows at a third of the way.
        const over = wanted < 0 ? wanted : Math.max(wanted - last, 0);
        progress.value = wanted - over * 0.67;
      },
      release(speed) {
        'worklet';
        const velocity = -speed / step;
        const from = Math.round(startedAt.value);
        const nearest = Math.round(progress.value + velocity * 0.15);
        turn(Math.max(0, from - 1, Math.min(last, from + 1, nearest)), velocity);
      },
    };
    // Pressed, a tree is chosen before it has come to the middle.
    const press = (index: number) => {
      select(index);
      turn(index);
    };
    return { motion: dragging, choose: press };
  }, [onSelect, progress, startedAt, step]);

  const onKeyDown = ({ key, target, currentTarget }: KeyboardEvent) => {
    const way = { ArrowRight: direction, ArrowLeft: -direction }[key];
    if (!way) return;
    const options = [...currentTarget.querySelectorAll<HTMLElement>('[role=radio]')];
    const index = options.indexOf(target as HTMLElement) + way;
    if (!options[index]) return;
    options[index].focus({ preventScroll: true });
    choose(index);
  };

  return (
    <PagerDrag motion={motion}>
      <View
        {...({ onKeyDown } as object)}
        role="radiogroup"
        aria-label={t('Choose your Christmas tree')}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        style={styles.room}
      >
        <View
          // Phones drop the touches beside it, where all cards but one are.
          hitSlop={width}
          style={[styles.row, { transform: [{ scale: Math.min(1, room / card.height) }] }]}
        >
          {CarouselTreeImages.map((tree, index) => (
            <TreeCard
              key={tree.type}
              index={index}
              isSelected={tree.type === selected}
              onPress={() => choose(index)}
              progress={progress}
              step={step}
              tree={tree}
            />
          ))}
        </View>
      </View>
    </PagerDrag>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', ...clipped },
  row: card,
  card: {
    ...card,
    position: 'absolute',
    borderWidth: ms(2),
    borderRadius: ms(16),
    backgroundColor: appTheme.colors.white,
  },
  picture: { borderRadius: ms(14) },
});
