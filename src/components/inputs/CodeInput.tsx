import { stripAllExceptNumbers } from '@/utils/validators';
import { PrimaryInput, type PrimaryInputProps } from './PrimaryInput';

interface CodeInputProps extends Omit<PrimaryInputProps, 'keyboardType' | 'textContentType'> {
  /** The digits alone. */
  value: string;
}

const length = 6;

// Between digits a no-break space keeps the halves in order in right-to-left text too.
const inHalves = (code: string) => code.replace(/^(...)(.+)/, '$1\u00a0$2');

/** Takes the six digits of an authenticator app and shows them as two groups of three. */
export function CodeInput({ value, onChange, ...rest }: CodeInputProps) {
  return (
    <PrimaryInput
      {...rest}
      keyboardType="number-pad"
      onChange={(text) => onChange?.(stripAllExceptNumbers(text).slice(0, length))}
      textContentType="oneTimeCode"
      value={inHalves(value)}
    />
  );
}
