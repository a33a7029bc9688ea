import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { unmirrored } from '@/theme';
import { birthStore } from '../birthStore';
import type { ChristmasTreeType, TreeToy } from '../records';
import { DraggableToy } from './DraggableToy';
import { SnowView } from './SnowView';
import { ornamentNumber, ToysImages, TreeImages } from './treePictures';

/** Width to height of every tree's picture. */
export const treeAspect = 1000 / 1286;

interface MyTreeDraggableViewProps {
  tree?: { toys?: TreeToy[] };
  type: ChristmasTreeType;
  level: number;
  /** In place of what it measures. */
  width?: number;
  height?: number;
  toyScale?: number;
  /** Only to look at. */
  disabledDrag?: boolean;
  /** Snow falls over it. */
  isAlive?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The largest tree that fits: what hangs on it keeps its place in every room. */
function fitTree({ width, height }: { width: number; height: number }) {
  const fitting = Math.min(width, height * treeAspect);
  return { width: fitting, height: fitting / treeAspect };
}

/** An ornament that comes to the top must not lose the keyboard's focus, as a moved element does. */
const inSteadyOrder = (toys: TreeToy[] = []) =>
  toys
    .map((toy, index) => ({ toy, index }))
    .sort((one, other) => (one.toy.participantToyID < other.toy.participantToyID ? -1 : 1));

/** A decorated tree, as large as its place allows. The owner moves its ornaments. */
export const MyTreeDraggableView = observer(function MyTreeDraggableView({
  tree,
  type,
  level,
  width,
  height,
  toyScale = 1.12,
  disabledDrag = false,
  isAlive = false,
  style,
}: MyTreeDraggableViewProps) {
  const t = useAppTranslation();
  const [measured, setMeasured] = useState({ width: 0, height: 0 });
  const [shownAt] = useState(Date.now);
  if (!tree) return null;
  const size = { width: width ?? measured.width, height: height ?? measured.height };
  const side = ((size.width * 40) / 280) * toyScale;
  // A phone has no such keys: its screen reader offers the moves by itself.
  const keys = Platform.OS === 'web' && !disabledDrag ? t('ornamentKeys') : undefined;
  const picture = TreeImages[`${type}_lvl_${level}`];

  async function askToTakeOff(toy: TreeToy) {
    const answer = await alert.alert({
      title: t('Take off?'),
      buttons: [
        { text: t('Take off'), style: 'destructive', id: 'take_off' },
        { text: t('cancel'), style: 'cancel', id: 'cancel' },
      ],
    });
    if (answer === 'take_off') birthStore.takeOffToy(toy);
  }

  return (
    <View
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setMeasured(fitTree(nativeEvent.layout))}
      style={[styles.place, style]}
    >
      {size.width > 0 && (
        <View style={size}>
          {picture && (
            <AppLocalImage
              icon={picture}
              resizeMode="contain"
              style={{ borderRadius: size.width * 0.045 }}
              {...size}
            />
          )}
          {isAlive && <SnowView height={size.height} type={type} />}
          <View
            role={keys ? 'group' : undefined}
            aria-label={keys}
            style={[styles.layer, unmirrored]}
          >
            {inSteadyOrder(tree.toys).map(({ toy, index }) => (
              <DraggableToy
                key={toy.participantToyID}
                containerHeight={size.height}
                containerWidth={size.width}
                disabledDrag={disabledDrag}
                index={index}
                initialX={Number(toy.coordinates.x) * size.width}
                initialY={Number(toy.coordinates.y) * size.height}
                isNew={Number(toy.coordinates.modifiedTs) > shownAt}
                label={t('ornament', { number: ornamentNumber(toy.type) })}
                onDragEnd={(x, y) => birthStore.moveToy(toy, x, y)}
                onLongPress={() => askToTakeOff(toy)}
                size={side}
                source={ToysImages[toy.type]}
              />
            ))}
          </View>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
