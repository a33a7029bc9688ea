import { toE164 } from '@/utils/phoneNumbers';
import { PrimaryInput } from './PrimaryInput';

interface PhoneNumberInputProps {
  placeholder: string;
  phone: string;
  /** Receives the text, which begins with "+", and whether it is a complete number. */
  onChange: (phone: string, isValid: boolean) => void;
  error?: string;
  /** The return key of the keyboard. */
  onSubmitPress?: () => void;
}

/** Takes an international telephone number. */
export function PhoneNumberInput({
  placeholder,
  phone,
  onChange,
  error,
  onSubmitPress,
}: PhoneNumberInputProps) {
  return (
    <PrimaryInput
      errorText={error}
      keyboardType="phone-pad"
      onChange={(text) => {
        const typed = text.trimStart();
        const international = typed.startsWith('+') ? typed : `+${typed}`;
        onChange(international, toE164(international) !== undefined);
      }}
      onSubmitPress={onSubmitPress}
      placeholder={placeholder}
      returnKeyType="done"
      textContentType="telephoneNumber"
      value={phone}
    />
  );
}
