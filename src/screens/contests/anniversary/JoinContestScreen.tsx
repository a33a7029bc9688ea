/*
 * Shows the prizes and rules of the contest above a fixed bar with the join button. The store
 * comes in with the route, so this screen and the one that opened it work on the same contest
 * state. A press goes through the store's registerInContest, whose callback either moves on to the
 * leaderboard or refreshes the home card.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { JoinHeader } from './ContestHeader';
import type { ContestStore } from './ContestStore';
import { HowItWorks } from './HowItWorks';
import { PrizeBanner, PrizeCarousel } from './Prizes';

/**
 * Merges the screen's name and params into the navigation module's AppRoutes; store is required
 * there, since the screen reads it at once.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    JoinContestScreen: { store: ContestStore };
  }
}

/** What the anniversary contest is, and the way into it. */
export const JoinContestScreen = observer(function JoinContestScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'JoinContestScreen'>();
  // Missing info counts as not banned, so until it is loaded there is neither a warning nor a
  // disabled button.
  const isBanned = store.contestData?.participant.status === 'STATUS_BANNED';
  const join = () =>
    store.registerInContest(() => {
      // replace takes this screen off the stack, so going back from the leaderboard does not lead
      // to the join button again. The focus is asked for only now, since the customer may have
      // left while the request was running.
      if (navigation.isFocused()) navigation.replace('ContestLeaderboardScreen', { store });
      // Whoever has gone back meanwhile is before the home card, which still invites.
      else store.fetchWidgetInfo();
    });

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('anniversaryContest')} />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <JoinHeader />
        <AppText
          accessibilityRole="header"
          fontFamily="f22w500"
          textAlign="center"
          style={styles.title}
        >
          {t('top5Winners')}
        </AppText>
        <View style={styles.wide}>
          <PrizeCarousel />
        </View>
        <PrizeBanner
          condition={t('1ForEach2TradedLotsInCash')}
          image="illustration_contest_prize_6"
          prize={t('velmoraGiftBox')}
          title={t('top610Winners')}
        />
        <PrizeBanner
          condition={t('3ForEachTradedLotInCash')}
          image="illustration_contest_prize_banner"
          prize={t('selectedInAnOnlineRaffle')}
          title={t('5RandomWinners')}
        />
        <HowItWorks isJoinScreen />
      </ScrollView>
      <View style={styles.bar}>
        {isBanned && (
          <View style={styles.banned}>
            <IconView icon="ic_warning" size={ms(16)} color={appTheme.colors.fireOpal500} />
            <AppText fontFamily="f12w400">{t('ohYouAreBanned')}</AppText>
          </View>
        )}
        <PrimaryButton
          disabled={isBanned}
          isLoading={store.isRegistering}
          onPress={join}
          title={t('joinNow')}
        />
      </View>
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} openedSpacing={ms(16)} />
    </View>
  );
});

/**
 * The column sets 32 between its blocks. The title's margin of -16 leaves 16 before the carousel,
 * and the carousel's side margins of -16 cancel the padding, so it spans the full width.
 */
const styles = StyleSheet.create({
  content: { gap: ms(32), padding: ms(16) },
  title: { marginBottom: -ms(16) },
  wide: { marginHorizontal: -ms(16), marginBottom: ms(16) },
  bar: { gap: ms(12), padding: ms(16) },
  banned: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ms(8) },
});
