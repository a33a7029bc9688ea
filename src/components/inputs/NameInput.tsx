import { useState } from 'react';
import { useAppTranslation } from '@/localization/i18n';
import { nameSanitize } from '@/utils/validators';
import { PrimaryInput, type PrimaryInputProps } from './PrimaryInput';

const foreignLetter = /[^\P{L}A-Za-z]/u;

/** Takes a name in the letters that the broker accepts, and says so when it leaves out others. */
export function NameInput({ value, errorText, onChange, ...rest }: PrimaryInputProps) {
  const t = useAppTranslation();
  const [hasDropped, setDropped] = useState(false);

  function change(text: string) {
    const name = nameSanitize(text);
    // What is missing stays missing while the customer types on, until the name begins anew.
    const isSame = !!value && name !== '';
    setDropped(foreignLetter.test(text) || (hasDropped && isSame));
    onChange?.(name);
  }

  return (
    <PrimaryInput
      {...rest}
      errorText={errorText}
      hintText={hasDropped && !errorText ? t('latinCharactersOnly') : undefined}
      onChange={change}
      value={value}
    />
  );
}
