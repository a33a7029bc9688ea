import { InputCounterButton, type ResendCounter } from '@/components/inputs/InputCounterButton';
import { useAppTranslation } from '@/localization/i18n';

interface ResendButtonProps {
  counter: ResendCounter;
  isLoading: boolean;
  onPress: () => void;
  text?: 'send' | 'resendCode';
}

/** Stands at the end of a field and sends the code once more. */
export function ResendButton({ text = 'send', ...rest }: ResendButtonProps) {
  const t = useAppTranslation();
  return (
    <InputCounterButton
      {...rest}
      icon="ic_clock"
      text={t(text)}
      textColor="primary500"
      tint="primary500"
    />
  );
}
