import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, FlexSpace, leftToRight, ms } from '@/theme';
import { type PinEntry, pinLength } from '../PinEntry';
import { KeyboardView } from './KeyboardView';

interface PinEntryViewProps {
  entry: PinEntry;
  onNumberPress: (digit: number) => void;
  onLogOutPress: () => void;
  onBiometryPress: () => void;
}

/** Asks for the stored PIN: a dot for each digit over the keypad. */
export const PinEntryView = observer(function PinEntryView({
  entry: { digits, hasError },
  ...keys
}: PinEntryViewProps) {
  const title = useAppTranslation()('enterPinScreenTitle');

  const dotColor = (index: number): ColorName => {
    if (hasError) return 'textNegative';
    return index < digits.length ? 'primary600' : 'gray500';
  };

  return (
    <>
      <FlexSpace />
      <AppText role="heading" fontFamily="f22w500" textAlign="center">
        {title}
      </AppText>
      <View
        role="progressbar"
        aria-label={title}
        aria-valuemin={0}
        aria-valuemax={pinLength}
        aria-valuenow={digits.length}
        style={[styles.dots, leftToRight()]}
      >
        {Array.from({ length: pinLength }, (_, index) => (
          <View
            key={index}
            style={[styles.dot, { backgroundColor: appTheme.color(dotColor(index)) }]}
          />
        ))}
      </View>
      <FlexSpace />
      <KeyboardView {...keys} />
    </>
  );
});

const styles = StyleSheet.create({
  dots: { justifyContent: 'center', gap: ms(16), marginTop: ms(24) },
  dot: { width: ms(16), height: ms(16), borderRadius: ms(8) },
});
