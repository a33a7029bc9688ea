import { useLayoutEffect, useRef, useState } from 'react';
import { InputIconButton } from '@/components/inputs/InputIconButton';
import { PrimaryInput, type PrimaryInputProps } from '@/components/inputs/PrimaryInput';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { copyToClipboard } from '@/utils/copyToClipboard';

interface PasswordInputProps
  extends Pick<PrimaryInputProps, 'ref' | 'autofocus' | 'onSubmitPress' | 'withBottomText'> {
  value: string;
  onChange: (text: string) => void;
  passwordError?: string;
  placeholder?: TranslationKey;
  /** The toast after a copy. */
  copiedText?: TranslationKey;
  /** The password that the account has, typed to sign in: nothing to copy, and filled in for you. */
  isCurrent?: boolean;
}

/** What was typed into a hidden text, wherever the cursor stood. */
function typedInto(hidden: string, text: string) {
  if (text === hidden.slice(0, -1)) return '';
  const count = text.length - hidden.length;
  for (let at = hidden.length; count > 0 && at >= 0; at -= 1) {
    if (text.slice(0, at) + text.slice(at + count) === hidden) return text.slice(at, at + count);
  }
  return text;
}

/** Masked until the customer wants to see it. */
export function PasswordInput({
  value,
  onChange,
  passwordError,
  placeholder = 'passwordPlaceholder',
  copiedText = 'passwordCopied',
  isCurrent = false,
  ...rest
}: PasswordInputProps) {
  const t = useAppTranslation();
  const [isMasked, setMasked] = useState(true);
  const typed = useRef('');
  /** A password that was filled in or generated, until the customer types. */
  const filledIn = useRef('');
  useLayoutEffect(() => {
    // Forms drop the blanks around what was typed.
    filledIn.current = value.trim() === typed.current.trim() ? '' : value;
  }, [value]);

  function change(text: string) {
    // Nobody edits dots: typing replaces them.
    typed.current = isMasked ? typedInto(filledIn.current, text) : text;
    onChange(typed.current);
  }

  const buttons = [
    !isCurrent && (
      <InputIconButton
        key="copy"
        icon="ic_copy"
        disabled={value === ''}
        onPress={value === '' ? undefined : () => copyToClipboard(value, copiedText)}
      />
    ),
    <InputIconButton
      key="mask"
      accessibilityLabel={t('showPassword')}
      isOn={!isMasked}
      icon={isMasked ? 'ic_password_hide' : 'ic_password_show'}
      onPress={() => setMasked(!isMasked)}
    />,
  ];

  return (
    <PrimaryInput
      {...rest}
      endComponents={buttons}
      errorText={passwordError || undefined}
      onChange={change}
      placeholder={t(placeholder)}
      returnKeyType="done"
      secureTextEntry={isMasked}
      textContentType={isCurrent ? 'password' : 'newPassword'}
      value={value}
    />
  );
}
