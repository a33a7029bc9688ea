import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { useAppTranslation } from '@/localization/i18n';

export function TermsAndServicesView() {
  const t = useAppTranslation();
  return <AppMarkdownText text={t('termsConditions')} textColor="textSecondary" />;
}
