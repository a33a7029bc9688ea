import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import type { IconName } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { sendEmail } from '@/utils/urls';
import { NoticeCard } from './BlockCard';

const writeToSupport = () => sendEmail({ to: settings.supportEmail, subject: '', body: '' });

/** Tells whoever may no longer take part, and whom to write to. */
export function DisqualifiedCard({ icon }: { icon: IconName }) {
  const t = useAppTranslation();
  return (
    <NoticeCard icon={icon} title={t('youAreDisqualified')}>
      <AppMarkdownText
        fontFamily="f16w400"
        linkColor="brandDark"
        onLinkPress={writeToSupport}
        text={t('youAreDisqualifiedDescription')}
      />
    </NoticeCard>
  );
}
