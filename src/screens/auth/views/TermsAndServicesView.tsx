import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { balanced } from '@/components/text/balanced';
import { useAppTranslation } from '@/localization/i18n';

export function TermsAndServicesView() {
  const t = useAppTranslation();
  return <AppMarkdownText style={balanced} text={t('termsConditions')} textColor="textSecondary" />;
}
