import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
} from 'react-native';
import { TextField } from '@/components/inputs/TextField';
import { AppText, appTheme, leftToRight, ms } from '@/theme';
import { stripAllExceptNumbers } from '@/utils/validators';

export const CELL_COUNT = 4;

interface CheckCodeViewProps extends Omit<TextInputProps, 'value'> {
  value: string;
  /** Receives the whole text. */
  onValueChange: (text: string) => void;
}

const blinkMs = 500;

function Cursor() {
  const [isVisible, setVisible] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setVisible((was) => !was), blinkMs);
    return () => clearInterval(timer);
  }, []);
  const backgroundColor = isVisible ? appTheme.colors.primary500 : undefined;
  return <View style={[styles.cursor, { backgroundColor }]} />;
}

/** Takes a code of four digits, each in a box of its own. */
export function CheckCodeView({
  value,
  onValueChange,
  autoFocus = true,
  ...field
}: CheckCodeViewProps) {
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const focus = () => input.current?.focus();
  // Also on the way back from the next screen.
  useFocusEffect(
    useCallback(() => {
      if (autoFocus) input.current?.focus();
    }, [autoFocus]),
  );

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={focus} style={styles.field}>
      <View aria-hidden style={[styles.cells, leftToRight()]}>
        {Array.from({ length: CELL_COUNT }, (_, index) => {
          const isCurrent = isFocused && index === value.length;
          const borderColor = appTheme.color(isCurrent ? 'primary500' : 'gray400');
          return (
            <View key={index} style={[styles.cell, { borderColor }]}>
              {isCurrent ? <Cursor /> : <AppText fontFamily="f24w500">{value[index]}</AppText>}
            </View>
          );
        })}
      </View>
      {/* Its own cursor stays behind the last digit: touches pass through it, except on Android. */}
      <TextField
        ref={input}
        autoFocus={autoFocus}
        // The Enter key ends nothing here: the last digit does.
        blurOnSubmit={false}
        caretHidden
        keyboardType="number-pad"
        onBlur={() => setFocused(false)}
        onChangeText={(text) => onValueChange(stripAllExceptNumbers(text).slice(0, CELL_COUNT))}
        onFocus={() => setFocused(true)}
        textContentType="oneTimeCode"
        value={value}
        {...(Platform.OS !== 'web' && { selection: { start: value.length } })}
        {...field}
        style={[styles.input, unseen]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'center' },
  cells: { gap: ms(12) },
  cell: {
    width: ms(40),
    height: ms(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ms(1),
    borderRadius: ms(8),
  },
  cursor: { width: ms(2), height: ms(24), borderRadius: ms(1) },
  input: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

// Android's screen reader skips what has no opacity. A browser marks selected or filled-in text.
const unseen = Platform.OS === 'web' ? { opacity: 0 } : { color: 'transparent' };
