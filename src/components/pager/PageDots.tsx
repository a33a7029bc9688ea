import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { appTheme, ms } from '@/theme';

interface PageDotsProps {
  count: number;
  /** None of the dots when it is beyond the last. */
  index: number;
}

const mostShown = 20;
const size = ms(8);
const step = ms(16);

const Dot = memo(function Dot({ isCurrent, isSmall }: { isCurrent: boolean; isSmall: boolean }) {
  const { gray400, gray600 } = appTheme.colors;
  return (
    <Animated.View
      style={[
        styles.dot,
        isCurrent
          ? { width: ms(16), opacity: 1, backgroundColor: gray600 }
          : { width: size, opacity: 0.5, backgroundColor: gray400 },
        { transform: [{ scale: isSmall ? 0.5 : 1 }] },
      ]}
    />
  );
});

/** One dot for each page; where they don't fit, those around the current one. */
export function PageDots({ count, index }: PageDotsProps) {
  const shown = Math.min(count, mostShown);
  const first = Math.max(0, Math.min(index - Math.floor(shown / 2), count - shown));
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: shown }, (_, place) => {
        const page = first + place;
        const isEdge = place === 0 ? page > 0 : place === shown - 1 && page < count - 1;
        return <Dot key={page} isCurrent={page === index} isSmall={isEdge} />;
      })}
    </View>
  );
}

const transition = {
  transitionProperty: ['width', 'opacity', 'backgroundColor', 'transform'],
  transitionDuration: 200,
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', height: size, minWidth: step },
  dot: { height: size, marginHorizontal: ms(4), borderRadius: ms(4), ...(transition as object) },
});
