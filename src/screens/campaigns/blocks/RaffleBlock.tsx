/*
 * Shows a panel about the raffle while the campaign's state calls for it. The raffle link in the
 * store's promo chooses between the waiting and the online texts, and it also brings the button to
 * the video. The button reads the link from the store again when pressed, not the one from the
 * last drawing.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { IconView } from '@/icons/IconView';
import { runByLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatMtTimestamp } from '@/utils/dates';
import { openLink } from '@/utils/urls';
import type { CampaignProps } from '../campaign';

/** Between the campaign's end and its results: when the raffle will be, then the way to its video. */
export const RaffleBlock = observer(function RaffleBlock({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, raffle, videoIcon } = campaign;
  const { promo } = store.info ?? {};
  // With isForAll the promo's own status decides, otherwise the state that the store reports.
  const isShown = raffle.isForAll ? promo?.status === 'STATUS_ENDED' : store.includes('RAFFLE');
  if (!promo || !isShown) return null;
  // If resultsTs is missing or 0, date is falsy, and then the whole message is left out, not only
  // the line with the date.
  const date = promo.resultsTs && formatMtTimestamp(promo.resultsTs, raffle.datePattern);
  const { title, message, note } = promo.raffleLink ? raffle.online : raffle.waiting;
  return (
    <Panel color={appTheme.colors.azure100} style={styles.panel}>
      {raffle.picture && <IconView icon={raffle.picture} scale={3} />}
      <Heading title={title} />
      {date && <AppMarkdownText fontFamily="f16w400" text={t(message, { date })} />}
      {date && raffle.hasDateLine && (
        <AppText fontFamily="f16w500" textAlign="center">
          {runByLayout(`${date} ${t('golden_may_mt_time_label')}`)}
        </AppText>
      )}
      {note && (
        <AppText fontFamily="f16w400" textAlign="center">
          {t(note)}
        </AppText>
      )}
      {!!promo.raffleLink && (
        <PrimaryButton
          size="small"
          startIcon={videoIcon}
          title={t(raffle.button)}
          onPress={() => openLink(store.info?.promo?.raffleLink)}
          style={styles.button}
        />
      )}
    </Panel>
  );
});

/**
 * The panel centres its children, so the button has to stretch itself to get the full width.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingVertical: ms(24) },
  button: { alignSelf: 'stretch', marginTop: ms(8) },
});
