/*
 * Shows the two teams of a contest in three forms, as scores for a participant, as final votes and
 * as a choice for a newcomer, and offers the button that joins. Each block tests the store's state
 * and returns null outside it. A press on a team calls store.setChoice; the store's contestChoice
 * then marks the tile and enables the join button, so the blocks never talk to each other
 * directly. Registering itself is left to the onJoinPress callback.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { ContestPicture } from '../ContestPicture';
import type { ContestPictureRecord, ContestTeamRecord } from '../contestsApi';
import type { ContestChoice, ContestDetailsStore } from './ContestDetailsStore';
import { TeamTile } from './TeamTile';

interface BlockProps {
  store: ContestDetailsStore;
}

/** The page scrolls here when somebody wants to join who has no team yet. */
export const CHOOSE_TEAM_ANCHOR = 'DemoContestDetailsTeamsBannerChooseBlock';

/**
 * Equal flex gives both teams half of the row however long their names are, which keeps each score
 * over its own side of the picture.
 */
const Score = ({ team }: { team: ContestTeamRecord }) => (
  <View style={styles.score}>
    <AppText color="white" fontFamily="f16w400" numberOfLines={2} textAlign="center">
      {team.name}
    </AppText>
    <AppText color="white" fontFamily="f20w500" textAlign="center">
      {team.valueDisplay}
    </AppText>
  </View>
);

/** Both teams while the customer takes part. */
export const DemoContestDetailsTeamsBannerEndedBlock = observer(
  function DemoContestDetailsTeamsBannerEndedBlock({ store }: BlockProps) {
    const t = useAppTranslation();
    const banner = store.fullModel?.teamsBannerBlock;
    // These flags decide the words as well as the visibility. With teams, registration shows only
    // the final score caption, trading shows a caption and both scores, and a disqualification
    // leaves the pictures without words. A regular contest shows the scores in all three states
    // and never a caption.
    const isActive = store.activeParticipant();
    const isRegistered = store.registrationParticipant();
    if (!banner || !(isActive || isRegistered || store.activeDisqualification())) return null;
    const { backgroundImage, first, second } = banner;
    const { isRegular } = store;
    // Both team pictures get the full width of the card and the same corner, so the second is
    // drawn over the first. The height has to match that of the scores style, which clips whatever
    // sticks out.
    const picture = { width: sizes.screenWidth - ms(32), height: ms(160) };
    return (
      <View style={styles.scores}>
        <ContestPicture picture={backgroundImage} style={StyleSheet.absoluteFill} />
        <ContestPicture picture={first.image} style={[styles.side, picture]} />
        <ContestPicture picture={second.image} style={[styles.side, picture]} />
        {!isRegular && isRegistered && (
          <AppText color="white" fontFamily="f16w400" textAlign="center">
            {t('final_score')}
          </AppText>
        )}
        {!isRegular && isActive && (
          <AppText color="white" textAlign="center" style={styles.caption}>
            {t('profitable_balance')}
          </AppText>
        )}
        {(isRegular || isActive) && (
          <View style={[styles.tiles, isRtlLayout() && styles.asPictured]}>
            <Score team={first} />
            <Score team={second} />
          </View>
        )}
      </View>
    );
  },
);

/**
 * Only the banner for choosing passes a nativeID, because it alone is a target for scrolling.
 */
interface TeamsBannerProps extends PropsWithChildren {
  background?: ContestPictureRecord;
  nativeID?: string;
}

/**
 * The background is absolute and comes before the children, so it fills the banner behind them
 * while their height sets the banner's own.
 */
const TeamsBanner = ({ background, nativeID, children }: TeamsBannerProps) => (
  <View nativeID={nativeID} style={styles.banner}>
    <ContestPicture picture={background} style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

/**
 * 1 stands for banner.first and 2 for banner.second, in the order in which the tiles appear. Both
 * numbers are truthy, so a plain truth test on contestChoice tells whether a team has been picked.
 */
const choices: ContestChoice[] = [1, 2];

/** How the teams have done in the end. */
export const DemoContestDetailsTeamsBannerResultsBlock = observer(
  function DemoContestDetailsTeamsBannerResultsBlock({ store }: BlockProps) {
    const t = useAppTranslation();
    const banner = store.fullModel?.teamsBannerBlock;
    // Participants and onlookers see the same results; only the store's answers for the two
    // differ.
    if (!banner || !(store.resultsParticipant() || store.resultsNoParticipant())) return null;
    return (
      <TeamsBanner background={banner.backgroundImage}>
        <View style={styles.tiles}>
          {choices.map((choice) => {
            // The votes text below takes a bare number, so "55%" becomes "55". A missing value, or
            // one that is empty without its sign, turns into 0 through the || operator, where ??
            // would let the empty text pass.
            const team = choice === 1 ? banner.first : banner.second;
            // Handed to the tile only if the banner allows a choice. Otherwise the tile gets
            // undefined and is a mere picture. No isChosen is passed here, so a tile in the
            // results is never framed.
            const press = () => store.setChoice(choice);
            return (
              <TeamTile
                key={choice}
                onPress={banner.isAvailableChoose ? press : undefined}
                team={team}
              >
                <AppText color="white" fontFamily="f20w500" numberOfLines={3}>
                  {team.name}
                </AppText>
                {!store.isRegular && <AppText color="white">{t('profitable_balance')}</AppText>}
                <AppText color="white">
                  {/* The text brings the percent sign. */}
                  {t('votes', { votes: team.valueDisplay?.replace('%', '') || 0 })}
                </AppText>
              </TeamTile>
            );
          })}
        </View>
      </TeamsBanner>
    );
  },
);

/** Where a newcomer picks a team. */
export const DemoContestDetailsTeamsBannerChooseBlock = observer(
  function DemoContestDetailsTeamsBannerChooseBlock({ store }: BlockProps) {
    const t = useAppTranslation();
    const banner = store.fullModel?.teamsBannerBlock;
    // Regular contests have no team to pick, so they are left out even while joining is possible.
    // The scroll anchor exists only while this block is rendered.
    if (!banner || !store.canJoin || store.isRegular) return null;
    return (
      <TeamsBanner background={banner.backgroundImage} nativeID={CHOOSE_TEAM_ANCHOR}>
        <AppText accessibilityRole="header" color="white" fontFamily="f22w500" textAlign="center">
          {t('makeYourChoice')}
        </AppText>
        <AppText color="white" fontFamily="f16w400" textAlign="center">
          {t('clickOnTheCandidateToCastYourVote')}
        </AppText>
        <View aria-label={t('makeYourChoice')} role="radiogroup" style={styles.tiles}>
          {choices.map((choice) => {
            // The same mapping as in the results, and it must stay so: the number stored here is
            // what the registration is based on, while the customer sees only the team's name.
            const team = choice === 1 ? banner.first : banner.second;
            // Pressing the other team replaces the choice, as contestChoice holds one value. Being
            // an observer, the block renders again and moves the frame. The radiogroup role around
            // the tiles matches the radio role they take when they can be pressed.
            const press = () => store.setChoice(choice);
            return (
              <TeamTile
                key={choice}
                isChosen={store.contestChoice === choice}
                onPress={banner.isAvailableChoose ? press : undefined}
                team={team}
              >
                <AppText color="white" fontFamily="f20w500" numberOfLines={3}>
                  {team.name}
                </AppText>
              </TeamTile>
            );
          })}
        </View>
      </TeamsBanner>
    );
  },
);

/**
 * The press handler comes from the parent, so this button only reads the store and never starts
 * the registration on its own.
 */
interface JoinButtonProps extends BlockProps {
  onJoinPress: () => void;
}

/** Joins with the chosen team. */
export const DemoContestDetailsJoinButton = observer(function DemoContestDetailsJoinButton({
  store,
  onJoinPress,
}: JoinButtonProps) {
  const t = useAppTranslation();
  // Any of these states means that joining is done or no longer possible. A successful
  // registration turns one of them true, and the button disappears without further action here.
  const isSettled =
    store.registrationParticipant() ||
    store.activeParticipant() ||
    store.endedParticipant() ||
    store.endedNoParticipant() ||
    store.resultsParticipant() ||
    store.resultsNoParticipant();
  // Regular contests need no team and therefore do not use this button. Where it is shown, it
  // stays disabled until contestChoice is set, and it shows progress while the store is
  // registering.
  if (store.isRegular || isSettled) return null;
  return (
    <PrimaryButton
      disabled={!store.contestChoice}
      isLoading={store.isRegistering}
      onPress={onJoinPress}
      title={t('joinNow')}
    />
  );
});

/**
 * In a right-to-left layout a plain row puts the first team on the right; asPictured reverses it
 * once more, so the first score is back on the left. Only the scores need this, since tiles carry
 * their own pictures.
 */
const styles = StyleSheet.create({
  scores: {
    height: ms(160),
    justifyContent: 'center',
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.gray700,
  },
  side: { position: 'absolute', top: 0, start: 0 },
  caption: { position: 'absolute', top: ms(16), start: 0, end: 0 },
  score: { flex: 1, paddingHorizontal: ms(8), gap: ms(4) },
  banner: {
    minHeight: ms(160),
    gap: ms(8),
    paddingVertical: ms(16),
    borderRadius: ms(8),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.textPrimaryInverse,
  },
  // The pictures show the first team on the left in every language.
  asPictured: { flexDirection: 'row-reverse' },
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: ms(16) },
});
