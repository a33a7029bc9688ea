/*
 * Draws the campaign's card: picture, status chips, prize figures, a countdown and at most one
 * button. The record comes in as a prop, while the countdown and the button's loading state are
 * read from ramadanStore in observers of their own. Statuses are turned into chips by two lookup
 * tables, and the same statuses decide which moment is counted to and which button, if any, is
 * offered.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Figure } from '@/components/cards/Figure';
import { StatusLabel } from '@/components/cards/StatusLabel';
import { ListItemContestStarInTime } from '@/components/countdown/ListItemContestStarInTime';
import { emitter } from '@/core/navigation/emitter';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms, sizes } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import type { RamadanInfo, RamadanParticipantStatus, RamadanPromoStatus } from '../ramadanApi';
import { ramadanStore } from '../ramadanStore';

/**
 * Chip takes this apart by position. Both colours have the same type, so swapping them would still
 * compile.
 */
type Look = [text: TranslationKey, ground: ColorName, color: ColorName];

/**
 * A full Record: a status added to RamadanPromoStatus won't compile until it has a look here.
 */
const promoLooks: Record<RamadanPromoStatus, Look> = {
  NEW: ['PACS_NEW', 'gray400', 'gray700'],
  REGISTRATION: ['REGISTRATION', 'eucalyptus100', 'eucalyptus800'],
  ACTIVE: ['ACTIVE', 'azure100', 'azure800'],
  ENDED: ['PACS_RESULTS', 'gray400', 'gray700'],
  RESULTS: ['RESULTS', 'gray400', 'gray700'],
};

/**
 * Partial on purpose of the lookup: a status without an entry, such as UNREGISTERED, gives
 * undefined, and Chip then draws nothing.
 */
const participantLooks: Partial<Record<RamadanParticipantStatus, Look>> = {
  ACTIVE: ['joined', 'primary100', 'primary800'],
  DISQUALIFIED: ['PAPS_DISQUALIFIED', 'fireOpal100', 'fireOpal700'],
};

function Chip({ look }: { look?: Look }) {
  const t = useAppTranslation();
  if (!look) return null;
  const [text, ground, color] = look;
  return <StatusLabel text={t(text)} ground={ground} color={color} style={styles.chip} />;
}

export const RamadanListItemContestStatus = ({ status }: { status: RamadanPromoStatus }) => (
  <Chip look={promoLooks[status]} />
);

export const RamadanListItemContestUserStatus = ({
  status,
}: {
  status: RamadanParticipantStatus;
}) => <Chip look={participantLooks[status]} />;

const startPattern = 'MMMM dd, yyyy, HH:mm';

/** To the start of the campaign or of its next trading day, or to the end of today's. */
const RamadanCardCountdown = observer(function RamadanCardCountdown() {
  const t = useAppTranslation();
  const { model, today } = ramadanStore;
  if (!model) return null;
  const { status, promoStartsTs, daysCount } = model.promo;

  // Holds the start itself or a falsy value, not a plain boolean. During registration without a
  // start time the choice falls through to the weekend case.
  const isAnnounced = status === 'REGISTRATION' && promoStartsTs;
  // The campaign's start wins over the weekend. In REGISTRATION with a start the countdown runs to
  // promoStartsTs even if today is a WEEKEND; otherwise a weekend counts to the nearest active
  // day, and a trading day leaves start falsy.
  const start = isAnnounced
    ? promoStartsTs
    : today?.dayType === 'WEEKEND' && model.promoDay?.nearestActiveDay?.startsTs;
  // A weekend is dropped here so that its own end can't become the target below. With no nearest
  // active day known, a weekend has no countdown at all.
  const day = today?.dayType === 'WEEKEND' ? undefined : today;
  // This needs || and not ??, because start can be false, which ?? would keep.
  const until = start || day?.endsTs;
  if (!until) return null;
  // The title follows start as well: with one it announces the start and its date, without one it
  // names the current trading day out of daysCount.
  return (
    <ListItemContestStarInTime
      // Another day is another countdown.
      key={until}
      endedTs={until}
      isStarted
      look={ramadanStore.fetchInitial}
      rawTitle={
        start
          ? `${t('challengeStarts')}\n${formatSeconds(start, startPattern)}`
          : t('tradingDay', { current: day?.dayID ?? '', total: daysCount })
      }
    />
  );
});

interface RamanadListItemContestProps {
  item: RamadanInfo;
  /**
   * Hides the join button only. The button to the winners is decided before this is looked at.
   */
  hideJoin: boolean;
  /** Among the winners the card leads down to them. */
  isHall?: boolean;
  onJoinPress: () => void;
}

const RamadanCardButton = observer(function RamadanCardButton({
  item: { promo, participant },
  hideJoin,
  isHall,
  onJoinPress,
}: RamanadListItemContestProps) {
  const t = useAppTranslation();
  // Goes by status and not by isJoined, so someone who has joined but isn't ACTIVE doesn't count
  // as taking part.
  const isTakingPart = participant.status === 'ACTIVE';
  // Has to come before the check below, which returns null for everyone taking part. The press
  // only emits an event; the scrolling is left to whoever listens for it.
  if (isHall && isTakingPart && promo.status === 'ACTIVE') {
    return (
      <PrimaryButton
        size="small"
        title={t('seeAllWinners')}
        onPress={() => emitter.emit('ramadanScroll')}
      />
    );
  }
  // Joining is offered during REGISTRATION and ACTIVE alone. An UNREGISTERED customer sees the
  // button in those two, but not once the status is ENDED or RESULTS.
  if (hideJoin || isTakingPart || !['REGISTRATION', 'ACTIVE'].includes(promo.status)) return null;
  return (
    <PrimaryButton
      size="small"
      title={t('joinNow')}
      isLoading={ramadanStore.isJoining}
      onPress={onJoinPress}
    />
  );
});

/**
 * Leaves out the page's padding of ms(16) on each side. If ms(32) comes to 32 on a screen 375
 * wide, the picture is 343 wide and about 178 high.
 */
const pictureWidth = sizes.screenWidth - ms(32);

/** The campaign at a glance. */
export function RamanadListItemContest(props: RamanadListItemContestProps) {
  const t = useAppTranslation();
  const { promo, participant } = props.item;
  return (
    <View style={styles.card}>
      <AppLocalImage icon="ramadan_item" width={pictureWidth} height={pictureWidth * 0.52} />
      <View style={styles.panel}>
        <View style={styles.chips}>
          <RamadanListItemContestStatus status={promo.status} />
          <RamadanListItemContestUserStatus status={participant.status} />
        </View>
        <AppText color="gray600">February 13 — March</AppText>
        <AppText role="heading" fontFamily="f28w500">
          {t('ramadanChallengeTitle')}
        </AppText>
        <AppText>{t('ramadanChallengeDescription')}</AppText>
        {promo.prizes && (
          <View style={styles.figures}>
            <Figure
              caption="prizeMoneyPool"
              value={formatCurrency(promo.prizes.prizePool, 'USD')}
            />
            <Figure caption="winners" value={promo.prizes.winners} />
          </View>
        )}
        <RamadanCardCountdown />
        <RamadanCardButton {...props} />
      </View>
    </View>
  );
}

/**
 * The hidden overflow cuts the picture to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: ms(8), overflow: 'hidden', backgroundColor: appTheme.colors.gray200 },
  panel: { gap: ms(12), padding: ms(16) },
  chips: { flexDirection: 'row', gap: ms(12) },
  chip: { paddingHorizontal: ms(4) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(16) },
});
