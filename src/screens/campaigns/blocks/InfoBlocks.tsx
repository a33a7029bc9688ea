import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading } from '@/components/cards/Panel';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, ms } from '@/theme';
import { openLink } from '@/utils/urls';
import type { CampaignProps } from '../campaign';

export const HowItWorksBlock = observer(function HowItWorksBlock({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, steps, texts, explainsToParticipants } = campaign;
  const isShown =
    store.includes('STATE_ACTIVE_NOT_PARTICIPANT') ||
    (explainsToParticipants &&
      store.includes(['STATE_ACTIVE_PARTICIPANT_PARTNER', 'STATE_ACTIVE_PARTICIPANT_NOT_PARTNER']));
  if (!isShown) return null;
  return (
    <View style={styles.steps}>
      <View style={styles.words}>
        <Heading font="f28w500" title="zuziziroHowItWorks" />
        <AppText color="gray600" textAlign="center">
          {t(texts.howItWorks)}
        </AppText>
      </View>
      {steps.map(({ picture, title, message }) => (
        <View key={title} style={styles.step}>
          <IconView icon={picture} scale={3} />
          <AppText fontFamily="f16w500" textAlign="center">
            {t(title)}
          </AppText>
          <AppText color="gray600" textAlign="center">
            {t(message)}
          </AppText>
        </View>
      ))}
    </View>
  );
});

export const TermsBlock = observer(function TermsBlock({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, texts, termsPath } = campaign;
  if (store.includes('DISQUALIFICATION')) return null;
  return (
    <View style={styles.words}>
      <Heading font="f28w500" title="terms" />
      <AppText color="gray600" textAlign="center">
        {t(texts.terms)}
      </AppText>
      <PrimaryButton
        size="small"
        type="secondary"
        title={t('termsAndConditions')}
        onPress={() => openLink(`${settings.endpoints.prod.webView}/${termsPath}`)}
        style={styles.button}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  steps: { gap: ms(24) },
  words: { gap: ms(12) },
  step: { alignItems: 'center', gap: ms(4) },
  button: { alignSelf: 'center', paddingHorizontal: ms(24) },
});
