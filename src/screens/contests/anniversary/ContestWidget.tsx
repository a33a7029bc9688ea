/*
 * Draws the home card of the contest while the banner list holds its announcement, and nothing
 * otherwise. Gaining focus asks the store for the widget status, which picks the card's words and
 * picture. A press picks the screen from that same status and hands the store along, so that the
 * card and the opened screen share one state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { bannerStore } from '@/core/banners/bannerStore';
import { useAppNavigation } from '@/core/navigation/navigation';
import type { IconName } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { ContestHomeCard } from '../ContestHomeCard';
import type { ContestStore } from './ContestStore';
import type { AnniversaryWidgetStatus } from './contestApi';

interface Variant {
  title: TranslationKey;
  message?: TranslationKey;
  button: TranslationKey;
  picture: IconName;
}

const invitation: Variant = {
  title: 'onlyInMay',
  message: 'depositBanner',
  button: 'profileSeeDetails',
  picture: 'illustration_contest_widget_1',
};
const running: Variant = {
  title: 'goldenMay',
  message: 'takeChance',
  button: 'goToWin',
  picture: 'illustration_contest_widget_2',
};
const results: Variant = {
  title: 'seeContestResults',
  button: 'profileSeeDetails',
  picture: 'illustration_contest_widget_3',
};

/**
 * The participant is asked first: STATUS_UNREGISTERED gets the invitation whatever the contest's
 * status. A banned participant in an active contest gets the running card, though screenOf leads
 * to JoinContestScreen.
 */
function variantOf({ contest, participant }: AnniversaryWidgetStatus = {}) {
  if (participant?.status === 'STATUS_UNREGISTERED') return invitation;
  return contest?.status === 'STATUS_ACTIVE' ? running : results;
}

/**
 * An ended contest outranks the participant, so STATUS_FINISHED with STATUS_UNREGISTERED opens the
 * leaderboard. When neither status matches, the result is undefined and the press navigates
 * nowhere.
 */
function screenOf({ contest, participant }: AnniversaryWidgetStatus = {}) {
  switch (contest?.status) {
    case 'STATUS_RAFFLE':
    case 'STATUS_SUMMARIZING':
    case 'STATUS_FINISHED':
      return 'ContestLeaderboardScreen';
  }
  switch (participant?.status) {
    case 'STATUS_UNREGISTERED':
    case 'STATUS_BANNED':
      return 'JoinContestScreen';
    case 'STATUS_ACTIVE':
      return 'ContestLeaderboardScreen';
  }
}

const announcement = () =>
  bannerStore.banners?.find(({ name }) => name === 'dashboard.anniversary-contest');

export const isContestAnnounced = () => announcement() !== undefined;

/** Leads from the home tab into the anniversary contest, for as long as a banner announces it. */
export const ContestWidget = observer(function ContestWidget({ store }: { store: ContestStore }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const banner = announcement();
  useFocusEffect(
    useCallback(() => {
      // Each reload of the banners brings another record, and with it another look at the contest.
      if (banner) store.fetchWidgetInfo();
    }, [banner, store]),
  );
  // Stands below the hooks, which have to run in the same order on each render.
  if (!banner) return null;

  const { title, message, button, picture } = variantOf(store.widgetStatus);
  const open = () => {
    // Not awaited, so the screen opens at once and the info arrives in the shared store.
    store.fetchContestInfo();
    const screen = screenOf(store.widgetStatus);
    if (screen) navigation.navigate(screen, { store });
  };
  return (
    <ContestHomeCard
      button={t(button)}
      color="backgroundContest"
      isPictureWide
      message={message && t(message)}
      onPress={open}
      picture={picture}
      title={t(title)}
    />
  );
});
