import { useState } from 'react';
import { meantNumber, typedNumber, ungroupNumber } from '@/utils/numbers';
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
  const [typed, setTyped] = useState(value);
  return (
    <PrimaryInput
      {...rest}
      keyboardType={decimals === 0 ? 'number-pad' : 'decimal-pad'}
      onBlur={() => {
        setTyped(value);
        onBlur?.();
      }}
      onChange={(text) => {
        // The field itself would cut a copied "100,000" before its comma is gone.
        const next = typedNumber(ungroupNumber(text, decimals <= 0), decimals).slice(0, maxLength);
        setTyped(next);
        onChange?.(meantNumber(next));
      }}
      value={meantNumber(typed) === value ? typed : value}
    />
  );
}
