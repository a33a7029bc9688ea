import { memo, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type Text, useWindowDimensions, View } from 'react-native';
import { AppText, fonts, leftToRight, ms } from '@/theme';
import { splitPaymentAmount } from './splitPaymentAmount';

/**
 * So long an amount fits into half a row on every phone, since letters and rows grow with the
 * screen. Measuring all of them would hold up a quick finger.
 */
const alwaysFits = 15;

/**
 * The amount of a row. Where there is no room for all of it, the decimals are cut first; then the
 * digits get smaller. None before the point is ever lost.
 */
export const TransactionAmountText = memo(function TransactionAmountText({
  amount,
}: {
  amount: string;
}) {
  if (amount.length <= alwaysFits) {
    return (
      <AppText fontFamily={font} style={styles.digits}>
        {amount}
      </AppText>
    );
  }
  const { prefix, fraction, suffix } = splitPaymentAmount(amount);
  return (
    <View style={[styles.amount, leftToRight()]}>
      <Shortened
        key={amount}
        text={prefix + fraction}
        shortest={fraction ? `${prefix}…` : prefix}
      />
      {/* A code that could break off its space would go to the next line. */}
      {!!suffix && <AppText fontFamily={font}>{suffix.replace(' ', '\u00a0')}</AppText>}
    </View>
  );
});

const widthOf = (element: unknown) => (element as Element).getBoundingClientRect().width;

/** Measures, before it shows, whether the shortest form fits that keeps the digits before the point. */
function Shortened({ text, shortest }: { text: string; shortest: string }) {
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
  digits: { writingDirection: 'ltr' },
  amount: { maxWidth: '50%' },
  number: { flexShrink: 1, overflow: 'hidden' },
  invisible: { opacity: 0 },
  over: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center' },
  wide: { width: ms(1000), opacity: 0 },
});
