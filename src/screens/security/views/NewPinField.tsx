import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { CELL_COUNT, CheckCodeView } from './CheckCodeView';

export interface NewPinProps {
  /** The PIN of the first pass; without it this is the first pass. */
  pin?: string;
  /** Receives the PIN that the second pass has to repeat. */
  openRepeatPinScreen: (pin: string) => void;
}

interface NewPinFieldProps extends NewPinProps {
  label: string;
  onRepeated: (pin: string) => void;
}

/** Takes a new PIN, or the same PIN once more. */
export function NewPinField({ pin, openRepeatPinScreen, label, onRepeated }: NewPinFieldProps) {
  const t = useAppTranslation();
  const [text, setText] = useState('');
  const [hasMismatch, setMismatch] = useState(false);

  // Whoever comes back from the second pass wants another PIN.
  useFocusEffect(useCallback(() => setText(''), []));

  function change(next: string) {
    const isWrong = next.length === CELL_COUNT && pin !== undefined && next !== pin;
    setText(isWrong ? '' : next);
    setMismatch(isWrong);
    if (next.length < CELL_COUNT || isWrong) return;
    if (pin === undefined) openRepeatPinScreen(next);
    else onRepeated(next);
  }

  return (
    <View style={styles.block}>
      <CheckCodeView accessibilityLabel={label} onValueChange={change} value={text} />
      <View accessibilityLiveRegion="polite">
        {hasMismatch && (
          <AppText color="textNegative" textAlign="center" style={styles.error}>
            {t('pinDidntMatch')}
          </AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: ms(32) },
  error: { marginTop: ms(16) },
});
