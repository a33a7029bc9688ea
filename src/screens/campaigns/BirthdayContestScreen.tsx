/*
 * Fills the shared campaign screen with the newYear campaign and adds points and tree blocks as
 * its children. The list of top trees joins them once birthStore reports an ended state; the
 * observer wrapper makes it appear without a reload.
 */
import { observer } from 'mobx-react-lite';
import { birthStore } from './birthStore';
import { PointsBlock } from './blocks/PointsBlock';
import { CampaignScreen } from './CampaignScreen';
import { newYear } from './newYear';
import { TopTreesBlock } from './tree/TopTreesBlock';
import { TreeBlock } from './tree/TreeBlock';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    BirthdayContestScreen: undefined;
  }
}

/** The New Year campaign, with the way into its tree game. */
export const BirthdayContestScreen = observer(function BirthdayContestScreen() {
  return (
    <CampaignScreen campaign={newYear} isStateNamed>
      <PointsBlock />
      <TreeBlock />
      {birthStore.includes('ENDED') && <TopTreesBlock />}
    </CampaignScreen>
  );
});
