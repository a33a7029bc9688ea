import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import { RamanadListItemContest } from './blocks/CampaignCard';
import { RamadanChallenge, RamadanDailyPrizes } from './blocks/ChallengeBlocks';
import {
  HallOfFrameDepositBanner,
  RamadanDeeds,
  RamadanIn2025View,
  RamadanTermsBlock,
  RamadanWinnersOfPAstDaysBlock,
} from './blocks/InfoBlocks';
import {
  RamadanCharity,
  RamadanDisqualifiedBlock,
  RamadanHowToJoin,
  RamadanOpportunities,
  RamadanSuperFriday,
  RamadanWeekend,
} from './blocks/NoticeBlocks';
import { RamadanLeaderBoard } from './blocks/RamadanLeaderBoard';
import { RamadanPrizesAndConditions } from './blocks/RamadanPrizesAndConditions';
import { RamadanJoinBottomButtons } from './RamadanJoinBottomButtons';
import { joinRamadan } from './ramadanFlow';
import { ramadanStore } from './ramadanStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    RamadanJoinScreen: undefined;
  }
}

/** The campaign's page. Each block knows when it has something to say. */
export const RamadanJoinScreen = observer(function RamadanJoinScreen() {
  const t = useAppTranslation();
  const { model, today } = ramadanStore;
  useArrival(ramadanStore.fetchInitial);
  const isTrading =
    model?.promo.status === 'ACTIVE' &&
    model.participant.status === 'ACTIVE' &&
    today?.dayType !== 'WEEKEND';

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t(model?.promo.status === 'REGISTRATION' ? 'ramadanJoinScreenTitle' : 'contest')}
      />
      {model && (
        <>
          <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
            <RamanadListItemContest
              item={model}
              hideJoin={model.participant.isJoined}
              onJoinPress={joinRamadan}
            />
            <RamadanCharity />
            <RamadanSuperFriday />
            <RamadanWeekend />
            <RamadanHowToJoin />
            <RamadanDisqualifiedBlock />
            <RamadanOpportunities />
            <RamadanDailyPrizes />
            <RamadanChallenge />
            <RamadanLeaderBoard />
            {isTrading && (
              <HallOfFrameDepositBanner
                title="hallOfFrameDepositBanner2Title"
                description="hallOfFrameDepositBanner2Description"
              />
            )}
            <RamadanWinnersOfPAstDaysBlock />
            <RamadanDeeds />
            <RamadanIn2025View />
            <RamadanTermsBlock />
            <RamadanPrizesAndConditions />
          </ScrollView>
          <RamadanJoinBottomButtons />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: {
    gap: ms(32),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(24),
  },
});
