import { toSymbol } from '@/utils/money';
import { sanitizeNumber } from '@/utils/numbers';
import { PrimaryInput, type PrimaryInputProps } from './PrimaryInput';

interface AmountInputProps extends Omit<PrimaryInputProps, 'keyboardType' | 'startPrefix'> {
  value: string;
  currency?: string;
}

/** Takes an amount of money: digits with at most two decimals, beside the sign of its currency. */
export function AmountInput({ currency, onChange, ...rest }: AmountInputProps) {
  return (
    <PrimaryInput
      {...rest}
      keyboardType="decimal-pad"
      onChange={(text) => onChange?.(sanitizeNumber(text))}
      startPrefix={currency && toSymbol(currency)}
    />
  );
}
