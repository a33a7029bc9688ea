import { useState } from 'react';
import { meantNumber, typedNumber } from '@/utils/numbers';
import { PrimaryInput, type PrimaryInputProps } from './PrimaryInput';

interface NumberInputProps extends PrimaryInputProps {
  /** None for a whole number; as many as are typed without it. */
  decimals?: number;
}

/** Takes an amount or a percentage. The caller gets "12" while "12." shows. */
export function NumberInput({
  decimals = Infinity,
  value = '',
  maxLength,
  onChange,
  onBlur,
  ...rest
}: NumberInputProps) {
  const [typed, setTyped] = useState<string>();
  const read = (text: string) => typedNumber(text, decimals).slice(0, maxLength);
  const isTyping = typed !== undefined && meantNumber(read(typed)) === value;
  const [keys, shown] = isTyping ? [typed, read(typed)] : [value, value];
  return (
    <PrimaryInput
      {...rest}
      keyboardType={decimals <= 0 ? 'number-pad' : 'decimal-pad'}
      onBlur={() => {
        setTyped(undefined);
        onBlur?.();
      }}
      onChange={(text) => {
        // What the field doesn't show counts, too: "1,234" is "1.23" until the point of "1,234.50" comes.
        const goesOn = text.startsWith(shown) && !(text !== keys && text.startsWith(keys));
        const all = goesOn ? keys + text.slice(shown.length) : text;
        const next = read(all);
        setTyped(next.includes('.') ? all : next);
        onChange?.(meantNumber(next));
      }}
      value={shown}
    />
  );
}
