/*
 * Lays out the campaign's page as one column of blocks inside RamadanPage, with the join buttons
 * as its footer. RamadanPage passes the record to the function below, which hands it to the card.
 * Blocks such as RamadanCharity and RamadanDeeds read ramadanStore themselves and return null when
 * they don't apply, so the order here settles their place and not their visibility. Joining starts
 * from the card or from the footer, and both call joinRamadan.
 */
import { observer } from 'mobx-react-lite';
import { useArrival } from '@/core/navigation/useArrival';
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
import { RamadanPage } from './RamadanPage';
import { joinRamadan } from './ramadanFlow';
import { ramadanStore } from './ramadanStore';

/**
 * Declaration merging adds the route to the shared AppRoutes, so navigation calls are type-checked
 * against it. Undefined means that it takes no parameters.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    RamadanJoinScreen: undefined;
  }
}

/** The campaign's page. Each block knows when it has something to say. */
export const RamadanJoinScreen = observer(function RamadanJoinScreen() {
  const { model, today } = ramadanStore;
  useArrival(ramadanStore.fetchInitial);
  // The banner has no condition of its own, so it is worked out here. A missing record gives
  // false, but an unknown today doesn't: undefined differs from 'WEEKEND', so the banner shows
  // until a weekend is known.
  const isTrading =
    model?.promo.status === 'ACTIVE' &&
    model.participant.status === 'ACTIVE' &&
    today?.dayType !== 'WEEKEND';

  return (
    <RamadanPage
      title={model?.promo.status === 'REGISTRATION' ? 'ramadanJoinScreenTitle' : 'contest'}
      footer={<RamadanJoinBottomButtons />}
    >
      {(info) => (
        <>
          <RamanadListItemContest
            item={info}
            hideJoin={info.participant.isJoined}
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
        </>
      )}
    </RamadanPage>
  );
});
