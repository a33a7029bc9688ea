import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, FlexSpace, leftToRight, ms } from '@/theme';
import { type PinEntry, pinLength } from '../PinEntry';
import { KeyboardView } from './KeyboardView';

interface PinEntryViewProps extends PropsWithChildren {
  entry: PinEntry;
  onNumberPress: (digit: number) => void;
  onLogOutPress: () => void;
  onBiometryPress: () => void;
}

/**
 * Asks for the stored PIN: a dot for each digit over the keypad, or beside it in a low window, which
 * has no room for `children`.
 */
export const PinEntryView = observer(function PinEntryView({
  entry: { digits, hasError, isRefused },
  children,
  ...keys
}: PinEntryViewProps) {
  const t = useAppTranslation();
  const title = t('enterPinScreenTitle');
  const { width, height } = useWindowDimensions();
  const isLow = height < Math.min(width, ms(500));

  const dotColor = (index: number): ColorName => {
    if (hasError) return 'textNegative';
    return index < digits.length ? 'primary600' : 'gray500';
  };

  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.content, isLow && styles.row]}
    >
      <View style={isLow ? styles.beside : styles.above}>
        {!isLow && children}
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
        <View accessibilityLiveRegion="assertive" style={styles.refusal}>
          {isRefused && (
            <AppText color="textNegative" textAlign="center">
              {t('wrongPin')}
            </AppText>
          )}
        </View>
        <FlexSpace />
      </View>
      <KeyboardView {...keys} isLow={isLow} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: { flexDirection: 'row', justifyContent: 'center' },
  above: { flexGrow: 1 },
  beside: { flex: 1 },
  dots: { justifyContent: 'center', gap: ms(16), marginTop: ms(24) },
  refusal: { minHeight: ms(20), marginTop: ms(16) },
  dot: { width: ms(16), height: ms(16), borderRadius: ms(8) },
});
