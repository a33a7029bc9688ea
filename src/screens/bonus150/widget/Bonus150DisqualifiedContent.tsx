/*
 * Shows the disqualification title and a markdown description, with an optional picture above
 * them. Links in the description are opened as mail.
 */
import { StyleSheet, View } from 'react-native';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { openLink } from '@/utils/urls';

/**
 * A bare address gets the mailto: prefix, and a target that has it already stays as it is. A web
 * link would be prefixed too, so the translated description may contain mail links only.
 */
const openMail = (target: string) =>
  openLink(target.startsWith('mailto:') ? target : `mailto:${target}`);

/** Says that the customer is out, and whom to ask. */
export function Bonus150DisqualifiedContent({ hasPicture }: { hasPicture: boolean }) {
  const t = useAppTranslation();
  return (
    <View style={styles.column}>
      {hasPicture && <AppLocalImage icon="bonus_150_disqualified" scale={3} />}
      <AppText accessibilityRole="header" fontFamily="f20w500" textAlign="center">
        {t('bonus150_disqualified_title')}
      </AppText>
      <AppMarkdownText
        linkColor="brandDark"
        onLinkPress={openMail}
        text={t('bonus150_disqualified_description')}
        textColor="textSecondary"
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: ms(12) } });
