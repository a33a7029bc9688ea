import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { useAppTranslation } from '@/localization/i18n';

export function TermsAndServicesView() {
  const translate = useAppTranslation();
  return <AppMarkdownText text={translate('termsConditions')} textColor="textSecondary" />;
}
