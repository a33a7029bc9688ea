import { toE164 } from '@/utils/phoneNumbers';
import { PrimaryInput } from './PrimaryInput';

interface PhoneNumberInputProps {
  placeholder: string;
  phone: string;
  /** Receives the text, which begins with "+", and whether it is a complete number. */
  onChange: (phone: string, isValid: boolean) => void;
  error?: string;
}

/** Takes an international telephone number. */
export function PhoneNumberInput({ placeholder, phone, onChange, error }: PhoneNumberInputProps) {
  return (
    <PrimaryInput
      errorText={error}
      keyboardType="phone-pad"
      onChange={(text) => {
        // An emptied field holds a plus, and people type theirs all the same, or two zeros.
        const international = `+${text.replace(/^\D*(00)?/, '')}`;
        onChange(international, toE164(international) !== undefined);
      }}
      placeholder={placeholder}
      textContentType="telephoneNumber"
      value={phone}
    />
  );
}
