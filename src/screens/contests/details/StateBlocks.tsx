/*
 * Tells the customer where they stand in a contest: results pending, disqualified, final place,
 * current place or account closed. The blocks are observers that test the store's state and return
 * null when it is not theirs, so they can be mounted together and swap as the store changes. The
 * conditions are independent, and more than one block can be on the page at once, such as a final
 * place and a closed account. Regular contests and contests of teams share the components but
 * differ in layout and in when they appear.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BlockCard, NoticeCard } from '@/components/cards/BlockCard';
import { DisqualifiedCard } from '@/components/cards/DisqualifiedCard';
import { MedalPlace } from '@/components/pictures/MedalPlace';
import { currentUserStore } from '@/core/session/currentUserStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { CaptionValue } from './CaptionValue';
import type { ContestDetailsStore } from './ContestDetailsStore';

interface BlockProps {
  store: ContestDetailsStore;
}

/**
 * Takes the store itself, so isRegular is read during the render of the calling observer and is
 * tracked by it.
 */
const overPicture = ({ isRegular }: ContestDetailsStore) =>
  isRegular ? 'contest_over_regular' : 'contest_over';

/** The results are not out yet. */
export const DemoContestDetailsOverBlock = observer(function DemoContestDetailsOverBlock({
  store,
}: BlockProps) {
  const t = useAppTranslation();
  // Covers participants and onlookers alike in the time between the end of trading and the
  // results.
  if (!store.endedParticipant() && !store.endedNoParticipant()) return null;
  return (
    <NoticeCard
      icon={overPicture(store)}
      message={t('contestOverDescription')}
      title={t('contestOverTitle')}
    />
  );
});

export const DemoContestDetailsDisqualifiedBlock = observer(
  function DemoContestDetailsDisqualifiedBlock({ store }: BlockProps) {
    // Looks at the participant alone and not at the contest's status, so the card stays when a
    // running contest ends.
    if (store.participant?.status !== 'PAPS_DISQUALIFIED') return null;
    return <DisqualifiedCard icon="ic_disqualified" />;
  },
);

/**
 * The corner radius is given as half the height, which rounds the ends fully. Change the two
 * together.
 */
const Prize = ({ amount }: { amount?: string }) => (
  <View style={styles.prize}>
    <AppText fontFamily="f20w500">{amount}</AppText>
  </View>
);

/** Keeps its half of the row where nothing was won. */
function ItemColumn({ caption, amount }: { caption: string; amount?: string }) {
  // An empty string counts as nothing won, just like undefined. A text such as "$0" is not empty
  // and would be shown. The empty view takes up space so that the other amount does not move to
  // the middle.
  if (!amount) return <View style={styles.half} />;
  return <CaptionValue caption={caption} isCentred value={<Prize amount={amount} />} />;
}

/** What the customer has reached, once that is known. */
export const DemoContestDetailsParticipantPlaceBlock = observer(
  function DemoContestDetailsParticipantPlaceBlock({ store }: BlockProps) {
    const t = useAppTranslation();
    const { participant, isRegular } = store;
    // The first test looks redundant beside the second, but the type checker cannot tell from a
    // method call that participant is there, and the next line takes it apart.
    if (!participant || !store.resultsParticipant()) return null;
    const { place, teamName, equityDisplay, prizesReceived } = participant;
    // A prize decides the picture in both kinds of contest. It is chosen before the branches
    // because both notices below use it.
    const icon = prizesReceived ? 'ic_contst_winner_regular' : overPicture(store);
    // Without a prize a regular contest ends in a plain notice with no panel. Past this return,
    // isRegular implies that something was won, and the title and the prize row below rely on
    // that.
    if (isRegular && !prizesReceived) {
      return (
        <NoticeCard
          icon={icon}
          message={t('contest_is_over_no_prize')}
          title={t('contestIsOver')}
        />
      );
    }
    // Only winners of regular contests get this far, so the congratulation needs no further test.
    // In a contest of teams the neutral title stands even when there is a prize.
    const title = isRegular
      ? t('congratulationsUser', { name: currentUserStore.firstOrLastName })
      : t('contestIsOver');
    // A team member can arrive here without a prize. The empty object then leaves both amounts
    // undefined, and ItemColumn fills their places with blanks.
    const { prizeAmountDisplay, prizeBonusAmountDisplay } = prizesReceived ?? {};
    return (
      <NoticeCard icon={icon} message={t('youCanCheckTheFinalLeaderboardBelow')} title={title}>
        <View style={styles.panel}>
          <View style={styles.place}>
            <AppText color="gray600">{t('place')}</AppText>
            <MedalPlace fontFamily="f20w500" isRegular={isRegular} place={place} size={ms(72)} />
          </View>
          {isRegular ? (
            <>
              <View style={styles.row}>
                <CaptionValue caption={t('equity')} isCentred value={equityDisplay} />
              </View>
              <View style={styles.row}>
                <CaptionValue
                  caption={t('prizeMoney')}
                  isCentred
                  value={<Prize amount={prizeAmountDisplay} />}
                />
              </View>
            </>
          ) : (
            <>
              <View style={styles.row}>
                <CaptionValue caption={t('yourTeam')} isCentred value={teamName} />
                <CaptionValue caption={t('equity')} isCentred value={equityDisplay} />
              </View>
              <View style={styles.row}>
                <ItemColumn amount={prizeAmountDisplay} caption={t('prizeMoney')} />
                <ItemColumn amount={prizeBonusAmountDisplay} caption={t('superBonus')} />
              </View>
            </>
          )}
        </View>
      </NoticeCard>
    );
  },
);

/**
 * Inclusive: place 10 still counts as winning, 11 does not.
 */
const lastWinningPlace = 10;

/** Where the customer stands while the contest runs. */
export const DemoContestDetailsParticipantBlock = observer(
  function DemoContestDetailsParticipantBlock({ store }: BlockProps) {
    const t = useAppTranslation();
    const { participant, isRegular } = store;
    if (!participant) return null;
    // A missing place becomes 0. For someone still taking part 0 is what the card shows; for
    // anyone else it falls under the winning places below and hides the card.
    const { place = 0, teamName, equityDisplay } = participant;
    const isTakingPart =
      store.activeParticipant() || store.registrationParticipant() || store.endedParticipant();
    // Once somebody no longer takes part, the card is kept only for places below the winning ones.
    // With the results out, place 3 returns null here and is left to the final place block, while
    // place 40 goes on to the next test.
    if (!isTakingPart && place <= lastWinningPlace) return null;
    // In a contest of teams the card also gives way while joining is still possible and after a
    // disqualification during trading. Regular contests skip this test.
    if (!isRegular && (store.canJoin || store.activeDisqualification())) return null;

    // Built once because its position varies: beside the place in a regular contest, or in a row
    // of its own when the team takes that spot.
    const equity = (
      <CaptionValue caption={t('equity')} captionFont="f16w400" value={equityDisplay} />
    );
    return (
      <BlockCard style={styles.standing}>
        <View style={styles.row}>
          <CaptionValue caption={t('yourPlace')} captionFont="f16w400" value={place} />
          {isRegular ? (
            equity
          ) : (
            <CaptionValue caption={t('yourTeam')} captionFont="f16w400" value={teamName} />
          )}
        </View>
        {!isRegular && <View style={styles.row}>{equity}</View>}
      </BlockCard>
    );
  },
);

export const DemoContestDetailsAccountClosedBlock = observer(
  function DemoContestDetailsAccountClosedBlock({ store }: BlockProps) {
    const t = useAppTranslation();
    // The account's state is separate from the contest's, so this notice can stand next to any of
    // the others.
    if (store.participant?.accountInfoStatus !== 'ACCOUNT_INFO_STATUS_CLOSED') return null;
    return (
      <NoticeCard
        icon="ic_closed_account"
        message={t('participantAccountClosedDescription')}
        messageColor="gray600"
        title={t('participantAccountClosedTitle')}
        titleFont="f20w500"
      />
    );
  },
);

/**
 * Rows stretch across their parent even where it centres its children, which gives the halves a
 * full width to share.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: ms(16) },
  standing: { gap: ms(16) },
  panel: {
    alignSelf: 'stretch',
    gap: ms(20),
    marginTop: ms(4),
    padding: ms(16),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.white,
  },
  place: { alignItems: 'center', gap: ms(8) },
  prize: {
    height: ms(48),
    justifyContent: 'center',
    paddingHorizontal: ms(20),
    borderRadius: ms(24),
    backgroundColor: appTheme.colors.eucalyptus300,
  },
});
