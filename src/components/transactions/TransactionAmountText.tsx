import { memo, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type Text, useWindowDimensions, View } from 'react-native';
import { AppText, fonts, leftToRight, ms } from '@/theme';
import { splitPaymentAmount } from './splitPaymentAmount';

/** So many characters fit into half a row on every phone, since both grow with the screen. */
const alwaysFits = 10;

/**
 * The amount of a row. Where there is no room for all of it, the decimals are cut first; then the
 * digits get smaller. None before the point is ever lost.
 */
export const TransactionAmountText = memo(function TransactionAmountText({
  amount,
}: {
  amount: string;
}) {
  const { prefix, fraction, suffix } = splitPaymentAmount(amount);
  const shortest = fraction ? `${prefix}…` : prefix;
  return (
    <View style={[styles.amount, leftToRight()]}>
      {shortest.length <= alwaysFits ? (
        <AppText fontFamily={font} numberOfLines={1} style={styles.number}>
          {prefix + fraction}
        </AppText>
      ) : (
        <LongNumber key={amount} text={prefix + fraction} shortest={shortest} />
      )}
      {!!suffix && <AppText fontFamily={font}>{suffix}</AppText>}
    </View>
  );
});

const widthOf = (element: unknown) => (element as Element).getBoundingClientRect().width;

/** Measures, before it shows, whether the shortest form fits that keeps the digits before the point. */
function LongNumber({ text, shortest }: { text: string; shortest: string }) {
  const room = useRef<View>(null);
  const ruler = useRef<Text>(null);
  const [scale, setScale] = useState(1);
  const { width } = useWindowDimensions();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another window has other rows
  useLayoutEffect(() => {
    setScale(Math.min(1, widthOf(room.current) / widthOf(ruler.current)));
  }, [width]);

  return (
    <View ref={room} style={styles.number}>
      <AppText fontFamily={font} numberOfLines={1} style={scale < 1 && styles.invisible}>
        {text}
      </AppText>
      {scale < 1 && (
        <View aria-hidden style={styles.over}>
          <AppText
            numberOfLines={1}
            style={{ ...fonts[font], fontSize: fonts[font].fontSize * scale }}
          >
            {shortest}
          </AppText>
        </View>
      )}
      <View aria-hidden style={[styles.over, styles.wide]}>
        <AppText ref={ruler} fontFamily={font}>
          {shortest}
        </AppText>
      </View>
    </View>
  );
}

const font = 'f14w500';

const styles = StyleSheet.create({
  amount: { maxWidth: '50%' },
  number: { flexShrink: 1, overflow: 'hidden' },
  invisible: { opacity: 0 },
  over: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center' },
  wide: { width: ms(1000), opacity: 0 },
});
