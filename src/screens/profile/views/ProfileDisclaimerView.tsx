import { InfoContentView } from '@/components/rows/InfoContentView';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { useAppTranslation } from '@/localization/i18n';
import { commonStyles } from '@/theme';

/** The legal documents to which the customer agrees. */
export function ProfileDisclaimerView() {
  const t = useAppTranslation();
  return (
    <InfoContentView style={commonStyles.mt32}>
      <AppMarkdownText fontFamily="f12w400" text={t('profileDisclaimer')} />
    </InfoContentView>
  );
}
