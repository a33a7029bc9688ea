import { memo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { AppText, fonts, ms } from '@/theme';
import { splitPaymentAmount } from './splitPaymentAmount';

/** So many characters fit into half a row on every phone, since both grow with the screen. */
const alwaysFits = 10;

const widthOf =
  (setWidth: (width: number) => void) =>
  ({ nativeEvent }: LayoutChangeEvent) =>
    setWidth(nativeEvent.layout.width);

/**
 * The amount of a row. Where there is no room for all of it, the decimals are cut first; then the
 * letters get smaller. No digit before the point is ever lost.
 */
export const TransactionAmountText = memo(function TransactionAmountText({
  amount,
}: {
  amount: string;
}) {
  const { prefix, fraction, suffix } = splitPaymentAmount(amount);
  const shortest = fraction ? `${prefix}…` : prefix;
  return (
    <View style={styles.amount}>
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

/** Measures the shortest form that keeps the digits before the point. */
function LongNumber({ text, shortest }: { text: string; shortest: string }) {
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  const isMeasured = room > 0 && needed > 0;
  const isTooLong = isMeasured && needed > room;
  return (
    <View onLayout={widthOf(setRoom)} style={styles.number}>
      <AppText
        fontFamily={font}
        numberOfLines={1}
        style={(!isMeasured || isTooLong) && styles.invisible}
      >
        {text}
      </AppText>
      {isTooLong && (
        <View aria-hidden style={styles.over}>
          <AppText
            numberOfLines={1}
            style={{ ...fonts[font], fontSize: (fonts[font].fontSize * room) / needed }}
          >
            {shortest}
          </AppText>
        </View>
      )}
      <View aria-hidden style={[styles.over, styles.ruler]}>
        <AppText fontFamily={font} onLayout={widthOf(setNeeded)}>
          {shortest}
        </AppText>
      </View>
    </View>
  );
}

const font = 'f14w500';

const styles = StyleSheet.create({
  // Numbers run from left to right in every language.
  amount: { flexDirection: 'row', maxWidth: '50%', direction: 'ltr' },
  number: { flexShrink: 1, overflow: 'hidden' },
  invisible: { opacity: 0 },
  over: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center' },
  ruler: { width: ms(1000), opacity: 0 },
});
