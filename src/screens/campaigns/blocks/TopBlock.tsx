/*
 * Draws the campaign's main card: picture, status chips, dates, title, description, prize figures,
 * the raffle's date and one button at most. Looks and texts come from the campaign, and the
 * current state from its store. TopBlock needs only the promo, while the date and the button check
 * their own conditions and may each draw nothing. Both are observers of their own, so a change
 * that only they read, such as isJoining, needn't draw the whole card again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Figure } from '@/components/cards/Figure';
import { StatusLabel } from '@/components/cards/StatusLabel';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { formatMtTimestamp } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';
import { openLink } from '@/utils/urls';
import type { Campaign, CampaignProps } from '../campaign';
import { joinCampaign } from '../joinCampaign';

/**
 * Lowers everything after the first letter, names included: "RAFFLE SOON" becomes "Raffle soon".
 * An empty text stays empty.
 */
const sentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** Where the campaign stands, and where the customer does. */
function chipsOf({ store, chips }: Campaign) {
  const { promo, participant } = store.info ?? {};
  // The order matters: the raffle is asked for first, then the end, and only then does the promo's
  // status choose the chip. So the raffle chip wins even when the status has a chip of its own.
  const phase = () => {
    if (store.includes('RAFFLE')) return chips.raffle;
    return store.includes('ENDED') ? chips.results : promo && chips[promo.status];
  };
  // Two chips at most, the phase first, since a participant has a single status. The filter takes
  // out what doesn't apply, and also a disqualified chip that the campaign doesn't define.
  return [
    phase(),
    participant?.status === 'STATUS_ACTIVE' && chips.joined,
    participant?.status === 'STATUS_DISQUALIFIED' && chips.disqualified,
  ].filter((chip) => !!chip);
}

const RaffleDate = observer(function RaffleDate({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, texts, card } = campaign;
  const raffleAt = store.info?.promo?.resultsTs;
  // Needs a time that is neither missing nor 0, and a state in which the raffle is still ahead or
  // under way. The day follows the campaign's pattern, while the hour is formatted apart to stand
  // in grey brackets.
  if (!raffleAt || !(store.includes('ACTIVE') || store.includes('RAFFLE'))) return null;
  return (
    <View style={styles.raffle}>
      <AppText fontFamily="f14w500">{t(texts.raffle)}</AppText>
      <View style={styles.figure}>
        <AppText color="eucalyptus600" fontFamily="f16w500">
          {formatMtTimestamp(raffleAt, card.datePattern)}
        </AppText>
        <AppText color="gray600">
          {`(${ltrIsolate(formatMtTimestamp(raffleAt, 'HH:mm'))} ${t('golden_may_mt_time_label')})`}
        </AppText>
      </View>
    </View>
  );
});

/** To the raffle's video as soon as there is one, else into the campaign. */
const CardButton = observer(function CardButton({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, card, videoIcon } = campaign;
  const { promo, participant } = store.info ?? {};
  const { video, welcomeMessage } = card;
  // Even the video button waits for the participant's data.
  if (!participant) return null;
  // Once there is a link, this branch settles the matter: in a state without the video there is no
  // button at all, and joining is no longer offered.
  if (promo?.raffleLink) {
    if (!store.includes(video.states)) return null;
    return (
      <PrimaryButton
        size="small"
        type={video.type}
        startIcon={videoIcon}
        title={t(video.title)}
        onPress={() => openLink(store.info?.promo?.raffleLink)}
      />
    );
  }
  // The welcome message is also the switch for joining from the card, as joinCampaign is given it.
  // A campaign without one shows no join button here.
  if (!welcomeMessage || !store.includes('STATE_ACTIVE_NOT_PARTICIPANT')) return null;
  return (
    <PrimaryButton
      size="small"
      title={t('joinNow')}
      isLoading={store.isJoining}
      onPress={() => joinCampaign(campaign, welcomeMessage)}
    />
  );
});

/** The campaign at a glance. */
export const TopBlock = observer(function TopBlock({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, card } = campaign;
  const { promo } = store.info ?? {};
  if (!promo) return null;
  // Without prizes in the promo the figures are still drawn, the pool as 0.
  const { prizePool, winnersCount } = promo.prizes ?? {};
  // The picture's height follows from its width, so both need a number: a width of 328 gives a
  // height of about 171.
  const width = sizes.screenWidth - ms(32);
  return (
    <View style={styles.card}>
      <IconView icon={card.picture} width={width} height={width * 0.52} resizeMode="cover" />
      <View style={styles.body}>
        <View style={styles.chips}>
          {chipsOf(campaign).map(([text, ground, color]) => (
            <StatusLabel key={text} text={sentenceCase(t(text))} ground={ground} color={color} />
          ))}
        </View>
        <AppText color="gray600">{translateText(card.dates)}</AppText>
        <AppText role="heading" fontFamily="f28w500">
          {t(card.title)}
        </AppText>
        <AppText>{t(card.description)}</AppText>
        <View style={styles.figures}>
          <Figure
            caption="prizePool"
            value={ltrIsolate(`${formatCurrency(prizePool ?? 0, 'USD')}+`)}
          />
          <Figure caption="winners" value={`${t('over')} ${formatNumber(winnersCount)}`} />
        </View>
        <RaffleDate campaign={campaign} />
        <CardButton campaign={campaign} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: ms(12), overflow: 'hidden', backgroundColor: appTheme.colors.gray200 },
  body: { gap: ms(12), padding: ms(16) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(8) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ms(20), rowGap: ms(4) },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: ms(6) },
  raffle: { gap: ms(4) },
});
