import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { AppText, appTheme, ms, unmirrored } from '@/theme';

const rows = ['7', '2', '9', '4', '0', '5', '3', '8', '1', '6', '7'];

interface Bonus150SlotMachineCounterProps {
  /** Divides the picture's 294 by 144 points. */
  scale?: number;
}

/** Stands for the number that the reel will bring: nobody knows it yet. */
export function Bonus150SlotMachineCounter({ scale = 3 }: Bonus150SlotMachineCounterProps) {
  const unit = ms(1 / scale);
  const rowHeight = 92 * unit;
  const roll = {
    from: { transform: [{ translateY: 0 }] },
    to: { transform: [{ translateY: -rowHeight * (rows.length - 1) }] },
  };
  return (
    <View aria-hidden style={[unmirrored, { width: 294 * unit, height: 144 * unit }]}>
      <AppLocalImage icon="ic_slot_machine_counter" scale={scale} />
      {[36, 112, 188].map((place, column) => (
        <View
          key={place}
          style={[
            styles.window,
            { left: place * unit, top: 26 * unit, width: 70 * unit, height: rowHeight },
          ]}
        >
          <Animated.View
            style={{
              animationName: roll,
              animationDuration: 2600 + column * 700,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'linear',
            }}
          >
            {rows.map((row, index) => (
              <AppText
                fontFamily="f16w700"
                fontSize={52 / scale}
                key={index}
                lineHeight={rowHeight}
                textAlign="center"
              >
                {row}
              </AppText>
            ))}
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
});
