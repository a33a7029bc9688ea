import { PrimaryInput, type PrimaryInputProps } from '@/components/inputs/PrimaryInput';
import { useAppTranslation } from '@/localization/i18n';

/** The e-mail field of every form here. */
export function EmailInput({ errorText, ...rest }: Omit<PrimaryInputProps, 'placeholder'>) {
  const t = useAppTranslation();
  return (
    <PrimaryInput
      {...rest}
      errorText={errorText || undefined}
      keyboardType="email-address"
      placeholder={t('emailPlaceholder')}
      returnKeyType="next"
      textContentType="emailAddress"
    />
  );
}
