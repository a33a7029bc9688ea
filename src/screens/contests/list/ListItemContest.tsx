/*
 * Draws one contest as a card, in the list or at the head of its own page. The status of the
 * contest drives most of it: which moment is counted down to, whether this place shows a countdown
 * at all, and whether the button offers joining or details. The card keeps no state and reports
 * presses to its caller, which decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Figure } from '@/components/cards/Figure';
import { ListItemContestStarInTime } from '@/components/countdown/ListItemContestStarInTime';
import { formatLtrRange } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { ContestPicture } from '../ContestPicture';
import type { DemoContest } from '../contestsApi';
import { ListItemContestStatus, ListItemContestUserStatus } from './ContestBadge';

type Place = 'list' | 'details';

interface ListItemContestProps {
  item: DemoContest;
  /** The head of the contest's own page takes no press. */
  place: Place;
  /**
   * Called for the button and, in the list, for the card as a whole, also when the button reads
   * "details". The call alone does not mean that the customer wants to join.
   */
  onJoinPress: (item: DemoContest) => void;
  /** Asks how the contest goes on. */
  look: () => Promise<boolean>;
  hideJoin?: boolean;
  /** A registration is under way. */
  isJoining?: boolean;
}

/** The next moment that a contest waits for. */
function nextMoment({ status, activeTs, endedTs, resultsTs }: DemoContest) {
  // An active contest waits for its end, an ended one for its results, and any other for its
  // start. `||` instead of `??` makes a results time of a numeric 0 fall back to the end too, not
  // just a missing one.
  if (status === 'PACS_ACTIVE') return endedTs;
  return status === 'PACS_ENDED' ? resultsTs || endedTs : activeTs;
}

/**
 * An ended contest counts down to its results on its own page, but not in the list. A status in
 * neither row, such as PACS_RESULTS, gets no countdown.
 */
const countedDown: Record<Place, DemoContest['status'][]> = {
  list: ['PACS_REGISTRATION', 'PACS_ACTIVE', 'PACS_INVALID'],
  details: ['PACS_REGISTRATION', 'PACS_ACTIVE', 'PACS_INVALID', 'PACS_ENDED'],
};

export function ListItemContest({
  item,
  place,
  onJoinPress,
  look,
  hideJoin = false,
  isJoining,
}: ListItemContestProps) {
  const t = useAppTranslation();
  const { status, participantStatus, type, title, description } = item;
  const isOpen = status === 'PACS_REGISTRATION' || status === 'PACS_ACTIVE';
  // Joining stays on offer after the start: an active contest that the customer has not joined
  // still shows it. Once the participant status is PAPS_ACTIVE, the same button turns to the
  // details.
  const canJoin = isOpen && participantStatus !== 'PAPS_ACTIVE';
  const buttonTitle = t(canJoin ? 'join' : 'seeDetails');
  const moment = nextMoment(item);
  const press = () => onJoinPress(item);

  // The button's label carries the title because several cards in one list have buttons that read
  // alike. `!!` keeps an empty description from landing as a bare string in a View, where React
  // Native takes no text.
  return (
    <AppTouchable hasOwnButton onPress={place === 'list' ? press : undefined} style={styles.card}>
      <ContestPicture picture={item.image} style={pictureStyle()} />
      <View style={styles.panel}>
        <View style={styles.badges}>
          <ListItemContestStatus status={status} />
          <ListItemContestUserStatus status={participantStatus} />
        </View>
        <View style={styles.texts}>
          <AppText color="gray600">
            {formatLtrRange(
              formatSeconds(item.activeTs, 'MMMM dd'),
              formatSeconds(item.endedTs, 'MMMM dd'),
            )}
          </AppText>
          <AppText accessibilityRole="header" fontFamily="f28w500">
            {title}
          </AppText>
          {!!description && <AppText>{description}</AppText>}
        </View>
        <View style={styles.facts}>
          <Figure caption="prizeMoneyPool" value={item.prizeFundDisplay} />
          <Figure caption="winners" value={item.winnersCount ?? 0} />
        </View>
        {countedDown[place].includes(status) && (
          <ListItemContestStarInTime
            endedTs={moment}
            endTitle="tradingStartsIn"
            isStarted={status === 'PACS_REGISTRATION'}
            look={look}
            showDate={moment}
            startTitle={status === 'PACS_ENDED' ? 'trading_results_in' : 'tradingEndIn'}
            status={status}
            type={type}
          />
        )}
        {!hideJoin && (
          <PrimaryButton
            accessibilityLabel={`${buttonTitle}: ${title}`}
            isLoading={isJoining}
            onPress={press}
            size="small"
            title={buttonTitle}
            type={canJoin ? 'default' : 'secondary'}
          />
        )}
      </View>
    </AppTouchable>
  );
}

/**
 * The width leaves out ms(16) on either side, which matches the padding of the list. If the screen
 * is 390 wide and ms(32) gives 32, the picture is 358 wide and 358 * 0.52 = 186.16 high.
 */
function pictureStyle() {
  const width = sizes.screenWidth - ms(32);
  return {
    width,
    height: width * 0.52,
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.gray400,
  };
}

const styles = StyleSheet.create({
  card: {
    borderRadius: ms(8),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.gray200,
  },
  panel: { gap: ms(16), padding: ms(16) },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(8) },
  texts: { gap: ms(4) },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ms(24), rowGap: ms(4) },
});
