import { useRef } from 'react';
import { Platform, type TextInput } from 'react-native';
import { toLatinDigits } from '@/utils/numbers';
import { stripAllExceptNumbers } from '@/utils/validators';
import { PrimaryInput, type PrimaryInputProps } from './PrimaryInput';

interface CodeInputProps
  extends Omit<PrimaryInputProps, 'keyboardType' | 'ref' | 'textContentType'> {
  /** The digits alone. */
  value: string;
}

const length = 6;

// Between digits a no-break space keeps the halves in order in right-to-left text too.
const inHalves = (code: string) => code.replace(/^(...)(.+)/, '$1\u00a0$2');

/** A browser puts the cursor behind a text that is set anew: it goes back behind the same digit. */
function keepCursor(field: HTMLInputElement) {
  const typed = toLatinDigits(field.value.slice(0, field.selectionStart ?? length));
  const before = stripAllExceptNumbers(typed);
  queueMicrotask(() => {
    if (document.activeElement !== field) return;
    const place = inHalves(before).length;
    field.setSelectionRange(place, place);
  });
}

/** Takes the six digits of an authenticator app and shows them as two groups of three. */
export function CodeInput({ value, onChange, ...rest }: CodeInputProps) {
  const field = useRef<TextInput>(null);
  return (
    <PrimaryInput
      {...rest}
      ref={field}
      keyboardType="number-pad"
      onChange={(text) => {
        if (Platform.OS === 'web') keepCursor(field.current as unknown as HTMLInputElement);
        onChange?.(stripAllExceptNumbers(text).slice(0, length));
      }}
      textContentType="oneTimeCode"
      value={inHalves(value)}
    />
  );
}
