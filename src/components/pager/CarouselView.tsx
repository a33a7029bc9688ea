import { memo, type PropsWithChildren, type ReactNode, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { cardHeight } from '@/components/accounts/AccountOrWalletCard';
import { ListItemAccountAdd } from '@/components/accounts/ListItemAccountAdd';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { ms, useScreenWidth } from '@/theme';
import { PageDots } from './PageDots';
import { useMousePaging } from './useMousePaging';

interface CarouselViewProps<Item> {
  items: readonly Item[];
  renderItem: (entry: { item: Item; index: number }) => ReactNode;
  /** With `onCreatePress`: ends the pages with a card that opens a new one. */
  type?: 'accounts' | 'wallet';
  onCreatePress?: () => void;
  /** Its cards hold nothing to press: the row itself takes the arrow keys. */
  isPlain?: boolean;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

const isBrowser = Platform.OS === 'web';

/** How far the row has moved on from its first page, in points. */
function positionOf({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
  // Phones measure from the left in both directions; a browser counts down from zero.
  const isFromEnd = !isBrowser && isRtlLayout();
  return isFromEnd
    ? contentSize.width - layoutMeasurement.width - contentOffset.x
    : Math.abs(contentOffset.x);
}

/** Those far away stay as they are while others are turned. */
const Page = memo(function Page({ width, children }: PropsWithChildren<{ width: number }>) {
  return <View style={[styles.page, { width }, isBrowser && styles.snapPoint]}>{children}</View>;
});

/**
 * Cards side by side, turned one at a time. Only those near the shown one are drawn, and the first:
 * a keyboard comes in by it and turns the row back.
 */
export function CarouselView<Item>({
  items,
  renderItem,
  type,
  onCreatePress,
  isPlain = false,
  width: givenWidth,
  height = cardHeight,
  style,
}: CarouselViewProps<Item>) {
  const t = useAppTranslation();
  const screenWidth = useScreenWidth();
  const width = givenWidth ?? screenWidth;
  const scroll = useRef<ScrollView>(null);
  const [turnedTo, setTurnedTo] = useState(0);
  useMousePaging(scroll, width);
  const hasAddPage = type !== undefined && onCreatePress !== undefined;
  const pageCount = items.length + (hasAddPage ? 1 : 0);
  // A fetch may have brought fewer.
  const index = Math.min(turnedTo, pageCount - 1);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setTurnedTo(Math.round(positionOf(nativeEvent) / width));

  const page = (place: number) => {
    const item = items[place];
    if (item !== undefined) return renderItem({ item, index: place });
    return hasAddPage && <ListItemAccountAdd type={type} t={t} onPress={onCreatePress} />;
  };

  return (
    <View style={style}>
      <ScrollView
        ref={scroll}
        horizontal
        onScroll={follow}
        pagingEnabled={!isBrowser}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        tabIndex={isPlain ? 0 : undefined}
        style={[{ width, height }, isBrowser && styles.snapping]}
      >
        {Array.from({ length: pageCount }, (_, place) => (
          <Page key={place} width={width}>
            <ErrorBoundary retryKey={items[place]}>
              {(place === 0 || Math.abs(place - index) <= 1) && page(place)}
            </ErrorBoundary>
          </Page>
        ))}
      </ScrollView>
      {items.length > 0 && (
        <View style={styles.dots}>
          <PageDots count={items.length} index={index} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: ms(16) },
  dots: { marginTop: ms(16) },
  // A browser's own paging would let a quick swipe run over several pages.
  snapping: { scrollSnapType: 'x mandatory' } as ViewStyle,
  snapPoint: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
